namespace Pitchvane.Game;

/// <summary>From the least that can be said to all there is: the fee, what was refused, and what he is worth.</summary>
internal sealed class FeeScale : Element
{
    private const float lineAt = 38, labelWidth = 84;

    private readonly PlayerBidTalks talks;

    public FeeScale(PlayerBidTalks talks) => (this.talks, Height) = (talks, 84);

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(new(0, lineAt, box.Width, 8), Colours.Track, 4);
        var now = PlaceOf(talks.Fee, box);
        canvas.Fill(new(0, lineAt, now, 8), Palette.Ink, 4);
        Mark(canvas, box, talks.Player.GetGenericPlayerValuation(), Palette.Ink);
        Write(canvas, box, PlaceOf(talks.Player.GetGenericPlayerValuation(), box), Texts.Get("UI_ValueColumn"), Palette.Ink, top: 4);
        ShowRefused(canvas, box);
        canvas.Disc(new(now, lineAt + 4), 12, Palette.Sheet);
        canvas.Ring(new(now, lineAt + 4), 12, Palette.Ink, 3);
    }

    /// <summary>Below the line, as far as there is room: what was refused last, then before, and how far the line goes.</summary>
    private void ShowRefused(Canvas canvas, Rect box)
    {
        List<float> written = [];
        foreach (var refused in talks.Refused.AsEnumerable().Reverse())
        {
            Mark(canvas, box, refused, Palette.Bad);
            Tell(refused, Palette.Bad);
        }
        Tell(talks.Lowest, Colours.Soft);
        Tell(talks.Highest, Colours.Soft);

        void Tell(int fee, Color color)
        {
            var x = Math.Clamp(PlaceOf(fee, box), labelWidth / 2, box.Width - labelWidth / 2);
            if (written.Exists(other => Math.Abs(other - x) < labelWidth)) return;
            written.Add(x);
            Write(canvas, box, x, Utils.GetFormattedCurrency(fee), color, top: 58);
        }
    }

    /// <summary>Fees grow by parts, not by pounds.</summary>
    private float PlaceOf(int fee, Rect box)
    {
        double low = Math.Max(talks.Lowest, 1), high = Math.Max(talks.Highest, low + 1);
        return (float)(Math.Clamp(Math.Log(Math.Max(fee, 1) / low) / Math.Log(high / low), 0, 1) * box.Width);
    }

    private void Mark(Canvas canvas, Rect box, int fee, Color color)
    {
        var x = PlaceOf(fee, box);
        canvas.Line(x, lineAt - 12, x, lineAt + 8, color, 2);
    }

    private static void Write(Canvas canvas, Rect box, float x, string words, Color color, float top) =>
        canvas.Write(words, new(Math.Clamp(x - labelWidth / 2, 0, box.Width - labelWidth), top, labelWidth, 18),
            Font.Bold12, color, TextAlign.Centre);
}
