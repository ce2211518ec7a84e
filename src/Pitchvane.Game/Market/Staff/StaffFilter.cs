namespace Pitchvane.Game;

/// <summary>What the staff market's screen is asked to show.</summary>
public sealed class StaffFilter
{
    public string _name = "";
    public InterestedFilterStstus _interested;
    public int _minAge;
    public int _maxAge = 100;
    public int _minRating;
    public int _maxRating = 100;
    public int _minWage;
    public int _maxWage = 1_000_000;
    public StaffType _staffRole = StaffType.Max;
    public string contractStatus = "All";
    public PlayStyle _playStyle = PlayStyle.max;
    public int suitability;
    public int sortOrder;
}
