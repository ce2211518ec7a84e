namespace Pitchvane.Game;

/// <summary>What the user charges at the gate, in steps of the usual price.</summary>
public static class TicketPricing
{
    public const int interval = 10, least = (int)PVXUser.GatePriceEnum.DecreaseMin, most = (int)PVXUser.GatePriceEnum.IncreaseMax;

    private const int anger = 20;

    /// <summary>Fans bear one step up a season, and forget none that they have borne.</summary>
    public static bool AngersFans(int price) => DataManager.CurrentUser is { } user && price > user.GatePrice
        && price > Math.Min(user.GatePrice, GetUsualPrice(user)) + interval;

    /// <summary>What each price would bring, from the least to the most.</summary>
    public static IReadOnlyList<TicketForecast> Forecast(Club club) =>
        [.. Enumerable.Range(0, (most - least) / interval + 1).Select(x => club._financeController.ForecastTickets(least + x * interval))];

    /// <summary>How the fans' trust in the user would change with this price.</summary>
    public static float GetChangeOfTrust(int price) =>
        DataManager.CurrentUser is { } user && AngersFans(price)
            ? MoraleManager.GetAdjustedMoraleChange(user.userMoraleData.fansConfidenceInYou, -anger)
            : 0;

    public static void Set(int price)
    {
        if (DataManager.CurrentUser is not { } user || user.GatePrice == price) return;
        var angers = AngersFans(price);
        (user.priceFansAreUsedTo, user.GatePrice) = (angers ? price : GetUsualPrice(user), price);
        if (!angers) return;
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.TicketPricesChange);
        MoraleManager.UpdateFansConfidenceInYou(-anger);
    }

    private static int GetUsualPrice(PVXUser user) => user.priceFansAreUsedTo == 0 ? user.GatePrice : user.priceFansAreUsedTo;
}
