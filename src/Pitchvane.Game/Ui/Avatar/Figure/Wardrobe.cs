using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// The layers of a portrait on the canvas of the figure, which is that of a man's face: a woman's is shrunk and moved, so that
/// heads are equally large.
/// </summary>
internal sealed class Wardrobe(bool isWoman, FacePainter.Places places)
{
    public Piece[] Get(Picture? picture, Func<Color, Color> color, Rect? place = null, bool isMirrored = false)
    {
        if (picture is null) return [];
        var put = place is { } box ? Into(picture.Box, box, isMirrored) : Matrix3x2.Identity;
        if (isWoman) put *= Matrix3x2.CreateScale(0.64f) * Matrix3x2.CreateTranslation(46.08f, -25.09f);
        return Array.ConvertAll(picture.Outlines, x => new Piece(
            x.Name, color(x.Fill), Array.ConvertAll(x.Lines, line => Array.ConvertAll(line, point => Vector2.Transform(point, put)))));
    }

    /// <summary>One picture serves both eyes.</summary>
    public Piece[][] GetEyes(Picture? picture, Func<Color, Color> color) =>
        [Get(picture, color, places.LeftEye), Get(picture, color, places.RightEye, isMirrored: true)];

    private static Matrix3x2 Into(Rect from, Rect place, bool isMirrored)
    {
        var to = from.FitInto(place);
        var scale = to.Width / from.Width;
        return isMirrored
            ? Matrix3x2.CreateTranslation(-from.X, -from.Y) * Matrix3x2.CreateScale(-scale, scale) * Matrix3x2.CreateTranslation(to.Right, to.Y)
            : Matrix3x2.CreateTranslation(-from.X, -from.Y) * Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(to.X, to.Y);
    }
}
