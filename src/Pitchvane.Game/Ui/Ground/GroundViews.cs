namespace Pitchvane.Game;

/// <summary>A club's ground from above, as it looks today at noon.</summary>
internal static class GroundViews
{
    private const float least = 180, aroundStadium = 70;

    private static readonly GroundCamera overTraining = GroundCamera.Over(new(-14, -214), 280, 20, 36);

    /// <param name="isLow">Much wider than high, so that a great stadium needs more room beside it.</param>
    public static GroundScene OfStadium(Club club, bool isLow) => Take(club, GroundCamera.Over(
        default, StadiumTier.Of(club.GetStadiumTier()).EdgeX * 2 + (isLow ? 2 : 1) * aroundStadium, 24, 40));

    /// <summary>And of the academy beside it.</summary>
    public static GroundScene OfTraining(Club club) => Take(club, overTraining);

    private static GroundScene Take(Club club, GroundCamera camera)
    {
        var view = new GroundScene(camera) { Grow = 1, MinHeight = least };
        view.Show(GroundDay.Of(club, DateManager.gameDate, DayHour.Noon));
        return view;
    }
}
