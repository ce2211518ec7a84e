using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The wall of badges and sponsors, a desk in the home club's colours with microphones, and whoever sits behind.</summary>
internal sealed class PressRoom : Layers
{
    private const float deskPart = 0.145f, tileWidth = 232, tileHeight = 112, bubbleTop = 112;

    private static readonly Color wallColour = Color.Hex(0xF1ECDF);

    private static readonly (string Name, Color Colour, float Lean)[] microphones = [("1 TV", Color.Hex(0x1E3E8F), -15),
        ("3 FM", Color.Hex(0xB5281E), 4), ("POST", Color.Hex(0x1F6B48), 18)];

    private static readonly Font station = Font.Head15.AsWritten;

    /// <summary>What is said here is read from the last row.</summary>
    public static Font Speech => new(Face.Medium, TodaysMatchPanel.IsTall ? 28 : 34, TodaysMatchPanel.IsTall ? 36 : 44);

    /// <summary>Whoever explains a match has more to say than whoever asks.</summary>
    public static Font Statement => new(Face.Medium, TodaysMatchPanel.IsTall ? 22 : 28, TodaysMatchPanel.IsTall ? 30 : 36);

    private readonly PressWall wall;

    public PressRoom(PressWall wall, StandingFigure figure, Element words) : base(grow: 1)
    {
        this.wall = wall;
        Clips = true;
        var isUpright = TodaysMatchPanel.IsTall;
        var figurePlace = new Element { figure.At(left: 0, top: 0, right: 0, bottom: 0) }.Clip();
        Add(new Scenery(PaintWall));
        Add(isUpright ? figurePlace.At(0, Length.Part(0.36f), 0, Length.Part(deskPart))
            : figurePlace.At(Length.Part(0.02f), Length.Part(0.1f), Length.Part(0.53f), Length.Part(deskPart)));
        Add(new Scenery(PaintDesk).At(0, Length.Part(0.7f), 0, 0));
        Add(new Bubble(isUpright ? BubbleTip.Below : BubbleTip.Left, at: isUpright ? 0.5f : 0.78f, gap: 16)
        {
            words,
        }.Fill(Palette.PitchDeep).In(Theme.Night).Padding((28, 38))
            .At(isUpright ? 20 : Length.Part(0.46f), isUpright ? 24 : bubbleTop, isUpright ? 20 : Length.Part(0.05f)));
    }

    /// <summary>Which match it is about.</summary>
    public static Row MatchLine(Fixture fixture, string about) => new(gap: 12)
    {
        new ClubBadge(fixture._homeTeam, 32), new Label("UI_Versus", Font.Bold15), new ClubBadge(fixture._awayTeam, 32),
        new Text(about, Font.Text15, lines: 2).Soft().Grow(),
    };

    /// <summary>Where the user's answers stand; in a window that is higher than wide one below the other.</summary>
    public static Grid Answers(int count) =>
        new([.. Enumerable.Repeat(Length.Rest, TodaysMatchPanel.IsTall ? 1 : count)], gap: 16, grow: count);

    /// <summary>Below the desk: what can be said, and the way on if there is one.</summary>
    public static Element Foot(Grid answers, Button? onwards = null) => TodaysMatchPanel.IsTall
        ? new Column(gap: 16, padding: 24, height: 290) { answers, onwards }
        : new Row(gap: 16, padding: 24, align: Align.Stretch, height: 168)
        {
            answers.With(x => x.Basis = 0), onwards?.With(x => (x.Grow, x.Basis, x.AlignSelf) = (1, 0, Align.Centre)),
        };

    /// <summary>Each row is moved on a little, so that no picture shows only one of them.</summary>
    private void PaintWall(Canvas canvas, Rect box)
    {
        Picture[] logos = [SponsorshipManager.GetSponsorImage(wall.ShirtSponsor) ?? AvatarManager.GetLogo(),
            SponsorshipManager.GetSponsorImage(wall.KitSponsor) ?? AvatarManager.GetLogo()];
        canvas.Fill(box, wallColour);
        for (var row = 0; row * tileHeight < box.Height; row++)
            for (var column = -1; column * tileWidth < box.Width; column++)
            {
                var turn = (column + 1 + row * 2) % 3;
                var middle = new Vector2((column + 0.5f + row % 2 * 0.5f) * tileWidth, (row + 0.5f) * tileHeight);
                if (turn == 0) ClubBadge.Draw(canvas, Rect.Around(middle, 60, 60), wall.Home);
                else canvas.Draw(logos[turn - 1], Rect.Around(middle, 168, 84));
            }
    }

    private void PaintDesk(Canvas canvas, Rect box)
    {
        var height = box.Height * deskPart / 0.3f;
        var desk = new Rect(0, box.Height - height, box.Width, height);
        var cloth = Cloth.Of(wall.Home);
        cloth.Draw(canvas, desk, isUnderWords: true);
        canvas.Fill(desk with { Height = 8 }, cloth.Second);
        var middle = box.Width * (TodaysMatchPanel.IsTall ? 0.5f : 0.245f);
        for (var i = 0; i < microphones.Length; i++) PaintMicrophone(canvas, new(middle + (i - 1) * 62, desk.Y + 44), microphones[i]);
    }

    private static void PaintMicrophone(Canvas canvas, Vector2 foot, (string Name, Color Colour, float Lean) microphone)
    {
        canvas.Save();
        canvas.Move(foot.X, foot.Y);
        canvas.Turn(microphone.Lean);
        canvas.Fill(new(-2.5f, -70, 5, 70), Palette.Night);
        canvas.Fill(new(-13, -134, 26, 42), Palette.Ink, 12);
        canvas.Fill(new(-21, -98, 42, 26), microphone.Colour, 2);
        canvas.Write(microphone.Name, new(-21, -98, 42, 26), station, Color.White, TextAlign.Centre);
        canvas.Restore();
    }
}
