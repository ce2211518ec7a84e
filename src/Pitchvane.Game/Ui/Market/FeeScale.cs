using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// From the least that can be said to all there is: the fee, what he is worth, and what was refused, each with the face that the
/// other manager made. One reads between two faces how far he still is, and pulls the bead there.
/// </summary>
internal sealed class FeeScale : BeadLine
{
    private const float lineAt = 108, labelWidth = 92, smallFace = 52, largeFace = 76;

    private static readonly Dictionary<Mood, Color> grounds = new()
    {
        [Mood.Angry] = Color.Hex(0xE3B4A2),
        [Mood.Worried] = Color.Hex(0xDCE0D8),
        [Mood.Content] = Color.Hex(0xEBD9A4),
        [Mood.Neutral] = Color.Hex(0xF0E9DA),
        [Mood.Proud] = Color.Hex(0xEBD9A4),
        [Mood.Overjoyed] = Color.Hex(0xF0C860),
    };

    private readonly PlayerBidTalks talks;
    private readonly Person he;
    private readonly Action<int> pulled;

    /// <param name="pulled">To a fee, to the pound.</param>
    public FeeScale(PlayerBidTalks talks, Person he, Action<int> pulled) =>
        (this.talks, this.he, this.pulled, Height, Grow) = (talks, he, pulled, 160, 1);

    protected override float Bleed => 20;

    protected override void Dragged(Vector2 point) => pulled(FeeAt(point.X));

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(new(0, lineAt, box.Width, 8), Colours.Track, 4);
        var now = PlaceOf(talks.Fee, box);
        canvas.Fill(new(0, lineAt, now, 8), Palette.Ink, 4);
        var worth = PlaceOf(talks.Player.GetGenericPlayerValuation(), box);
        canvas.Fill(new(worth - 1, lineAt - 14, 2, 22), Palette.Ink);
        List<float> faces = [now];
        ShowRefused(canvas, box, faces);
        if (faces.TrueForAll(x => Math.Abs(worth - x) > (labelWidth + largeFace) / 2))
            Write(canvas, box, worth, Texts.Get("UI_ValueColumn"), Palette.Ink, top: lineAt - 34);
        Pin(canvas, box, now, talks.Mood, largeFace);
        if (!IsActive) return;
        PaintHold(canvas, new(now, lineAt + 4), 20);
        canvas.Disc(new(now, lineAt + 4), 14, Palette.Sheet);
        canvas.Ring(new(now, lineAt + 4), 12, Palette.Ink, 4);
    }

    /// <summary>As far as there is room: what was refused last, then before, and how far the line goes.</summary>
    private void ShowRefused(Canvas canvas, Rect box, List<float> faces)
    {
        List<float> written = [];
        foreach (var (fee, mood) in talks.Refused.AsEnumerable().Reverse())
        {
            var x = PlaceOf(fee, box);
            canvas.Fill(new(x - 1, lineAt - 8, 2, 16), Palette.Bad);
            if (faces.TrueForAll(other => Math.Abs(other - x) > (largeFace + smallFace) / 2))
            {
                faces.Add(x);
                Pin(canvas, box, x, mood, smallFace);
            }
            Tell(fee, Palette.Bad);
        }
        Tell(talks.Lowest, Colours.Soft);
        Tell(talks.Highest, Colours.Soft);

        void Tell(int fee, Color color)
        {
            var x = Math.Clamp(PlaceOf(fee, box), labelWidth / 2, box.Width - labelWidth / 2);
            if (written.Exists(other => Math.Abs(other - x) < labelWidth)) return;
            written.Add(x);
            Write(canvas, box, x, Money(fee), color, top: lineAt + 26);
        }
    }

    private void Pin(Canvas canvas, Rect box, float x, Mood mood, float size)
    {
        var place = new Rect(Math.Clamp(x - size / 2, 0, box.Width - size), lineAt - 10 - size, size, size);
        canvas.Fill(place, grounds.GetValueOrDefault(mood, Palette.SheetAlt), 4);
        canvas.Save();
        canvas.Clip(place, 4);
        var face = size * 1.2f; // his shoulders need not be seen
        canvas.Draw(FaceCache.Get(he with { Mood = mood }, Expression.Calm, face), new Rect(place.X - size * 0.1f, place.Y, face, face));
        canvas.Restore();
    }

    /// <summary>Fees grow by parts, not by pounds.</summary>
    private float PlaceOf(int fee, Rect box) =>
        (float)(Math.Clamp(Math.Log(Math.Max(fee, 1) / Low) / Math.Log(High / Low), 0, 1) * box.Width);

    private int FeeAt(float x) => (int)Math.Min(Low * Math.Pow(High / Low, Math.Clamp(x / Bounds.Width, 0, 1)), int.MaxValue);

    private double Low => Math.Max(talks.Lowest, 1);

    private double High => Math.Max(talks.Highest, Low + 1);

    private static void Write(Canvas canvas, Rect box, float x, string words, Color color, float top) =>
        canvas.Write(words, new(Math.Clamp(x - labelWidth / 2, 0, box.Width - labelWidth), top, labelWidth, 18),
            Font.Bold14, color, TextAlign.Centre);
}
