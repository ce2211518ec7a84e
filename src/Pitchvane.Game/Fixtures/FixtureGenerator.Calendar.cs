namespace Pitchvane.Game;

using static DayOfWeek;

public sealed partial class FixtureGenerator
{
    /// <summary>The leagues that rest while the national teams play.</summary>
    private static readonly string[] leaguesWithBreaks =
    [
        "A_1", "B_1", "E_1", "F_1", "G_1", "I_1", "M_1", "N_1", "P_1", "R_1", "SC1", "S_1", "T_1", "U_1",
        "B_2", "E_2", "F_2", "G_2", "I_2", "N_2", "P_2", "SC2", "S_2", "T_2", "U_2", "W_1", "W_2",
    ];

    private static readonly Dictionary<string, TargetDate[]> calendars = new()
    {
        ["F"] = Calendar((1, Saturday, 1, [1]), (2, Saturday, 1, [2]), (3, Saturday, 1, [3])),
        ["UEFA_1"] = Calendar(
            (1, Tuesday, 6, [2, 3]), (2, Tuesday, 6, [4, 5]), (3, Tuesday, 16, [11, 13, 16, 18, 21, 23]),
            (4, Tuesday, 8, [33, 36]), (5, Tuesday, 4, [40, 41]), (6, Wednesday, 2, [43, 44]), (7, Saturday, 1, [47])),
        ["UEFA_2"] = Calendar(
            (1, Tuesday, 10, [3, 5]), (2, Thursday, 16, [11, 13, 16, 18, 21, 23]), (3, Thursday, 8, [33, 34]),
            (4, Thursday, 8, [36, 37]), (5, Thursday, 4, [40, 41]), (6, Thursday, 2, [43, 44]), (7, Thursday, 1, [47])),
        ["COPA_1"] = Calendar(
            (1, Tuesday, 16, [11, 13, 16, 18, 21, 23]), (2, Tuesday, 8, [33, 36]), (3, Tuesday, 4, [40, 41]),
            (4, Wednesday, 2, [43, 44]), (5, Saturday, 1, [47])),
    };

    /// <summary>The fixed calendar of the friendlies and the continental competitions; none for any other.</summary>
    public static TargetDate[]? GetTargetDates(string compID) => calendars.GetValueOrDefault(compID);

    /// <summary>The number of fixture weeks within which a league's rounds lie.</summary>
    public static int GetLeagueDuration(int tier) => tier switch { 1 => 45, 2 or 3 or 4 => 44, _ => 43 };

    private static TargetDate[] Calendar(params (byte Round, DayOfWeek Day, int Matches, int[] Weeks)[] rounds) =>
        [.. rounds.SelectMany(x => x.Weeks.Select(week => new TargetDate(week, x.Day, x.Matches, x.Round)))];

    private void BlockInternationalBreaks()
    {
        foreach (var week in (int[])[9, 14, 20, 38])
        {
            AddOccupiedDate(GetGameDateFromTargetDate(new(week, Tuesday, 0, 0)), leaguesWithBreaks);
            AddOccupiedDate(GetGameDateFromTargetDate(new(week, Saturday, 0, 0)), leaguesWithBreaks);
        }
    }
}
