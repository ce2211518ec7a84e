using System.Numerics;

namespace Pitchvane.Game;

/// <summary>One of the choices for a part of somebody's looks: himself with it, or a dot of colour.</summary>
internal sealed class LookSample : Tile
{
    private const float DotSize = 30;

    private static readonly Color ground = Color.Hex(0xEFE7D6);

    private readonly LookPart part;
    private readonly int id;
    private readonly Portrait? face;
    private readonly Action<Canvas, Rect, int>? paint;
    private bool isChosen;

    private LookSample(LookPart part, int id, Action choose, Portrait? face, Action<Canvas, Rect, int>? paint) : base(choose)
    {
        (this.part, this.id, this.face, this.paint) = (part, id, face, paint);
        if (face is not null) Add(face);
    }

    public static LookSample Face(LookPart part, int id, Action choose, float height) =>
        new LookSample(part, id, choose,
            new Portrait { IsHead = part != LookPart.Clothes, Width = default, Height = default, Grow = 1, AlignSelf = Align.Stretch },
            null)
            .Height(height).Corner(4).Clip();

    public static LookSample Dot(LookPart part, int id, Action choose, Action<Canvas, Rect, int> paint) =>
        new LookSample(part, id, choose, null, paint).Size(DotSize, DotSize).Corner(DotSize / 2);

    /// <param name="seen">Who somebody is with these looks.</param>
    public void Show(Appearance look, Func<Appearance, Person> seen)
    {
        face?.Avatar.Show(seen(part.Set(look, id)));
        SetLook(ref isChosen, part.Get(look) == id);
    }

    public static void PaintSkin(Canvas canvas, Rect box, int id) =>
        canvas.Disc(box.Centre, box.Width / 2, Complexion.Skin(id)(Color.Hex(0xE8CDBE)));

    public static void PaintHair(Canvas canvas, Rect box, int id) =>
        canvas.Disc(box.Centre, box.Width / 2, Complexion.Hair(id)(Color.Hex(0xCEC8CA)));

    public static void PaintEye(Canvas canvas, Rect box, int id)
    {
        var (middle, size) = (box.Centre, box.Width / 24);
        canvas.Disc(middle, 12 * size, Color.White);
        if (AvatarManager.GetEyes(id)?.Outlines.FirstOrDefault(x => x.Name == "iris") is { } iris)
            canvas.Disc(middle, 9.5f * size, iris.Fill);
        canvas.Disc(middle, 4.5f * size, Palette.Ink);
        canvas.Disc(middle + new Vector2(3, -3.5f) * size, 2 * size, Color.White);
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        if (face is not null) canvas.Fill(box, ground, Corner);
        base.Paint(canvas, box);
        if (paint is null) return;
        if (isChosen) canvas.Ring(box.Centre, box.Width / 2 - 1, Color.White, 2);
        else canvas.Ring(box.Centre, box.Width / 2 - 0.5f, Color.White.Fade(0.4f), 1); // some hair is like the wood
        paint(canvas, box.Shrink(isChosen ? 4 : 1), id);
    }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        if (face is not null && isChosen) canvas.Frame(box, Palette.Ink, 3, Corner);
        base.PaintOver(canvas, box);
    }
}
