namespace Pitchvane.Lab;

/// <summary>Every state of a ground in three dimensions, side by side.</summary>
internal static class GroundSheets
{
    private static readonly int[] steps = [1, 2, 3, 4, 5];

    public static void Define()
    {
        Exhibits.Define("ground-stadiums", () => Sheet(5,
            Enumerable.Range(1, 5).SelectMany(tier => steps.Select(step => Stadium(tier, step))).Concat([Stadium(6, 1), Stadium(7, 5)])));
        Exhibits.Define("ground-buildings", () => Sheet(6, GroundPlan.Buildings.SelectMany(building => Enumerable.Range(1, 6)
            .Select(level => View(building, new GroundPlan(Math.Clamp(level, 1, 6), 1, 1, 1, 1, 1, 1).With(building, level))))));
        Exhibits.Define("ground-great", () => View(FocusTarget.Stadium, new(7, 5, 6, 6, 6, 6, 6)));
        Exhibits.Define("ground", () => Ground(tier: 1, PVXUser.UserRole.Director));
        Exhibits.Define("ground-small", () => Ground(tier: 4, PVXUser.UserRole.Chairman));
        Exhibits.Define("ground-coach", () => Ground(tier: 3, PVXUser.UserRole.Coach));
        Exhibits.Define("ground-building", () => Ground(tier: 3, PVXUser.UserRole.Manager, build: true));
        Exhibits.Define("ground-levels", () =>
        {
            Ground(tier: 3, PVXUser.UserRole.Director, build: true);
            PanelManager.Show<StadiumFacilities_Panel>();
        });
    }

    private static void Ground(int tier, PVXUser.UserRole role, bool build = false)
    {
        var club = MidSeason.Open(tier: tier, role: role);
        if (build)
        {
            ConstructionController.BeginNewConstructionJob(club, ConstructionType.seating,
                Math.Min(club.GetSeatingTier() + 2, 5), 0, false, 1);
            ConstructionController.BeginNewConstructionJob(club, ConstructionType.fitness,
                club._fitnessLevel + 1, 0, false, 1)._daysPassed = 60;
        }
        HubScene.Open();
        PanelManager.Show<Stadium_Panel>();
    }

    private static SpaceView Stadium(int tier, int step) => View(FocusTarget.Stadium, new(tier, step, 1, 1, 1, 1, 1));

    private static Grid Sheet(int columns, IEnumerable<Element> views) =>
        new([.. Enumerable.Repeat(Length.Rest, columns)], gap: 8) { views };

    private static SpaceView View(FocusTarget target, GroundPlan plan)
    {
        (Palette.Club1, Palette.Club2) = (Color.Hex(0x8E1B2E), Color.Hex(0xF3C13A));
        var space = new Space { FieldOfView = 28 };
        space.Add(StadiumController.ModelOf(plan));
        new CameraController(space).SetFocus(target, plan.Tier, atOnce: true);
        return new SpaceView(space).Least(height: 170).Grow();
    }
}
