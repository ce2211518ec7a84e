namespace Pitchvane.Game;

/// <summary>A new stadium is chosen by looking at it: it stands in the place of the old one meanwhile.</summary>
internal sealed class NewStadiumWindow : GroundWindow
{
    private readonly Stadium_Panel hub;
    private readonly Club club;
    private readonly Column details = new(gap: LineGap);
    private readonly Button build;
    private int chosenTier;

    public NewStadiumWindow(Stadium_Panel hub, Club club) : base("Develop New Stadium", "")
    {
        (this.hub, this.club) = (hub, club);
        var tier = club.GetStadiumTier();
        // Nobody jumps to the great bowl from a town ground.
        var limit = tier >= 5 ? Club.GetMaxStadiumTier() : Club.GetMaxStadiumTier() - 1;
        Add(new Stepper(tier + 1, tier + 1, limit, 1, x => Texts.Get("UpgradeStadiumToLevel", x), x => UpdateDisplay((int)x)));
        Add(details);
        Add(build = new Button("UI_BuildThisStadium", () => hub.Offer(ConstructionType.stadium, chosenTier), ButtonStyle.Strong,
            size: ButtonSize.Large));
        Add(new Button("UI_GoBack", hub.LeavePlan));
        UpdateDisplay(tier + 1);
    }

    private void UpdateDisplay(int previewTier)
    {
        chosenTier = previewTier;
        hub.ShowStadium(previewTier);
        var offer = new UpgradeOffer(club, ConstructionType.stadium, previewTier);
        var more = (float)club.GetFanbaseAt(previewTier) / club._fanbase - 1;
        var most = Math.Max(club.GetTicketDemand(), Club.GetCapacity(previewTier, Club.GetMaxSeatingTier()));
        details.Replace(
        [
            Measure("MATCHDAY TICKET DEMAND: {0}", club.GetTicketDemand(), most, Palette.Warn),
            Measure("UI_SeatsAtFirst", Club.GetCapacity(previewTier, 1), most),
            Measure("UI_SeatsAtMost", Club.GetCapacity(previewTier, Club.GetMaxSeatingTier()), most),
            new Line(),
            Fact("UpgradeCostAmount", offer.IsForCoinsOnly ? Texts.Get("NotApplicable") : Money(offer.Cost)),
            new Row { new Label("UI_Coins").Grow(), Facts.Coins(offer.CoinCost) },
            Fact("ConstructionDurationAmountWeeks", Weeks(offer.Days)),
            Fact("UI_MoreFans", Locale.PerCent(more * 100)),
        ]);
        build.Enabled = offer.CanFinanceUpgrade();
    }
}
