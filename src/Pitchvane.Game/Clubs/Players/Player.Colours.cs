namespace Pitchvane.Game;

/// <summary>How a player is painted.</summary>
public partial class Player
{
    /// <summary>From red to green for a rating such as 6.5.</summary>
    public static Color GetAverageMatchRatingColor(float rating) =>
        new(Math.Min(2.25f - rating / 5, 1), Math.Min((rating / 10 - 0.3f) / 0.7f, 1), 0);

    public int GetKitStyle() => KitClub is { } club ? club._kitStyle + 1 : 1;

    public Color GetKitColor(int index) => KitClub is { } club
        ? Utils.HexToColor(index switch { 1 => club._color1, 2 => club._color2, _ => club._color3 })
        : index == 1 ? Color.Grey : Color.White;

    /// <summary>Whose kit he has; a scholar wears that of the user's club.</summary>
    public Club? KitClub => _currentClub ?? (IsScholar ? MyClub : null);
}
