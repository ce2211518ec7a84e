using System.Collections;

namespace Pitchvane.Engine;

/// <summary>
/// A box of the interface: a colour, an edge, and other boxes in it. Settings go into the constructor, children into the
/// braces, and what only some need is added behind: <c>new Row(gap: 8) { … }.Grow()</c>.
/// </summary>
public partial class Element : IEnumerable
{
    private readonly List<Element> children = [];

    public Element? Parent { get; private set; }

    public IReadOnlyList<Element> Children => children;

    /// <summary>Hidden elements take no room.</summary>
    public bool Visible { get; set => Set(ref field, value); } = true;

    /// <summary>It stands in the tree that is shown.</summary>
    public bool IsShown => Visible && (this == Ui.Desk || Parent is { IsShown: true });

    /// <summary>Null adds nothing, so a child may depend on a condition.</summary>
    public virtual void Add(Element? child) => Insert(children.Count, child);

    public void Add(IEnumerable<Element?> several)
    {
        foreach (var child in several) Add(child);
    }

    public void Insert(int index, Element? child)
    {
        if (child is null) return;
        child.Remove();
        children.Insert(Math.Min(index, children.Count), child);
        child.Parent = this;
        child.Relayout();
        child.Repaint();
        child.SetPresent(isPresent);
    }

    /// <summary>Before all its neighbours.</summary>
    public void Raise()
    {
        if (Parent is not { } parent || parent.children[^1] == this) return;
        parent.children.Remove(this);
        parent.children.Add(this);
        parent.Relayout();
        RepaintAll();
    }

    /// <summary>Takes the element out of the tree.</summary>
    public void Remove()
    {
        if (Parent is not { } parent) return;
        RepaintAll();
        Ui.Leaving(this);
        parent.children.Remove(this);
        Parent = null;
        parent.Relayout();
        SetPresent(false);
    }

    public virtual void Clear()
    {
        while (children.Count > 0) children[^1].Remove();
    }

    /// <summary>New children in place of the old.</summary>
    public void Replace(IEnumerable<Element?> several)
    {
        Clear();
        Add(several);
    }

    /// <summary>The first of its type here or below, hidden ones too.</summary>
    public T? Find<T>(Func<T, bool>? match = null) where T : Element
    {
        if (this is T self && (match is null || match(self))) return self;
        foreach (var child in children)
            if (child.Find(match) is { } found) return found;
        return null;
    }

    public bool Contains(Element? other)
    {
        for (; other is not null; other = other.Parent)
            if (other == this) return true;
        return false;
    }

    /// <summary>Texts that came from a key are to be asked for again.</summary>
    protected internal virtual void LanguageChanged() { }

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();

    /// <summary>Changes a setting that may move things.</summary>
    protected void Set<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;
        RepaintAll();
        setting = value;
        Relayout();
        RepaintAll();
    }

    /// <summary>Changes a setting that only shows.</summary>
    protected void SetLook<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;
        setting = value;
        Repaint();
    }
}
