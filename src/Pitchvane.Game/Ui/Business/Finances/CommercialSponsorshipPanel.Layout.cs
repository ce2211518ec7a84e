using static Pitchvane.Game.PremiumAdvertisingType;

namespace Pitchvane.Game;

public sealed partial class CommercialSponsorshipPanel
{
    private const float boardHeight = 76, boardWall = 340, boardRatio = 0.5f;

    private static readonly Color free = Color.Hex(0xF4F1E8), locked = Color.Hex(0x2C7552), turf = Color.Hex(0x35875F),
        glow = Color.Hex(0xC9E265);

    private static readonly (SponsorshipType Type, Phrase Name)[] sponsors =
    [
        (SponsorshipType.ShirtS, "Shirt Sponsor"), (SponsorshipType.Kit, "KitSponsor"), (SponsorshipType.Partner1, "PrimaryPartner"),
        (SponsorshipType.Partner2, "SecondaryPartner"), (SponsorshipType.Partner3, "RegionalPartner"),
    ];

    /// <summary>Without one nobody rings anybody, whatever the user pays.</summary>
    private static bool HasSeller => MyClub?.GetStaffMember(StaffType.CommercialManager) is not null;

    /// <summary>A sponsor's board is twice as wide as it is high.</summary>
    private static float ScreenHeight => Ui.IsUpright ? 112 : 134;

    private static float StandEnd(float width) => Ui.IsUpright ? width : width - boardWall - 20;

    protected override Element Show(Club club, PVXUser user)
    {
        var money = club._financeController;
        return new Column
        {
            Stand(club, user).Least(height: Ui.IsUpright ? 400 : 216).Grow(),
            new Layers
            {
                new Scenery(PaintGrass),
                new Column(gap: 16, padding: new Sides(24, 8, 24, Ui.IsLow ? 16 : 24)) { Boards(money), Deals(club, money) },
            },
        };
    }

    private static void PaintGrass(Canvas canvas, Rect box)
    {
        canvas.Fill(box, grass);
        for (var i = -9; i < 9; i += 2)
            canvas.FillShape(Shape.Polygon(new(box.Width / 2 + i * 140, 0), new(box.Width / 2 + (i + 1) * 140, 0),
                new(box.Width / 2 + (i + 1) * 260, box.Height), new(box.Width / 2 + i * 260, box.Height)), turf);
    }

    /// <summary>The name on the roof, the screen and the scoreboard are for the boardroom to sell.</summary>
    private Layers Stand(Club club, PVXUser user)
    {
        var money = club._financeController;
        var name = money.GetSponsor(SponsorshipType.NamingRights);
        var roof = new Row(gap: 16, padding: (0, 24), height: HomeStand.Roof - 22)
        {
            new Text(club.GetGroundName(), Font.Head66 with { Size = 38, LineHeight = 44, Spacing = 2 }).Grow(),
            name != -1 ? new Text(Texts.Get("UI_NameUntil", Money(money.GetSponsorshipRevenue(SponsorshipType.NamingRights, true)),
                Locale.Date(money.GetSponsorExpiry(SponsorshipType.NamingRights))))
                : user.InBoardroom ? Offer("UI_SellName", StoreManager.PurchaseID.NamingRights,
                    Utils.RoundToSignificantFigure(money.GetBaseSponsorshipAmount(SponsorshipType.NamingRights, true)),
                    AdvertisingSales.AreNamingRightsOffersPending(), OnSelectNamingRights) : null,
        }.In(Theme.On(Palette.Club1));
        var digital = money.GetPremiumStadiumAdvertiser(DigitalPartner);
        var screen = new Row(gap: 16, padding: (0, 24), height: HomeStand.Screen)
        {
            digital == -1
                ? new Label(user.InBoardroom ? "UI_YourCompanyHere" : Phrase.Plain(club._clubName), Font.Head28 with { Spacing = 5 }, glow)
                    .Grow()
                : new Row(gap: 18, grow: 1)
                {
                    Enumerable.Repeat(digital, 12).Select(x => new Image(AvatarManager._sponsorBoards[x], 92, HomeStand.Screen)),
                }.Clip(),
            digital != -1 ? new Text(Money(money.GetStadiumAdvertiserRevenue(DigitalPartner)), Font.Bold15)
                : user.InBoardroom ? PremiumOffer("UI_SellScreen", StoreManager.PurchaseID.DigitalPartner, DigitalPartner, money) : null,
        }.In(Theme.Night);
        var places = new Layers
        {
            roof.At(0, HomeStand.Sky + 14, Ui.IsUpright ? 0 : boardWall + 12), screen.At(0, default, Ui.IsUpright ? 0 : boardWall + 20, 0),
        };
        if (Ui.IsUpright) places.Add(Scoreboard(club, user, money).At(default, HomeStand.Sky + HomeStand.Roof + 14, 24).Width(240));
        else places.Add(Scoreboard(club, user, money).At(default, Ui.IsLow ? 12 : 56, 32).Width(boardWall - 56));
        return new Layers { new Scenery((canvas, box) => HomeStand.Paint(canvas, box, StandEnd(box.Width), boardWall - 56)), places };
    }

