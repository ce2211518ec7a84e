using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Where the 22 and the ball are seen, in parts of the pitch: the first number runs along it, the second across. The engine
/// knows places and the ball's cell; how everybody gets there is invented here.
/// </summary>
internal sealed class MenInMotion
{
    private const float rows = MatchEngine.PitchLength - 1, columns = 20;

    /// <summary>So many seconds everybody is behind his place, and the ball behind its cell.</summary>
    private const float lag = 0.35f, ballLag = 0.14f;

    /// <summary>Metres a second: so whoever kicks from the spot is there in time, and nobody crosses the pitch in a blink.</summary>
    private const float walksUp = 30;

    private const float leastApart = 1.35f;

    /// <summary>How long and wide the pitch is.</summary>
    public static readonly Vector2 Metres = new(104, 68);

    /// <summary>Names are longer than they are high.</summary>
    private static readonly Vector2 ofName = new(rows / 1.7f, columns);

    private static readonly Vector2 size = new(rows, columns), tunnel = new(0.5f, 1.02f), centre = new(0.5f);

    private readonly Dictionary<Player, RunningMan> men = [];
    private readonly Queue<Flight> flights = new();
    private Vector2 takeOff;
    private float time;
    private bool isFirst;

    /// <summary>He runs to where he will shoot from, wherever his place is.</summary>
    private (Player Player, Vector2 Place)? shooter;

    private readonly record struct Flight(Vector2 To, float Seconds, bool IsShot);

    public IReadOnlyCollection<RunningMan> All => men.Values;

    public Vector2 Ball { get; private set; } = centre;

    /// <summary>Where the last shot came from, for as long as it is looked at.</summary>
    public Vector2? ShotFrom { get; private set; }

    /// <summary>The ball has been shot and waits where it ended.</summary>
    public bool IsBallDead { get; set; }

    /// <summary>A place as a side sees it, on the screen.</summary>
    public static Vector2 Place(Vector2 cell, bool toTheRight) => toTheRight ? cell / size : Vector2.One - cell / size;

    public void Shoot(Player striker, Vector2 from, Vector2 to, float wait, float seconds)
    {
        shooter = (striker, from);
        flights.Clear();
        (time, takeOff, ShotFrom, IsBallDead) = (0, Ball, null, true);
        flights.Enqueue(new(from, Math.Max(wait, 0.05f), false));
        flights.Enqueue(new(to, seconds, true));
    }

    /// <summary>It comes to whoever will shoot; the shot itself is seen in a clip.</summary>
    public void LeadTo(Player striker, Vector2 place, float seconds)
    {
        shooter = (striker, place);
        flights.Clear();
        (time, takeOff, ShotFrom, IsBallDead) = (0, Ball, null, true);
        flights.Enqueue(new(place, seconds, false));
    }

    public void PlayOn()
    {
        if (flights.Count > 0) return;
        (IsBallDead, ShotFrom, shooter) = (false, null, null);
    }

    public void Move(MatchEngine match, bool flipped, bool shootout, float seconds)
    {
        MoveBall(match, flipped, seconds);
        isFirst = men.Count == 0;
        if (shootout && flights.Count == 0 && !match._activeFixture._played) shooter = null; // whoever decides it stays there
        foreach (var man in men.Values) man.IsGone = true;
        for (var side = 0; side < 2; side++) MoveSide(match, side, side == 0 != flipped, shootout, seconds);
        foreach (var man in men.Values.Where(x => x.IsGone).ToList())
        {
            man.ForgetNames();
            men.Remove(man.Player);
        }
        if (!shootout) PushApart(Math.Min(1, seconds * 12)); // two rows without names, and one man between them
        foreach (var man in men.Values) man.Run(Ball, seconds);
    }

    /// <summary>Both sides come out again where the other stood.</summary>
    public void ChangeEnds()
    {
        foreach (var man in men.Values) man.At = Vector2.One - man.At;
        Ball = centre;
    }

    /// <summary>They are written again when somebody looks.</summary>
    public void ForgetNames()
    {
        foreach (var man in men.Values) man.ForgetNames();
    }

