using static Pitchvane.Game.StoreManager.PurchaseID;

namespace Pitchvane.Game;

/// <summary>What an action brings and what it costs, before it is paid for.</summary>
public sealed class PurchasePopup : BasePanel
{
    private static readonly Dictionary<StoreManager.PurchaseID, (DiaryEvent Day, IconName Icon)> days = new()
    {
        [FitnessCamp] = (DiaryEvent.squadRecoveryResort, "recovery-resort"),
        [MoraleCamp] = (DiaryEvent.squadMoraleCamp, "morale-camp"),
        [LuxuryRetreat] = (DiaryEvent.squadStaffLuxeryBreak, "luxury-break"),
        [ManagerAwayTrip] = (DiaryEvent.managerAwayTrip, "manager-trip"),
    };

    private static readonly Dictionary<StoreManager.PurchaseID, (FinanceController.InvestmentType Type, IconName Icon)> investors = new()
    {
        [BillionaireInvestment] = (FinanceController.InvestmentType.Billionaire, "investment-billionaire"),
        [GlobalInvestment] = (FinanceController.InvestmentType.Global, "investment-global"),
        [LocalInvestment] = (FinanceController.InvestmentType.Local, "investment-local"),
        [SupportersInvestment] = (FinanceController.InvestmentType.Supporters, "investment-supporters"),
        [CelebrityInvestment] = (FinanceController.InvestmentType.Celebrity, "investment-celebrity"),
        [MultiMillionareInvestment] = (FinanceController.InvestmentType.MultiMillionaire, "investment-millionaire"),
    };

    private StoreManager.CurrencyPurchase _purchase;

    /// <summary>Comes before it is brought in.</summary>
    public void SetPurchaseType(StoreManager.PurchaseID purchase)
    {
        _purchase = StoreManager.GetPurchaseData(purchase);
        Outdate();
    }

    /// <summary>Brings it in for an action.</summary>
    public static void Show(StoreManager.PurchaseID purchase) => PanelManager.Show<PurchasePopup>(x => x.SetPurchaseType(purchase));

    /// <summary>What an investor would put into the user's club.</summary>
    internal static int? GetInvestment(StoreManager.PurchaseID purchase) =>
        investors.TryGetValue(purchase, out var of) ? MyClub?._financeController.GetInvestmentForType(of.Type) : null;

    protected override Element Layout()
    {
        var price = _purchase._basePrice;
        var buy = new PricedButton("UI_Buy", price, PurchasePressed, style: ButtonStyle.Strong, size: ButtonSize.Normal, isAsked: true)
        {
            Enabled = DataManager.CurrentUser?._coins >= price,
        };
        if (MyClub is not { } club)
            return new PopUpSheet(Phrase.Plain(_purchase._name), [new Button("UI_GoBack", Dismiss)]) { new Text(Info(), lines: 0) };
        var investment = GetInvestment(_purchase._type);
        var words = investment is null ? Info() : Texts.Get("UI_SaidAloud", _purchase._description);
        return new SpeakingSheet(VoiceFor(_purchase._type, club), words, [new Button("UI_GoBack", Dismiss), buy])
        {
            new Row(gap: 14)
            {
                new Icon(IconOf(_purchase._type), 44),
                new Column(grow: 1)
                {
                    new Text(_purchase._name, Font.Head28, lines: 2),
                    investment is null ? new Text(_purchase._description, Font.Text15, lines: 0).Soft() : null,
                },
            },
            investment is not { } sum ? null
                : new Column(gap: 4) { new Text(Money(sum), Font.Head66.AsWritten), new Text(Info(), lines: 0).Soft() },
            Changes(_purchase._type) is { Length: > 0 } changes
                ? new Grid([.. changes.Select(_ => Length.Rest)], gap: 8) { changes } : null,
            buy.Enabled ? null : new Label("UI_NotEnoughCoins").With(x => x.Color = Palette.Bad),
        };
    }

    /// <summary>Whoever would have to do with it recommends it.</summary>
    private static SpeakerData VoiceFor(StoreManager.PurchaseID purchase, Club club) => purchase switch
    {
        SquadRehabilitation or FitnessCamp => SpeakerData.OfStaff(club, StaffType.Physiotherapist),
        BoostReputation when DataManager.CurrentUser is { HasAgent: true } user
            => SpeakerData.OfAgent(user.currentAgent, user.GetFormalName()),
        FanbaseIncrease or TicketSalesBoost or PRCampaign or BoostReputation => SpeakerData.OfStaff(club, StaffType.CommercialManager),
        _ when days.ContainsKey(purchase) => SpeakerData.OfStaff(club, StaffType.AssistantManager1),
        _ => SpeakerData.OfBoard(club),
    };

    private void PurchasePressed()
    {
        if (StoreManager.Purchase(_purchase._type)) Dismiss();
    }

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        TickerTapeList.ShowNextMessage();
    }

    private string Info()
    {
        if (!investors.TryGetValue(_purchase._type, out var from) || MyClub is not { } club) return _purchase._info;
        club._financeController.GetInvestmentIncrease(from.Type, out var funds, out var fans);
        var money = Money(funds);
        return Texts.Get("InvestmentBoostInfoNEW", money, money, (int)fans);
    }

    internal static IconName IconOf(StoreManager.PurchaseID purchase) => days.TryGetValue(purchase, out var day) ? day.Icon
        : investors.TryGetValue(purchase, out var investor) ? investor.Icon
        : purchase switch
        {
            SquadRehabilitation => "squad-rehab",
            FanbaseIncrease => "fans",
            TicketSalesBoost => "ticket",
            PRCampaign => "newspaper",
            _ => "boost",
        };

    /// <summary>In figures; none for what is told in money or in words alone.</summary>
    private static Column[] Changes(StoreManager.PurchaseID purchase)
    {
        if (days.TryGetValue(purchase, out var of))
            return
            [
                Change("UI_Fitness", DiaryManager.GetFitnessChange(of.Day)),
                Change("UI_Sharpness", DiaryManager.GetSharpnessChange(of.Day)),
                Change("UI_Mood", DiaryManager.GetMoraleChange(of.Day)), Change("UI_Behaviour", DiaryManager.GetBehaviourChange(of.Day)),
            ];
        if (DataManager.CurrentUser is not { userMoraleData: var trust } user) return [];
        return purchase switch
        {
            PRCampaign => [Trust("UI_BoardsTrust", trust.boardConfidenceInYou), Trust("UI_FansTrust", trust.fansConfidenceInYou)],
            FanbaseIncrease when MyClub is { } club => [Change("UI_MoreFans", StoreManager.GetFansToWin(club))],
            BoostReputation => [Change("UI_Reputation", Math.Min(StoreManager.boughtReputation, user.RoomForReputation))],
            _ => [],
        };

        static Column Trust(Phrase whose, float now) => Change(whose, Math.Min(StoreManager.campaignTrust, 100 - now));
    }

    private static Column Change(Phrase caption, float by) => new(gap: 2, padding: (8, 4), align: Align.Centre, fill: Palette.SheetAlt)
    {
        new Label(caption, Font.Text14).Soft(), new Text($"{(by > 0 ? "+" : "")}{Locale.Decimal(by, "#,0.#")}", Font.Head28.AsWritten,
            by > 0 ? Palette.Good : by < 0 ? Palette.Bad : null),
    };
}
