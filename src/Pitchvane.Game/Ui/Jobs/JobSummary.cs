namespace Pitchvane.Game;

/// <summary>
/// The advert that the reader looks at: the club's ground this morning, its chairman with what he asks for, what he pays, and the
/// ways to him.
/// </summary>
internal sealed class JobSummary : Column
{
    private const float usualPennant = 96;

    private static readonly Font headline = Font.Serif22.Bold with { Size = 34, LineHeight = 38 };
    private static readonly GroundCamera camera = new(20, 19, 150, 46, new(0.2f, -0.1f));

    private readonly Club club;

    /// <param name="words">What its chairman has to say.</param>
    public JobSummary(Club club, string words, Action seeMore) : base(gap: Ui.IsLow ? 6 : 10, grow: 1)
    {
        this.club = club;
        var user = DataManager.CurrentUser!;
        var isAnyClub = !user.CanApplyForJob(club);
        var isBuyer = user.WouldBuy(club);
        using var money = MoneyUnderUser.Simulate(club, isAnyClub);
        Add(Scene(words).Grow().Least(height: Ui.IsUpright ? 300 : 150));
        Add(new Text(AdvertHeadlines.Ask(club), headline, lines: 2) { IsName = true });
        Add(new Row(gap: 12)
        {
            JobsScreen_Panel.LeagueOf(club, 20, Font.Text15).Grow(),
            new Label(InterviewPanel.NameOf(isBuyer ? user.userRole : JobInterview.GetJobRole(club)), Font.Bold15),
            new Row(gap: 6)
            {
                Ui.Size.X < 1400 && !Ui.IsUpright ? null : new Label("UI_Difficulty", Font.Text14).Soft(), new DifficultyStars(club, 16),
            }.Tip(Texts.Get("UI_Difficulty")),
        });
        Add(new PlaceRule(club, badge: 38, thickness: 14));
        Add(new Row(gap: 16)
        {
            new Text(JobsScreen_Panel.SquadGoodFor(club), Font.Bold14).Grow(),
            new Text(JobsScreen_Panel.Enough(club), Font.Bold14, Palette.Good),
            isBuyer ? null : new Label("UI_WouldSackYou", Font.Bold14, Palette.Bad),
        });
        Add(new Line());
        if (!isBuyer) Add(InColumns(PayAt(club, isAnyClub).Select(x => Coins(x.Caption, x.Coins))));
        Add(InColumns(Facts()));
        var height = Ui.IsLow ? 48 : 68;
        Add(new Row(gap: 12)
        {
            new Button("UI_SeeTheClub", seeMore, ButtonStyle.Main, size: ButtonSize.Large, grow: 1, iconAfter: "chevron-right")
                .Height(height),
            club.GetPriceFor(user) is { } price
                ? new PricedButton("UI_BuyTheClub", price, Buy, size: ButtonSize.Large, isAsked: true).Height(height) : null,
        });
    }

    private Layers Scene(string words)
    {
        var ground = new GroundScene(camera);
        ground.Show(GroundDay.Of(club, DateManager.gameDate, DayHour.Morning));
        var chairman = new StandingFigure { Units = 330, Top = Ui.IsLow ? 24 : 56, Facing = 10 };
        chairman.Avatar.Show(BoardMember.ChairmanOf(club).Person);
        chairman.Avatar.PlayAnimation(Motions.For(words));
        var pennant = Ui.IsLow ? 72 : usualPennant;
        return new Layers
        {
            ground, chairman.At(left: 0, top: 0, bottom: 0).Width(Ui.IsLow ? 190 : 236),
            new Bubble(BubbleTip.Left, 0.6f) { new Text(words, Font.Text17, lines: 0) }
                .At(left: Ui.IsLow ? 176 : 212, top: Ui.IsLow ? 12 : 22, right: pennant + 44),
            new Pennant(club, pennant, pennant * 4 / 3).At(top: 0, right: 28),
        }.Clip();
    }

    private void Buy() => PanelManager.Get<InterviewPanel>()?.StartInterview(club, InterviewPanel.InterviewType.PurchaseClub, -1);

    /// <summary>What the club offers the user, in coins. One that wouldn't have him pays for success only.</summary>
    internal static IEnumerable<(Phrase Caption, int Coins)> PayAt(Club club, bool isAnyClub) =>
    [
        ("UI_PayAMonth", isAnyClub ? 0 : club.GetMonthlyWageCalc()), ("UI_PayForAWin", isAnyClub ? 0 : club.GetWinBonusCalc()),
        ("UI_PayForTheTarget", club.GetHitTargetBonusCalc(isAnyClub)),
        ("UI_PayForSigning", isAnyClub ? 0
            : club.GetSigningOnBonusCalc(MyClub, club, MyClub is null ? 0 : DataManager.CurrentUser!.GetTimeInCurrentJob())),
    ];

    private IEnumerable<Column> Facts() =>
    [
        Fact("UI_Football", Utils.GetPlayingStyleString(club._playingStyle)), Fact("UI_Board", club.GetBoardStyleString()),
        Fact("UI_Owners", club.GetBoardTypeString()),
        Fact(Purse.NameOf(Pocket.Fees), Money(new Purse(club)[Pocket.Fees])),
    ];

    private static Grid InColumns(IEnumerable<Column> four) => new([.. Enumerable.Repeat(Length.Rest, 4)], gap: 12) { four };

    private static Column Coins(Phrase caption, int coins) => new()
    {
        new Row(gap: 6) { new Icon("coin", 20, Palette.Warn), new Text(Locale.Number(coins), Font.Head28) },
        new Label(caption, Font.Text14, lines: 2).Soft(),
    };

    private static Column Fact(Phrase caption, string? value) => new()
    {
        new Label(caption, Font.Text14).Soft(), new Text(value ?? "", Font.Bold15) { IsName = true },
    };
}