    private void MoveBall(MatchEngine match, bool flipped, float seconds)
    {
        if (flights.TryPeek(out var flight))
        {
            time += seconds;
            var part = Math.Min(1, time / flight.Seconds);
            if (flight.IsShot) ShotFrom = takeOff;
            Ball = Vector2.Lerp(takeOff, flight.To, part);
            if (part < 1) return;
            flights.Dequeue();
            (time, takeOff) = (0, Ball);
        }
        else if (!IsBallDead)
        {
            var cell = match.GetBallPos(teamRelative: true);
            Ball = Near(Ball, Place(new(cell.y, cell.x), match._teamOnBall == 0 != flipped), ballLag, seconds);
        }
    }

    private void MoveSide(MatchEngine match, int side, bool toTheRight, bool shootout, float seconds)
    {
        var squad = match.GetTeam(side);
        var formation = squad.GetFormation(true);
        var isBetweenKicks = shootout && shooter is null;
        var hasBall = (isBetweenKicks ? match.KicksNext : match._teamOnBall) == side;
        var next = isBetweenKicks && hasBall ? match.GetKickers(side).FirstOrDefault() : null;
        var ball = (toTheRight ? Ball : Vector2.One - Ball) * size;
        for (var slot = 0; slot < MatchSquad.Slots; slot++)
        {
            if (squad._activePlayers[slot] is not { } player) continue;
            var cell = hasBall
                ? FormationManager.GetPositionOrigin(formation, slot, squad.GetMentality(true))
                : FormationManager.GetPositionOrigin(formation, slot, squad.GetDefensiveTactic(true));
            var place = shootout ? WaitForKicks(slot, side, player == next, hasBall)
                : Place(Follow(new(cell.y, cell.x), slot, ball, hasBall), toTheRight);
            if (shooter is var (striker, from) && striker == player) place = from;
            if (!men.TryGetValue(player, out var man))
                men[player] = man = new(player, side, isKeeper: slot == 0, isFirst ? place : tunnel);
            man.IsGone = false;
            man.At = shootout ? WalkUp(man.At, place, walksUp / match.Patience * seconds) : Near(man.At, place, lag, seconds);
        }
    }

    /// <summary>The lines move with the ball, and whoever is near goes to it.</summary>
    private static Vector2 Follow(Vector2 place, int slot, Vector2 ball, bool hasBall)
    {
        if (slot == 0) return new(0.6f + ball.X * 0.06f, 10 + (ball.Y - 10) * 0.15f);
        var moved = place + new Vector2((ball.X - rows / 2) * 0.38f + (hasBall ? 1.5f : -0.5f), (ball.Y - columns / 2) * 0.22f);
        var goal = ball + (hasBall ? new Vector2(-0.5f, 0.3f) : new Vector2(-1.4f, -0.4f));
        var pull = MathF.Exp(-Vector2.DistanceSquared(moved, goal) / 14) * (hasBall ? 0.85f : 0.55f);
        return Vector2.Clamp(Vector2.Lerp(moved, goal, pull), new(1.5f, 0.4f), new(rows - 1.5f, columns - 0.4f));
    }

    /// <summary>Both sides stand at the centre circle; one walks up, a keeper waits. All kicks are taken at the same goal.</summary>
    private static Vector2 WaitForKicks(int slot, int side, bool isKicker, bool hasBall)
    {
        if (isKicker) return new(0.87f, 0.5f);
        if (slot == 0) return hasBall ? new(0.93f, 0.9f) : new(0.985f, 0.5f);
        return new(0.49f + (side == 0 ? -0.025f : 0.025f) + slot % 2 * 0.01f, 0.22f + slot * 0.052f);
    }

    /// <summary>Nobody covers anybody's name.</summary>
    private void PushApart(float part)
    {
        RunningMan[] all = [.. men.Values];
        for (var i = 0; i < all.Length; i++)
            for (var j = i + 1; j < all.Length; j++)
            {
                var way = (all[j].At - all[i].At) * ofName;
                var missing = leastApart - way.Length();
                if (missing <= 0) continue;
                var step = (way == Vector2.Zero ? Vector2.UnitY : Vector2.Normalize(way)) * missing / 2 * part / ofName;
                (all[i].At, all[j].At) = (all[i].At - step, all[j].At + step);
            }
    }

    private static Vector2 WalkUp(Vector2 from, Vector2 to, float metres)
    {
        var way = ((to - from) * Metres).Length();
        return way <= metres ? to : Vector2.Lerp(from, to, metres / way);
    }

    private static Vector2 Near(Vector2 from, Vector2 to, float lag, float seconds) =>
        Vector2.Lerp(from, to, 1 - MathF.Exp(-seconds / lag));
}
