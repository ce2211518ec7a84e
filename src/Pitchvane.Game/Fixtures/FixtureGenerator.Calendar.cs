namespace Pitchvane.Game;

using static DayOfWeek;

public sealed partial class FixtureGenerator
{
    /// <summary>The fixture weeks in which the national teams play.</summary>
    private static readonly int[] internationalBreaks = [9, 14, 20, 38];

    /// <summary>The Saturdays of the friendlies, one for each of their rounds.</summary>
    private static readonly TargetDate[] friendlyDates = [new(1, Saturday, 1, 1), new(2, Saturday, 1, 2), new(3, Saturday, 1, 3)];

    /// <summary>The fixed calendar of the friendlies and the continental competitions; none for any other.</summary>
    public static TargetDate[]? GetTargetDates(string compID) =>
        compID == Catalogue.Friendly ? friendlyDates : CompetitionManager.FindContinental(compID)?.Plan.Dates;

    /// <summary>The number of fixture weeks within which a league's rounds lie.</summary>
    public static int GetLeagueDuration(int tier) => tier switch { 1 => 45, 2 or 3 or 4 => 44, _ => 43 };

    private void BlockInternationalBreaks()
    {
        string[] leagues = [.. CompetitionManager.Leagues.Where(x => x.Plan.HasBreaks).Select(x => x._compID!)];
        foreach (var week in internationalBreaks)
        {
            AddOccupiedDate(GetGameDateFromTargetDate(new(week, Tuesday, 0, 0)), leagues);
            AddOccupiedDate(GetGameDateFromTargetDate(new(week, Saturday, 0, 0)), leagues);
        }
    }
}
