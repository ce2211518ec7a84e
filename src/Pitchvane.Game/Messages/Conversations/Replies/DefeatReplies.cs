using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>After some defeats the way leads to where that can be changed which cost most.</summary>
internal static class DefeatReplies
{
    public static readonly Reply[] Rows =
    [
        new(AssistantExplainsDefeats)
        {
            Answers = talk => Defeats.Of(talk) is var (_, worst, next)
                ? [.. new[] { worst, next }.OfType<Shortfall>().Select(x => LeadsTo(x.What)).DistinctBy(x => x.Caption)] : [],
        },
    ];

    private static Answer LeadsTo(Weakness weakness) => weakness switch
    {
        Weakness.Preparation or Weakness.Legs => Leads("Training Schedule", new Way(Destination.TrainingSchedule)),
        Weakness.HeadCoach => Leads("UI_Staff", new Way(Destination.StaffRoom)),
        Weakness.Quality => Leads("Squad Report", new Way(Destination.SquadReport)),
        _ => StaffAt(StaffType.Manager) is not { } manager ? Ends("ButtonOkay")
            : Talk.InDugout ? Leads("UI_Tactics", new Way(Destination.ForceTactics, Staff: manager))
            : Leads("ManagerProfile", new Way(Destination.Staff, Staff: manager)),
    };
}
