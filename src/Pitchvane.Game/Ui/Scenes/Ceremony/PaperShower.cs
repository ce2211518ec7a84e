using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Paper from two cannons in the lower corners. Each piece is braked by the air and then sinks; its way has a closed form, so
/// nothing is stepped. It tumbles, its back is darker, and where it lands it stays. All pieces of a colour are one shape.
/// </summary>
public sealed class PaperShower
{
    private const float brake = 2.4f, sinks = 480, dark = 0.32f;

    private static readonly ShapeBuilder shape = new();

    private readonly Color[] colours;
    private readonly Piece[] pieces;

    /// <param name="box">Where it flies; its lowest twentieth is the floor.</param>
    public PaperShower(int count, Rect box, params Color[] colours)
    {
        this.colours = colours;
        var random = new RandomSource(count);
        pieces = [.. Enumerable.Range(0, count).Select(i => Piece.Thrown(random, box, isLeft: i % 2 == 0, i % colours.Length))];
    }

    /// <param name="time">Since the cannons went off.</param>
    public void Paint(Canvas canvas, float time)
    {
        for (var colour = 0; colour < colours.Length; colour++)
            foreach (var isBack in (ReadOnlySpan<bool>)[false, true])
            {
                foreach (var piece in pieces)
                    if (piece.Colour == colour) piece.AddTo(shape, time, isBack);
                canvas.FillShape(shape, isBack ? Color.Lerp(colours[colour], Color.Black, dark) : colours[colour]);
            }
    }

    private readonly record struct Piece(
        Vector2 From, Vector2 Speed, Vector2 Size, float Floor, float Turn, float Flip, float Phase, float Start, int Colour)
    {
        public static Piece Thrown(RandomSource random, Rect box, bool isLeft, int colour)
        {
            var scale = box.Height / 900;
            var aside = 120 + 1650 * random.Next(0f, 1f) * random.Next(0.35f, 1f);
            var speed = new Vector2(isLeft ? aside : -aside, -random.Next(1000f, 2700f));
            return new(new(isLeft ? box.X - 20 : box.Right + 20, box.Y + box.Height * 0.78f), speed * scale,
                new Vector2(random.Next(9f, 16f), random.Next(14f, 23f)) * scale, box.Bottom - random.Next(0, 0.05f) * box.Height,
                random.Next(0, MathF.Tau), random.Next(5f, 12f), random.Next(0, MathF.Tau), random.Next(0, 0.5f), colour);
        }

        public void AddTo(ShapeBuilder shape, float time, bool isBack)
        {
            var seconds = time - Start;
            if (seconds < 0) return;
            var at = At(seconds);
            var lies = at.Y >= Floor;
            var width = lies ? 0.9f : MathF.Cos(Phase + Flip * seconds);
            if (isBack != width < 0) return;
            var (sin, cos) = MathF.SinCos(Turn + (lies ? 0 : seconds));
            var flat = new Vector2(1, lies ? 0.3f : 1);
            var (across, along) = (new Vector2(cos, sin) * Size.X / 2 * width * flat, new Vector2(-sin, cos) * Size.Y / 2 * flat);
            if (lies) at.Y = Floor;
            shape.Add([at - across - along, at + across - along, at + across + along, at - across + along]);
        }

        private Vector2 At(float seconds)
        {
            var way = (1 - MathF.Exp(-brake * seconds)) / brake;
            return new(From.X + Speed.X * way, From.Y + (Speed.Y - sinks) * way + sinks * seconds);
        }
    }
}
