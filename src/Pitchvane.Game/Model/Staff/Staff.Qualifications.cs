/*
 * Turns ratings and levels into qualification names, with one fixed answer per method whatever the
 * argument.
 */
namespace Pitchvane.Game;

public sealed partial class Staff
{
    public const int CoachingLevels = 6;
    public const int BusinessLevels = 4;

    /// <summary>
    /// Coaching gives level 0 where business gives 1, so the two results do not share a starting
    /// point.
    /// </summary>
    [NotYet("the words for qualifications")]
    public static int GetCoachingLevelFromRating(int rating) => 0;

    [NotYet("the words for qualifications")]
    public static int GetBusinessLevelFromRating(int rating) => 1;

    [NotYet("the words for qualifications")]
    public static string GetCoachingQualification(int rating) => "";

    [NotYet("the words for qualifications")]
    public static string GetPhysioQualification(int rating) => "";

    /// <summary>
    /// Returns null, while the business counterpart returns an empty string; callers must test for
    /// null here.
    /// </summary>
    [NotYet("the words for qualifications")]
    public static string? GetCoachingStringForLevel(int level) => null;

    [NotYet("the words for qualifications")]
    public static string GetBusinessStringForLevel(int level) => "";

    /// <summary>
    /// Null for any staff member, so a caller needs a branch for having no next qualification.
    /// </summary>
    [NotYet("the words for qualifications")]
    public static string? GetNextQualification(Staff staff) => null;
}
