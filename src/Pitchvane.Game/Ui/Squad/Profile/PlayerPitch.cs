using System.Numerics;
using static Pitchvane.Game.PlayingPosition;

namespace Pitchvane.Game;

/// <summary>
/// A pitch under the floodlights. He stands where he plays best; a full disc is a place where he would do, a dashed one he could learn.
/// </summary>
internal sealed class PlayerPitch : Layers
{
    private const float far = 0.8f, depth = 0.18f, bottom = 14, side = 12, tall = 976 - BodyShape.Hair, manTall = 0.31f, shoulders = 14;
    private const int stripes = 10;

    private static readonly Vector2 disc = new(66, 32);

    private static readonly Color night = Color.Hex(0x0E2A20), verge = Color.Hex(0x1A5A41), board = Color.Hex(0x123C2D);
    private static readonly Color chalk = Color.Hex(0xEAF1EC).Fade(0.85f), seat = Color.Hex(0x1D4236), coat = Color.Hex(0x4A5B50);
    private static readonly (Color Even, Color Odd) grass = (Color.Hex(0x25734F), Color.Hex(0x2A7F59));
    private static readonly (Color Good, Color Fair) discs = (Color.Hex(0xF3C13A), Color.Hex(0xE58A2B));

    /// <summary>Along the pitch towards their goal, and from the far line to the near one.</summary>
    public static readonly Dictionary<PlayingPosition, Vector2> Places = new()
    {
        [GK] = new(0.05f, 0.5f),
        [CB] = new(0.19f, 0.5f),
        [LB] = new(0.25f, 0.14f),
        [RB] = new(0.25f, 0.86f),
        [LWB] = new(0.41f, 0.1f),
        [RWB] = new(0.41f, 0.9f),
        [CDM] = new(0.37f, 0.5f),
        [CM] = new(0.5f, 0.5f),
        [LM] = new(0.56f, 0.13f),
        [RM] = new(0.56f, 0.87f),
        [CAM] = new(0.66f, 0.5f),
        [LW] = new(0.79f, 0.15f),
        [RW] = new(0.79f, 0.85f),
        [CF] = new(0.87f, 0.5f),
    };

    private readonly Player player;

    public PlayerPitch(Player player)
    {
        this.player = player;
        Add(new Scenery(PaintAll));
    }

    private static float Top(Rect box) => box.Height * 0.28f;

    /// <summary>Where a place of the pitch is seen.</summary>
    private static Vector2 At(Rect box, float along, float across)
    {
        var (wide, high, near) = (box.Width - 2 * side, box.Height - Top(box) - bottom, far + (1 - far) * across);
        return new(box.Width / 2 + (along - 0.5f) * wide * near, Top(box) + high * (across * (1 - depth) + across * across * depth));
    }

    private static Shape Area(Rect box, float left, float top, float right, float bottom) =>
        Shape.Polygon(At(box, left, top), At(box, right, top), At(box, right, bottom), At(box, left, bottom));

    private void PaintAll(Canvas canvas, Rect box)
    {
        canvas.Fill(box, night);
        PaintCrowd(canvas, box);
        canvas.Fill(box with { Y = Top(box) - 8, Height = box.Height }, verge);
        canvas.Fill(new(0, Top(box) - 8, box.Width, 5), board);
        for (var i = 0; i < stripes; i++)
            canvas.FillShape(Area(box, (float)i / stripes, 0, (i + 1f) / stripes, 1), i % 2 == 0 ? grass.Even : grass.Odd);
        PaintLines(canvas, box);
        PaintPlaces(canvas, box);
    }

    /// <summary>Those who came are dressed in the club's colours, more or less.</summary>
    private void PaintCrowd(Canvas canvas, Rect box)
    {
        var (first, second) = (Color.Lerp(night, player.GetKitColor(1), 0.4f), Color.Lerp(night, player.GetKitColor(2), 0.4f));
        var dice = new Random(player._pID);
        for (var row = 0; row < 5; row++)
            for (var x = row % 2 * 6f; x < box.Width; x += 13)
                canvas.Fill(new(x, Top(box) - 70 + row * 13, 9, 10),
                    dice.Next(100) switch { < 34 => first, < 56 => second, < 70 => coat, _ => seat }, 3);
    }

