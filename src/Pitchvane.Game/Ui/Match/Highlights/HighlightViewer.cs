using static Pitchvane.Game.Brightfold_Enums;
using static Pitchvane.Game.KRBData;
using static Pitchvane.Game.KRBVisual;

namespace Pitchvane.Game;

/// <summary>Shows a shot or a goal as a clip, over the whole match screen, with the men who play today.</summary>
public sealed partial class HighlightViewer : Element
{
    /// <summary>A clip runs alike on every monitor: so many steps a second, each so far through the clip.</summary>
    private const float stepTime = 1 / 60f, fRate = 1.2f, mostToCatchUp = 0.25f;

    /// <summary>Moments of the clip around the one at which the ball is in the net, and how long it takes to slow down.</summary>
    private const float slowBefore = 40, slowAfter = 16, ramp = 14, slowPace = 0.4f;

    /// <summary>Then the whole ground takes over.</summary>
    private const float longestCheer = 1.5f;

    private static HighlightsDB? tDB;

    private readonly KRBVisual tKRBVisual = new();
    private readonly ClipEye eye = new();
    private ClipScene? scene;
    private MatchEngine? _matchEngine;
    private Action? callback;
    private Player? keyPlayer;
    private ETeam keyTeam, attackers;
    private float time, beginsIn, cheered;
    private HighlightsDB.Outcome attempt;
    private bool isPenalty;
    private ClipShelf shelf = new(Library);

    /// <summary>How near the camera is.</summary>
    public enum CamView { Near, Normal, Far }

    /// <summary>Without any, nobody is asked which he would like to see.</summary>
    public static bool HasClips => Library.outcomes.Any(x => x.entryCount > 0);

    /// <summary>A clip is shown, or about to be.</summary>
    public bool IsPlaying => callback is not null;

    /// <summary>While the ball flies into the net, time passes as in a replay.</summary>
    private float Pace
    {
        get
        {
            if (attempt != HighlightsDB.Outcome.Goal || tKRBVisual.ToGoal is not { } left) return 1;
            var near = Math.Clamp(Math.Min((slowBefore - left) / ramp, (left + slowAfter) / ramp), 0, 1);
            return float.Lerp(1, slowPace, near * near * (3 - 2 * near));
        }
    }

    /// <summary>What the clip shows that was chosen last.</summary>
    public SeenShot Seen { get; private set; }

    /// <summary>Seconds; the match leads up to it until then.</summary>
    public float BeginsIn => IsPlaying && !Visible ? beginsIn : 0;

    private static HighlightsDB Library => tDB ??= HighlightsDB.Load();

    /// <summary>A new match: its kits, its weather, its lawn.</summary>
    public void Initialise(MatchEngine matchEngine, Fixture fixture, GroundDay day)
    {
        _matchEngine = matchEngine;
        shelf = new(Library);
        scene?.Dispose();
        scene = new(tKRBVisual, (EPitch)Rng.Show.Next(0, 3), day);
        ShowSides(fixture);
    }

    /// <summary>False when no clip fits or the one chosen is broken; the callback has run by then. Else it runs after the clip.</summary>
    /// <param name="outcome">A goal, a save or a miss.</param>
    /// <param name="after">In so many seconds.</param>
    /// <param name="passer">Who brought the ball in, if anybody did.</param>
    public bool ShowShotHighlight(Action completionCallback, Player shooter, HighlightsDB.Outcome outcome,
        ShotType shotType, bool shootout, bool resultedInCorner, float after = 0, Player? passer = null)
    {
        var (home, away) = (_matchEngine!.GetTeam(0), _matchEngine.GetTeam(1));
        (attackers, attempt) = (shooter._squadRef == home ? ETeam.HOME : ETeam.AWAY, outcome);
        if (outcome == HighlightsDB.Outcome.Goal) (keyPlayer, keyTeam) = (shooter, attackers);
        tKRBVisual.bShowCelebration = !(shootout && outcome != HighlightsDB.Outcome.Goal);
        var wish = ClipSearch.For(outcome == HighlightsDB.Outcome.Miss ? ClipSearch.OfMiss() : outcome,
            shotType, shootout, resultedInCorner);
        if (!Load(shelf.Take(wish, shotType == ShotType.Penalty, shootout), _matchEngine._stateIndex, shootout))
        {
            completionCallback();
            return false;
        }
        var men = shooter._squadRef!._activePlayers;
        tKRBVisual.SetKeyPlayer(Array.IndexOf(men, shooter));
        if (passer is not null) tKRBVisual.SetPasser(Array.IndexOf(men, passer), shotType == ShotType.Corner);
        Dress(home, ETeam.HOME);
        Dress(away, ETeam.AWAY);
        if (shootout) tKRBVisual.LeaveKickerAlone();
        (callback, beginsIn, isPenalty) = (completionCallback, after, shotType == ShotType.Penalty);
        if (after <= 0) Begin();
        return true;
    }

