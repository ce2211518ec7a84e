using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Where the season's money runs: into the purse from the left, out of it to the right, each stream as wide as its sum. Whoever
/// presses its name sees how it comes about.
/// </summary>
internal sealed class MoneyStreams : Layers
{
    private const int most = 7;
    private const float top = 96, foot = 14, nameWidth = 172, purseWidth = 196, least = 3, slot = 46, besideName = 14;

    private static readonly Color table = Color.Hex(0xEDE4CF),
        leather = Color.Hex(0x9A6437), flap = Color.Hex(0x7A4B28), seam = Color.Hex(0xD9A871);
    private static readonly Color[] inks = [Color.Hex(0x2F8A57), Color.Hex(0x277A4B)], outs = [Color.Hex(0xC4553A), Color.Hex(0xAE4830)];

    private readonly float width, height, scale;
    private readonly List<Stream> streams = [];

    public MoneyStreams(Club club, float width, float height) : base(height: height, fill: table)
    {
        (this.width, this.height) = (width, height);
        var money = club._financeController;
        var (income, costs) = (Largest(LedgerEntry.Income(money)), Largest(LedgerEntry.Costs(money)));
        var (came, went) = (income.Sum(x => (long)x.Amounts.Season), costs.Sum(x => (long)x.Amounts.Season));
        scale = PurseHeight * 0.86f / Math.Max(1, Math.Max(came, went));
        Spread(income, nameWidth, isIncome: true);
        Spread(costs, width - nameWidth, isIncome: false);
        Add(new Drawing(PaintStreams));
        Add(streams.Select(Name));
        Add(Purse(club).At(left: (width - purseWidth) / 2, top: PurseTop).Size(purseWidth, PurseHeight));
        Add(new Column(padding: (16, 24))
        {
            new Text(came == went ? Money(0) : Sums.Signed(came - went), Font.Head34.AsWritten, Sums.Warning(came - went)),
            new Label("UI_ThisSeasonsNet").Soft(),
        }.At(0, 0));
    }

    private float PurseHeight => (height - top - foot) * 0.78f;

    private float PurseTop => top + (height - top - foot - PurseHeight) / 2;

    /// <summary>The rest runs together.</summary>
    private static List<LedgerEntry> Largest(IEnumerable<LedgerEntry> lines)
    {
        var sorted = lines.Where(x => x.Amounts.Season > 0).OrderByDescending(x => x.Amounts.Season).ToList();
        if (sorted.Count <= most) return sorted;
        var rest = sorted.Skip(most - 1).Sum(x => x.Amounts.Season);
        return [.. sorted.Take(most - 1), new("UI_TheRest", new LedgerAmounts { Season = rest }, Destination.Ledger)];
    }

    /// <summary>Side by side at the purse, with room for their names at the other end.</summary>
    private void Spread(List<LedgerEntry> lines, float outside, bool isIncome)
    {
        var room = height - top - foot;
        var slots = lines.ConvertAll(x => Math.Max(slot, x.Amounts.Season * scale));
        var gap = lines.Count < 2 ? 0 : Math.Max(0, room - slots.Sum()) / (lines.Count - 1);
        var squeeze = Math.Min(1, room / Math.Max(1, slots.Sum()));
        var inside = PurseTop + (PurseHeight - lines.Sum(x => Math.Max(least, x.Amounts.Season * scale))) / 2;
        var y = top;
        for (var i = 0; i < lines.Count; i++)
        {
            var (wide, place) = (Math.Max(least, lines[i].Amounts.Season * scale), slots[i] * squeeze);
            streams.Add(new(lines[i], isIncome, outside, y + (place - wide) / 2, inside, wide, (isIncome ? inks : outs)[i % 2]));
            y += place + gap;
            inside += wide;
        }
    }

