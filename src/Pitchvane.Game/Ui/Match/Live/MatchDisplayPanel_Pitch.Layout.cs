using System.Numerics;

namespace Pitchvane.Game;

public sealed partial class MatchDisplayPanel_Pitch
{
    private const float edge = 0.03f, manSize = 17, ballSize = 8;
    private const int stripes = 10;

    /// <summary>How far along the pitch each third is marked, for a side that attacks to the right.</summary>
    private static readonly float[] chevronPlaces = [0.4f, 0.62f, 0.84f];

    private static readonly Color grass = Color.Hex(0x1C5C40), lightGrass = Color.Hex(0x216A49), chalk = Color.White.Fade(0.63f);

    private readonly DisplayArrow arrow = new();
    private readonly PitchDisplay_Kickoff kickoff = new();
    private readonly PitchDisplay_Card cards = new();
    private readonly PitchDisplay_Sub subs = new();
    private readonly Text[] shares =
        [.. Enumerable.Range(0, 3).Select(_ => new Text(Font.Head17.Counting, Color.White.Fade(0.6f), TextAlign.Centre))];
    private readonly Drawing field;

    /// <summary>Of the chevrons of both sides, how much is to be seen.</summary>
    private readonly float[] fades = new float[2];

    public MatchDisplayPanel_Pitch()
    {
        (Flow, Clips, Corner, Grow) = (Flow.Layers, true, 6, 1);
        Add(new Scenery(PaintGrass));
        Add(field = new Drawing(PaintMen));
        for (var i = 0; i < 3; i++)
            Add(shares[i].Tip(Texts.Get("UI_ShareOfPlay")).Centred(Length.Part((i * 2 + 1) / 6f), Length.Part(1 - edge * 2.6f)));
        Add([arrow, kickoff.Centred(Length.Part(0.5f), Length.Part(0.5f)), cards.At(right: 40, top: 40), subs.At(left: 40, top: 40)]);
    }

    private void ShowThirds()
    {
        GetThirdsPosessions(out var left, out var middle, out var right);
        if (_flipped) (left, right) = (right, left);
        for (var i = 0; i < 3; i++) shares[i].Value = i switch { 0 => $"{left}%", 1 => $"{middle}%", _ => $"{right}%" };
    }

    /// <summary>One side's go before the other's come.</summary>
    private void FadeChevrons(float seconds)
    {
        for (var side = 0; side < 2; side++)
        {
            var isNext = side == _teamInPos && fades[1 - side] <= 0;
            fades[side] = Math.Clamp(fades[side] + (isNext ? seconds : -seconds) * 10, 0, 1);
        }
    }

    private static Rect Field(Rect box) =>
        new(box.Width * edge, box.Height * edge * 1.5f, box.Width * (1 - 2 * edge), box.Height * (1 - 3 * edge));

    internal static void PaintGrass(Canvas canvas, Rect box)
    {
        canvas.Fill(box, grass);
        var field = Field(box);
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

    private void PaintMen(Canvas canvas, Rect box)
    {
        if (engine is null || skippingMatch) return;
        var field = Field(box);
        PaintChevrons(canvas, field);
        foreach (var man in men.All)
        {
            man.Picture ??= Picture.Paint(manSize * 2 + 4, manSize * 2 + 4, x => PaintMan(x, man), Ui.PixelScale);
            var at = OnField(man.At);
            canvas.Draw(man.Picture, Rect.Around(at, manSize * 2 + 4, manSize * 2 + 4));
        }
        var ball = OnField(men.Ball);
        if (men.ShotFrom is { } from) canvas.Dash(Shape.Polyline(OnField(from), ball), Palette.Lime, 4, 2, 9);
        canvas.Disc(ball, ballSize, Color.White);
        canvas.Ring(ball, ballSize, Color.Hex(0x111111), 2);

        Vector2 OnField(Vector2 place) => new(field.X + place.X * field.Width, field.Y + place.Y * field.Height);
    }

    /// <summary>How far the attack has come: a mark for each third that it has entered.</summary>
    private void PaintChevrons(Canvas canvas, Rect field)
    {
        for (var side = 0; side < 2; side++)
        {
            if (fades[side] <= 0 || _shootout) continue;
            var ahead = GoesRight(side) ? 1 : -1;
            for (var i = 0; i < chevronPlaces.Length; i++)
            {
                var x = field.X + field.Width * (ahead > 0 ? chevronPlaces[i] : 1 - chevronPlaces[i]);
                var (half, tip) = (field.Height * 0.2f, field.Height * 0.11f * ahead);
                var shape = Shape.Polyline(new(x - tip / 2, field.Centre.Y - half), new(x + tip / 2, field.Centre.Y),
                    new(x - tip / 2, field.Centre.Y + half));
                canvas.StrokeShape(shape, Color.White.Fade(fades[side] * (i < chevrons ? 0.2f : 0.04f)),
                    field.Height * 0.045f, round: false);
            }
        }
    }

    private static void PaintMan(Canvas canvas, MenInMotion.Man man)
    {
        var (kit, centre) = (man.Side == 0 ? MatchKits.Home : MatchKits.Away, new Vector2(manSize + 2));
        var (shirt, trim) = man.Player._position == PlayingPosition.GK ? (Color.Grey, Color.White) : (kit.color1, kit.color2);
        canvas.Disc(centre, manSize, shirt);
        canvas.Ring(centre, manSize, trim, 3.5f);
        canvas.Write($"{man.Number}", Rect.Around(centre, manSize * 2, 22), Font.Head17.AsWritten, Palette.TextOn(shirt), TextAlign.Centre);
    }
}
