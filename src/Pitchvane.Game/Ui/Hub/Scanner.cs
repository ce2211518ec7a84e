using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The club's best man stands for all of it; a light for each row of the club's health lies where it hurts.</summary>
internal sealed class Scanner : Layers
{
    private const float above = 26, units = 985, grid = 40;

    /// <summary>By row, in units of his body: who leads him sits in his head, money in his pocket, football in his boots.</summary>
    private static readonly Vector2[] places =
    [
        new(128, 196), new(66, 66), new(226, 528), new(100, 420), new(160, 332), new(134, 404), new(82, 742), new(168, 800), new(178, 944),
        new(166, 262), new(84, 560), new(222, 306), new(172, 44),
    ];

    /// <summary>From here down there is no shirt, and from here up no body.</summary>
    private const float knees = 700, neck = 200;

    private static readonly Color glass = Color.Hex(0x12382F), wire = Color.Hex(0x1C4A3E), frame = Palette.Ink;

    private readonly StandingFigure body = new() { Units = units, Top = above };
    private readonly Drawing dressings;
    private IReadOnlyList<int> wounds = [];

    public Scanner()
    {
        Add(new Drawing(PaintGlass));
        Add(body.At(0, 0, 0, 0));
        Add(dressings = new Drawing(PaintDressings));
    }

    /// <summary>He feels as the club does.</summary>
    public void Show(Player? star, IReadOnlyList<int> wounds)
    {
        this.wounds = wounds;
        var mood = wounds.Count switch { 0 => Mood.Content, < 3 => Mood.Neutral, < 6 => Mood.Worried, _ => Mood.Exhausted };
        if (star is not null) body.Avatar.Show(Person.Of(star) with { Mood = mood });
        dressings.Repaint();
    }

    /// <summary>In this order lines from one side don't cross: what lies farther from there is reached from below.</summary>
    public static float OrderOf(int row, bool isFromLeft) => places[row].Y + 0.3f * (isFromLeft ? places[row].X : 256 - places[row].X);

    /// <summary>Where a row's light is, in the scanner.</summary>
    public Vector2 PlaceOf(int row)
    {
        var unit = (Bounds.Height - above) / units;
        return new(Bounds.Width / 2 + (places[row].X - BodyShape.Middle) * unit, above + (places[row].Y - BodyShape.Hair) * unit);
    }

    /// <summary>A plaster, or a bandage round a leg.</summary>
    private void PaintDressings(Canvas canvas, Rect box)
    {
        var unit = (box.Height - above) / units;
        foreach (var wound in wounds)
        {
            var place = PlaceOf(wound);
            canvas.Save();
            canvas.Move(place.X + (places[wound].Y < neck ? 30 : 0) * unit, place.Y);
            canvas.Scale(unit);
            if (places[wound].Y > knees) PaintBandage(canvas);
            else PaintPlaster(canvas);
            canvas.Restore();
        }
    }

    private static void PaintPlaster(Canvas canvas)
    {
        foreach (var (turn, tape, pad) in (ReadOnlySpan<(float, int, int)>)[(-24, 0xF0D9B8, 0xE2C294), (48, 0xF6E4C9, 0xE9CDA3)])
        {
            canvas.Save();
            canvas.Turn(turn);
            canvas.Fill(new(-30, -11, 60, 22), Color.Hex(tape), 11);
            canvas.Fill(new(-11, -11, 22, 22), Color.Hex(pad));
            canvas.Restore();
        }
    }

    private static void PaintBandage(Canvas canvas)
    {
        for (var i = 0; i < 4; i++) canvas.Fill(new(-28, -38 + i * 19, 56, 21), Color.Hex(i % 2 > 0 ? 0xE4DDCB : 0xF7F2E6), 5);
        canvas.Fill(new(0, -3, 20, 6), Palette.Bad);
        canvas.Fill(new(7, -10, 6, 20), Palette.Bad);
    }

    private static void PaintGlass(Canvas canvas, Rect box)
    {
        canvas.Fill(box, frame);
        var inside = box.Shrink(12);
        canvas.Fill(inside, glass);
        for (var y = inside.Y + grid; y < inside.Bottom; y += grid) canvas.Line(inside.X + 14, y, inside.Right - 14, y, wire, 1.5f);
        for (var x = inside.X + grid; x < inside.Right; x += grid) canvas.Line(x, inside.Y + 14, x, inside.Bottom - 14, wire, 1.5f);
        var beam = box.Height * 0.7f;
        canvas.Fill(inside with { Y = beam - 54, Height = 54 }, Palette.Lime.Fade(0.12f));
        canvas.Fill(inside with { Y = beam, Height = 4 }, Palette.Lime);
    }
}
