namespace Pitchvane.Game;

/// <summary>From the least that can be said to all there is: the fee, what was refused, and what he is worth.</summary>
internal sealed class FeeScale : Element
{
    private const float lineAt = 38;

    private readonly PlayerBidTalks talks;

    public FeeScale(PlayerBidTalks talks) => (this.talks, Height) = (talks, 84);

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(new(0, lineAt, box.Width, 8), Colours.Track, 4);
        var now = PlaceOf(talks.Fee, box);
        canvas.Fill(new(0, lineAt, now, 8), Palette.Ink, 4);
        Mark(canvas, box, talks.Player.GetGenericPlayerValuation(), Texts.Get("UI_ValueColumn"), Palette.Ink, above: true);
        foreach (var refused in talks.Refused) Mark(canvas, box, refused, Utils.GetFormattedCurrency(refused), Palette.Bad, above: false);
        canvas.Disc(new(now, lineAt + 4), 12, Palette.Sheet);
        canvas.Ring(new(now, lineAt + 4), 12, Palette.Ink, 3);
        canvas.Write(Utils.GetFormattedCurrency(talks.Lowest), new(0, 58, 200, 18), Font.Text14, Colours.Soft);
        canvas.Write(Utils.GetFormattedCurrency(talks.Highest), new(box.Width - 200, 58, 200, 18), Font.Text14, Colours.Soft, TextAlign.Right);
    }

    /// <summary>Fees grow by parts, not by pounds.</summary>
    private float PlaceOf(int fee, Rect box)
    {
        double low = Math.Max(talks.Lowest, 1), high = Math.Max(talks.Highest, low + 1);
        return (float)(Math.Clamp(Math.Log(Math.Max(fee, 1) / low) / Math.Log(high / low), 0, 1) * box.Width);
    }

    private void Mark(Canvas canvas, Rect box, int fee, string words, Color color, bool above)
    {
        var x = PlaceOf(fee, box);
        canvas.Line(x, lineAt - 12, x, lineAt + 8, color, 2);
        var left = Math.Clamp(x - 60, 0, box.Width - 120);
        canvas.Write(words, new(left, above ? 4 : 58, 120, 18), Font.Bold12, color, TextAlign.Centre);
    }
}
