using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A bus in a nation's colour on its way to the match. What it carries stands between its roof and its wheels.</summary>
internal sealed class TeamBus : Column
{
    private const float roof = 34, skirt = 112, road = 92, wheels = 52, cab = 104,
        rearAxle = 70, secondAxle = 172, frontAxle = 140;

    private static readonly Color sky = Color.Hex(0xBFDCE8), cloud = Color.Hex(0xE6F1F4),
        hill = Color.Hex(0x5E8D74), asphalt = Color.Hex(0x4A5450),
        kerb = Color.Hex(0xD9D1BD),
        tyre = Color.Hex(0x17201C), rim = Color.Hex(0xC4CBCE), rimShade = Color.Hex(0x9AA3A6), lamp = Color.Hex(0xF7E7A6),
        glass = Color.Hex(0x9DB9C4), seat = Color.Hex(0x5C7A88), headrest = Color.Hex(0xE6EEF0);

    private static readonly Person driver = Person.Of(
        new Appearance { Face = 5, HairStyle = 17, HairColor = 1, SkinColor = 1, FacialHair = 3, Age = 1, Accessory = Appearance.None },
        new Outfit(Color.Hex(0x8A9298), Color.White));

    public TeamBus() : base(padding: new Sides(26, roof + 20, cab + 30, wheels), grow: 1) => Theme = Theme.Night;

    public Color Colour { get; set => SetLook(ref field, value); }

    /// <summary>Where the nation's name stands: between the wheels, or above them where they stand too close.</summary>
    public static Row Side() => Ui.IsUpright
        ? new Row(gap: 14, padding: (16, 0), justify: Justify.Centre, align: Align.Start, height: skirt + 8)
        : new Row(gap: 20, padding: new Sides(Left: 212, Right: 72), justify: Justify.Centre, height: skirt + 8);

    /// <summary>Somebody behind his window.</summary>
    public static Column Seat(Element passenger, float height) => new(height: height, justify: Justify.End)
    {
        new Layers(grow: 1) { new Drawing(PaintSeat) }.At(0, 0, 0, 0), passenger,
    };

    protected override void Paint(Canvas canvas, Rect box)
    {
        var ground = box.Height - road;
        canvas.Save();
        canvas.Clip(box, Corner);
        canvas.Fill(box, sky);
        foreach (var (x, size) in new[] { (0.05f, 90), (0.12f, 70), (0.72f, 80), (0.8f, 110), (0.95f, 80) })
            canvas.Disc(new(box.Width * x, 60), size, cloud);
        canvas.Ellipse(new(-box.Width * 0.1f, ground - 170, box.Width * 0.5f, 400), hill);
        canvas.Ellipse(new(box.Width * 0.6f, ground - 190, box.Width * 0.55f, 400), hill);
        canvas.Fill(new(0, ground, box.Width, road), asphalt);
        canvas.Fill(new(0, ground, box.Width, 12), kerb);
        for (var x = -40f; x < box.Width; x += 170) canvas.FillShape(Shape.Polygon(new Vector2(x + 10, box.Height - 18),
            new(x + 110, box.Height - 18), new(x + 100, box.Height - 8), new(x, box.Height - 8)), kerb);
        PaintBody(canvas, new(12, 14, box.Width - 24, box.Height - 14 - wheels));
        foreach (var x in (ReadOnlySpan<float>)[rearAxle, secondAxle, box.Width - frontAxle])
            PaintWheel(canvas, new(x, box.Height - wheels));
        canvas.Restore();
    }

    private void PaintBody(Canvas canvas, Rect body)
    {
        canvas.Save();
        canvas.Clip(body, 24);
        canvas.Fill(body, Colour);
        canvas.Fill(body with { Height = roof }, Color.Lerp(Colour, Color.White, 0.12f));
        canvas.Fill(new(body.X, body.Bottom - skirt, body.Width, skirt), Colour.Shaded(0.72f));
        canvas.Fill(new(body.X, body.Bottom - skirt - 6, body.Width, 6), Color.White);
        PaintCab(canvas, new(body.Right - cab, body.Y + roof + 6, cab, body.Bottom - skirt - 66 - body.Y - roof));
        canvas.Fill(new(body.Right - 22, body.Bottom - 70, 40, 26), lamp, 12);
        canvas.Restore();
    }

    /// <summary>Nobody sits over the driver.</summary>
    private void PaintCab(Canvas canvas, Rect place)
    {
        var window = place with { Y = place.Centre.Y + 8, Height = place.Height / 2 - 8 };
        canvas.Fill(place with { Height = place.Height / 2 - 8 }, glass);
        canvas.Fill(window, glass);
        var face = Math.Min(place.Width - 10, window.Height);
        canvas.Draw(FaceCache.Get(driver, Expression.Calm, face), new Rect(window.X, window.Bottom - face, face, face));
        canvas.Save();
        canvas.Move(window.Right - 20, window.Bottom - 40);
        canvas.StrokeShape(Shape.Svg("M0 0q14-10 10 16t-14 20"), tyre, 6);
        canvas.Restore();
        foreach (var top in (ReadOnlySpan<float>)[place.Y, window.Y])
        {
            var (right, foot) = (place.Right, top + window.Height);
            var shine = Shape.Polygon(new Vector2(right - 34, top), new(right - 14, top), new(right, foot), new(right - 20, foot));
            canvas.FillShape(shine, Color.White.Fade(0.3f));
        }
        canvas.Fill(new(place.X - 2, window.Bottom + 12, 4, 54), Colour.Shaded(0.8f));
        canvas.Fill(new(place.X + 14, window.Bottom + 30, 22, 5), headrest);
    }

    private void PaintWheel(Canvas canvas, Vector2 hub)
    {
        canvas.Disc(hub, 56, Colour.Shaded(0.4f));
        canvas.Disc(hub, 46, tyre);
        canvas.Disc(hub, 27, rimShade);
        canvas.Disc(hub - new Vector2(2, 0), 25, rim);
        canvas.Disc(hub, 9, seat);
    }

    private static void PaintSeat(Canvas canvas, Rect box)
    {
        canvas.Fill(box, glass, 4);
        var width = box.Width * 0.72f;
        var back = new Rect((box.Width - width) / 2, 14, width, box.Height - 14);
        canvas.Fill(back, seat, 18);
        canvas.Fill(new(back.X + 12, back.Y, back.Width - 24, 20), headrest);
    }
}
