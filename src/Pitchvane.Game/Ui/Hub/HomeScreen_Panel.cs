using System.Globalization;

namespace Pitchvane.Game;

/// <summary>The club at a glance, and the way into the next day.</summary>
public sealed partial class HomeScreen_Panel : BasePanel
{
    private const int poorEnoughForDailyReward = 99_999, daysForAchievement = 100;

    private static readonly CultureInfo dateCulture = CultureInfo.GetCultureInfo("en-US");

    /// <summary>The device's calendar is looked at once while the program runs.</summary>
    private static bool loginMsgsMsgChecked;

    private bool canNavigate = true;

    /// <summary>The next time the hub comes in, the game is saved.</summary>
    private static bool saveOnReturnHome;

    /// <summary>The rest of the world plays first; then the user's match opens by itself.</summary>
    private bool isOnTheWayToMatch;

    /// <summary>The hub comes in; other screens forget what they remembered.</summary>
    public static event Action? OnReturnHome;

    public static void SaveOnReturnHome() => saveOnReturnHome = true;

    protected override void Created()
    {
        base.Created();
        GameController.AdvanceFinished += AdvanceStopped;
        DateManager.DateChanged += AdvanceDay;
        MailManager.MailBoxUpdated += AdvanceDay;
        TickerTapePopUp.OnUserDataChange += AdvanceDay;
        PanelManager.NavButtonsEnabled += EnableNavigation;
        BringInComplete += ShowNextMessage;
        CheckForDailyBonusAndLoginMsgs();
    }

    protected override void Destroyed()
    {
        GameController.AdvanceFinished -= AdvanceStopped;
        DateManager.DateChanged -= AdvanceDay;
        MailManager.MailBoxUpdated -= AdvanceDay;
        TickerTapePopUp.OnUserDataChange -= AdvanceDay;
        PanelManager.NavButtonsEnabled -= EnableNavigation;
        base.Destroyed();
    }

    internal override void BringIn(bool calledByManager)
    {
        OnReturnHome?.Invoke();
        base.BringIn(calledByManager);
        if (!calledByManager || !saveOnReturnHome) return;
        saveOnReturnHome = false;
        PanelManager.DoNotifiedSave();
    }

    /// <summary>Whatever was open before, from here the way leads out.</summary>
    protected override bool AllowBackOnEsc => false;

    protected override void ActivePanelUpdate()
    {
        newsBar.Move(Clock.FrameTime);
        if (!Input.IsPressed(Key.Escape)) return;
        Input.Clear();
        PanelManager.Get<Leave_Panel>()?.Ask();
    }

    /// <summary>Whoever waits comes first, then the match, then the next day.</summary>
    private void AdvancePressed()
    {
        if (GameController.Instance is not { _advancing: false } game) return;
        if (MyClub is { } club)
        {
            if (club._currentLeague is null)
            {
                game.SetClub(null, -1, false, false, DataManager.CurrentUser!.userRole);
                Fill();
                return;
            }
            PerformEssentialStaffCheck(club);
        }
        if (MailManager.GetMail(false).Find(x => x.WaitsForUser) is { } mail) Destinations.Go(new Way(Destination.Inbox, Mail: mail));
        else if (game._matchDay) game.Advance();
        else if (FixtureManager.PlaysToday(MyClub))
        {
            isOnTheWayToMatch = true;
            game.Advance();
        }
        else PanelManager.Show<CalendarDisplay>();
    }

    /// <summary>A club without one of its specialists hears of somebody who wants the job.</summary>
    private static void PerformEssentialStaffCheck(Club club)
    {
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
        {
            if (club.GetStaffMember(role) is not null || !StaffController.IsSupportRole(role) || role is StaffType.OverseasScout or StaffType.YouthScout
                || MailManager.DoesMailWithArgExist(Mail.MailType.MultipleStaffJobApply, (int)role)) continue;
            club._staffController.GenerateApplicantsForSupportStaffRole(role, false, 6);
        }
    }

    /// <summary>Coming back day after day is rewarded.</summary>
    private static void CheckForDailyBonusAndLoginMsgs()
    {
        if (loginMsgsMsgChecked || DataManager.CurrentUser is not { } user) return;
        loginMsgsMsgChecked = true;
        var key = DataManager.currentSaveSlot == 1 ? "LastLogOn" : "LastLogOn2";
        var today = Clock.LocalNow;
        if (DateTime.TryParse(Settings.GetString(key), dateCulture, out var last))
        {
            if (last.Date >= today.Date) return;
            user.ConsecutiveDaysPlayed = (today.Date - last.Date).Days == 1 ? user.ConsecutiveDaysPlayed + 1 : 1;
            if (user.ConsecutiveDaysPlayed >= daysForAchievement)
                AchievementManager.UnlockAchievement(AchievementManager.Achievement.Play100ConsecutiveDays);
            GiveDailyBonus(user);
        }
        else user.ConsecutiveDaysPlayed = 1;
        Settings.SetString(key, today.ToString(dateCulture));
        user.coinsEarnedTodayViaAds = 0;
    }

    /// <summary>What looking in again tomorrow brings; whoever has plenty gets nothing.</summary>
    internal static int GetNextDailyBonus(PVXUser user) => !user.DailyBonusStarted ? Reward.GetRewardAmount(Reward.RewardType.Daily)
        : user._coins <= poorEnoughForDailyReward ? Reward.GetRewardAmount(Reward.RewardType.DailyWithBonus) : 0;

    private static void GiveDailyBonus(PVXUser user)
    {
        if (user.DailyBonusStarted)
        {
            if (user._coins <= poorEnoughForDailyReward) RewardsList.NewReward(Reward.RewardType.DailyWithBonus, -1);
            return;
        }
        var amount = Reward.GetRewardAmount(Reward.RewardType.Daily);
        PanelManager.ShowTickerTapeMessage(MyClub, TickerTapeEntry.TickerTapePanelType.DailyBonus, null, "ButtonOkay", 0, amount);
        user.DailyBonusStarted = true;
        user.AddCoins(amount, PVXUser.CoinsEarnedMethod.InGame, storeBackup: true);
    }

    private void EnableNavigation(bool enable)
    {
        canNavigate = enable;
        if (IsShown) navigation.Interactable = enable;
    }

    private void AdvanceStopped()
    {
        PanelManager.Get<CalendarDisplay>()?.Finish();
        AdvanceDay();
        if (isOnTheWayToMatch && GameController.Instance is { _matchDay: true } game) game.Advance();
        isOnTheWayToMatch = false;
    }

    private void AdvanceDay()
    {
        if (!IsShown) return;
        Fill();
        if (!IsTransitioning) ShowNextMessage();
    }

    /// <summary>Whoever waits may speak, unless a deal hangs on the next day.</summary>
    private static void ShowNextMessage()
    {
        if (!TransferMarket.NeedToAdvanceNow()) TickerTapeList.ShowNextMessage();
    }
}
