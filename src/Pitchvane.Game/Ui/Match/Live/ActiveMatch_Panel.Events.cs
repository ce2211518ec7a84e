using System.Collections;

namespace Pitchvane.Game;

/// <summary>What the engine tells, and how long everybody may look at it.</summary>
public sealed partial class ActiveMatch_Panel
{
    /// <summary>However fast the match is played: between two clips there has to be time to press something.</summary>
    private const float afterClip = 1;

    /// <summary>Rows that have still to be seen: what a tick brought is told with the next one.</summary>
    private readonly List<Element> _eventsQueue = [];

    private int _lastQueueLength;

    /// <summary>Several changes at once are one interruption.</summary>
    private bool subMadeThisFrame;

    private void Listen(MatchEngine match)
    {
        match.MatchUpdated_Event += MatchUpdated;
        match.MatchEnded_Event += OnMatchEnded;
        match.ShotMade_Event += ShotMade;
        match.Kickoff_Event += KickOff;
        match.EndOfHalf_Event += OnEndOfHalf;
        match.GoalScored_Event += GoalScored;
        match.FoulEvent += FoulEvent;
        match.SubstitutionEvent += SubMade;
        match.CornerGiven_Event += CornerGiven;
        match.PenaltyShootout_Event += PenaltyShootout;
    }

    private void ClearListeners(MatchEngine match)
    {
        match.MatchUpdated_Event -= MatchUpdated;
        match.MatchEnded_Event -= OnMatchEnded;
        match.ShotMade_Event -= ShotMade;
        match.Kickoff_Event -= KickOff;
        match.EndOfHalf_Event -= OnEndOfHalf;
        match.GoalScored_Event -= GoalScored;
        match.FoulEvent -= FoulEvent;
        match.SubstitutionEvent -= SubMade;
        match.CornerGiven_Event -= CornerGiven;
        match.PenaltyShootout_Event -= PenaltyShootout;
    }

    private void MatchUpdated()
    {
        ShowClock();
        Reveal(Math.Min(_lastQueueLength, _eventsQueue.Count));
        _lastQueueLength = _eventsQueue.Count;
        if (!_isSkipping) UpdateCrowdSounds(_matchEngine!.GetMatchTime() / 60);
    }

    private void KickOff()
    {
        Wait(1);
        PlaySound(MatchSound.KickOff);
    }

    private void CornerGiven(int team) => Wait(0.75f);

    private void PenaltyShootout()
    {
        _shootout = true;
        ShowView(view);
        Wait(2);
    }

    private void ShotMade(Player striker, bool onTarget, ShotType shotType, bool cornerAwarded)
    {
        var isShown = User.highlightMode == HighlightMode.On || User.highlightMode == HighlightMode.Partial
            && (onTarget || shotType == ShotType.Penalty);
        var hlShown = isShown
            && ShowClip(striker, onTarget ? HighlightsDB.Outcome.Save : HighlightsDB.Outcome.Miss, shotType, onTarget && cornerAwarded);
        if (!hlShown) Wait(1);
        var result = onTarget ? MatchSound.Save : shotType == ShotType.LongShot ? MatchSound.MissLong : MatchSound.Miss;
        if (shotType == ShotType.Penalty && _shootout)
        {
            Wait(1.5f);
            StartRoutine(UpdateShootoutResult(IsHome(striker), goal: false));
        }
        if (hlShown) return;
        PlaySound(shotType == ShotType.Penalty ? MatchSound.PenaltyAwarded : MatchSound.Shot);
        PlaySound(result, shotType == ShotType.Penalty && _shootout ? 1 : 0.5f);
    }

    /// <summary>It is shown once: after its clip, or at once where there is none.</summary>
    private void GoalScored(Player scorer, ShotType shotType)
    {
        var when = MatchTime.Minute(_matchEngine!);
        if (User.highlightMode != HighlightMode.Off && ShowClip(scorer, HighlightsDB.Outcome.Goal, shotType, isCorner: false,
            () => UpdateGoalDisplay(scorer, shotType, hlShown: true, when))) return;
        if (!_isSkipping && !_shootout) StartRoutine(Later(0.5f * _matchEngine!.Patience, () =>
        {
            if (_matchActive) goalScoredObj.ShowGoal(scorer, IsHome(scorer), when);
        }));
        _matchEngine!.AddDelay(2.5f); // a goal stops the room, however much of a hurry anybody is in
        UpdateGoalDisplay(scorer, shotType, hlShown: false, when);
    }

