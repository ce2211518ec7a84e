using System.Diagnostics;

namespace Pitchvane.Lab;

/// <summary>
/// Plays as a player does, from the title on and by what is on the screen, through as many summers as there are years. On the
/// way the board sacks him, he finds another club, leaves the game and comes back, and every day <see cref="Truths"/> have to hold.
/// </summary>
public static class PlayCommand
{
    private const int mostShown = 12;

    public static int Run(Arguments arguments)
    {
        if (!Enum.TryParse<PVXUser.UserRole>(arguments.Get("role") ?? "manager", ignoreCase: true, out var role))
        {
            Console.Error.WriteLine("Nobody has that job; there are directors, chairmen, managers and coaches");
            return 2;
        }
        if (!Enum.TryParse<Country>(arguments.Get("country") ?? "England", ignoreCase: true, out var country))
        {
            Console.Error.WriteLine("There is no such country");
            return 2;
        }
        using var data = new OwnData(arguments.Get("data"));
        var seed = arguments.GetInt("seed", 1);
        Rng.Seed(seed);
        var watch = Stopwatch.StartNew();
        using var hand = new Hand(role) { Country = country, DayPassed = new Truths().Check };
        var career = new PlayedCareer(hand);
        try
        {
            career.PlayThroughSummers(arguments.GetInt("years", 1));
        }
        catch (PlayFailure e)
        {
            Console.Error.WriteLine($"{e.Message}\n{hand.Describe()}\nIt was --role {role} --country {country} --seed {seed}");
            if (arguments.Get("shot") is { } file) File.WriteAllBytes(file, hand.Picture());
            return 1;
        }
        var seconds = Math.Round(watch.Elapsed.TotalSeconds, 1);
        var mostPressed = hand.MostPressed.Take(mostShown);
        if (arguments.Json)
            Arguments.Print(new { date = DateManager.gameDate, presses = hand.Presses, mostPressed, seconds, events = career.Events });
        else
        {
            Console.WriteLine($"{string.Join('\n', career.Events)}\n{hand.Presses} presses in {seconds} seconds, most often:");
            foreach (var (what, times) in mostPressed) Console.WriteLine($"{times,6} {what}");
        }
        return 0;
    }
}
