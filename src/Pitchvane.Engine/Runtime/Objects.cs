namespace Pitchvane.Engine;

/// <summary>Finding and removing what is in the scene.</summary>
public static class Objects
{
    public static void Destroy(SceneObject? thing) => thing?.Destroy();

    public static void Destroy(Component? component) => component?.Owner.Destroy(component);

    public static List<SceneObject> WithTag(string tag) => [.. Stage.Roots.SelectMany(WithChildren).Where(x => x.Tag == tag)];

    private static IEnumerable<SceneObject> WithChildren(SceneObject thing) => thing.Children.SelectMany(WithChildren).Prepend(thing);
}
