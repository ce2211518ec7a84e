using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>What the user does with one of his own staff: he cheers him up, trains him, tells him how to coach or moves him up.</summary>
public static class StaffDealings
{
    /// <summary>How long a course takes.</summary>
    internal const int TrainingDays = 60;

    /// <summary>Whose contract ends on 30 June empties his desk on the 9th.</summary>
    private const int daysLeftAtFarewell = 21;

    private const int oldestTrainee = 58, bestTrainee = 85, leadOverClub = 5, finishedRating = 90;
    private const int longInjuries = 14, goodMedicalCentre = 5;

    public static bool IsOurs(Staff member) => MyClub is { } club && member._currentClub == club;

    /// <summary>Whoever knows everything, is away learning, or will have left before he knows more is not asked.</summary>
    public static bool CanTrain(Staff member) => member.GetRating() < finishedRating && !TickerTapeList.IsStaffTrainingInProgress(member)
        && member.GetRemainingContractDays() > TrainingDays + daysLeftAtFarewell;

    public static void Train(Staff member)
    {
        if (MyClub is not { } club) return;
        if (member._retiring || member.GetAge() > oldestTrainee) PanelManager.ShowWarning(member, Texts.Get("StaffToOld"));
        else if (member.GetRating() <= bestTrainee && member.GetRating() <= club.GetClubRating() + leadOverClub)
            PanelManager.ShowTickerTapeMessage(club, TickerTapePanelType.TrainingConf, "Cancel", "ButtonOkay", -1, member);
        else PanelManager.ShowWarning(member, Texts.Get("StaffNoTraining"));
    }

    public static bool CanBeCheeredUp(Staff member) =>
        IsOurs(member) && member is { IsCaretaker: false, IsYourself: false } && PlayerBoosts.NeedsCheering(member.morale);

    public static void CheerUp(Staff member)
    {
        if (!StoreManager.PurchaseStaffMoraleBoost(member)) return;
        TickerTapePopUp.StaffChanged();
        Replies.Say(member, TickerTapePanelType.PL_MoraleBoost);
    }

    /// <summary>The head coach is asked to coach the user's football.</summary>
    public static void SetPlayingStyle(Staff coach)
    {
        if (coach._preferredPlaystyle == DataManager.CurrentUser?.PreferredPlaystyle)
            Replies.Say(coach, TickerTapePanelType.CoachAgreesWithPlaystyle);
        else if (coach._personality == Staff.Controlling) Replies.Say(coach, TickerTapePanelType.CoachWontAdoptPlaystyle);
        else Replies.Say(coach, TickerTapePanelType.CoachAdoptPlaystyle, "BtnNo", "BtnYes");
    }

    /// <summary>An assistant can take over while nobody manages the team.</summary>
    public static bool CanPromote(Staff member) =>
        IsOurs(member) && Staff.IsReal(member) && Staff.IsAssistantRole(member.GetStaffRole(true))
        && MyClub!._staffController._allStaff[(int)StaffType.Manager] is { IsCaretaker: true };

    public static void Promote(Staff assistant) => PanelManager.ShowTickerTapeMessage(
        MyClub, TickerTapePanelType.PromoteAssistantManagerToManagerAllSeason, "Decline", null, -1,
        new Post(assistant.GetStaffRole(true)));

    public static bool IsInterimManager(Staff member) => IsOurs(member) && member.GetStaffRole(true) == StaffType.Manager
        && DataManager.UserMsgData() is { PromotedAssistantManagerToManager: true };

    public static void EndPromotion() => MyClub?._staffController.RestoreManagerToAssistantManager();

    /// <summary>Worth it for long injuries, where the club's own rooms are not better, and only now and then.</summary>
    public static bool CanSendSquadToRehab => MyClub is { _medicalLevel: < goodMedicalCentre } club
        && DataManager.CurrentUser is { diary.squadRehabCooldownDaysRemaining: 0 }
        && club._squadController.GetAverageDaysUntilInjuriesRecovered() > longInjuries;

    public static bool SendSquadToRehab() =>
        StoreManager.MakeCurrencyPurchase(StoreManager.GetPurchaseData(StoreManager.PurchaseID.SquadRehabilitation));
}
