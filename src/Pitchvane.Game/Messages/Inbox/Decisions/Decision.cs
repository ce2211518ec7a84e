using Kind = Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>A button under one mail; null when it makes no sense just now.</summary>
internal delegate Answer? MailAnswer(Mail mail);

/// <summary>What the user can answer to mails of some kinds.</summary>
internal sealed class Decision(params Kind[] kinds)
{
    public Kind[] Kinds => kinds;

    public MailAnswer? Left { get; init; }

    public MailAnswer? Right { get; init; }

    /// <summary>What the right answer does to the club's purse.</summary>
    public Func<Mail, PurseChange>? Changes { get; init; }

    /// <summary>Nothing is left to decide once the person belongs to another club.</summary>
    public bool IsAboutOurs { get; init; }
}
