using System.Numerics;

namespace Pitchvane.Game;

public sealed partial class FigureDrawing
{
    private const float FaceIsFirm = 55 * Degree;

    private readonly Func<float, float> skullWidth;

    /// <summary>Below the ears the chin comes forward: that makes the jaw of a face seen from aside.</summary>
    private static float Chin(float y)
    {
        var down = Math.Clamp((y - 100) / 81, 0, 1.1f);
        return 45 * down * down;
    }

    private HeadPose InHisMood(HeadPose head) => head with { Tilt = head.Tilt + he.Bearing.Tilt * 0.7f, Nod = head.Nod + he.Bearing.Drop };

    private bool IsEarCovered(int side) => side < 0 ? hair.CoversLeftEar : hair.CoversRightEar;

    /// <summary>What hangs behind the head is drawn before the body.</summary>
    private void PaintBehindHead(FigurePen pen, HeadView view)
    {
        pen.Fill(hair.BehindFace, view.OnHair, hair.ColorBehindFace(IsEarCovered(view.Far)));
        Paint(pen, hair.Tail, view.Behind);
    }

    private void PaintHead(FigurePen pen, HeadView view, HeadPose pose)
    {
        PaintEar(pen, view, view.Far);
        if (!view.IsTurned) PaintEar(pen, view, -view.Far);
        Paint(pen, he.Head, view.OnFace, "skull");
        PaintFace(pen, view, pose);
        Paint(pen, he.Beard, view.OnFace);
        Paint(pen, he.Glasses, view.OnGlasses);
        foreach (var strand in hair.Head) pen.Fill(strand.Lines, Haircut.IsShaved(strand) ? view.OnFace : view.OnHair, strand.Color);
        if (!view.IsTurned) return;
        PaintEar(pen, view, -view.Far);
        if (!IsEarCovered(-view.Far)) PaintGlassesArm(pen, view);
    }

    private void PaintFace(FigurePen pen, HeadView view, HeadPose pose)
    {
        Paint(pen, he.Head, view.OnFace, "side");
        foreach (var part in he.Face)
        {
            // While he talks, the open mouth stands in for his own.
            if (pose.Talk > 0 && Likeness.IsMouth(part.Name)) continue;
            var move = part.Name == "brows" && pose.Brow != 0 ? p => view.OnFace(p) - new Vector2(0, pose.Brow)
                : Likeness.IsNose(part.Name) ? view.OnNose
                : (Func<Vector2, Vector2>)view.OnFace;
            pen.Fill(part.Lines, move, part.Color);
        }
        foreach (var eye in he.Eyes) PaintEye(pen, view, eye, pose.Gaze);
        if (pose.Blinks)
            foreach (var lid in he.Eyelids) Paint(pen, lid, view.OnFace);
        if (pose.Talk <= 0) return;
        var middle = he.MouthHeight;
        Paint(pen, he.OpenMouth,
            p => view.OnFace(new(Middle + (p.X - Middle) * float.Lerp(0.82f, 1, pose.Talk), middle + (p.Y - middle) * pose.Talk)));
    }

    /// <summary>The iris moves inside the white. Turned aside, the eyes stay with the one he talks to.</summary>
    private static void PaintEye(FigurePen pen, HeadView view, Piece[] eye, Vector2 gaze)
    {
        if (eye.FirstOrDefault(x => x.Name == "white") is not { } white) return;
        pen.Fill(white.Lines, view.OnFace, white.Color);
        pen.Inside(white.Lines, view.OnFace, () => Paint(pen, eye.Where(IsIris), p => view.OnFace(p) + view.Gaze + gaze));
        Paint(pen, eye.Where(x => x != white && !IsIris(x)), view.OnFace);

        static bool IsIris(Piece part) => part.Name.Contains("iris") || part.Name.Contains("pupil") || part.Name.Contains("light");
    }

    private void PaintEar(FigurePen pen, HeadView view, int side)
    {
        if (IsEarCovered(side)) return;
        foreach (var part in ears) pen.Fill(Array.FindAll(part.Lines, x => (x[0].X - Middle) * side > 0), view.OnEar, part.Color);
    }

    /// <summary>From the frame back to the near ear.</summary>
    private void PaintGlassesArm(FigurePen pen, HeadView view)
    {
        if (he.Glasses.FirstOrDefault(x => x.Name == "arms") is not { } arm) return;
        var y = he.IsWoman ? 86 : 95;
        var (from, to) =
            (view.OnGlasses(new(Middle - view.Far * 47, y)), new Vector2(Middle - view.Far * 60 * view.Cos + 8 * view.Sin, y + 2));
        pen.Limb([new(new(from, 0), 1.2f), new(new(to, 0), 1.2f)], arm.Color);
    }

    private static void Paint(FigurePen pen, IEnumerable<Piece> pieces, Func<Vector2, Vector2> move, string? name = null)
    {
        foreach (var piece in pieces)
            if (name is null || piece.Name == name) pen.Fill(piece.Lines, move, piece.Color);
    }
}
