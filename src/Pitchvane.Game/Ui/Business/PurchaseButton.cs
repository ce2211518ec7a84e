namespace Pitchvane.Game;

/// <summary>Buys its action where it stands.</summary>
public sealed class PurchaseButton : PricedButton
{
    public PurchaseButton(StoreManager.PurchaseID purchase, Action? bought = null, ButtonStyle style = ButtonStyle.Plain)
        : base(Phrase.Plain(StoreManager.GetPurchaseData(purchase)._name), StoreManager.GetBasePrice(purchase), () =>
        {
            if (StoreManager.Purchase(purchase)) bought?.Invoke();
        }, style: style, size: ButtonSize.Normal)
    { }
}

/// <summary>Names an action with its price, and tells more about it before anything is bought.</summary>
public sealed class PurchasePopup_Button : Tile
{
    public PurchasePopup_Button(StoreManager.PurchaseID purchase) : base(() => PurchasePopup.Show(purchase), gap: 12, padding: (10, 14))
    {
        var data = StoreManager.GetPurchaseData(purchase);
        var promise = PurchasePopup.GetInvestment(purchase) is { } funds
            ? Texts.Get("BoostsAvailableFundsAmount", Money(funds)) : data._description;
        Add(new Column(gap: 2, grow: 1) { new Text(data._name, Font.Bold15), new Text(promise, Font.Text14, lines: 2).Soft() });
        Add(new Icon("coin", 18, Colours.Warn));
        Add(new Text(Locale.Number(data._basePrice), Font.Bold15));
        Add(new Icon("chevron-right", 18));
    }
}
