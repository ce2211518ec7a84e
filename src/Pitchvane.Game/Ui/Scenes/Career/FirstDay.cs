using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>The first morning at a club: the gate opens, the user takes its scarf, and its colours run out from it.</summary>
internal sealed class FirstDay : AtTheGate
{
    private const float opens = 0.3f, takesScarf = 1, flood = 1.45f, flooded = 2.15f, told = 2.2f;

    /// <summary>So far his hands bring the scarf up, in units of the body.</summary>
    private const float lifts = 260;

    private static readonly ArmPose atScarf =
        ArmPose.To(new(88, 330, 90), new(0.9f, 0.8f, -0.2f), new(-0.9f, -0.3f, 0.1f), new(0, 0, -1), HandShape.Fist);

    private static readonly Pose
        stands = new() { Turn = 10, Head = new(Turn: 10, Gaze: new(2, 0)) },
        hasScarf = stands with
        {
            Left = atScarf with { Wrist = new(104, 330, 90) },
            Right = atScarf,
            Head = new(Turn: 10, Tilt: -3, Brow: 2),
        },
        waits = new() { Turn = -14, Head = new(Turn: -12, Tilt: -2) },
        asksIn = waits with
        {
            Left = ArmPose.To(new(166, 332, 96), new(0.5f, 1, -0.4f), new(0.72f, -0.5f, 0.45f), new(-0.2f, -0.75f, 0.6f), HandShape.Open),
            Head = new(Turn: -12, Tilt: -2, Brow: 2, Talk: 0.4f),
        };

    private static readonly Phrase[] greetings =
    [
        "UI_WelcomeToTheClub", "UI_WelcomeToTheClub2", "UI_WelcomeToTheClub3", "UI_WelcomeToTheClub4", "UI_WelcomeToTheClub5",
        "UI_WelcomeToTheClub6",
    ];

    private readonly BoardMember host;
    private readonly Bubble welcome;
    private MovingFigure? user, chairman;

    public FirstDay(Club club, int change, bool isOver, Action goOn) : base(club, change, isNight: false, 3.2f, told, isOver,
        [(opens, SFX.itemunlock), (flood, SFX.Crowdclaps), (told, SFX.EnergyBoost)])
    {
        host = BoardMember.ChairmanOf(club);
        Add(welcome = new Bubble(BubbleTip.Below, 0.3f)
        {
            new Text($"{host.Name} · {host.Title}", Font.Text14).Soft(), new Label(Greeting, Font.Text20, lines: 0),
        }.At(top: 24, right: 24).Width(Ui.IsUpright ? 300 : 340).With(x => x.Visible = false));
        SetBand(club, $"{club._clubName} · {CompetitionManager.GetCompetitionName(club._currentLeague?._compID)}", "UI_YourFirstDay",
            Reputation, "UI_GoIn", goOn);
    }

    /// <summary>Another one at every club.</summary>
    private static Phrase Greeting => greetings[(DataManager.CurrentUser?._playerClubRecords.Count ?? 0) % greetings.Length];

    /// <summary>Where the user stands.</summary>
    private static float Stands => Ui.IsUpright ? 500 : 336;

    protected override void MoveParts()
    {
        base.MoveParts();
        if (welcome is not null) welcome.Visible = Now >= told;
    }

    protected override void Prepare()
    {
        base.Prepare();
        if (DataManager.CurrentUser is { } you) user = new(Person.Of(you) with { Mood = Mood.Content }, stands, hasScarf, Size * Unit, 430);
        chairman = new(host.Person with { Mood = Mood.Content }, waits, asksIn, 0.98f * Unit, 460);
    }

    protected override void Forget()
    {
        base.Forget();
        user?.Dispose();
        chairman?.Dispose();
        (user, chairman) = (null, null);
    }

    protected override void PaintStage(Canvas canvas)
    {
        var heart = At(Stands, 430);
        var reach = Easing.Both(Easing.Part(Now, flood, flooded)) * (Stage.Width + Stage.Height);
        PaintDull(canvas);
        if (reach > 0)
        {
            canvas.Save();
            canvas.Clip(Shape.Arc(Rect.Around(heart, 2 * reach, 2 * reach), 0, 360));
            PaintBright(canvas);
            canvas.Restore();
            if (Now < flooded) canvas.Ring(heart, reach, Palette.Sheet, 14 * Unit * (1 - Easing.Part(Now, flood, flooded)));
        }
        GoToStage(canvas);
        ClubGate.PaintWings(canvas, Easing.Both(Easing.Part(Now, opens, opens + 0.6f)));
        canvas.Restore();
        var come = Easing.Out(Easing.Part(Now, opens + 0.2f, opens + 0.7f));
        if (come > 0)
            chairman?.Paint(canvas, At(float.Lerp(1500, Ui.IsUpright ? 980 : 1130, come), 318),
                Easing.Both(Easing.Part(Now, flood, flood + 0.4f)));
        var put = Easing.Both(Easing.Part(Now, takesScarf, takesScarf + 0.4f));
        user?.Paint(canvas, At(Stands, Hair), put);
        if (put <= 0) return;
        GoToStage(canvas);
        canvas.Move(Stands - BodyShape.Middle * Size, Hair - BodyShape.Hair * Size + (1 - put) * lifts * Size);
        canvas.Scale(Size);
        Scarf.Paint(canvas, Club!.Colours, 0.3f + 0.7f * Easing.Out(Easing.Part(Now, takesScarf + 0.15f, flood)));
        canvas.Restore();
    }
}
