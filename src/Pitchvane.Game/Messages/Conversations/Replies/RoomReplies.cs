using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Conversations that end in another room: whoever speaks wants something to be seen.</summary>
internal static class RoomReplies
{
    public static readonly Reply[] Rows =
    [
        new(ManagerSquadBelow, SquadMoraleHigh, SquadMoraleLow, PlayerSquadNotStrongEnough, ScoutPotentialReport, PlayerMoansAboutPlayer,
            PlayerComplainsTeam) { Leads = _ => new(Destination.Squad) },
        new(ManagerDontSellPlayer, ManagerDontSellPlayerRes, ManagerPlayerNotInPlans)
            { Leads = talk => talk.Player1 is { } player ? new(Destination.Player, player) : null },
    ];
}
