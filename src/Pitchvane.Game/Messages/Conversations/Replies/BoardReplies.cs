using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>The board's targets and the football that it wants to see.</summary>
internal static class BoardReplies
{
    public static readonly Reply[] Rows =
    [
        new(BoardSetPhilosophy, BoardSetPhilosophyForCustom) { Accept = (_, answer) => Settle(() => CareerChoices.ChoosePhilosophy(answer + 1)) },
        new(ManagerReactionPhilosophyChange) { Accept = (talk, _) => Settle(() => CareerChoices.ForcePhilosophy(talk.param1)) },
    ];
}
