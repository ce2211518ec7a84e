namespace Pitchvane.Engine;

public static class Memory
{
    /// <summary>Caches that can be filled again.</summary>
    public static event Action? Releasing;

    public static AsyncStep ReleaseUnused()
    {
        Releasing?.Invoke();
        return AsyncStep.Finished;
    }
}
