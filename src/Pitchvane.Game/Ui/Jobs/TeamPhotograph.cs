using System.Collections;
using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// A club lined up for the photograph in front of its own stand. In the middle sits or stands whoever has the job that the user
/// could have; where nobody has it, its chair is free.
/// </summary>
internal sealed class TeamPhotograph : Layers
{
    private const float high = 540, wide = 1080, middle = 540, between = 118, player = 0.44f, seat = 372;
    private const int behind = 7, inFront = 6;

    private static readonly GroundCamera beforeTheStand = new(0, 5, 38, 50, new(-0.26f, 0.14f), Beyond: 48);

    private readonly GroundScene stand = new(beforeTheStand);
    private readonly List<Posing> people = [];
    private readonly float size, above;
    private bool isChairFree;

    /// <param name="room">How much of its width the people can take; more of the ground may be seen beside them.</param>
    public TeamPhotograph(float height, float room)
    {
        size = Math.Min(height / high, room / wide);
        above = height - high * size;
        Clips = true;
        Add(stand);
        Add(new Drawing(PaintPeople));
    }

    /// <param name="boss">With his name and post; null where the chair is free.</param>
    /// <returns>The people take their places one after the other: work for a few frames.</returns>
    public IEnumerator LineUp(Club club, (Person Who, string Name, string Post)? boss)
    {
        var now = DateManager.gameDate;
        stand.Show(GroundDay.Of(club, now, DayHour.Noon));
        Forget();
        isChairFree = boss is null;
        var best = club._squadController._allPlayers.OrderByDescending(x => x.GetRoundedOverallRating()).ToList();
        var keeper = best.Find(x => x._position == PlayingPosition.GK);
        best.RemoveAll(x => x == keeper);
        if (keeper is not null) best.Insert(Math.Min(best.Count, behind / 2), keeper);
        foreach (var (i, x) in best.Take(behind).Index())
            people.Add(new(Person.Of(x), Gestures.Waits, new(middle + (i - behind / 2) * between, 58 + i % 2 * 7), player));
        foreach (var (post, side) in new[] { (StaffType.AssistantManager1, -1), (StaffType.HeadCoach, 1) })
            if (club.GetStaffMember(post) is { IsCaretaker: false } helper)
                people.Add(new(Person.Of(helper), Gestures.Folds with { Turn = -8 * side }, new(middle + side * 470, 92), player,
                    (helper._name, Utils.GetRoleString(post))));
        foreach (var (i, x) in best.Skip(behind).Take(inFront).Index())
            people.Add(new(Person.Of(x), Gestures.Seated[(int)Utils.GetMoraleState(x._morale)],
                new(middle + (i < inFront / 2 ? i * between - 364 : (i - inFront / 2) * between + 128), 136), player));
        if (boss is var (who, name, title)) people.Add(new(who, Gestures.Listens, new(middle, 92), player, (name, title)));
        return LongWork.ForEach(people, x =>
        {
            x.Paint(size);
            Repaint();
        });
    }

    protected override void Left() => Forget();

    private void Forget()
    {
        foreach (var x in people) x.Dispose();
        people.Clear();
    }

    private void PaintPeople(Canvas canvas, Rect box)
    {
        canvas.Move(0, above);
        canvas.Scale(size);
        foreach (var x in people.Where(x => !x.Sits)) x.Draw(canvas);
        PaintBench(canvas);
        foreach (var x in people.Where(x => x.Sits)) x.Draw(canvas);
        if (isChairFree) PaintChair(canvas);
        foreach (var x in people) x.DrawTag(canvas);
    }

    private static void PaintBench(Canvas canvas)
    {
        var shade = Color.Hex(0x5A3921);
        canvas.Fill(new(middle - 402, seat, 804, 12), Color.Hex(0x7A5233));
        canvas.Fill(new(middle - 402, seat + 12, 804, 5), shade);
        foreach (var leg in (ReadOnlySpan<float>)[-390, -150, 138, 378]) canvas.Fill(new(middle + leg, seat + 12, 12, 120), shade);
    }

    private static void PaintChair(Canvas canvas)
    {
        canvas.Save();
        canvas.Move(middle - 85, 168);
        canvas.FillShape(Shape.Svg("M22 20q0-16 16-16h94q16 0 16 16v160H22z"), Palette.Ink);
        canvas.FillShape(Shape.Svg("M24 196h14v120H24zM132 196h14v120h-14zM12 176h146v26H12z"), Palette.Ink);
        canvas.FillShape(Shape.Svg("M30 26q0-12 12-12h86q12 0 12 12v146H30z"), Color.Hex(0x2B332F));
        canvas.Fill(new(16, 172, 138, 18), Color.Hex(0x3A443F));
        canvas.Turn(-2, 85, 64);
        canvas.Fill(new(39, 36, 92, 52), Palette.Sheet);
        canvas.Write(Texts.Get("UI_YouPerhaps"), new(39, 36, 92, 52), Font.Head34 with { LineHeight = 52 }, Palette.Ink, TextAlign.Centre);
        canvas.Restore();
    }

    /// <summary>Somebody in his place; he is painted once.</summary>
    /// <param name="Place">Where his hair begins.</param>
    /// <param name="Tag">His name and his post, on a paper before his feet.</param>
    private sealed record Posing(Person Who, Pose Pose, Vector2 Place, float Unit, (string Name, string Post)? Tag = null) : IDisposable
    {
        private const float frame = 200;

        private Bitmap? picture;

        public bool Sits => Pose.Sits;

        private Rect Frame => new(Place.X - frame / 2, 0, frame, high);

        public void Paint(float size) => picture = Picture.Paint(frame * size, high * size, canvas =>
        {
            canvas.Scale(size);
            canvas.FillShape(Shape.Svg($"M{frame / 2 - 36:0} 512a52 9 0 01104 0a52 9 0 01-104 0z"), Color.Hex(0x0E2A20).Fade(0.28f));
            canvas.Move(frame / 2 - BodyShape.Middle * Unit, Place.Y - BodyShape.Hair * Unit);
            canvas.Scale(Unit);
            new FigureDrawing(Who).Paint(canvas, Pose);
        }, Ui.PixelScale);

        public void Draw(Canvas canvas)
        {
            if (picture is not null) canvas.Draw(picture, Frame);
        }

        public void DrawTag(Canvas canvas)
        {
            if (Tag is not var (name, post)) return;
            var sheet = new Rect(Place.X - 70, 476, 140, 42);
            canvas.Fill(sheet, Palette.Sheet, 3);
            Write(name, Font.Bold14, sheet with { Height = 24 }, Palette.Ink);
            Write(post, Font.Text12, sheet with { Y = sheet.Y + 21, Height = 18 }, Palette.InkSoft);

            void Write(string words, Font font, Rect line, Color ink) =>
                canvas.Write(TextBlock.Fit([new(words)], font, line.Width, 1), line, ink, TextAlign.Centre);
        }

        public void Dispose() => picture?.Dispose();
    }
}
