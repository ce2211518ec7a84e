namespace Pitchvane.Lab;

/// <summary>
/// What marks out of ten the men of league matches get, all over the world. It fails when they say too little: when too many are very
/// high, when losers stand above winners, or when somebody with three goals is not among the best.
/// </summary>
internal static class MarksCommand
{
    private const int weeks = 20, fewest = 500, usualMost = 850, great = 900, among = 3;

    private readonly record struct Figure(string Name, double Value, double Least, double Most)
    {
        public bool IsFair => Value >= Least && Value <= Most;
    }

    public static int Run(Arguments arguments)
    {
        NewWorld.Open(seed: arguments.GetInt("seed", 1));
        Season.Begin(null);
        var tally = new Tally();
        for (var left = 7 * arguments.GetInt("weeks", weeks); left > 0; left--)
        {
            var today = DateManager.gameDate;
            Season.PlayUntil(today.AddDays(1));
            foreach (var match in FixtureManager.GetFixturesForDate(today))
                if (match is { _played: true, _fixtureType: FixtureType.League }) tally.Add(match);
            DateManager.SetDate(today.AddDays(1));
        }
        var figures = tally.GetFigures();
        if (arguments.Json) Arguments.Print(new { figures });
        else
            foreach (var figure in figures)
                Console.WriteLine($"{figure.Name,-56} {figure.Value,5:F2}"
                    + (figure.IsFair ? "" : $", but {figure.Least} to {figure.Most} would be fair"));
        return figures.TrueForAll(x => x.IsFair) ? 0 : 1;
    }

    private sealed class Tally
    {
        private readonly List<short> marks = [];
        private int matches, decided, losersAbove, threeGoals, threeGoalsAmongBest;

        public void Add(Fixture match)
        {
            List<Player> home = GetMen(match._homeTeam!, match), away = GetMen(match._awayTeam!, match);
            matches++;
            marks.AddRange(home.Concat(away).Select(x => x._matchRating[0]));
            if (match.GetWinner() is { } winner)
            {
                decided++;
                var (best, worst) = winner == match._homeTeam ? (home, away) : (away, home);
                if (best.Average(x => x._matchRating[0]) < worst.Average(x => x._matchRating[0])) losersAbove++;
            }
            var order = home.Concat(away).OrderByDescending(SquadController.GetPlayerMatchPoints)
                .ThenByDescending(SquadController.GetPlayerExtraMatchPoints).ToList();
            threeGoals += order.Count(HasThreeGoals);
            threeGoalsAmongBest += order.Take(among).Count(HasThreeGoals);
        }

        public List<Figure> GetFigures() =>
        [
            new("Mean mark", marks.Average(x => x / 100.0), 6.4, 6.6),
            new("Of 100 marks from 5.0 to 8.5", Share(marks.Count(x => x is >= fewest and <= usualMost), marks.Count), 92, 99),
            new("Men with 9.0 or more in a match", (double)marks.Count(x => x >= great) / matches, 0.25, 0.5),
            new("Of 100 decided matches with the losers marked higher", Share(losersAbove, decided), 0, 2),
            new("Of 100 men with three goals among the three best", Share(threeGoalsAmongBest, threeGoals), 98, 100),
        ];

        private static double Share(int part, int all) => 100.0 * part / Math.Max(all, 1);

        private static bool HasThreeGoals(Player player) => player._lastMatchStats!._goals >= 3;

        private static List<Player> GetMen(Club club, Fixture match) =>
            [.. club._squadController.GetLastStarters(match).Concat(club._squadController.GetLastUsedSubs(match))
                .Where(x => x._lastMatchStats is not null)];
    }
}
