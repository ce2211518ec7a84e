using System.Reflection;
using System.Runtime.CompilerServices;

namespace Pitchvane.Engine;

/// <summary>
/// Static events outlive every scene. A component that ends lets go of them by itself; a static method belongs to no component.
/// </summary>
internal static class Listeners
{
    private static readonly Dictionary<Assembly, FieldInfo[]> events = [];

    public static void Forget(Component component)
    {
        foreach (var happening in EventsOf(typeof(Listeners).Assembly).Concat(EventsOf(component.GetType().Assembly)))
        {
            if (happening.GetValue(null) is not Delegate heard) continue;
            var left = Delegate.Combine([.. heard.GetInvocationList().Where(x => !IsOf(component, x.Target))]);
            if (left != heard) happening.SetValue(null, left);
        }
    }

    /// <summary>His own method listens, or a lambda that knows something else beside him.</summary>
    private static bool IsOf(Component component, object? listener) => listener == component
        || listener?.GetType() is { } closure && closure.IsDefined(typeof(CompilerGeneratedAttribute), inherit: false)
            && closure.GetFields().Any(x => x.GetValue(listener) == component);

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
