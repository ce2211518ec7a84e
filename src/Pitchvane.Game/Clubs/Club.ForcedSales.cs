namespace Pitchvane.Game;

/// <summary>Players the board sells when money runs out.</summary>
public sealed partial class Club
{
    private const int smallSquad = 14;

    /// <summary>In June contracts end. Before its first match the club has enough players again, and somebody to sell.</summary>
    public bool IsChangingSquad => DateManager.gameDate is { Month: 6 }
        || (DateManager.gameDate is { Month: 7, Day: <= 14 } && _squadController.GetPlayerCount() <= smallSquad);

    /// <summary>The dearest player whom anybody takes at once.</summary>
    public bool ForceSellMostValublePlayer(int deficit) => RankForSale(deficit).Any(x => SellAtOnce(x.Player, x.Value));

    /// <summary>Who will be the first to go, if those who can go are worth the debt together; nobody whose contract ends before.</summary>
    public Player? FindFirstForSale(int deficit)
    {
        var all = RankForSale(deficit).Where(x => IsSaleable(x.Player)).ToList();
        return all.Sum(x => (long)x.Value) < deficit ? null
            : all.ConvertAll(x => x.Player).Find(x => x._contractEndDate >= TransferMarket.GetNextOpening());
    }

    /// <summary>Nobody worth less than a twentieth of the debt has to go, and nobody from a small squad.</summary>
    private IEnumerable<(Player Player, int Value)> RankForSale(int deficit) => _squadController.GetPlayerCount() <= smallSquad ? []
        : _squadController._allPlayers.ConvertAll(x => (Player: x, Value: x.GetGenericPlayerValuation()))
            .FindAll(x => x.Value > (int)(deficit * 0.05f)).OrderByDescending(x => x.Value);

    /// <summary>The first player the manager can spare.</summary>
    public void ForceSellPlayer()
    {
        if (_squadController.GetPlayerCount() < 23) return;
        foreach (var player in _squadController.GetSurplusAndReservePlayers())
            if (SellAtOnce(player, player.GetGenericPlayerValuation())) return;
    }

    private static bool IsSaleable(Player player) => !player.IsTransferLocked() && !player.IsOnLoan();

    private static bool SellAtOnce(Player player, int value) =>
        IsSaleable(player) && TransferMarket.FindImmediateBuyersForPlayer(player, value, true);
}
