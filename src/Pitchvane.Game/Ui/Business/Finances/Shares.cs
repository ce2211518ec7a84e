namespace Pitchvane.Game;

/// <summary>One amount in its parts, side by side. What they leave of the whole stays empty.</summary>
internal sealed class Shares : Element
{
    private readonly long whole;
    private readonly (int Amount, Color Colour)[] parts;

    public Shares(long whole, params (int Amount, Color Colour)[] parts)
    {
        this.parts = parts;
        this.whole = Math.Max(1, Math.Max(whole, parts.Sum(x => (long)Math.Max(0, x.Amount))));
        Height = 16;
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Save();
        canvas.Clip(box, 2);
        canvas.Fill(box, Colours.Track);
        var x = 0f;
        foreach (var (amount, colour) in parts)
        {
            if (amount <= 0) continue;
            var width = box.Width * amount / whole;
            canvas.Fill(new(x, 0, Math.Max(1, width - 2), box.Height), colour);
            x += width;
        }
        canvas.Restore();
    }
}
