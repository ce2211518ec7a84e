namespace Pitchvane.Game;

/// <summary>What the user charges at the gate, in steps of the usual price.</summary>
public static class TicketPricing
{
    public const int interval = 10, least = (int)PVXUser.GatePriceEnum.DecreaseMin, most = (int)PVXUser.GatePriceEnum.IncreaseMax;

    private const int anger = 20;

    /// <summary>Fans bear one step up at a time.</summary>
    public static bool AngersFans(int from, int to) => to > Math.Min(from + interval, most);

    public static void Set(int price)
    {
        if (DataManager.CurrentUser is not { } user || user.GatePrice == price) return;
        var angers = AngersFans(user.GatePrice, price);
        user.GatePrice = price;
        if (!angers) return;
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.TicketPricesChange);
        MoraleManager.UpdateFansConfidenceInYou(-anger);
    }
}
