namespace Pitchvane.Game;

/// <summary>What a scout says about a player: whether he is good enough for the user's club, fits in, can be had and would come.</summary>
public sealed record ScoutVerdict(string Quality, string Style, string Standing, string Interest)
{
    private const int closeToOurLevel = 4;

    public static ScoutVerdict Of(Player player, Club club) => new(
        Texts.Get(JudgeQuality(player, club)),
        Texts.Get(!player.PlayerScouted() ? default(Phrase)
            : HasOurStyle(player, club) ? "ScoutReportPlayStyleSame" : "ScoutReportPlayStyleDifferent"),
        Texts.Get(JudgeStanding(player, club)),
        Texts.Get(player.GetApproachResponsForRole(club) switch
        {
            Player.ClubApproachResponse.Interested => "ScoutReportInterested",
            Player.ClubApproachResponse.Persuadable => "ScoutReportPersuaded",
            _ when LoanApproach.IsOpenTo(player, club) => "ScoutReportOnlyOnLoan",
            _ => "ScoutReportNotInterested",
        }));

    /// <summary>A youngster may get better, and how much better nobody says before he has found out.</summary>
    public static Phrase JudgeQuality(Player player, Club club)
    {
        if (player.CanGetPotentialReport() && !player.CanSeePotential()) return "ScoutPotText";
        var lead = player.GetRoundedOverallRating() - club.GetClubRating();
        return lead < -closeToOurLevel ? "ScoutReportWontImprove" : lead < 0 ? "ScoutReportStrengthen"
            : player._currentClub == club ? "ScoutReportOurBest" : "ScoutReportAddQuality";
    }

    private static bool HasOurStyle(Player player, Club club) =>
        club.GetStaffMember(StaffType.Manager) is { } manager && manager._preferredPlaystyle == player._preferredPlaystyle;

    private static Phrase JudgeStanding(Player player, Club club) => player._currentClub is null ? "ScoutReportPlayerWithoutClub"
        : player._currentClub == club ? null
        : player._squadStatus switch
        {
            SquadStatus.FirstString => "ScoutReportImportantFirstTeam",
            SquadStatus.Reserves => "ScoutReportSquadPlayerFeatures",
            SquadStatus.Prospects => "ScoutReportGoodPotential",
            SquadStatus.Surplus => "ScoutReportSquadPlayerDoesntFeature",
            _ => null,
        };
}
