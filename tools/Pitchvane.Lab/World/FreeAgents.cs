using static Pitchvane.Game.PlayingPosition;

namespace Pitchvane.Lab;

/// <summary>Players without a club, records of retired ones, and enough good players for every national side.</summary>
public sealed class FreeAgents(PlayerMaker players)
{
    private const int Free = 5800;
    private const int Retired = 670;
    private const int NationalSquad = 25;
    private const float GoodEnough = 68;

    /// <summary>A newly founded club signs its first squad from these.</summary>
    private static readonly (Country Nation, int Least, int Most)[] firstSquads =
    [
        (Country.England, 50, 54), (Country.France, 55, 62), (Country.Germany, 55, 62), (Country.Italy, 60, 66),
        (Country.Spain, 62, 68), (Country.Portugal, 60, 65), (Country.Netherlands, 61, 66), (Country.Turkey, 58, 62),
        (Country.Russia, 60, 64), (Country.Scotland, 49, 53), (Country.Brazil, 64, 69), (Country.Argentina, 67, 72),
        (Country.Mexico, 62, 69), (Country.US, 64, 69),
    ];

    private static readonly PlayingPosition[] firstSquad =
        [GK, GK, GK, CB, CB, CB, CB, CB, LB, LB, RB, RB, CDM, CDM, CM, CM, CM, CAM, CAM, LM, RM, CF, CF, CF, CF, CF, LW, RW, RW];

    /// <summary>Most are youngsters whom their clubs have let go.</summary>
    private static readonly Deck<int> ages = new(
    [
        (17, 1), (18, 2), (19, 18), (20, 28), (21, 30), (22, 19), (23, 13), (24, 10), (25, 9), (26, 8), (27, 8), (28, 7), (29, 6), (30, 6),
        (31, 6), (32, 5), (33, 4), (34, 2), (35, 1),
    ]);

    /// <summary>The positions of which clubs need fewer than there are.</summary>
    private static readonly Deck<PlayingPosition> positions = new(
    [
        (GK, 3), (CB, 17), (LB, 15), (RB, 19), (CDM, 3), (CM, 6), (LM, 3), (RM, 6), (CAM, 7), (LW, 11), (RW, 9), (CF, 2),
    ]);

    /// <summary>Men without a club come from everywhere that the others come from.</summary>
    public List<Player> Make(List<Player> squads)
    {
        var free = new List<Player>();
        foreach (var (nation, least, most) in firstSquads)
            foreach (var position in firstSquad)
                free.Add(players.Make(nation, position, Rng.Next(21, 34), Rng.Next(least + 1.2f, most - 1.2f), most + 4, Club.FREE_AGENT));
        while (free.Count < Free)
            free.Add(players.MakeLearner(DrawNation(squads), positions.Draw(), ages.Draw(),
                Rng.Next(52f, 62f) + Rng.Next(0f, 8f), Club.FREE_AGENT));
        return free;
    }

    /// <summary>Newcomers take over the records of retired men, and most come from where those came from.</summary>
    public List<Player> MakeRetired(List<Player> others) => [.. Enumerable.Range(0, Retired).Select(_ =>
        players.Make(DrawNation(others), positions.Draw(), Rng.Next(36, 44), Rng.Next(45f, 70f), 72, clubID: 0))];

    /// <summary>
    /// Nations that live from players abroad: some good foreigners turn out to come from there. Who swaps stays within his
    /// part of the world, so no league's rule on foreigners is broken.
    /// </summary>
    public void SupplyNations(List<Player> world, IEnumerable<Country> nations)
    {
        var good = world.Where(x => x._overall >= GoodEnough && x is { IsProfessional: true, IsFreeAgent: false }).ToList();
        var counts = good.CountBy(x => x._countryID).ToDictionary();
        var abroad = good.Where(x => DataManager.GetClub(x._clubID) is { } club && club._countryID != x._countryID
            && club._countryID != Country.Other).ToList();
        foreach (var nation in nations)
        {
            var hasKeeper = good.Exists(x => x._countryID == nation && x._position == GK);
            for (var i = 0; i < abroad.Count && (!hasKeeper || counts.GetValueOrDefault(nation) < NationalSquad); i++)
            {
                var player = abroad[Rng.Next(0, abroad.Count)];
                if (!hasKeeper && player._position != GK) continue;
                if (Region(player._countryID) != Region(nation) || counts[player._countryID] <= 2 * NationalSquad) continue;
                hasKeeper = true;
                counts[player._countryID]--;
                counts[nation] = counts.GetValueOrDefault(nation) + 1;
                player._countryID = nation;
                player._playerName = Names.Draw(nation);
                player._avatarID = Avatar.GetRandomSeed((int)nation, player.GetAge(), (int)StaffType.Max);
            }
        }
    }

    private static Country DrawNation(List<Player> others) => others[Rng.Next(0, others.Count)]._countryID;

    private static int Region(Country nation) => (int)nation / 100;
}
