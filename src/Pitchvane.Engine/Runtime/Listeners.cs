using System.Reflection;

namespace Pitchvane.Engine;

/// <summary>
/// Static events outlive every scene. A component that ends lets go of them by itself, as far as its own methods listen; a static
/// method belongs to no component.
/// </summary>
internal static class Listeners
{
    private static readonly Dictionary<Assembly, FieldInfo[]> events = [];

    public static void Forget(Component component)
    {
        foreach (var happening in EventsOf(typeof(Listeners).Assembly).Concat(EventsOf(component.GetType().Assembly)))
        {
            if (happening.GetValue(null) is not Delegate heard) continue;
            var left = Delegate.Combine([.. heard.GetInvocationList().Where(x => x.Target != component)]);
            if (left != heard) happening.SetValue(null, left);
        }
    }

    /// <summary>What keeps the handlers of an event has its name.</summary>
    private static FieldInfo[] EventsOf(Assembly assembly)
    {
        const BindingFlags own = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        if (!events.TryGetValue(assembly, out var known))
            events[assembly] = known = [.. assembly.GetTypes().Where(x => !x.ContainsGenericParameters)
                .SelectMany(x => x.GetEvents(own).Select(y => x.GetField(y.Name, own)).OfType<FieldInfo>())];
        return known;
    }
}
