namespace Pitchvane.Game;

/// <summary>The three best of a ranking on blocks in their clubs' cloth, the first in the middle, before a full stand.</summary>
internal sealed class Podium : Layers
{
    public const int Places = 3;

    /// <summary>The second in units of the body: nobody stands before the next one.</summary>
    private const float unitAtTop = 0.8f, shoulderRoom = 330;

    /// <summary>From the left: whose place it is, and how high his block is against the podium.</summary>
    private static readonly (int Place, float Block, Pose Pose)[] blocks =
    [
        (1, 0.26f, Gestures.Folds with { Turn = 8, Head = new(Turn: 12, Tilt: 3, Brow: -2, Gaze: new(3, 0)) }),
        (0, 0.35f, MenAfterMatch.Cheer(Gestures.Waits, 0)),
        (2, 0.21f, Gestures.Waits with { Turn = -8, Head = new(Turn: -10, Tilt: -3, Brow: 1) }),
    ];

    private readonly float height, width, step;

    /// <param name="figure">What he is here for.</param>
    public Podium(IReadOnlyList<Player> best, Func<Player, string> figure, Action<Player> pressed, float width, float height)
        : base(height: height)
    {
        (this.width, this.height, step) = (width, height, width / blocks.Length);
        Clips = true;
        Add(new Scenery(PaintStand));
        for (var i = 0; i < blocks.Length; i++)
            if (blocks[i].Place < best.Count) Add(Winner(best[blocks[i].Place], i, figure, pressed));
    }

    private IEnumerable<Element> Winner(Player player, int column, Func<Player, string> figure, Action<Player> pressed)
    {
        var (place, share, pose) = blocks[column];
        var (isFirst, block) = (place == 0, MathF.Round(height * share));
        var (tall, top) = (unitAtTop * height / 432 * (isFirst ? 0.94f : 1), height - block);
        var size = Math.Min(tall, step / shoulderRoom);
        var hair = top - (top - height * (isFirst ? 0.2f : 0.1f)) * size / tall;
        yield return new StillFigure(Person.Of(player) with { Mood = isFirst ? Mood.Overjoyed : Mood.Content }, pose, size)
            .Stand((column + 0.5f) * step, hair, (top - hair) / size + BodyShape.Hair);
        var club = player.KitClub;
        var cloth = Cloth.Of(club);
        var inset = isFirst ? 0.03f : 0.07f;
        var number = Math.Min(block * (isFirst ? 0.86f : 0.9f), step * (Ui.IsUpright ? 0.36f : 0.45f));
        yield return new Tile(() => pressed(player), gap: 14, padding: new Sides(16, 7, 20, 0))
        {
            new Drawing((canvas, box) =>
            {
                cloth.Draw(canvas, box, isUnderWords: true);
                canvas.Fill(box with { Height = 7 }, cloth.Second);
            }).At(0, 0, 0, 0),
            new Text(figure(player), new Font(Face.Condensed, number, block)).With(x => x.Shrink = 0),
            new Column(grow: 1)
            {
                new Text(player.GetSurname(), isFirst ? Font.Head38 : Font.Head34) { IsName = true },
                new Text(club?._clubName ?? "", Font.Bold15) { IsName = true },
            },
            Ui.IsUpright ? null : new ClubBadge(club, isFirst ? 58 : 46).Shown(club is not null),
        }.In(cloth.Colours).At(left: (column + inset) * step, bottom: 0).Size(step * (1 - 2 * inset), block);
    }

    private void PaintStand(Canvas canvas, Rect box)
    {
        var pitch = height * 0.73f;
        canvas.Fill(box, Color.Hex(0x16231E));
        canvas.Save();
        var scale = height / 432 * 2;
        canvas.Scale(scale);
        Crowd.Paint(canvas, 4, 24, seats: (int)(width / scale / 9.7f) + 1, rows: 10);
        canvas.Restore();
        canvas.Fill(box with { Height = height * 0.06f }, Color.Hex(0xE8DFC8));
        canvas.Fill(new(0, pitch, box.Width, height - pitch), Palette.Pitch);
        for (var x = -40f; x < box.Width; x += 210) Strip(pitch, (x, x + 105), (x - 40, x + 90), Color.Hex(0x217350));
        canvas.Fill(new(0, pitch, box.Width, 5), Color.Hex(0xF4F6F0));
        Strip(0, (width * 0.38f, width * 0.62f), (width * 0.27f, width * 0.73f), Color.Hex(0xFFF8DC).Fade(0.1f));

        void Strip(float top, (float From, float To) far, (float From, float To) near, Color color) =>
            canvas.FillShape(Shape.Polygon(new(far.From, top), new(far.To, top), new(near.To, height), new(near.From, height)), color);
    }
}
