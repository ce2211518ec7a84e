/*
 * Makes the small pieces from which the moves are written: routes, legs and touches. A move lists
 * legs inside From or Standing, and touches in its Play. The defaults here hold until a move
 * replaces them through a with expression.
 */
namespace Pitchvane.Lab.Clips;

/// <summary>The moves that are known, each a little different every time.</summary>
public static partial class Plays
{
    private static Route From(float x, float y, params Leg[] legs) => new(new(x, y), legs);

    private static Route Standing(float x, float y, params Leg[] legs) => new(new(x, y), legs, Stands: true);

    private static Leg To(float time, float x, float y) => new(time, x, y);

    private static Leg Late(float time, float x, float y) => new(time, x, y, IsLate: true);

    private static Touch Carry(float time, int man) => new(time, man, Kind.Carry);

    private static Touch Pass(float time, int man, float lands = 0) => new(time, man, Kind.Pass) { Flight = new() { Lands = lands } };

    private static Touch Cross(float time, int man, float curl = -1.2f, float lands = 0) =>
        new(time, man, Kind.Cross) { Flight = new() { Curl = curl, Lands = lands } };

    private static Touch Nod(float time, int man) => new(time, man, Kind.Nod) { Flight = new() { Lands = 0.9f } };

    /// <summary>
    /// Flight is set as a whole, so a move that replaces it through with loses Lands unless it
    /// gives it again.
    /// </summary>
    private static Touch Shot(float time, int man, float least = 24, float most = 28) =>
        new(time, man, Kind.Shot) { Speed = (least, most) };

    /// <summary>
    /// Built on Shot for the faster speed of 28 to 32; the curl is drawn anew at each call.
    /// </summary>
    private static Touch FarShot(float time, int man, Chance chance) =>
        Shot(time, man, 28, 32) with { Reaction = (0.28f, 0.46f), Flight = new() { Curl = chance.Near(0, 0.5f) } };

    private static Touch Header(float time, int man, Kind kind = Kind.Head) => new(time, man, kind) { Speed = (15, 18) };
}
