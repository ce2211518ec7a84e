namespace Pitchvane.Game;

/// <summary>What a post is called: in full, in a few words, and by the trade that it belongs to.</summary>
internal readonly record struct StaffTitle(Phrase Full, Phrase Short, Phrase Trade)
{
    private static readonly StaffTitle[] titles =
    [
        new("1st Team Manager", "Manager", "Management"),
        new("Assistant Manager", "Assistant Manager", "Management"),
        new("Head Coach", "Head Coach", "Coach"),
        new("Physiotherapist", "Physio", "Physiotherapist"),
        new("Academy Manager", "AcademyManager", "Management"),
        new("Head Scout", "Scout", "Scout"),
        new("Commercial Manager", "CommercialMan", "Commercial Manager"),
        new("SportsScientist", "SportsScientist", "SportsScientist"),
        new("OverseasScout", "OverseasScout", "Scout"),
        new("U23Manager", "U23Manager", "Management"),
        new("Assistant Manager", "Assistant Manager", "Management"),
        new("GKCoach", "GKCoach", "Coach"),
        new("DefCoach", "DefCoach", "Coach"),
        new("PassCoach", "PassCoach", "Coach"),
        new("AttCoach", "AttCoach", "Coach"),
        new("SetPieceCoach", "SetPieceCoach", "Coach"),
        new("YouthScout", "YouthScout", "Scout"),
    ];

    /// <summary>Nothing for what is no post.</summary>
    public static StaffTitle Of(StaffType role) => role is >= 0 and < StaffType.Max ? titles[(int)role] : default;
}
