namespace Pitchvane.Game;

/// <summary>A window on a club's ground as it is today, and who is out there.</summary>
internal sealed class OfficeWindow : Layers
{
    private const float frame = 16, bar = 9;

    private static readonly GroundCamera onThePitch = new(0, 7, 58, 48, new(0, 0.1f), Beyond: 24),
        fromAbove = new(-24, 20, 140, 46, new(0, 0.16f));

    /// <param name="panes">How many the bars make of it.</param>
    public OfficeWindow(Club club, Player? outside = null, int panes = 3)
    {
        var today = DateManager.gameDate;
        var scene = new GroundScene(outside is null ? fromAbove : onThePitch);
        scene.Show(GroundDay.Of(club, today, GroundDay.HourOf(club, today)));
        Add(new Element().Fill(DealRoom.Sill).At(left: 0, right: 0, bottom: -6).Height(12));
        Add(new Element().Fill(DealRoom.Frame));
        Add(new Layers { scene, outside is null ? null : Man(outside), new Drawing((canvas, box) => PaintBars(canvas, box, panes)) }
            .Clip().At(frame, frame, frame, frame));
    }

    /// <summary>He waits with a ball.</summary>
    private static Layers Man(Player player)
    {
        var man = new StandingFigure { Units = 975, Top = 10, Facing = -10 };
        man.Avatar.Show(Person.Of(player));
        return new Layers
        {
            new Drawing((canvas, box) => canvas.Ellipse(new(box.Centre.X - 90, box.Height - 24, 190, 18), Palette.Ink.Fade(0.2f))),
            man.At(left: 0, top: Length.Part(0.04f), right: 0, bottom: 10),
            new Drawing((canvas, box) => PaintBall(canvas, new(box.Centre.X + 62, box.Height - 26))),
        };
    }

    private static void PaintBars(Canvas canvas, Rect box, int panes)
    {
        for (var i = 1; i < panes; i++) canvas.Fill(new(box.Width * i / panes - bar / 2, 0, bar, box.Height), DealRoom.Frame);
        canvas.Fill(box with { Height = 8 }, Color.Black.Fade(0.16f));
    }

    private static void PaintBall(Canvas canvas, System.Numerics.Vector2 at)
    {
        canvas.Disc(at, 16, Palette.Sheet);
        canvas.Disc(at, 5, Palette.Ink);
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5 - MathF.PI / 2);
            canvas.Disc(at + new System.Numerics.Vector2(cos, sin) * 12.5f, 3.4f, Palette.Ink);
        }
    }
}
