namespace Pitchvane.Game;

/// <summary>What both markets' screens can ask of a person.</summary>
public abstract class PersonFilter
{
    public string _name = "";
    public InterestedFilterStstus _interested;
    public int _minAge;
    public int _maxAge = 100;
    public int _minRating;
    public int _maxRating = 100;
    public PlayStyle _playStyle = PlayStyle.max;
    public int sortOrder;

    internal bool HasName(string name) => _name.Length == 0 || name.Contains(_name, StringComparison.Ordinal);

    internal bool HasStyle(int playStyle) => _playStyle == PlayStyle.max || playStyle == (int)_playStyle;

    /// <summary>A rating is worked out only where it matters.</summary>
    internal bool AsksForRating => _minRating > 0 || _maxRating <= 99;

    internal bool HasRating(float rating) => rating >= _minRating && rating <= _maxRating;
}
