namespace Pitchvane.Game;

public sealed partial class SetTicketPricePopUp
{
    private const float timeToFill = 0.4f, figureWidth = 300;

    private static readonly GroundCamera fromThePitch = new(0, 7, 56, 40, new(0, 0.12f), Beyond: 40);

    private readonly List<PriceChoice> choices = [];
    private TitleBand band = null!;
    private GroundScene stand = null!;
    private StandingFigure fan = null!;
    private Text price = null!, ofUsual = null!;
    private StepButton less = null!, more = null!;
    private Element prices = null!, answer = null!;

    protected override Element Layout()
    {
        var (isUpright, isLow) = (Ui.IsUpright, Ui.IsLow);
        choices.Clear();
        band = new TitleBand("UI_TicketPrice", Dismiss);
        less = new StepButton("minus", () => Step(-1));
        more = new StepButton("plus", () => Step(1));
        var ticket = new ClubBar(isLow ? 96 : 116, tab: 0, far: 280, gap: 8)
        {
            less,
            new Column(grow: 1, align: Align.Centre)
            {
                (price = new Text("", Font.Head66.AsWritten) { IsName = true }), (ofUsual = new Text("", Font.Text14)),
            },
            more,
        }.Corner(6);
        var view = new Layers(grow: 1)
        {
            (stand = new GroundScene(fromThePitch)),
            (fan = new StandingFigure { Top = 10 }).Width(figureWidth).At(top: 0, right: isUpright ? 0 : 20, bottom: 0),
            ticket.Width(isUpright ? 300 : 340).At(left: isUpright ? 24 : Length.Part(0.28f), bottom: 14),
        }.Clip();
        Button[] buttons = [new("UI_GoBack", Dismiss), new("UI_SetPrice", OnSetTicketPrice, ButtonStyle.Strong)];
        prices = isUpright ? new Column(padding: (12, 8)) : new Row(align: Align.Stretch, padding: (0, 16), grow: 1);
        answer = new Column(gap: 8, grow: isUpright ? 0 : 1);
        return new Column(align: Align.Centre, justify: Justify.Centre, padding: isUpright ? 16 : 24)
        {
            new Column(width: Length.Part(1), height: Length.Part(1), fill: Theme.Paper.Ground)
            {
                band, isUpright ? new ElasticArea { view.Least(height: 200), prices, answer.Padding(24).Fill(Palette.Sheet) } : view,
                isUpright
                    ? new Row(gap: 12, padding: (12, 24), fill: Theme.Paper.SheetAlt) { buttons.Select(x => x.Grow()) }
                    : new Row(align: Align.Stretch, height: isLow ? 306 : 330)
                    {
                        prices, new Column(gap: 8, padding: (isLow ? 14 : 20, 24), width: figureWidth + 24, fill: Palette.Sheet)
                        {
                            answer.Padding(new Sides(Bottom: 8)), buttons.Reverse(),
                        },
                    },
            }.Most(1280, isUpright ? 1180 : 780).Corner(4).Clip(),
        }.With(x => (x.TrapsFocus, x.FirstFocus) = (true, buttons[1]));
    }

    private void ShowPrices(Club club)
    {
        var (today, supporter) = (Today, Person.OfFans(club));
        var gains = forecasts.Select(x => x.Takings - today.Takings).ToList();
        var range = (-gains.Min(), gains.Max());
        choices.Clear();
        choices.AddRange(forecasts.Select(x => new PriceChoice(x, today, range, supporter, () => Choose(x))));
        var when = !club._financeController.AreSeasonTicketsToCome ? "UI_InRestOfSeason"
            : DateManager.gameDate is { Month: DateManager.startMonth, Day: >= DateManager.startDay } ? "UI_ThisSeason" : "UI_InNextSeason";
        var side = Ui.IsUpright ? TextAlign.Right : TextAlign.Left;
        var takings = new Column(justify: Justify.Centre)
        {
            new Label("UI_TicketTakings", Font.Bold15, align: side), new Label(when, Font.Text14, align: side, lines: 2).Soft(),
        };
        var captions = PriceChoice.Arrange(new Element(), takings,
            new Label("Attendance", Font.Bold15, align: side), new Label("UI_Trust", Font.Bold15, align: side));
        prices.Replace(
        [
            Ui.IsUpright ? new Row(padding: (2, 12)) { captions } : new Column(padding: (12, 0), width: 92) { captions }, .. choices,
        ]);
        fan.Avatar.Show(supporter);
    }

    private void ShowChosen(Club club, TicketForecast now)
    {
        var (today, money) = (Today, club._financeController);
        foreach (var (choice, forecast) in choices.Zip(forecasts)) choice.Selected = forecast == now;
        (less.Enabled, more.Enabled) = (now != forecasts[0], now != forecasts[^1]);
        price.Value = Money(now.Price);
        ofUsual.Value = Texts.Get("UI_OfUsualPrice", now.Step);
        band.Note.Value = Texts.Get("UI_SeasonTicketThen", Money(money.GetSeasonTicketPrice(now.Price)));
        var mood = PriceChoice.MoodAt(now, today);
        fan.Avatar.Feel(mood);
        answer.Replace(
        [
            new Label(mood switch
            {
                Mood.Angry => "UI_PriceAngers", Mood.Worried => "UI_PriceIsBorne", Mood.Content => "UI_PriceIsLiked", _ => "UI_PriceStays",
            }, Font.Text17, lines: 3),
            new Text(Texts.Get("UI_FansWouldCome", Locale.Number(now.Demand),
                Locale.Number(club.GetCapacity(usableToday: !money.AreSeasonTicketsToCome))), lines: 2).Soft(),
            new Spacer(), new Line(),
            money.AreSeasonTicketsToCome ? Line("UI_SoldForSeason", x => x.SeasonTickets) : null, Line("UI_LedgerGate", x => x.Gate),
            Line("UI_LedgerMerchandise", x => x.Merchandise),
        ]);
        stand.Prepare([.. forecasts.Where(x => Math.Abs(x.Step - now.Step) == TicketPricing.interval).Select(x => DayWith(club, x))]);

        Row Line(Phrase caption, Func<TicketForecast, int> part)
        {
            var change = part(now) - part(today);
            return new(gap: 10)
            {
                new Label(caption).Grow(), new Text(change == 0 ? "" : Sums.Signed(change), Font.Bold14, PriceChoice.ColourOf(change)),
                new Text(Money(part(now)), Font.Bold15),
            };
        }
    }

    /// <summary>As many as would come sit in the stand behind the ticket.</summary>
    private static GroundDay DayWith(Club club, TicketForecast price) => GroundDay.Of(club, DateManager.gameDate, DayHour.Noon) with
    {
        Weather = Weather.Fine,
        Seats = new SoldSeats(price.Crowd, price.Crowd / SoldSeats.VisitorsShare, club.GetCapacity(true)),
        Visitors = club.Colours,
        IsMatchOn = true,
    };
}
