using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Where a yard of the ground is on the screen. The camera moves by whole pixels, so that nothing shivers.</summary>
/// <param name="Scale">Points to the yard.</param>
internal readonly record struct ClipCamera(Vector2 Centre, float Scale, Rect Box)
{
    public static ClipCamera Over(Vector2 place, float scale, Rect box)
    {
        var pixels = scale * Ui.PixelScale;
        return new(new(MathF.Round(place.X * pixels) / pixels, MathF.Round(place.Y * pixels) / pixels), scale, box);
    }

    public float X(float x) => Box.Width / 2 + (x - Centre.X) * Scale;

    public float Y(float y, float height = 0) => Box.Height / 2 - (y - Centre.Y + height * ClipFigure.Up) * Scale;

    public Vector2 At(Vector2 place, float height = 0) => new(X(place.X), Y(place.Y, height));

    public Rect Area(float left, float foot, float right, float top) => new(X(left), Y(top), (right - left) * Scale, (top - foot) * Scale);

    public bool Sees(Rect area) => area.Touches(Box);
}
