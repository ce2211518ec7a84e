namespace Pitchvane.Engine;

/// <summary>A named thing in the scene that carries components and other things.</summary>
public sealed class SceneObject
{
    private readonly List<SceneObject> children = [];
    private readonly List<Component> components = [];
    private bool active = true;

    public SceneObject(string name, SceneObject? parent = null)
    {
        Name = name;
        if (parent is null) Stage.Add(this);
        else SetParent(parent);
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => children;

    public IReadOnlyList<Component> Components => components;

    public bool IsDestroyed { get; private set; }

    internal bool KeptAcrossScenes { get; private set; }

    /// <summary>Own switch; everything below an inactive object rests as well.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            UpdateEnabled();
        }
    }

    public bool ActiveInScene => active && !IsDestroyed && (Parent?.ActiveInScene ?? true);

    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        component.Owner = this;
        components.Add(component);
        Stage.Guard(component, static c => c.Created());
        component.IsEnabled = !component.IsDestroyed && ActiveInScene;
        return component;
    }

    public void SetParent(SceneObject? parent)
    {
        if (parent is null) Stage.Add(this);
        else if (Parent is null) Stage.Remove(this);
        Parent?.children.Remove(this);
        Parent = parent;
        parent?.children.Add(this);
        UpdateEnabled();
    }

    public void KeepAcrossScenes() => KeptAcrossScenes = true;

    internal void Destroy()
    {
        if (IsDestroyed) return;
        foreach (var child in children.ToArray()) child.Destroy();
        foreach (var component in components.ToArray()) Destroy(component);
        IsDestroyed = true;
        if (Parent is null) Stage.Remove(this);
        else Parent.children.Remove(this);
    }

    internal void Destroy(Component component)
    {
        if (component.IsDestroyed) return;
        (component.IsEnabled, component.IsDestroyed) = (false, true);
        component.StopRoutines();
        Stage.Guard(component, static c => c.Destroyed());
        Listeners.Forget(component);
        components.Remove(component);
    }

    private void UpdateEnabled()
    {
        var enabled = ActiveInScene;
        foreach (var component in components) component.IsEnabled = enabled && !component.IsDestroyed;
        foreach (var child in children) child.UpdateEnabled();
    }
}
