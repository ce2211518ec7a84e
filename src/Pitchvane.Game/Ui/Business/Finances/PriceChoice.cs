using System.Numerics;

namespace Pitchvane.Game;

/// <summary>One of the prices that a ticket may have, and what it would bring against today's.</summary>
internal sealed class PriceChoice : Tile
{
    private const float notch = 6, widestBar = 56;

    private readonly TicketForecast forecast;
    private readonly int gain;
    private readonly (int Loss, int Gain) range;
    private readonly bool isToday;

    /// <param name="range">The most that any price would lose and gain.</param>
    public PriceChoice(TicketForecast forecast, TicketForecast today, (int Loss, int Gain) range, Person fan, Action picked) : base(picked)
    {
        (this.forecast, this.range, isToday) = (forecast, range, forecast == today);
        gain = forecast.Takings - today.Takings;
        (Align, Grow, Basis) = (Align.Stretch, 1, 0);
        (Flow, Padding) = Ui.IsUpright ? (Flow.Row, (2, 12)) : (Flow.Column, (12, 0));
        Add(Arrange(new Drawing(PaintTicket),
            Ui.IsUpright ? new Text(Sums.Signed(gain), Font.Head20, ColourOf(gain), TextAlign.Right) : new Drawing(PaintGain),
            new Text(Locale.Number(forecast.Crowd), Font.Head20, align: Ui.IsUpright ? TextAlign.Right : TextAlign.Centre),
            new Row(gap: 6, justify: Ui.IsUpright ? Justify.End : Justify.Centre)
            {
                Face(fan with { Mood = MoodAt(forecast, today) }), forecast.Trust < 0
                    ? new Text($"−{MathF.Round(-forecast.Trust)}", Font.Head20, Palette.Bad).With(x => x.Shrink = 0)
                    : null,
            }));
    }

    /// <summary>How his fans take it.</summary>
    public static Mood MoodAt(TicketForecast forecast, TicketForecast today) =>
        forecast.Trust < 0 ? Mood.Angry
        : forecast.Step > today.Step ? Mood.Worried
        : forecast.Step < today.Step ? Mood.Content
        : Mood.Neutral;

    /// <summary>The same places for every price and for what stands beside them: below each other, in an upright window in a row.</summary>
    public static Element[] Arrange(Element ticket, Element takings, Element crowd, Element trust)
    {
        if (Ui.IsUpright) return [ticket.Size(96, 40), takings.Grow(), crowd.Width(110), trust.Width(110)];
        return [ticket.Height(56), takings.Grow(), crowd.Height(28), trust.Height(40)];
    }

    public static Color? ColourOf(int change) => change > 0 ? Palette.Good : change < 0 ? Palette.Bad : null;

    /// <summary>So near that it can be read.</summary>
    private static Layers Face(Person person)
    {
        var face = new Portrait(56);
        face.Avatar.Show(person);
        return new Layers(width: 40, height: 40, fill: HomeCards.FaceGround) { face.At(left: -8, top: 0) }.Corner(4).Clip();
    }

    /// <summary>The price that is chosen has been taken out of the row.</summary>
    private void PaintTicket(Canvas canvas, Rect box)
    {
        var sheet = Rect.Around(box.Centre, Math.Min(box.Width - 8, 96), box.Height - 4);
        if (Selected)
        {
            canvas.Dash(Shape.Polygon(new(sheet.X, sheet.Y), new(sheet.Right, sheet.Y), new(sheet.Right, sheet.Bottom),
                new(sheet.X, sheet.Bottom)), Colours.Soft, 1.5f, 5, 5);
        }
        else
        {
            canvas.Fill(sheet, Color.White, 4);
            canvas.Frame(sheet, Colours.Rule, 1.5f, 4);
            foreach (var x in (float[])[sheet.X, sheet.Right]) canvas.Disc(new Vector2(x, sheet.Centre.Y), notch, Colours.Ground);
        }
        var words = isToday && !Ui.IsUpright ? Texts.Get("UI_Today") : "";
        canvas.Write(Money(forecast.Price), sheet with { Height = sheet.Height - (words.Length > 0 ? 14 : 0) }, Font.Head28.AsWritten,
            Selected ? Colours.Soft : Colours.Text, TextAlign.Centre);
        canvas.Write(words, sheet with { Y = sheet.Bottom - 20, Height = 16 }, Font.Text12, Colours.Soft, TextAlign.Centre);
    }

    /// <summary>A bar on the line that all prices share.</summary>
    private void PaintGain(Canvas canvas, Rect box)
    {
        const float words = 24;
        var scale = Math.Max(0, box.Height - 2 * words) / Math.Max(1f, range.Gain + range.Loss);
        var (line, tall) = (words + range.Gain * scale, Math.Abs(gain) * scale);
        var bar = new Rect((box.Width - widestBar) / 2, gain > 0 ? line - tall : line, widestBar, tall);
        if (ColourOf(gain) is { } colour) canvas.Fill(bar, colour);
        canvas.Fill(new(0, line - 1, box.Width, 2), Colours.Text);
        canvas.Write(Sums.Signed(gain), new(0, gain < 0 ? bar.Bottom + 2 : bar.Y - words, box.Width, words - 2), Font.Head17,
            ColourOf(gain) ?? Colours.Text, TextAlign.Centre);
    }
}
