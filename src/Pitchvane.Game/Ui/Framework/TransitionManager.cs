namespace Pitchvane.Game;

public enum TransitionPlacement { BringIn, Dismiss }

/// <summary>Brings an element in and takes it away again, by a list of movements each.</summary>
public sealed class TransitionManager(string name, Element element, IReadOnlyList<Transition> bringIn, IReadOnlyList<Transition> dismiss)
{
    private readonly List<Transition> m_activeTransitions = [];
    private float m_activeTime;
    private Action? complete;

    public bool IsTransitioning { get; private set; }

    /// <summary>Starts a list; an empty one is complete at once.</summary>
    public void PlayTransition(TransitionPlacement placement, Action? transitionComplete)
    {
        var list = placement == TransitionPlacement.BringIn ? bringIn : dismiss;
        if (list.Count == 0)
        {
            transitionComplete?.Invoke();
            Log.Warning($"No Transition exists on panel: {name} for placement: {placement}");
            return;
        }
        m_activeTransitions.Clear();
        m_activeTransitions.AddRange(list);
        m_activeTime = 0;
        IsTransitioning = true;
        complete = transitionComplete;
        Step(0);
    }

    public void Update(float seconds)
    {
        if (IsTransitioning) Step(seconds);
    }

    /// <summary>Everything is where it was going, now.</summary>
    public void ForceEndTransitions()
    {
        if (IsTransitioning) Step(float.MaxValue);
    }

    private void Step(float seconds)
    {
        m_activeTime += seconds;
        m_activeTransitions.RemoveAll(x => x.UpdateTransition(element, m_activeTime));
        if (m_activeTransitions.Count > 0) return;
        IsTransitioning = false;
        var callback = complete;
        complete = null;
        callback?.Invoke();
    }
}