    private Column Scoreboard(Club club, PVXUser user, FinanceController money)
    {
        var partner = money.GetPremiumStadiumAdvertiser(ScoreboardPartner);
        var last = FixtureManager.GetLastXFixturesForClub(club._clubID, 1).FirstOrDefault();
        return new Column(gap: 4, padding: 8, fill: Palette.Ink)
        {
            partner != -1 ? new Image(AvatarManager._sponsorBoards[partner], height: ScreenHeight, cover: true).Align(Align.Stretch)
                : new Column(align: Align.Centre, justify: Justify.Centre, height: ScreenHeight, fill: Color.Hex(0x0B1411), gap: 8)
                {
                    user.InBoardroom
                        ? PremiumOffer("UI_SellScoreboard", StoreManager.PurchaseID.ScoreboardPartner, ScoreboardPartner, money,
                            isStacked: true)
                        : new Text(club._clubName, Font.Head28, glow),
                },
            last is null ? null : new Column(padding: (2, 10))
            {
                Goals(last, last._homeTeam, last.HomeGoals), Goals(last, last._awayTeam, last.AwayGoals),
            },
            partner == -1 ? null : new Row(padding: (2, 10))
            {
                new Label("scoreboardPartner").Soft().Grow(),
                new Text(Money(money.GetStadiumAdvertiserRevenue(ScoreboardPartner)), Font.Bold15),
            },
        }.Corner(4).Clip().In(Theme.Night);
    }

    private static Row Goals(Fixture last, Club? team, int goals) => new(gap: 12)
    {
        new Text(team?._clubName ?? "", Font.Head22, glow) { IsName = true }.Grow(), MatchOutcome.Kicks(last, team),
        new Text($"{goals}", Font.Head28, glow),
    };

    /// <summary>A board is paid for until the season ends.</summary>
    private Element PremiumOffer(Phrase caption, StoreManager.PurchaseID purchase, PremiumAdvertisingType slot, FinanceController money,
        bool isStacked = false) =>
        Offer(caption, purchase, money.GetPremiumSponsorshipAmount(slot, false) * DateManager.GetWeeksUntilEndOfSeason(),
            AdvertisingSales.ArePremiumAdvertisingOffersPending(slot), () => OnSelectPremiumAdvertising(slot), isStacked,
            isOver: !AdvertisingSales.AreBoardsWorthOffering);

    /// <summary>Somebody may write any day, or it has to be offered round first.</summary>
    /// <param name="isOver">Nobody would come before the season ends.</param>
    private static Element Offer(Phrase caption, StoreManager.PurchaseID purchase, float worth, bool isPending, Action sell,
        bool isStacked = false, bool isOver = false)
    {
        if (isOver && !isPending) return new Label("UI_NextSeasonAgain", Font.Bold15);
        var promise = new Text(Texts.Get("PotentialIncome", Money((int)worth))) { Visible = isStacked || !Ui.IsUpright };
        Element action = isPending ? new Label("UI_OffersOnTheWay", Font.Bold15)
            : new PricedButton(caption, StoreManager.GetBasePrice(purchase), sell, style: ButtonStyle.Strong) { Enabled = HasSeller };
        return isStacked ? new Column(gap: 8, align: Align.Centre) { promise, action } : new Row(gap: 16) { promise, action };
    }

