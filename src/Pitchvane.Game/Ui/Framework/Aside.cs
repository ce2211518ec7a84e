namespace Pitchvane.Game;

/// <summary>A few words beside something more important. Where they would be cut they say nothing.</summary>
public sealed class Aside : Text
{
    public Aside(string words, Font? font = null, Color? color = null, int lines = 1) : base(words, font, color, lines: lines) =>
        (Grow, IsSoft) = (1, true);

    protected override void Arranged() => Alpha = IsWhole ? 1 : 0;
}
