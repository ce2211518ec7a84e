using static Pitchvane.Game.Player.ClubApproachResponse;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>A coach asks for a player, and the club's director says what he would cost.</summary>
internal static class DirectorsApproach
{
    public static void Make(Player player, Club club)
    {
        if (PlayerApproach.HasClubHeardEnough(player)) return;
        var answer = player.GetApproachResponsForRole(club);
        if (answer == Interested) Propose(player, club);
        else if (answer == Persuadable
            && BoardVeto.OfFee(player.GetGenericPlayerValuation(), club) is null)
            PanelManager.ShowTickerTapeMessage(club, DirectorPlayerNeedsPersuading, "No Thanks", "BtnYes", -1, player);
        else PanelManager.ShowWarning(Utils.GetAgent(player), Texts.Get("NoInterestInJoiningClubOfYourSize"));
    }

    private static void Propose(Player player, Club club)
    {
        var wage = (int)Utils.RoundToSignificantFigure(player.GetWageEstimateForClub(club, forInit: false)
            * (player.IsStarPlayer() ? 1.4f : 1.2f));
        var isAgreed = TransferMarket.IsPlayerBidOpen(player, out var state);
        var fee = player._currentClub is null ? 0
            : isAgreed ? TransferMarket.GetLastPlayerBidAmount(player)
            : (int)Utils.RoundToSignificantFigure(GetFee(player, club));
        if (state == PlayerBidState.wagesProposed)
            PanelManager.ShowWarning(club, Texts.Get("OfferForPlayerPending"));
        else if (player._currentClub is null) PanelManager.ShowTickerTapeMessage(club, DirectorBidMadeFree, null, "ButtonOkay", -1,
            new DirectorsBid(player, new Bid(Fee: 0, wage)));
        else if (BoardVeto.OfFee(fee, club) is { } veto) PanelManager.ShowWarning(club, veto);
        else PanelManager.ShowTickerTapeMessage(club, DirectorBidMade, "BtnNo", "BtnYes", -1, new DirectorsBid(player, new Bid(fee, wage)));
    }

    /// <summary>What his club should take, and hardly more.</summary>
    private static int GetFee(Player player, Club club)
    {
        var least = player.GetMinFeeThatTheClubWillAccept();
        if (player.IsTransferListed())
        {
            var asked = player._listedValue;
            return least >= asked ? asked : asked - (int)Rng.Next(0f, asked - least);
        }
        if (player.IsStarPlayer()) return least;
        var worth = (int)Utils.RoundToSignificantFigure(player.GetBaseValueToClub(club));
        return least < worth ? least + (worth - least) / 2 : least;
    }
}
