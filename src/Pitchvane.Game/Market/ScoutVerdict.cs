namespace Pitchvane.Game;

/// <summary>What a scout says about a player: whether he is good enough for the user's club, fits in, can be had and would come.</summary>
public sealed record ScoutVerdict(string Quality, string Style, string Standing, string Interest)
{
    private const int closeToOurLevel = 4, greatPotential = 85;

    public static ScoutVerdict Of(Player player, Club club) => new(
        Texts.Get(JudgeQuality(player, club)),
        Texts.Get(HasOurStyle(player, club) ? "ScoutReportPlayStyleSame" : "ScoutReportPlayStyleDifferent"),
        Texts.Get(JudgeStanding(player, club)),
        Texts.Get(player.GetApproachResponsForRole(club) switch
        {
            Player.ClubApproachResponse.Interested => "ScoutReportInterested",
            Player.ClubApproachResponse.Persuadable => "ScoutReportPersuaded",
            _ => "ScoutReportNotInterested",
        }));

    /// <summary>Of a youngster who may get better, only that.</summary>
    public static Phrase JudgeQuality(Player player, Club club)
    {
        if (player.CanGetPotentialReport() && !player._potentialScouted)
        {
            var potential = player.GetPotential();
            var scout = club._staffController.GetScoutForPlayer(player);
            return potential > greatPotential || potential > scout?.GetRating() - closeToOurLevel ? "ScoutPotText" : "ScoutPotNoText";
        }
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
