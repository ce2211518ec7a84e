using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>The board's targets and the football that it wants to see.</summary>
internal static class BoardReplies
{
    public static readonly Reply[] Rows =
    [
        new(BoardSetPhilosophy, BoardSetPhilosophyForCustom) { Accept = (_, answer) => ChoosePhilosophy(answer + 1) },
        new(ManagerReactionPhilosophyChange) { Accept = (talk, _) => ForcePhilosophy(talk.param1) },
    ];

    /// <summary>A manager who was promised his own football is asked first.</summary>
    private static Outcome ChoosePhilosophy(int style)
    {
        if (CareerChoices.NeedsManagersWord(style))
            Say(MyClub?.GetStaffMember(StaffType.Manager), ManagerReactionPhilosophyChange, "Back", "Change_Philosophy", param1: style);
        else CareerChoices.SetPhilosophy(style);
        return Outcome.Settled;
    }

    private static Outcome ForcePhilosophy(int style)
    {
        CareerChoices.ForcePhilosophy(style);
        return Outcome.Settled;
    }
}
