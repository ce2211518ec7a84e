using static Pitchvane.Game.Mail.MailType;
using static Pitchvane.Game.Talk;

namespace Pitchvane.Game;

/// <summary>The user's own job, here and elsewhere, and those who decide on it.</summary>
internal static class BoardDrafts
{
    public static readonly Draft[] Rows =
    [
        new(ManagerBudgetToLowToTarget, BoardWantsToSackYou) { Header = "EH_CurrentProgress" },
        new(BoardSacksYou, BoardDismissesYou, BoardAcceptsResignation)
            { Header = "EH_ContractTermination-{0}", About = _ => [$"{User._firstName} {User._lastName}"] },
        new(ExBoardMemberAdvice) { Header = "EH_MediaCampaign" },
        new(BoardInternalInvestigation, BoardDemandsResignation, BoardSupportsYou, InvestigationOutcomeNothing, InvestigationOutcomeGuilty)
        {
            Header = "EH_InvestigationIntoIllegalsTransferDealings",
        },
        new(NewBoardAtClub, NewBoardInstalledAtClub) { Header = "EH_ClubTakeover" },

        new(JobEmail1, JobEmail2, JobEmail5) { Header = "EH_JobOffer-{0}", About = m => [m.ClubName], Says = m => [OwnClub, m.ClubName] },
        new(JobEmail3)
        {
            Header = "EH_JobOffer-{0}",
            OtherWords = 1,
            About = m => [m.ClubName],
            Says = m => [OwnClub, m.ClubName, m.GetClub()?.GetExpectedFinishAsString()],
        },
        new(JobEmail4)
        {
            Header = "EH_JobOffer-{0}",
            About = m => [m.ClubName],
            Says = m => [OwnClub, m.ClubName, m.GetClub()?._financeController.GetFinancialHealthString()],
        },
        new(AgentJobOffer) { Header = "EH_JobOffer-{0}", About = m => [m.ClubName], Text = "E_Agentjoboffer" },
        new(AgentJobFind) { Header = "EH_AgentJobFind" },

        new(WageBudgetIncreaseRequest)
        {
            Header = "EH_WageandTransferBudgets",
            Says = m => [Money(WageBudgetOffer.Of(m).AWeek), Money(WageBudgetOffer.Of(m).FromTransfers)],
        },
        new(AllBudgetsIncreaseRequest)
        {
            Header = "EH_BudgetsOnOffer",
            About = m => [Money((long)BudgetsOffer.Of(m).Wages + BudgetsOffer.Of(m).Transfers)],
            Says = m => m.GetClub() is { } club ? Offer(BudgetsOffer.Of(m), club) : null,
        },
        new(WageCapRequestYes) { Header = "EH_WageandTransferBudgets", Says = m => [Amount.Of(m)] },
        new(BudgetIncreaseRequestRefused, WageCapRequestNo) { Header = "EH_WageandTransferBudgets" },
    ];

    private static object?[] Offer(BudgetsOffer offer, Club club) =>
        [Money((long)offer.Wages + offer.Transfers), Utils.GetExpectedFinishAsString(offer.Target, club.GetCountry())];

    private static string OwnClub => MyClub?._clubName ?? Texts.Get("PastClubs");
}