    private Grid Boards(FinanceController money)
    {
        var (usable, isPending) = (money.GetNumStadiumAdvertisingSlots(), AdvertisingSales.AreAdvertisingOffersPending());
        var columns = Ui.IsUpright ? 4 : SponsorshipManager.stadiumAdvertisers;
        return new Grid([.. Enumerable.Repeat(Length.Rest, columns)], gap: 8, rowGap: 6)
        {
            Enumerable.Range(0, SponsorshipManager.stadiumAdvertisers).Select(x => x < usable ? Board(money, x, isPending) : Missing()),
        };
    }

    private Element Board(FinanceController money, int slot, bool isPending)
    {
        if (money.GetStadiumAdvertiser(slot) is not -1 and var sponsor)
            return new Column(gap: 4)
            {
                new Image(AvatarManager._sponsorBoards[sponsor], Length.Part(1), boardHeight,
                    cover: true).Corner(2).Clip().Tip(SponsorshipManager.GetSponsorName(sponsor) ?? ""),
                new Text(Money(money.GetStadiumAdvertiserRevenue(slot)), Font.Bold15, Color.White, TextAlign.Centre),
            };
        var isOpen = !isPending && AdvertisingSales.AreBoardsWorthOffering;
        var ground = isOpen ? free : locked; // only what can be pressed stands out
        return new Column(align: Align.Centre, justify: Justify.Centre, height: boardHeight, padding: (4, 10), fill: ground)
        {
            !isOpen ? new Label(isPending ? "UI_OffersOnTheWay" : "UI_NextSeasonAgain", Font.Bold15, align: TextAlign.Centre, lines: 3)
                : new PricedButton("UI_ForHire", StoreManager.GetBasePrice(StoreManager.PurchaseID.StadiumAdvertisingPush),
                    OnSelectAdvertising, style: ButtonStyle.Quiet) { Enabled = HasSeller },
        }.Corner(2).In(Theme.On(ground));
    }

    private static Column Missing() => new(gap: 4)
    {
        new Row(justify: Justify.Centre, height: boardHeight, fill: locked)
        {
            new Icon("lock", 20, Palette.InkSoft),
        }.Corner(2).Tip(Texts.Get("StadiumUpgradeRequired")),
    };

    private static Card Deals(Club club, FinanceController money)
    {
        var shown = sponsors.Select((x, i) => Deal(money, x.Type, x.Name, i == 0)).ToList();
        Length[] columns = Ui.IsUpright
            ? [Length.Rest, Length.Rest, Length.Rest]
            : [Length.Share(1.5f), Length.Rest, Length.Rest, Length.Rest, Length.Rest];
        var grid = new Grid(columns, gap: 16, align: Align.End, padding: (16, 18)) { shown };
        if (Ui.IsUpright) return new Card(padding: 0) { grid, Totals(club, money) };
        var shirt = new Layers(width: Ui.IsLow ? 180 : 250) { new Drawing((canvas, box) => PaintShirt(canvas, box, club)) };
        return new Card(padding: 0) { new Row(align: Align.Stretch) { shirt, grid.Grow(), Totals(club, money).Width(232) } };
    }

    private static void PaintShirt(Canvas canvas, Rect box, Club club)
    {
        var side = Math.Min(box.Width, box.Height - 12);
        var shirt = Rect.Around(box.Centre, side, side);
        Kit.Of(club).Draw(canvas, shirt, withShorts: false);
        var money = club._financeController;
        if (money.GetSponsor(SponsorshipType.ShirtS) is >= 0 and var sponsor)
            canvas.Draw(AvatarManager._sponsorBoards[sponsor]!,
                new Rect(shirt.X + side * 0.32f, shirt.Y + side * 0.38f, side * 0.36f, side * 0.36f * boardRatio));
        if (money.GetSponsor(SponsorshipType.Kit) is >= 0 and var maker)
            canvas.Draw(AvatarManager._sponsorBoards[maker]!,
                new Rect(shirt.X + side * 0.56f, shirt.Y + side * 0.25f, side * 0.12f, side * 0.12f * boardRatio));
    }

