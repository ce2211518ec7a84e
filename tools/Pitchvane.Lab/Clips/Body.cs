using System.Numerics;

namespace Pitchvane.Lab.Clips;

/// <summary>A man on his legs. Whoever runs, runs like this: nobody starts, stops or turns at once.</summary>
public sealed class Body(Vector2 place, Vector2 speed, float top)
{
    public const float Sprint = 8.6f;

    private const float SpeedUp = 10, Brake = 11, Bend = 12;

    public Vector2 Place { get; set; } = place;

    public Vector2 Speed { get; set; } = speed;

    /// <summary>One step with the speed he would like to have.</summary>
    public void Push(Vector2 wish)
    {
        var pace = Speed.Length();
        if (pace <= 0.25f && wish.Length() <= 0.05f)
        {
            Speed = Vector2.Zero;
            return;
        }
        var ahead = pace > 0.25f ? Speed / pace : Vector2.Normalize(wish);
        var aside = new Vector2(-ahead.Y, ahead.X);
        var gain = Math.Max(0.4f, SpeedUp * (1 - pace / (top * 1.06f)));
        Speed += ahead * Math.Clamp(Vector2.Dot(wish, ahead) - pace, -Brake * Film.Step, gain * Film.Step)
            + aside * Math.Clamp(Vector2.Dot(wish, aside), -Bend * Film.Step, Bend * Film.Step);
        Speed = Film.Shorten(Speed, Math.Max(top, pace - Brake * Film.Step));
        Place += Speed * Film.Step;
    }
}

/// <summary>Where a man is at one moment, and how. A keeper in the air falls to one side of the screen, reaching ever further.</summary>
public readonly record struct Moment(Vector2 Place, Vector2 Speed, float Height = 0, int DiveSide = 0, int Reach = 0)
{
    public float Pace => Speed.Length();
}
