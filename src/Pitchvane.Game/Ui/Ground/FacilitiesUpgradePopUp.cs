namespace Pitchvane.Game;

/// <summary>Before the builders come: what they are to do, and who pays them.</summary>
public sealed class FacilitiesUpgradePopUp : BasePanel
{
    private UpgradeOffer offer = null!;
    private Action started = null!;

    /// <param name="jobStarted">Whoever asks may have to show the work.</param>
    public static void Ask(UpgradeOffer upgrade, Action jobStarted)
    {
        if (PanelManager.Get<FacilitiesUpgradePopUp>() is not { } popUp) return;
        (popUp.offer, popUp.started) = (upgrade, jobStarted);
        popUp.Outdate();
        popUp.BringIn();
    }

    protected override bool HasPurse => true;

    protected override Element Layout()
    {
        var veto = UpgradeOffer.GetVeto(offer.Type, offer.Cost);
        var (canAfford, canFinance) = (!offer.IsForCoinsOnly && offer.CanAffordUpgrade(), offer.CanFinanceUpgrade());
        if (offer.IsForCoinsOnly) PurseBelow!.Show();
        else PurseBelow!.Show(PurseChange.Pay(offer.Cost), Texts.Get(veto is null && canAfford ? "UI_IfYouBuild" : "UI_CannotPayThat"));
        List<Button> buttons = [new Button("UI_GoBack", Dismiss)];
        if (veto is null && canFinance)
            buttons.Add(new PricedButton("UI_PayInCoins", offer.CoinCost, CoinPurchasePressed, size: ButtonSize.Normal,
                isAsked: true)
            { Enabled = DataManager.CurrentUser?.CanAfford(offer.CoinCost) == true });
        if (veto is null && canAfford) buttons.Add(new Button("UI_ClubPaysAll", FinancePurchasePress, ButtonStyle.Strong));
        var answer = canAfford || offer.IsForCoinsOnly ? "ThanksForInvestingInUpgrading" : "UI_ClubCannotPay";
        var words = veto ?? Locale.Sentences([Texts.Get("DevelopmentConfirmation"), Texts.Get(answer)]);
        return new SpeakingSheet(SpeakerData.OfBoard(MyClub!), words, buttons)
        {
            new Text(What(), Font.Head28, lines: 2),
            offer.IsForCoinsOnly ? null
                : new Text(Money(offer.Cost), Font.Head66.AsWritten, veto is null && canAfford ? null : Palette.Bad),
            canFinance ? new Row(gap: 10) { Facts.Coins(offer.CoinCost), new Text(Remainder(), lines: 2).Soft().Grow() } : null,
        };
    }

    private string What() => offer.Type == ConstructionType.seating
        ? Texts.Get("UpgradeSeatingCapacity", Locale.Number(Club.GetCapacity(MyClub!.GetStadiumTier(), offer.NewLevel)))
        : Texts.Get(offer.Type switch
        {
            ConstructionType.stadium => "UpgradeStadiumToLevel",
            ConstructionType.facilities => "UpgradeStadiumFacilitiesLevel",
            ConstructionType.trainingGround => "UpgradeTrainingGroundLevel",
            ConstructionType.academy => "UpgradeAcademyLevel",
            ConstructionType.fitness => "UpgradeFitnessLevel",
            _ => "UpgradeMedicalLevel",
        }, offer.NewLevel);

    private string Remainder() => offer.Type == ConstructionType.stadium
        ? Texts.Get("ReducedStadiumCosts",
            Money(offer.DiscountedCost / offer.DiscountedMonths), offer.DiscountedMonths)
        : Texts.Get("ReducedDevCosts", Money(offer.DiscountedCost));

    private void FinancePurchasePress()
    {
        if (offer.PayWithMoney()) started();
        Dismiss();
    }

    private void CoinPurchasePressed()
    {
        if (!offer.PayWithCoins()) return;
        started();
        Dismiss();
    }
}
