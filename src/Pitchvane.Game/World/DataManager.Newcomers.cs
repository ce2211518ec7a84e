namespace Pitchvane.Game;

/// <summary>What the world's new players are like: enough for every position, few stars.</summary>
public static partial class DataManager
{
    /// <summary>Shares are taken of this many players, whatever the world holds.</summary>
    private const float fullWorld = 24_000;

    /// <summary>How many of all players should play where, by <see cref="PlayingPosition"/>.</summary>
    private static readonly float[] playerPositionalRequirementsAsAPercentageOfOverallPlayers =
        [0.08f, 0.19f, 0.09f, 0.1f, 0.0075f, 0.0125f, 0.07f, 0.085f, 0.0325f, 0.04f, 0.0825f, 0.06f, 0.07f, 0.08f];

    /// <summary>What newcomers can become: bands of ratings without their upper limit, and how many in a thousand fall into each.</summary>
    private static readonly (int Least, int Limit, int OddsOutOf1000)[] potentials =
    [
        (48, 54, 20), (55, 58, 40), (59, 63, 50), (64, 68, 120), (69, 73, 210), (74, 78, 230), (79, 83, 160), (84, 88, 110), (89, 94, 60),
    ];

    /// <summary>The share of the players at clubs that play in each position.</summary>
    public static float[] GetPlayersInPositionsAsPrecentageOfOverall()
    {
        var shares = new float[(int)PlayingPosition.Count];
        foreach (var player in Players)
            if (player.IsProfessional && player._position < PlayingPosition.Count) shares[(int)player._position]++;
        for (var i = 0; i < shares.Length; i++) shares[i] /= fullWorld;
        return shares;
    }

    /// <summary>One of the positions that are short of players, the most wanted most often.</summary>
    public static PlayingPosition GetPositionForNewlyGeneratedPlayer(float[] shares)
    {
        var wanted = playerPositionalRequirementsAsAPercentageOfOverallPlayers;
        var isAnyShort = shares.Index().Any(x => IsShort(x.Index));
        var total = wanted.Index().Where(x => !isAnyShort || IsShort(x.Index)).Sum(x => x.Item);
        var draw = Rng.Next(0, (int)(total * 1000) + 1) / 1000f;
        var last = PlayingPosition.Count;
        for (var i = 0; i < wanted.Length; i++)
        {
            if (isAnyShort && !IsShort(i)) continue;
            last = (PlayingPosition)i;
            draw -= wanted[i];
            if (draw <= 0) break;
        }
        return last;

        bool IsShort(int position) => shares[position] <= wanted[position];
    }

    /// <summary>Fills the record with a free agent such as the world needs.</summary>
    public static void GenerateAsNewPlayer(Player newPlayer, float[] shares)
    {
        var position = GetPositionForNewlyGeneratedPlayer(shares);
        var draw = Rng.Next(0, 1001);
        var band = 0;
        while (band < potentials.Length - 1 && (draw -= potentials[band].OddsOutOf1000) > 0) band++;
        var potential = Rng.Next(potentials[band].Least, potentials[band].Limit) + Rng.Next(-5, -1);
        var age = Rng.Next(17, band == potentials.Length - 1 ? 21 : 30);
        newPlayer.BecomeSomebodyElse(newPlayer._countryID, position);
        newPlayer.GenerateAsNewPlayer(potential, position, newPlayer._countryID, age, myClub: false);
    }
}
