using static Pitchvane.Game.Letter.Enclosure;
using static Pitchvane.Game.Mail.MailType;
using static Pitchvane.Game.Talk;

namespace Pitchvane.Game;

/// <summary>Players who are lent, and who come back.</summary>
internal static class LoanDrafts
{
    public static readonly Draft[] Rows =
    [
        new(LoanOfferClub) { Header = "EH_{0}LoanOffer", Says = m => [m.ClubName, m.PlayerName, WeeklyFee(m)], ShowsPerson = true },
        new(LoanOfferClubAccept) { Header = "EH_{0}LoanOffer", Says = m => [m.PlayerName, m.ClubName], ShowsPerson = true },
        new(LoanOffers)
        {
            Header = Phrase.Plain("{0}"),
            About = _ => [WantedOnLoan() is { Length: > 0 } names
                ? Texts.Get("EH_LoanOffersFor", Locale.ListCutShort(names)) : Texts.Get("LoanOffers")],
            Text = Phrase.Plain("{0}"),
            Says = _ => [WantedOnLoan() is { Length: > 0 } names
                ? Texts.Get("E_LoanOffersFor", Locale.ListWithinSentence(names)) : Texts.Get("E_LoanOffers")],
            Beside = LoanBids,
        },
        new(LoanPlayerAgreed)
        {
            Header = "EH_{0}Loanto{1}finalised",
            About = m => [m.PlayerName, m.ClubName],
            Says = m => [m.PlayerName, m.ClubName, WhoPays(Amount.Of(m))],
            ShowsPerson = true,
        },
        new(LoanOfferPlayerAccepted) { Header = "EH_{0}Loanto{1}finalised", About = m => [m.PlayerName, m.ClubName] },
        new(ManagerAgreeLoan)
        {
            Header = "EH_{0}Loanto{1}finalised",
            Text = "E_ManagerAgreeLoanNew",
            About = m => [m.PlayerName, m.ClubName],
            Says = m => [m.ClubName, m.PlayerName, MonthsUntil(LoanTerms.Of(m).EndMonth), WeeklyFee(m)],
            Beside = PlayerAndClub,
        },
        new(LoanEnquiryPlayerRefused, LoanOfferPlayerReject) { Header = "EH_{0}-Availability" },
        new(LoanEnquiryPlayerBlocked)
        {
            Header = "EH_{0}Blocks{1}LoanMove",
            About = m => [m.StaffName, m.PlayerName],
            Says = m => [m.PlayerName],
            ShowsPerson = true,
        },
        new(LoanPlayerClubRecall) { Header = "EH_CalledBack", Says = m => [m.ClubName], ShowsPerson = true },
        new(LoanPlayerUsRecall) { Header = "EH_CalledBack", Says = m => [m.ClubName] },
        new(LoanExpired) { Header = "EH_LoanOver", Says = m => [m.PlayerName], ShowsPerson = true },
        new(LoanToBuyOutOfContract) { Header = "EH_IsFree", ShowsPerson = true },
        new(InjuredLoanBackToAIClub)
        {
            Header = "EH_LoanOver",
            Text = "InjuredLoanBackToAIClub",
            Says = m => [m.PlayerName],
            ShowsPerson = true,
        },
        new(InjuredLoanBackToOurClub)
        {
            Header = "EH_LoanOver",
            Text = "InjuredLoanBackToOurClub",
            Says = m => [m.PlayerName, m.ClubName],
            ShowsPerson = true,
        },
        new(LoanToBuy)
        {
            Header = "EH_KeepFor",
            About = m => [m.PlayerName, PriceAfterLoan(m)],
            Says = m => [m.PlayerName, PriceAfterLoan(m)],
            ShowsPerson = true,
        },
    ];

    /// <param name="share">Of his wage, in per cent; whoever pays more than all of it pays us the rest.</param>
    private static string WhoPays(int share) => share > 100 ? Texts.Get("LoanPaidInFull", share - 100) : Texts.Get("LoanPaidInPart", share);

    private static string? PriceAfterLoan(Mail mail) =>
        mail.GetPlayer() is { _currentClub: not null } player ? Money(SigningDecisions.GetPriceAfterLoan(mail, player)) : null;

    /// <summary>For whom of the user's players there are offers today.</summary>
    private static string[] WantedOnLoan() =>
    [
        .. User.loanOffers.Where(x => x.IsOpen).Select(x => x.playerID).Distinct().Select(DataManager.GetPlayer).OfType<Player>()
            .Select(x => x._playerName),
    ];

    private static string WeeklyFee(Mail mail) => Money(LoanTerms.Of(mail).WeeklyFee);

    private static int MonthsUntil(int month) => month - DateManager.gameDate.Month is var months && months < 0 ? months + 12 : months;
}
