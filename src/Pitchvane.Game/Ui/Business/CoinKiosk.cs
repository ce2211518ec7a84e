using System.Numerics;
using static Pitchvane.Game.StoreManager.PurchaseID;

namespace Pitchvane.Game;

/// <summary>The kiosk at the ground: what coins do for the club today on its board, everything else on the bills at its front.</summary>
internal sealed class CoinKiosk : Column
{
    private static readonly Color dark = Color.Hex(0x22302A), board = Color.Hex(0x17201C), chalk = Color.Hex(0xA9BDB2),
        dim = Color.Hex(0x8FA398), yellow = Color.Hex(0xF3C13A);
    private static readonly Color plank = Color.Hex(0x94683F), plankFoot = Color.Hex(0x5C3C22), bill = Color.Hex(0xFFFDF7);

    private static readonly StoreManager.PurchaseID[] boosts =
    [
        LuxuryRetreat, MoraleCamp, FitnessCamp, ManagerAwayTrip, SquadRehabilitation, LocalInvestment, ClubRepBoost, TicketSalesBoost,
    ];

    /// <summary>She has sold tea here since before the stand had a roof.</summary>
    private static readonly Appearance teaLady = new()
    {
        Gender = 1,
        Age = 1,
        Face = 3,
        HairStyle = 13,
        FacialHair = Appearance.None,
        Accessory = 1,
        Clothes = 6,
        Eyes = 3,
    };

