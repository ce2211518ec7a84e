namespace Pitchvane.Game;

/// <summary>What coins can do for the club today: trips, treatment, and a better name for a while.</summary>
public sealed class UpgradesPanel : BasePanel
{
    /// <summary>Beside each other; more than that hang in two rows.</summary>
    private const int inRow = 4;

    private Row offers = null!;
    private Label nothing = null!;
    private Button finance = null!;
    private Element withoutClub = null!, withClub = null!;

    protected override void Created()
    {
        base.Created();
        StoreManager.PurchaseMade += RefreshButtons;
        DiaryManager.DiaryChanged += RefreshButtons;
    }

    protected override Element Layout()
    {
        offers = new Row(gap: 18, justify: Justify.Centre, wraps: true);
        Element wall = new Layers
        {
            Poster.Wall(),
            new Column(justify: Justify.Centre, padding: (20, 20), gap: 24)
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
            (withoutClub = new Column(padding: 24, grow: 1) { EmptyNote.WithoutClub("UI_NoBoostsWithoutClub") }),
            (withClub = new ScrollArea { wall.Least(height: Ui.Size.Y - TitleBand.Tall) }),
        };
    }

    protected override void Fill()
    {
        (withoutClub.Visible, withClub.Visible) = (MyClub is null, MyClub is not null);
        var open = ClubBoosts.GetOffers().ToList();
        (nothing.Visible, finance.Visible) = (open.Count == 0, MyClub is not null && ClubInvestments.CanRaiseMoney);
        offers.Replace(MyClub is { } club ? open.Select((x, i) => Offer(x, i, open.Count, club)) : []);
    }

    private static BoostPoster Offer(StoreManager.PurchaseID boost, int place, int all, Club club)
    {
        var columns = Ui.IsUpright ? 2 : all > inRow ? inRow : Math.Max(3, all);
        var wide = (Ui.Size.X - NavigationBar.RoomFor(NavigationStyle.Icons).Left - 48 - 18 * (columns - 1)) / columns;
        var high = Ui.Size.Y - TitleBand.Tall - 48;
        return new BoostPoster(boost, place, club, wide, Ui.IsUpright ? 540 : all > inRow ? Math.Max(460, high / 2) : high);
    }

    private void RefreshButtons() => Renew();
}
