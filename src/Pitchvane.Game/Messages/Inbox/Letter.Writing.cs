using System.Globalization;

namespace Pitchvane.Game;

public sealed partial record Letter
{
    /// <summary>Never fails: a mail that cannot be told any more says so, and wants nothing.</summary>
    public static Letter Of(Mail mail)
    {
        try
        {
            if (Write(mail) is { } letter) return letter;
            Log.Info($"Mail {mail._mailType} has lost its point");
        }
        catch (Exception e)
        {
            Log.Error($"Mail {mail._mailType}, Exception - {e.Message}");
        }
        return new Letter(mail, mail.GetHeader(), Texts.Get("E_Settled"));
    }

    private static Letter? Write(Mail mail)
    {
        if (Drafts.Find(mail) is not { } draft || Decisions.For(mail) is not { } answers || mail.GetBody() is not { } words) return null;
        return new Letter(mail, mail.GetHeader(), words, Enclose(mail, draft))
        {
            Sponsor = draft.Sponsor?.Invoke(mail) ?? -1,
            Players = draft.Beside == Enclosure.PlayerList ? [.. FindPlayers(mail)] : [],
            Applicants = draft.Beside == Enclosure.StaffList ? [.. FindApplicants(mail)] : [],
            Answers = answers,
            Bid = SaleRules.GetOffer(mail),
            Change = MyClub is null ? default : SaleRules.GetChange(mail) ?? Decisions.GetChange(mail),
        };
    }

    private static Enclosure Enclose(Mail mail, Draft draft)
    {
        if (draft.Sponsor is not null) return Enclosure.Sponsor;
        if (!draft.ShowsPerson) return draft.Beside;
        return mail.GetPlayer() is not null ? Enclosure.Player : mail.GetStaff() is not null ? Enclosure.Staff : Enclosure.Nothing;
    }

    /// <summary>Whoever was recommended and has come is no news any more, nor is he who has ended his career.</summary>
    private static IEnumerable<Player> FindPlayers(Mail mail) => ReadIDs(mail).Select(DataManager.GetPlayer).OfType<Player>()
        .Where(x => !x.IsRetired && (mail._mailType == Mail.MailType.ContractsExpiringEndSeason
            || x._currentClub is null || x._currentClub != MyClub));

    /// <summary>Whoever has found a post has stopped applying.</summary>
    private static IEnumerable<Staff> FindApplicants(Mail mail) =>
        ReadIDs(mail).Select(DataManager.GetStaff).OfType<Staff>().Where(x => x.IsFreeAgent);

    private static IEnumerable<int> ReadIDs(Mail mail) =>
        (mail._fixedString1 ?? "").Split(',')
            .Select(x => int.TryParse(x, CultureInfo.InvariantCulture, out var id) ? id : -1)
            .Where(x => x >= 0);
}
