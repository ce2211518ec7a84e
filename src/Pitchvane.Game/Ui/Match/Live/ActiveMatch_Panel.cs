using System.Collections;

namespace Pitchvane.Game;

/// <summary>
/// The user's match as it happens. The engine plays, the views show it; this screen gives every event its sound and its time, a
/// clip or a moment of its own where it is worth one, and holds the engine whenever the user is elsewhere.
/// </summary>
public sealed partial class ActiveMatch_Panel : BasePanel
{
    private readonly HighlightViewer hlViewer = new();

    /// <summary>All that show the match, in the order in which they hear of it.</summary>
    private readonly MatchDisplayPanel[] _displayPanels;

    private MatchEngine? _matchEngine;
    private Fixture? fixture;
    private GroundDay groundDay = null!;
    private int preMatchMeddlingCost;

    /// <summary>The match has begun, runs, is played to its end at once, has come to penalties, is between two periods.</summary>
    private bool _initialised, _matchActive, _isSkipping, _shootout, _halfTime;

    /// <summary>The user has stopped it to have a look; he is at the tactics board; something lies over the match.</summary>
    private bool isStopped, isOnTactics, isAsked;

    private bool wantsOnlyResult;

    private HighlightMode highlightModeToRestore;

    public ActiveMatch_Panel()
    {
        commentary = new(pitch) { KeepsEndToHimself = () => hlViewer.IsPlaying || moment.IsPlaying };
        advice = new(this);
        _displayPanels = [stats, pitch, players, figures, commentary, advice];
    }

    protected override bool AllowBackOnEsc => false;

    private static PVXUser User => DataManager.CurrentUser!;

    private bool IsOver => _initialised && !_matchActive;

    private bool IsU23 => fixture is { _fixtureType: FixtureType.U23 };

    public MatchEngine? GetEngine() => _matchEngine;

    public void SetPreMatchMeddlingCost(int meddlingCost) => preMatchMeddlingCost = meddlingCost;

    /// <summary>The match waits while its user is at the tactics board.</summary>
    public void SetupForGoingToTactics()
    {
        if (isOnTactics || _halfTime) return;
        isOnTactics = true;
        _matchEngine?.Pause();
        (highlightModeToRestore, User.highlightMode) = (User.highlightMode, HighlightMode.Off);
    }

    public void ResumeOnReturnFromTactics()
    {
        if (!isOnTactics) return;
        isOnTactics = false;
        _matchEngine?.Resume();
        User.highlightMode = highlightModeToRestore;
        OnFormationChanged();
    }

    public void OnTactics()
    {
        if (!_matchActive || isOnTactics || PanelManager.Get<TacticalSelectionPanel>() is not { } tactics) return;
        EndShow();
        SetupForGoingToTactics();
        tactics.OnChangeTacticsMidMatch(this);
    }

    public void MakeChanges_Pressed()
    {
        if (isStopped) Pause_Pressed();
        if (!_matchActive || !MayChange || PanelManager.Get<MatchChangesPanel>() is not { } changes) return;
        EndShow();
        if (_matchEngine!.IsPaused && hlViewer.BeginsIn <= 0) return;
        _matchEngine.Pause();
        changes.RepositionActiveEleven();
        changes.BringIn();
    }

    /// <summary>After this step of play: it may still send somebody off, or be the last before the whistle.</summary>
    internal void AskForChange()
    {
        _matchEngine!.Pause();
        StartRoutine(Ask());

        IEnumerator Ask()
        {
            yield return EndOfFrame.Value;
            _matchEngine.Resume();
            WhenSeen(MakeChanges_Pressed);
        }
    }

    /// <summary>Whoever wants to do something now has seen enough of a clip or a goal.</summary>
    private void EndShow()
    {
        if (hlViewer.Visible) hlViewer.Skip();
        if (moment.IsPlaying) moment.Skip();
    }

    /// <summary>From a break to the last whistle.</summary>
    internal void SkipRest()
    {
        wantsOnlyResult = true;
        BringIn();
    }

    internal override void BringIn(bool calledByManager)
    {
        if (_matchEngine is not null) OnFormationChanged();
        else if (GameController.Instance?._todaysFixture is { } today) Prepare(today);
        else
        {
            Log.Error("There is no match today");
            LoadingScene.Open(SceneID.Hub);
            return;
        }
        base.BringIn(calledByManager);
    }

