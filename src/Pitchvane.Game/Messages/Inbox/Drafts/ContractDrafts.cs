using static Pitchvane.Game.Letter.Enclosure;
using static Pitchvane.Game.Mail.MailType;
using static Pitchvane.Game.Talk;

namespace Pitchvane.Game;

/// <summary>Contracts of the people who are at the club already.</summary>
internal static class ContractDrafts
{
    public static readonly Draft[] Rows =
    [
        new(ManagerNewPlayerDealRequest, ManagerKeyPlayerDealRequest, ManagerNewStaffDealRequest)
            { Header = "EH_{0}NewContract", Says = m => [m.Subject], ShowsPerson = true },
        new(ManagerNoPlayerDealRequest_EmailB, ManagerNoNewStaffDealRequest_EmailB)
            { Header = "EH_{0}ContractRenewal", Says = m => [m.Subject], ShowsPerson = true },

        new(PlayerWantsDeal) { Header = "EH_{0}ContractRequest", ShowsPerson = true },
        new(PlayerWantsImprovedDeal) { Header = "EH_{0}ContractRequest", Says = m => [Money(m._value1)], ShowsPerson = true },
        new(PlayerWantsImprovedContract) { Header = "EH_{0}ContractRequest", Says = m => [Money(m._value1), m._value2], ShowsPerson = true },
        new(PlayerInDemandWantsNewDeal) { Header = "EH_NewContractRequest-{0}", Says = m => [m._value2, Money(m._value1)] },
        new(PlayerWantsToEndCareerWithClub)
        {
            Header = "EH_NewContractRequest-{0}",
            Text = "E_Playerwantstoendcareerwithclub",
            Says = m => [m.PlayerName, m.GetPlayer()?.GetAge(), ContractRules.LastContractYears, Money(m._value1)],
            ShowsPerson = true,
        },
        new(PlayerReactionPositive) { Header = "EH_NewContractRequest-{0}", Text = "E_Playerreactionpositive", ShowsPerson = true },
        new(PlayerReactionNegative) { Header = "EH_NewContractRequest-{0}", Text = "E_Playerreactionnegative", ShowsPerson = true },
        new(PlayeDoesntWantDeal) { Header = "EH_{0}ContractExpiring", ShowsPerson = true },
        new(PlayerUnhappyNoDeal, PlayerNoNewDeal) { Header = "EH_Re-{0}", ShowsPerson = true },
        new(ContractRenewalAccepted)
        {
            Header = "EH_{0}ContractProposalAccepted",
            Says = m => [m.Subject, m._value1, Money(m._value2)],
            ShowsPerson = true,
        },
        new(ContractRenewalRejected) { Header = "EH_{0}ContractProposalRejected", ShowsPerson = true },
        new(ContractNotAgreedHC) { Header = "EH_{0}ContractProposalRejected", Says = m => [Money(m._value1), m._value2], ShowsPerson = true },

        new(ContractExpired, StaffContractsExpiring) { Header = "EH_ContractsExpired", Says = m => [m._fixedString1] },
        new(BoardContractsExpiring) { Header = "EH_ContractsExpired", Text = "BoardContractsExpiring", Says = m => [m._fixedString1] },
        new(ContractsExpiringEndSeason) { Header = "EH_ContractExpiring", Beside = PlayerList },
        new(PersonRetiring) { Header = "EH_Re-{0}", ShowsPerson = true },

        new(TerminateContractBoardRefusal1) { Header = "EH_ContractTermination-{0}", Says = m => [m.Subject] },
        new(TerminateContractBoardRefusal2, TerminateContractBoardRefusal3) { Header = "EH_ContractTermination-{0}" },
        new(TerminateContractAgreed)
        {
            Header = "EH_ContractTermination-{0}",
            About = m => [m.Subject ?? (m._value1 == 0 ? null : Utils.GetRoleString((StaffType)m._value1))],
        },
    ];
}
