namespace Pitchvane.Game;

/// <summary>What coins can do for the club today: trips, treatment, and a better name for a while.</summary>
public sealed class UpgradesPanel : BasePanel
{
    private static readonly Color[] colours = [Color.Hex(0x2B5D8C), Color.Hex(0x1D6B49), Color.Hex(0xB5601E), Color.Hex(0x6B3A6E),
        Color.Hex(0x8E1B2E), Color.Hex(0x2F3E57), Color.Hex(0x7A6A1E)];
    private static readonly float[] turns = [-1, 0.8f, -0.6f, 1.1f];

    private Row offers = null!;
    private Label nothing = null!;
    private Button finance = null!;

    protected override void Created()
    {
        base.Created();
        StoreManager.PurchaseMade += RefreshButtons;
        DiaryManager.DiaryChanged += RefreshButtons;
    }

    protected override void Destroyed()
    {
        StoreManager.PurchaseMade -= RefreshButtons;
        DiaryManager.DiaryChanged -= RefreshButtons;
        base.Destroyed();
    }

    protected override Element Layout()
    {
        offers = new Row(gap: 24, justify: Justify.Centre, wraps: true);
        Element wall = new Layers
        {
            Poster.Wall(),
            new Column(justify: Justify.Centre, padding: (24, 40), gap: 24)
            {
                (nothing = new Label("UI_NoBoosts", Font.Head34, Color.White, TextAlign.Centre, lines: 0)), offers,
            },
        };
        return new Column
        {
            new TitleBand("UI_Boosts", GoToLastPanel, actions:
            [
                new Button("UI_EarnCoins", PanelManager.Show<EarnCoins_Panel>, icon: "coin"),
                finance = new Button("UI_RaiseFinance", PanelManager.Show<RaiseFinanceScreenUtil>, icon: "coins"), new Icon("coin", 20),
                new CurrencyDisplay(Font.Bold17),
            ]),
            Ui.IsUpright ? new ScrollArea { wall.Least(height: Ui.Size.Y - TitleBand.Tall) } : wall.Grow(),
        };
    }

    protected override void Fill()
    {
        var open = ClubBoosts.GetOffers().ToList();
        (nothing.Visible, finance.Visible) = (open.Count == 0, MyClub is not null && !ClubInvestments.AreClosed);
        offers.Replace(open.Select((x, i) => Offer(x, i)));
    }

    private static Poster Offer(StoreManager.PurchaseID boost, int place)
    {
        var data = StoreManager.GetPurchaseData(boost);
        return new Poster(PurchasePopup.IconOf(boost), colours[place % colours.Length], turns[place % turns.Length])
        {
            new Text(data._name, Font.Head22, align: TextAlign.Centre, lines: 2),
            new Text(data._description, Font.Text14, align: TextAlign.Centre, lines: 4).Soft(),
            Facts.Coins(data._basePrice, Font.Bold17), new Button("UI_More", () => PurchasePopup.Show(boost), ButtonStyle.Strong),
        }.Size(Ui.IsUpright ? 300 : Math.Min(300, Ui.Size.X / 4 - 60), Ui.Size.Y < 800 ? 290 : 380);
    }

    private void RefreshButtons() => Renew();
}
