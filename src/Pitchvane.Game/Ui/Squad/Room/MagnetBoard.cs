using System.Numerics;

namespace Pitchvane.Game;

/// <summary>What stands in a free corner of the dressing room: on the wall the side for the next match, and below it the kit.</summary>
internal sealed class MagnetBoard : Element
{
    /// <summary>Where less is left, the kit isn't there.</summary>
    public const float Wide = 216, HighWithSkip = high + 96;

    private const float high = 220, columns = 21, rows = 23, skipWide = 136;

    private static readonly Color steel = Color.Hex(0xB9C4BE), white = Color.Hex(0xFBFBF7), leather = Color.Hex(0xF7F4EA);
    private static readonly Color glass = Color.Hex(0xBFDDE8), cap = Color.Hex(0x1B3F8B);
    private static readonly Shape
        patch = Shape.Polygon(new Vector2(0, -5), new(5.4f, -1), new(3.3f, 5.3f), new(-3.3f, 5.3f), new(-5.4f, -1)),
        trolley = Shape.Svg("M4 0h128l-8 62H12z"), shade = Shape.Svg("M96 8h34l-7 54H96z");

    private readonly Player?[] eleven;
    private readonly FormationID formation;
    private readonly string title;
    private readonly Cloth cloth;

    public MagnetBoard(Club club, Player?[] eleven)
    {
        (this.eleven, cloth) = (eleven, Cloth.Of(club));
        formation = club.GetStaffMember(StaffType.Manager)?._preferredFormation ?? default;
        title = TitleFor(club, formation);
    }

    /// <summary>Whoever looks at a board wants to know the day first.</summary>
    public static string TitleFor(Club club, FormationID formation)
    {
        var shape = Utils.GetFormationString(formation);
        if (FixtureManager.GetNextFixtureForClub(club)?._matchDate is not { } day) return shape;
        var isThisWeek = (day.Date - DateManager.gameDate.Date).Days < 7;
        return $"{(isThisWeek ? Locale.Weekday(day) : Locale.ShortDate(day))}, {shape}";
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        var tall = Math.Min(high, box.Height);
        canvas.Fill(new(0, 0, Wide, tall), steel);
        canvas.Fill(new(6, 6, Wide - 12, tall - 12), white);
        canvas.Write(title, new(18, 10, Wide - 36, 26), Font.Head20, Palette.Ink);
        PaintPitch(canvas, new(18, 42, Wide - 36, tall - 60), eleven, formation, cloth);
        if (box.Height < HighWithSkip) return;
        canvas.Save();
        canvas.Move(6, box.Height - 76);
        PaintSkip(canvas);
        canvas.Restore();
    }

    /// <summary>Lines and magnets grow with the pitch, but less than it.</summary>
    public static void PaintPitch(Canvas canvas, Rect pitch, Player?[] eleven, FormationID formation, Cloth cloth)
    {
        var (green, size, middle) = (Palette.Good, pitch.Width / (Wide - 36), pitch.Centre);
        var (thick, wide, deep) = (MathF.Pow(size, 0.8f), pitch.Width * 0.46f, 26 * size);
        canvas.Frame(pitch, green, 2 * thick);
        canvas.Line(pitch.X, middle.Y, pitch.Right, middle.Y, green, 2 * thick);
        canvas.Ring(middle, 20 * size, green, 2 * thick);
        canvas.Frame(new(middle.X - wide / 2, pitch.Y, wide, deep), green, 2 * thick);
        canvas.Frame(new(middle.X - wide / 2, pitch.Bottom - deep, wide, deep), green, 2 * thick);
        var font = Font.Head14.AsWritten with { Size = 14 * thick, LineHeight = 16 * thick };
        for (var slot = 0; slot < eleven.Length; slot++)
        {
            if (eleven[slot] is not { } player) continue;
            var place = FormationManager.GetPositionOrigin(formation, slot);
            var at = new Vector2(middle.X + (place.x - 10) * 0.85f * pitch.Width / columns,
                pitch.Y + 14 * thick + (rows - 1 - place.y) * (pitch.Height - 26 * thick) / rows);
            var colour = slot == 0 ? MatchKits.OfKeeper((cloth.First, cloth.Second)) : cloth.Ground;
            canvas.Disc(at, 11 * thick, colour);
            if (Palette.TextOn(colour) == Palette.Ink) canvas.Ring(at, 11 * thick, Palette.Ink, thick);
            canvas.Write(player._shirtNumber > 0 ? $"{player._shirtNumber}" : "", Rect.Around(at, 20 * thick, 20 * thick), font,
                Palette.TextOn(colour), TextAlign.Centre);
        }
    }

    private void PaintSkip(Canvas canvas)
    {
        foreach (var (x, y) in new[] { (36, -8), (68, -12), (100, -7) })
        {
            canvas.Disc(new(x, y), 15, leather);
            canvas.Save();
            canvas.Move(x, y);
            canvas.FillShape(patch, Palette.Ink);
            canvas.Restore();
        }
        canvas.FillShape(trolley, cloth.First);
        canvas.FillShape(shade, Color.Black.Fade(0.14f));
        canvas.Fill(new(0, -4, skipWide, 12), cloth.Second);
        foreach (var x in new[] { 28, 108 }) canvas.Disc(new(x, 65), 6, Palette.Ink);
        for (var x = 150; x <= 186; x += 18)
        {
            canvas.Fill(new(x, 26, 12, 44), glass);
            canvas.Fill(new(x + 2, 17, 8, 9), cap);
        }
    }
}
