namespace Pitchvane.Engine;

/// <summary>Finding and removing what is in the scene.</summary>
public static class Objects
{
    public static void Destroy(SceneObject? thing) => thing?.Destroy();

    public static void Destroy(Component? component) => component?.Owner.Destroy(component);

    public static bool IsDestroyed(SceneObject? thing) => thing is null || thing.IsDestroyed;

    public static bool IsDestroyed(Component? component) => component is null || component.IsDestroyed;

    public static T? First<T>(bool includeHidden = false) where T : class
    {
        foreach (var root in Stage.Roots)
            if (root.Find<T>(includeHidden) is { } found) return found;
        return null;
    }

    public static List<T> All<T>(bool includeHidden = false) where T : class
    {
        var found = new List<T>();
        foreach (var thing in Everything(includeHidden))
            foreach (var component in thing.Components)
                if (component is T match) found.Add(match);
        return found;
    }

    public static List<SceneObject> WithTag(string tag) => [.. Everything(includeHidden: true).Where(x => x.Tag == tag)];

    private static IEnumerable<SceneObject> Everything(bool includeHidden) =>
        Stage.Roots.SelectMany(x => WithChildren(x, includeHidden));

    private static IEnumerable<SceneObject> WithChildren(SceneObject thing, bool includeHidden)
    {
        if (!includeHidden && !thing.Active) yield break;
        yield return thing;
        foreach (var child in thing.Children)
            foreach (var below in WithChildren(child, includeHidden)) yield return below;
    }
}
