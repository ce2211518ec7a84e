using static Pitchvane.Game.TickerTapeEntry;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Somebody misbehaves: the better the squad's manners, the more seldom.</summary>
internal sealed partial class MonthEnd
{
    private void ReportMisconduct()
    {
        switch (Rng.Next(0, Club.GetBadBehaviourMod()))
        {
            case 0: Report(PlayerBehaviour1, Players, -10); break;
            case 1: Report(PlayerBehaviour2, Players, -20); break;
            case 2: Report(PlayerBehaviour3, Squad.GetFirstStringPlayers(), -20); break;
            case 3: Report(PlayerBehaviour4, Squad.GetSurplusAndReservePlayers().FindAll(IsSeldomPicked), -15, outOfShape: true); break;
            case 4: Report(PlayerBehaviour5, Squad.GetFirstStringPlayers(), -10, ManagerOrCoach); break;
            case 5: Report(PlayerBehaviour6, Squad.GetSurplusAndReservePlayers(), -15, outOfShape: true); break;
            case 6 when InBoardroom && Manager is { } manager: QuarrelWith(manager); break;
        }
    }

    private static bool IsSeldomPicked(Player player) => player._seasonStats.ShareStarted < 0.3f && !player.PlayedLastMatch;

    private void Report(
        TickerTapePanelType offence, List<Player> suspects, int moraleChange, Staff? speaker = null, bool outOfShape = false)
    {
        if (Club.GetRandomPoorlyBehavedPlayer(suspects.FindAll(IsInTraining)) is not { } culprit) return;
        if (outOfShape) culprit.DropFitnessAfterBadBehaviour();
        Ask(speaker ?? ManagerOrAssistant, offence, "Decline", "AGREE", new Misconduct(culprit, moraleChange));
    }

    private void QuarrelWith(Staff manager)
    {
        var opponents = Squad.GetFirstStringPlayers().FindAll(x =>
            x._preferredPlaystyle != manager._preferredPlaystyle && IsInTraining(x));
        if (Club.GetRandomPoorlyBehavedPlayer(opponents) is { } player) Tell(manager, PlayerBehaviour7, new Misconduct(player, -15));
    }
}
