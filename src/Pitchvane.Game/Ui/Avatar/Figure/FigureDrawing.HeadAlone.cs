using System.Numerics;

namespace Pitchvane.Game;

public sealed partial class FigureDrawing
{
    /// <summary>A head has as much room around it as the highest hair needs.</summary>
    internal static readonly Rect HeadBox = new(-22, -70, 300, 330);

    private static readonly Vector2[] nape =
    [
        new(40, -60), new(216, -60), new(216, 112), new(184, 128), new(168, 146), new(128, 153), new(88, 146), new(72, 128), new(40, 112),
    ];
    private static readonly Vector2[] awayFromLight =
        [new(152, -60), new(147, 30), new(158, 90), new(154, 160), new(260, 160), new(260, -60)];

    internal void PaintHeadAlone(Canvas canvas, HeadPose pose)
    {
        var pen = new FigurePen(canvas);
        pose = InHisMood(pose);
        var view = new HeadView(pose.Turn, pose.Nod, FaceIsFirm, skullWidth, hair.HalfWidth, Chin);
        PaintBehindHead(pen, view);
        PaintHead(pen, view, pose);
    }

    /// <summary>Ears, and hair without a face.</summary>
    internal void PaintHeadFromBehind(Canvas canvas)
    {
        var pen = new FigurePen(canvas);
        foreach (var ear in ears) pen.Fill(ear.Lines, null, ear.Color);
        var skull = he.Head.First(x => x.Name == "skull").Lines;
        pen.Fill(skull, null, flesh.Lit);
        Vector2[][] front = [.. hair.Head.Where(x => x.Color.A > 0.9f).SelectMany(x => x.Lines)];
        if (front.Length == 0) return;
        pen.Inside(skull, null, () => pen.Fill([nape], null, hair.ColorBehindFace(isEarCovered: false)));
        pen.Fill(front, null, hair.ColorBehindFace(isEarCovered: false));
        var dark = hair.ColorBehindFace(isEarCovered: true);
        pen.Inside(skull, null, () => pen.Inside([nape], null, () => pen.Fill([awayFromLight], null, dark)));
        pen.Inside(front, null, () => pen.Fill([awayFromLight], null, dark));
    }
}
