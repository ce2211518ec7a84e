namespace Pitchvane.Lab;

/// <summary>
/// What each style of play is worth to clubs of all levels, with the same men against the same opponents. It fails when one is a trap.
/// </summary>
internal static class StylesCommand
{
    private const int clubs = 8;

    /// <summary>No style may take more than so many points in 100 less than the best.</summary>
    private const double mostBehind = 8;

    private sealed class Record
    {
        public int Matches, Won, Drawn, Goals, Against, Shots, Passes;

        public double Points => (3.0 * Won + Drawn) / Matches;
    }

    public static int Run(Arguments arguments)
    {
        NewWorld.Open(seed: arguments.GetInt("seed", 1));
        DateManager.SetDate(Rematch.MidSeason);
        var pairs = ChoosePairs();
        var engine = new MatchEngine();
        var styles = Enumerable.Range((int)PlayStyle.Possession, 4).Select(x => (PlayStyle)x).ToList();
        var records = styles.ToDictionary(x => x, _ => new Record());
        for (var i = 0; i < arguments.GetInt("times", 16000); i++)
        {
            var (club, opponent) = pairs[i % clubs];
            Teach(opponent, styles[i / clubs % styles.Count]);
            foreach (var style in styles)
            {
                Teach(club, style);
                var isHome = i / clubs / styles.Count % 2 == 0;
                var match = isHome ? Rematch.Prepare(club, opponent) : Rematch.Prepare(opponent, club);
                engine.QuickSimFixture(match, forceLoss: false, forceDebugSkip: false);
                Note(records[style], match, club, isHome);
            }
        }
        var best = records.Values.Max(x => x.Points);
        Console.WriteLine($"{"",-12} points  behind  goals  against  shots  passes");
        foreach (var (style, record) in records)
        {
            double Mean(int sum) => (double)sum / record.Matches;
            Console.WriteLine($"{style,-12} {record.Points,6:F2}  {100 - 100 * record.Points / best,4:F1} %  {Mean(record.Goals),5:F2}  "
                + $"{Mean(record.Against),7:F2}  {Mean(record.Shots),5:F1}  {Mean(record.Passes),6:F0}");
        }
        return records.Values.All(x => 100 * x.Points >= (100 - mostBehind) * best) ? 0 : 1;
    }

    /// <summary>Of all levels, each with the club of its country that is most like it.</summary>
    private static List<(Club, Club)> ChoosePairs()
    {
        var all = DataManager.Clubs.Where(x => x is { _countryID: Country.England, _currentLeague: not null })
            .OrderByDescending(x => x.GetClubRating()).ToList();
        return [.. Enumerable.Range(0, clubs).Select(x => (2 * x + 1) * all.Count / (2 * clubs)).Select(x => (all[x], all[x + 1]))];
    }

    /// <summary>Everybody likes it, so that only the play differs.</summary>
    private static void Teach(Club club, PlayStyle style)
    {
        foreach (var player in club._squadController._allPlayers) player._preferredPlaystyle = (sbyte)style;
        foreach (var member in club._staffController._allStaff)
            if (member is not null) member._preferredPlaystyle = (sbyte)style;
    }

    private static void Note(Record record, Fixture match, Club club, bool isHome)
    {
        record.Matches++;
        if (match.GetWinner() is not { } winner) record.Drawn++;
        else if (winner == club) record.Won++;
        record.Goals += isHome ? match.HomeGoals : match.AwayGoals;
        record.Against += isHome ? match.AwayGoals : match.HomeGoals;
        var stats = match.GetTeamStats(isHome)!;
        record.Shots += stats._shotsOnTarget + stats._shotsOffTarget;
        record.Passes += stats._successfulPasses;
    }
}
