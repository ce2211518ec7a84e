using static Pitchvane.Game.Mail.MailType;
using Kind = Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Lab;

/// <summary>One mail of every kind.</summary>
internal static class MailSamples
{
    /// <summary>But for two that only keep a list.</summary>
    public static IEnumerable<string> Kinds =>
        Enum.GetValues<Kind>().Where(x => x is not (StaffJobApply or StaffJobApply2)).Select(x => $"{x}");

    public static Said Of(string name)
    {
        var mail = Write(name);
        var letter = Letter.Of(mail);
        var isSettled = letter.Text == Texts.Get("E_Settled");
        return new(name, letter.Header, isSettled ? "" : letter.Text, letter.Answers, () => Show(mail));
    }

    public static Mail Write(string name)
    {
        var (kind, club) = (Enum.Parse<Kind>(name), Messages.Club);
        var match = FixtureManager.GetNextFixtureForClub(club)!;
        var isAboutStaff = kind is >= StaffApproachRequest and <= StaffResignsJoinsClub or InterimManagerReturns or ManagerForceHire;
        var content = MailContents.Of(kind, match);
        var isAboutOurMoney = content is SponsorTerms or BoardTerms or NamingTerms or WageBudgetOffer or BudgetsOffer;
        var opponent = match.GetOpponentOf(club);
        return new Mail(kind, MailManager.GetFromMyClubAddress(), 7, Mail.DecideNow, 0,
            isAboutStaff ? null
                : club._squadController._allPlayers.Where(x => !x.IsTransferLocked() && !x.IsOnLoan()).MaxBy(x => x._playerName.Length),
            club.GetStaffMember(StaffType.Manager),
            isAboutOurMoney ? club : opponent, content,
            MailContents.Names(kind, club) ?? match._compID);
    }

    private static void Show(Mail mail)
    {
        MailManager.ClearMail();
        MailManager.GetMail(false).Add(mail);
        Destinations.Go(new Way(Destination.Inbox, Mail: mail));
    }
}
