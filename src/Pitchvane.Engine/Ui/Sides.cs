namespace Pitchvane.Engine;

/// <summary>Room at the four sides of a box: one number for all, or (above and below, left and right).</summary>
public readonly record struct Sides(float Left = 0, float Top = 0, float Right = 0, float Bottom = 0)
{
    public float Across => Left + Right;

    public float Down => Top + Bottom;

    public static implicit operator Sides(float all) => new(all, all, all, all);

    public static implicit operator Sides((float Vertical, float Horizontal) both) =>
        new(both.Horizontal, both.Vertical, both.Horizontal, both.Vertical);
}
