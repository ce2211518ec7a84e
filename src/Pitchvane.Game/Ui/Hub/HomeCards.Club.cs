namespace Pitchvane.Game;

/// <summary>What the club has, what it is worth, and who believes in it.</summary>
internal static partial class HomeCards
{
    /// <summary>From this trust on all is well, or at least not lost.</summary>
    private const int goodTrust = 71, fairTrust = 46;

    public static Card Money(Club club, bool isShort)
    {
        var money = club._financeController;
        var health = new Text(money.GetFinancialHealthString() ?? "", Font.Caption, Palette.Legible(money.GetFinancialHealthStringColour(), Palette.Sheet));
        var net = money.GetAnnualNet();
        var card = new Card("UI_Money", new Tile(() => Destinations.Go(new Way(Destination.Finances)), gap: 4) { health, new Icon("chevron-right", 14) }, gap: 2)
        {
            new Text(Utils.GetFormattedCurrency(money._balance), isShort ? Font.Head34 : Font.Head38, money._balance < 0 ? Palette.Bad : null),
            new Text(Texts.Get(net switch { > 0 => "UI_UpThisSeason", < 0 => "UI_DownThisSeason", _ => "UI_InTheBank" },
                Utils.GetFormattedCurrency(Math.Abs(net))), Font.Text15).Soft(),
        };
        if (isShort) return card;
        card.Add(new Grid([Length.Rest, Length.Auto], rowGap: 8, gap: 12)
        {
            Entry("UI_ToSpend", money.GetRemainingTransferBudget(excludeWitheld: true)),
            Entry("UI_WagesLeft", money.GetRemainingWageBudget(perWeek: true)),
            Entry("UI_LeftAtSeasonsEnd", money.GetProjectedSurplusDeficit()),
        }.Margin(new Sides(Top: 10)));
        return card;
    }

    /// <summary>Whose trust the user needs depends on his job: in the boardroom the manager's standing counts as well.</summary>
    public static Card Trust(Club club, PVXUser user)
    {
        var trust = user.userMoraleData;
        if (!user.InBoardroom)
        {
            return new Card("UI_BoardAndFans", Doors(), gap: 10)
            {
                Believer(BoardMember.ChairmanOf(club).Person, "UI_BoardsTrust", trust.boardConfidenceInYou),
                Believer(Person.OfFans(club), "UI_FansTrust", trust.fansConfidenceInYou),
            };
        }
        var sees = user.userRole == PVXUser.UserRole.Director;
        return new Card(sees ? "UI_BoardAndFans" : "UI_Fans", Doors(), gap: 10)
        {
            new Grid([Length.Rest, Length.Rest], gap: 18, rowGap: 10)
            {
                sees ? Trust("UI_BoardInYou", trust.boardConfidenceInYou) : null, sees ? Trust("UI_BoardInManager", trust.boardConfidenceInManager) : null,
                Trust("UI_FansInYou", trust.fansConfidenceInYou), Trust("UI_FansInManager", trust.fansConfidenceInManager),
            },
        };
    }

    private static Row Doors() => new(gap: 12)
    {
        WayTo("UI_BoardRoom", () => Destinations.Go(new Way(Destination.Board))), WayTo("UI_Fans", () => Destinations.Go(new Way(Destination.Commerce))),
    };

    /// <summary>How good the club's people are, and how they get on.</summary>
    public static IEnumerable<Element> People(Club club) =>
    [
        Rated("UI_Squad", (int)club.GetClubRating()), Rated("UI_Staff", club.GetStaffRating()), Rated("UI_Academy", club.GetAcademyRating()),
        Told("UI_StaffMood", Utils.GetMoraleString(club._staffController.GetAverageStaffMorale())),
        Told("UI_DressingRoom", club._squadController.GetDressingRoomRatingString()),
    ];

    private static Column Rated(Phrase caption, int rating) => new(gap: 2, align: Align.Centre) { new Label(caption, Font.Text12), new RatingColour(rating) };

    private static Column Told(Phrase caption, string words) => new(gap: 2)
    {
        new Label(caption, Font.Text12), new Text(words, Font.Bold15) { Height = 24 },
    };

    public static Row Believer(Person who, Phrase caption, float trust)
    {
        var portrait = new Portrait(IsLow ? 34 : 38);
        portrait.Avatar.Show(who);
        return new(gap: 12) { portrait, Trust(caption, trust).Grow() };
    }

    public static Column Trust(Phrase caption, float value)
    {
        var whole = (int)value;
        return Gauge(caption, whole, whole >= goodTrust ? Palette.Good : whole >= fairTrust ? Palette.Warn : Palette.Bad);
    }

    private static IEnumerable<Element> Entry(Phrase caption, int amount) =>
        [new Label(caption), new Text(Utils.GetFormattedCurrency(amount), Font.Bold15, amount < 0 ? Palette.Bad : null, TextAlign.Right)];
}
