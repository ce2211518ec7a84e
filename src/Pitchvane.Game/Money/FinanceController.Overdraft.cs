namespace Pitchvane.Game;

/// <summary>
/// A chairman answers for his club's debts: whoever stays below his overdraft is warned month by month, and after the third
/// warning the club goes into administration.
/// </summary>
public sealed partial class FinanceController
{
    private const int weeksBetweenQuestions = 9;

    /// <summary>What the bank has lent or the fans have raised counts before it is paid in.</summary>
    public bool IsOverdrawn() => GetChairman() is { } chairman
        && (long)_balance + _twLoansRecieved + GetFansMoneyToCome() < -chairman._overdraftLimit;

    /// <summary>Also when the week is closed: what has been sold is paid for by then.</summary>
    public bool WillBeOverdrawn() => IsOverdrawn() && (long)_balance + GetCurrentWeekPending() < -GetChairman()!._overdraftLimit;

    /// <summary>
    /// What a chairman can count on. In its last month an overdraft is no longer his to spend: a new one has to be asked for.
    /// </summary>
    public int GetAgreedOverdraft() => GetChairman() is { IsOverdraftEnding: false } chairman ? chairman._overdraftLimit : 0;

    /// <summary>What the bank lends a club of this health.</summary>
    public int GetOverdraftLimit() => Rounded((float)GetThreshold() * (_financialHealth - 1));

    /// <summary>0.26 % of the debts; the weekly close charges it.</summary>
    public int GetDailyOverdraftInterest() => _balance < 0 ? (int)(-(long)_balance * 26 / 10_000) : 0;

    /// <summary>Every day; an ultimatum that waits for its answer holds everything else up.</summary>
    public void CheckForAndHandleAdministration()
    {
        if (TickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.AdministratorUltimatum)) CheckFinanceTargets();
        else if (GetChairman() is not { } chairman) return;
        else if (!InAdministration) CheckOverdraft(chairman, chairman.userMessageData);
        else if (GetFansMoneyToCome() == 0 && !TickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.ClubAdministration))
            SellSomething(chairman);
    }

    /// <summary>Is an overdrawn spell or the administration over?</summary>
    public void CheckFinanceTargets()
    {
        if (GetChairman() is not { userMessageData: var story } chairman) return;
        var wasLocked = story.IsSpendingLocked();
        if (InAdministration)
        {
            if (_balance + (int)(0.8 * chairman._adminFundsRecieved) >= BalanceToBeFree) EndAdministration(story);
        }
        else if (story.OverdraftWarningsTriggered > 0 && !IsOverdrawn())
        {
            ForgetWarnings(story);
        }
        if (wasLocked && !story.IsSpendingLocked())
            PanelManager.ShowTickerTapeMessage(Utils.BankManager, TickerTapeEntry.TickerTapePanelType.OverLimited, null, "ButtonOkay");
    }

    private static long GetFansMoneyToCome() => TickerTapeList.Messages
        .Where(x => x.panelType == TickerTapeEntry.TickerTapePanelType.FansFundsResults).Sum(x => (long)Amount.Of(x));

    /// <summary>The user, when this is his club and he is its chairman.</summary>
    private PVXUser? GetChairman() =>
        IsMyClub && DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman } user ? user : null;

    /// <summary>Warnings come on the first of the month; the last step is taken on the first Saturday of another month.</summary>
    private void CheckOverdraft(PVXUser chairman, UserMessageData story)
    {
        var today = DateManager.gameDate;
        var due = story.OverdraftWarningsTriggered < 3
            ? today.Day == 1
            : IsFirstSaturday(today) && today.Month != story.MonthFinalODWarningTriggered;
        if (!due) return;
        if (!IsOverdrawn())
        {
            ForgetWarnings(story);
            return;
        }
        var arranged = chairman._overdraftLimit != 0;
        if (!arranged && !story.HasDefaulted && story.OverdraftWarningsTriggered < 3)
            Say(TickerTapeEntry.TickerTapePanelType.AdvisorOverdraft, "ButtonOkay", "Raise Finance", -1);
        if (story.OverdraftWarningsTriggered > 3) return;
        if (story.OverdraftWarningsTriggered == 2 && !arranged && _balance >= -(int)(0.2 * GetOverdraftLimit())) return;
        switch (++story.OverdraftWarningsTriggered)
        {
            case 1:
                Warn(Mail.MailType.OverdraftExceeded, chairman);
                break;
            case 2:
                Warn(Mail.MailType.OverdraftExceeded2, chairman);
                MoraleManager.AdjustStaffMoraleByPercentage(_parentClub, StaffType.Manager, -15);
                MoraleManager.UpdateFansConfidenceInYou(-15);
                AskOwner(MatchDayPrePressConference.PreConferenceType.PressConfOwnerQ1, ref story.PressConfOwnerQ1Triggered);
                break;
            case 3:
                Warn(Mail.MailType.OverdraftExceeded3, chairman);
                MoraleManager.AdjustAllStaffMoraleByPercentage(_parentClub, -20);
                MoraleManager.AdjustAllPlayersMoraleByPrecentage(_parentClub, -25);
                MoraleManager.UpdateFansConfidenceInYou(-15);
                story.MonthFinalODWarningTriggered = (sbyte)today.Month;
                AskOwner(MatchDayPrePressConference.PreConferenceType.PressConfOwnerAdminQ, ref story.PressConfOwnerAdminQTriggered);
                break;
            default:
                BeginAdministration(chairman, story);
                break;
        }
    }

    private static bool IsFirstSaturday(DateTime day) => day is { DayOfWeek: DayOfWeek.Saturday, Day: <= 7 };

    private void Warn(Mail.MailType type, PVXUser chairman) => MailManager.AddMail(type,
        Utils.GetThirdPartyStaffName(Utils.BankManager), 7, 0, Mail.WantsAttention,
        carries: new Overdraft(_balance, chairman._overdraftLimit));

    private static void ForgetWarnings(UserMessageData story)
    {
        if (story.OverdraftWarningsTriggered == 3)
            AchievementManager.UnlockAchievement(AchievementManager.Achievement.AvoidAdministration);
        story.OverdraftWarningsTriggered = 0;
        MailManager.ClearMailFromBank();
        Newspaper.ClearNewspaperHeadline(Newspaper.NewsPaperHeadline.Bankruptlooms);
    }

    /// <summary>The press does not ask the same again within nine weeks.</summary>
    private static void AskOwner(MatchDayPrePressConference.PreConferenceType question, ref sbyte lastAsked)
    {
        var week = DateManager.GetWeek();
        if (lastAsked != 0 && week < lastAsked + weeksBetweenQuestions) return;
        MatchDayPrePressConference.SetPendingPreMatchQuestion(question, -1);
        lastAsked = (sbyte)Math.Max(1, week);
    }

    private void Say(TickerTapeEntry.TickerTapePanelType type, Phrase backButton, Phrase advanceButton, int delay = 0,
        ITalkContent? about = null) =>
        PanelManager.ShowTickerTapeMessage(_parentClub, type, backButton, advanceButton, delay, about);
}