    private static Tile Name(Stream stream)
    {
        var (line, align) = (stream.Line, stream.IsIncome ? TextAlign.Right : TextAlign.Left);
        var isLarge = stream.Wide > 60;
        return new Tile(() => Destinations.Go(new Way(line.Room == Destination.Nowhere ? Destination.Ledger : line.Room)))
        {
            new Column(grow: 1)
            {
                new Label(line.Name, Font.Bold15, align: align),
                new Text(Money(line.Amounts.Season), isLarge ? Font.Head28.AsWritten : Font.Head20.AsWritten, align: align),
            },
        }.At(left: stream.IsIncome ? 8 : stream.Outside + besideName, top: stream.Y + stream.Wide / 2 - slot / 2)
            .Width(nameWidth - besideName - 8);
    }

    private void PaintStreams(Canvas canvas, Rect box)
    {
        var (left, right) = ((width - purseWidth) / 2 + 6, (width + purseWidth) / 2 - 6);
        foreach (var x in streams)
        {
            var (from, to, wide) = (x.Outside, x.IsIncome ? left : right, x.Wide);
            var middle = (from + to) / 2;
            canvas.FillShape(Curve($"""
                M{from} {x.Y}C{middle} {x.Y} {middle} {x.Inside} {to} {x.Inside}
                V{x.Inside + wide}C{middle} {x.Inside + wide} {middle} {x.Y + wide} {from} {x.Y + wide}z
                """), x.Color);
        }
    }

    private static Layers Purse(Club club)
    {
        var money = club._financeController;
        var week = money.GetLastWeekNet();
        var forecast = money.GetForecast().ClosingBalance;
        return new Layers
        {
            new Drawing(PaintPurse),
            new Drawing((canvas, box) => ClubBadge.DrawOnCloth(canvas, Rect.Around(new(box.Width / 2, box.Height * 0.19f), 84, 84), club)),
            new Column(gap: 2, align: Align.Centre, justify: Justify.End, padding: new Sides(12, 0, 12, 28))
            {
                new Label(Game.Purse.NameOf(Pocket.Bank)), new Text(Money(money._balance), Font.Head34.AsWritten) { IsName = true },
                new Text(Texts.Get(week switch { < 0 => "UI_DownOnLastWeek", > 0 => "UI_UpOnLastWeek", _ => "UI_SameAsLastWeek" },
                    Money(Math.Abs(week))), Font.Text14, align: TextAlign.Centre, lines: 2),
                new Element().Size(120, 2).Fill(seam).Margin((12, 0)),
                new Label("UI_IfNothingChanges", Font.Text14), new Text(Money(forecast), Font.Head28.AsWritten),
                new Text(Locale.Date(DateManager.GetEndOfSeasonDate()), Font.Text14),
            },
        }.In(Theme.On(leather));
    }

    private static void PaintPurse(Canvas canvas, Rect box)
    {
        canvas.Fill(box with { X = 6, Y = 8 }, Palette.Ink.Fade(0.16f), 18);
        canvas.Fill(box, leather, 18);
        canvas.Save();
        canvas.Clip(box, 18);
        var edge = box.Height * 0.22f;
        canvas.FillShape(Curve($"M0 0H{box.Width}V{edge}Q{box.Width / 2} {box.Height * 0.36f} 0 {edge}z"), flap);
        canvas.Restore();
        var inside = box.Shrink(10);
        canvas.Dash(Shape.Polygon(new Vector2(inside.X, inside.Y), new(inside.Right, inside.Y), new(inside.Right, inside.Bottom),
            new(inside.X, inside.Bottom)), seam, 2, 8, 6);
    }

    private static Shape Curve(FormattableString path) => Shape.Svg(FormattableString.Invariant(path));

    /// <param name="Outside">Where it begins or ends, at the height Y; at the purse it is at the height Inside.</param>
    private readonly record struct Stream(LedgerEntry Line, bool IsIncome, float Outside, float Y, float Inside, float Wide, Color Color);
}
