namespace Pitchvane.Lab;

/// <summary>What makes people differ: heads and years, moods, and the clothes of those who have no club.</summary>
internal static class PeopleSheets
{
    /// <summary>Where a figure has them.</summary>
    private const float Middle = 128, Hair = 18, Soles = 976;

    private static readonly Color
        burgundy = Color.Hex(0x8E1B2E), gold = Color.Hex(0xF3C13A), paper = Color.Hex(0xFBF8F0), wood = Color.Hex(0x5E3E26);

    private static readonly Country[] lands =
    [
        Country.England, Country.Nigeria, Country.Spain, Country.Japan, Country.Brazil, Country.Norway, Country.Egypt, Country.India,
        Country.Poland,
        Country.Ghana, Country.France, Country.Mexico, Country.Sweden, Country.SouthKorea, Country.Senegal, Country.Turkey, Country.Iran,
    ];

    private static readonly Color[] papers = [Color.Hex(0xEEE7D7), Color.Hex(0xE6DDC9), Color.Hex(0xF3EEE2), Color.Hex(0xE2DACB)];

    private static readonly (Mood Mood, Color Colour)[] moods =
    [
        (Mood.Overjoyed, Color.Hex(0xF0C860)), (Mood.Proud, Color.Hex(0xEBD9A4)), (Mood.Content, Color.Hex(0xEFE6D0)),
        (Mood.Neutral, Color.Hex(0xF6F2E8)),
        (Mood.Worried, Color.Hex(0xDCE0D8)), (Mood.Angry, Color.Hex(0xE3B4A2)), (Mood.Exhausted, Color.Hex(0xC6CFCD)),
    ];

    /// <summary>One man, and others at the size of a page, a card and a list.</summary>
    private static readonly Person
        captain = Somebody(284944660, 11, 26, Outfit.Player(1, burgundy, gold)),
        winger = Somebody(552829448, 90, 18, Outfit.Player(1, burgundy, gold)),
        coach = Somebody(821003853, 23, 31, new(burgundy, Color.White)),
        investor = Somebody(16718816, 61, 57, Outfit.As(Trade.Investor, 0)),
        reporter = Somebody(1358937497, 140, 44, Outfit.As(Trade.Press, 0)),
        chairman = Somebody(1886712492, 201, 63, Outfit.As(Trade.Chairman, 0));

    /// <summary>Those who wait in the corridor, each in his mood.</summary>
    private static readonly (Trade Trade, int Look, int Number, int Age, Mood Mood, Pose Pose, float Turn)[] visitors =
    [
        (Trade.Chairman, 283616468, 17, 66, Mood.Proud, Gestures.Waits, 10),
        (Trade.Agent, 16745425, 44, 39, Mood.Content, Gestures.Folds, 6),
        (Trade.Investor, 1081999280, 92, 48, Mood.Neutral, Gestures.Stands, 5),
        (Trade.Banker, 1880333848, 133, 55, Mood.Neutral, Gestures.Listens, 4),
        (Trade.Press, 1090490957, 158, 33, Mood.Neutral, Gestures.Thinks, -5),
        (Trade.Fan, 821038728, 170, 58, Mood.Overjoyed, Gestures.Reassures, -6),
        (Trade.Parent, 284921689, 207, 42, Mood.Worried, Gestures.Listens, -8),
        (Trade.Manager, 1626801332, 260, 51, Mood.Exhausted, Gestures.Waits, -9),
    ];

    /// <summary>A hundred people and four from fifteen to seventy.</summary>
    public static Element Heads() => new Drawing((canvas, box) =>
    {
        const int columns = 13, rows = 8;
        var (width, height) = (box.Width / columns, box.Height / rows);
        Rng.Seed(3);
        for (var i = 0; i < columns * rows; i++)
        {
            var who = SomebodyAged(15 + i * 56 / (columns * rows), i);
            var (x, y) = (i % columns, i / columns);
            var place = new Rect(x * width, y * height, width + 0.5f, height + 0.5f);
            canvas.Fill(place, papers[(x + y * 3) % papers.Length]);
            Put(canvas, who, place, 220, 18, -2);
            canvas.Write($"{who.Age}", new(place.X + 7, place.Y + 2, 30, 24), Font.Head17, Palette.InkSoft);
        }
    });

    /// <summary>Seven moods, in every size.</summary>
    public static Element Moods() => new Drawing((canvas, box) =>
    {
        var width = box.Width / moods.Length;
        for (var i = 0; i < moods.Length; i++)
        {
            var (mood, colour) = moods[i];
            var left = i * width;
            canvas.Save();
            canvas.Clip(new Rect(left, 0, width, box.Height));
            canvas.Fill(new(left, 0, width + 1, box.Height), colour);
            Stand(canvas, captain with { Mood = mood }, left + width / 2, 104, 1.3f,
                Turned(Gestures.Stands, i < 3 ? -5 : 5) with { Turn = 0 }, 530);
            canvas.Fill(new(left, 530, width + 1, box.Height), colour);
            canvas.Write($"{mood}", new(left + 18, 20, width, 42), Font.Head34, Palette.Ink);
            foreach (var (who, x, y, side) in new[]
            {
                (investor, 18f, 548f, 169f), (coach, 18, 733, 80), (reporter, 107, 733, 80), (winger, 18, 829, 48),
                (chairman, 78.5f, 829, 48), (captain, 139, 829, 48),
            })
            {
                canvas.Fill(new(left + x, y, side, side), paper, 4);
                Put(canvas, who with { Mood = mood }, new(left + x, y, side, side));
            }
            canvas.Restore();
        }
    });

