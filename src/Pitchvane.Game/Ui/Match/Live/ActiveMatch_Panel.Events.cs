using System.Collections;

namespace Pitchvane.Game;

/// <summary>What the engine tells, and how long everybody may look at it.</summary>
public sealed partial class ActiveMatch_Panel
{
    private readonly ClipChoice clips = new();

    /// <summary>What everybody sees of the last shot, and who has just brought the ball in.</summary>
    private SeenShot seen;
    private Player? crosser;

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
        match.InjuryEvent += PlayerHurt;
        match.SubstitutionEvent += SubMade;
        match.CornerGiven_Event += CornerGiven;
        match.CornerTaken_Event += BroughtIn;
        match.Cross_Event += BroughtIn;
        match.PenaltyShootout_Event += PenaltyShootout;
    }

    private void MatchUpdated()
    {
        crosser = null;
        ShowClock();
        if (!_isSkipping) UpdateCrowdSounds(_matchEngine!.GetMatchTime() / 60);
    }

    private void KickOff()
    {
        Wait(1);
        PlaySound(MatchSound.KickOff);
    }

    private void CornerGiven(int team) => Wait(0.75f);

    private void BroughtIn(Player player) => crosser = player;

    private void PenaltyShootout()
    {
        _shootout = true;
        ShowView(view);
        ShowClock();
        Wait(2);
    }

    private void ShotMade(MissedShot shot)
    {
        var (striker, kind, isOnTarget, goesBehind, isLoose) = shot;
        var isKick = kind == ShotType.Penalty && _shootout;
        var saved = isOnTarget && !isKick && CountsMuch(kind);
        // No clip shows a keeper who picks a corner out of the air, nor one who lets go of the ball.
        var isSeen = striker != crosser && (!isLoose || kind == ShotType.Penalty);
        var hlShown = ShowClip(striker, isOnTarget ? HighlightsDB.Outcome.Save : HighlightsDB.Outcome.Miss, kind, goesBehind,
            saved ? () => ShowSave(striker, after: 0) : isKick ? () => CountKick(striker, isGoal: false, 0) : null, isSeen);
        if (!hlShown) Wait(1);
        if (!hlShown && saved) ShowSave(striker, untilSeen);
        if (hlShown) return;
        if (isKick) CountKick(striker, isGoal: false, 1);
        PlaySound(kind == ShotType.Penalty ? MatchSound.PenaltyAwarded : MatchSound.Shot);
        PlaySound(isOnTarget ? MatchSound.Save : kind == ShotType.LongShot ? MatchSound.MissLong : MatchSound.Miss, isKick ? 1 : 0.5f);
    }

    /// <summary>After its clip, or once the ball has been seen to go in.</summary>
    private void GoalScored(Player scorer, ShotType shotType)
    {
        if (ShowClip(scorer, HighlightsDB.Outcome.Goal, shotType, isCorner: false, () => Celebrate(scorer, shotType, atOnce))) return;
        PlaySound(shotType == ShotType.Penalty ? MatchSound.PenaltyAwarded : MatchSound.Shot);
        PlaySound(MatchSound.Goal, _shootout ? 1 : 0.5f);
        Celebrate(scorer, shotType, untilSeen);
    }

    /// <summary>It stops the room, however much of a hurry anybody is in. One kick of many only counts.</summary>
    private void Celebrate(Player scorer, ShotType shotType, float after)
    {
        if (_shootout)
        {
            CountKick(scorer, isGoal: true, after > 0 ? 1 : 0);
            return;
        }
        ShowGoal(scorer, shotType, after);
    }

    private void FoulEvent(bool isPenalty, int card, Player fouler, Player victim)
    {
        if (card > 0) PlaySound(card == 1 ? MatchSound.YellowCard : MatchSound.RedCard);
        if (card > 1) ShowRedCard(fouler, victim, isSecondYellow: card > 2);
        else if (isPenalty) ShowPenalty(fouler, victim);
        else if (card > 0) Wait(1);
    }

    private void PlayerHurt(Player player) => Wait(1);

    private void SubMade(Club club, Player on, Player off)
    {
        if (!subMadeThisFrame)
        {
            subMadeThisFrame = true;
            Wait(2);
            StartRoutine(BlockSubDelay());
            PlaySound(MatchSound.Substitution);
        }
        ShowControls();
    }

    /// <summary>Whoever scores with the last kick is still seen to do so before the whistle.</summary>
    private void OnEndOfHalf(int half) => WhenSeen(EndOfHalf);

    private void OnMatchEnded() => WhenSeen(MatchEnded);

    private void WhenSeen(Action act) => hlViewer.WhenOver(() => moment.WhenOver(act));

    private void EndOfHalf()
    {
        foreach (var view in _displayPanels) view.SwitchSides();
        if (_isSkipping) return;
        PlaySound(Lead < 0 ? MatchSound.EndHalfBad : MatchSound.EndHalfGood);
        _matchEngine!.Pause();
        MatchUpdated();
        _halfTime = true;
        SoundManager.PlayAmbience("crowd-calm");
        PanelManager.Show<HalfTimePanel>();
    }

    private void MatchEnded()
    {
        ShowWhistle();
        _isSkipping = _matchActive = isStopped = false;
        PlaySound(fixture!.GetLoser() == MyClub ? MatchSound.EndHalfBad : MatchSound.EndHalfGood);
        SoundManager.PlayAmbience("crowd-calm");
        WriteScore();
        ShowClock();
        ShowControls();
        Ui.Focus = skipContinueBtn;
        views.Selected = statistics;
        ShowView(statistics);
    }

    /// <summary>The engine waits for the clip, and goes on after it. False when there is none to be seen.</summary>
    private bool ShowClip(Player player, HighlightsDB.Outcome outcome, ShotType shotType, bool isCorner, Action? after = null,
        bool isSeen = true)
    {
        var isShown = isSeen && BeginClip(player, outcome, shotType, isCorner, after);
        seen = isShown ? hlViewer.Seen : new(IsHeader: crosser is not null && Rng.Show.Next(0, 3) > 0);
        commentary.Seen = seen;
        return isShown;
    }

    private bool BeginClip(Player player, HighlightsDB.Outcome outcome, ShotType shotType, bool isCorner, Action? after)
    {
        if (_isSkipping || !_matchActive || hlViewer.IsPlaying) return false;
        var (isGoal, onTarget) = (outcome == HighlightsDB.Outcome.Goal, outcome == HighlightsDB.Outcome.Save);
        if (clips.When(User.highlightMode, shotType, isGoal, onTarget, _matchEngine!.GetMatchTime() / 60) is not { } wait) return false;
        hlViewer.ShowScore(_shootout ? band.Clock.Value : Scoreline.Write(goalsShown.Home, goalsShown.Away),
            _shootout ? Texts.Get(MatchTime.Period(_matchEngine)) : Time);
        _matchEngine.Pause();
        var isShown = false;
        isShown = hlViewer.ShowShotHighlight(GoOn, player, outcome, shotType, _shootout, onTarget && isCorner, wait, crosser);
        pitch.ClipBeginsIn = hlViewer.BeginsIn;
        return isShown;

        void GoOn()
        {
            _matchEngine!.Resume();
            if (isShown && after is null) Wait(1); // everybody hears what came of it
            if (isShown) after?.Invoke();
        }
    }

    /// <summary>Everybody looks at what has happened; who is in a hurry, less long.</summary>
    private void Wait(float seconds) => _matchEngine!.AddDelay(seconds * _matchEngine.Patience);

    private bool IsHome(Player player) => player._squadRef == _matchEngine!.GetTeam(0);

    private IEnumerator BlockSubDelay()
    {
        yield return EndOfFrame.Value;
        subMadeThisFrame = false;
    }

    /// <param name="after">It has to be seen first.</param>
    private void CountKick(Player kicker, bool isGoal, float after)
    {
        Wait(after + 1);
        StartRoutine(Count());

        IEnumerator Count()
        {
            yield return new Seconds(after * _matchEngine!.Patience);
            _shootoutDisplay.AddResult(IsHome(kicker), isGoal);
            WriteScore();
        }
    }
}
