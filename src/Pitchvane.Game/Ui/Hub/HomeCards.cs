namespace Pitchvane.Game;

/// <summary>The cards of the hub: what the user looks at first, each from the figures of the day.</summary>
internal static partial class HomeCards
{
    private const int facesShown = 5, fixturesShown = 3;

    /// <summary>The height of a place in the table, its line included.</summary>
    public static float TableRow => Ui.IsUpright ? 31 : 25;

    /// <summary>A small window has to save height.</summary>
    public static bool IsLow => Ui.Size.Y < 800;

    private static readonly Phrase[] partsOfDay = ["UI_Morning", "UI_Midday", "UI_Afternoon"];

    /// <summary>As many rows as there is room for, the user's club among them, and from the top as long as he is in sight.</summary>
    public static Card League(League league, Club? club, int rows)
    {
        var card = new Card(gap: 10)
        {
            new Row(gap: 12)
            {
                new Text(CompetitionManager.GetCompetitionName(league._compID), Font.Head22).Grow(),
                Ui.IsUpright ? WayTo("UI_NewsBar", PanelManager.Show<SocialMediaNewsPanel>) : null, WayTo("UI_FullTable", () => ShowTable(club)),
            },
        };
        var table = new Grid([4, 28, Length.Rest, 34, 44, 40]);
        if (!Ui.IsUpright)
            table.Add([new Element(), new Element(), Head("UI_Club", TextAlign.Left).Padding(new Sides(Left: 8)), Head("UI_LeaguePlayed"),
                Head("UI_GoalDifference"), Head("UI_LeaguePoints")]);
        var clubs = league.GetLeagueTable();
        var ours = clubs.IndexOf(club!);
        var first = ours < rows ? 0 : Math.Clamp(ours - rows / 2, 0, clubs.Count - rows);
        for (var i = first; i < Math.Min(first + rows, clubs.Count); i++)
        {
            table.Add(new Line().Cells(6));
            table.Add(Line(clubs[i], i + 1, league, clubs.Count, clubs[i] == club));
        }
        card.Add(table);
        return card;
    }

    public static Card Squad(Club club)
    {
        var squad = club._squadController;
        var mood = new Row(gap: 6) { new Label("UI_Mood", Font.Caption).Soft(), Mood(club) };
        return new Card("UI_Squad", mood, gap: 12)
        {
            new Grid([.. Enumerable.Repeat(Length.Rest, facesShown)], gap: 8)
            {
                squad._allPlayers.OrderByDescending(x => x.GetRoundedOverallRating()).Take(facesShown).Select(Face),
            },
            new Row(gap: 18) { Gauge("UI_Fitness", squad.GetSquadFitness()).Grow(), Gauge("UI_Sharpness", squad.GetAverageSquadSharpness()).Grow() },
        };
    }

    public static Card Condition(Club club) => new("UI_Squad", gap: 10)
    {
        Gauge("UI_Fitness", club._squadController.GetSquadFitness()), Gauge("UI_Sharpness", club._squadController.GetAverageSquadSharpness()),
    };

    /// <summary>When fewer are to come, the latest results stand before them.</summary>
    public static Card NextThree(Club club)
    {
        var coming = FixtureManager.GetFixturesForClubFromDate(club._clubID, DateManager.gameDate, played: false)
            .OrderBy(x => x._matchDate).Take(fixturesShown).ToList();
        if (coming.Count < fixturesShown)
            coming.InsertRange(0, Enumerable.Reverse(FixtureManager.GetLastXFixturesForClub(club._clubID, fixturesShown - coming.Count)));
        return new Card(coming.Exists(x => x._played) ? "UI_FixturesShort" : "UI_NextThree", WayTo("UI_Diary", () => Destinations.Go(new Way(Destination.Diary))), gap: 8)
        {
            coming.Count == 0 ? new Label("UI_NoFixtures").Soft() : new Grid([58, Length.Rest, Length.Auto], rowGap: 8,
                gap: 10) { coming.SelectMany(x => Fixture(x, club)) },
        };
    }