    /// <summary>Eight people without a club, and above each what his kind wears.</summary>
    public static Element Clothes() => new Drawing((canvas, box) =>
    {
        const float size = 0.68f;
        var width = box.Width / visitors.Length;
        canvas.Fill(box, Color.Hex(0xE9DFC8));
        Rng.Seed(4);
        canvas.Fill(new(0, 552, box.Width, 254), Color.Hex(0x7E2333));
        canvas.Fill(new(0, 792, box.Width, 14), wood);
        canvas.Fill(new(0, 806, box.Width, 100), Color.Hex(0xB58A5A));
        for (var i = 0; i < visitors.Length; i++)
        {
            var (trade, look, number, age, mood, pose, turn) = visitors[i];
            canvas.Write($"{trade}", new(i * width + 8, 14, width, 40), Font.Head28, Palette.Ink);
            for (var tone = 0; tone < 3; tone++)
            {
                var place = new Rect(i * width + 10 + tone * 55, 80, 52, 64);
                canvas.Fill(place, paper);
                Put(canvas, SomebodyAged(34 + 9 * tone + i, i * 4 + tone) with { Outfit = Outfit.As(trade, tone) }, place, 208, 24);
                canvas.Frame(place.Shrink(-3), wood, 3);
            }
            var soles = 868 + (i % 2 == 0 ? -12 : 0);
            canvas.Ellipse(new((i + 0.5f) * width - 46, soles - 9, 116, 18), Palette.Ink.Fade(0.15f));
            var who = Somebody(look, number, age, Outfit.As(trade, 0)) with { Mood = mood };
            Stand(canvas, who, (i + 0.5f) * width, soles - (Soles - Hair) * size, size, Turned(pose, turn), box.Height);
        }
    });

    /// <summary>The large figure of a page, wide and tall.</summary>
    public static void Large()
    {
        var squad = MidSeason.Open()._squadController._allPlayers;
        LargeFigure wide = new(), other = new(), tall = new(isTall: true);
        wide.Show(squad[3]);
        other.Show(squad.First(x => x._position == PlayingPosition.GK));
        tall.Show(squad[8]);
        var row = new Row(gap: 16, padding: 16, align: Align.Start) { wide.Size(400, 376), tall.Size(420, 640), other.Size(400, 376) };
        Ui.Root.Replace([row]);
    }

    private static Person SomebodyAged(int age, int i)
    {
        var isWoman = i % 4 == 2;
        var look = Appearance.Unpack(Avatar.GetRandomSeed((int)lands[i % lands.Length], age, (int)StaffType.Max));
        if (age < 19) look = look with { FacialHair = Appearance.None };
        if (isWoman) look = look with { Gender = 1, HairStyle = i * 5 % 32 };
        var (first, second) = (FaceSheets.Colours[i % 8], FaceSheets.Colours[(i * 3 + 1) % 8]);
        var outfit = !isWoman && age < 37 ? Outfit.Player(1 + i % 10, first, second)
            : i % 2 == 0 ? new(first, Color.White) : Outfit.As((Trade)(1 + i % 8), i);
        return new(look, i * 7, age, outfit, i % 5 == 0 ? (Mood)(i / 5 % 6) : Mood.Neutral);
    }

    private static Pose Turned(Pose pose, float turn) => pose with { Turn = turn, Head = pose.Head with { Turn = pose.Head.Turn + turn } };

    private static Person Somebody(int look, int number, int age, Outfit outfit) => new(Appearance.Unpack(look), number, age, outfit);

    /// <summary>A portrait as closely as wanted: so many units of 256 across, from its left and top.</summary>
    private static void Put(Canvas canvas, Person who, Rect place, float units = 256, float left = 0, float top = 0)
    {
        var size = place.Width / units;
        canvas.Save();
        canvas.Clip(place);
        canvas.Draw(FaceCache.Get(who, Expression.Calm, 256 * size),
            new Rect(place.X - left * size, place.Y - top * size, 256 * size, 256 * size));
        canvas.Restore();
    }

    private static void Stand(Canvas canvas, Person who, float x, float hair, float size, Pose pose, float bottom)
    {
        canvas.Save();
        canvas.Clip(new Rect(0, 0, 2000, bottom));
        canvas.Move(x - Middle * size, hair - Hair * size);
        canvas.Scale(size);
        new FigureDrawing(who).Paint(canvas, pose);
        canvas.Restore();
    }
}
