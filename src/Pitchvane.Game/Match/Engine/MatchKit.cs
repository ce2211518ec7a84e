namespace Pitchvane.Game;

/// <summary>What a side wears today.</summary>
public sealed class MatchKit
{
    public sbyte kitStyle;
    public Color color1;
    public Color color2;
    public Color color3;
}
