using System.Globalization;

namespace Pitchvane.Lab;

/// <summary>Plays on by what is on the screen, and reads aloud whatever is new there: all that a player is told in a season.</summary>
public static class AloudCommand
{
    private const int mostShown = 30;

    /// <summary>In a season of somebody who wants no more of his matches than the results.</summary>
    private const int mostPresses = 350;

    private static readonly Dictionary<Type, HashSet<string>> lastRead = [];

    public static int Run(Arguments arguments)
    {
        if (!Enum.TryParse<PVXUser.UserRole>(arguments.Get("role") ?? "manager", ignoreCase: true, out var role)
            || !DateTime.TryParse(arguments.Get("until") ?? "2024-07-01", CultureInfo.InvariantCulture, out var end))
        {
            Console.Error.WriteLine("lab aloud --role director --until 2024-07-01");
            return 2;
        }
        using var data = new OwnData(arguments.Get("data"));
        if (arguments.Get("language") is { } language) Languages.Choose(language);
        Rng.Seed(arguments.GetInt("seed", 1));
        using var hand = new Hand(role) { SkipsMatches = arguments.Has("skip"), Told = x => Console.WriteLine($"            > {x}") };
        try
        {
            hand.Wait();
            while (GameController.Instance is null || DateManager.gameDate < end)
            {
                if (hand.Screen is PMPressConference_Panel) hand.Listen();
                Read(hand);
                if (arguments.Has("watch") && hand.Screen is ActiveMatch_Panel
                    && GameController.Instance is { _todaysFixture._played: false })
                {
                    DataManager.CurrentUser!.matchSpeed = MatchSpeed.Fast;
                    hand.Wait();
                }
                else hand.GoOn();
            }
        }
        catch (PlayFailure e)
        {
            Console.Error.WriteLine($"{e.Message}\n{hand.Describe()}");
            return 1;
        }
        var pressed = hand.MostPressed.Take(mostShown).Select(x => $"{x.Value} {x.Key}");
        Console.WriteLine($"{hand.Presses} presses: {string.Join(", ", pressed)}");
        if (!hand.SkipsMatches || arguments.Has("until") || hand.Presses <= mostPresses) return 0;
        Console.Error.WriteLine($"A season takes no more than {mostPresses}");
        return 1;
    }

    private static void Read(Hand hand)
    {
        if (hand.Screen is not { } screen) return;
        List<string> words = [.. hand.Words];
        var fresh = words.Except(lastRead.GetValueOrDefault(screen.GetType(), [])).ToList();
        lastRead[screen.GetType()] = [.. words];
        if (fresh.Count == 0) return;
        // What is said of a match means nothing without its figures.
        var read = screen is TodaysMatchPanel or PostMatchSummary_Panel ? words : fresh;
        Console.WriteLine($"{DateManager.gameDate:yyyy-MM-dd}  {screen.GetType().Name}: {string.Join(" · ", read)}");
    }
}
