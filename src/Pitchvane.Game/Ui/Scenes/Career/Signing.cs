using System.Numerics;
using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>A new man and his manager before the press: his shirt falls open, and every screen keeps the picture it took.</summary>
internal sealed class Signing : CareerMoment
{
    private const float shirtUp = 0.5f, open = 0.95f, still = 1.35f, named = 1.1f, managerSize = 1.3f, playerSize = 1.46f, shirtWide = 500;

    /// <summary>When a shutter is heard.</summary>
    private static readonly float[] flashes = [1.38f, 1.72f, 2.2f, 2.5f, 2.8f];

    /// <summary>Whose flash goes off at each of them.</summary>
    private static readonly int[] whose = [1, 2, 0, 3, 1];

    /// <summary>His hands are behind the shirt, and their fingers are painted over it.</summary>
    private static readonly ArmPose
        low = ArmPose.To(new(114, 508, 14), new(0.9f, 1, -0.1f)) with { Hidden = 1 },
        holding = low with { Wrist = new(84, 274, 108) };

    private static readonly Pose
        arrives = new() { Turn = -4, Left = low, Right = low, Head = new(Turn: -3) },
        shows = arrives with { Left = holding, Right = holding, Head = new(Turn: -3, Tilt: -2, Talk: 0.5f, Brow: 3) },
        stands = new() { Turn = 14, Head = new(Turn: 12, Tilt: 2) },
        isGlad = stands with { Head = new(Turn: 12, Tilt: 4, Talk: 0.4f, Brow: 2) };

    private readonly Club club;
    private readonly Player player;
    private readonly bool isShort;
    private MovingFigure? man, manager;
    private Grip? grip;
    private Bitmap? wall, photograph;

    /// <param name="isShort">For a youngster or somebody on loan one flash will do.</param>
    public Signing(Club club, Player player, bool isShort, bool isOver, Action goOn) : base(isShort ? 1.6f : 3.2f, named, isOver,
        isShort ? [(0, SFX.panelin), (shirtUp, SFX.swoosh1)] : [(0, SFX.panelin), (shirtUp, SFX.swoosh1), (2.2f, SFX.Crowdclaps)])
    {
        (this.club, this.player, this.isShort) = (club, player, isShort);
        SetBand(club, club._clubName, Phrase.Plain(Texts.Get("NewSigning", player._playerName)), new Row(gap: 8)
        {
            PlayerInfoEntry.PositionPlate(player._position, 44, 28),
            new RatingColour(player.GetRoundedOverallRating(), Font.Head20, 40, 28),
            new Image(AvatarManager.GetFlag(player._countryID), 28, 21), new Text($"{player.GetAge()}", Font.Text17),
        }, "ButtonOkay", goOn);
    }

    protected override float High => 752;

    private static (float Manager, float Man) Places => Ui.IsUpright ? (540, 830) : (470, 820);

    protected override void Prepare()
    {
        wall = PaintOnce(canvas => SponsorWall.Paint(canvas, Stage, club));
        var person = Person.Of(player) with { Mood = Mood.Overjoyed, Outfit = Outfit.Plain };
        (man, grip) = (new(person, arrives, shows, playerSize * Unit, 480), new(person));
        if (club.GetStaffMember(StaffType.Manager) is { } boss)
            manager = new((Person.Of(boss) with { Mood = Mood.Proud }).Before(club.Colours.First), stands, isGlad, managerSize * Unit, 520);
    }

    protected override void Forget()
    {
        base.Forget();
        IDisposable?[] painted = [wall, photograph, man, manager];
        foreach (var picture in painted) picture?.Dispose();
        (wall, photograph, man, manager) = (null, null, null, null);
    }

    protected override void PaintStage(Canvas canvas)
    {
        if (Now >= still) photograph ??= PaintOnce(PaintMen);
        if (photograph is not null) canvas.Draw(photograph, Stage);
        else PaintMen(canvas);
        var shots = isShort ? 1 : flashes.Length;
        var bright = 0f;
        for (var i = 0; i < shots; i++) bright = Math.Max(bright, Now < flashes[i] ? 0 : 1 - (Now - flashes[i]) / 0.16f);
        canvas.Fill(Stage, Color.Hex(0xFFFDF0).Fade(0.2f * bright));
        PressPack.Paint(canvas, this, Easing.Out(Easing.Part(Now, 0.1f, 0.6f)));
    }

