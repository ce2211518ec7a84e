namespace Pitchvane.Game;

/// <summary>One number of a flap board. It is cut in the middle: the new upper half waits behind, the old one falls forward.</summary>
public static class FlapNumber
{
    private static readonly Color axis = Color.Hex(0x06120D);

    /// <param name="part">How far it has turned.</param>
    public static void Paint(Canvas canvas, Rect place, string from, string to, float part, Color ground, Color ink)
    {
        var font = Font.Head66.Counting with { Size = place.Height * 0.97f, LineHeight = place.Height };
        canvas.Fill(new(place.X + 3, place.Centre.Y - 4, place.Width - 6, 8), axis);
        Half(part > 0 ? to : from, isUpper: true, 1, part is > 0 and < 0.5f ? 0.3f : 0);
        Half(part < 1 ? from : to, isUpper: false, 1, part is > 0.5f and < 1 ? 0.3f : 0);
        if (part is > 0 and < 0.5f) Half(from, isUpper: true, MathF.Cos(part * MathF.PI), 0.25f * part);
        else if (part is >= 0.5f and < 1) Half(to, isUpper: false, -MathF.Cos(part * MathF.PI), 0.2f * (1 - part));

        void Half(string number, bool isUpper, float height, float shade)
        {
            canvas.Save();
            canvas.Move(place.Centre.X, place.Centre.Y);
            canvas.Scale(1, height);
            var whole = new Rect(-place.Width / 2, -place.Height / 2, place.Width, place.Height);
            canvas.Clip(isUpper ? whole with { Height = whole.Height / 2 - 1 } : whole with { Y = 1, Height = whole.Height / 2 });
            canvas.Fill(whole, ground, place.Width * 0.03f);
            canvas.Write(number, whole, font, ink, TextAlign.Centre);
            if (shade > 0) canvas.Fill(whole, Color.Black.Fade(shade));
            canvas.Restore();
        }
    }
}
