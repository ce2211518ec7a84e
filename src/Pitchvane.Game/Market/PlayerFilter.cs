namespace Pitchvane.Game;

public enum PlayerFilterStatus { All, Listed, Free, Loanable, Expiring }

/// <summary>What the player market's screen is asked to show.</summary>
public sealed class PlayerFilter
{
    public string _name = "";
    public InterestedFilterStstus _interested;
    public int _minAge;
    public int _maxAge = 100;
    public int _minRating;
    public int _maxRating = 100;
    public PlayingPosition _playingPosition = PlayingPosition.Count;
    public PlayerFilterStatus _status;
    public PlayStyle _playStyle = PlayStyle.max;
    public Country region = Country.Max;
    public int sortOrder;

    /// <summary>A <see cref="StaffType"/>; -1 is anybody.</summary>
    public int shortlistedBy = -1;

    public bool transferWindowNotShortlist = true;
    public bool includeSecondaryPosition;
}
