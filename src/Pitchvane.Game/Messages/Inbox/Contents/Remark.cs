namespace Pitchvane.Game;

/// <summary>
/// What somebody came to say when the user had no time for him. The letter keeps the matter, not the words: so it speaks the
/// language of whoever reads it, and says what is true by then.
/// </summary>
public sealed record Remark(TickerTapeEntry Talk) : IMailContent
{
    private const int longestHead = 40;

    /// <summary>What he began with, if that is still true.</summary>
    public static string GetHead(Mail mail) => Of(mail)?.GetMessage() is { } words
        ? Sentences.Begin(words, longestHead).TrimEnd('.', '。')
        : Texts.Get("UI_AroundTheClub");

    /// <summary>The letter knows its writer also where a number alone would not find him.</summary>
    public static TickerTapeEntry? Of(Mail mail)
    {
        if (mail._talk is not { } talk) return null;
        if (mail.GetStaff() is { } member) talk.SetMsgStaff(member);
        return talk;
    }

    public void WriteTo(Mail mail) => mail._talk = Talk;
}