    private static Column Deal(FinanceController money, SponsorshipType type, Phrase name, bool isLarge)
    {
        var sponsor = money.GetSponsor(type);
        var height = Ui.IsLow ? 76 : isLarge ? 106 : 96;
        var deal = new Column(gap: 4) { new Label(name, Font.Text14).Soft() };
        if (sponsor == -1)
        {
            deal.Add(new Row(justify: Justify.Centre, height: height, fill: Palette.SheetAlt)
            {
                new Label("UI_NoSponsor", Font.Text14, align: TextAlign.Centre, lines: 2).Soft(),
            }.Frame(Palette.Rule).Corner(4));
            deal.Add(new Text("–", isLarge ? Font.Head34 : Font.Head22));
            deal.Add(new Text(" ", Font.Text14));
            return deal;
        }
        var expiry = money.GetSponsorExpiry(type);
        var isEnding = expiry.Year <= DateManager.GetEndOfSeasonDate().Year;
        deal.Add(new Row(justify: Justify.Centre, height: height, fill: Color.White)
        {
            new Image(SponsorshipManager.GetSponsorImage(sponsor), height: height - 12) { Shrink = 1 },
        }.Frame(Palette.Rule).Corner(4).Tip(SponsorshipManager.GetSponsorName(sponsor) ?? ""));
        deal.Add(new Text(Money(money.GetSponsorshipRevenue(type, true)), (isLarge ? Font.Head34 : Font.Head22).AsWritten));
        deal.Add(new Text(Texts.Get("UI_UntilDate", Locale.Date(expiry)), Font.Text14, isEnding ? Palette.Bad : Palette.InkSoft));
        return deal;
    }

    private static Column Totals(Club club, FinanceController money)
    {
        var boards = Enumerable.Range(0, money.GetNumStadiumAdvertisingSlots()).Where(x => money.GetStadiumAdvertiser(x) != -1).ToList();
        var isNamed = money.GetSponsor(SponsorshipType.NamingRights) != -1;
        PremiumAdvertisingType[] premium = [ScoreboardPartner, DigitalPartner];
        var held = premium.Count(x => money.GetPremiumStadiumAdvertiser(x) != -1) + (isNamed ? 1 : 0);
        var premiumRevenue = premium.Sum(money.GetStadiumAdvertiserRevenue)
            + money.GetSponsorshipRevenue(SponsorshipType.NamingRights, true);
        var seller = club.GetStaffMember(StaffType.CommercialManager);
        return new Column(gap: Ui.IsLow ? 4 : 8, padding: (16, 18), fill: Palette.SheetAlt)
        {
            new Label("UI_AYearInAll", Font.Text14).Soft(), new Text(Money(money.GetSponsorshipRevenue(SponsorshipType.max, true)),
                Font.Head38.AsWritten) { IsName = true }, new Line(),
            Facts.Line("UI_FiveSponsors", Money(sponsors.Sum(x => money.GetSponsorshipRevenue(x.Type, true)))),
            Facts.Line(Phrase.Plain(Texts.Get("UI_BoardsHeld", boards.Count, money.GetNumStadiumAdvertisingSlots())),
                Money(boards.Sum(money.GetStadiumAdvertiserRevenue))),
            Facts.Line(Phrase.Plain(Texts.Get("UI_PremiumHeld", held, premium.Length + 1)), Money(premiumRevenue)),
            new Spacer(), seller is null ? new Label("UI_NoSeller", Font.Text14, Palette.Bad, lines: 2) : Seller(seller),
        };
    }

    private static Tile Seller(Staff seller)
    {
        var face = new Portrait(36);
        face.Avatar.SetFromStaff(seller);
        return new Tile(() => Destinations.Go(new Way(Destination.Staff, Staff: seller)), gap: 10)
        {
            face, new Column(grow: 1)
            {
                new Text(seller._name, Font.Bold14), new Text(Utils.GetRoleString(StaffType.CommercialManager), Font.Text12).Soft(),
            },
        };
    }
}
