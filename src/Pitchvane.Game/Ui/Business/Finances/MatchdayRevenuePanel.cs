namespace Pitchvane.Game;

/// <summary>The fans as the club's customers: what a match day brings, who wants in, and how more of them could be won.</summary>
public sealed partial class MatchdayRevenuePanel : FinancePage
{
    /// <summary>The boardroom changes prices from December on, until the middle of June, when season tickets are sold.</summary>
    internal static bool IsPriceOpen => InBoardroom && DateManager.gameDate is { Month: 12 or <= 5 } or { Month: 6, Day: <= 15 };

    private static bool InBoardroom => DataManager.CurrentUser is { InBoardroom: true };

    protected override void Created()
    {
        base.Created();
        SetTicketPricePopUp.ticketPriceChanged += Renew;
        FanbaseCampaignController.CampaignStarted += Renew;
        StoreManager.PurchaseMade += Renew;
    }

    private static void OnChangeMatchDayTicketPrice() => SetTicketPricePopUp.ShowTicketPricePopUp();
}
