using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Somebody's hair. What its picture paints before the hair itself hangs behind the head, tails and plaits, unless it lies on
/// the skull.
/// </summary>
internal sealed class Haircut
{
    private readonly Vector2[][] front;
    private readonly (Color Lit, Color Shade) behindFace;

    public Haircut(Piece[] pieces, Func<Color, Color> colour, Func<float, float> skull)
    {
        var main = Array.FindIndex(pieces, x => x.Name is "hair" or "top");
        for (var i = 0; i < pieces.Length; i++) (Hangs(pieces[i], i, main) ? Tail : Head).Add(pieces[i]);
        front = [.. Head.Where(x => x.Color.A > 0.9f).SelectMany(x => x.Lines)];
        HalfWidth = Silhouette.HalfWidths(front, 10);
        var hanging = Tail.Where(x => x.Name is "behind" or "nape" or "long" or "braids").SelectMany(x => x.Lines);
        BehindFace = Silhouette.Fill(front, [.. hanging], skull);
        behindFace = (colour(Color.Hex(0xCEC8CA)), colour(Color.Hex(0xA9A3A5)));
        CoversLeftEar = CoversEar(-1);
        CoversRightEar = CoversEar(1);
        Top = pieces.SelectMany(x => x.Lines).Select(x => x.Min(p => p.Y)).Append(BodyShape.Hair).Min();
    }

    public List<Piece> Tail { get; } = [];

    public List<Piece> Head { get; } = [];

    /// <summary>What shows between cheek and hair on the far side of a turned head.</summary>
    public Vector2[][] BehindFace { get; }

    public Func<float, float> HalfWidth { get; }

    public float Top { get; }

    public bool CoversLeftEar { get; }

    public bool CoversRightEar { get; }

    public Color ColorBehindFace(bool isEarCovered) => isEarCovered ? behindFace.Shade : behindFace.Lit;

    /// <summary>Shaved temples lie on the skin.</summary>
    public static bool IsShaved(Piece piece) => piece.Name.StartsWith("fade", StringComparison.Ordinal);

    private static bool Hangs(Piece piece, int index, int main) => main < 0
        ? piece.Name is "behind" or "braids-back"
        : index < main && !IsShaved(piece) && piece.Name is not ("side" or "sides" or "under" or "thin" or "base");

    private bool CoversEar(int side) =>
        new[] { 96, 104, 112 }.Count(y => Silhouette.Contains(front, new(BodyShape.Middle + side * 63, y))) > 1;
}
