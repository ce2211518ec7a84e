namespace Pitchvane.Game;

/// <summary>The mail reader. It knows no kinds of mail: a <see cref="Letter"/> says what there is to read and to answer.</summary>
/// <param name="settled">After the user has answered a mail or put it away.</param>
public sealed partial class MailDisplay_Panel(Action settled) : Element
{
    private Mail? _mail;

    /// <summary>Shows a mail to the user, who has then read it; null for an empty table.</summary>
    /// <param name="next">Who wants an answer after this one.</param>
    public void SetMail(Mail? mail, Mail? next = null)
    {
        _mail = mail;
        Clear();
        if (mail is null) return;
        var letter = Letter.Of(mail);
        letter.Open();
        Show(letter, next);
    }

    public Mail? GetMail() => _mail;

    /// <summary>What is refused stays open, with the reason.</summary>
    private void Choose(Answer answer)
    {
        var outcome = answer.Give();
        if (outcome.IsRefused) PanelManager.ShowNotification(outcome.Reason, "", false);
        else if (outcome.Way is { } way) Destinations.Go(way);
        else settled();
    }

    private void PutAway(Letter letter)
    {
        letter.Leave();
        settled();
    }

    private static void OnSquadReport() => Destinations.Go(new Way(Destination.SquadReport, Club: MyClub));
}
