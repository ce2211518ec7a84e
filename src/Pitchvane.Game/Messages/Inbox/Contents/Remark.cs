namespace Pitchvane.Game;

/// <summary>What somebody came to say when the user had no time for him, as he would have said it on that day.</summary>
/// <param name="Agent">If it was one, his number.</param>
public sealed record Remark(string Words, int? Agent) : IMailContent
{
    public static Remark Of(Mail mail) => new(mail._fixedString1 ?? "", mail._value1 == 0 ? null : mail._value1 - 1);

    public void WriteTo(Mail mail) => (mail._fixedString1, mail._value1) = (Words, Agent is { } number ? number + 1 : 0);
}
