namespace Pitchvane.Engine;

/// <summary>
/// A line icon: the name of its file in art/icons. Only constants become one, so the workbench finds every icon that is asked for
/// in the compiled game.
/// </summary>
public readonly record struct IconName
{
    private readonly string? name;

    private IconName(string? name) => this.name = name;

    public bool IsNothing => string.IsNullOrEmpty(name);

    public static implicit operator IconName(string? name) => new(name);

    public override string ToString() => name ?? "";
}
