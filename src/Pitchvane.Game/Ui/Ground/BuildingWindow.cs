namespace Pitchvane.Game;

/// <summary>One of the five buildings beside the stadium: what it is good for, and what its next level costs.</summary>
internal sealed class BuildingWindow : GroundWindow
{
    private readonly Stadium_Panel hub;
    private readonly Button? _previewButton;

    public BuildingWindow(Stadium_Panel hub, Club club, ConstructionType type)
        : base(GroundStrip.NameOf(GroundPlan.BuildingOf(type)), LevelOf(club, type))
    {
        this.hub = hub;
        var building = BuildingState.Of(club, type);
        var job = ConstructionController.GetJob(club._clubID, type);
        var next = job is not null || building.CanUpgrade ? building.Level + 1 : 0;
        Add(new SegmentedProgressBar(Club.GetMaxFacilityTier(), building.Level, next));
        Add(Effects(club, building));
        if (job is not null)
        {
            Add(new ConstructionDisplay(job, hub.JobExpedited));
            return;
        }
        if (building.Obstacle is { } obstacle) Add(new Text(obstacle, Font.Bold15, lines: 0));
        if (!UpgradeRequest.CanUserHandleUpgrade(type)) Add(Request(club, type, hub.ShowWindow));
        if (!building.CanUpgrade || !UpgradeRequest.CanUserHandleUpgrade(type)) return;
        Add(new Line());
        Add(Fact("UpgradeCostAmount", Money(building.Cost)));
        Add(Fact("ConstructionDurationAmountWeeks", Weeks(building.NextDays)));
        Add(new Button("UI_UpgradeBuilding", () => hub.Offer(type, building.Level + 1), ButtonStyle.Strong, size: ButtonSize.Large));
        Add(_previewButton = new Button("PREVIEW UPGRADE", PreviewPressed, icon: "eye"));
    }

    private static string LevelOf(Club club, ConstructionType type) =>
        Texts.Get("UI_LevelOf", BuildingState.Of(club, type).Level, Club.GetMaxFacilityTier());

    private static IEnumerable<Element?> Effects(Club club, BuildingState building)
    {
        var next = building.Level + 1;
        switch (building.Type)
        {
            case ConstructionType.facilities:
                yield return Fact("CurrentAverageRevPerHeadAmount", Utils.GetFormattedPriceCurrency(club.GetMatchdayRevenuePerHead()));
                if (building.CanUpgrade)
                    yield return Fact("EstimatedNewRevPerHeadAmount",
                        Utils.GetFormattedPriceCurrency(club.GetMatchdayRevenuePerHead(next)));
                break;
            case ConstructionType.academy:
                yield return new Label("UI_AboutAcademy", lines: 0);
                yield return Measure("UI_AcademyRating", club.GetAcademyRating(), 99);
                if (building.Level < Club.GetMaxFacilityTier())
                    yield return Measure("EstimatedNewRevPerHeadAmount", club.GetAcademyRating(next), 99, Palette.Good);
                break;
            case ConstructionType.trainingGround:
                yield return new Label("UI_AboutTrainingGround", lines: 0);
                break;
            case ConstructionType.fitness:
                yield return new Label("UI_AboutFitnessCentre", lines: 0);
                break;
            default:
                yield return new Label("UI_AboutMedicalCentre", lines: 0);
                if (building.Level >= Club.medicalLevelForFreeSpecialistRehab)
                    yield return new Label("UI_FreeRehab", Font.Bold15, Palette.Good, lines: 0);
                break;
        }
    }

    private void PreviewPressed() => _previewButton!.Caption = hub.PreviewNextRank() ? "HIDEPREVIEW" : "PREVIEW UPGRADE";
}
