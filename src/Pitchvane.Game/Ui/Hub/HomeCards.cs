namespace Pitchvane.Game;

/// <summary>What lies below the ground at home: the squad and the money, each from the figures of the day.</summary>
internal static partial class HomeCards
{
    private const int wideFaces = 5, uprightFaces = 4;

    public static Tile WayTo(Phrase room, Action go) =>
        new(go, gap: 4, padding: (4, 0)) { new Label(room, Font.Bold14).Soft(), new Icon("chevron-right", 14) };

    /// <summary>The best of them, whoever is missing, and how fresh all are.</summary>
    public static Column Squad(Club club)
    {
        var squad = club._squadController;
        var faces = Ui.IsUpright ? uprightFaces : wideFaces;
        var scorers = club._currentLeague is { IsBetweenSeasons: true }
            ? LastSeason.FindScorers(squad._allPlayers, faces) : [];
        var column = new Column(gap: 10)
        {
            scorers.Count < faces ? Heading("UI_Squad", Mood(squad))
                : Heading("UI_GoalsColumn", new Label("UI_LastSeason", Font.Text14).Soft(), Mood(squad)),
            new Row(justify: Justify.Between, align: Align.Start)
            {
                scorers.Count < faces
                    ? squad._allPlayers.OrderByDescending(x => x.GetRoundedOverallRating()).Take(faces)
                        .Select(x => Face(x, new RatingColour(x.GetRoundedOverallRating(), Font.Head15, 28, 20)))
                    : scorers.Select(x => Face(x, new Text($"{x._goalsLastSeason}", Font.Head20.AsWritten))),
            },
        };
        if (!Ui.IsLow && !Ui.IsUpright) column.Add(new Text(Missing(squad), Font.Text15) { IsName = true });
        column.Add(new Row(gap: 24)
        {
            Gauge("UI_Fitness", squad.GetSquadFitness(), since: "squad fitness").Grow(),
            Gauge("UI_Sharpness", squad.GetAverageSquadSharpness(), since: "squad sharpness").Grow(),
        });
        return column;
    }

    public static Column Purse(Club club)
    {
        var money = club._financeController;
        var (change, purse) = (money._balance - money.GetSeasonsOpeningBalance(), new Purse(club));
        var health = Palette.Legible(money.GetFinancialHealthStringColour(), Palette.Paper);
        return new Column
        {
            Heading("UI_Money", new Tile(() => Destinations.Go(new Way(Destination.Finances)), gap: 4, padding: (4, 0))
                { new Text(money.GetFinancialHealthString() ?? "", Font.Bold14, health), new Icon("chevron-right", 14, health) }),
            Balance(money, Font.Head38),
            Outlook(purse, change).Margin(new Sides(Bottom: 8)),
            Entry(purse, Pocket.Fees), Entry(purse, Pocket.Wages), Ui.IsLow && !Ui.IsUpright ? null : Entry(purse, Pocket.Promised),
        };
    }

    /// <summary>By how much the season has changed the balance so far, unless it will end badly.</summary>
    private static Element Outlook(Purse purse, int change) => purse.GetShortfall() is var (missing, sum)
        ? Facts.Line(missing, Money(sum), Palette.Bad)
        : new Text(Say(change switch { > 0 => "UI_UpThisSeason", < 0 => "UI_DownThisSeason", _ => "UI_InTheBank" }, Math.Abs(change)))
        { IsName = true, IsSoft = true };

    /// <summary>Only what is in the bank, and whether that is well.</summary>
    public static Tile BriefMoney(Club club)
    {
        var money = club._financeController;
        return new Tile(() => Destinations.Go(new Way(Destination.Finances)))
        {
            new Column
            {
                Balance(money, Font.Head28),
                new Row(gap: 4)
                {
                    new Text($"{Texts.Get("UI_InTheBank")} · {money.GetFinancialHealthString()}", Font.Text14).Soft(),
                    new Icon("chevron-right", 14, Palette.InkSoft),
                },
            },
        };
    }

    private static Figure Balance(FinanceController money, Font font) =>
        new Figure(money._balance, x => Money((int)x), font.AsWritten, money._balance < 0 ? Palette.Bad : null)
            .Since("balance");

    private static Row Heading(Phrase heading, params IEnumerable<Element?> ways) =>
        new(gap: 12, height: 26) { new Label(heading, Font.Head22).Grow(), ways };

    private static Tile Face(Player player, Element figure) => new(() => Destinations.Go(new Way(Destination.Player, Player: player)))
    {
        new Column(gap: 4, align: Align.Centre, width: Ui.IsLow ? 56 : 66)
        {
            PlayerInfoEntry.Face(player, Ui.IsLow ? 52 : 60).Fill(FaceGround).Corner(4).Clip(),
            new Text(player.GetSurname(), Font.Bold14, align: TextAlign.Centre) { IsName = true }.Most(width: Ui.IsLow ? 56 : 66),
            figure,
        },
    };

    private static Tile Mood(SquadController squad)
    {
        var morale = squad.GetAverageSquadMorale();
        var mood = PlayerInfoEntry.MoodIcon(Utils.GetMoraleState(morale), 18);
        var trend = squad.GetAverageSquadMoraleChange() switch
        {
            > 0 => new Icon("arrow-solid-up", 12, Palette.Good),
            < 0 => new Icon("arrow-solid-down", 12, Palette.Bad),
            _ => new Icon("arrow-solid-level", 12, Palette.InkFaint),
        };
        return new Tile(() => Destinations.Go(new Way(Destination.Squad)), gap: 5, padding: (4, 0))
        {
            mood, new Text(Utils.GetMoraleString(morale), Font.Bold14), trend,
            new Icon("chevron-right", 14, Palette.InkSoft),
        };
    }

    /// <summary>Who can't play because he is hurt.</summary>
    private static string Missing(SquadController squad)
    {
        var players = squad.GetInjuredPlayers();
        var hurt = players.OrderByDescending(x => x._overall).Select(x => x.GetNameAmong(players)).ToList();
        return hurt switch
        {
            [] => Texts.Get("UI_NobodyHurt"),
            [var only] => Texts.Get("UI_OneHurt", only),
            [var one, var other] => Texts.Get("UI_TwoHurt", one, other),
            [var first, ..] => Texts.Get("UI_ManyHurt", first, hurt.Count - 1),
        };
    }

    private static Row Entry(Purse purse, Pocket pocket) => new(height: 34)
    {
        Facts.Line(purse, pocket).Grow(), new Line(color: Palette.Rule).At(0, 0, 0),
    };

    private static string Say(Phrase key, int amount) => Texts.Get(key, Money(amount));
}
