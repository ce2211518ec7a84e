namespace Pitchvane.Game;

public sealed partial class PlayerInfo_Panel
{
    private const float figureShare = 0.3f, uprightFigure = 430, turnsOver = 0.2f, betweenCards = 0.08f;

    private TitleBand band = null!;
    private Layers figure = null!;
    private Row purse = null!, actions = null!;
    private ScrollArea facts = null!;

    private Player? shown;

    /// <summary>He was on show when nobody had scouted him yet.</summary>
    private Player? unknown;

    /// <summary>A low window, or an upright one where he takes the upper third.</summary>
    private static bool IsTight => Ui.IsUpright || Ui.IsLow;

    protected override Element Layout()
    {
        figure = Ui.IsUpright ? new Layers(height: uprightFigure) : new Layers(width: Length.Part(figureShare));
        var sheet = new Column(grow: 1)
        {
            (facts = new ScrollArea()),
            (actions = new Row(gap: 12, padding: (IsTight ? 10 : 14, 24), wraps: true, fill: Palette.Paper)),
        };
        return new Column(fill: Palette.Sheet)
        {
            (band = new TitleBand("UI_Squad", GoToLastPanel, actions: [purse = new Row(gap: 24)])),
            Ui.IsUpright
                ? new Column(grow: 1) { figure, sheet }
                : new Row(align: Align.Stretch, grow: 1) { figure, sheet },
        };
    }

    protected override void Fill()
    {
        if (_player is not { } player) return;
        var isKnown = player.PlayerScouted();
        band.Title = MyClub is null ? "UI_Player" : player._currentClub == MyClub || player.IsScholar ? "UI_Squad" : "UI_Market";
        band.Note.Value = isKnown ? SquadNews.Worry(player)
            : MyClub is null ? "" : Texts.Get("UI_NobodyWatchedHim", player.GetSurname());
        purse.Replace(Purses().Append(Agent(player)));
        figure.Replace([new PlayerFigure(player, RefreshPanelInfo)]);
        facts.Replace([Floodlit(player), isKnown ? Known(player) : Unknown(player)]);
        if (player != shown) facts.Position = 0; // whoever is new is looked at from the top
        shown = player;
        if (isKnown && player == unknown) TurnOver(facts.Children[1].Children.OfType<Grid>().SelectMany(x => x.Children));
        unknown = isKnown ? null : player;
        actions.Replace(Actions(player));
        foreach (var button in actions.Children.OfType<Button>())
            if (Ui.IsUpright && button.Style == ButtonStyle.Main) button.Width = Length.Part(1);
            else button.Shrink = 0;
        actions.Visible = actions.Children.Count > 0;
    }

    private static IEnumerable<Element> Purses() => MyClub is not { } club ? [] : new[] { Pocket.Wages, Pocket.Fees }.Select(x => new Column
    {
        new Label(Purse.NameOf(x), Font.Text12), new Text(Money(new Purse(club)[x]), Font.Bold17),
    });

    private static Row Agent(Player player)
    {
        var face = new Portrait(48) { Background = Palette.Paper, Corner = 4, Clips = true };
        face.Avatar.Show(Person.OfAgent(Utils.GetAgent(player)));
        return new Row(gap: 10)
        {
            new Column(align: Align.End)
            {
                new Label("Agent", Font.Text12), new Text(Utils.GetAgentName(player, dodgyAgent: false), Font.Bold17),
            },
            face,
        };
    }

    /// <summary>How good he is, and where.</summary>
    private Row Floodlit(Player player) => new Row(align: Align.Stretch, fill: Palette.PitchDeep)
    {
        new Layers(width: Length.Part(Ui.IsUpright ? 0.55f : 0.58f))
        {
            new PlayerPitch(player),
            Retraining.CanBeAsked(player)
                ? new Button("UI_Retrain", GetPotentialPositions_Pressed, ButtonStyle.Strong, size: ButtonSize.Small)
                    .At(left: 12, top: 12) // above the stand, where no place is marked
                : null,
        },
        new Column(padding: new Sides(20, 14, 24, 14), grow: 1) { Ability(player) },
    }.In(Theme.Night).Least(height: IsTight ? 288 : 344);

    private Column Known(Player player) => new(gap: 16, padding: (16, 24), grow: 1)
    {
        new Grid(Ui.IsUpright ? [Length.Rest, Length.Rest] : [Length.Share(1.25f), Length.Rest, Length.Share(0.85f)], gap: 28, rowGap: 20,
            align: Align.Start)
        {
            Section("UI_HowHeIs", Condition(player)).Cells(Ui.IsUpright ? 2 : 1), Section("UI_ViewSeason", Season(player)),
            Section("UI_WhatHeCosts", Contract(player)),
        },
        new Line(),
        new Grid(Ui.IsUpright ? [Length.Rest] : [Length.Share(1.25f), Length.Rest, Length.Share(0.85f)], gap: 28, rowGap: 16,
            align: Align.Start)
        {
            Character(player), Remarks(player),
        },
    };

    /// <summary>What the scout has found out turns over like cards, one after the other.</summary>
    private static void TurnOver(IEnumerable<Element> cards)
    {
        foreach (var (i, card) in cards.Index())
        {
            card.Scale = new(1, 0);
            Countdown.Start(i * betweenCards, () => Motion.Start(turnsOver, x => card.Scale = new(1, x)));
        }
    }

    private static Column Section(Phrase heading, IEnumerable<Element?> content) => new()
    {
        new Label(heading, Font.Head22).Padding(new Sides(Bottom: 8)), content,
    };
}
