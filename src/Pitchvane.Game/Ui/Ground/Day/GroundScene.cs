using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// A ground on a day, at its hour and in its weather. It is a kept picture that costs nothing while it rests; another hour is
/// wiped over it behind a slanting edge.
/// </summary>
public sealed class GroundScene(GroundCamera camera) : Element
{
    /// <summary>How far the edge leans, in parts of the height.</summary>
    private const float lean = 0.5f;

    /// <summary>The middle of the words on it, in parts of the width: they turn white or dark when the edge has come so far.</summary>
    private const float words = 0.25f;

    /// <summary>A picture that had to be waited for appears softly; without a wait it is simply there.</summary>
    private const float noWait = 0.05f, softly = 0.2f;

    private GroundDay? day, next, last;
    private IReadOnlyList<GroundDay> soon = [];
    private Motion? wiping;
    private float wiped, appeared = 1;
    private double? awaitedSince;

    /// <summary>Paints what stands on the land behind all trees, on a day that has room for it.</summary>
    public Action<Canvas, Rect>? BehindTrees { get; set; }

    /// <summary>Another hour or day is to be seen.</summary>
    public event Action? Turned;

    /// <summary>Its sky is dark, and words on it are white.</summary>
    public bool IsDark => BehindWords is { } seen && HourLight.Of(seen.Hour, seen.Weather).NeedsWhite;

    private GroundDay? BehindWords => Edge + Slant < words * Bounds.Width ? next : day;

    /// <summary>How far the new hour has come at the foot; at the top it lags behind.</summary>
    private float Edge => next is null ? Bounds.Width : Bounds.Width - wiped * (Bounds.Width + Slant);

    private float Slant => lean * Bounds.Height;

    public void Show(GroundDay today)
    {
        if (today.Name == (next ?? day)?.Name) return;
        wiping?.Stop();
        (day, next) = (today, null);
        Turned?.Invoke();
        Repaint();
    }

    /// <summary>These pictures are taken while nobody waits for them, once the one of today is there.</summary>
    public void Prepare(params IReadOnlyList<GroundDay> days)
    {
        soon = days;
        Repaint();
    }

    /// <summary>Wipes from the right to another picture; false when that is not there yet.</summary>
    public bool PassTo(GroundDay later, float seconds, Action done)
    {
        if (Bounds.Width < 1 || Find(later) is null) return false;
        wiping?.Stop();
        (next, wiped) = (later, 0);
        wiping = Motion.Start(seconds, x =>
        {
            var wasDark = IsDark;
            wiped = x;
            if (IsDark != wasDark) Turned?.Invoke();
            Repaint();
        }, () =>
        {
            (day, next) = (later, null);
            Turned?.Invoke();
            Repaint();
            done();
        }, isEven: true);
        return true;
    }

    /// <summary>Where something stands on the picture that is seen, in the element's own coordinates; null without one.</summary>
    public Vector2? PlaceOf(Vector3 thing) => (last ?? day) is not { } seen || Find(seen) is not { } photograph ? null
        : photograph.Find(thing) * new Vector2(Bounds.Width, Bounds.Height);

    protected override void Paint(Canvas canvas, Rect box)
    {
        if (day is null) return;
        canvas.Clip(box);
        if (Find(day) is null) awaitedSince ??= Clock.UnscaledTime;
        else
        {
            if (last is null && Clock.UnscaledTime - awaitedSince > noWait) Motion.Start(softly, Appear);
            last = day;
            foreach (var later in soon) Find(later, isUrgent: false);
            soon = [];
        }
        Paint(canvas, box, last ?? day); // until the new picture has come, the old one stays
        if (next is null) return;
        var (edge, slant) = (Edge, Slant);
        canvas.Save();
        canvas.Clip(Shape.Polygon(
            new Vector2(edge + slant, 0), new(box.Width + slant, 0), new(box.Width + slant, box.Height), new(edge, box.Height)));
        Paint(canvas, box, next);
        canvas.Restore();
        canvas.Line(edge + slant, 0, edge, box.Height, Color.Hex(0xFFF8DC), 2);
    }

    private void Appear(float part)
    {
        appeared = part;
        Repaint();
    }

    private void Paint(Canvas canvas, Rect box, GroundDay when)
    {
        var light = HourLight.Of(when.Hour, when.Weather);
        var photograph = Find(when);
        var horizon = (photograph?.Horizon ?? 0.3f) * box.Height + 3;
        if (!when.IsOpen) Skies.Paint(canvas, box, light, horizon);
        if (photograph is null || appeared < 1)
        {
            if (when.IsOpen) canvas.Fill(box, GroundColours.Turf);
            else canvas.Fill(box with { Y = box.Height * 0.3f, Height = box.Height * 0.7f }, light.Haze);
            if (when.IsForTitle) BehindTrees?.Invoke(canvas, box);
        }
        if (photograph is null) return;
        canvas.SaveFaded(appeared);
        canvas.Draw(photograph.Picture, box);
        if (photograph.Standing is { } standing)
        {
            BehindTrees?.Invoke(canvas, box);
            canvas.Draw(standing, box);
        }
        if (light.IsDark && !when.IsOpen) Skies.PaintLights(canvas, box, photograph, when.Plan);
        canvas.Restore();
        Skies.Fall(canvas, box, when.Weather, when.IsOpen ? Clock.UnscaledTime : 0);
    }

    private GroundPhotograph? Find(GroundDay when, bool isUrgent = true)
    {
        var (width, height) = ((int)(Bounds.Width * Ui.PixelScale), (int)(Bounds.Height * Ui.PixelScale));
        return width < 1 || height < 1 ? null : GroundAlbum.Find(when, camera, width, height, Repaint, isUrgent);
    }
}
