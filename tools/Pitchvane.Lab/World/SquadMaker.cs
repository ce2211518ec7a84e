using static Pitchvane.Game.PlayingPosition;

namespace Pitchvane.Lab;

/// <summary>Fills a club with players who suit its manager's formation: an eleven, cover for every place, and learners.</summary>
public sealed class SquadMaker(PlayerMaker players, Origins origins)
{
    /// <summary>The club is known by its best players; so many of them count.</summary>
    private const int Known = 15;

    private static readonly Lottery<int> ages = new(
    [
        (19, 1), (20, 3), (21, 6), (22, 8), (23, 9), (24, 10), (25, 11), (26, 11), (27, 11), (28, 10), (29, 9), (30, 8), (31, 6),
        (32, 5), (33, 4), (34, 2), (35, 1), (36, 1),
    ]);

    private static readonly Lottery<int> learningAges = new([(17, 4), (18, 5), (19, 5), (20, 5), (21, 4), (22, 2)]);

    /// <summary>Where learners play: more full-backs and wide players than elevens have places for.</summary>
    private static readonly Lottery<PlayingPosition> learners = new(
    [
        (CB, 16), (LB, 13), (RB, 15), (RWB, 1), (CDM, 7), (CM, 8), (LM, 2), (RM, 4), (CAM, 10), (LW, 11), (RW, 12), (CF, 1),
    ]);

    public List<Player> Make(ClubPlan plan, FormationID formation)
    {
        var size = plan.IsInLeague ? Rng.Next(25, 29) : plan.Club._tier == 1 ? Rng.Next(22, 25) : Rng.Next(18, 22);
        var places = PlacesFor(formation, keepers: plan.IsInLeague ? 3 : 2);
        var squad = new List<Player>(size);
        var correction = 0f;
        while (squad.Count < size)
        {
            var place = squad.Count;
            if (place >= places.Count)
            {
                squad.Add(MakeLearner(plan, squad, size));
                continue;
            }
            // What the first ones miss of the wanted rating, the next make up for.
            var rating = Math.Clamp(plan.TargetRating + Standing(place) + (place < Known ? correction : 0), 44, 90);
            squad.Add(players.Make(Draw(plan, squad, size, rating), places[place], ages.Draw(), rating, HighestPotential(plan, rating), plan.Club._clubID));
            if (place < Known) correction = Math.Clamp(plan.TargetRating + 0.6f - squad.Average(x => x._overall), -2, 2);
        }
        foreach (var player in squad) PlayerMaker.NameApart(player, squad);
        return squad;
    }

    /// <summary>The pool of free young players, from all over the world.</summary>
    public List<Player> MakeAcademy(ClubPlan plan)
    {
        const int size = 64;
        var pool = new List<Player>();
        while (pool.Count < size)
        {
            var position = pool.Count % 12 == 0 ? GK : learners.Draw();
            pool.Add(players.MakeLearner(origins.Draw(plan, pool, size, 0), position, Rng.Next(17, 23), Rng.Next(56f, 84f), plan.Club._clubID));
        }
        return pool;
    }

    /// <summary>The eleven, then one man for each different place and a second centre-back, then the other keepers.</summary>
    private static List<PlayingPosition> PlacesFor(FormationID formation, int keepers)
    {
        var eleven = Enumerable.Range(0, 11).Select(x => FormationManager.GetRoleForPos(formation, x)).ToList();
        var cover = eleven.Distinct().Where(x => x != GK).Append(CB).ToList();
        Utils.Shuffle(cover);
        return [.. eleven, .. cover.Take(Known - eleven.Count), GK, .. cover.Skip(Known - eleven.Count), .. Enumerable.Repeat(GK, keepers - 2)];
    }

    private static float Standing(int place) => place switch
    {
        < 11 => Rng.Next(-2.5f, 4f),
        < Known => Rng.Next(-3f, 0.5f),
        _ => Rng.Next(-7f, -2f),
    };

    /// <summary>Who could become much better has been bought by somebody bigger.</summary>
    private static float HighestPotential(ClubPlan plan, float rating) => Math.Max(plan.TargetRating + Rng.Next(0f, 6f), rating + 1);

    /// <summary>Mostly somebody for this club one day, now and then for a bigger one.</summary>
    private Player MakeLearner(ClubPlan plan, List<Player> squad, int size)
    {
        var potential = plan.TargetRating + (Rng.Next(0, 14) == 0 ? Rng.Next(5f, 14f) : Rng.Next(-9f, 5f));
        return players.MakeLearner(Draw(plan, squad, size, potential - 10), learners.Draw(), learningAges.Draw(), potential, plan.Club._clubID);
    }

    private Country Draw(ClubPlan plan, List<Player> squad, int size, float rating) => origins.Draw(plan, squad, size, rating);
}
