namespace Pitchvane.Game;

/// <summary>The side sits on its bench and looks at the user: who plays how, and who is tired.</summary>
internal sealed class SquadStrip : Row
{
    private static readonly Color seat = Color.Hex(0x16382C);

    public SquadStrip(MatchSquad side, bool atHome)
        : base(gap: 2, padding: Ui.IsUpright ? 0 : (0, 24), align: Align.Stretch, fill: Theme.Night.Ground)
    {
        var size = Math.Min(TodaysMatchPanel.IsLow ? 92 : 136, (Ui.Size.X - (Ui.IsUpright ? 0 : 48)) / MatchSquad.Slots - 2);
        Add(side._activePlayers.OfType<Player>().Select(x => Man(x, atHome, size)));
    }

    private static Column Man(Player player, bool atHome, float size)
    {
        var rating = SquadController.GetPlayerMatchPoints(player);
        var isSmall = size < 100;
        var face = new Portrait(size - 8);
        face.Avatar.Show(Person.Of(player) with { Outfit = MatchKits.Of(player, atHome) });
        var name = new Text(player.GetSurname(), isSmall ? Font.Bold12 : Font.Bold15) { IsName = true, Grow = 1 };
        var mark = new Text(Locale.Decimal(rating), isSmall ? Font.Head15 : Font.Head20,
            PlayerInfoEntry.BarColour(rating / 10, Theme.Night));
        var condition = PlayerInfoEntry.ConditionBar(player.Condition, 5);
        return new Column(grow: 1)
        {
            new Layers(height: size + 6, fill: seat)
            {
                face.Centred(Length.Part(0.5f), Length.Part(0.5f)).Margin(new Sides(Top: 6)),
                new Text($"{ShirtNumbers.Of(player)}", Font.Head20, Theme.Night.FieldEdge).At(left: 10, top: 6),
                player.IsInjured()
                    ? new Icon("injured", isSmall ? 18 : 24, Theme.Night.Bad).Tip(Texts.Get("UI_Injured")).At(top: 8, right: 8)
                    : null,
            }.Clip(),
            new Column(gap: 5, padding: (7, isSmall ? 5 : 10), fill: Theme.Night.SheetAlt)
            {
                isSmall ? [name, new Row(gap: 4) { condition.Grow(), mark }] : new Element[] { new Row(gap: 4) { name, mark }, condition },
            },
        }.With(x => x.Basis = 0);
    }
}
