using System.Numerics;

namespace Pitchvane.Game;

/// <summary>All that stands around the pitch.</summary>
internal sealed class ClipStands(float scale) : IDisposable
{
    private const float tarmac = 41.9f, rail = 0.5f;

    private static readonly Color ground = Color.Hex(0x17372C), step = Color.Hex(0x1E4437);

    private readonly float pixelScale = Ui.PixelScale;
    private readonly ClipTerrace terrace = new(scale);
    private readonly ClipBoards boards = new(scale, seed: 3);

    public bool Fits(float nearest) => nearest == scale && pixelScale == Ui.PixelScale;

    public void Dispose()
    {
        terrace.Dispose();
        boards.Dispose();
    }

    public void PaintFar(Canvas canvas, ClipCamera camera, ClipScene.Cheer joy)
    {
        PaintSides(canvas, camera);
        var edge = camera.Y(ClipBoards.Behind);
        if (edge <= 0) return;
        canvas.Fill(new(0, 0, camera.Box.Width, edge), Palette.PitchDeep);
        var foot = camera.Y(ClipBoards.Behind, ClipBoards.High) - rail * camera.Scale;
        for (var i = 0; i < 4; i++)
        {
            var isHome = i > 0;
            terrace.Paint(canvas, camera, camera.X((i - 2) * ClipTerrace.Block), foot, isHome, MoodOf(isHome, joy));
        }
        canvas.Fill(new(0, foot, camera.Box.Width, rail * camera.Scale + 1), Color.Hex(0x1B3A2E));
        canvas.Fill(new(0, foot, camera.Box.Width, 0.08f * camera.Scale), Color.Hex(0x2F5646));
        boards.PaintBehind(canvas, camera, 1);
    }

    public void PaintNear(Canvas canvas, ClipCamera camera)
    {
        var edge = camera.Y(-ClipBoards.Behind);
        if (edge < camera.Box.Height)
        {
            canvas.Fill(new(0, edge, camera.Box.Width, camera.Box.Height - edge), Palette.PitchDeep);
            for (var i = 0; i < 4; i++) terrace.Paint(canvas, camera, camera.X((i - 2) * ClipTerrace.Block),
                edge + (rail + ClipTerrace.Deep) * camera.Scale, true, ClipTerrace.Mood.Behind);
            boards.PaintBehind(canvas, camera, -1);
        }
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            foreach (var end in (ReadOnlySpan<int>)[1, -1])
                ClipMast.Paint(canvas, camera, new(42.75f * side, 39.4f * end));
    }

    private static ClipTerrace.Mood MoodOf(bool isHome, ClipScene.Cheer joy) => joy switch
    {
        ClipScene.Cheer.None => ClipTerrace.Mood.Waits,
        ClipScene.Cheer.Home => isHome ? ClipTerrace.Mood.Glad : ClipTerrace.Mood.Sad,
        _ => isHome ? ClipTerrace.Mood.Sad : ClipTerrace.Mood.Glad,
    };

    private void PaintSides(Canvas canvas, ClipCamera camera)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var (left, right) = side > 0 ? (tarmac, 90f) : (-90, -tarmac);
            var area = camera.Area(left, -90, right, 90);
            if (!camera.Sees(area)) continue;
            canvas.Fill(area, ground);
            for (var y = -75f; y < ClipBoards.Behind; y += 3) canvas.Fill(camera.Area(left, y, right, y + 1.5f), step);
            boards.PaintBeside(canvas, camera, side);
        }
    }
}
