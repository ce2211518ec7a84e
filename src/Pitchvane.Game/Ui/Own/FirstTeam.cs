namespace Pitchvane.Game;

/// <summary>Five players in the kit of a club that nobody has seen yet, before its first crowd.</summary>
internal sealed class FirstTeam : Element
{
    private const float GroundBelow = 132, StandsFrom = 172, ManHeight = 318, WidthDrawnFor = 456;

    // From behind to the front: how far from the middle, how far behind the line, and how large.
    private static readonly (float X, float Behind, float Size)[] places =
        [(-172, 46, 0.7f), (172, 46, 0.7f), (-93, 24, 0.84f), (93, 24, 0.84f), (0, 0, 1)];

    private List<int> faces = [];
    private FigureDrawing[]? figures;

    public Kit Kit
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            figures = null;
            Repaint();
        }
    }

    /// <summary>From players of the country who look for a club.</summary>
    public void Gather(Country country)
    {
        faces = [.. DataManager.Players.Where(x => x.IsFreeAgent && x._countryID == country).Take(places.Length).Select(x => x.Look)];
        figures = null;
        Repaint();
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        var (first, second) = (Kit.First, Kit.Second);
        var (line, dark) = (box.Height - GroundBelow, first.Shaded(0.7f));
        canvas.Save();
        canvas.Clip(box);
        canvas.Fill(box, first);
        Cloth.Of(Kit, 0).Draw(canvas, box with { Height = StandsFrom }, isUnderWords: true);
        canvas.Fill(new(0, StandsFrom, box.Width, line - StandsFrom), Color.Lerp(first, second, 0.26f));
        PaintCrowd(canvas, new(0, StandsFrom + 30, box.Width, line - StandsFrom - 70));
        for (var x = 26f; x < box.Width; x += 133) canvas.Fill(new(x, StandsFrom, 6, line - StandsFrom), dark);
        canvas.Fill(new(0, StandsFrom, box.Width, 14), second);
        canvas.Fill(new(0, StandsFrom + 14, box.Width, 9), dark);
        canvas.Fill(new(0, line - 72, box.Width, 30), dark);
        canvas.Fill(new(0, line - 42, box.Width, box.Height), second);
        canvas.Fill(new(0, line - 36, box.Width, 4), Color.White);
        PaintTeam(canvas, box, line);
        canvas.Restore();
    }

    private void PaintTeam(Canvas canvas, Rect box, float line)
    {
        figures ??= [.. faces.Select(x => new FigureDrawing(Person.Of(Appearance.Unpack(x),
            Outfit.Player(Kit.Style + 1, Kit.First, Kit.Second) with { Shorts = Kit.Shorts })))];
        var scale = Math.Min((line - StandsFrom - 24) / ManHeight, box.Width / WidthDrawnFor * 1.2f);
        for (var i = places.Length - figures.Length; i < places.Length; i++)
        {
            var (x, behind, part) = places[i];
            var (middle, soles, size) = (box.Width / 2 + x * scale, line + 12 - behind * scale, part * scale);
            canvas.Ellipse(new(middle - 84 * size, soles - 9 * size, 168 * size, 18 * size), Color.Lerp(Kit.First, Kit.Second, 0.82f));
            canvas.Save();
            var units = size * ManHeight / (BodyShape.Soles - BodyShape.Hair);
            canvas.Move(middle - BodyShape.Middle * units, soles - BodyShape.Soles * units);
            canvas.Scale(units);
            figures[places.Length - 1 - i].Paint(canvas, Pose.Standing);
            canvas.Restore();
        }
    }

    private void PaintCrowd(Canvas canvas, Rect place)
    {
        var dice = new Random(5);
        Color[] coats = [Color.Lerp(Kit.First, Kit.Second, 0.5f), Color.Lerp(Kit.First, Kit.Second, 0.72f),
            Color.Lerp(Kit.First, Kit.Second, 0.1f)];
        for (var row = 0; row * 19 < place.Height; row++)
            for (var x = row % 2 * 7f; x < place.Width; x += 14)
            {
                if (dice.NextSingle() < 0.12f) continue;
                var (top, coat) = (place.Y + row * 19, coats[dice.Next(coats.Length)]);
                canvas.Disc(new(x + 4, top), 4.2f, coat);
                canvas.Fill(new(x - 2, top + 5, 12, 10), coat, 4);
            }
    }
}
