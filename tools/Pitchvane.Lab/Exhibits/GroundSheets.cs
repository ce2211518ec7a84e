namespace Pitchvane.Lab;

/// <summary>Every state of a ground in three dimensions, side by side.</summary>
internal static class GroundSheets
{
    private static readonly int[] steps = [1, 2, 3, 4, 5];

    public static void Define()
    {
        Exhibits.Define("ground-stadiums", () => new ScrollArea
        {
            Sheet(5, Enumerable.Range(1, 5).SelectMany(tier => steps.Select(step => Stadium(tier, step)))
                .Concat([Stadium(6, 1), Stadium(7, 5)])),
        });
        Exhibits.Define("ground-buildings", () => new ScrollArea
        {
            Sheet(6, GroundPlan.Buildings.SelectMany(building => Enumerable.Range(1, 6)
                .Select(level => View(building, new GroundPlan(Math.Clamp(level, 1, 6), 1, 1, 1, 1, 1, 1).With(building, level))))),
        });
        Exhibits.Define("ground-hours", () => Sheet(3, Enumerable.Range(0, 9).Select(Day)));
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

    /// <summary>The third stadium through a day, in all weathers, empty and full, and others beside it.</summary>
    private static GroundScene Day(int i)
    {
        var colours = (Color.Hex(0x5B1A3A), Color.Hex(0x6CACE4));
        var plan = new GroundPlan(i switch { 6 => 1, 7 => 5, 8 => 7, _ => 3 }, 3, 3, 3, 2, 2, 2);
        var hour = i switch { 1 => DayHour.Evening, 2 or 5 or 8 => DayHour.Night, 3 => DayHour.Morning, _ => DayHour.Noon };
        var weather = i switch { 3 => Weather.Rain, 4 or 5 => Weather.Snow, _ => Weather.Fine };
        var scene = new GroundScene(new(-15, 21, 168, 46, new(-0.26f, 0.33f)));
        scene.Show(new(plan, i == 4 ? [(ConstructionType.seating, 5)] : [], hour, weather, new(i > 4 ? 16_000 : 11_400, 900, 18_000),
            colours, (Color.Hex(0xF26522), Color.Black), IsMatchOn: i > 4));
        return scene;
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
