using static Pitchvane.Game.TeamSheet;

namespace Pitchvane.Game;

/// <summary>The bench at the edge of the turf, and behind it whoever has to watch.</summary>
public sealed partial class TeamSelection_Panel
{
    private const float barHeight = 26, scrollBar = 10;

    private static readonly Color wood = Color.Hex(0x173E30);

    private Row unpicked = null!;
    private Text benchCount = null!, unpickedCount = null!;

    private static float SeatHeight => PlayerSelectMarker.BenchFace + PlayerSelectMarker.BenchPlate;

    private static float BenchHeight => barHeight + SeatHeight + scrollBar;

    private Element Bench()
    {
        var substitutes = new Column
        {
            Bar("UI_Bench", benchCount = new Text(Font.Text14)),
            new Row(gap: 2) { Enumerable.Range(0, MatchSquad.Bench).Select(x => Zone(new(SelectionState.Substitute, x))) },
        };
        var others = new Column(grow: 1)
        {
            Bar("UI_NotPicked", unpickedCount = new Text(Font.Text14)),
            new ScrollArea(across: true, gap: 2, height: SeatHeight + scrollBar, grow: 0)
            {
                (unpicked = new Row(gap: 2)), sheet.Missing.Select(Absent),
            },
        }.With(x => x.Basis = 0);
        return Ui.IsUpright
            ? new Column(gap: 6, fill: wood) { substitutes, others.With(x => (x.Grow, x.Basis) = (0, Length.Auto)) }
            : new Row(gap: 8, align: Align.Stretch, height: BenchHeight, fill: wood) { substitutes, others };
    }

    /// <summary>The row ends with a free seat, for whoever is to be left out.</summary>
    private void ShowUnpicked()
    {
        while (unpicked.Children.Count > sheet.Unpicked.Count + 1)
        {
            markers.Remove(new(SelectionState.Unpicked, unpicked.Children.Count - 1));
            unpicked.Children[^1].Remove();
        }
        while (unpicked.Children.Count <= sheet.Unpicked.Count) unpicked.Add(Zone(new(SelectionState.Unpicked, unpicked.Children.Count)));
        benchCount.Value = Texts.Get("UI_BenchCount", sheet.Squad._reserves.Count, MatchSquad.Bench);
        unpickedCount.Value = $"{sheet.Unpicked.Count}";
    }

    /// <summary>Whoever cannot play sits at the end, and stays there.</summary>
    private static Column Absent(Player player) => new(width: PlayerSelectMarker.BenchWidth)
    {
        new Layers(height: PlayerSelectMarker.BenchFace)
        {
            PlayerInfoEntry.Face(player, PlayerSelectMarker.BenchFace - 4).With(x => x.Alpha = 0.5f)
                .Centred(Length.Part(0.5f), Length.Part(0.5f)),
        },
        new Column(padding: new Sides(6, 3, 5, 0), height: PlayerSelectMarker.BenchPlate, fill: plate)
        {
            new Text(player.GetSurname(), Font.Bold14, Theme.Night.Faint) { IsName = true },
            new Row(gap: 4, height: 16) { PlayerInfoEntry.Marks(player) },
        },
    };

    private static Row Bar(Phrase caption, Text count) =>
        new Row(gap: 10, padding: new Sides(10, 0, 10, 4), height: barHeight, fill: Palette.Club1)
        {
            new Label(caption, Font.Head17), count, new Element { Background = Palette.Club2, Height = 4 }.At(0, default, 0, 0),
        }.In(Theme.On(Palette.Club1));
}
