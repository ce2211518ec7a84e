namespace Pitchvane.Game;

public static partial class Utils
{
    [NotYet("says what a board expects")]
    public static string GetExpectedFinishAsString(ExpectedFinish expectedFinish, Country forCountry) => expectedFinish.ToString();
}
