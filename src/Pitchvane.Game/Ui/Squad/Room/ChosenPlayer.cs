namespace Pitchvane.Game;

/// <summary>
/// Whoever the pointer rests on, large beside the squad: before his own shirt, with how he is and what he has done. In small windows
/// there is room for his head, what is said about him, and the way to his page.
/// </summary>
public sealed class ChosenPlayer : Element
{
    public const float ColumnWidth = 400, CornerWidth = 300, FootHeight = 164;

    private const float figureHeight = 376, figureInFoot = 156;

    private readonly LargeFigure figure = new();
    private readonly Column details = new(grow: 1);
    private readonly Action<Player> open;

    public ChosenPlayer(Action<Player> open)
    {
        (this.open, Background, Clips) = (open, Palette.Sheet, true);
        Flow = Ui.IsUpright ? Flow.Row : Flow.Column;
        if (Ui.IsUpright) figure.Width = figureInFoot;
        Add(figure);
        Add(details);
    }

    /// <summary>There is no room for all about him.</summary>
    public bool IsBrief { get; set; } = Ui.IsUpright;

    public void Show(Player player)
    {
        figure.Show(player);
        Say(IsBrief ? Brief(player) : Everything(player));
    }

    /// <summary>Who runs the team in the list, as long as nobody of it is chosen.</summary>
    public void Show(Staff member, SquadSummary squad)
    {
        figure.Show(member);
        Say(
        [
            new Row(gap: 8)
            {
                new Text(member._name, Font.Head38) { IsName = true, Grow = 1 }, new RatingColour(member.GetRating(), Font.Head28, 48, 40),
            },
            new Text(Utils.GetRoleString(member)).Soft(),
            new Text(string.Join(" · ", Utils.GetPersonalityString(member._personality),
                Utils.GetFormationString(member._preferredFormation),
                Utils.GetPlayingStyleString(member.GetPreferredPlaystyle(withoutIntervention: true))), Font.Text17, lines: 2)
                .Margin(new Sides(Top: 12, Bottom: 16)),
            IsBrief ? null : SquadCard.People(squad),
        ]);
    }

    private void Say(IEnumerable<Element?> words)
    {
        var isLow = Ui.IsLow;
        if (!Ui.IsUpright && isLow) (figure.Grow, details.Grow) = (1, 0); // the words take what they need, and he what they leave
        else if (!Ui.IsUpright) figure.Height = figureHeight;
        details.Padding = isLow || IsBrief ? new(16, 10, 16, 14) : new(24, 18, 24, 20);
        details.Replace(words);
    }

    private Button Profile(Player player) => new("ViewProfile", () => open(player), ButtonStyle.Strong, "profile");

    private IEnumerable<Element?> Brief(Player player) =>
    [
        new Row(gap: 8)
        {
            new Text(player.GetSurname(), Font.Head34) { IsName = true, Grow = 1 }, PlayerInfoEntry.PositionPlate(player._position),
            PlayerInfoEntry.Flag(player._countryID, 22), new RatingColour(player.GetRoundedOverallRating(), Font.Head22, 40, 32),
        },
        new Text(SquadNews.Of(player), Font.Text17, lines: 2).Margin(new Sides(Top: 4, Bottom: 8)),
        new Spacer(), Profile(player),
    ];

    private IEnumerable<Element?> Everything(Player player)
    {
        var (season, isKnown) = (player._seasonStats, player.PlayerScouted());
        return
        [
            new Row(gap: 12)
            {
                new Text(player.GetSurname(), Font.Head38) { IsName = true, Grow = 1 },
                new RatingColour(player.GetRoundedOverallRating(), Font.Head28, 48, 40),
            },
            new Row(gap: 8)
            {
                PlayerInfoEntry.PositionPlate(player._position), PlayerInfoEntry.Flag(player._countryID, 22),
                new Text($"{Utils.GetCountryString(player._countryID)}, {player.GetAge()}"),
            }.Margin(new Sides(Top: 8)),
            new Column(padding: new Sides(Top: 12, Bottom: 8)) { new Text(SquadNews.Of(player), Font.Text20, lines: 3) }.Least(height: 76),
            Gauge("UI_Fitness", player._fitness), Gauge("UI_Sharpness", player._matchSharpness), Gauge("UI_Mood", player._morale),
            new Line(new Sides(Top: 12, Bottom: 12)),
            new Row(gap: 8, align: Align.Start)
            {
                Figure("UI_Games", $"{season._matchesPlayed}"), Figure("UI_GoalsColumn", $"{season._leagueGoals + season._nlGoals}"),
                Figure("Assists", $"{season._assists}"), Figure("UI_AverageLong", player.GetAverageMatchRatingString()),
            },
            new Row(gap: 6, height: 40)
            {
                new Label("UI_LastThree").Grow(), isKnown ? FormPlate.Of(player, 44, 26) : [new Blank(144)],
            }.Shown(season._matchesPlayed > 0),
            new Spacer(),
            new Row(gap: 12, justify: Justify.End)
            {
                new Column(grow: 1)
                {
                    new Text(Texts.Get("WageAmount", Money(player._wage)), Font.Text14, lines: 2).Soft(),
                    new Text(Texts.Get("ExpiryShort", Locale.MonthAndYearWithinSentence(player._contractEndDate)), Font.Text14).Soft(),
                }.Shown(isKnown && player._contractEnd > 0),
                Profile(player),
            },
        ];

        Column Figure(Phrase caption, string value) => new(grow: 1)
        {
            Blank.Or(isKnown, () => new Text(value, Font.Head38), 40, 40), new Label(caption, Font.Text14, lines: 2).Soft(),
        };
    }

    /// <summary>It runs on from where it stood for the man before him.</summary>
    private static Grid Gauge(Phrase caption, float value) => new([84, Length.Rest, 32], align: Align.Centre, height: 28)
    {
        new Label(caption), PlayerInfoEntry.ConditionBar(value, 8).Since($"chosen {caption.Key}"),
        new Text($"{(int)value}", Font.Head17, align: TextAlign.Right),
    };
}
