using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>The last way out: a box under the arm, and one mast after the other goes dark.</summary>
internal sealed class Dismissal : AtTheGate
{
    private const float grey = 2.05f, told = 2.5f, end = 3.6f;

    private static readonly float[] switches = [0.7f, 1.15f, 1.6f, 2.05f];

    private static readonly (float Turn, float Length, int Colour)[] leaves =
        [(-40, 70, 0x3F8A52), (-14, 92, 0x2F7344), (11, 88, 0x3F8A52), (37, 66, 0x2F7344)];

    private static readonly ArmPose atBox =
        ArmPose.To(new(84, 412, 96), new(1, 0.7f, -0.3f), new(-0.5f, 0.1f, 0.8f), new(-0.8f, -0.3f, 0.1f), HandShape.Loose);

    private static readonly Pose
        walks = new() { Turn = 7, Left = atBox, Right = atBox, Head = new(Turn: 10, Gaze: new(2, 0)) },
        looksDown = walks with { Head = new(Turn: 4, Tilt: 5, Nod: 8, Gaze: new(0.5f, 2.6f)) };

    private static readonly Color carton = Color.Hex(0xC99A5B), cartonShade = Color.Hex(0xB08248), cartonEdge = Color.Hex(0xDDB377);

    private readonly string name = DataManager.CurrentUser?._lastName ?? "";
    private MovingFigure? user;
    private Grip? grip;

    /// <param name="club">Which he leaves.</param>
    public Dismissal(Club? club, PVXUser.ClubRecord? spell, int change, bool isOver, Action goOn)
        : base(club, change, isNight: true, end, told, isOver,
            [(0, SFX.hangUp), .. switches.Select(x => (x, SFX.buttonclick2)), (told, SFX.RepReduction)])
    {
        var years = PVXUser.TryReadDate(spell?._startDate ?? "", out var start) ? $" · {Span(start.Year, DateManager.gameDate.Year)}" : "";
        SetBand(club, (club?._clubName ?? "") + years, "UI_ItEndsHere", Reputation, "UI_GoOn", goOn);
    }

    private static string Span(int from, int to) => from == to ? $"{to}" : $"{from}–{to}";

    /// <summary>Where the user stands.</summary>
    private static float Stands => Ui.IsUpright ? 600 : 410;

    protected override void Prepare()
    {
        base.Prepare();
        if (DataManager.CurrentUser is not { } you) return;
        var person = Person.Of(you) with { Mood = Mood.Worried };
        user = new(person, walks, looksDown, Size * Unit, 430);
        grip = new(person);
    }

    protected override void Forget()
    {
        base.Forget();
        user?.Dispose();
        user = null;
    }

    protected override void PaintStage(Canvas canvas)
    {
        var dark = switches.Count(x => Now >= x);
        PaintBright(canvas);
        if (Easing.Both(Easing.Part(Now, grey, grey + 0.5f)) is > 0 and var cold)
        {
            canvas.SaveFaded(cold * 0.85f);
            PaintDull(canvas);
            canvas.Restore();
        }
        GoToStage(canvas);
        ClubGate.PaintWings(canvas, 0);
        ClubGate.PaintLight(canvas, switches.Length - dark);
        canvas.Restore();
        canvas.Fill(Stage, Color.Hex(0x060E12).Fade(0.1f + 0.075f * dark));
        GoToStage(canvas);
        PaintStreetLamp(canvas);
        canvas.Restore();
        var bob = 4 * MathF.Sin(Now * 7) * (1 - Easing.Part(Now, 0.5f, 0.9f));
        user?.Paint(canvas, At(Stands, Hair + bob), Easing.Both(Easing.Part(Now, 1.2f, 1.7f)));
        GoToStage(canvas);
        canvas.Move(Stands, bob);
        PaintThings(canvas);
        PaintBox(canvas);
        canvas.Restore();
        var wet = 1 - Easing.Part(Now, end - 0.3f, end);
        if (wet > 0) Rain.Paint(canvas, Stage, 130, Now, Color.Hex(0xBED6DC).Fade(0.34f * wet));
    }

    /// <summary>The only one that stays on.</summary>
    private void PaintStreetLamp(Canvas canvas)
    {
        var x = Stands - 410;
        canvas.Fill(new(x + 150, 30, 10, 760), Color.Hex(0x0B1418));
        canvas.Fill(new(x + 150, 30, 250, 10), Color.Hex(0x0B1418));
        canvas.Fill(new(x + 352, 36, 116, 18), Color.Hex(0x0B1418), 4);
        canvas.Fill(new(x + 366, 54, 88, 7), Color.Hex(0xFFF1B8), 3);
        Spotlight.Paint(canvas, new(x + 410, 60), new(x + 410, 824), 350, Color.Hex(0xF8DF9A).Fade(0.24f));
    }

    /// <summary>A picture of the team, a small cup and a plant look out of the box.</summary>
    private void PaintThings(Canvas canvas)
    {
        canvas.Fill(new(-150, 470, 128, 116), Color.Hex(0xD9B04A), 3);
        canvas.Fill(new(-142, 478, 112, 100), Color.Hex(0xBFDDE8));
        canvas.Fill(new(-142, 540, 112, 40), Color.Hex(0x2C8A5C));
        for (var i = 0; i < 5; i++)
        {
            canvas.Disc(new(-128 + i * 21, 526), 7, i % 2 == 0 ? Color.Hex(0xD7B49C) : Color.Hex(0x6B4329));
            canvas.Fill(new(-137 + i * 21, 534, 18, 30), Club?.Colours.First ?? Color.Grey, 4);
        }
        if (TrophyManager.GetTrophy(Country.England, league: true, winnersCup: false, 4) is { } cup)
            canvas.Draw(cup, new Rect(-16, 424, 144, 173));
        foreach (var (turn, length, colour) in leaves)
        {
            canvas.Save();
            canvas.Move(134, 560);
            canvas.Turn(turn);
            canvas.Ellipse(Rect.Around(new(0, -length * 0.62f), 26, length * 1.2f), Color.Hex(colour));
            canvas.Restore();
        }
    }

    private void PaintBox(Canvas canvas)
    {
        canvas.FillShape(Shape.Svg("M-186 562H186L172 770H-172z"), carton);
        canvas.FillShape(Shape.Svg("M96 562h90l-14 208H88z"), cartonShade);
        canvas.FillShape(Shape.Svg("M-186 562l-26 36 22 6 8-26z"), cartonEdge);
        canvas.FillShape(Shape.Svg("M186 562l28 34-24 8-8-26z"), Color.Hex(0x9A7038));
        canvas.Fill(new(-186, 556, 372, 12), cartonEdge);
        canvas.Fill(new(-30, 562, 60, 62), Color.Hex(0xE3CB9E));
        canvas.Write(TextBlock.Fit([new(name)], Font.Head34, 230, 1), new(-119, 668, 230, 40), Color.Hex(0x4A2F1B), TextAlign.Centre);
        grip?.Paint(canvas, -176, 676, 8, Size * 1.05f);
        grip?.Paint(canvas, 176, 676, 172, Size * 1.05f);
    }
}
