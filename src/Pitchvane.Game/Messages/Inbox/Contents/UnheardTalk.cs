namespace Pitchvane.Game;

/// <summary>What somebody came to say when the user had no time for him.</summary>
public sealed record UnheardTalk(TickerTapeEntry Talk) : IMailContent
{
    private const int shortHead = 40;

    public static TickerTapeEntry? Of(Mail mail) => mail._talk;

    /// <summary>What he began with if that is short, or else whom it is about.</summary>
    public static string Head(TickerTapeEntry talk) =>
        Sentences.Open(talk.GetMessage() ?? "").First is { Length: > 0 and <= shortHead } opening ? opening.TrimEnd('.', '。')
        : talk.AboutPlayer?._playerName ?? Texts.Get("UI_AroundTheClub");

    public void WriteTo(Mail mail) => mail._talk = Talk;
}
