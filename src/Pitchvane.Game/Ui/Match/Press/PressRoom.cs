namespace Pitchvane.Game;

/// <summary>
/// The room where the press asks, seen from the table: the ground through its windows, the boards of those who pay, two rows of
/// people with pens and cameras, and in front of them whoever speaks.
/// </summary>
internal sealed class PressRoom : Layers
{
    private const float drawnFor = 648, windows = 226, boards = 256, boardHeight = 100;

    /// <summary>Where everybody stands in a room of 1440, the back row first.</summary>
    private static readonly float[] backRow = [60, 196, 610, 742, 874, 1006, 1138, 1270, 1392], frontRow = [96, 656, 932, 1078, 1232, 1388];

    private static readonly GroundCamera fromTheWindow = new(0, 12, 55, 27, new(-0.58f, 0.1f), Beyond: 20);

    private static readonly Color wallColour = Color.Hex(0x23463A), panel = Color.Hex(0x1C3A30), frame = Palette.Paper,
        haze = Color.Bytes(18, 44, 36), dark = Palette.Ink;

    private static readonly (string Name, Color Colour, float Lean)[] microphones =
        [("1 TV", Color.Hex(0x1B3F8B), -8), ("3 FM", Color.Hex(0xB5281E), -1), ("POST", Color.Hex(0x1D6B49), 8)];

    private readonly PressWall wall;
    private readonly float unit, width;

    public PressRoom(Fixture match, PressWall wall, StandingFigure figure, Element words) : base(grow: 1)
    {
        (this.wall, Clips, width) = (wall, true, Ui.Size.X);
        unit = Height() / drawnFor;
        var ground = new GroundScene(fromTheWindow);
        ground.Show(GroundDay.AtKickOff(match));
        Add([ground.At(0, 0, 0).Height(windows * unit), new Scenery(PaintWall)]);
        Add(Row(backRow, hair: 378, size: 0.42f, number: 31));
        Add(new Element { Background = haze.Fade(0.3f) }.At(0, (boards + boardHeight) * unit, 0, 0));
        Add(Row(frontRow, hair: 446, size: 0.58f, number: 61));
        Add(new Scenery(PaintThings));
        figure.Top = 24;
        figure.Units = (drawnFor - SpeakersHair) / 1.22f;
        Add(new Element { figure.At(0, 0, 0, 0) }.Clip().Width(660 * unit)
            .At(left: SpeakerAt - 330 * unit, top: (SpeakersHair - 20) * unit, bottom: 0));
        Add(new Scenery(PaintMicrophones));
        Add(new Bubble(TodaysMatchPanel.IsTall ? BubbleTip.Below : BubbleTip.Left, at: TodaysMatchPanel.IsTall ? 0.5f : 0.8f, gap: 12)
        {
            words,
        }.In(Theme.Paper).Padding((Ui.IsLow ? 14 : 22, 30))
            .At(TodaysMatchPanel.IsTall ? 20 : Length.Part(0.447f), 24, TodaysMatchPanel.IsTall ? 20 : Length.Part(0.028f)));
    }

    /// <summary>What is said here is read from the last row.</summary>
    public static Font Speech =>
        TodaysMatchPanel.IsTall ? new(Face.Medium, 28, 36) : Ui.IsLow ? new(Face.Medium, 28, 34) : new(Face.Medium, 36, 44);

    /// <summary>Whoever explains a match has more to say than whoever asks.</summary>
    public static Font Statement =>
        TodaysMatchPanel.IsTall || Ui.IsLow ? new(Face.Medium, 20, 28) : new(Face.Medium, 26, 34);

    private static float FootHeight => TodaysMatchPanel.IsTall ? 380 : Ui.IsLow ? 196 : 240;

    /// <summary>Below his words, or beside them.</summary>
    private static float SpeakersHair => TodaysMatchPanel.IsTall ? 190 : 86;

    private float SpeakerAt => TodaysMatchPanel.IsTall ? width / 2 : 372 * width / 1440;

    private static new float Height() => Ui.Size.Y - FootHeight;

    /// <summary>Who speaks, for which paper or club, and about which match.</summary>
    public static Row Heading(Text name, Text about, Fixture match) => new(gap: 10)
    {
        name.With(x => x.Shrink = 0), about.Soft().Grow(),
        new ClubBadge(match._homeTeam, 26), new Label("UI_Versus", Font.Bold14), new ClubBadge(match._awayTeam, 26),
    };

    /// <summary>Where the user's answers lie; in a window that is higher than wide one below the other.</summary>
    public static Grid Answers(int count) =>
        new([.. Enumerable.Repeat(Length.Rest, TodaysMatchPanel.IsTall ? 1 : count)], gap: TodaysMatchPanel.IsTall ? 10 : 20, grow: count);

    /// <summary>As high as the table, however little there is to say.</summary>
    public static SpokenAnswer Answer(string words, Action said, Element? below = null) =>
        new(words, said, below: below) { MaxHeight = float.PositiveInfinity };

