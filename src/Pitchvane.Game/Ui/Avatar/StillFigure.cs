using System.Collections;

namespace Pitchvane.Game;

/// <summary>
/// Somebody of a group who holds still. He is painted once, with the others a few in every frame, and copied until he moves.
/// Say where he stands with <see cref="Stand"/>.
/// </summary>
public sealed class StillFigure(Person who, Pose pose, float size, bool hasTowel = false) : Element
{
    /// <summary>What raised and folded arms need, in units of the body.</summary>
    private const float besides = 210, above = 130;

    /// <summary>In seconds, until he is in another pose.</summary>
    private const float moves = 0.22f;

    private static readonly Shape
        towel = Shape.Svg("M82 196Q128 236 174 196L190 214 186 372H154L156 244Q128 258 100 244L102 350H70L66 214z"),
        towelEnds = Shape.Svg("M154 344h32v9h-32zM70 322h32v9h-32z");

    private Person shown = who;
    private Pose held = pose;
    private Motion? moving;
    private Bitmap? picture;
    private bool isOrdered;

    /// <summary>In the window.</summary>
    public Rect Face => Rect.Around(new(InWindow.Centre.X, InWindow.Y + (above + BodyShape.Face / 2) * size),
        BodyShape.Face * size, BodyShape.Face * size);

    /// <summary>So much of him, from below, lies behind something.</summary>
    public float Hidden { get; init; }

    /// <param name="middle">Of his body, in the parent.</param>
    /// <param name="hair">Where it begins.</param>
    /// <param name="shown">How much of him is painted, down to the soles unless something hides them.</param>
    public StillFigure Stand(float middle, float hair, float shown = BodyShape.Soles + 8) =>
        this.Size(2 * besides * size, (above - BodyShape.Hair + shown) * size).At(left: middle - besides * size, top: hair - above * size);

    /// <summary>Something has reached him, and he moves until it shows.</summary>
    public void Feel(Mood mood, Pose now)
    {
        var before = held;
        (shown, held) = (shown with { Mood = mood }, now);
        moving?.Stop();
        if (picture is null) return; // he will come in like that
        moving = Motion.Start(moves, x =>
        {
            if (x < 1 && Clock.FrameCount % 2 > 0) return; // thirty pictures a second will do
            Sit(Pose.Between(before, now, x, x, x));
            Repaint();
        });
    }

    protected override void Left()
    {
        moving?.Stop();
        picture?.Dispose();
        (picture, isOrdered) = (null, false);
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        if (picture is not null) canvas.Draw(picture, box);
        else if (!isOrdered)
        {
            isOrdered = true;
            Studio.Order(this);
        }
    }

    private void Sit(Pose pose)
    {
        if (!isOrdered) return;
        picture?.Dispose();
        picture = Picture.Paint(Bounds.Width, Bounds.Height, x => PaintFigure(x, pose), Ui.PixelScale);
    }

    private void PaintFigure(Canvas canvas, Pose pose)
    {
        canvas.Move((besides - BodyShape.Middle) * size, (above - BodyShape.Hair) * size);
        canvas.Scale(size);
        var seenTo = (Bounds.Height - Hidden) / size - above + BodyShape.Hair;
        new FigureDrawing(shown) { SeenTo = seenTo }.Paint(canvas, pose);
        if (!hasTowel) return;
        canvas.FillShape(towel, Color.Hex(0xF4F1E8));
        canvas.FillShape(towelEnds, Color.Hex(0xD9D2C2));
    }

    /// <summary>Paints one after the other, and takes only its share of every frame. A group comes in together.</summary>
    private sealed class Studio : Component
    {
        private static Studio? open;

        private readonly Queue<StillFigure> sitters = new();
        private bool isAtWork;

        public static void Order(StillFigure sitter)
        {
            var studio = open ?? new SceneObject("Studio").Add<Studio>();
            studio.sitters.Enqueue(sitter);
            if (!studio.isAtWork) studio.StartRoutine(LongWork.Spread(studio.Work()));
        }

        protected override void Created() => open = this;

        protected override void Destroyed() => open = open == this ? null : open;

        private IEnumerator Work()
        {
            isAtWork = true;
            List<StillFigure> group = [];
            while (sitters.TryDequeue(out var sitter))
            {
                sitter.Sit(sitter.held);
                group.Add(sitter);
                yield return null;
            }
            foreach (var sitter in group) sitter.Repaint();
            isAtWork = false;
        }
    }
}
