namespace Pitchvane.Lab;

/// <summary>Makes one footballer of a wanted rating, through the game's own generator.</summary>
public sealed class PlayerMaker(Names names)
{
    private const float CloseEnough = 1.2f;

    private short lastID;

    public Player Make(Country nation, PlayingPosition position, int age, float rating, short clubID)
    {
        var player = new Player { _pID = ++lastID, _countryID = nation, _playerName = names.Draw(nation), _dominantFoot = DrawFoot(position) };
        Grow(player, nation, position, age, rating);
        player._playerName = names.Draw(nation);
        player._clubID = clubID;
        player._morale = Rng.Next(60f, 85f);
        player._fitness = Rng.Next(65f, 80f);
        player._matchSharpness = Rng.Next(50f, 60f);
        SignContract(player, clubID);
        return player;
    }

    /// <summary>What he can become and what he has grown to are drawn, so it takes a few tries to meet the rating.</summary>
    private static void Grow(Player player, Country nation, PlayingPosition position, int age, float rating)
    {
        var potential = rating + age switch { <= 18 => 14, 19 => 10, 20 => 7, 21 => 5, 22 => 3, _ => 0 };
        for (var tries = 0; tries < 12; tries++)
        {
            player.GenerateAsNewPlayer(potential, position, nation, age, player._clubID, myClub: false);
            player.UpdateOverallRating();
            var missing = rating - player._overall;
            if (player._position == position && Math.Abs(missing) < CloseEnough) return;
            potential = Math.Clamp(potential + missing * 0.7f, 45, 92);
        }
    }

    private static void SignContract(Player player, short clubID)
    {
        var start = new DateTime(Rng.Next(2019, 2023), Rng.Next(0, 3) == 0 ? 1 : 7, 1);
        player.SetContract(start, new DateTime(Rng.Next(2024, player.GetAge() > 32 ? 2026 : 2029), 6, 30));
        if (clubID == 0) player._contractEnd = 0;
    }

    /// <summary>Whoever plays on a wing plays on the side of his better foot, or of the one he prefers.</summary>
    private static Side DrawFoot(PlayingPosition position)
    {
        var isOnTheLeft = position is PlayingPosition.LB or PlayingPosition.LWB or PlayingPosition.LM or PlayingPosition.LW;
        var isOnTheRight = position is PlayingPosition.RB or PlayingPosition.RWB or PlayingPosition.RM or PlayingPosition.RW;
        var goesLeft = isOnTheLeft || (!isOnTheRight && Rng.Next(0, 10) < 2);
        var prefersTheOther = Rng.Next(0, 10) < 2;
        return goesLeft ? prefersTheOther ? Side.RightPrefersLeft : Side.Left : prefersTheOther ? Side.LeftPrefersRight : Side.Right;
    }
}
