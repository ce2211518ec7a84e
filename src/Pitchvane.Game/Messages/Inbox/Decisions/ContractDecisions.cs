using static Pitchvane.Game.Decisions;
using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>Contracts of the people who are at the club already.</summary>
internal static class ContractDecisions
{
    public static readonly Decision[] Rows =
    [
        new(ManagerNewPlayerDealRequest, ManagerNewStaffDealRequest, PlayerWantsDeal)
        {
            Left = Stays("BackToInbox"),
            Right = ViewProfile,
            IsAboutOurs = true,
        },
        new(ManagerNoPlayerDealRequest_EmailB, ManagerNoNewStaffDealRequest_EmailB) { Left = Ends("Delete"), Right = ViewProfile },
        new(ManagerKeyPlayerDealRequest, PersonRetiring) { Right = ViewProfile },
        new(ContractsExpiringEndSeason) { Right = Leads("View Squad", Destination.Squad) },
        new(StaffContractsExpiring) { Right = Leads("UI_Staff", Destination.StaffRoom) },
        new(PlayerWantsImprovedDeal)
        {
            Left = Ends("Reject", ContractRules.RefuseRaise),
            Right = Ends("Accept", ContractRules.RaiseWage),
            Changes = ContractRules.GetPrice,
            IsAboutOurs = true,
        },
        new(PlayerWantsImprovedContract)
        {
            Left = Ends("Reject", ContractRules.RefuseRegular),
            Right = Ends("Accept", ContractRules.RewardRegular),
            Changes = ContractRules.GetPrice,
            IsAboutOurs = true,
        },
        new(PlayerInDemandWantsNewDeal)
        {
            Left = Ends("Reject", ContractRules.RefuseInDemand),
            Right = Ends("Accept", ContractRules.Sign),
            Changes = ContractRules.GetPrice,
            IsAboutOurs = true,
        },
        new(PlayerWantsToEndCareerWithClub)
        {
            Left = Stays("ButtonOkay"),
            Right = Ends("Accept", ContractRules.KeepForGood),
            Changes = ContractRules.GetPrice,
            IsAboutOurs = true,
        },
        new(ContractNotAgreedHC)
        {
            Left = Ends("Reject"),
            Right = Ends("Accept", ContractRules.Sign),
            Changes = ContractRules.GetPrice,
            IsAboutOurs = true,
        },
    ];
}
