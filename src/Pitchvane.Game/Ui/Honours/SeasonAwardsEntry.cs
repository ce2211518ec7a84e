namespace Pitchvane.Game;

/// <summary>A trophy, or whoever has earned a look, on a pillar under a lamp of its own, with the names that go onto it.</summary>
internal sealed class SeasonAwardsEntry : Column
{
    private const float mostWidth = 240, step = 30, lampWidth = 56, glow = 22;

    private readonly Color light;

    private SeasonAwardsEntry(Element honoured, int place, Element heading, Club? winner, IReadOnlyList<Element?> names)
        : base(justify: Justify.End, grow: 1)
    {
        (Basis, MaxWidth) = (0, mostWidth);
        var isOurs = winner is not null && winner == MyClub;
        light = (isOurs ? Palette.Lime : Color.White).Fade(isOurs ? 0.12f : 0.06f);
        var pillar = new Card(padding: (14, 14), gap: Ui.IsLow ? 8 : 14) { heading, names.Count == 0 ? null : new Line(), names };
        if (isOurs) (pillar.Theme, pillar.Background, pillar.Border) = (Theme.On(Palette.Club1), Palette.Club1, Palette.Club2);
        Add(new Row(justify: Justify.Centre) { honoured });
        Add(pillar.Least(height: HeightOf(place, names.Count > 2)));
    }

    /// <summary>The greater the trophy, the higher its pillar; those of leagues have more to tell.</summary>
    private static float HeightOf(int place, bool isLeague) => (isLeague ? 500 : 270) * (Ui.IsLow ? 0.78f : 1) - step * place;

    protected override float Bleed => glow;

    protected override void Paint(Canvas canvas, Rect box)
    {
        var (middle, spread) = (box.Width / 2, box.Width / 2 + glow);
        canvas.FillShape(Shape.Polygon(new(middle - 20, 18), new(middle + 20, 18), new(middle + spread, box.Height),
            new(middle - spread, box.Height)), light);
        canvas.Ellipse(new(middle - spread, box.Height - 14, spread * 2, 28), light);
        canvas.Fill(new(middle - lampWidth / 2, 0, lampWidth, 18), Palette.NightRule, 2);
    }

    /// <summary>Where the club has ended, who has scored, who was its best most often, and what the year leaves in the purse.</summary>
    public static IEnumerable<SeasonAwardsEntry> OfClub(ClubSeason season)
    {
        var club = season.Club;
        float face = Ui.IsLow ? 110 : 170;
        Element honoured = club is { _leagueRank: 1, _currentLeague._compID: { } id } ? Trophy(TrophyManager.GetTrophy(id))
            : new ClubBadge(club, face);
        yield return new(honoured, 0, Fact("UI_FinalPlace", club.GetCurrentPositionString()), club,
            [Praise(club.GetExpectedFinishAsString(), Texts.Get("UI_Target"))]);
        if (season.Scorers is [var first, ..])
            yield return new(Winner(first, face), 1, new Label("UI_OurScorers", Font.Caption, lines: 2).Soft(), null,
                [.. season.Scorers.Select(x => Goals(ClubSeason.GoalsOf(x), x._playerName))]);
        if (season.OftenBest is { } best)
            yield return new(Winner(best, face), 2, new Label("UI_OftenBest", Font.Caption, lines: 2).Soft(), null,
                [Praise(Texts.Get("UI_TimesBest", best._seasonStats._starPlayer), best._playerName)]);
        Element coins = season.Result > 0 ? new Drawing(PaintCoins).Size(face, face * 0.8f) : new Element();
        yield return new(coins, 3, Fact("UI_YearsResult", Money(season.Result)), null, []);
    }

    /// <summary>Tonight nobody thinks of his contract.</summary>
    private static Portrait Winner(Player player, float size)
    {
        var face = new Portrait(size);
        face.Avatar.Show(Person.Of(player) with { Mood = Mood.Overjoyed });
        return face;
    }

