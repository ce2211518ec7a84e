using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The ground from above, full of people: 22 men, the ball, and the two whom everybody talks of.</summary>
public sealed partial class MatchDisplayPanel_Pitch : MatchDisplayPanel
{
    private const float betweenPossessions = 0.2f;

    private readonly MenInMotion men = new();

    /// <summary>How often the ball was in each third as the home side sees the pitch, its own goal first.</summary>
    private readonly int[] thirds = new int[3];

    private IReadOnlyList<Player> inFocus = [];

    /// <summary>Who had the ball last; -1 before the first.</summary>
    private int lastOnBall = -1;

    private bool skippingMatch, _flipped, _shootout;

    /// <summary>The match stands still for a clip that is about to be shown: so long the ball is on its way to whoever shoots.</summary>
    public float ClipBeginsIn { private get; set; }

    /// <summary>Where the match is played, in three parts.</summary>
    public PlayedWhere Where { get; } = new();

    /// <summary>In whole per cent that make a hundred; all are 0 before the first tick.</summary>
    public void GetThirdsPosessions(out float leftThird, out float middleThird, out float rightThird)
    {
        var sum = thirds.Sum();
        (leftThird, rightThird) = sum == 0 ? (0, 0) : (thirds[0] * 100 / sum, thirds[2] * 100 / sum);
        middleThird = sum == 0 ? 0 : 100 - leftThird - rightThird;
    }

    /// <summary>Who is being talked of.</summary>
    public void PointOut(params IReadOnlyList<Player> players) => inFocus = players;

    public override void SetEngine(MatchEngine matchEngine)
    {
        base.SetEngine(matchEngine);
        ground.Show(DayOf(matchEngine._activeFixture));
    }

    /// <summary>Orders the picture of the ground before anybody needs it: it takes a while.</summary>
    public static void PrepareFor(Fixture match, Vector2 size)
    {
        var pixels = size * Ui.PixelScale;
        GroundAlbum.Find(DayOf(match), GroundCamera.OverPitch, (int)pixels.X, (int)pixels.Y, () => { }, isUrgent: false);
    }

    public override void ChangesMade() => ShowThirds();

    public override void SwitchSides()
    {
        _flipped = !_flipped;
        men.ChangeEnds();
        ShowThirds();
    }

    public override void Frame(float seconds)
    {
        if (skippingMatch || engine is null) return;
        men.Move(engine, _flipped, _shootout, engine.IsPaused && ClipBeginsIn <= 0 ? 0 : seconds);
        field.Repaint();
    }

    protected override void Listen(MatchEngine match)
    {
        match.MatchUpdated_Event += FollowBall;
        match.Kickoff_Event += men.PlayOn;
        match.ShotMade_Event += ShotMade;
        match.GoalScored_Event += GoalScored;
        match.PenaltyShootout_Event += PenaltyShootout;
        match.SkipMatch_Event += SkipMatch;
    }

    protected override void Left()
    {
        men.ForgetNames();
        sprites.Dispose();
    }

    private static GroundDay DayOf(Fixture match) => GroundDay.AtKickOff(match) with { IsOpen = true };

    private bool GoesRight(int side) => _shootout || side == 0 != _flipped;

    private void FollowBall()
    {
        if (skippingMatch || _shootout) return;
        var match = engine!;
        thirds[match.GetBallPos(teamRelative: false).y switch { <= 9 => 0, <= 17 => 1, _ => 2 }]++;
        ShowThirds();
        men.PlayOn();
        if (match._teamOnBall != lastOnBall && match.Speed == MatchSpeed.Slow) match.AddDelay(betweenPossessions);
        lastOnBall = match._teamOnBall;
    }

    private void ShowThirds()
    {
        GetThirdsPosessions(out var left, out var middle, out var right);
        if (_flipped) (left, right) = (right, left);
        Where.Show((int)left, (int)middle, (int)right);
    }

    private void ShotMade(MissedShot shot)
    {
        var aside = Rng.Show.Next(0.09f, 0.2f) * (Rng.Show.Next(0, 2) == 0 ? 1 : -1);
        Shoot(shot.Striker, shot.Kind, shot.IsOnTarget ? new(0.975f, 0.5f + aside * 0.2f) : new(1.02f, 0.5f + aside));
    }

    private void GoalScored(Player scorer, ShotType shotType) =>
        Shoot(scorer, shotType, new(1.01f, Rng.Show.Next(0.465f, 0.535f)));

    /// <summary>The ball comes to him, then it flies.</summary>
    private void Shoot(Player striker, ShotType shotType, Vector2 to)
    {
        if (skippingMatch) return;
        var (match, toTheRight) = (engine!, GoesRight(SideOf(striker)));
        var cell = match.GetBallPos(teamRelative: true);
        var from = MenInMotion.Place(new(Math.Min((int)cell.y, 26), cell.x), toTheRight);
        if (ClipBeginsIn > 0)
        {
            men.LeadTo(striker, from, ClipBeginsIn);
            return;
        }
        var (wait, result) = shotType switch
        {
            ShotType.Corner => (0.75f, 1.5f),
            ShotType.Penalty when _shootout => (0.5f, 1),
            _ => (0.1f, 0.5f),
        };
        men.Shoot(striker, from, toTheRight ? to : Vector2.One - to, wait * match.Patience, (result - wait) * match.Patience);
    }

    private void PenaltyShootout()
    {
        _shootout = true;
        Where.Visible = false;
    }

    private void SkipMatch()
    {
        skippingMatch = true;
        field.Repaint();
    }
}
