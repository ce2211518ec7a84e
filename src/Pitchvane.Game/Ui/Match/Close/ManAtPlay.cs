using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Somebody on the pitch, seen from near. Pictures of his head are kept while he looks the same way.</summary>
/// <param name="isKeeper">With long sleeves and gloves.</param>
public sealed class ManAtPlay(Person who, bool isKeeper = false) : IDisposable
{
    /// <summary>In degrees: heads that differ by less share a picture.</summary>
    private const int step = 3, mostTurned = 38;

    private static readonly ShapeBuilder shade = new();

    private readonly FigureDrawing figure = new(who);
    private readonly Dictionary<(int Turn, int Nod, bool Shouts, bool Away, int Size), Bitmap> heads = [];

    public void Dispose()
    {
        foreach (var head in heads.Values) head.Dispose();
        heads.Clear();
    }

    /// <param name="feet">The spot on the lawn below his hips.</param>
    /// <param name="size">Points for each unit of his body: see <see cref="BodyShape"/>.</param>
    public void Paint(Canvas canvas, Vector2 feet, float size, Stance stance, bool shouts = false, float card = 0)
    {
        canvas.Save();
        canvas.Move(feet.X, feet.Y);
        canvas.Scale(size);
        figure.PaintAtPlay(canvas, stance, isKeeper, x => x.Draw(Head(stance, shouts, size), FigureDrawing.HeadBox), card);
        canvas.Restore();
    }

    /// <summary>Every bone laid on the lawn along the light.</summary>
    /// <param name="flat">How much of its depth is seen of the lawn there.</param>
    public static void PaintShadow(Canvas canvas, Vector2 feet, float size, Stance stance, float flat, Vector2 light, Color colour)
    {
        var joints = new Joints(stance);
        canvas.Save();
        canvas.Move(feet.X, feet.Y);
        canvas.Scale(size, size * flat);
        foreach (var leg in joints.Legs) Bones([(leg.Hip, 46), (leg.Knee, 34), (leg.Ankle, 24), (leg.Toe, 16)]);
        foreach (var arm in joints.Arms) Bones([(arm.Shoulder, 28), (arm.Elbow, 22), (arm.Wrist, 18)]);
        Bones([(default, 84), (joints.Waist, 88), (joints.Neck, 92)]);
        Bones([(joints.Neck, 40), (joints.Head - new Vector3(0, 80, 0), 74)]);
        canvas.FillShape(shade, colour);
        canvas.Restore();

        void Bones(ReadOnlySpan<(Vector3 At, float Radius)> bones)
        {
            Span<Ball> balls = stackalloc Ball[bones.Length];
            for (var i = 0; i < balls.Length; i++)
            {
                var (at, high) = (bones[i].At, -joints.OnLawn(bones[i].At).Y);
                balls[i] = new(new(at.X + high * light.X, at.Z - high * light.Y, 0), bones[i].Radius);
            }
            LimbOutline.Trace(shade, balls, cut: null);
        }
    }

    private Bitmap Head(Stance stance, bool shouts, float size)
    {
        var turn = (int)MathF.Round(Math.Clamp(stance.Head.X, -mostTurned, mostTurned) / step) * step;
        var nod = (int)MathF.Round(stance.Head.Z / step) * step;
        var key = (turn, nod, shouts, stance.FacesAway, (int)MathF.Ceiling(size * 10));
        if (heads.TryGetValue(key, out var kept)) return kept;
        var (box, scale) = (FigureDrawing.HeadBox, key.Item5 / 10f);
        return heads[key] = Picture.Paint(box.Width * scale, box.Height * scale, canvas =>
        {
            canvas.Scale(scale);
            canvas.Move(-box.X, -box.Y);
            if (stance.FacesAway) figure.PaintHeadFromBehind(canvas);
            else figure.PaintHeadAlone(canvas, new(turn, nod, Brow: shouts ? 4 : 0, Talk: shouts ? 1 : 0));
        }, Ui.PixelScale);
    }
}
