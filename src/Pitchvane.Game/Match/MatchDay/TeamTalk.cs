using static Pitchvane.Game.DiarySession;

namespace Pitchvane.Game;

/// <summary>
/// The user's words at half-time: to everybody, to one man, and on the game with and without the ball. The first decide how much
/// the players recover and how well they play on, the second move one man's morale, the last two call to mind what was trained.
/// </summary>
public sealed class TeamTalk
{
    public const float MostImpact = 15;

    /// <summary>Whoever has done better than that needs no comfort.</summary>
    private const int goodRating = 630;

    private const float least = 6, usual = 12;

    /// <summary>What the best words are worth until the whistle, over the worst and over none: about a tenth of a goal.</summary>
    public const float MostSpirit = 0.015f;

    /// <summary>From the warmest words to the harshest.</summary>
    private static readonly string[] moods = ["PosPos", "Pos", "Neg", "NegNeg"];

    /// <summary>For each mood there are several ways to say it.</summary>
    private static readonly string[] scores = ["Win", "Draw", "Lose"], ways = ["", "Again1", "Again2"];

    private static readonly PhraseFamily<string> openings =
        new("TT{0}", from score in scores from mood in moods from way in ways select $"{score}-{mood}{way}");

    private static readonly float[] tones = [14, 12, 8, 6];

    private static readonly DiarySession[]
        withBall = [shootingFinishing, attackingCrosses, attackingWideAreas, attackingCentrally, attackingSetPlays],
        withoutBall = [defendingTheBox, defendingCrosses, defendingWideAreas, defendingCentrally, defendingSetPlays];

    private readonly MatchEngine engine;
    private readonly int side;
    private readonly MatchSquad ours, theirs;
    private readonly string way = Rng.Show.Pick(ways);

    public TeamTalk(MatchEngine engine, Club club)
    {
        this.engine = engine;
        side = engine._activeFixture._homeTeam == club ? 0 : 1;
        (ours, theirs) = (engine.GetTeam(side), engine.GetTeam(1 - side));
        Players = ChoosePlayers();
    }

    /// <summary>Who can be told off, praised or comforted.</summary>
    public IReadOnlyList<Player?> Players { get; }

    /// <summary>What the words to everybody are worth, from 6 to 15.</summary>
    public float Impact { get; private set; }

    private int Lead => ours._stats._goals - theirs._stats._goals;

    public IReadOnlyList<Phrase> GetOpenings() => [.. moods.Select(x => openings[$"{scores[1 - Math.Sign(Lead)]}-{x}{way}"])];

    /// <summary>Praise helps a side that has earned it, and hard words one that has not, whatever the score.</summary>
    public void Open(int answer)
    {
        var deserved = Performance(ours, theirs) - Performance(theirs, ours) + 8;
        Impact = Math.Clamp(Fit(tones[Math.Clamp(answer, 0, 3)] - deserved) * usual, least, MostImpact);
    }

    /// <summary>Moves the morale of one of the three, and says by how much.</summary>
    public float Tell(int answer)
    {
        if (Players[answer] is not { } player) return 0;
        var amount = player._personality / 10f + answer switch { 0 => -2, 1 => 3, _ => 1 };
        MoraleManager.AdjustPlayersMorale(player, amount);
        return amount;
    }

    public void RecallWithBall(int answer) => engine.SetHalfTimeTeamTalkAttackingBoost(withBall[Math.Clamp(answer, 0, 4)]);

    public void RecallWithoutBall(int answer) => engine.SetHalfTimeTeamTalkDefendingBoost(withoutBall[Math.Clamp(answer, 0, 4)]);

    /// <summary>Nobody goes out again worse than after a silent break, and his men with what his words were worth.</summary>
    public void End()
    {
        MatchEngine.ApplyTeamTalkFitnessChanges(ours, Math.Max(Impact / 3, MatchEngine.RestWithoutWords));
        MatchEngine.ApplyTeamTalkFitnessChanges(theirs);
        engine.Inspire(side, MostSpirit * Math.Max(Impact - least, 0) / (MostImpact - least));
    }

    private static float Fit(float tooWarmBy) => tooWarmBy switch
    {
        >= 5 => 0.6f,
        > 3 => 1.1f,
        > 0 => 1.5f,
        > -3 => 1.2f,
        > -5 => 0.8f,
        _ => 0.5f,
    };

    private static float Performance(MatchSquad side, MatchSquad other)
    {
        var stats = side._stats;
        var possession = stats._possession + other._stats._possession;
        return side._activePlayers.OfType<Player>().Select(x => x._matchRating[0] / 100f).DefaultIfEmpty().Average()
            + stats._goals + 0.5f * stats._shotsOnTarget + 0.25f * (stats._shotsOffTarget + stats._corners)
            + (possession > 0 ? 5 * stats._possession / possession : 0);
    }

    /// <summary>The worst, the best, and one of the better players who has a bad day; without such a one, the second worst.</summary>
    private Player?[] ChoosePlayers()
    {
        var men = ours._activePlayers.OfType<Player>().OrderByDescending(x => x._matchRating[0]).ToList();
        if (men.Count < 3) return [men.ElementAtOrDefault(1), men.ElementAtOrDefault(0), null];
        var (best, worst) = (men[0], men[^1]);
        men = men[1..^1];
        var unlucky = men.OrderByDescending(x => x.GetRoundedOverallRating()).Take(5)
            .Where(x => x.GetRole() != PlayerRole.GoalKeeper && x._matchRating[0] <= goodRating).MinBy(x => x._matchRating[0]);
        return [worst, best, unlucky ?? men[^1]];
    }
}
