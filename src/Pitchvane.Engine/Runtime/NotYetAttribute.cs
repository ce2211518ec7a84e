namespace Pitchvane.Engine;

/// <summary>Marks a member that can be called but whose rules are still to come.</summary>
[AttributeUsage(AttributeTargets.All, Inherited = false)]
public sealed class NotYetAttribute(string what) : Attribute
{
    public string What { get; } = what;
}
