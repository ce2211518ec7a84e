using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>
/// A big moment that has the screen to itself for a few seconds. Every picture of it follows from the time alone, so it can be
/// skipped, by any key or click, and be drawn at any pace. It stands in the layout, hidden, until somebody plays it.
/// <see cref="Easing"/> moves what is in it; <see cref="CrowdRows"/>, <see cref="FlapNumber"/>, <see cref="PaperShower"/>,
/// <see cref="PosedFigure"/> and <see cref="Spotlight"/> are what it is made of.
/// </summary>
public abstract class Ceremony : Element
{
    /// <summary>Every second frame brings a picture; two frames may be a little shorter than a thirtieth.</summary>
    private const float picture = 1 / 40f;

    /// <summary>Nobody skips what he hasn't seen yet.</summary>
    private const float leastSeen = 0.25f;

    private IReadOnlyList<(float At, SFX Sound)> sounds = [];
    private Motion? running;
    private Action? over;
    private float end;

    protected Ceremony() => (Visible, TrapsFocus, Clips) = (false, true, true);

    public bool IsPlaying => over is not null;

    /// <summary>
    /// Seconds from its beginning to the picture that is seen. It stands still between two of them, or whatever stirs below would bring
    /// a piece of the next one into this.
    /// </summary>
    protected float Time { get; private set; }

    /// <summary>When it is over it stays as it is, until whoever shows it takes it away.</summary>
    protected virtual bool Rests => false;

    protected override bool IsSolid => true;

    public void Skip() => End();

    /// <summary>After it, or at once.</summary>
    public void WhenOver(Action act)
    {
        if (IsPlaying) over += act;
        else act();
    }

    /// <param name="sounds">What is heard, and when.</param>
    /// <param name="after">So long whatever lies below can still be seen. Less than nothing leaves out the beginning.</param>
    protected void Play(float seconds, Action over, IReadOnlyList<(float At, SFX Sound)> sounds, float after = 0)
    {
        if (IsPlaying) End();
        (this.over, this.sounds, end, Time) = (over, sounds, seconds, float.NegativeInfinity);
        RunFrom(-after);
    }

    /// <summary>Whatever was painted for it is no longer needed.</summary>
    protected abstract void Forget();

    /// <summary>A screen that is laid out anew, because its window was pulled to another size, goes on where it was.</summary>
    protected override void Entered()
    {
        if (IsPlaying) RunFrom(Time);
    }

    /// <summary>Elements that stand in it go where they are now.</summary>
    protected virtual void MoveParts() { }

    protected override void Left()
    {
        running?.Stop();
        Forget();
    }

    private void RunFrom(float begin) =>
        running = Motion.Start(end - begin, x => Show(float.Lerp(begin, end, x)), End, isEven: true);

    private void Show(float now)
    {
        if (now >= leastSeen && Input.IsAnythingPressed)
        {
            if (Ui.Hovered is null || !Input.IsPressed(PointerButton.Left)) Input.Clear(); // what lies over it is pressed as well
            End();
            return;
        }
        if (now - Time < picture) return;
        foreach (var (at, sound) in sounds)
            if (at > Time && at <= now) SoundManager.PlaySoundEffect(sound);
        (Time, Visible) = (now, now >= 0);
        MoveParts();
        Repaint();
    }

    private void End()
    {
        running?.Stop();
        var done = over;
        over = null;
        if (Rests)
        {
            Time = end;
            MoveParts();
            Repaint();
        }
        else
        {
            Visible = false;
            Forget();
        }
        done?.Invoke();
    }
}
