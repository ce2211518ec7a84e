namespace Pitchvane.Game;

/// <summary>What the staff market's screen is asked to show.</summary>
public sealed class StaffFilter : PersonFilter
{
    public int _minWage;
    public int _maxWage = 1_000_000;
    public StaffType _staffRole = StaffType.Max;
    public string contractStatus = "All";
    public int suitability;
}
