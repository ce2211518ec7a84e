using static Pitchvane.Game.Mail;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>What follows at the user's club when somebody leaves its staff.</summary>
public sealed partial class StaffController
{
    /// <summary>Who wants them, and that they have signed.</summary>
    private static readonly MailType[] aboutThoseWhoAreHere =
    [
        MailType.StaffApproachRequest, MailType.StaffApproachStaffRequest, MailType.NewContractOfferConfirmed,
        MailType.StaffTransferComplete, MailType.ManagerForceHire, MailType.ContractOfferAccepted, MailType.ContractRenewalAccepted,
    ];

    private void OnMyClubLost(Departure departure)
    {
        if (departure.Role == StaffType.Manager) OnManagerLost(departure);
        else OnStaffMemberLost(departure);
        TickerTapeList.RemoveEntriesFromStaff(departure.Firee);
        _parentClub.CheckBudgets(false);
        foreach (var kind in aboutThoseWhoAreHere) MailManager.ClearMailForStaff(kind, departure.Firee);
    }

    private void OnStaffMemberLost(Departure departure)
    {
        if (departure.FiredByBoard) RememberDismissal(departure.Firee);
        if (Staff.IsAssistantRole(departure.Role))
        {
            if (!Staff.IsReal(GetAssistantManager()))
                TickerTapeList.RemoveEntriesOfType(TickerTapePanelType.PromoteAssistantManagerToManager);
            RestoreInterimManagerIfAsked();
        }
        else if (Staff.GetRoleType(departure.Role) == StaffType.HeadScout)
        {
            TransferMarket.CancelScoutSearch(departure.Role);
        }
        MoraleManager.UpdateMoraleAfterLosingStaff(departure.Firee);
    }

    private void OnManagerLost(Departure departure)
    {
        var firee = departure.Firee;
        if (DataManager.CurrentUser is { } user)
        {
            GiveBackTactics(firee, user);
            user.ResetManagerHireConditionsOnHire(); // what he was promised was promised to nobody else
            user.CheckManagersCareerForRecords(firee);
            MoraleManager.UpdateMoraleAfterSackingManager(departure.FiredByBoard, departure.Rating, departure.Severance);
            user.ClearCurrentManagerRecords();
            user.userMessageData.PromotedAssistantManagerToManager = false;
            ForgetQuarrels(user);
        }
        MailManager.ClearMailOfType(MailType.InterimManagerReturns);
        MailManager.ClearMailOfType(MailType.BoardConfInManager1);
        MailManager.ClearMailOfType(MailType.BoardConfInManager2);

        var second = StaffType.AssistantManager2;
        if (Staff.IsReal(_allStaff[(int)StaffType.AssistantManager1])) second = StaffType.AssistantManager1;
        if (Staff.IsReal(_allStaff[(int)second]))
            PanelManager.ShowTickerTapeMessage(_parentClub, TickerTapePanelType.PromoteAssistantManagerToManager,
                "ButtonOkay", "ViewProfile", 1, new Post(second));
        CheckAssistantAndCoachAfterFiringManager(departure.WouldNotRenew);
        if (departure.Rating > _parentClub.GetClubRating() + 3)
            PanelManager.ShowTickerTapeMessage(_parentClub._squadController.GetHighestRatedPlayer(),
                TickerTapePanelType.PlayerReactionToManagerLeaving, null, "ButtonOkay", 1, firee);

        if (departure.Sacked)
        {
            AnnounceSackedManager(departure);
            RememberDismissal(firee);
        }
        else if (IsDirectorOrChairman)
        {
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.Managerleaves, firee);
        }
        if (IsDirectorOrChairman)
            MatchDayPrePressConference.SetPendingPreMatchQuestion(MatchDayPrePressConference.PreConferenceType.ManagerChange, -1);
        TickerTapeList.RemoveEntriesOfType(TickerTapePanelType.ManagerContractExpireWontRenew);
        TickerTapeList.RemoveEntriesOfType(TickerTapePanelType.ManagerContractExpireRenew);
    }

    private void AnnounceSackedManager(Departure departure)
    {
        var headline = DateManager.gameDate.Month is >= 4 and <= 8 || _parentClub.GetRankDifference() > 5
            ? departure.Rating < _parentClub.GetClubRating() + 4
                ? Newspaper.NewsPaperHeadline.Managersacked3
                : Newspaper.NewsPaperHeadline.Managersacked1
            : Newspaper.NewsPaperHeadline.SackedManagerMoreTime;
        var club = headline == Newspaper.NewsPaperHeadline.SackedManagerMoreTime ? _parentClub : null;
        Newspaper.SetPendingNewspaper(headline, new(departure.Firee, club));
    }

    /// <summary>A manager whose tactics the user had overruled goes back to his own.</summary>
    private static void GiveBackTactics(Staff manager, PVXUser user)
    {
        var story = user.userMessageData;
        if (story.MatchesRemainingForManagersForcedChange <= 0) return;
        manager._mentality = (Mentality)story.ManagerMentalityBeforeForceChange;
        manager._tactic = (DefensiveTactic)story.ManagerTacticBeforeForceChange;
        manager._shootingTactic = (ShootingTactic)story.ManagerShootingTacticBeforeForceChange;
        manager._final3rdTactic = (Final3rdTactic)story.ManagerFinal3rdTacticBeforeForceChange;
        manager._exploitTactic = (ExploitTactic)story.ManagerExploitTacticBeforeForceChange;
        manager._preferredFormation = (FormationID)story.ManagerPreferredFormationBeforeForceChange;
        story.MatchesRemainingForManagersForcedChange = 0;
    }

    private void RememberDismissal(Staff firee) =>
        StaffTransferMarket.AddToGlobalTransferHistory(firee, DateManager.gameDate, _parentClub, null, 0);
}
