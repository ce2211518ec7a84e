namespace Pitchvane.Lab;

/// <summary>Makes one footballer through the game's own generator.</summary>
public sealed class PlayerMaker
{
    private const float CloseEnough = 1.2f;
    private const int Tries = 25;
    private const float LowestPotential = 45, BestPotential = 92;

    /// <summary>Clubs sign most of their players for two or three years.</summary>
    private static readonly Deck<int> contractEnds = new([(2024, 44), (2025, 42), (2026, 14)]);

    /// <summary>Who is older than 33 often has his last.</summary>
    private static readonly Deck<int> lastContractEnds = new([(2024, 6), (2025, 3), (2026, 1)]);

    private short lastID;

    /// <summary>Somebody who is worth this much today, if that can be at his age.</summary>
    public Player Make(Country nation, PlayingPosition position, int age, float rating, float highestPotential, short clubID)
    {
        var player = Begin(nation, position);
        var potential = rating + age switch { <= 18 => 14, 19 => 10, 20 => 7, 21 => 5, 22 => 3, _ => 0 };
        // What he can become and what he has grown to are drawn, so it takes a few tries to meet the rating.
        for (var tries = 1; ; tries++)
        {
            potential = Math.Clamp(potential, LowestPotential, BestPotential);
            player.GenerateAsNewPlayer(potential, position, nation, age, myClub: false);
            player.UpdateOverallRating();
            var missing = Math.Min(rating - player._overall, highestPotential - player.GetPotential());
            if (Suits(player, position) && (Math.Abs(missing) < CloseEnough || tries >= Tries)) break;
            potential += missing * 0.7f;
        }
        return Finish(player, clubID);
    }

    /// <summary>A young player of whom it is only known what he can become.</summary>
    public Player MakeLearner(Country nation, PlayingPosition position, int age, float potential, short clubID)
    {
        var player = Begin(nation, position);
        do player.GenerateAsNewPlayer(potential, position, nation, age, myClub: false);
        while (!Suits(player, position));
        player.UpdateOverallRating();
        return Finish(player, clubID);
    }

    /// <summary>Two men of one name in a squad would be taken for each other.</summary>
    public static void NameApart(Player player, List<Player> squad)
    {
        while (squad.Exists(x => x != player && x._playerName == player._playerName)) player._playerName = Names.Draw(player._countryID);
    }

    /// <summary>What he has grown to may make another position his best.</summary>
    private static bool Suits(Player player, PlayingPosition position) =>
        player._position == position && player.GetBestPosition() == position;

    private Player Begin(Country nation, PlayingPosition position)
    {
        var player = new Player { _pID = ++lastID };
        player.BecomeSomebodyElse(nation, position);
        return player;
    }

    private Player Finish(Player player, short clubID)
    {
        player._playerName = Names.Draw(player._countryID);
        player._clubID = clubID;
        player._morale = Rng.Next(60f, 85f);
        player._fitness = Rng.Next(65f, 80f);
        player._matchSharpness = Rng.Next(50f, 60f);
        SignContract(player);
        return player;
    }

    private static void SignContract(Player player)
    {
        var start = new DateTime(Rng.Next(2019, 2023), Rng.Next(0, 3) == 0 ? 1 : 7, 1);
        player.SetContract(start, new DateTime((player.GetAge() > 33 ? lastContractEnds : contractEnds).Draw(), 6, 30));
        if (player.IsRetired) player._contractEnd = 0;
    }
}
