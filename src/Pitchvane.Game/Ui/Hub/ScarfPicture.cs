namespace Pitchvane.Game;

/// <summary>Whoever arrives holds up a scarf before the empty seats: one club's, or half and half when he comes from another.</summary>
internal sealed class ScarfPicture : Layers
{
    private const float height = 216, scarf = 52, scarfTop = height - scarf - 12, seat = 26, longest = 230;

    private const float faceSize = (scarfTop - 8) / 0.86f, shoulders = 0.855f * faceSize;

    private static readonly Color light = Color.Hex(0xE8CDBE), shadow = Color.Hex(0xCFAEA1);

    public ScarfPicture(Portrait person, Club to, Club? from) : base(height: height)
    {
        this.Corner(4).Clip();
        person.Avatar.Show(person.Avatar.Person.Before(Dark(First(to))));
        var skin = Complexion.Skin(person.Avatar.Appearance.SkinColor);
        Add(new Drawing((canvas, box) => PaintSeats(canvas, box, First(to))));
        Add(person.Size(faceSize, faceSize).With(x => x.Place = new(Length.Part(0.5f), scarfTop - shoulders, default, default, 0.5f)));
        Add(new Drawing((canvas, box) =>
        {
            var (end, middle) = (Math.Max(26, box.Width / 2 - longest), box.Width / 2);
            canvas.Fill(new(middle - faceSize * 0.42f, scarfTop + 4, faceSize * 0.84f, height), person.Avatar.Outfit.First);
            PaintHalf(canvas, new(end, scarfTop, middle - end, scarf), from ?? to, isLeft: true);
            PaintHalf(canvas, new(middle, scarfTop, middle - end, scarf), to, isLeft: false);
            if (from is null) Write(canvas, new(end + 64, scarfTop, box.Width - 2 * end - 128, scarf), to);
            else
            {
                Write(canvas, new(end + 64, scarfTop, middle - end - 72, scarf), from);
                Write(canvas, new(middle + 8, scarfTop, middle - end - 72, scarf), to);
            }
            foreach (var x in (ReadOnlySpan<float>)[end + 36, box.Width - end - 58])
            {
                canvas.Fill(new(x, scarfTop - 5, 22, scarf + 10), skin(shadow), 10);
                canvas.Fill(new(x, scarfTop - 5, 16, scarf + 10), skin(light), 8);
            }
        }));
    }

    private static Color First(Club club) => Utils.HexToColor(club._color1);

    private static Color Dark(Color seats) => Color.Lerp(seats, Color.Black, 0.58f);

    private static void PaintSeats(Canvas canvas, Rect box, Color colour)
    {
        var back = Color.Lerp(colour, Color.Black, 0.38f);
        canvas.Fill(box, Dark(colour));
        for (var row = 0; row * 22 < box.Height; row++)
            for (var x = row % 2 * seat / 2 - seat; x < box.Width; x += seat) canvas.Fill(new(x + 2, row * 22 + 4, 22, 15), back, 5);
    }

    /// <summary>With fringes at its end and two stripes before them.</summary>
    private static void PaintHalf(Canvas canvas, Rect half, Club club, bool isLeft)
    {
        var (first, second) = (First(club), Utils.HexToColor(club._color2));
        canvas.Fill(half, first);
        canvas.Fill(half with { Y = half.Bottom - 6, Height = 6 }, Palette.Ink.Fade(0.14f));
        var fringe = isLeft ? half.X - 13 : half.Right;
        for (var i = 0; i * 6 + 4 < scarf; i++) canvas.Fill(new(fringe, half.Y + 1 + i * 6, 14, 4), i % 2 == 0 ? first : second, 2);
        foreach (var x in (ReadOnlySpan<float>)[8, 22])
            canvas.Fill(new(isLeft ? half.X + x : half.Right - x - 8, half.Y, 8, scarf), second);
    }

    private static void Write(Canvas canvas, Rect room, Club club) =>
        canvas.Write(club._clubName, room, Font.Head28, Palette.TextOn(First(club)), TextAlign.Centre);
}