    /// <summary>The table: what can be said, and the way on if there is one.</summary>
    public static Element Foot(Grid answers, Button? onwards = null)
    {
        var table = TodaysMatchPanel.IsTall
            ? new Column(gap: 12, padding: new Sides(20, 28, 20, 20)) { answers.In(Theme.Paper), onwards }
            : (Element)new Row(gap: 20, padding: new Sides(24, Ui.IsLow ? 22 : 36, 24, 20), align: Align.Stretch)
            {
                answers.In(Theme.Paper).With(x => x.Basis = 0),
                onwards?.With(x => (x.Grow, x.Basis, x.AlignSelf, x.Height) = (1, 0, Align.Centre, 64)),
            };
        return new Layers(height: FootHeight) { new Drawing(PaintTable), table };
    }

    private static void PaintTable(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Color.Hex(0x6B452B));
        canvas.Fill(box with { Height = 8 }, Color.Hex(0x94683F));
        canvas.Fill(new(0, 8, box.Width, 5), Color.Hex(0x4A2F1C));
    }

    /// <summary>They look at whoever speaks. In a narrow room there are fewer of them.</summary>
    private Layers Row(float[] places, float hair, float size, int number)
    {
        var stretch = TodaysMatchPanel.IsTall ? unit : width / 1440;
        var row = new Layers();
        foreach (var (index, place) in places.Index().Where(x => x.Item * stretch < width + 40))
        {
            var turn = Math.Clamp((SpeakerAt - place * stretch) / 12, -34, 34);
            var pose = Gestures.Stands with { Turn = turn, Head = new(turn * 0.5f, Tilt: (index % 3 - 1) * 3) };
            var top = (hair + index * 37 % 5 * 4) * unit;
            row.Add(new StillFigure(Reporter(number + index), pose, size * unit)
                .Stand(place * stretch, top, (drawnFor * unit - top) / (size * unit) + BodyShape.Hair));
        }
        return row;
    }

    /// <summary>Always the same faces, as at every ground.</summary>
    private static Person Reporter(int number)
    {
        using var luck = Rng.Use(new RandomSource(number));
        var age = Rng.Next(26, 60);
        var look = Appearance.Unpack(Avatar.GetRandomSeed((int)Country.England, age, (int)StaffType.Max));
        return new(number % 3 == 0 ? Avatar.AsWoman(look) : look, number, age, Outfit.As(Trade.Press, number));
    }

    private void PaintWall(Canvas canvas, Rect box)
    {
        canvas.Scale(unit);
        var wide = box.Width / unit;
        canvas.Fill(new(0, windows, wide, drawnFor), wallColour);
        for (var x = 0f; x < wide; x += 48) canvas.Fill(new(x, boards + boardHeight + 16, 4, drawnFor), panel);
        canvas.Fill(new(0, windows, wide, 10), frame);
        for (var x = -4f; x < wide; x += 360) canvas.Fill(new(x, 0, 10, windows), frame);
        canvas.Fill(new(0, boards, wide, boardHeight), Palette.Sheet);
        Picture[] logos = [SponsorshipManager.GetSponsorImage(wall.ShirtSponsor) ?? AvatarManager.GetLogo(),
            SponsorshipManager.GetSponsorImage(wall.KitSponsor) ?? AvatarManager.GetLogo()];
        for (var i = 0; i * 210 < wide + 210; i++)
        {
            canvas.Draw(logos[i % 2], Rect.Around(new(i * 210 + 44, boards + boardHeight / 2), 144, 72));
            ClubBadge.Draw(canvas, Rect.Around(new(i * 210 + 150, boards + boardHeight / 2), 36, 36), wall.Home);
        }
    }

    /// <summary>Two of those in front take pictures.</summary>
    private void PaintThings(Canvas canvas, Rect box)
    {
        foreach (var place in (float[])[98, 1232])
        {
            canvas.Save();
            canvas.Move(place * (TodaysMatchPanel.IsTall ? unit : width / 1440), 548 * unit);
            canvas.Scale(0.9f * unit);
            canvas.Fill(new(-54, -26, 108, 62), dark, 8);
            canvas.Fill(new(-22, -38, 46, 14), Color.Hex(0x2B3530), 3);
            canvas.Disc(new(0, 5), 27, Color.Hex(0x3A4741));
            canvas.Disc(new(0, 5), 21, Color.Hex(0x0B1714));
            canvas.Disc(new(0, 5), 13, Color.Hex(0x27566B));
            canvas.Disc(new(-5, 0), 4, Color.Hex(0xBFE0EE));
            canvas.Fill(new(30, -20, 14, 9), frame);
            canvas.Restore();
        }
    }

    private void PaintMicrophones(Canvas canvas, Rect box)
    {
        var middle = TodaysMatchPanel.IsTall ? width * 0.8f : width * 0.557f;
        for (var i = 0; i < microphones.Length; i++)
        {
            var (name, colour, lean) = microphones[i];
            canvas.Save();
            canvas.Move(middle + (i - 1) * 60 * unit, (566 + i * 4) * unit);
            canvas.Turn(lean);
            canvas.Scale(unit);
            canvas.Fill(new(-4, 40, 8, 90), dark);
            canvas.Fill(new(-15, -44, 30, 52), Color.Hex(0x2B3530), 15);
            canvas.Fill(new(-27, 4, 54, 36), colour);
            canvas.Write(name, new(-27, 10, 54, 24), Font.Head20.AsWritten, Color.White, TextAlign.Centre);
            canvas.Restore();
        }
    }
}
