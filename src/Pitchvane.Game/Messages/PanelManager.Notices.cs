namespace Pitchvane.Game;

/// <summary>Short notices and phone calls. Without a screen nobody hears them, and nothing is saved behind them.</summary>
public sealed partial class PanelManager
{
    public static event Action<string>? AchievementUnlocked;

    public static event Action? ProcessingStarted;

    public static event Action<bool>? NavButtonsEnabled;

    public static event Action? JobLost;

    public static event Action? SeasonFailed;

    public static void ShowNotification(string titleTxt, string msgTxt, bool doWaitForDismiss) =>
        NotificationPopUp.Instance?.ShowNotification(titleTxt, msgTxt, doWaitForDismiss);

    /// <summary>Saves half a second from now, behind a notice.</summary>
    public static void DoNotifiedSave() => NotificationPopUp.Instance?.DoNotificationSave();

    /// <summary>
    /// Saves at once and beside the game; only trouble is told. Without a window, whoever lets the days pass saves himself.
    /// </summary>
    public static void SaveDays()
    {
        if (NotificationPopUp.Instance is null) return;
        GameController.Save(x =>
        {
            if (x is not null) ShowNotification($"{DataManager.FailedSave}", x.Message, doWaitForDismiss: false);
        });
    }

    /// <summary>Stays until <see cref="DismissProcessingMessage"/>.</summary>
    public static void ShowProcessingMessage() => ShowNotification(
        Texts.Get("LoadingGame"), Texts.Get("Please note Loading times can take longer on older devices"), doWaitForDismiss: true);

    public static void DismissProcessingMessage() => NotificationPopUp.Instance?.DismissProcessingMessage();

    public static void ShowLoanedOutMessage(Player player, Club club) => ShowNotification(
        Texts.Get("EH_{0}Loanto{1}finalised", player._playerName, club._clubName), "", false);

    public static void ShowQuickHireMessage(Staff staff)
    {
        var role = Utils.GetRoleString(staff.GetStaffRole(true));
        ShowNotification(Texts.Get("EH_{0}Hired", role),
            Texts.Get("EH_{0}Joinsas{1}", staff._name, role), false);
    }

    /// <summary>A small honour: it is told of unless something else is being shown.</summary>
    public static void ShowAchievementMessage(string achievementStr) => AchievementUnlocked?.Invoke(achievementStr);

    /// <summary>Shows how far the new season's preparation is.</summary>
    public static void ShowProcessingPanel() => ProcessingStarted?.Invoke();

    /// <summary>There is no new season, and the career can't go on but from its last save.</summary>
    public static void ShowSeasonFailed() => SeasonFailed?.Invoke();

    /// <summary>Somebody shows him where he could go next.</summary>
    public static void ShowJobScreenAfterJobLoss() => JobLost?.Invoke();

    /// <summary>Locks the ways to other screens, or opens them again.</summary>
    public static void EnableNavButtons(bool enable) => NavButtonsEnabled?.Invoke(enable);
}