    private void PaintMen(Canvas canvas)
    {
        canvas.Draw(wall!, Stage);
        var come = Easing.Out(Easing.Part(Now, 0, 0.45f));
        var lift = Easing.Both(Easing.Part(Now, shirtUp, shirtUp + 0.4f));
        manager?.Paint(canvas, At(float.Lerp(-260, Places.Manager, come), 92), Easing.Both(Easing.Part(Now, 0.9f, 1.2f)));
        man!.Paint(canvas, At(float.Lerp(1700, Places.Man, come), 64), lift);
        if (Now <= shirtUp) return;
        var length = float.Lerp(64, shirtWide, Easing.Out(Easing.Part(Now, shirtUp + 0.2f, open + 0.1f)));
        var top = 326 + (1 - lift) * (low.Wrist.Y - holding.Wrist.Y) * playerSize;
        var place = Box(Places.Man - shirtWide / 2 - 4, top, shirtWide, shirtWide);
        canvas.Save();
        canvas.Clip(place with { Height = length * Unit });
        ShirtBack.Draw(canvas, place, club.Colours, player);
        canvas.Restore();
        GoToStage(canvas);
        grip!.Paint(canvas, Places.Man - 112, top + 66, 62, playerSize * 1.1f);
        grip.Paint(canvas, Places.Man + 104, top + 66, 118, playerSize * 1.1f);
        canvas.Restore();
    }

    /// <summary>Phones and a camera of the press, the backs of their heads, and what their screens show.</summary>
    private static class PressPack
    {
        private static readonly (float X, float Y, float Turn, float Size, bool IsCamera, Vector2 Flash, float Bright)[] cameras =
        [
            (206, 626, -5, 1, false, new(206, 470), 64), (1206, 610, 3, 1, true, new(1206, 474), 92),
            (1002, 704, 4, 0.8f, false, new(1002, 590), 46), (462, 716, -3, 0.74f, false, new(462, 610), 44),
        ];

        private static readonly (float X, float Y, float Size)[] heads =
            [(56, 690, 58), (342, 706, 48), (622, 728, 42), (858, 730, 42), (1396, 680, 56)];

        private static readonly Shape
            arms = Shape.Svg("M-72 34c-6 24 2 150 20 326h104c18-176 28-302 20-326-6-9-17-5-17 8v66H-55V42c0-13-11-17-17-8z"),
            grip = Shape.Svg("M-130 0c-12 30-10 120 6 330H130c14-210 16-300 2-330-8-10-22-4-22 10v70h-216V10c0-14-16-20-24-10z"),
            top = Shape.Svg("M-40-82h80l10 22h-100zM-24-126h48v48h-48z");

        public static void Paint(Canvas canvas, Signing scene, float come)
        {
            scene.GoToStage(canvas);
            foreach (var (x, y, size) in heads)
            {
                canvas.Disc(new(x, y + (1 - come) * 300), size, Night);
                canvas.Fill(Rect.Around(new(x, y + size * 1.7f + (1 - come) * 300), size * 3.2f, size * 1.6f), Night, size * 0.7f);
            }
            for (var i = 0; i < cameras.Length; i++)
            {
                var (x, y, turn, size, isCamera, flash, bright) = cameras[i];
                for (var j = 0; j < (scene.isShort ? 1 : flashes.Length); j++)
                    if (whose[j] == i) Flash.Paint(canvas, flash, bright, scene.Now, flashes[j]);
                canvas.Save();
                canvas.Move(x, y + (1 - come) * 420);
                canvas.Turn(turn);
                canvas.Scale(size);
                canvas.FillShape(isCamera ? top : arms, Night);
                canvas.Fill(isCamera ? new(-112, -66, 224, 146) : new(-56, -104, 112, 216), Night, 14);
                if (isCamera) PaintScreen(canvas, scene, new(-90, -50, 152, 110), new(Middle, 400), 1180);
                else PaintScreen(canvas, scene, new(-48, -92, 96, 184), new(Places.Man, 446), 460);
                if (isCamera)
                {
                    canvas.Disc(new(88, -28), 9, Palette.Lime);
                    canvas.FillShape(grip, Night);
                }
                canvas.Restore();
            }
            canvas.Restore();
        }

        /// <param name="wide">How much of the stage is on it.</param>
        private static void PaintScreen(Canvas canvas, Signing scene, Rect screen, Vector2 middle, float wide)
        {
            if ((scene.photograph ?? scene.wall) is not { } picture) return;
            canvas.Save();
            canvas.Clip(screen, 4);
            canvas.Move(screen.Centre.X, screen.Centre.Y);
            canvas.Scale(screen.Width / wide / scene.Unit);
            var at = scene.At(middle.X, middle.Y);
            canvas.Draw(picture, scene.Stage with { X = -at.X, Y = -at.Y });
            canvas.Restore();
        }
    }
}
