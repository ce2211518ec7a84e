namespace Pitchvane.Game;

public sealed partial class PlayerInfo_Panel
{
    private const float threeColumnsFrom = 1400;

    private bool hadRoom;
    private Layers figure = null!;
    private Row head = null!, actions = null!;
    private ScrollArea facts = null!;

    private static bool HasRoom => Ui.Size.X >= threeColumnsFrom;

    protected override void ActivePanelUpdate()
    {
        if (hadRoom != HasRoom) RefreshPanelInfo();
    }

    protected override Element Layout()
    {
        var sheet = new Column(grow: 1, fill: Palette.Sheet)
        {
            (head = new Row(gap: 24, padding: (0, 24), height: 64)),
            (facts = new ScrollArea(padding: new Sides(24, 16, 24, 24))),
            (actions = new Row(gap: 12, padding: (16, 24), wraps: true, fill: Palette.SheetAlt)),
        };
        figure = Ui.IsUpright
            ? new Layers(height: Math.Min(440, Ui.Size.Y * 0.53f))
            : new Layers(width: Length.Part(0.31f)).Least(width: 400);
        return Ui.IsUpright ? new Column { figure, sheet } : new Row(align: Align.Stretch) { figure, sheet };
    }

    protected override void Fill()
    {
        if (_player is not { } player) return;
        figure.Replace([new PlayerFigure(player, GoToLastPanel, RefreshPanelInfo)]);
        head.Replace(Head(player));
        var scouted = player.PlayerScouted();
        Element?[] ability = [Section("UI_ViewAbility", Ability(player)), Section("UI_Positions", Positions(player))];
        Element?[] shape = [Section("UI_ViewCondition", Condition(player)), Section("UI_Form", Form(player, scouted)),
            Section("UI_ViewSeason", Season(player, scouted))];
        Element?[] terms = [Section("UI_Contract", Contract(player, scouted)), Section("UI_ViewCharacter", Character(player))];
        Element?[] talk = [Section("UI_WhatTheySay", Remarks(player)),
            player.CanSeePotential() ? Section("UI_FullyGrown", Potential(player)) : null];
        hadRoom = HasRoom;
        var about = scouted ? terms.Concat(talk) : talk.Concat(terms); // of a stranger the scout has more to say than the papers
        var sides = hadRoom ? [ability, shape, about]
            : scouted ? new[] { ability.Concat(talk), shape.Concat(terms) }
            : [ability.Concat(shape), about];
        facts.Replace(
        [
            new Grid([.. sides.Select(_ => Length.Rest)], gap: 28, align: Align.Start) { sides.Select(x => new Column(gap: 26) { x }) },
        ]);
        actions.Replace(Actions(player));
        actions.Visible = actions.Children.Count > 0;
    }

    private static IEnumerable<Element?> Head(Player player)
    {
        if (MyClub is { } club)
        {
            yield return Left(new Purse(club), Pocket.Wages);
            yield return Left(new Purse(club), Pocket.Fees);
        }
        yield return new Spacer();
        var face = new Portrait(44) { Background = Palette.Paper, Corner = 4, Clips = true };
        face.Avatar.Show(Person.OfAgent(Utils.GetAgent(player)));
        yield return new Row(gap: 10)
        {
            new Label("Agent").Soft(), new Text(Utils.GetAgentName(player, dodgyAgent: false), Font.Bold15), face,
        };
    }

    private static Text Left(Purse purse, Pocket pocket) =>
        new(Font.Text15) { $"{Purse.NameOf(pocket)} ", { Utils.GetFormattedCurrency(purse[pocket]), Font.Bold15 } };

    private static Column Section(Phrase heading, IEnumerable<Element?> content) => new()
    {
        new Label(heading, Font.Head22).Padding(new Sides(Bottom: 8)), new Line(color: Palette.Ink).Least(height: 2), content,
    };

    private static Row Fact(Phrase caption, Element value) => new(gap: 8, height: 37) { new Label(caption).Soft(), new Spacer(), value };

    private static IEnumerable<Element> Fact(Phrase caption, string value, Color? color = null) =>
        [Fact(caption, new Text(value, Font.Bold15, color, TextAlign.Right, lines: 2)), new Line()];
}
