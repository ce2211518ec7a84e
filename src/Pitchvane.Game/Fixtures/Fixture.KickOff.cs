namespace Pitchvane.Game;

public sealed partial class Fixture
{
    private static readonly TimeOnly afternoon = new(15, 0), evening = new(19, 45);

    /// <summary>At weekends in the afternoon, on other days under the lights.</summary>
    public TimeOnly KickOff => _matchDate.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday ? afternoon : evening;
}
