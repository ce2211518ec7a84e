namespace Pitchvane.Game;

public sealed partial class HomeScreen_Panel
{
    private const int tableRowsUpright = 5;

    private ClubBand band = null!;
    private NextMatchCard nextMatch = null!;
    private Element cards = null!, lower = null!, office = null!;
    private UnemploymentHub platform = null!;
    private NewsBar newsBar = null!;

    protected override Element Layout()
    {
        band = new ClubBand();
        nextMatch = new NextMatchCard(AdvancePressed);
        newsBar = new NewsBar(ShowLeagueNews);
        platform = new UnemploymentHub(AdvancePressed);
        if (Ui.IsUpright)
        {
            cards = new Column(gap: 14);
            return new Column(fill: Theme.Paper.Ground)
            {
                band, new ScrollArea(padding: (16, 20)) { (office = new Column(gap: 14) { nextMatch, cards }), platform },
            };
        }
        float gap = HomeCards.IsLow ? 12 : 16, margin = HomeCards.IsLow ? 12 : 20;
        cards = new Column(width: 388, gap: gap);
        lower = new Grid([Length.Share(1.2f), Length.Rest], gap: gap);
        return new Column(fill: Theme.Paper.Ground)
        {
            band,
            new Row(align: Align.Stretch, grow: 1)
            {
                (office = new Row(gap: gap, padding: (margin, 24), align: Align.Stretch,
                    grow: 1) { new Column(gap: gap, grow: 1) { nextMatch.Grow(), lower }, cards }), platform,
            },
            newsBar,
        };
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
        nextMatch.Show(club, MailManager.IsMailWaiting());
        newsBar.Show([.. NewsBarTexts.GetTransferMessages(), .. NewsBarTexts.GetFixtureMessages()]);
        (office.Visible, platform.Visible) = (club is not null, club is null);
        if (club is null) platform.Show(user);
        else if (Ui.IsUpright) ShowUpright(club, user);
        else ShowWide(club, user);
    }

    private void ShowUpright(Club club, PVXUser user) => cards.Replace(
    [
        TableOf(club._currentLeague, club, tableRowsUpright),
        new Row(gap: 14, align: Align.Stretch) { HomeCards.Condition(club).Grow(), HomeCards.Money(club, isShort: true).Grow() },
        HomeCards.NextThree(club),
        HomeCards.Trust(club, user),
        new Card(padding: (10, 18)) { new Row(gap: 12, justify: Justify.Between) { HomeCards.People(club) } },
        user.InBoardroom ? null : HomeCards.Training(user),
    ]);

    private void ShowWide(Club club, PVXUser user)
    {
        lower.Replace([HomeCards.Squad(club), HomeCards.Money(club, isShort: false),
            HomeCards.NextThree(club), HomeCards.Trust(club, user)]);
        var training = user.InBoardroom ? null : HomeCards.Training(user);
        var rows = TableRows(besides: training is null ? 0 : 48 + 34 * training.Children.Count);
        cards.Replace([TableOf(club._currentLeague, club, rows)?.Grow(), training]);
    }

    /// <summary>What the column has room for, once the bands, the margins and the card's own heading are taken off.</summary>
    private int TableRows(float besides) => (int)((Ui.Size.Y - 224 - besides) / HomeCards.TableRow);

    private static Element? TableOf(League? league, Club? club, int rows) => league is null ? null : HomeCards.League(league, club, rows);
}