    protected override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        if (_initialised)
        {
            _halfTime = false;
            _matchEngine!.Resume();
            if (wantsOnlyResult) Skip_Pressed();
        }
        else StartRoutine(KickOffWithOthers());
        if (!IsOver) SoundManager.PlayAmbience("crowd-lively");
        ShowControls();
    }

    protected override void ActivePanelUpdate()
    {
        KeepForSpace(IsOver ? skipContinueBtn : stopBtn);
        if (Keys.IsBack && !IsTransitioning && !Ui.IsLocked && !hlViewer.Visible) MakeChanges_Pressed();
    }

    protected override void Frame(float dt)
    {
        if (!IsActive) return;
        WaitForAnswer();
        if (!isAsked && !isStopped && !isOnTactics) hlViewer.Advance(dt);
        if (_matchEngine is { IsPaused: false }) clips.Pass(dt);
        pitch.ClipBeginsIn = hlViewer.BeginsIn;
        if (!isStopped)
            foreach (var view in _displayPanels) view.Frame(dt);
        screen.Alpha = hlViewer.Visible ? 0 : 1; // nobody sees it behind a clip, so it need not be drawn
        body.Alpha = moment.HidesMatch ? 0 : 1;
    }

    protected override void Destroyed()
    {
        hlViewer.Close();
        base.Destroyed();
    }

    /// <summary>The music has led both sides out; now it's the crowd's turn.</summary>
    private IEnumerator KickOffWithOthers()
    {
        yield return LongWork.Spread(GameController.Instance!.KickOffEverywhere());
        _initialised = _matchActive = true;
        _matchEngine!.StartMatch();
        PlaySound(MatchSound.KickOff);
        SoundManager.PlayTrack("");
        ShowControls();
    }

    private void Prepare(Fixture today)
    {
        fixture = today;
        _matchEngine = new SceneObject("Match engine").Add<MatchEngine>();
        _matchEngine.PrepFixture(today);
        _matchEngine.SetSpeed(User.matchSpeed);
        _matchEngine.AddMeddling(preMatchMeddlingCost);
        GameController.Instance!.Notes = new(_matchEngine);
        groundDay = GroundDay.AtKickOff(today);
        hlViewer.Initialise(_matchEngine, today, groundDay);
        CloseScene.Prepare(groundDay);
        Listen(_matchEngine);
        foreach (var view in _displayPanels) view.SetEngine(_matchEngine);
        MatchEngine.onFormationChange += OnFormationChanged;
    }

    /// <summary>A manager who was promised that he picks the side is left alone, and so are the youngsters.</summary>
    internal bool MayChange => !IsU23 && !(User.InBoardroom && User._managerHireConditions == PVXUser.ManagerControl.TeamSelection
        && MyClub?.GetStaffMember(StaffType.Manager) is { } manager && Staff.IsReal(manager));

    private bool MaySetTactics => !IsU23 && !User.InBoardroom;

    private void OnFormationChanged()
    {
        foreach (var view in _displayPanels) view.ChangesMade();
    }

    /// <summary>Whoever is asked something, whether he wants to leave for instance, misses nothing meanwhile.</summary>
    private void WaitForAnswer()
    {
        var isNow = _matchActive && !isOnTactics && PanelManager.Instance is { IsPopUpActive: true };
        if (isNow == isAsked) return;
        isAsked = isNow;
        if (isAsked) _matchEngine!.Pause();
        else _matchEngine!.Resume();
    }

    private void Pause_Pressed()
    {
        if (!_matchActive) return;
        isStopped = !isStopped;
        if (isStopped) _matchEngine!.Pause();
        else _matchEngine!.Resume();
        ShowControls();
    }

    private void SpeedToggle_Pressed()
    {
        User.matchSpeed = User.matchSpeed == MatchSpeed.Ultra ? MatchSpeed.Slow : User.matchSpeed + 1;
        _matchEngine!.SetSpeed(User.matchSpeed);
        ShowControls();
    }

    private void ToggleHighlights()
    {
        User.highlightMode = User.highlightMode >= HighlightMode.Off ? HighlightMode.On : User.highlightMode + 1;
        ShowControls();
    }

    /// <summary>To the last whistle, and then on.</summary>
    private void Skip_Pressed()
    {
        if (!_initialised) return;
        if (_matchActive)
        {
            _isSkipping = true;
            if (hlViewer.IsPlaying) hlViewer.Skip(); // also what was only about to be shown
            if (moment.IsPlaying) moment.Skip();
            _matchEngine!.SkipToEnd();
            return;
        }
        PanelManager.Show<EndMatchPanel>();
    }
}
