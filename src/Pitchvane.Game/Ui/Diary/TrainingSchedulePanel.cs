using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>How the squad trains from week to week: how hard, and on what.</summary>
public sealed partial class TrainingSchedulePanel : BasePanel
{
    protected override void Created()
    {
        base.Created();
        TickerTapePopUp.OnUserDataChange += UpdateToggles;
    }

    /// <summary>In the boardroom it is the head coach's decision, and he wants to be persuaded.</summary>
    private void OnToggleIntensity(int intensity)
    {
        var user = DataManager.CurrentUser!;
        if (intensity == user.trainingIntensity) return;
        if (!user.InBoardroom) user.TrainAsHardAs(intensity);
        else if (MyClub?.GetStaffMember(StaffType.HeadCoach) is { } coach)
            PanelManager.ShowTickerTapeMessage(coach, TickerTapePanelType.CoachTrainingAmend,
                "ButtonOkay", "Persuade", -1, new TrainingLoad(intensity));
        UpdateToggles();
    }

    private void OnToggleFocus(int focus)
    {
        DataManager.CurrentUser!.TrainingFocus = focus;
        UpdateToggles();
    }
}
