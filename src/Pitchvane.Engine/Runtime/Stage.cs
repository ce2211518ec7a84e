namespace Pitchvane.Engine;

/// <summary>Everything that stands in the scene, and the order of a frame.</summary>
public static class Stage
{
    private static readonly List<SceneObject> roots = [];
    private static readonly List<Component> running = [];

    /// <summary>A component threw; it was logged and the frame goes on.</summary>
    public static event Action<Component, Exception>? Failed;

    public static IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>One frame: time, first starts, frames, routines, ends of frame, change of scene.</summary>
    public static void Tick(float seconds)
    {
        Clock.Advance(seconds);
        CollectRunning();
        foreach (var component in running)
        {
            if (!component.IsEnabled || component.HasStarted) continue;
            component.HasStarted = true;
            Guard(component, static c => c.Started());
        }
        foreach (var component in running)
            if (component.IsEnabled && component.HasStarted) Guard(component, static c => c.Frame(Clock.FrameTime));
        RunRoutines(endOfFrame: false);
        RunRoutines(endOfFrame: true);
        Scenes.ChangeIfAsked();
    }

    /// <summary>Empties the stage and sets the clock back, for a fresh start in the same process.</summary>
    public static void Reset()
    {
        foreach (var root in roots.ToArray()) root.Destroy();
        running.Clear();
        Failed = null;
        Scenes.Reset();
        Clock.Reset();
    }

    internal static void Add(SceneObject root)
    {
        if (!roots.Contains(root)) roots.Add(root);
    }

    internal static void Remove(SceneObject root) => roots.Remove(root);

    /// <summary>A component that throws must not take the others down.</summary>
    public static void Guard(Component component, Action<Component> hook)
    {
        try
        {
            hook(component);
        }
        catch (Exception e)
        {
            Report(component, e);
        }
    }

    internal static void Report(Component component, Exception e)
    {
        Log.Error($"{component.GetType().Name} on {component.Owner.Name}: {e}");
        Failed?.Invoke(component, e);
    }

    private static void CollectRunning()
    {
        running.Clear();
        foreach (var root in roots) Collect(root);
    }

    private static void Collect(SceneObject thing)
    {
        for (var i = 0; i < thing.Components.Count; i++) running.Add(thing.Components[i]);
        for (var i = 0; i < thing.Children.Count; i++) Collect(thing.Children[i]);
    }

    private static void RunRoutines(bool endOfFrame)
    {
        foreach (var component in running)
        {
            var routines = component.Routines;
            for (var i = 0; i < routines.Count; i++) routines[i].Run(endOfFrame);
            for (var i = routines.Count - 1; i >= 0; i--)
                if (routines[i].Done) routines.RemoveAt(i);
        }
    }
}
