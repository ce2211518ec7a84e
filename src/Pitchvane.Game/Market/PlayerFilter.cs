namespace Pitchvane.Game;

public enum PlayerFilterStatus { All, Listed, Free, Loanable, Expiring }

/// <summary>What the player market's screen is asked to show.</summary>
public sealed class PlayerFilter : PersonFilter
{
    public PlayingPosition _playingPosition = PlayingPosition.Count;
    public PlayerFilterStatus _status;
    public Country region = Country.Max;

    /// <summary>A <see cref="StaffType"/>; -1 is anybody.</summary>
    public int shortlistedBy = -1;

    public bool transferWindowNotShortlist = true;
    public bool includeSecondaryPosition;
}
