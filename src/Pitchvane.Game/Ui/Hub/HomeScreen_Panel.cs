using System.Collections;

namespace Pitchvane.Game;

/// <summary>The club at a glance, and the way into the next day.</summary>
public sealed partial class HomeScreen_Panel : BasePanel
{
    /// <summary>What a day takes: the first as long as evening and morning together, each further one of the same press less.</summary>
    private const float eveningTime = 0.4f, morningTime = 0.2f, dayTime = 0.25f;

    /// <summary>Whoever presses Escape once too often on his way here, or sending visitors away, does not want to leave.</summary>
    private const double homecoming = 1;

    /// <summary>The next time the hub comes in, the game is saved.</summary>
    private static bool saveOnReturnHome;

    /// <summary>The rest of the world plays first; then the user's match opens by itself.</summary>
    private bool isOnTheWayToMatch;

    /// <summary>He does not go there himself.</summary>
    private bool wantsOnlyResult;

    /// <summary>Days pass over the ground; one has come that nobody has seen yet.</summary>
    private bool areDaysPassing, isNewDay;

    /// <summary>Since when nothing else has had the user's attention.</summary>
    private double isHereSince;

    /// <summary>The hub comes in; other screens forget what they remembered.</summary>
    public static event Action? OnReturnHome;

    public static void SaveOnReturnHome() => saveOnReturnHome = true;

    protected override void Created()
    {
        base.Created();
        GameController.AdvanceFinished += AdvanceStopped;
        DateManager.DateChanged += GreetDay;
        MailManager.MailBoxUpdated += AdvanceDay;
        TickerTapePopUp.OnUserDataChange += AdvanceDay;
        BringInComplete += ShowNextMessage;
        TickerTapeList.NextWanted += GreetVisitors;
        DismissStarted += () => visitors.Pause();
        if (DataManager.CurrentUser is { } user) DailyVisits.Welcome(user); // the game may have been left on overnight
    }

    internal override void BringIn(bool calledByManager)
    {
        OnReturnHome?.Invoke();
        isHereSince = Clock.UnscaledTime;
        if (!Ui.ShowsFocus) Ui.Focus = null;
        base.BringIn(calledByManager);
        if (!calledByManager || !saveOnReturnHome) return;
        saveOnReturnHome = false;
        PanelManager.DoNotifiedSave();
    }

    protected internal override NavigationStyle Navigation => NavigationStyle.Words;

    /// <summary>Whatever was open before, from here the way leads out.</summary>
    protected override bool AllowBackOnEsc => false;

    protected override void ActivePanelUpdate()
    {
        newsBar.Move(Clock.FrameTime);
        ground.ShowsTickets = !visitors.HideGround;
        KeepForSpace(MyClub is null ? platform.FirstFocus : wishes.FirstFocus); // the next day
        if (areDaysPassing && Keys.IsStop) GameController.Instance?.HaltAdvance();
        if (areDaysPassing || PanelManager.Foremost != this) isHereSince = Clock.UnscaledTime;
        else if (Keys.IsBack)
        {
            Input.Clear();
            if (Clock.UnscaledTime - isHereSince <= homecoming) return;
            if (visitors.HearThem()) isHereSince = Clock.UnscaledTime;
            else PanelManager.Get<Leave_Panel>()?.Ask();
        }
    }

    /// <summary>Whoever waits comes first, then the match, then the next day.</summary>
    private void AdvancePressed() => GoOn(onlyResult: false);

    private void ResultPressed() => GoOn(onlyResult: true);

    private void GoOn(bool onlyResult)
    {
        wantsOnlyResult = onlyResult;
        if (GameController.Instance is not { _advancing: false } game) return;
        wishes.Hear(); // before somebody's letter takes the place of what he has read
        if (!Wish.IsAnyUrgent) visitors.LetGo();
        if (game.LeaveClubWithoutLeague())
        {
            Fill();
            return;
        }
        if (MailManager.GetMail(false).FindAll(x => x.WaitsForUser).MinBy(Visitor.IsOne) is { } mail)
            Destinations.Go(new Way(Destination.Inbox, Mail: mail));
        else if (game._matchDay) GoToMatch(game);
        else if (FixtureManager.PlaysToday(MyClub))
        {
            isOnTheWayToMatch = true;
            game.Advance();
        }
        else StartRoutine(PassDays(game));
    }

    /// <summary>An afternoon and a night; then morning after morning, until somebody needs the user or he presses anywhere.</summary>
    private IEnumerator PassDays(GameController game)
    {
        (areDaysPassing, isNewDay, game._isWatched) = (true, false, () => areDaysPassing);
        Input.Clear(); // the press that lets the days pass doesn't stop them
        Ui.Lock(this);
        game.Advance();
        ground.PassEvening(eveningTime);
        yield return new Seconds(eveningTime);
        for (var time = morningTime; ; time = dayTime)
        {
            yield return new Until(() => isNewDay || !game._advancing);
            if (!isNewDay) break;
            isNewDay = false;
            game.ResumeAdvance();
            if (MyClub is { } club) ground.PassTo(club, time);
            Fill();
            yield return new Seconds(time);
        }
        areDaysPassing = false;
        Ui.Unlock(this);
        AdvanceDay();
    }

    private void GreetDay()
    {
        isNewDay = true;
        AdvanceDay();
    }

    private void GoToMatch(GameController game)
    {
        if (!wantsOnlyResult)
        {
            game.Advance();
            return;
        }
        SkippedMatch.Play(game);
        LoadingScene.Open(SceneID.PostMatch);
    }

    private void AdvanceStopped()
    {
        AdvanceDay();
        if (isOnTheWayToMatch && GameController.Instance is { _matchDay: true } game) GoToMatch(game);
        isOnTheWayToMatch = false;
    }

    private void AdvanceDay()
    {
        if (!IsShown || areDaysPassing) return;
        Fill();
        if (!IsTransitioning) ShowNextMessage();
    }

    private void GreetVisitors()
    {
        if (!IsShown || areDaysPassing || MyClub is null) return;
        visitors.Greet();
        ground.ShowsTickets = !visitors.HideGround;
    }

    /// <summary>Whoever waits may speak, unless a deal hangs on the next day.</summary>
    private static void ShowNextMessage()
    {
        if (!TransferMarket.NeedToAdvanceNow()) TickerTapeList.ShowNextMessage();
    }
}
