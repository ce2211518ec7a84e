namespace Pitchvane.Game;

/// <summary>A button that costs coins or directors' points. It asks before it takes them, and says so when there are too few.</summary>
public sealed class PricedButton : Button
{
    private const float patience = 4;

    private readonly Phrase caption;
    private readonly int price;
    private readonly bool inPoints;
    private readonly Action buy;
    private bool hasAsked;

    public PricedButton(Phrase caption, int price, Action buy, bool inPoints = false, string? icon = null, float grow = 0) : base(caption, size: ButtonSize.Small, icon: icon, grow: grow)
    {
        (this.caption, this.price, this.buy, this.inPoints) = (caption, price, buy, inPoints);
        if (price == 0) return;
        Add(new Icon(inPoints ? "directors-point" : "coin", 16, Palette.Warn));
        Add(new Text(Locale.Number(price), Font.Bold14));
    }

    protected override void Clicked()
    {
        if (DataManager.CurrentUser is not { } user) return;
        if (!(inPoints ? user.CanAffordDP(price) : user.CanAfford(price)))
            PanelManager.ShowNotification(Texts.Get(inPoints ? "UI_NotEnoughPoints" : "UI_NotEnoughCoins"), "", false);
        else if (price == 0 || hasAsked) buy();
        else Ask(true);
    }

    private void Ask(bool asks)
    {
        (hasAsked, Caption, Style) = (asks, asks ? "UI_PayFor" : caption, asks ? ButtonStyle.Strong : ButtonStyle.Plain);
        if (asks) Motion.Start(patience, _ => { }, () => Ask(false));
    }
}
