namespace Pitchvane.Game;

public sealed partial class HomeScreen_Panel
{
    private const int tableRowsUpright = 5;

    private ClubBand band = null!;
    private HubNavigation navigation = null!;
    private NextMatchCard nextMatch = null!;
    private Element cards = null!, lower = null!;
    private Text news = null!;

    protected override Element Layout()
    {
        band = new ClubBand();
        navigation = new HubNavigation();
        nextMatch = new NextMatchCard(AdvancePressed);
        news = new Text(Font.Text15, Palette.NightText);
        var bar = new Row(gap: 18, height: 36, fill: Palette.Ink)
        {
            new Label("UI_NewsBar", Font.Head17, Palette.Ink, TextAlign.Centre).Size(66, 36).Fill(Color.Hex(0xF3C13A)), news.Grow(),
        }.Clip();
        if (Ui.IsUpright)
        {
            cards = new Column(gap: 14);
            return new Column(fill: Theme.Paper.Ground)
            {
                band, new ScrollArea(gap: 14, padding: (16, 20)) { nextMatch, cards }, navigation,
            };
        }
        cards = new Column(width: 388, gap: 16);
        lower = new Grid([Length.Share(1.2f), Length.Rest], gap: 16);
        return new Column(fill: Theme.Paper.Ground)
        {
            band,
            new Row(align: Align.Stretch, grow: 1)
            {
                navigation,
                new Row(gap: 16, padding: (20, 24), align: Align.Stretch, grow: 1) { new Column(gap: 16, grow: 1) { nextMatch.Grow(), lower }, cards },
            },
            bar,
        };
    }

    protected override void Fill()
    {
        if (DataManager.CurrentUser is not { } user) return;
        var club = MyClub;
        band.Show(club, user);
        navigation.ShowMailCount(MailManager.GetMail(true).Count);
        nextMatch.Show(club, IsMailWaiting());
        news.Value = string.Join("   •   ", NewsBarTexts.GetTransferMessages().Take(6).Concat(NewsBarTexts.GetFixtureMessages().Take(8)));
        if (club is null)
        {
            cards.Replace([new Card("UI_WithoutClub") { new Label("UI_LookForJob", lines: 0) }]);
            if (!Ui.IsUpright) lower.Clear();
        }
        else if (Ui.IsUpright)
        {
            cards.Replace(
            [
                HomeCards.League(club, tableRowsUpright),
                new Row(gap: 14, align: Align.Stretch) { HomeCards.Condition(club).Grow(), HomeCards.Money(club, isShort: true).Grow() },
                HomeCards.NextThree(club),
                HomeCards.Trust(user),
                HomeCards.Training(user),
            ]);
        }
        else
        {
            lower.Replace(
            [
                HomeCards.Squad(club), HomeCards.Money(club, isShort: false), HomeCards.NextThree(club), HomeCards.Trust(user),
            ]);
            cards.Replace([HomeCards.League(club, (int)(Ui.Size.Y - 320) / 26).Grow(), HomeCards.Training(user)]);
        }
    }
}
