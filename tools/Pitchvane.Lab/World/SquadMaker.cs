using static Pitchvane.Game.PlayingPosition;

namespace Pitchvane.Lab;

/// <summary>Fills a club with players: an eleven, those who press for a place, and those who are still learning.</summary>
public sealed class SquadMaker(PlayerMaker players, Origins origins)
{
    /// <summary>The eleven, then the next four, then the bench; each group weaker than the one before.</summary>
    private static readonly PlayingPosition[] places =
    [
        GK, CB, CB, LB, RB, CDM, CM, CAM, LW, RW, CF,
        CB, CM, CF, RB,
        GK, LB, CB, CDM, CAM, RM, CM, LW, RW, CB, GK, CF, LM, LWB, RWB,
    ];

    private static readonly Lottery<int> ages = new(
    [
        (19, 2), (20, 3), (21, 5), (22, 7), (23, 8), (24, 10), (25, 11), (26, 11), (27, 11), (28, 10), (29, 9), (30, 8), (31, 6),
        (32, 5), (33, 4), (34, 2), (35, 1), (36, 1),
    ]);

    public List<Player> Make(ClubPlan plan)
    {
        var size = plan.IsInLeague ? Rng.Next(25, 29) : plan.Club._tier == 1 ? Rng.Next(22, 25) : Rng.Next(18, 22);
        var squad = new List<Player>(size);
        var correction = 0f;
        for (var place = 0; place < size; place++)
        {
            // The club is known by its best fifteen: what the first ones miss, the next make up for.
            var wanted = plan.TargetRating + Standing(place) + (place < 15 ? correction : 0);
            var isLearning = place > 17 && Rng.Next(0, 10) < 6;
            var age = isLearning ? Rng.Next(17, 21) : ages.Draw();
            if (isLearning) wanted -= 5;
            squad.Add(MakeOne(plan, squad, size, PlaceAt(place), age, wanted));
            if (place < 15) correction = Math.Clamp(plan.TargetRating + 0.6f - squad.Average(x => x._overall), -2, 2);
        }
        return squad;
    }

    /// <summary>The pool of free young players, from all over the world.</summary>
    public List<Player> MakeAcademy(ClubPlan plan)
    {
        var pool = new List<Player>();
        for (var i = 0; i < 64; i++)
            pool.Add(MakeOne(plan, pool, 64, (PlayingPosition)Rng.Next(0, (int)Count), Rng.Next(17, 23), Rng.Next(46f, 62f)));
        return pool;
    }

    private static float Standing(int place) => place switch
    {
        < 11 => Rng.Next(-2.5f, 4f),
        < 15 => Rng.Next(-3f, 0.5f),
        < 20 => Rng.Next(-6f, -2f),
        _ => Rng.Next(-10f, -5f),
    };

    private static PlayingPosition PlaceAt(int place) => places[place];

    private Player MakeOne(ClubPlan plan, List<Player> squad, int size, PlayingPosition position, int age, float rating)
    {
        rating = Math.Clamp(rating, 44, 90);
        return players.Make(origins.Draw(plan, squad, size, rating), position, age, rating, plan.Club._clubID);
    }
}
