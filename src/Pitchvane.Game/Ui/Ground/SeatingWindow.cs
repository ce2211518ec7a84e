namespace Pitchvane.Game;

/// <summary>The stands: how many want to come, how many can, and how many more seats there could be.</summary>
internal sealed class SeatingWindow : GroundWindow
{
    private readonly Stadium_Panel hub;
    private readonly Club club;
    private readonly int _currentTier;
    private readonly SegmentedProgressBar _progressBar;
    private readonly Column details = new(gap: LineGap);
    private readonly Button _upgradeButton;
    private int _potentialTier;

    public SeatingWindow(Stadium_Panel hub, Club club)
        : base("Seating", Texts.Get("UI_StepOf", club.GetSeatingTier(), Club.GetMaxSeatingTier()))
    {
        (this.hub, this.club, _currentTier) = (hub, club, club.GetSeatingTier());
        _potentialTier = _currentTier;
        Add(_progressBar = new SegmentedProgressBar(Club.GetMaxSeatingTier(), _currentTier, _currentTier));
        _upgradeButton = new Button("Upgrade Seating", () => hub.Offer(ConstructionType.seating, _potentialTier),
            ButtonStyle.Strong, size: ButtonSize.Large);
        if (Stadium_Panel.JobAt(club, FocusTarget.Stadium) is { } job)
        {
            if (job._jobType == ConstructionType.stadium) Add(new Text(Texts.Get("DevelopNewLevelStadium", job._newLevel), Font.Bold17));
            else _progressBar.SetProgress(_currentTier, job._newLevel);
            Add(new ConstructionDisplay(job, hub.JobExpedited));
            Add(Demand());
            return;
        }
        var canBuild = UpgradeRequest.CanUserHandleUpgrade(ConstructionType.seating);
        if (canBuild && _currentTier < Club.GetMaxSeatingTier())
            Add(new Stepper(_currentTier, _currentTier, Club.GetMaxSeatingTier(), 1,
                x => Locale.Number(Club.GetCapacity(club.GetStadiumTier(), (int)x)), OnSeatingChange));
        Add(details);
        if (!canBuild) Add(Request(club, ConstructionType.seating, hub.ShowWindow));
        else
        {
            if (_currentTier < Club.GetMaxSeatingTier()) Add(_upgradeButton);
            Add(club.CanUpgradeStadium() ? new Button("Develop New Stadium", hub.PlanStadium) : new Label("FullyUpgraded", Font.Bold15));
        }
        UpdateText();
    }

    private void OnSeatingChange(long tier)
    {
        _potentialTier = (int)tier;
        _progressBar.SetProgress(_currentTier, _potentialTier);
        hub.OnSeatingChange(_potentialTier);
        UpdateText();
    }

    private void UpdateText()
    {
        var grows = _potentialTier > _currentTier;
        _upgradeButton.Enabled = grows;
        details.Replace(
        [
            Demand(),
            grows ? new Line() : null,
            grows ? Fact("UpgradeCostAmount", Money(club.GetSeatingUpgradeCost(_potentialTier))) : null,
            grows ? Fact("ConstructionDurationAmountWeeks", Weeks(new UpgradeOffer(club, ConstructionType.seating, _potentialTier).Days))
                : null,
            grows ? Fact("UI_SeatsMeanwhile", Locale.Number(club.GetCapacity(false) / 5 * 4)) : null,
        ]);
    }

    private Column Demand()
    {
        var (wanted, seats, planned) =
            (club.GetTicketDemand(), club.GetCapacity(true), Club.GetCapacity(club.GetStadiumTier(), _potentialTier));
        var most = Math.Max(wanted, planned);
        return new Column(gap: 10)
        {
            Measure("MATCHDAY TICKET DEMAND: {0}", wanted, most, Palette.Warn), Measure("CurrentCapacityAmount", seats, most),
            _potentialTier > _currentTier ? Measure("NewCapacityAmount", planned, most, Palette.Good) : null,
        };
    }
}
