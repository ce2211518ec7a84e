namespace Pitchvane.Game;

/// <summary>
/// What there is to tell of the user's match: every shot, card, injury and change, and who was on top when. It is noted while the match
/// is played, whether somebody watches or not, and forgotten with it.
/// </summary>
public sealed class MatchNotes
{
    /// <summary>So many minutes are judged as one.</summary>
    public const int Span = 5;

    /// <summary>Beyond this row a side makes the other one nervous.</summary>
    private const int halfway = MatchEngine.PitchLength / 2;

    private readonly MatchEngine engine;
    private readonly List<Shot> shots = [];
    private readonly List<Card> cards = [];
    private readonly List<Injury> injuries = [];
    private readonly List<Change> changes = [];
    private readonly List<float> pressure = [];

    public MatchNotes(MatchEngine engine)
    {
        (this.engine, Match) = (engine, engine._activeFixture);
        engine.GoalScored_Event += (scorer, kind) => Note(scorer, kind, ShotEnd.Goal);
        engine.ShotMade_Event += shot =>
        {
            if (!shot.IsOnTarget) Note(shot.Striker, shot.Kind, ShotEnd.Wide);
            else if (!IsPickedOutOfTheAir()) Note(shot.Striker, shot.Kind, ShotEnd.Held);
        };
        engine.FoulEvent += (_, card, fouler, _) =>
        {
            if (card > 0) cards.Add(new(engine.Minute, IsOfHome(fouler), fouler, IsRed: card > 1));
        };
        engine.InjuryEvent += player => injuries.Add(new(engine.Minute, IsOfHome(player), player));
        engine.SubstitutionEvent += (club, on, off) => changes.Add(new(engine.Minute, club == Match._homeTeam, on, off));
        engine.SkipMatch_Event += () => IsWatched = false;
        engine.MatchUpdated_Event += Feel;
    }

    public enum ShotEnd { Goal, Held, Wide }

    /// <param name="Added">Which of the minutes after the last one of a period.</param>
    /// <param name="From">As the side sees it that attacks.</param>
    public sealed record Shot(int Minute, int Added, bool IsOfHome, Player Shooter, PitchCoord From, ShotEnd End)
    {
        public string Time => Added > 0 ? $"{Minute}+{Added}" : $"{Minute}";
    }

    public sealed record Card(int Minute, bool IsOfHome, Player Player, bool IsRed);

    public sealed record Injury(int Minute, bool IsOfHome, Player Player);

    public sealed record Change(int Minute, bool IsOfHome, Player On, Player Off);

    public Fixture Match { get; }

    /// <summary>Up to the last whistle.</summary>
    public bool IsWatched { get; private set; } = true;

    /// <summary>Counted at the final whistle.</summary>
    public int Crowd => engine.attendance;

    public IReadOnlyList<Shot> Shots => shots;

    public IReadOnlyList<Card> Cards => cards;

    public IReadOnlyList<Injury> Injuries => injuries;

    public IReadOnlyList<Change> Changes => changes;

    /// <summary>For each span how much more the home side was in the other half; less than nothing where the visitors were.</summary>
    public IReadOnlyList<float> Pressure => pressure;

    /// <summary>"Almeida 31, 90+2 · Diarra 44".</summary>
    /// <param name="goals">As many as have been seen so far.</param>
    public string Scorers(bool ofHome, int goals = int.MaxValue)
    {
        var scorers = shots.Where(x => x.End == ShotEnd.Goal && x.IsOfHome == ofHome).Take(goals).GroupBy(x => x.Shooter).ToList();
        return string.Join(" · ", scorers.Select(x =>
            $"{x.Key.GetNameAmong(scorers.Select(other => other.Key))} {string.Join(", ", x.Select(goal => goal.Time))}"));
    }

    /// <summary>The kicks of a shoot-out are a match of their own.</summary>
    private void Note(Player shooter, ShotType kind, ShotEnd end)
    {
        if (engine._isShootOut) return;
        var (minute, added) = end == ShotEnd.Goal ? FindMinuteOfGoal() : (engine.Minute, engine.AddedMinute);
        shots.Add(new(minute, added, engine._teamOnBall == 0, shooter, PlaceOf(kind), end));
    }

    /// <summary>The clock stands still while they cheer, but nobody believes in two goals within a minute.</summary>
    private (int Minute, int Added) FindMinuteOfGoal()
    {
        var now = (engine.Minute, engine.AddedMinute);
        if (shots.FindLast(x => x.End == ShotEnd.Goal) is not { } last || now.CompareTo((last.Minute, last.Added)) > 0) return now;
        return last.Added > 0 ? (last.Minute, last.Added + 1) : (last.Minute + 1, 0);
    }

    /// <summary>A keeper also holds corners and crosses that nobody has met: those are no shots.</summary>
    private bool IsPickedOutOfTheAir()
    {
        var isHome = engine._teamOnBall == 0;
        return engine.GetTeamStats(isHome)._shotsOnTarget == shots.Count(x => x.IsOfHome == isHome && x.End != ShotEnd.Wide);
    }

    /// <summary>The ball counts as being where it was crossed; whoever meets it stands before the goal, now here, now there.</summary>
    private PitchCoord PlaceOf(ShotType kind)
    {
        var ball = engine.GetBallPos(teamRelative: true);
        var isCrossed = kind is ShotType.Cross or ShotType.Corner || kind == ShotType.Freekick && ball.x is < 5 or > 15;
        return isCrossed ? new(8 + shots.Count * 3 % 5, 24 + shots.Count % 4) : ball;
    }

    private void Feel()
    {
        var span = (engine.Minute - 1) / Span;
        while (pressure.Count <= span) pressure.Add(0);
        var ahead = Math.Max(0, engine.GetBallPos(teamRelative: true).y - halfway);
        pressure[span] += engine._teamOnBall == 0 ? ahead : -ahead;
    }

    private bool IsOfHome(Player player) =>
        Array.IndexOf(engine.GetTeam(0)._activePlayers, player) >= 0 || player._currentClub == Match._homeTeam;
}
