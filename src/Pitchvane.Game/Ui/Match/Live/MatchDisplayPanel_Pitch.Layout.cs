using System.Numerics;

namespace Pitchvane.Game;

public sealed partial class MatchDisplayPanel_Pitch
{
    /// <summary>A yard of a man, in parts of the picture's width: he is much larger than the pitch would have him.</summary>
    private const float manSize = 0.034f;

    /// <summary>In a narrower picture, and in a match that flies by, only those have names who are talked of.</summary>
    private const float roomForNames = 800, roomForLargeNames = 1000;

    private const float edge = 0.03f;
    private const int stripes = 10;

    private static readonly Color grass = Color.Hex(0x1C5C40), lightGrass = Color.Hex(0x216A49), chalk = Color.White.Fade(0.63f),
        shade = Color.Hex(0x06241A).Fade(0.5f), outline = Color.Hex(0x123F2E);

    private readonly GroundScene ground = new(GroundCamera.OverPitch);
    private readonly Drawing field;
    private readonly ClipSprites sprites = new() { MostAtOnce = 4 };
    private PitchSight? sight;
    private Vector2 seenIn;

    public MatchDisplayPanel_Pitch()
    {
        (Flow, Clips, Grow) = (Flow.Layers, true, 1);
        Add(ground);
        Add(field = new Drawing(PaintMen));
    }

    /// <summary>A plain pitch, for whoever moves names on it.</summary>
    internal static void PaintGrass(Canvas canvas, Rect box)
    {
        canvas.Fill(box, grass);
        var field = new Rect(box.Width * edge, box.Height * edge * 1.5f, box.Width * (1 - 2 * edge), box.Height * (1 - 3 * edge));
        for (var i = 0; i < stripes; i += 2)
            canvas.Fill(new(field.X + i * field.Width / stripes, field.Y, field.Width / stripes, field.Height), lightGrass);
        var line = Math.Clamp(box.Width / 370, 1.5f, 3);
        canvas.Frame(field, chalk, line);
        canvas.Line(field.Centre.X, field.Y, field.Centre.X, field.Bottom, chalk, line);
        canvas.Ring(field.Centre, field.Height * 0.136f, chalk, line);
        foreach (var isRight in (ReadOnlySpan<bool>)[false, true])
        {
            foreach (var (depth, height) in (ReadOnlySpan<(float, float)>)[(0.146f, 0.55f), (0.053f, 0.265f)])
            {
                var area = Rect.Around(new(0, field.Centre.Y), field.Width * depth, field.Height * height);
                canvas.Frame(area with { X = isRight ? field.Right - area.Width : field.X }, chalk, line);
            }
            var goal = Rect.Around(new(0, field.Centre.Y), field.X * 0.6f, field.Height * 0.12f);
            canvas.Frame(goal with { X = isRight ? field.Right - line : field.X - goal.Width + line }, Color.White, line);
        }
    }

    /// <summary>Where a part of the pitch is seen.</summary>
    private Vector2 At(Vector2 part)
    {
        var place = (part - new Vector2(0.5f)) * MenInMotion.Metres;
        return sight!.At(place.X, place.Y);
    }

    private void PaintMen(Canvas canvas, Rect box)
    {
        if (engine is null || skippingMatch || box.IsEmpty) return;
        if (seenIn != new Vector2(box.Width, box.Height))
        {
            seenIn = new(box.Width, box.Height);
            sight = GroundCamera.OverPitch.Sight(box.Width, box.Height);
            men.ForgetNames();
        }
        sprites.Resize(box.Width * manSize);
        RunningMan[] all = [.. men.All.OrderBy(x => x.At.Y)];
        var places = Array.ConvertAll(all, x => At(x.At));
        var loud = Array.ConvertAll(all, x => inFocus.Contains(x.Player));
        var (ball, ring) = (At(men.Ball), new Vector2(0.05f, 0.019f) * box.Width);
        for (var i = 0; i < all.Length; i++)
        {
            sprites.PaintShadow(canvas, places[i], new(all[i].Frame), all[i].Look);
            if (loud[i]) canvas.StrokeShape(Shape.Arc(Rect.Around(places[i], ring.X, ring.Y), 0, 360), Palette.Lime, 3);
        }
        if (men.ShotFrom is { } from) canvas.Dash(Shape.Polyline(At(from), ball), Palette.Lime, 3, 1, 9);
        canvas.Ellipse(Rect.Around(ball + new Vector2(3, 1), 12, 5), shade);
        var isBallDrawn = false;
        for (var i = 0; i < all.Length; i++)
        {
            if (!isBallDrawn && places[i].Y > ball.Y) PaintBall();
            sprites.Paint(canvas, places[i], all[i].Look, new(all[i].Frame));
        }
        if (!isBallDrawn) PaintBall();
        var hasNames = box.Width >= roomForNames && engine.Speed != MatchSpeed.Ultra && !_shootout;
        var names = Enumerable.Range(0, all.Length).Where(x => hasNames || loud[x]).OrderBy(x => loud[x])
            .Select(x => NameOf(all[x], places[x], loud[x])).ToArray();
        PartNames(names);
        foreach (var (name, place) in names) canvas.Draw(name, place with { X = MathF.Round(place.X), Y = MathF.Round(place.Y) });

        void PaintBall()
        {
            isBallDrawn = true;
            canvas.Disc(ball - new Vector2(0, 4), 5.5f, Color.White);
            canvas.Disc(ball - new Vector2(0, 4), 2, Palette.Ink);
        }
    }

    private (Bitmap Name, Rect Place) NameOf(RunningMan man, Vector2 feet, bool isLoud)
    {
        var name = isLoud
            ? man.LoudName ??= WriteName(man.Player, Font.Bold17, Palette.Lime)
            : man.Name ??= WriteName(man.Player, seenIn.X < roomForLargeNames ? Font.Bold12 : Font.Bold14, Color.White);
        return (name, new(feet.X - name.Width / 2, feet.Y + 4, name.Width, name.Height));
    }

    /// <summary>Names that come onto one line step aside, and the nearer they are the further, so that none of them jumps.</summary>
    private static void PartNames(Span<(Bitmap Name, Rect Place)> names)
    {
        for (var i = 0; i < names.Length; i++)
            for (var j = i + 1; j < names.Length; j++)
            {
                var (one, other) = (names[i].Place, names[j].Place);
                if (!one.Touches(other)) continue;
                var isLeft = one.Centre.X < other.Centre.X;
                var missing = isLeft ? one.Right - other.X : other.Right - one.X;
                var nearness = Math.Min(1, 2 * one.Intersect(other).Height / one.Height);
                var step = (isLeft ? -1 : 1) * missing / 2 * nearness;
                (names[i].Place, names[j].Place) = (one.Move(step, 0), other.Move(-step, 0));
            }
    }

    /// <summary>With a dark edge, so that it can be read on the lines.</summary>
    internal static Bitmap WriteName(Player player, Font font, Color color)
    {
        const float edge = 1.7f;
        var text = TextBlock.Set(player.GetSurname(), font);
        return Picture.Paint(text.Width + 2 * edge + 2, font.LineHeight + 2 * edge, canvas =>
        {
            for (var i = 0; i < 12; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                Write(edge * cos, edge * sin, outline);
            }
            Write(0, 0, color);

            void Write(float x, float y, Color ink) =>
                canvas.Write(text, new(edge + 1 + x, edge + y, text.Width + 1, font.LineHeight), ink);
        }, Ui.PixelScale);
    }
}
