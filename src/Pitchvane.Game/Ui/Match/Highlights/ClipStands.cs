namespace Pitchvane.Game;

/// <summary>All that stands around the pitch, as it is built where the match is played.</summary>
internal sealed class ClipStands(GroundDay day) : IDisposable
{
    private const float rail = 0.5f;

    /// <summary>Which of the eight sides of a ground lies behind the upper goal, and which behind the lower.</summary>
    private const int upper = 2, lower = 6;

    private readonly ClipLand land = new(day, (StandAt(day, upper) is null, StandAt(day, lower) is null));
    private ClipTerrace? far, near;
    private ClipBoards? boards;
    private (float Largest, float Pixels) madeFor;
    private bool isLandOrdered;

    /// <summary>Nobody takes pictures of a village.</summary>
    public bool HasPress => day.Plan.Tier > 1;

    public static StandKind? BehindUpperGoal(GroundDay day) => StandAt(day, upper);

    /// <summary>A stand along the pitch, to the left (-1) or to the right.</summary>
    public static bool HasSide(GroundDay day, int side) => StandAt(day, side < 0 ? 0 : 4) is not null;

    private bool IsNight => day.Hour == DayHour.Night;

    public void Dispose()
    {
        far?.Dispose();
        near?.Dispose();
        boards?.Dispose();
    }

    /// <summary>Makes a part of what the next clip will need; false when nothing is missing.</summary>
    public bool Prepare()
    {
        if (!isLandOrdered) land.Prepare(madeFor.Largest);
        isLandOrdered = true;
        return far is not null && (far.Prepare() || near!.Prepare());
    }

    /// <param name="largest">Points to the yard with the camera as near as it comes.</param>
    public void Resize(float largest)
    {
        if (madeFor == (largest, Ui.PixelScale)) return;
        (madeFor, isLandOrdered) = ((largest, Ui.PixelScale), false);
        Dispose();
        var scale = largest * ClipEye.Fineness;
        (far, near) = (new(scale, day, StandAt(upper), isBehind: false), new(scale, day, StandAt(lower), isBehind: true));
        boards = new(scale, day.Plan);
    }

    public void PaintFar(Canvas canvas, ClipCamera camera, ClipScene.Cheer joy)
    {
        land.Paint(canvas, camera, madeFor.Largest);
        var hasStand = StandAt(upper) is not null;
        var foot = hasStand ? camera.Y(ClipBoards.Behind, ClipBoards.High) - rail * camera.Scale : camera.Y(ClipBoards.Behind + 0.9f);
        for (var i = 0; i < 4; i++)
        {
            var isHome = i > 0;
            far!.Paint(canvas, camera, i, foot, isHome, MoodOf(isHome, joy));
        }
        if (hasStand)
        {
            canvas.Fill(new(0, foot, camera.Box.Width, rail * camera.Scale + 1), Color.Hex(IsNight ? 0x1B3A2E : 0x5E6A62));
            canvas.Fill(new(0, foot, camera.Box.Width, 0.08f * camera.Scale), Color.Hex(IsNight ? 0x2F5646 : 0x8C978E));
        }
        else if (day.Plan.Tier == 1) PaintRail(canvas, camera, 1);
        boards!.PaintBehind(canvas, camera, 1);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1]) boards.PaintBeside(canvas, camera, side);
    }

    public void PaintNear(Canvas canvas, ClipCamera camera, ClipScene.Cheer joy)
    {
        var hasStand = StandAt(lower) is not null;
        var foot = hasStand ? camera.Y(-ClipBoards.Behind) + (rail + near!.Deep) * camera.Scale : camera.Y(-ClipBoards.Behind - 2.2f);
        if (!hasStand && day.Plan.Tier == 1) PaintRail(canvas, camera, -1);
        for (var i = 0; i < 4; i++) near!.Paint(canvas, camera, i, foot, isHome: true, MoodOf(isHome: true, joy));
        boards!.PaintBehind(canvas, camera, -1);
        if (StadiumModel.LightsOf(day.Plan) is null) return;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            foreach (var end in (ReadOnlySpan<int>)[1, -1])
                ClipMast.Paint(canvas, camera, new(42.75f * side, 39.4f * end));
    }

    /// <summary>Whoever stands on the grass leans on it.</summary>
    private static void PaintRail(Canvas canvas, ClipCamera camera, int end)
    {
        const float at = 61.85f, high = 1.23f;
        var (left, right, top) = (camera.X(-41.3f), camera.X(41.3f), camera.Y(at * end, high));
        for (var x = -41.3f; x <= 41.4f; x += 82.6f / 12)
            canvas.Fill(new(camera.X(x) - 0.1f * camera.Scale, top, 0.2f * camera.Scale, high * ClipFigure.Up * camera.Scale),
                Color.Hex(0xB3B8AE));
        canvas.Fill(new(left, top + 0.1f * camera.Scale, right - left, 0.12f * camera.Scale), Color.Hex(0xB3B8AE));
        canvas.Fill(new(left, top - 0.06f * camera.Scale, right - left, 0.18f * camera.Scale), GroundColours.White);
    }

    private StandKind? StandAt(int side) => StandAt(day, side);

    private static StandKind? StandAt(GroundDay day, int side) =>
        StandKind.Of(StadiumTier.Of(day.Plan.Tier).StepOf(day.Plan.Seating)[side]);

    private static ClipTerrace.Mood MoodOf(bool isHome, ClipScene.Cheer joy) => joy switch
    {
        ClipScene.Cheer.None => ClipTerrace.Mood.Waits,
        ClipScene.Cheer.Home => isHome ? ClipTerrace.Mood.Glad : ClipTerrace.Mood.Sad,
        _ => isHome ? ClipTerrace.Mood.Sad : ClipTerrace.Mood.Glad,
    };
}
