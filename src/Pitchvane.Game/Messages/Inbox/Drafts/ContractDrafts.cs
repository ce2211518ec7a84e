using static Pitchvane.Game.Letter.Enclosure;
using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>Contracts of the people who are at the club already.</summary>
internal static class ContractDrafts
{
    /// <summary>The manager writes as long before the day until which his people wait for an offer.</summary>
    private const int daysLeftToOffer = 35;

    public static readonly Draft[] Rows =
    [
        new(ManagerNewPlayerDealRequest) { Header = "EH_{0}NewContract", OtherWords = 2, Says = SubjectAndLastDay, ShowsPerson = true },
        new(ManagerNewStaffDealRequest) { Header = "EH_{0}NewContract", OtherWords = 1, Says = SubjectAndLastDay, ShowsPerson = true },
        new(ManagerKeyPlayerDealRequest) { Header = "EH_{0}NewContract", Says = m => [m.Subject], ShowsPerson = true },
        new(ManagerNoPlayerDealRequest_EmailB) { Header = "EH_{0}ContractRenewal", Says = m => [m.Subject], ShowsPerson = true },
        new(ManagerNoNewStaffDealRequest_EmailB)
            { Header = "EH_{0}ContractRenewal", OtherWords = 1, Says = m => [m.Subject], ShowsPerson = true },

        new(PlayerWantsDeal) { Header = "EH_{0}ContractRequest", OtherWords = 2, ShowsPerson = true },
        new(PlayerWantsImprovedDeal) { Header = "EH_{0}ContractRequest", OtherWords = 1, Says = m => [Wage(m)], ShowsPerson = true },
        new(PlayerWantsImprovedContract) { Header = "EH_{0}ContractRequest", Says = m => [Wage(m), Years(m)], ShowsPerson = true },
        new(PlayerInDemandWantsNewDeal) { Header = "EH_NewContractRequest-{0}", Says = m => [Years(m), Wage(m)] },
        new(PlayerWantsToEndCareerWithClub)
        {
            Header = "EH_NewContractRequest-{0}",
            Text = "E_Playerwantstoendcareerwithclub",
            Says = m => [m.PlayerName, m.GetPlayer()?.GetAge(), ContractRules.LastContractYears, Wage(m)],
            ShowsPerson = true,
        },
        new(PlayerReactionPositive) { Header = "EH_NewContractRequest-{0}", Text = "E_Playerreactionpositive", ShowsPerson = true },
        new(PlayerReactionNegative) { Header = "EH_NewContractRequest-{0}", Text = "E_Playerreactionnegative", ShowsPerson = true },
        new(PlayeDoesntWantDeal) { Header = "EH_{0}ContractExpiring", ShowsPerson = true },
        new(PlayerUnhappyNoDeal) { Header = "EH_NoNewDeal", OtherWords = 2, ShowsPerson = true },
        new(PlayerNoNewDeal) { Header = "EH_NoNewDeal", ShowsPerson = true },
        new(ContractRenewalAccepted)
        {
            Header = "EH_{0}ContractProposalAccepted",
            Says = m => [m.Subject, Years(m), Wage(m)],
            ShowsPerson = true,
        },
        new(ContractRenewalRejected) { Header = "EH_{0}ContractProposalRejected", ShowsPerson = true },
        new(ContractNotAgreedHC) { Header = "EH_{0}ContractProposalRejected", Says = m => [Wage(m), Years(m)], ShowsPerson = true },

        new(ContractExpired)
        {
            Header = "EH_ContractsOf",
            About = m => [m.Several],
            Says = m => [Names(m)],
        },
        new(StaffContractsExpiring)
        {
            Header = "EH_ContractsOf",
            About = m => [m.Several],
            Says = m => [Names(m), Locale.Date(StaffController.GetLastDayOfContracts(m._appearDate.Year))],
        },
        new(BoardContractsExpiring)
        {
            Header = "EH_ContractsEnd",
            About = _ => [CountEndingContracts()],
            Text = "BoardContractsExpiring",
            Beside = EndingContracts,
        },
        new(ContractsExpiringEndSeason) { Header = "EH_ContractExpiring", Beside = PlayerList },
        new(PersonRetiring) { Header = "EH_Retires", OtherWords = 2, ShowsPerson = true },

        new(TerminateContractBoardRefusal1) { Header = "EH_ContractTermination-{0}", Says = m => [m.Subject] },
        new(TerminateContractBoardRefusal2, TerminateContractBoardRefusal3) { Header = "EH_ContractTermination-{0}" },
        new(TerminateContractAgreed)
        {
            Header = "EH_ContractTermination-{0}",
            About = m => [m.Subject ?? (Post.Of(m) is var post and not StaffType.Manager ? Utils.GetRoleString(post) : null)],
        },
    ];

    /// <summary>Fewer with everybody who signs.</summary>
    private static string? CountEndingContracts() => MyClub is { } club
        ? Locale.Number(club._squadController.FindEndingContracts(DateManager.gameDate.Year).Count(x => !x._retiring)) : null;

    private static object?[] SubjectAndLastDay(Mail mail) => [mail.Subject, Locale.Date(mail._appearDate.AddDays(daysLeftToOffer))];

    private static string? Names(Mail mail) => mail._fixedString1 is { } names ? Locale.ListWithinSentence(names.Split(", ")) : null;

    private static string Wage(Mail mail) => Money(ContractTerms.Of(mail).Wage);

    private static int Years(Mail mail) => ContractTerms.Of(mail).Years;
}
