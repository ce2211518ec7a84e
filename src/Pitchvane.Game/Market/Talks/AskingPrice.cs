namespace Pitchvane.Game;

/// <summary>What the user wants for one of his players: between half and double his value.</summary>
public sealed class AskingPrice
{
    private const int monthsOfSafety = 13;

    private readonly int lowest, highest;
    private int fee;

    public AskingPrice(Player player)
    {
        (Player, fee) = (player, player.GetGenericPlayerValuation());
        (lowest, highest) = ((int)Utils.RoundToSignificantFigure(fee * 0.5f), (int)Utils.RoundToSignificantFigure(fee * 2f));
    }

    public Player Player { get; }

    /// <summary>In steps of fifty.</summary>
    public int Fee => (int)Utils.RoundToIncrement(fee, 50);

    /// <summary>Nobody stands on the list above his value; for more he has to be offered around.</summary>
    public int ListedFee => Math.Min(Fee, Player.GetGenericPlayerValuation());

    public void Increase() => fee = Math.Min(fee + Utils.GetSignificantFigureInterval(fee, goingUp: true), highest);

    public void Decrease() => fee = Math.Max(fee - Utils.GetSignificantFigureInterval(fee, goingUp: false), lowest);

    /// <summary>A small squad loses nobody, unless the club belongs to the user.</summary>
    public void List()
    {
        if (Player._currentClub is { _squadController.CanSpareSomebody: false }
            && DataManager.CurrentUser?.userRole != PVXUser.UserRole.Chairman)
            SquadDealings.Block(Player, Fee);
        else SquadDealings.List(Player, ListedFee);
    }

    /// <summary>Asks around without putting him on the list.</summary>
    public void OfferToClubs()
    {
        var answer = Player.IsTransferLocked() ? "E_TransferListTransBlocked"
            : DataManager.CurrentUser?.userRole == PVXUser.UserRole.Director && Player._squadStatus == SquadStatus.FirstString
            && Player.GetRemainingContractMonths() >= monthsOfSafety
                ? "TransferPlayerBlocked" : (Phrase)"E_LoanAccepted";
        PanelManager.ShowWarning(MyClub, Texts.Get(answer));
        if (answer == "E_LoanAccepted" && !HasOffer()) TransferMarket.FindImmediateBuyersForPlayer(Player, Fee, sellByBoard: false);
    }

    private bool HasOffer() => MailManager.DoesMailForPlayerExist(Mail.MailType.TransferOfferReceived1, Player)
        || MailManager.DoesMailForPlayerExist(Mail.MailType.OfferWithNoFee, Player)
        || MailManager.DoesMailForPlayerExist(Mail.MailType.TransferCompletedAdvisor, Player);
}
