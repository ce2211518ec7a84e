namespace Pitchvane.Game;

/// <summary>What people talk about though nobody moves: the last matches, who scores, and how everybody has played lately.</summary>
internal static class LeagueTalk
{
    private const int scorersNamed = 8, formLength = 5;
    private const float leastRow = 24;

    public static IEnumerable<NewsColumn> About(League league, Club ours)
    {
        if (Results(league) is { } results) yield return results;
        if (Scorers(league) is { } scorers) yield return scorers;
        if (Form(league) is { } form) yield return form;
        if (!league.IsBetweenSeasons || ours.LastSeason.Played == 0) yield break;
        var last = CompetitionManager.GetLeague(ours._countryID, ours.LastSeason.Tier) ?? league; // they may have gone up or down
        yield return new NewsColumn(Phrase.Plain(CompetitionManager.GetCompetitionName(last._compID)), Texts.Get("UI_LastSeason"),
            Rows(LastSeason.GetTable(ours), x => Row(x, new Text($"{x.LastSeason.Points}", Font.Head17.AsWritten))));
    }

    /// <summary>As many as a round has, the newest first.</summary>
    private static NewsColumn? Results(League league)
    {
        List<Fixture> matches = [.. FixtureManager.GetAllFixturesForCompetition(league._compID).Where(x => x._played)
            .OrderByDescending(x => x._matchDate).Take(league.GetTeamCount() / 2)];
        return matches.Count == 0 ? null
            : new("UI_Results", Texts.Get("UI_SinceDate", Locale.Date(matches[^1]._matchDate)), Rows(matches, Result));
    }

    private static Row Result(Fixture match) => new(gap: 8, padding: (0, 12), grow: 1)
    {
        Side(match, match._homeTeam, TextAlign.Right), new ClubBadge(match._homeTeam, 20),
        new ScoreText(match, Font.Head17.AsWritten).Width(34),
        new ClubBadge(match._awayTeam, 20), Side(match, match._awayTeam, TextAlign.Left),
    };

    private static Text Side(Fixture match, Club? club, TextAlign align) =>
        new(club?._clubName ?? "", match.GetWinner() == club ? Font.Bold14 : Font.Text14, align: align)
        { IsName = true, Grow = 1, Basis = 0 };

    /// <summary>Before the first goal of a season those of the last one count, wherever they were scored.</summary>
    private static NewsColumn? Scorers(League league)
    {
        var players = league.GetLeaguePlayers();
        var isSummer = league.IsBetweenSeasons;
        List<Player> scorers = isSummer ? LastSeason.FindScorers(players, scorersNamed)
            : [.. players.FindAll(x => GoalsOf(x) > 0).OrderByDescending(GoalsOf).Take(scorersNamed)];
        if (scorers is not [var best, ..]) return null;
        var face = new Portrait();
        face.Avatar.Show(Person.Of(best) with { Mood = Mood.Overjoyed });
        return new("UI_GoalsColumn", isSummer ? Texts.Get("UI_LastSeason") : "", new Card(padding: 0, gap: 0, grow: 1)
        {
            new ScarfPicture(face, best._currentClub!, null),
            scorers.Select(x => LastSeasonTable.Scorer(x, isSummer ? x._goalsLastSeason : GoalsOf(x)).Grow()),
        });

        static int GoalsOf(Player player) => player._seasonStats._leagueGoals;
    }

    private static NewsColumn? Form(League league)
    {
        var clubs = league.GetLeagueTable().Select(x => (Club: x, Points: x.GetPointsEarnedInLastXGames(formLength, leagueOnly: false)))
            .Where(x => x.Points >= 0).OrderByDescending(x => x.Points).Select(x => x.Club).ToList();
        return league.IsBetweenSeasons || clubs.Count == 0 ? null : new("UI_Form", "", Rows(clubs, x => Row(x, new Row(gap: 3)
        {
            x.GetMatchHistory(formLength).Replace(" ", "")
                .Select(y => new FormSlot(y, 18).With(slot => slot.Words.Font = Font.Head14.AsWritten)),
        })));
    }

    private static Tile Row(Club club, Element figure) =>
        new(() => Destinations.Go(new Way(Destination.Squad, Club: club)), gap: 8, padding: (0, 12), grow: 1)
    {
        new ClubBadge(club, 20), new Text(club._clubName, club == MyClub ? Font.Bold14 : Font.Text14) { IsName = true, Grow = 1 }, figure,
    };

    /// <summary>However many there are, they share the height of the page.</summary>
    private static Card Rows<T>(IEnumerable<T> all, Func<T, Element> row) => new(padding: 0, gap: 0, grow: 1)
    {
        all.Select((x, i) => new Column(grow: 1) { i == 0 ? null : new Line(), row(x) }.Least(height: leastRow)),
    };
}
