using System.Numerics;

/// <summary>The fullest ground there is: built once, then seen from all around.</summary>
static class GroundBench
{
    private static readonly GroundPlan fullest = new(7, 5, 6, 6, 6, 6, 6);

    public static void Run()
    {
        Ui.Reset();
        using var host = new HeadlessHost();
        var space = new Space { FieldOfView = 28 };
        Ui.Root.Add(new SpaceView(space).Grow());
        var solid = space.Add(StadiumController.ModelOf(fullest));
        var camera = new CameraController(space);
        camera.SetFocus(FocusTarget.Stadium, fullest.Tier, atOnce: true);
        host.Tick(1);
        Stopwatches.Measure("20 frames of a turning ground", () =>
        {
            for (var i = 0; i < 20; i++)
            {
                camera.Turn(new Vector2(30, 0));
                camera.Update(0.05f);
                host.Tick();
                host.Draw();
            }
        });
        Stopwatches.Measure("a stadium is built", () =>
        {
            solid.Model = StadiumController.ModelOf(fullest);
            host.Tick();
            host.Draw();
        });
        Ui.Reset();
    }
}