    public static Card Training(PVXUser user)
    {
        var card = new Card("UI_TrainingToday", WayTo("UI_Plan", PanelManager.Show<TrainingSchedulePanel>), gap: 6);
        switch (user.diary.GetScheduleForToday())
        {
            case { todaysEvent: DiaryEvent.match or DiaryEvent.friendly }:
                card.Add(new Label("UI_MatchToday"));
                break;
            case { } day when day.todaysSessions.Any(x => x != DiarySession.none):
                for (var i = 0; i < partsOfDay.Length; i++)
                    if (day.todaysSessions[i] != DiarySession.none) card.Add(SessionPlate.Of(day.todaysSessions[i], partsOfDay[i]));
                break;
            case { } day when CalendarEntry.Describe(day) is { Words: { Length: > 0 } words }:
                card.Add(new Text(words));
                break;
            default:
                card.Add(new Label("UI_NoTraining").Soft());
                break;
        }
        return card;
    }

    private static Tile WayTo(Phrase room, Action go) => new(go, gap: 4) { new Label(room, Font.Caption).Soft(), new Icon("chevron-right", 14) };

    private static void ShowTable(Club? club) => PanelManager.Show<CompetitionDisplay_Panel>(x => x.SetStartLeague(club, 0));

    private static IEnumerable<Element> Line(Club club, int place, League league, int teams, bool isOurs)
    {
        var font = isOurs ? Font.Bold15 : Font.Text15;
        var info = club._leagueInfo;
        var mark = LeagueBand.Of(league, teams, place - 1).Colour;
        Element[] cells =
        [
            mark is { } colour ? new Element().Fill(colour) : new Element(), new Text($"{place}", font, align: TextAlign.Right),
            ToSquad(club, font).Padding(new Sides(Left: 8)),
            new Text($"{info.played}", font, align: TextAlign.Right), new Text($"{info.goalDiff:+0;-0;0}", font, align: TextAlign.Right),
            new Text($"{info.points}", Font.Bold15, align: TextAlign.Right),
        ];
        foreach (var cell in cells)
        {
            cell.Height = TableRow - 1;
            if (isOurs) cell.Background ??= Palette.ClubOnPaper.Fade(0.08f);
        }
        return cells;
    }

    private static Label Head(Phrase key, TextAlign align = TextAlign.Right) => (Label)new Label(key, Font.Text12, align: align).Soft();

    private static Tile Face(Player player) => new(() => Destinations.Go(new Way(Destination.Player, Player: player)))
    {
        new Column(gap: 4, align: Align.Centre, grow: 1) { Portrait(player) },
    };

    private static IEnumerable<Element> Portrait(Player player) =>
    [
        PlayerInfoEntry.Face(player, IsLow ? 50 : 74), new Text(player._playerName, Font.Bold14, align: TextAlign.Centre) { IsName = true }.Most(96),
        new RatingColour(player.GetRoundedOverallRating()),
    ];

    private static Tile ToSquad(Club club, Font font) => new(() => Destinations.Go(new Way(Destination.Squad, Club: club))) { new Text(club._clubName, font) };

    private static Row Mood(Club club)
    {
        var morale = club._squadController.GetAverageSquadMorale();
        var change = club._squadController.GetAverageSquadMoraleChange();
        var (trend, colour) = change switch
        {
            > 0 => ("arrow-solid-up", Palette.Good),
            < 0 => ("arrow-solid-down", Palette.Bad),
            _ => ("arrow-solid-level", Palette.InkFaint),
        };
        var mood = PlayerInfoEntry.MoodIcon(Utils.GetMoraleState(morale), 20);
        return new Row(gap: 5) { mood, new Text(Utils.GetMoraleString(morale), Font.Bold15, mood.Tint), new Icon(trend, 14, colour) };
    }

    public static Column Gauge(Phrase caption, float value, Color? colour = null) => new(gap: 4)
    {
        new Row(gap: 6) { new Label(caption).Grow(), new Text($"{MathF.Ceiling(value):0}", Font.Bold15) }, new Bar(value / 100, colour ?? PlayerInfoEntry.BarColour(value / 100)),
    };

    private static IEnumerable<Element> Fixture(Fixture fixture, Club club)
    {
        var isHome = fixture._homeTeam == club;
        var opponent = (isHome ? fixture._awayTeam : fixture._homeTeam)?._clubName ?? "";
        var name = new Text(Font.Text15) { opponent };
        if (fixture._fixtureType != FixtureType.League) name.Add(" " + CompetitionManager.GetCompetitionName(fixture._compID), null, Palette.InkSoft);
        Element outcome = fixture._played
            ? new ScoreText(fixture, Font.Bold15, TextAlign.Right)
            : new Label(isHome ? "UI_HomeShort" : "UI_AwayShort", align: TextAlign.Right);
        return [new Text(Locale.ShortDate(fixture._matchDate), Font.Bold15), name, outcome];
    }
}
