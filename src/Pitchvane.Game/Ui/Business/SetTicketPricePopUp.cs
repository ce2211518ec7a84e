namespace Pitchvane.Game;

/// <summary>What a match costs, or a whole season of them: who would still come, and what the fans would think of it.</summary>
public sealed class SetTicketPricePopUp : BasePanel
{
    public enum TicketType { StandardTicket, SeasonTicket }

    private TicketType ticketType;
    private Mail? seasonTicketMail;
    private int startingPrice, currentTicketPrice;
    private Column offer = null!;
    private Stepper steps = null!;

    public static event Action? ticketPriceChanged;

    public static void ShowTicketPricePopUp(TicketType forTicketType, Mail? ticketMail) =>
        PanelManager.Show<SetTicketPricePopUp>(x => x.SetTicketType(forTicketType, ticketMail));

    /// <summary>Comes before it is brought in.</summary>
    public void SetTicketType(TicketType forTicketType, Mail? ticketMail) => (ticketType, seasonTicketMail) = (forTicketType, ticketMail);

    protected override bool HasPurse => true;

    internal override void BringIn(bool calledByManager)
    {
        startingPrice = currentTicketPrice = DataManager.CurrentUser?.GatePrice ?? (int)PVXUser.GatePriceEnum.Default;
        base.BringIn(calledByManager);
    }

    protected override Element Layout() => new PopUpSheet("UI_TicketPrice",
        [new Button("UI_GoBack", Dismiss), new Button("UI_SetPrice", OnSetTicketPrice, ButtonStyle.Strong)], width: 620)
    {
        (offer = new Column(gap: 16)),
        (steps = new Stepper(currentTicketPrice, TicketPricing.least, TicketPricing.most, TicketPricing.interval,
            x => Texts.Get("UI_OfUsualPrice", x), x =>
        {
            currentTicketPrice = (int)x;
            UpdateTicketPriceText();
        })),
    };

    protected override void Fill()
    {
        steps.Value = currentTicketPrice;
        UpdateTicketPriceText();
    }

    private void UpdateTicketPriceText()
    {
        if (MyClub is not { } club) return;
        var money = club._financeController;
        var isSeason = ticketType == TicketType.SeasonTicket;
        var step = (PVXUser.GatePriceEnum)currentTicketPrice;
        var (demand, capacity) = (club.GetTicketDemand(currentTicketPrice), club.GetCapacity(false));
        var angers = TicketPricing.AngersFans(startingPrice, currentTicketPrice);
        offer.Replace(
        [
            new MatchTicket(club, isSeason ? "SeasonTicketPrice" : "Average Ticket Price",
                Sums.Money(isSeason ? money.GetSeasonTicketPrice(step) : (int)FinanceController.GetActualTicketPrice(step)), Theme.Paper.Sheet).Height(150),
            new Seats(capacity, 0, demand, 45),
            new Text(Texts.Get("UI_FansWouldCome", Locale.Number(demand), Locale.Number(capacity)), Font.Bold15),
            new Row(gap: 8)
            {
                PlayerInfoEntry.MoodIcon(angers ? Utils.MoraleState.VeryUnhappy : currentTicketPrice < startingPrice ? Utils.MoraleState.Happy : Utils.MoraleState.Okay),
                new Label(angers ? "UI_PriceAngers" : currentTicketPrice > startingPrice ? "UI_PriceIsBorne" : currentTicketPrice < startingPrice
                    ? "UI_PriceIsLiked" : "UI_PriceStays", lines: 2).Grow(),
            },
        ]);
    }

    private void OnSetTicketPrice()
    {
        TicketPricing.Set(currentTicketPrice);
        if (ticketType == TicketType.SeasonTicket)
        {
            if (seasonTicketMail is not null) MailManager.DestroyMail(seasonTicketMail);
            PanelManager.Show<HomeScreen_Panel>();
        }
        ticketPriceChanged?.Invoke();
        Dismiss();
    }
}
