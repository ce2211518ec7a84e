using static Pitchvane.Game.Mail;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>What follows at the user's club when somebody joins its staff.</summary>
public sealed partial class StaffController
{
    private void OnMyClubHired(Staff hiree)
    {
        if (hiree._position == StaffType.Manager) OnManagerHired(hiree);
        else OnStaffMemberHired(hiree);
        ClearApplications(hiree._position);
        StaffTransferMarket.ClearPlayerBid(hiree);
        _parentClub.CheckBudgets(false);
    }

    private void OnStaffMemberHired(Staff hiree)
    {
        var user = DataManager.CurrentUser;
        var role = hiree._position;
        if ((Staff.IsAssistantRole(role) || role == StaffType.HeadCoach) && hiree.GetRating() > _parentClub.GetClubRating())
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.StaffSign, hiree);
        switch (role)
        {
            case StaffType.HeadCoach when user != null:
                user.ForceCoachToMatchYourPlayStyle = 0;
                break;
            case StaffType.CommercialManager:
                Finance.RecalculateRemainingAdvertisingOffers(true);
                break;
            case StaffType.U23Manager:
                AchievementManager.UnlockAchievement(AchievementManager.Achievement.HireU23Manager);
                PanelManager.ShowTickerTapeMessage(hiree, TickerTapePanelType.U23ManagerHired, null, "ButtonOkay", 1);
                break;
            case StaffType.OverseasScout:
                AchievementManager.UnlockAchievement(AchievementManager.Achievement.HireOverseasScout);
                break;
            case StaffType.AcademyManager when user != null:
                user.youthGenerationFormation = hiree._preferredFormation;
                break;
        }
        MoraleManager.UpdateMoraleAfterHiringStaff(hiree);

        var manager = _allStaff[(int)StaffType.Manager];
        if (IsDirectorOrChairman && Staff.IsReal(manager) && manager._wage < hiree._wage
            && !TickerTapeList.IsTickerTapePending(TickerTapePanelType.ManagerWantsImprovedDeal))
            PanelManager.ShowTickerTapeMessage(manager, TickerTapePanelType.ManagerWantsImprovedDeal, "Decline", "AGREE", 1,
                new Amount(Staff.RoundWage(hiree._wage * 1.2f)));
    }

    private void OnManagerHired(Staff hiree)
    {
        if (DataManager.CurrentUser is not { } user) return;
        int rating = hiree.GetRating(), clubRating = _parentClub.GetClubRating();
        EndInterim();
        user.ConfirmManagerHireConditionsOnHire();
        if (user._managerHireConditions != PVXUser.ManagerControl.None) _parentClub.CarryOutNewManagersInterviewRequests();
        EndSearchForManager();
        Newspaper.SetPendingNewspaper(clubRating + 2 >= rating
            ? Newspaper.NewsPaperHeadline.NewManagerAppointment3
            : Newspaper.NewsPaperHeadline.NewManagerAppointment1);
        MoraleManager.UpdateMoraleAfterHiringManager();

        ForgetQuarrels(user);
        user.ClearCurrentManagerRecords();
        PanelManager.ShowTickerTapeMessage(hiree, TickerTapePanelType.ManagerThanks, null, "ButtonOkay", 1);
        user.ForceManagerToMatchYourPlayStyle = 0;

        if (user._managerHireConditions >= PVXUser.ManagerControl.HireMinorStaff && Staff.IsReal(hiree)
            && hiree._preferredPlaystyle != user.PreferredPlaystyle && user.GetTimeInCurrentJob() > 1)
            CareerChoices.HearManager(hiree, delay: 1);
        if (IsDirectorOrChairman)
        {
            if (user._managerHireConditions != PVXUser.ManagerControl.ReleaseStaff) CheckManagerWantsStaff(hiree);
            if (rating > clubRating + 4 && _parentClub._squadController.GetFirstStringPlayers() is { Count: > 0 } players)
                PanelManager.ShowTickerTapeMessage(players[Rng.Next(0, players.Count)],
                    TickerTapePanelType.ImpressedWithManager, null, "ButtonOkay", 7, hiree);
        }
    }

    /// <summary>Neither the papers nor the players ask any more who is to come.</summary>
    private static void EndSearchForManager()
    {
        Newspaper.ClearNewspaperHeadline(Newspaper.NewsPaperHeadline.Managerleaves);
        TickerTapeList.RemoveEntriesOfType(TickerTapePanelType.PlayerReactionToManagerLeaving);
    }

    /// <summary>What stood between the user or the board and the last manager is no business of a caretaker or the next one.</summary>
    private static void ForgetQuarrels(PVXUser user)
    {
        user.userMessageData.ManagerQuitThreatInterferenceIssued = false;
        user.userMessageData.NumManagerBackings = 0;
        user.userMessageData.MatchesRemainingForManagersForcedChange = 0;
        user.userMessageData.MatchesRemainingForSetTarget = 0;
        user.userMessageData.ConfidenceInManagerQuestioned = 0;
        user.TeamMeddlingCostToDate = 0;
    }

    /// <summary>The role is taken: nobody needs to be recommended for it any more.</summary>
    private static void ClearApplications(StaffType role)
    {
        MailManager.ClearMailForPost(MailType.ManagerStaffRecommend, role);
        MailManager.ClearMailForPost(MailType.MultipleStaffJobApply, role);
    }
}
