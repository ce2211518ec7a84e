namespace Pitchvane.Game;

/// <summary>Four fingers over the edge of something; the hand itself is behind it.</summary>
internal sealed class Grip
{
    private static readonly float[] lengths = [20, 25, 24, 18];

    private readonly Color lit, shade;

    public Grip(Person who)
    {
        var likeness = new Likeness(who);
        (lit, shade) = (likeness.Skin(Color.Hex(0xE8CDBE)), likeness.Skin(Color.Hex(0xCFAEA1)));
    }

    /// <param name="way">Where the fingers point, in degrees from the right.</param>
    /// <param name="size">Of a unit of his body.</param>
    public void Paint(Canvas canvas, float x, float y, float way, float size)
    {
        canvas.Save();
        canvas.Move(x, y);
        canvas.Turn(way);
        canvas.Scale(size);
        for (var i = 0; i < lengths.Length; i++)
        {
            var across = (i - 1.5f) * 12.5f;
            canvas.Fill(new(-14, across - 6.2f, lengths[i] + 20, 12.4f), shade, 6.2f);
            canvas.Fill(new(-14, across - 6, lengths[i] + 18, 9.4f), lit, 4.7f);
        }
        canvas.Restore();
    }
}
