namespace Pitchvane.Engine;

/// <summary>Scenes by name. A load takes effect at the end of the frame and destroys every object not kept.</summary>
public static class Scenes
{
    private static readonly Dictionary<string, Action> builders = [];
    private static string? next;
    private static AsyncStep? nextStep;

    public static string ActiveName { get; private set; } = "";

    /// <summary>Says how a scene is set up.</summary>
    public static void Define(string name, Action build) => builders[name] = build;

    public static void Load(string name) => LoadAsync(name);

    public static AsyncStep LoadAsync(string name)
    {
        if (!builders.ContainsKey(name))
        {
            Log.Error($"No scene is called {name}");
            return AsyncStep.Finished;
        }
        if (nextStep is not null) nextStep.Done = true;
        next = name;
        return nextStep = new AsyncStep();
    }

    internal static void ChangeIfAsked()
    {
        if (next is not { } name || nextStep is not { } step) return;
        next = null;
        nextStep = null;
        foreach (var root in Stage.Roots.ToArray())
            if (!root.KeptAcrossScenes) Objects.Destroy(root);
        ActiveName = name;
        builders[name]();
        step.Done = true;
    }

    internal static void Reset()
    {
        builders.Clear();
        next = null;
        nextStep = null;
        ActiveName = "";
    }
}
