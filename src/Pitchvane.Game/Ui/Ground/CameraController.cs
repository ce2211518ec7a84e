using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Circles round one building at a time, and glides from one to the next.</summary>
public sealed class CameraController(Space space)
{
    /// <summary>How fast it comes closer to where it wants to be: all but a twentieth of the way in three parts of a second.</summary>
    private const float panSpeed = 5, zoomDampening = 12;

    /// <summary>In degrees for each point that the pointer moves, and in parts of the distance for each notch of the wheel.</summary>
    private const float turnRate = 0.25f, zoomRate = 0.12f;

    /// <summary>Nobody sees it move any more.</summary>
    private const float errorMargin = 0.02f;

    private CameraSettings _activeSettings = null!;
    private View current, desired;

    /// <summary>On its way to another building, it listens to nobody.</summary>
    private bool targetTweening;

    public FocusTarget CurrentFocusTarget { get; private set; }

    /// <summary>An upright window shows less to both sides, but the whole height stays free.</summary>
    private static float Widening => Ui.IsUpright ? 1 : 1.2f;

    public void SetFocus(FocusTarget target, int stadiumTier, bool atOnce = false)
    {
        CurrentFocusTarget = target;
        _activeSettings = CameraSettings.Of(target, stadiumTier);
        // By the shorter way round.
        var turns = MathF.Round((current.xDeg - _activeSettings.defaultXAngle) / 360) * 360;
        desired = new(_activeSettings.Focus, _activeSettings.defaultXAngle + turns,
            _activeSettings.defaultYAngle, _activeSettings.defaultDistance * Widening);
        space.ShadeAround(desired.Focus, desired.Distance * 1.1f);
        targetTweening = !atOnce;
        if (atOnce) Place(desired);
    }

    public void Turn(Vector2 by)
    {
        if (targetTweening) return;
        desired = desired with
        {
            xDeg = desired.xDeg - by.X * turnRate,
            yDeg = Math.Clamp(desired.yDeg + by.Y * turnRate, CameraSettings.yMinLimit, CameraSettings.yMaxLimit),
        };
    }

    /// <summary>The closer it is, the smaller its steps.</summary>
    public void Zoom(float notches)
    {
        if (targetTweening) return;
        var distance = desired.Distance * MathF.Pow(1 - zoomRate, notches);
        var (nearest, farthest) = (_activeSettings.minDistance * Widening, _activeSettings.maxDistance * Widening);
        desired = desired with { Distance = Math.Clamp(distance, nearest, farthest) };
    }

    public void Update(float seconds)
    {
        if (current == desired) return;
        var next = View.Lerp(current, desired, Math.Min(1, seconds * (targetTweening ? panSpeed : zoomDampening)));
        if (next.IsNear(desired, errorMargin)) (next, targetTweening) = (desired, false);
        Place(next);
    }

    private void Place(View view)
    {
        current = view;
        var ((sineX, cosineX), (sineY, cosineY)) =
            (MathF.SinCos(float.DegreesToRadians(view.xDeg)), MathF.SinCos(float.DegreesToRadians(view.yDeg)));
        space.Target = view.Focus;
        space.Eye = view.Focus + view.Distance * new Vector3(cosineY * sineX, sineY, cosineY * cosineX);
    }

    /// <param name="xDeg">0 looks from the south, 90 from the east.</param>
    private readonly record struct View(Vector3 Focus, float xDeg, float yDeg, float Distance)
    {
        public static View Lerp(View a, View b, float part) =>
            new(Vector3.Lerp(a.Focus, b.Focus, part), float.Lerp(a.xDeg, b.xDeg, part),
                float.Lerp(a.yDeg, b.yDeg, part), float.Lerp(a.Distance, b.Distance, part));

        public bool IsNear(View other, float margin) => Vector3.Distance(Focus, other.Focus) < 10 * margin
            && MathF.Abs(xDeg - other.xDeg) < margin && MathF.Abs(yDeg - other.yDeg) < margin
            && MathF.Abs(Distance - other.Distance) < 10 * margin;
    }
}
