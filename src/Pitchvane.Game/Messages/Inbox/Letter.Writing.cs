namespace Pitchvane.Game;

public sealed partial record Letter
{
    /// <summary>
    /// Never fails: a mail that cannot be told any more says so, and wants nothing. Answers that need a room where nobody can go
    /// are left out.
    /// </summary>
    public static Letter Of(Mail mail, Predicate<Destination>? canGo = null)
    {
        try
        {
            if (Write(mail, canGo ?? (_ => true)) is { } letter) return letter;
            Log.Info($"Mail {mail._mailType} has lost its point");
        }
        catch (Exception e)
        {
            Log.Error($"Mail {mail._mailType}, Exception - {e.Message}");
        }
        return new Letter(mail, mail.GetHeader(), Texts.Get("E_Settled"));
    }

    private static Letter? Write(Mail mail, Predicate<Destination> canGo)
    {
        if (Drafts.Find(mail) is not { } draft || Decisions.For(mail) is not { } answers || mail.GetBody() is not { } words) return null;
        var offered = answers.FindAll(x => canGo(x.Needs));
        return new Letter(mail, mail.GetHeader(), words, Enclose(mail, draft))
        {
            Sponsor = draft.Sponsor?.Invoke(mail) ?? -1,
            Answers = offered,
            IsAnswerable = offered.Count > 0 && offered.Count == answers.Count,
            OffersSquadReport = mail._mailType is Mail.MailType.TransferOfferReceived1 or Mail.MailType.TransferOfferReceived2
                or Mail.MailType.TransferOfferReceived3 or Mail.MailType.OfferWithNoFee,
        };
    }

    private static Enclosure Enclose(Mail mail, Draft draft)
    {
        if (draft.Sponsor is not null) return Enclosure.Sponsor;
        if (!draft.ShowsPerson) return draft.Beside;
        return mail.GetPlayer() is not null ? Enclosure.Player : mail.GetStaff() is not null ? Enclosure.Staff : Enclosure.Nothing;
    }
}
