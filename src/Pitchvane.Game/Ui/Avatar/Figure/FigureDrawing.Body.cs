using System.Numerics;
using static Pitchvane.Game.Silhouette;

namespace Pitchvane.Game;

/// <summary>A seam never shows, because each part reaches under the next.</summary>
public sealed partial class FigureDrawing
{
    private static readonly Vector2[] pouch = [new(66, 517), new(68, 456), new(86, 414), new(170, 414), new(188, 456), new(190, 517)];
    private static readonly Color shadow = Color.Black.Fade(0.13f);

    /// <summary>How far from the middle the shade begins on the side away from the light.</summary>
    private static readonly Profile shadeFrom =
        new((272, 102), (288, 90), (306, 80), (330, 72), (356, 66), (388, 62), (420, 61), (470, 63), (560, 70), (700, 78));

    public void Paint(Canvas canvas, Pose pose)
    {
        var pen = new FigurePen(canvas);
        pose = pose with { Head = InHisMood(pose.Head) };
        var view = new BodyView(body, pose.Turn * Degree);
        var headView = new HeadView(pose.Head.Turn, pose.Head.Nod, FaceIsFirm, skullWidth, hair.HalfWidth, Chin);
        Arm[] arms = [Hold(-1, pose.Left, view), Hold(1, pose.Right, view)];

        canvas.Save();
        if (pose.Sits) PaintSeatedLegs(pen, view);
        else PaintLegs(pen, view);
        canvas.Turn(pose.Lean, Middle, 520);
        canvas.Move(0, -2 * pose.Breath);
        WithHead(canvas, view, pose, () => PaintBehindHead(pen, headView));
        foreach (var arm in arms) PaintShoulder(pen, view, arm);
        foreach (var arm in arms)
            if (arm.IsBehind) PaintArm(pen, arm);
        PaintInsideOfCollar(pen, view);
        PaintNeck(pen, view);
        PaintClothes(pen, view);
        foreach (var arm in arms) PaintShadow(pen, view, arm);
        foreach (var arm in arms)
            if (!arm.IsBehind) PaintArm(pen, arm);
        if (cut.HasPouch && arms.Any(x => x.Pose.Hidden > 0.5f && !x.IsBehind)) pen.Fill([pouch], view.On, coat.Shaded(0.93f));
        WithHead(canvas, view, pose, () => PaintHead(pen, headView, pose.Head));
        canvas.Restore();
    }

    private static void WithHead(Canvas canvas, BodyView view, Pose pose, Action paint)
    {
        canvas.Save();
        canvas.Move(8 * view.Sin, 0);
        canvas.Turn(pose.Head.Tilt, Middle, 178);
        paint();
        canvas.Restore();
    }

    /// <summary>Down the outline of the trunk, as far as the coat reaches.</summary>
    private Vector2[] ShadeSide()
    {
        var outline = new Profile([.. body.Side.Where(x => x.Y < cut.Hem).Select(x => (x.Y, x.X)), (cut.Hem, body.Half[cut.Hem])]);
        float[] heights = [.. Enumerable.Range(0, 40).Select(i => 272f + 12 * i).TakeWhile(y => y < cut.Hem), cut.Hem];
        return
        [
            .. heights.Select(y => new Vector2(Middle + Math.Min(shadeFrom[y], outline[y]), y)),
            .. heights.Reverse().Select(y => new Vector2(Middle + outline[y], y)),
        ];
    }

    private Vector2[] KnittedHem()
    {
        var (above, below) = (body.Half[cut.Hem - 17], body.Half[cut.Hem]);
        var top = cut.Hem - 17;
        return Finer([new(Middle - above, top), new(Middle + above, top), new(Middle + below, cut.Hem), new(Middle - below, cut.Hem)]);
    }

    private void PaintInsideOfCollar(FigurePen pen, BodyView view)
    {
        if (clothes.FirstOrDefault(x => x.Name is "collar" or "hood") is not { } piece) return;
        var (half, top) =
            (piece.Lines.Max(x => x.Max(p => p.X)) - Middle, piece.Lines.Min(x => x.Min(p => p.Y)) + (piece.Name == "hood" ? 6 : 1));
        var (above, below) = (Math.Min(half - 8, 36), Math.Min(half, 44));
        pen.Fill([[new(Middle - above, top), new(Middle + above, top), new(Middle + below, top + 26), new(Middle - below, top + 26)]],
            view.On, piece.Shaded(0.76f));
    }

    private void PaintNeck(FigurePen pen, BodyView view)
    {
        var half = he.IsWoman ? 22 : 28.5f;
        Paint(pen, he.Neck, Bend);

        Vector2 Bend(Vector2 p) => new(
            (p.Y < 185 ? Math.Clamp(p.X, Middle - half, Middle + half) : p.X) + 8 * view.Sin * Math.Clamp((205 - p.Y) / 30, 0, 1), p.Y);
    }

    private void PaintClothes(FigurePen pen, BodyView view)
    {
        foreach (var layer in clothes)
        {
            pen.Fill(layer.Lines, view.On, layer.Color);
            if (layer != coat) continue;
            if (pattern.Shapes.Length > 0) pen.Inside(layer.Lines, view.On, () => pen.Fill(pattern.Shapes, view.On, outfit.Second));
            PrintChest(pen.Canvas, p => view.On(p));
            PaintOnCoat(pen, view);
        }
        foreach (var layer in collar) pen.Fill(layer.Lines, view.On, layer.Color);
        if (!cut.IsSuit || cut.Closes == 0) return;
        ReadOnlySpan<int> rows = cut.HasTwoRows ? [300, 348, 396] : [352, 398], columns = cut.HasTwoRows ? [108, 146] : [123];
        foreach (var y in rows)
            foreach (var x in columns) pen.Canvas.Disc(view.On(new(x, y)), 3, coat.Shaded(0.6f));
    }

    private void PaintOnCoat(FigurePen pen, BodyView view)
    {
        if (cut.IsRibbed) pen.Fill([hem], view.On, coat.Shaded());
        if (cut.HasPouch) pen.Fill([pouch], view.On, coat.Shaded(0.93f));
        if (cut.IsSuit && !cut.Open) // The fronts part over the trousers.
        {
            Vector2[] left = [new(130, 424), new(121, 490), new(104, cut.Hem)], right = [new(154, cut.Hem), new(138, 490), new(130, 424)];
            pen.Fill([[.. Soft(left, 4), .. Soft(right, 4)]], view.On, coat.Shaded(0.8f));
        }
        if (cut.Closes > 0 && !cut.IsRibbed)
        {
            var x = cut.HasTwoRows ? 118 : 129;
            pen.Fill([[new(x, cut.Closes), new(x + 2, cut.Closes), new(x + 3, 430), new(x + 1, 430)]], view.On, coat.Shaded(0.75f));
        }
        if (cut.IsSuit && !cut.Open)
            foreach (var side in new[] { -1, 1 }) PaintPocketAndFold(pen, view, side);
        pen.Fill([darkSide], view.On, shadow);
    }

    private void PaintPocketAndFold(FigurePen pen, BodyView view, int side)
    {
        pen.Fill([[At(38, 454), At(80, 448), At(80, 460), At(38, 466)]], view.On, coat.Shaded());
        if (cut.Closes > 0) pen.Fill([[At(10, cut.Closes + 14), At(60, cut.Closes + 4), At(11, cut.Closes + 19)]], view.On, coat.Shaded());

        Vector2 At(float x, float y) => new(Middle + side * x, y);
    }
}
