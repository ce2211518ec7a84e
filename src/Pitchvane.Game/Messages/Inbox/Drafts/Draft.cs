using Kind = Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>How the mails of some kinds are written.</summary>
internal sealed class Draft(params Kind[] kinds)
{
    public Kind[] Kinds => kinds;

    public Phrase Header { get; init; }

    /// <summary>What the header speaks of. Without it, that is the person whom the mail is about.</summary>
    public Func<Mail, string?[]>? About { get; init; }

    /// <summary>Its words, unless they are called like the kind.</summary>
    public Phrase? Text { get; init; }

    /// <summary>The same in other words to a manager or coach.</summary>
    public Phrase? TextForDugout { get; init; }

    /// <summary>The same where nobody holds the post that would write it.</summary>
    public Phrase? TextForVacancy { get; init; }

    /// <summary>Some letters come often: so many others say the same.</summary>
    public int OtherWords { get; init; }

    /// <summary>What fills the gaps of its words. Null, also as one of them, means that the mail has lost its point.</summary>
    public Func<Mail, object?[]?>? Says { get; init; }

    /// <summary>Whom the mail is about is seen beside the words.</summary>
    public bool ShowsPerson { get; init; }

    /// <summary>What else is.</summary>
    public Letter.Enclosure Beside { get; init; }

    /// <summary>Who pays, of the list of sponsors.</summary>
    public Func<Mail, int>? Sponsor { get; init; }
}
