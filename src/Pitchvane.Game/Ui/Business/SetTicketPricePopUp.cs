namespace Pitchvane.Game;

/// <summary>What a seat costs: for each price what it would bring, who would still come, and what the fans would think of it.</summary>
public sealed partial class SetTicketPricePopUp : BasePanel
{
    private Mail? letter;
    private IReadOnlyList<TicketForecast> forecasts = [];
    private TicketForecast? chosen;

    public static event Action? ticketPriceChanged;

    public static void ShowTicketPricePopUp() => PanelManager.Show<SetTicketPricePopUp>(x => x.Answer(null));

    /// <summary>The letter that asks for the price, if one does. Comes before it is brought in.</summary>
    public void Answer(Mail? request) => letter = request;

    protected override bool HasPurse => true;

    private TicketForecast Today => forecasts.First(x => x.Step == DataManager.CurrentUser?.GatePrice);

    internal override void BringIn(bool calledByManager)
    {
        chosen = null;
        base.BringIn(calledByManager);
    }

    protected override void Fill()
    {
        if (MyClub is not { } club) return;
        forecasts = TicketPricing.Forecast(club);
        chosen = forecasts.FirstOrDefault(x => x.Step == chosen?.Step) ?? Today;
        ShowPrices(club);
        ShowChosen(club, chosen);
        stand.Show(DayWith(club, chosen));
    }

    private void Step(int way)
    {
        if (forecasts.FirstOrDefault(x => x.Step == chosen?.Step + way * TicketPricing.interval) is { } next) Choose(next);
    }

    private void Choose(TicketForecast price)
    {
        if (MyClub is not { } club) return;
        chosen = price;
        ShowChosen(club, price);
        var day = DayWith(club, price);
        if (!stand.PassTo(day, timeToFill, () => { })) stand.Show(day);
    }

    private void OnSetTicketPrice()
    {
        if (chosen is null) return;
        TicketPricing.Set(chosen.Step);
        if (letter is not null)
        {
            MailManager.DestroyMail(letter);
            PanelManager.Show<HomeScreen_Panel>();
        }
        ticketPriceChanged?.Invoke();
        Dismiss();
    }
}
