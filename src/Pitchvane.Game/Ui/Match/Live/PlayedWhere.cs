namespace Pitchvane.Game;

/// <summary>How much of the match is played in each third, as wide as its share; most of it in lime.</summary>
public sealed class PlayedWhere : Column
{
    private readonly Text[] parts = [.. Enumerable.Range(0, 3).Select(_ => new Text(Font.Bold14.Counting, align: TextAlign.Centre))];
    private (int, int, int) shown = (-1, -1, -1);

    public PlayedWhere() : base(gap: 4)
    {
        Tip = Texts.Get("UI_ShareOfPlay");
        Add(new Label("UI_WherePlayed", Font.Text14).Soft());
        Add(new Row(gap: 3, height: 26) { parts.Select(x => new Row(height: 26) { x.Grow() }.Corner(2)) });
    }

    public void Show(int left, int middle, int right)
    {
        if (shown == (left, middle, right)) return;
        shown = (left, middle, right);
        int[] shares = [left, middle, right];
        for (var i = 0; i < parts.Length; i++)
        {
            var isMost = shares[i] > 0 && shares[i] == shares.Max();
            (parts[i].Value, parts[i].Color) = (Locale.PerCent(shares[i]), isMost ? Palette.Ink : Color.White);
            var block = parts[i].Parent!;
            (block.Grow, block.Basis, block.MinWidth) = (Math.Max(1, shares[i]), 0, 40);
            block.Background = isMost ? Palette.Lime : Palette.Pitch;
        }
    }
}