    /// <summary>Three stacks, the tallest behind.</summary>
    private static void PaintCoins(Canvas canvas, Rect box)
    {
        var (gold, edge, rim) = (Color.Hex(0xF3C13A), Color.Hex(0xB98C2C), Color.Hex(0xFBE08A));
        var (wide, thick) = (box.Width * 0.42f, box.Height * 0.09f);
        foreach (var (x, coins) in (ReadOnlySpan<(float, int)>)[(0.52f, 7), (0.25f, 4), (0.74f, 3)])
            for (var i = 0; i < coins; i++)
            {
                var middle = new System.Numerics.Vector2(box.Width * x, box.Height * 0.88f - i * thick);
                canvas.Ellipse(Rect.Around(middle + new System.Numerics.Vector2(0, thick * 0.7f), wide, wide * 0.36f), edge);
                canvas.Ellipse(Rect.Around(middle, wide, wide * 0.36f), gold);
                canvas.Ellipse(Rect.Around(middle, wide * 0.72f, wide * 0.24f), rim);
            }
    }

    private static Column Fact(Phrase caption, string value) => new(gap: 6, align: Align.Centre)
    {
        new Label(caption, Font.Caption, lines: 2).Soft(), new Text(value, Ui.IsLow ? Font.Head38 : Font.Head66) { IsName = true },
    };

    private static Row Goals(int goals, string scorer) => new(gap: 12, grow: 1)
    {
        new Text($"{goals}", Ui.IsLow ? Font.Head38 : Font.Head66), new Text(scorer, Font.Bold17) { IsName = true, Grow = 1 },
    };

    private static Column Praise(string words, string of) => new(gap: 2, align: Align.Centre, justify: Justify.Centre, grow: 1)
    {
        new Text(words, Font.Head28, align: TextAlign.Centre, lines: 2) { IsName = true },
        new Text(of, Font.Text15) { IsName = true, IsSoft = true },
    };

    private static Image Trophy(Picture? trophy) => new(trophy, Ui.IsLow ? 110 : 190, Ui.IsLow ? 130 : 230);

    public static SeasonAwardsEntry OfCompetition(string id, int place)
    {
        var league = CompetitionManager.GetLeagueByID(id);
        var winner = league is not null ? league.GetLeagueTable().FirstOrDefault() : CompetitionManager.GetCompetitionWinner(id);
        List<Element?> names = [];
        if (league is not null)
        {
            league.GetBestOfLeagueWinners(out var manager, out var scorer, out var player, out var youngster);
            names.Add(Name(Texts.Get("Manager"), manager?._name, manager?._currentClub));
            names.Add(Name(scorer is null ? Texts.Get("UI_TopScorer") : $"{Texts.Get("UI_TopScorer")}, {scorer._seasonStats._leagueGoals}",
                scorer?._playerName, scorer?._currentClub));
            names.Add(Name(Texts.Get("UI_Player"), player?._playerName, player?._currentClub));
            names.Add(Name(Texts.Get("UI_YoungPlayer"), youngster?._playerName, youngster?._currentClub));
        }
        return new(Trophy(TrophyManager.GetTrophy(id)), place,
            Heading(new CompetitionBadge(id, 18), CompetitionManager.GetCompetitionName(id), winner), winner, names);
    }

    public static SeasonAwardsEntry OfPlayer(Player player, int place) => new(
        Trophy(TrophyManager.GetTrophy(Country.Max, league: false, winnersCup: false, tier: 4)), place,
        Heading(null, Texts.Get("Playeroftheyear"), null), player._currentClub,
        [PlayerInfoEntry.Face(player, 96).Align(Align.Centre),
            Name("", player._playerName, player._currentClub).With(x => x.Align = Align.Centre)]);

    private static Column Heading(Element? badge, string competition, Club? winner) => new(gap: 6, align: Align.Centre)
    {
        new Row(gap: 7) { badge, new Text(competition, Font.Caption, lines: 2).Soft() },
        winner is null && badge is not null ? new Label("UI_NoWinner").Soft() : winner is null ? null : new Row(gap: 9)
        {
            new ClubBadge(winner, 26), new Text(winner._clubName, Font.Head20, lines: 2) { IsName = true },
        },
    };

    /// <summary>An honour that nobody has earned says so.</summary>
    private static Column Name(string honour, string? name, Club? club) => new(justify: Justify.Centre, grow: 1)
    {
        honour.Length > 0 ? new Text(honour, Font.Text12).Soft() : null,
        name is null ? new Label("UI_NoWinner").Soft() : new Text(name, Font.Bold15) { IsName = true },
        new Text(club?._clubName ?? "", Font.Text12).Soft(),
    };
}
