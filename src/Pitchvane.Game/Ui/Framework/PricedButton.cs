namespace Pitchvane.Game;

/// <summary>A button that costs coins or directors' points. It asks before it takes them, and says so when there are too few.</summary>
public class PricedButton : Button
{
    private const float patience = 4;

    private readonly Phrase caption;
    private readonly int price;
    private readonly bool inPoints;
    private readonly ButtonStyle style;
    private readonly Action buy;
    private bool hasAsked;

    /// <param name="isAsked">What it costs and brings stands beside it, so that nobody has to be asked again.</param>
    public PricedButton(Phrase caption, int price, Action buy, bool inPoints = false, IconName icon = default, float grow = 0,
        ButtonStyle style = ButtonStyle.Plain, ButtonSize size = ButtonSize.Small, bool isAsked = false)
        : base(caption, style: style, size: size, icon: icon, grow: grow)
    {
        (this.caption, this.price, this.buy, this.inPoints, this.style, hasAsked) = (caption, price, buy, inPoints, style, isAsked);
        if (price == 0) return;
        Add(new Icon(inPoints ? "directors-point" : "coin", size == ButtonSize.Small ? 16 : 18,
            style == ButtonStyle.Plain ? Palette.Warn : null));
        Add(new Text(Locale.Number(price), size == ButtonSize.Small ? Font.Bold14 : Font.Bold15));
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
        (hasAsked, Caption, Style) = (asks, asks ? "UI_PayFor" : caption, asks ? ButtonStyle.Strong : style);
        if (asks) Countdown.Start(patience, () => Ask(false));
    }
}
