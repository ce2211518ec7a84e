using static Pitchvane.Game.PlayingPosition;

namespace Pitchvane.Lab;

/// <summary>Players without a club, records of retired ones, and enough good players for every national side.</summary>
public sealed class FreeAgents(PlayerMaker players)
{
    private const int Free = 1200;
    private const int Retired = 1500;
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
        [GK, GK, GK, CB, CB, CB, CB, CB, LB, LB, RB, RB, CDM, CDM, CM, CM, CM, CAM, CAM, LM, RM, CF, CF, CF, CF, LW, RW];

    /// <summary>Men without a club come from everywhere that the others come from.</summary>
    public List<Player> Make(List<Player> squads)
    {
        var free = new List<Player>();
        foreach (var (nation, least, most) in firstSquads)
            foreach (var position in firstSquad)
                free.Add(players.Make(nation, position, Rng.Next(21, 34), Rng.Next(least + 1.2f, most - 1.2f), most + 4, Club.FREE_AGENT));
        while (free.Count < Free)
        {
            var nation = squads[Rng.Next(0, squads.Count)]._countryID;
            free.Add(players.Make(nation, AnyPosition(), Rng.Next(18, 36), Rng.Next(44f, 66f), Rng.Next(60f, 78f), Club.FREE_AGENT));
        }
        return free;
    }

    /// <summary>Newcomers take over records and names of retired men of their nation, so every nation needs some.</summary>
    public List<Player> MakeRetired(IEnumerable<Country> nationsWithClubs)
    {
        List<List<Country>> pools = [[.. firstSquads.Select(x => x.Nation)], [.. nationsWithClubs.Distinct()], [.. Names.Nations]];
        var retired = new List<Player>();
        for (var i = 0; i < Retired; i++)
        {
            var pool = pools[i % pools.Count];
            var nation = pool[i / pools.Count % pool.Count];
            retired.Add(players.Make(nation, AnyPosition(), Rng.Next(36, 44), Rng.Next(45f, 70f), 72, clubID: 0));
        }
        return retired;
    }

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
            for (var i = 0; i < abroad.Count && counts.GetValueOrDefault(nation) < NationalSquad; i++)
            {
                var player = abroad[Rng.Next(0, abroad.Count)];
                if (Region(player._countryID) != Region(nation) || counts[player._countryID] <= 2 * NationalSquad) continue;
                counts[player._countryID]--;
                counts[nation] = counts.GetValueOrDefault(nation) + 1;
                player._countryID = nation;
                player._playerName = Names.Draw(nation);
                player._avatarID = Avatar.GetRandomSeed((int)nation, player.GetAge(), (int)StaffType.Max);
            }
        }
    }

    private static PlayingPosition AnyPosition() => (PlayingPosition)Rng.Next(0, (int)Count);

    private static int Region(Country nation) => (int)nation / 100;
}
