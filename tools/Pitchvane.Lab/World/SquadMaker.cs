using static Pitchvane.Game.PlayingPosition;

namespace Pitchvane.Lab;

/// <summary>Fills a club with players who suit its manager's formation: an eleven, cover for some places, and learners.</summary>
public sealed class SquadMaker(PlayerMaker players, Origins origins)
{
    /// <summary>The club is known by its best players; so many of them count.</summary>
    private const int Known = 15;

    private const int Slots = 11;

    /// <summary>
    /// Places with cover in a league's squad. Who lacks it buys it in the first summer, from smaller clubs and the best they have, so that
    /// in September all would be weaker but the user's.
    /// </summary>
    private const int LeagueCover = 9;

    private static readonly Deck<int> ages = new(
    [
        (21, 8), (22, 9), (23, 9), (24, 10), (25, 11), (26, 11), (27, 11), (28, 11), (29, 11), (30, 11), (31, 10), (32, 10), (33, 9),
        (34, 8), (35, 7), (36, 4), (37, 3),
    ]);

    private static readonly Deck<int> learningAges = new([(17, 13), (18, 18), (19, 16), (20, 12)]);

    private static readonly Deck<PlayingPosition> learners = new(
    [
        (CB, 24), (LB, 6), (RB, 6), (LWB, 1), (RWB, 1), (CDM, 10), (CM, 9), (LM, 3), (RM, 3), (CAM, 9), (LW, 4), (RW, 4), (CF, 12),
    ]);

    /// <summary>How many a club has, the young ones included.</summary>
    private static readonly Deck<int> keepers = new([(2, 64), (3, 35), (4, 1)]);

    public List<Player> Make(ClubPlan plan, FormationID formation)
    {
        var size = plan.IsInLeague ? Rng.Next(22, 26) : Rng.Next(18, 22);
        var places = PlacesFor(formation, plan.IsInLeague ? LeagueCover : Known - Slots);
        var young = keepers.Draw() - places.Count(x => x == GK);
        var squad = new List<Player>(size);
        var correction = 0f;
        foreach (var place in places)
        {
            // What the first ones miss of the wanted rating, the next make up for.
            var rating = Math.Clamp(plan.TargetRating + Standing(squad.Count) + (squad.Count < Known ? correction : 0), 44, 90);
            squad.Add(players.Make(Draw(plan, squad, size, rating),
                place, ages.Draw(), rating, HighestPotential(plan, rating), plan.Club._clubID));
            if (squad.Count <= Known) correction = Math.Clamp(plan.TargetRating + 0.6f - squad.Average(x => x._overall), -2, 2);
        }
        while (squad.Count < size) squad.Add(MakeLearner(plan, squad, size, young-- > 0 ? GK : learners.Draw()));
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
            pool.Add(players.MakeLearner(origins.Draw(plan, pool, size, 0), position,
                Rng.Next(17, 23), Rng.Next(56f, 84f), plan.Club._clubID));
        }
        return pool;
    }

    /// <summary>The eleven, then cover for some of its places, now and then a second keeper: learners must do for the others.</summary>
    private static List<PlayingPosition> PlacesFor(FormationID formation, int covered)
    {
        var eleven = Enumerable.Range(0, Slots).Select(x => FormationManager.GetRoleForPos(formation, x)).ToList();
        var cover = eleven.Distinct().Where(x => x != GK).Append(CB).ToList();
        Utils.Shuffle(cover);
        List<PlayingPosition> places = [.. eleven, .. cover.Take(covered)];
        if (Rng.Next(0, 5) < 2) places.Add(GK);
        return places;
    }

    /// <summary>How far above or below the club; the keeper's place is the first.</summary>
    private static float Standing(int place) => place switch
    {
        0 => Rng.Next(1.5f, 5f),
        < 11 => Rng.Next(-2f, 8f),
        < Known => Rng.Next(-6f, -1f),
        _ => Rng.Next(-8f, -2f),
    };

    /// <summary>Who could become much better has been bought by somebody bigger.</summary>
    private static float HighestPotential(ClubPlan plan, float rating) => Math.Max(plan.TargetRating + Rng.Next(0f, 6f), rating + 1);

    /// <summary>Mostly somebody for this club one day, now and then for a bigger one.</summary>
    private Player MakeLearner(ClubPlan plan, List<Player> squad, int size, PlayingPosition position)
    {
        var potential = plan.TargetRating + (Rng.Next(0, 14) == 0 ? Rng.Next(5f, 14f) : Rng.Next(-8f, 4f));
        return players.MakeLearner(Draw(plan, squad, size, potential - 10), position, learningAges.Draw(), potential, plan.Club._clubID);
    }

    private Country Draw(ClubPlan plan, List<Player> squad, int size, float rating) => origins.Draw(plan, squad, size, rating);
}
