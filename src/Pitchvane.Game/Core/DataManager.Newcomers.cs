namespace Pitchvane.Game;

/// <summary>The world brings forth as many players as it needs, in the positions that are short of them.</summary>
public static partial class DataManager
{
    private const int populationOfClubs = 24_000;

    /// <summary>The share of all players that each position should have.</summary>
    private static readonly float[] playerPositionalRequirementsAsAPercentageOfOverallPlayers =
        [0.08f, 0.19f, 0.09f, 0.1f, 0.0075f, 0.0125f, 0.07f, 0.085f, 0.0325f, 0.04f, 0.0825f, 0.06f, 0.07f, 0.08f];

    /// <summary>Potentials of newcomers: the lowest and highest of a band, and its chance in a thousand.</summary>
    private static readonly (int Least, int Most, int Odds)[] potentials =
        [(48, 53, 20), (55, 57, 40), (59, 62, 50), (64, 67, 120), (69, 72, 210), (74, 77, 230), (79, 82, 160), (84, 87, 110), (89, 93, 60)];

    public static float[] GetPlayersInPositionsAsPrecentageOfOverall()
    {
        var shares = new float[(int)PlayingPosition.Count];
        foreach (var player in Players)
            if (player._clubID > 0 && player._position < PlayingPosition.Count) shares[(int)player._position]++;
        for (var i = 0; i < shares.Length; i++) shares[i] /= populationOfClubs;
        return shares;
    }

    /// <summary>One of the positions that are short of players, or any when none is.</summary>
    public static PlayingPosition GetPositionForNewlyGeneratedPlayer(float[] shares)
    {
        var wanted = playerPositionalRequirementsAsAPercentageOfOverallPlayers;
        var anyShort = shares.Index().Any(x => x.Item <= wanted[x.Index]);
        var sum = 0f;
        for (var i = 0; i < wanted.Length; i++)
            if (!anyShort || shares[i] <= wanted[i]) sum += wanted[i];
        var draw = Rng.Next(0, (int)(sum * 1000) + 1) / 1000f;
        var last = PlayingPosition.GK;
        sum = 0;
        for (var i = 0; i < wanted.Length; i++)
        {
            if (anyShort && shares[i] > wanted[i]) continue;
            last = (PlayingPosition)i;
            sum += wanted[i];
            if (draw <= sum) break;
        }
        return last;
    }

    /// <summary>Makes a record a new free agent.</summary>
    public static void GenerateAsNewPlayer(Player newPlayer, float[] shares, int clubID)
    {
        var position = GetPositionForNewlyGeneratedPlayer(shares);
        var draw = Rng.Next(0, 1001);
        var band = 0;
        for (var odds = potentials[0].Odds; odds < draw && band < potentials.Length - 1; odds += potentials[band].Odds) band++;
        var potential = Rng.Next(potentials[band].Least, potentials[band].Most + 1) + Rng.Next(-5, -1);
        var age = Rng.Next(17, band == potentials.Length - 1 ? 21 : 30);
        newPlayer.GenerateAsNewPlayer(potential, position, newPlayer._countryID, age, clubID, false);
    }

    /// <summary>Positions with too many players lose free agents, the oldest first, and at most half of them.</summary>
    public static void TrimFreeAgentPlayersInOverwhelmedRoles(bool fullTrim)
    {
        var shares = GetPlayersInPositionsAsPrecentageOfOverall();
        var population = CountPlayersAtClubs();
        for (var i = 0; i < shares.Length; i++)
        {
            var excess = (int)((shares[i] - playerPositionalRequirementsAsAPercentageOfOverallPlayers[i]) * population);
            if (excess <= 0) continue;
            var free = Players.FindAll(x => x._clubID == Club.FREE_AGENT && x._position == (PlayingPosition)i);
            RetireSome(free, Math.Min(excess, free.Count / 2));
        }
    }

    /// <summary>Clubs without an academy of the user's kind get their youngsters when a season starts.</summary>
    public static void EnsureSquadSizesOnSeasonStart(bool firstSeason)
    {
        var population = CountPlayersAtClubs();
        if (!firstSeason && population >= StopPlayerInjectionLimit) return;
        foreach (var club in Clubs)
        {
            if (firstSeason) club._squadController.GeneratePlayersForFirstSeasonStart();
            else club._squadController.GenerateYouthForSeasonStart(population < RestrictPlayerInjectionLimit);
        }
    }

    /// <summary>Free agents included.</summary>
    private static int CountPlayersAtClubs() => Players.Count(x => x._clubID > 0);

    private static void RetireSome(List<Player> free, int number)
    {
        foreach (var player in free)
        {
            if (number == 0) return;
            if (player.GetAge() < 34) continue;
            player.Retire();
            number--;
        }
        foreach (var player in free.Where(x => x._clubID == Club.FREE_AGENT).OrderByDescending(x => x.GetAge()))
        {
            if (number == 0) return;
            var age = player.GetAge();
            if ((player._overall >= 75 || Rng.Next(0, 50) >= age) && Rng.Next(0, 100) >= age) continue;
            player.Retire();
            number--;
        }
    }
}
