namespace Pitchvane.Game;

/// <summary>Somebody holds up a paper: four of his fingers reach over its edge.</summary>
internal sealed class Fingers : Element
{
    public enum Edge { Left, Right, Top }

    private const float across = 44, along = 24;

    private static readonly Color light = Color.Hex(0xE8CDBE), dark = Color.Hex(0xDCBDAF);

    private readonly Func<Color, Color> skin;
    private readonly Edge edge;
    private readonly float size;

    public Fingers(Appearance whose, Edge edge, float size = 1)
    {
        (skin, this.edge, this.size) = (Complexion.Skin(whose.SkinColor), edge, size);
        (Width, Height) = edge == Edge.Top ? (across * size, along * size) : (along * size, across * size);
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        if (edge == Edge.Right) canvas.Mirror(box);
        canvas.Scale(size);
        for (var i = 0; i < 4; i++)
        {
            var (start, length) = i is 1 or 2 ? (0, 22) : (2, 18);
            var finger = edge == Edge.Top ? new Rect(i * 10.2f, start, 11, length) : new Rect(start, i * 10.2f, length, 11);
            canvas.Fill(finger, skin(i % 2 == 0 ? light : dark), 5.4f);
        }
    }
}
