namespace Pitchvane.Game;

/// <summary>A club that looks for somebody.</summary>
public sealed class Job(Club club, int expiry)
{
    public const int LongestOpen = 56;

    public readonly Club _club = club;

    /// <summary>Days until the place is taken.</summary>
    public int _expiry = expiry;
}