    /// <summary>He goes to the bank instead of to investors.</summary>
    private static bool IsOwner => DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman };

    public CoinKiosk() : base(grow: 1)
    {
        var isLow = !Ui.IsUpright && Ui.IsLow;
        Add(new Layers(height: isLow ? 44 : 76)
        {
            new Drawing(PaintAwning),
            new Label("UI_CoinsOnly", isLow ? Font.Head28 : Font.Head38, Palette.Ink).Centred(Length.Part(0.5f), Length.Part(0.5f)),
        });
        Add(new Row(gap: 16, padding: (isLow ? 8 : 14, 14), align: Align.Stretch, grow: 1, fill: dark) { Board(isLow),
            Ui.IsUpright ? null : Hatch(isLow) }.Margin((0, 18)).In(Theme.On(board)));
        Add(new Column { new Element().Height(isLow ? 10 : 20).Fill(plank), new Element().Height(isLow ? 6 : 10).Fill(plankFoot) });
        Add(new Grid([.. Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 2 : 4)], gap: 8, align: Align.Stretch,
            padding: isLow ? (10, 14) : (20, 20)) { Bills() }.Fill(Palette.Club1).Margin((0, 18)));
    }

    private static Column Board(bool isLow)
    {
        var open = ClubBoosts.GetOffers().ToHashSet();
        if (ClubInvestments.AreOpen) open.Add(LocalInvestment);
        return new Column(padding: (isLow ? 2 : 10, 14), grow: 1, fill: board)
        {
            boosts.Where(x => x != LocalInvestment || !IsOwner).Select(x => Line(x, open.Contains(x), isLow)),
        }.Frame(Color.Hex(0x7A5233), isLow ? 4 : 8);
    }

    private static Tile Line(StoreManager.PurchaseID boost, bool isOpen, bool isLow)
    {
        var data = StoreManager.GetPurchaseData(boost);
        var colour = isOpen ? yellow : dim;
        var missing = data._basePrice - (DataManager.CurrentUser?._coins ?? 0);
        return new Tile(isOpen ? () => Open(boost) : null, gap: 14, padding: (0, 4), grow: 1)
        {
            new Icon(PurchasePopup.IconOf(boost), isLow ? 22 : 26, colour),
            new Column(grow: 3)
            {
                new Text(boost == LocalInvestment ? Texts.Get("UI_Investors") : data._name, Font.Bold17, isOpen ? null : dim),
                isLow ? null : new Text(Describe(boost, data), Font.Text14, isOpen ? chalk : dim),
            }.With(x => x.Basis = 0),
            new Drawing((canvas, box) =>
                canvas.Dash(Shape.Polyline(new(2, box.Height / 2), new Vector2(box.Width, box.Height / 2)), chalk.Fade(0.5f), 2, 1, 5))
                .Height(10).Grow().Least(width: 20),
            !isOpen ? new Text(WhyNot(boost), Font.Text14, dim) : missing > 0
                ? new Text(Texts.Get("UI_SoManyShort", Locale.Number(missing)), Font.Text14, chalk) : null,
            isOpen ? new Icon("coin", 18, yellow) : null,
            isOpen ? new Text(Locale.Number(data._basePrice), Font.Head22.AsWritten, yellow) : null,
        }.Least(height: Ui.IsUpright ? 52 : 0);
    }

    /// <summary>On a board there is room for one line.</summary>
    private static string Describe(StoreManager.PurchaseID boost, StoreManager.CurrencyPurchase data) => boost switch
    {
        ClubRepBoost => Texts.Get("UI_EasierSignings"),
        TicketSalesBoost => Texts.Get("UI_MoreDemand"),
        _ => data._description,
    };

    private static string WhyNot(StoreManager.PurchaseID boost) => (boost, DataManager.CurrentUser?.userMessageData) switch
    {
        _ when MyClub is null => Texts.Get("UI_NeedsAClub"),
        (ClubRepBoost, { clubRepBoostDaysRemaining: var days }) => Texts.Get("UI_SoManyDaysLeft", days),
        (TicketSalesBoost, { ticketDemandBoostDaysRemaining: var days }) => Texts.Get("UI_SoManyDaysLeft", days),
        (SquadRehabilitation, _) => Texts.Get("UI_NobodyOutForLong"),
        _ => Texts.Get("UI_NotToday"),
    };

    private static void Open(StoreManager.PurchaseID boost)
    {
        if (boost == LocalInvestment) Destinations.Go(new Way(Destination.Investors));
        else PurchasePopup.Show(boost);
    }

    private static Column Hatch(bool isLow)
    {
        var lady = new Portrait();
        lady.Avatar.Show(Person.Of(teaLady, new Outfit(Palette.Club1, Color.White)));
        return new Column(gap: 12, width: isLow ? 220 : 276)
        {
            new Column(padding: (12, 18), fill: bill)
            {
                new Label(Platform.Adverts.IsAvailable ? "UI_NoRealMoney" : "UI_NoRealMoneyNoAdverts", isLow ? Font.Bold17 : Font.Bold20,
                    lines: 0),
            }
                .Corner(2).In(Theme.Paper).With(x => x.Turn = -1),
            new Layers(grow: 1) { lady.Size(Length.Auto, Length.Auto).At(0, 0, 0, isLow ? -8 : -14) },
        };
    }

    private static IEnumerable<Element> Bills() =>
    [
        Bill("UI_ForAPlayer", Destination.Squad, ("UI_FitnessProgramme", StoreManager.GetBasePrice(PlayerFitnessProgram)),
            ("UI_AGoodTalk", StoreManager.GetBasePrice(PlayerPsycologyBoost)),
            ("UI_FasterGrowth", StoreManager.GetBasePrice(PlayerGrowthBoost))),
        Bill("UI_ForTheScouts", Destination.Scouting, ("UI_FasterSearch", StoreManager.GetBasePrice(SpeedUpScout)),
            ("UI_OwnTalent", StoreManager.GetPotentialReportCost(MyClub?._squadController._allPlayers.FirstOrDefault()))),
        Bill("UI_ForTheGround", Destination.Sponsors, ("UI_BoardsPush", StoreManager.GetBasePrice(StadiumAdvertisingPush)),
            ("UI_TheScoreboard", StoreManager.GetBasePrice(ScoreboardPartner)),
            ("UI_GroundsName", StoreManager.GetBasePrice(NamingRights))),
        Bill("UI_ForTheCoffers", Destination.RaiseFinance, ("UI_AnOverdraft", IsOwner ? StoreManager.GetOverdraftCost() : 0),
            ("UI_ARichInvestor", StoreManager.GetBasePrice(BillionaireInvestment))),
    ];

    /// <summary>Pressed, it leads to the room where these are sold.</summary>
    private static Tile Bill(Phrase heading, Destination room, params (Phrase Name, int Price)[] prices) =>
        new Tile(MyClub is null ? null : () => Destinations.Go(new Way(room)), padding: (10, 14))
    {
        new Column(gap: 4, grow: 1)
        {
            new Label(heading, Font.Head20),
            prices.Where(x => x.Price > 0).Select(x =>
                new Row(gap: 8) { new Label(x.Name, Font.Text14).Grow(), new Text(Locale.Number(x.Price), Font.Bold14) }),
        },
    }.Fill(bill).Corner(2).In(Theme.Paper).With(x => x.Align = Align.Start);

    private static void PaintAwning(Canvas canvas, Rect box)
    {
        canvas.FillShape(Shape.Polygon(new(26, 0), new(box.Width - 26, 0), new(box.Width, box.Height - 8), new Vector2(0, box.Height - 8)),
            yellow);
        canvas.Fill(new(0, box.Height - 8, box.Width, 8), Color.Hex(0xB98A1F));
    }
}