    private void UpdateGoalDisplay(Player scorer, ShotType shotType, bool hlShown, string when)
    {
        if (!_shootout) goals.Add((scorer, when.Replace("'", "")));
        if (hlShown) WriteScore();
        else StartRoutine(Later(1, WriteScore));
        if (!hlShown)
        {
            PlaySound(shotType == ShotType.Penalty ? MatchSound.PenaltyAwarded : MatchSound.Shot);
            PlaySound(MatchSound.Goal, _shootout ? 1 : 0.5f);
            if (MyClub is { } club && scorer._currentClub != club) Groan();
        }
        if (_shootout)
        {
            Wait(1);
            StartRoutine(UpdateShootoutResult(IsHome(scorer), goal: true));
            return;
        }
        AddRow(IsHome(scorer), new MatchdayEvent_Entry($"{scorer.GetSurname()} {when}", "goal", null, IsHome(scorer)));
    }

    private void FoulEvent(bool isPenalty, int card, Player fouler, Player victim)
    {
        if (isPenalty) Wait(1);
        if (card == 0) return;
        Wait(1);
        PlaySound(card == 1 ? MatchSound.YellowCard : MatchSound.RedCard);
        var (icon, colour) = card switch
        {
            1 => ("card-filled", Color.Bytes(255, 235, 4)),
            2 => ("card-filled", Palette.NightBad),
            _ => ("second-yellow", Palette.NightBad),
        };
        AddRow(IsHome(fouler),
            new MatchdayEvent_Entry($"{fouler.GetSurname()} {MatchTime.Minute(_matchEngine!)}", icon, colour, IsHome(fouler)));
    }

    private void SubMade(Club club, Player on, Player off)
    {
        if (!subMadeThisFrame)
        {
            subMadeThisFrame = true;
            Wait(2);
            StartRoutine(BlockSubDelay());
        }
        PlaySound(MatchSound.Substitution);
        AddRow(IsHome(on), new SubEvent_Entry($"{on.GetSurname()} {MatchTime.Minute(_matchEngine!)}", off.GetSurname(), IsHome(on)));
        ShowControls();
    }

    /// <summary>Whoever scores with the last kick is still seen to do so before the whistle.</summary>
    private void OnEndOfHalf(int half) => hlViewer.WhenOver(EndOfHalf);

    private void OnMatchEnded() => hlViewer.WhenOver(MatchEnded);

    private void EndOfHalf()
    {
        foreach (var view in _displayPanels) view.SwitchSides();
        if (_isSkipping) return;
        PlaySound(MatchSound.EndHalfGood);
        _matchEngine!.Pause();
        MatchUpdated();
        _halfTime = true;
        SoundManager.PlayAmbience("crowd-calm");
        PanelManager.Show<HalfTimePanel>();
    }

    private void MatchEnded()
    {
        ClearListeners(_matchEngine!);
        _isSkipping = _matchActive = false;
        PlaySound(MatchSound.EndHalfGood);
        SoundManager.PlayAmbience("crowd-calm");
        ShowClock();
        Reveal(_eventsQueue.Count);
        _lastQueueLength = 0;
        WriteScore();
        ShowControls();
        Ui.Focus = skipContinueBtn;
        views.Selected = statistics;
        ShowView(statistics);
    }

    /// <summary>The engine waits for the clip, and goes on after it. False when there is none to be seen.</summary>
    private bool ShowClip(Player player, HighlightsDB.Outcome outcome, ShotType shotType, bool isCorner, Action? after = null)
    {
        if (_isSkipping || !_matchActive || hlViewer.IsPlaying) return false;
        hlViewer.ShowScore(Scoreline.Write(goalsShown.Home, goalsShown.Away), _matchEngine!.GetMatchTimeString(false));
        _matchEngine.Pause();
        var isShown = false;
        isShown = hlViewer.ShowShotHighlight(GoOn, player, outcome, shotType, _shootout, isCorner);
        if (isShown) _matchEngine.AddDelay(afterClip);
        return isShown;

        void GoOn()
        {
            _matchEngine!.Resume();
            if (isShown) after?.Invoke();
        }
    }

    /// <summary>Everybody looks at what has happened; who is in a hurry, less long.</summary>
    private void Wait(float seconds) => _matchEngine!.AddDelay(seconds * _matchEngine.Patience);

    private bool IsHome(Player player) => player._squadRef == _matchEngine!.GetTeam(0);

    private void AddRow(bool isHome, Element row)
    {
        row.Visible = false;
        _eventsQueue.Add(row);
        (isHome ? _homeEventsContainer : _awayEventsContainer).Add(row);
    }

    private void Reveal(int count)
    {
        for (var i = 0; i < count; i++) _eventsQueue[i].Visible = true;
        _eventsQueue.RemoveRange(0, count);
        if (count > 0) ShowEvents();
    }

    private IEnumerator BlockSubDelay()
    {
        yield return EndOfFrame.Value;
        subMadeThisFrame = false;
    }

    private IEnumerator UpdateShootoutResult(bool home, bool goal)
    {
        yield return new Seconds(1);
        _shootoutDisplay.AddResult(home, goal);
    }

    private static IEnumerator Later(float seconds, Action act)
    {
        yield return new Seconds(seconds);
        act();
    }
}
