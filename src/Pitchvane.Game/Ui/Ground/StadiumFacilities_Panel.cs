using static Pitchvane.Game.ConstructionType;

namespace Pitchvane.Game;

/// <summary>All buildings of the club on one page: how good they are for a club like ours, and what the next level costs.</summary>
public sealed class StadiumFacilities_Panel : BasePanel
{
    private Page page = null!;
    private Card stadiumSide = null!, trainingSide = null!;

    protected override bool HasPurse => true;

    protected override Element Layout() => page = new Page("UI_Ground", GoToLastPanel)
    {
        (stadiumSide = new Card(gap: 0, padding: 0, grow: 1) { Basis = 0 }),
        (trainingSide = new Card(gap: 0, padding: 0, grow: 1) { Basis = 0 }),
    };

    protected override void Fill()
    {
        if (MyClub is not { } club) return;
        page.Band.Title = Phrase.Plain(club.GetGroundName());
        page.Band.Note.Value = Texts.Get("CapacityAmount", Locale.Number(club.GetCapacity(true)));
        stadiumSide.Replace(
            [GroundViews.OfStadium(club, isLow: Ui.IsLow || Ui.IsUpright), Buildings(club, Stands(club), facilities, medical)]);
        trainingSide.Replace([GroundViews.OfTraining(club), Buildings(club, null, trainingGround, academy, fitness)]);
    }

    private Column Buildings(Club club, Row? first, params ConstructionType[] types) => new(padding: (6, 18))
    {
        first, types.Select((x, i) => new Column { first is null && i == 0 ? null : new Line(), Building(club, x) }),
    };

    private static Row Stands(Club club)
    {
        var canGrow = club.CanUpgradeSeating(out var more, out _);
        var next = canGrow ? club.GetCapacity(false) + more : club.CanUpgradeStadium() ? Club.GetCapacity(club.GetStadiumTier() + 1, 1) : 0;
        return Line("Seating", club.GetStadiumRatingString(false), Club.GetMaxSeatingTier(), club.GetSeatingTier(),
            Stadium_Panel.JobAt(club, FocusTarget.Stadium) is { } job ? ConstructionDisplay.Left(job)
                : next == 0 ? Texts.Get("FullyUpgraded") : Texts.Get("NewCapacityAmount", Locale.Number(next)), null);
    }

    private Row Building(Club club, ConstructionType type)
    {
        var building = BuildingState.Of(club, type);
        var job = ConstructionController.GetJob(club._clubID, type);
        var rating = type switch
        {
            facilities => club.GetStadiumFacilitiesRatingString(false),
            trainingGround => club.GetTrainingGroundRatingString(false),
            academy => club.GetAcademyRatingString(false),
            fitness => club.GetFitnessFacilitiesRatingString(false),
            _ => club.GetMedicalFacilitiesRatingString(false),
        };
        var state = job is not null ? ConstructionDisplay.Left(job) : building.Obstacle
            ?? Texts.Get("UpgradeCostAmount", Money(building.Cost));
        var canOrder = job is null && building.CanUpgrade && UpgradeRequest.CanUserHandleUpgrade(type);
        return Line(GroundStrip.NameOf(GroundPlan.BuildingOf(type)), rating, Club.GetMaxFacilityTier(), building.Level, state,
            canOrder ? () => FacilitiesUpgradePopUp.Ask(new UpgradeOffer(club, type, building.Level + 1), Fill) : null);
    }

    private static Row Line(Phrase name, string rating, int steps, int level, string state, Action? order) => new(gap: 16, padding: (12, 0))
    {
        new Column(gap: 4) { new Label(name, Font.Bold17), new Text(rating).Soft() }.With(x => (x.Grow, x.Basis) = (1, 0)),
        new Column(gap: 8) { new SegmentedProgressBar(steps, level), new Text(state) }.With(x => (x.Grow, x.Basis) = (1, 0)),
        new Row(width: 110, height: 40, justify: Justify.End) { order is null ? null : new Button("UI_UpgradeBuilding", order) },
    };
}
