namespace Pitchvane.Game;

/// <summary>How one man's match went: his mark, what is left in his legs, and what he did. The best man's is a large one.</summary>
internal sealed class MarkPlate : Column
{
    public const float Tall = 54, BestTall = 68;

    private const float fullPlate = 92, fullBest = 160;
    private const int mostDeeds = 5, deedWidth = 19;

    private static readonly Color yellow = Color.Hex(0xF2C230);

    /// <param name="star">Of the whole match.</param>
    public MarkPlate(Player player, float width, bool isBest, bool star)
        : base(padding: isBest ? (6, 12) : (4, 7), width: width, height: isBest ? BestTall : Tall)
    {
        (Theme, Background, Corner) = (star ? Theme.On(Palette.Lime) : Theme.Paper, star ? Palette.Lime : Palette.Sheet, 3);
        var points = SquadController.GetPlayerMatchPoints(player);
        var isNarrow = width < (isBest ? fullBest : fullPlate);
        var deeds = Deeds(player).Reverse().Take(mostDeeds).ToList();
        var mark = new Text(Locale.Decimal(points), new Font(Face.Condensed, isNarrow ? 34 : 50, 50)) { Shrink = 0 };
        var words = new Label("UI_BestMan", Font.Bold14);
        words.Visible = star && words.PreferredWidth <= width - 30 - mark.PreferredWidth - deeds.Count * deedWidth;
        if (isBest)
            Add(new Row(gap: 6)
            {
                new Column(grow: 1)
                {
                    new Text(player.NameInSquad, Font.Head28) { IsName = true },
                    new Row(gap: 3, height: 18) { deeds, words },
                },
                mark,
            });
        else
            Add([
                new Text(player.NameInSquad, isNarrow ? Font.Head14.AsWritten : Font.Bold14) { IsName = true },
                new Row(gap: 5, height: 24)
                {
                    new Text(Locale.Decimal(points), Font.Head22.Counting, ManPlate.ColoursOf(points).Words) { Shrink = 0 },
                    PlayerInfoEntry.ConditionBar(player.Condition, 5).Grow().Tip(Locale.Entry("UI_Fitness", $"{player.Condition:0}")),
                    deeds.Take(isNarrow ? 1 : 2),
                },
            ]);
    }

    /// <summary>What counts most comes last.</summary>
    private static IEnumerable<Element> Deeds(Player player)
    {
        if (player._lastMatchStats is not { } stats) yield break;
        if (stats._endTime >= 0) yield return new Icon("sub-off", 16, Palette.Bad);
        else if (player.CameOnLastMatch) yield return new Icon("sub-on", 16, Palette.Good);
        if (player.IsInjured()) yield return new Icon("injured", 16, Palette.Bad).Tip(Texts.Get("UI_Injured"));
        if (stats._yellowCards == 1) yield return new Icon("card-filled", 16, yellow).Tip(Texts.Get("YellowCard"));
        if (stats._redCards == 1) yield return new Icon("card-filled", 16, Palette.Bad).Tip(Texts.Get("RedCard"));
        if (stats._assists > 0) yield return new Icon("assist", 16);
        for (var i = 0; i < stats._goals; i++) yield return new Icon("goal", 16);
    }
}
