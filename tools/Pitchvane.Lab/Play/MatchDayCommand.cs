namespace Pitchvane.Lab;

/// <summary>
/// Plays from the title to the first league match, watches it to the end, and goes home by what is on the screen. Each screen of
/// the day is drawn into the folder when it comes, and so are goals.
/// </summary>
public static class MatchDayCommand
{
    private const float longestMatch = 400;

    public static int Run(Arguments arguments)
    {
        if (arguments.Word(0) is not { } folder
            || !Enum.TryParse<PVXUser.UserRole>(arguments.Get("role") ?? "manager", ignoreCase: true, out var role)
            || !Enum.TryParse<MatchSpeed>(arguments.Get("speed") ?? "fast", ignoreCase: true, out var speed))
        {
            Console.Error.WriteLine("lab matchday FOLDER --role director --speed slow");
            return 2;
        }
        Directory.CreateDirectory(folder);
        using var data = new OwnData(arguments.Get("data"));
        Rng.Seed(arguments.GetInt("seed", 1));
        using var hand = new Hand(role);
        try
        {
            hand.Wait();
            while (hand.Screen is not TeamSelection_Panel
                || GameController.Instance is not { _todaysFixture._fixtureType: FixtureType.League })
                hand.GoOn();
            DataManager.CurrentUser!.matchSpeed = speed;
            new MatchDay(hand, folder).Play();
        }
        catch (PlayFailure e)
        {
            Console.Error.WriteLine($"{e.Message}\n{hand.Describe()}");
            File.WriteAllBytes(Path.Combine(folder, "failed.png"), hand.Picture());
            return 1;
        }
        return 0;
    }

    private static bool IsAtHome(Hand hand) => hand.Screen is HomeScreen_Panel;

    private sealed class MatchDay(Hand hand, string folder)
    {
        private int pictures;
        private byte[] last = [];

        private readonly Fixture fixture = GameController.Instance!._todaysFixture!;

        public void Play()
        {
            Draw(hand.Screen!.GetType().Name);
            while (!IsAtHome(hand) || !fixture._played)
            {
                if (Scenes.ActiveName != SceneName.GameHub) Draw(hand.Screen!.GetType().Name);
                if (hand.Screen is ActiveMatch_Panel match && !fixture._played) Watch(match);
                else hand.GoOn();
            }
        }

        /// <summary>Until the match is over or somebody else has the word.</summary>
        private void Watch(ActiveMatch_Panel match)
        {
            var wasGoal = false;
            for (var left = longestMatch; hand.Screen == match && !fixture._played; left -= 0.1f)
            {
                if (left < 0) throw new PlayFailure("The match does not end");
                hand.Wait();
                var isGoal = Ui.Root.Find<MatchMoment>(x => x.HidesMatch) is not null;
                if (isGoal && !wasGoal) Draw("Goal");
                wasGoal = isGoal;
            }
        }

        /// <summary>What looks as it did before is not worth another picture.</summary>
        private void Draw(string name)
        {
            var picture = hand.Picture();
            if (last.AsSpan().SequenceEqual(picture)) return;
            last = picture;
            File.WriteAllBytes(Path.Combine(folder, $"{++pictures:00}-{name}.png"), picture);
            Console.WriteLine($"{pictures:00} {name}");
        }
    }
}
