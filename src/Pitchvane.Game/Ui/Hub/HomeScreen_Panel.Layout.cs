namespace Pitchvane.Game;

public sealed partial class HomeScreen_Panel
{
    private const float lowFoot = 220, usualFoot = 284, besideGroundUpright = 936, leastGround = 300;

    private ClubBand band = null!;
    private HomeGround ground = null!;
    private LookingIn visitors = null!;
    private WishesCard wishes = null!;
    private WeekRibbon week = null!;
    private Element foot = null!, office = null!, station = null!;
    private UnemploymentHub platform = null!;
    private NewsBar newsBar = null!;

    /// <summary>How tall the ground is in an upright window.</summary>
    internal static float GroundUpright => Math.Max(leastGround, Ui.Size.Y - besideGroundUpright);

    private static float FootHeight => Ui.IsLow ? lowFoot : usualFoot;

    protected override Element Layout()
    {
        (band, ground, wishes, week) = (new ClubBand(), new HomeGround(), new WishesCard(AdvancePressed, ResultPressed), new WeekRibbon());
        visitors = new LookingIn();
        (newsBar, platform) = (new NewsBar(ShowLeagueNews), new UnemploymentHub(AdvancePressed));
        if (Ui.IsUpright)
        {
            foot = new Column(gap: 10, padding: new Sides(32, 12, 32, 10));
            ground.Height = GroundUpright;
            office = new Column(grow: 1)
            {
                new ScrollArea { new Layers { ground, visitors.At(0, 0, 0, 0) }, week, wishes.Margin(new Sides(20, 16, 20, 0)), foot },
                WishesCard.IsScrolled ? wishes.Foot.Fill(Theme.Paper.Sheet) : null,
            };
            station = new ScrollArea(padding: (16, 20)) { platform };
            return new Column(fill: Theme.Paper.Ground) { band, office, station, newsBar };
        }
        station = platform;
        foot = new Row(gap: 24, padding: Ui.IsLow ? (10, 24) : (16, 24), align: Align.Stretch, height: FootHeight);
        var (edge, side, width) = Ui.IsLow ? (12, 16, 376) : (24, 24, 392);
        office = new Column(grow: 1)
        {
            new Layers(grow: 1) { ground, visitors.At(0, 0, side + width, 0), wishes.At(top: edge, right: side).Width(width) },
            week, foot,
        };
        return new Column(fill: Theme.Paper.Ground) { band, office, station, newsBar };
    }

    private static void ShowLeagueNews()
    {
        if (MyClub is null) PanelManager.Show<CompetitionDisplay_Panel>();
        else PanelManager.Show<SocialMediaNewsPanel>();
    }

    protected override void Fill()
    {
        if (DataManager.CurrentUser is not { } user) return;
        HubScene.WearClubColours();
        var club = MyClub;
        band.Show(club, user);
        newsBar.Lay(Newspaper.AtHome);
        newsBar.Show([.. NewsBarTexts.GetTransferMessages(), .. NewsBarTexts.GetFixtureMessages()]);
        (office.Visible, station.Visible) = (club is not null, club is null);
        if (club is null)
        {
            platform.Show(user);
            return;
        }
        ground.Show(club);
        wishes.Show(club, areDaysPassing);
        week.Show(club);
        GreetVisitors();
        foot.Replace(Ui.IsUpright ? Upright(club, user) : Wide(club, user));
    }

    private static IEnumerable<Element?> Wide(Club club, PVXUser user)
    {
        var height = FootHeight - (Ui.IsLow ? 20 : 32);
        yield return club._currentLeague is { } league ? new HomeTable(league, club, height).Grow(318).With(x => x.Basis = 0) : null;
        yield return new Line();
        yield return HomeCards.Squad(club).Grow(352).With(x => x.Basis = 0);
        yield return new Line();
        yield return HomeCards.Purse(club).Grow(244).With(x => x.Basis = 0);
        yield return new Line();
        yield return HomeCards.Trust(club, user).Grow(264).With(x => x.Basis = 0);
    }

    private static IEnumerable<Element?> Upright(Club club, PVXUser user) =>
    [
        new Row(gap: 32, align: Align.Start)
        {
            club._currentLeague is { } league ? new HomeTable(league, club, 194).Grow().With(x => x.Basis = 0) : null,
            HomeCards.Squad(club).Grow().With(x => x.Basis = 0),
        },
        new Line(), new Row(gap: 28, align: Align.Start) { HomeCards.BriefMoney(club), HomeCards.BriefTrust(user) },
        new Row(gap: 12, justify: Justify.Between) { HomeCards.People(club, isInLine: true) },
    ];
}