    /// <summary>One frame of the screen, however long it took.</summary>
    public void Advance(float seconds)
    {
        if (!Visible && DataManager.CurrentUser is { highlightMode: not ActiveMatch_Panel.HighlightMode.Off })
            scene?.Prepare(Largest, isNear: IsPlaying);
        if (!IsPlaying) return;
        if (!Visible)
        {
            beginsIn -= seconds;
            if (beginsIn <= 0) Begin();
            return;
        }
        if (Keys.IsBack)
        {
            Input.Clear();
            Skip();
            return;
        }
        try
        {
            for (time = Math.Min(time + seconds * Pace, mostToCatchUp); time >= stepTime && IsPlaying; time -= stepTime) Step();
            eye.Step(tKRBVisual, HalfHeight(currentView), Shape, seconds);
        }
        catch (Exception e)
        {
            Log.Error($"A clip broke off: {e}");
            End();
        }
        Repaint();
    }

    /// <summary>After the clip that is being shown, or at once.</summary>
    public void WhenOver(Action act)
    {
        if (IsPlaying) callback += act;
        else act();
    }

    /// <summary>The user has seen enough.</summary>
    public void Skip() => End();

    /// <summary>The match is over, or left.</summary>
    public void Close()
    {
        callback = null;
        Visible = false;
        scene?.Dispose();
        scene = null;
    }

    private bool Load(HighlightsDB.THDBEntry? chosen, int matchState, bool shootout)
    {
        if (chosen is not { } clip) return false;
        // All kicks of a shoot-out are taken at one end. Otherwise the home side begins upwards, and both change ends.
        var isSouth = !shootout && attackers == ETeam.AWAY != matchState is 2 or 4;
        tKRBVisual.SetFocusTeamEnd(attackers, isSouth ? EEnd.SOUTH : EEnd.NORTH);
        tKRBVisual.SetMirror(matchState % 2 == 0 && Rng.Show.Next(0, 2) == 0);
        Frame();
        if (Replay.Load(HighlightsDB.Folder + clip.sName) is not { } moves) return false;
        Seen = SeenShot.Of(clip, moves);
        return tKRBVisual.Load(moves);
    }

    private void Dress(MatchSquad squad, ETeam team)
    {
        for (var i = 0; i < Men; i++)
        {
            if (squad._activePlayers[i] is { } player)
                scene!.Dress((int)team * Men + i, ClipLook.Of(player, team == ETeam.HOME, isKeeper: i == 0), player);
            else tKRBVisual.SendOff(team, i);
        }
    }

    private void Step()
    {
        var isOver = tKRBVisual.Update(fRate) || cheered > longestCheer;
        scene!.Step(eye);
        if (scene.Joy != ClipScene.Cheer.None && tKRBVisual.bShowCelebration) cheered += stepTime;
        if (isOver) End();
        else if (tKRBVisual.bShowFlagUp) ShowOffside();
        else Hear(tKRBVisual.GetFrameEvents());
    }

    private void Hear(HighlightEvents events)
    {
        if (events.HasFlag(HighlightEvents.CROWD_CHEER))
        {
            Play(SFX.CrowdExcited);
            scene!.Joy = attackers == ETeam.HOME ? ClipScene.Cheer.Home : ClipScene.Cheer.Away;
            ShowGoalScorerPanel(keyPlayer);
        }
        if (events.HasFlag(HighlightEvents.CROWD_OOH)) Play(SFX.CrowdDisappointed1 + Rng.Show.Next(0, 3));
        if (events.HasFlag(HighlightEvents.SFX_BALL)) Play(SFX.BallKick);
        if (events.HasFlag(HighlightEvents.SFX_NET)) Play(SFX.NetWhoosh);
        if (events.HasFlag(HighlightEvents.SFX_POST)) Play(SFX.BallPost);
        if (events.HasFlag(HighlightEvents.CROWD_ANGRY)) Play(SFX.CrowdAngry);

        static void Play(SFX sound) => SoundManager.PlaySoundEffect(sound);
    }

    private void End()
    {
        Visible = false;
        var done = callback;
        callback = null;
        done?.Invoke();
    }
}
