using System.Numerics;
using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>
/// One of the few moments that a career is remembered by: a scene, and below it a band that says what it means. Scenes are drawn
/// for a stage of 1440 by <see cref="High"/> units that stands on the band; whoever paints says where with <see cref="At"/> and how
/// large with <see cref="Unit"/>, or goes there altogether with <see cref="GoToStage"/>.
/// </summary>
internal abstract class CareerMoment : Ceremony
{
    protected const float Middle = 720;

    /// <summary>What has to be seen of the stage, whatever the window.</summary>
    private const float leastSeen = 1220, leastSeenUpright = 800, bandComes = 0.3f;

    protected static readonly Color Night = Color.Hex(0x0B1F18);

    private readonly float seconds, bandAt;
    private readonly (float At, SFX Sound)[] sounds;
    private readonly bool isOver;
    private Element? band;
    private Vector2 preparedFor;
    private bool hasBegun;

    /// <param name="bandAt">When the band comes in.</param>
    /// <param name="isOver">The user has seen it, and only looks at how it ended.</param>
    protected CareerMoment(float seconds, float bandAt, bool isOver, params (float At, SFX Sound)[] sounds) =>
        (this.seconds, this.bandAt, this.isOver, this.sounds, Visible) = (seconds, bandAt, isOver, sounds, true);

    protected static float BandHeight => Ui.IsUpright ? 280 : Ui.IsLow ? 140 : 184;

    /// <summary>The brighter of the club's colours.</summary>
    public static Color OnNight => MyClub is null ? Palette.NightSoft
        : Palette.Club2.Contrast(Night) > Palette.Club1.Contrast(Night) ? Palette.Club2 : Palette.StandOut(Palette.Club1, Night);

    protected override bool Rests => true;

    protected virtual float High => 700;

    /// <summary>Pixels to a unit.</summary>
    protected float Unit { get; private set; } = 1;

    /// <summary>Seconds since it began, and never less than none.</summary>
    protected float Now => Math.Max(0, Time);

    protected Rect Stage { get; private set; }

    protected override void Entered()
    {
        if (hasBegun) base.Entered();
        else Play(seconds, () => { }, sounds);
        hasBegun = true;
        if (isOver) Skip();
    }

    protected override void MoveParts()
    {
        if (band is null) return;
        band.Visible = Now > bandAt;
        band.Offset = new(0, (1 - Easing.Out(Easing.Part(Now, bandAt, bandAt + bandComes))) * BandHeight);
    }

    /// <param name="facts">Between the words and the button.</param>
    protected void SetBand(Club? club, string small, Phrase head, Element? facts, Phrase button, Action goOn)
    {
        var main = new Button(button, goOn, ButtonStyle.Main, size: ButtonSize.Large, width: Ui.IsUpright ? Length.Part(1) : 190)
        { Padding = (0, 8), Font = Font.Head22 };
        FirstFocus = main;
        var words = new Row(gap: 24)
        {
            club is null ? null : new ClubBadge(club, Ui.IsUpright || BandHeight < 160 ? 64 : 92),
            new Column(gap: 2)
            {
                new Text(small, Font.Text17, lines: 1).Soft(),
                new Label(head, Ui.IsUpright || BandHeight < 160 || Ui.Size.X < 1400 ? Font.Head38 : Font.Head66),
            },
        };
        band = Ui.IsUpright
            ? new Column(gap: 16, padding: (20, 24), fill: Night) { words, facts, new Spacer(), main }
            : new Row(gap: 40, padding: (0, 40), fill: Night) { words, new Spacer(), facts, facts is null ? null : new Spacer(), main };
        Add(band.In(Theme.Night).At(left: 0, right: 0, bottom: 0).Height(BandHeight));
        MoveParts();
    }

    /// <summary>Whatever is painted only once, for this size.</summary>
    protected abstract void Prepare();

    protected abstract void PaintStage(Canvas canvas);

    protected sealed override void Paint(Canvas canvas, Rect box)
    {
        Stage = box with { Height = box.Height - BandHeight };
        Unit = Math.Min(Stage.Height / High, box.Width / (Ui.IsUpright ? leastSeenUpright : leastSeen));
        if (preparedFor != new Vector2(box.Width, box.Height))
        {
            Forget();
            preparedFor = new(box.Width, box.Height);
            Prepare();
        }
        canvas.Fill(box, Night);
        canvas.Save();
        canvas.Clip(Stage);
        PaintStage(canvas);
        canvas.Restore();
        if (band is { Visible: true }) canvas.Fill(new(0, Stage.Bottom + band.Offset.Y, box.Width, 4), OnNight);
    }

    protected override void Forget() => preparedFor = default;

    protected Vector2 At(float x, float y) => new(Stage.Width / 2 + (x - Middle) * Unit, Stage.Height - (High - y) * Unit);

    /// <summary>What is painted until the canvas is restored is meant in units of the stage.</summary>
    protected void GoToStage(Canvas canvas)
    {
        canvas.Save();
        var corner = At(0, 0);
        canvas.Move(corner.X, corner.Y);
        canvas.Scale(Unit);
    }

    /// <summary>All of the stage as a picture, for what doesn't move.</summary>
    protected Bitmap PaintOnce(Action<Canvas> paint) => Picture.Paint(Stage.Width, Stage.Height, paint, Ui.PixelScale);

    /// <summary>A rectangle of the stage.</summary>
    protected Rect Box(float x, float y, float width, float height)
    {
        var corner = At(x, y);
        return new(corner.X, corner.Y, width * Unit, height * Unit);
    }

    /// <summary>From one edge of the window to the other.</summary>
    protected Rect Across(float y, float height) => new(0, At(0, y).Y, Stage.Width, height * Unit);

    protected void Fill(Canvas canvas, Color colour, params ReadOnlySpan<Vector2> corners)
    {
        Span<Vector2> places = stackalloc Vector2[corners.Length];
        for (var i = 0; i < corners.Length; i++) places[i] = At(corners[i].X, corners[i].Y);
        canvas.FillShape(Shape.Polygon(places), colour);
    }
}
