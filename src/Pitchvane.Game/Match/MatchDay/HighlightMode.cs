namespace Pitchvane.Game;

public partial class ActiveMatch_Panel
{
    /// <summary>Which moments of a match are shown as clips: all shots, the best, or none.</summary>
    public enum HighlightMode { On, Partial, Off }
}
