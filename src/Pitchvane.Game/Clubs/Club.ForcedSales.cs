namespace Pitchvane.Game;

/// <summary>Players the board sells when money runs out.</summary>
public sealed partial class Club
{
    /// <summary>The dearest player whom anybody takes at once. Nobody worth less than a twentieth of the debt has to go.</summary>
    public bool ForceSellMostValublePlayer(int deficit)
    {
        if (_squadController.GetPlayerCount() <= 14) return false;
        var least = (int)(deficit * 0.05f);
        foreach (var (player, value) in _squadController._allPlayers
            .Select(x => (Player: x, Value: x.GetGenericPlayerValuation())).OrderByDescending(x => x.Value))
        {
            if (value > least && SellAtOnce(player, value)) return true;
        }
        return false;
    }

    /// <summary>The first player the manager can spare.</summary>
    public void ForceSellPlayer()
    {
        if (_squadController.GetPlayerCount() < 23) return;
        foreach (var player in _squadController.GetSurplusAndReservePlayers())
            if (SellAtOnce(player, player.GetGenericPlayerValuation())) return;
    }

    private static bool SellAtOnce(Player player, int value) =>
        !player.IsTransferLocked() && !player.IsOnLoan() && TransferMarket.FindImmediateBuyersForPlayer(player, value, true);
}
