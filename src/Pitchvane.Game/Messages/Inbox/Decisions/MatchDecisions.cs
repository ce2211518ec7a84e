using static Pitchvane.Game.Decisions;
using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>Matches, honours and the youngsters.</summary>
internal static class MatchDecisions
{
    public static readonly Decision[] Rows =
    [
        new(Fixtures) { Left = Ends("Delete"), Right = Leads("EH_Fixtures", Destination.Fixtures) },
        new(ScoutReport) { Right = Leads("View Scout Report", Destination.SquadReport) },
        new(U23GameThisWeekToManager) { Left = Leads("SelectPlayers", Destination.U23Squad), Right = Ends("AGREE", ApproveU23Squad) },
        new(WatchU23Match)
        {
            Left = Ends("No Thanks", _ => MyClub?.QuickSimU23Match()),
            Right = Leads("BeginMatch", Destination.U23Match, mailGoes: true),
        },
        new(AcademyRecommends) { Right = Leads("Academy", Destination.Academy) },
        new(MonthlyAwards, TeamOfTheWeek) { Right = Leads("ViewDetails", Destination.Awards) },
        new(SquadAnnounced, SquadAnnouncedQ) { Right = Leads("View Squad", Destination.NationalSquad) },
    ];

    private static void ApproveU23Squad(Mail mail)
    {
        if (DataManager.UserMsgData() is { } story) story.FirstTeamPlayersApprovedForNextU23Match = true;
    }
}
