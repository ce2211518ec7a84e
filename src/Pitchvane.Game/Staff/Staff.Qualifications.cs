namespace Pitchvane.Game;

public sealed partial class Staff
{
    public const int CoachingLevels = 6;
    public const int BusinessLevels = 4;

    private static readonly int[] coachingLevelLimits = [50, 60, 70, 80, 90, 100];
    private static readonly int[] businessLevelLimits = [20, 30, 40, 100];

    private static readonly PhraseFamily<int>
        coachingNames = new("CoachingQualification{0}", Enumerable.Range(1, CoachingLevels)),
        physioNames = new("PhysioQualifications{0}", Enumerable.Range(1, CoachingLevels)),
        businessNames = new("BSCSportsMan{0}", Enumerable.Range(1, BusinessLevels));

    /// <summary>0 to 5.</summary>
    public static int GetCoachingLevelFromRating(int rating) => LimitsReached(coachingLevelLimits, rating);

    /// <summary>1 to 4.</summary>
    public static int GetBusinessLevelFromRating(int rating) => LimitsReached(businessLevelLimits, rating) + 1;

    public static string GetCoachingQualification(int rating) =>
        Texts.Get(coachingNames[GetCoachingLevelFromRating(rating) + 1]);

    public static string GetPhysioQualification(int rating) =>
        Texts.Get(physioNames[GetCoachingLevelFromRating(rating) + 1]);

    /// <summary>What he has learnt in his trade.</summary>
    public string GetQualification() =>
        GetStaffType() == StaffType.CommercialManager ? GetBusinessStringForLevel(GetBusinessLevelFromRating(GetRating()))
        : IsOfficeTrade ? GetPhysioQualification(GetRating()) : GetCoachingQualification(GetRating());

    public static string? GetCoachingStringForLevel(int level) =>
        level is >= 1 and <= CoachingLevels ? Texts.Get(coachingNames[level]) : null;

    public static string GetBusinessStringForLevel(int level) => Texts.Get(businessNames[Math.Clamp(level, 1, BusinessLevels)]);

    /// <summary>What he can learn next; at the top what he has already.</summary>
    public static string? GetNextQualification(Staff staff)
    {
        if (staff.GetStaffType() == StaffType.CommercialManager)
            return GetBusinessStringForLevel(GetBusinessLevelFromRating(staff._rating) + 1);
        var level = Math.Min(GetCoachingLevelFromRating(staff._rating) + 1, CoachingLevels - 1) + 1;
        return staff.GetStaffType() == StaffType.Max ? null : Texts.Get((staff.IsOfficeTrade ? physioNames : coachingNames)[level]);
    }

    /// <summary>He has studied, and has nothing to say about how the team plays.</summary>
    internal bool IsOfficeTrade => GetStaffType() is StaffType.Physiotherapist or StaffType.CommercialManager or StaffType.SportsScientist;

    /// <summary>The last limit is the end of the scale and no step of its own.</summary>
    private static int LimitsReached(int[] limits, int rating)
    {
        var level = 0;
        while (level < limits.Length - 1 && rating >= limits[level]) level++;
        return level;
    }
}
