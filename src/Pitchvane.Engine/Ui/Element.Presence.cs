namespace Pitchvane.Engine;

/// <summary>Coming into the interface and going out of it, for elements that listen to something outside.</summary>
public partial class Element
{
    private bool isPresent;

    /// <summary>It now stands in the interface, hidden or not.</summary>
    protected virtual void Entered() { }

    /// <summary>It is gone, for now or for good: time to stop listening.</summary>
    protected virtual void Left() { }

    internal void SetPresent(bool present)
    {
        if (isPresent == present) return;
        isPresent = present;
        if (present) Entered();
        else Left();
        for (var i = 0; i < children.Count; i++) children[i].SetPresent(present);
    }
}
