using System.Numerics;
using static Pitchvane.Game.Silhouette;

namespace Pitchvane.Game;

public sealed partial class FigureDrawing
{
    private static readonly (Color Lit, Color Shade)
        trousers = (Color.Hex(0x38433F), Color.Hex(0x2B3531)), shoes = (Color.Hex(0x2D3337), Color.Hex(0x1B1F22));

    private static readonly Vector2[] shoe =
        [new(-14, 0), new(-17, 14), new(-20, 27), new(-17, 36), new(17, 36), new(20, 27), new(17, 14), new(14, 0), new(-14, 0)];

    private void PaintLegs(FigurePen pen, BodyView view)
    {
        var isInKit = cut == Cut.Kit;
        var (lit, shade) = isInKit ? (outfit.Shorts, outfit.Shorts.Shaded()) : cut.IsSuit ? (coat.Color, coat.Shaded()) : trousers;
        foreach (var side in new[] { 1, -1 })
        {
            Vector3 hip = view.At(side * body.Hip, 530, 0), knee = view.At(side * (body.Hip + 3), 738, 6),
                ankle = view.At(side * (body.Hip + 4), 938, -4), toe = view.At(side * (body.Hip + 11), 958, 40);
            PaintShoe(pen, ankle, toe);
            if (isInKit) PaintBareLeg(pen, hip, knee, ankle, lit, shade);
            else
            {
                var (wide, narrow, end) = (body.Leg.X * cut.Legs, body.Leg.Y * cut.Legs, body.Leg.Z * cut.Legs);
                pen.Limb(Ball.Bend(new(hip, wide), new(knee, narrow), new(ankle, end), 60), lit, shade, cut: 0.12f);
            }
        }
        PaintSeat(pen, view, lit);
    }

    /// <summary>The thighs come towards the viewer; a player's, in his kit.</summary>
    private void PaintSeatedLegs(FigurePen pen, BodyView view)
    {
        foreach (var side in new[] { -1, 1 })
        {
            Vector3 hip = view.At(side * (body.Hip + 1), 522, 0), knee = view.At(side * (body.Hip + 21), 590, 130),
                ankle = view.At(side * (body.Hip + 17), 800, 66), toe = view.At(side * (body.Hip + 31), 826, 92);
            var sock = Vector3.Lerp(knee, ankle, 0.42f);
            pen.Limb([new(ankle + new Vector3(0, 8, 0), 17), new(toe, 17)], shoes.Lit, shoes.Shade);
            pen.Limb([new(knee, 23), new(ankle, 23)], flesh.Lit, flesh.Shade);
            pen.Limb([new(Vector3.Lerp(knee, ankle, 0.34f), 23.5f), new(sock, 23.5f)], outfit.Second, outfit.Second.Shaded());
            pen.Limb([new(sock, 22), new(ankle, 22)], outfit.First, outfit.First.Shaded());
            pen.Limb([new(hip, 46), new(knee - new Vector3(0, 14, 0), 46)], outfit.Shorts, outfit.Shorts.Shaded());
            pen.Limb([new(knee + new Vector3(0, 18, 0), 28)], flesh.Lit, flesh.Shade);
        }
    }

    private static void PaintShoe(FigurePen pen, Vector3 ankle, Vector3 toe)
    {
        var outline = Array.ConvertAll(shoe, p => new Vector2(float.Lerp(ankle.X, toe.X, p.Y / 36) + p.X, ankle.Y + p.Y + 2));
        Vector2[][] round = [Soft(outline)];
        pen.Fill(round, null, shoes.Shade);
        pen.Inside(round, null, () => pen.Fill([outline], p => p - new Vector2(7, 5), shoes.Lit));
    }

    /// <summary>Shorts to above the knee, socks from below it.</summary>
    private void PaintBareLeg(FigurePen pen, Vector3 hip, Vector3 knee, Vector3 ankle, Color lit, Color shade)
    {
        var skin = Ball.Bend(new(hip, body.Leg.X * 0.8f), new(knee, body.Leg.Y * 0.8f), new(ankle, body.Leg.Z * 0.8f), 60);
        pen.Limb(skin, flesh.Lit, flesh.Shade);
        var sock = Vector3.Lerp(knee, ankle, 0.28f);
        PaintSock(sock, outfit.Second);
        PaintSock(Vector3.Lerp(sock, ankle, 0.12f), outfit.First);
        pen.Limb([new(hip, body.Leg.X * 1.04f), new(Vector3.Lerp(hip, knee, 0.74f), body.Leg.X)], lit, shade, cut: 0.12f);

        void PaintSock(Vector3 top, Color color) =>
            pen.Limb([new(ankle, body.Leg.Z * 0.84f), new(top, body.Leg.Y * 0.88f)], color, color.Shaded(), cut: 0.2f);
    }

    /// <summary>Between the legs and under the hem, with the hem's shadow on it.</summary>
    private void PaintSeat(FigurePen pen, BodyView view, Color color)
    {
        var outer = body.Hip + body.Leg.X * cut.Legs;
        Vector2[] right =
            [new(body.Half[470] - 3, Math.Min(474, cut.Hem - 8)), new(outer + 2, 505), new(outer, 545), new(34, 562), new(0, 592)];
        var left = right.SkipLast(1).Reverse().Select(p => p with { X = -p.X });
        Vector2[][] seat = [[.. right.Concat(left).Select(p => new Vector2(Middle + p.X, p.Y))]];
        pen.Fill(seat, view.On, color);
        if (cut.Hem < 545) pen.Inside(seat, view.On, () => pen.Fill([Finer(Box(0, 470, 256, cut.Hem + 9 - 470))], view.On, shadow));
    }
}
