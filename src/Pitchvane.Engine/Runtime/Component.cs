using System.Collections;

namespace Pitchvane.Engine;

/// <summary>
/// Behaviour of a scene object. The hooks come in the order in which they stand here; <see cref="Started"/> waits for
/// the first frame in which the object is active.
/// </summary>
public abstract class Component
{
    internal readonly List<Routine> Routines = [];

    public SceneObject Owner { get; internal set; } = null!;

    public bool IsDestroyed { get; internal set; }

    internal bool HasStarted { get; set; }

    internal bool IsEnabled { get; set; }

    protected internal virtual void Created() { }

    protected internal virtual void Started() { }

    protected internal virtual void Frame(float dt) { }

    protected internal virtual void Destroyed() { }

    /// <summary>The first step runs before this returns.</summary>
    public Routine StartRoutine(IEnumerator steps)
    {
        var routine = new Routine(steps, this);
        if (IsDestroyed)
        {
            routine.Stop();
            return routine;
        }
        routine.Run();
        if (!routine.Done) Routines.Add(routine);
        return routine;
    }

    /// <summary>Unless it ends before.</summary>
    protected void Later(float seconds, Action act)
    {
        StartRoutine(Wait());

        IEnumerator Wait()
        {
            yield return new Seconds(seconds);
            act();
        }
    }

    public void StopRoutines()
    {
        foreach (var routine in Routines) routine.Stop();
    }
}