    private static void PaintLines(Canvas canvas, Rect box)
    {
        canvas.StrokeShape(Area(box, 0, 0, 1, 1), chalk, 2);
        canvas.StrokeShape(Shape.Polyline(At(box, 0.5f, 0), At(box, 0.5f, 1)), chalk, 2);
        var circle = new Vector2[25];
        for (var i = 0; i < circle.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / (circle.Length - 1));
            circle[i] = At(box, 0.5f + cos * 0.1f, 0.5f + sin * 0.15f);
        }
        canvas.StrokeShape(Shape.Polyline(circle), chalk, 2);
        foreach (var (reach, edge) in new[] { (0.155f, 0.2f), (0.055f, 0.36f) })
        {
            canvas.StrokeShape(Area(box, 0, edge, reach, 1 - edge), chalk, 2);
            canvas.StrokeShape(Area(box, 1 - reach, edge, 1, 1 - edge), chalk, 2);
        }
    }

    private void PaintPlaces(Canvas canvas, Rect box)
    {
        player.GetPotentialPositions(out var options, out var ratings);
        Vector2? home = Places.TryGetValue(player.GetBestPosition(), out var best) ? At(box, best.X, best.Y) : null;
        List<Vector2> taken = [];
        foreach (var (position, place) in Places.OrderBy(x => Math.Abs(x.Value.X - best.X)))
        {
            var fit = player.GetPositionFit(position);
            if (fit is PositionFit.Good or PositionFit.Fair)
                PaintDisc(canvas, Free(place), position, (int)player.GetRatingForPosition(position),
                    fit == PositionFit.Good ? discs.Good : discs.Fair);
            else if (fit == PositionFit.Poor && options.IndexOf(position) is >= 0 and var option)
                PaintDisc(canvas, Free(place), position, ratings[option], null);
        }
        if (home is not { } his) return;
        PaintDisc(canvas, his, GK, 0, Palette.Lime);
        PaintHim(canvas, box, his);

        // What would lie under another disc or behind him gives way to the side.
        Vector2 Free(Vector2 place)
        {
            var at = At(box, place.X, place.Y);
            if (home is not { } man) return at;
            var aside = at.X < man.X ? -1 : 1;
            var room = taken.Where(x => Math.Abs(x.Y - at.Y) < disc.Y && (x.X - man.X) * aside > 0).Select(x => x.X + aside * disc.X)
                .Append(Math.Abs(at.Y - man.Y) < disc.Y ? man.X + aside * disc.X : at.X)
                .Append(at.Y < man.Y && man.Y - at.Y < box.Height * manTall ? man.X + aside * (disc.X / 2 + shoulders) : at.X);
            at.X = aside * room.Append(at.X).Max(x => x * aside);
            taken.Add(at);
            return at;
        }
    }

    /// <param name="color">Null for a place that he would have to learn.</param>
    private static void PaintDisc(Canvas canvas, Vector2 at, PlayingPosition position, int rating, Color? color)
    {
        var box = Rect.Around(at, disc.X, disc.Y);
        canvas.Ellipse(box with { Y = box.Y + 3 }, night.Fade(0.4f));
        if (color is { } full) canvas.Ellipse(box, full);
        else canvas.Dash(Shape.Arc(box, 0, 359.9f), chalk, 2, 5, 4, round: false);
        if (rating > 0)
            canvas.Write($"{Player.GetExactRoleString(position)} {rating}", box, Font.Head17.AsWritten,
                color is null ? Color.White : Palette.Ink, TextAlign.Centre);
    }

    private void PaintHim(Canvas canvas, Rect box, Vector2 at)
    {
        var size = box.Height * manTall / tall * (far + (1 - far) * at.Y / box.Height);
        canvas.Save();
        canvas.Move(at.X - BodyShape.Middle * size, at.Y + 2 - BodyShape.Soles * size);
        canvas.Scale(size);
        new FigureDrawing(Person.Of(player)).Paint(canvas, Pose.Standing with { Turn = 6 });
        canvas.Restore();
    }
}
