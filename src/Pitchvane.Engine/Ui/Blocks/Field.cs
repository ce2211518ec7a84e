namespace Pitchvane.Engine;

/// <summary>A control with its caption above.</summary>
public sealed class Field : Element
{
    public Field(Phrase caption, Element control)
    {
        Gap = 6;
        Add(new Label(caption, Font.Bold14) { IsSoft = true });
        Add(control);
    }
}
