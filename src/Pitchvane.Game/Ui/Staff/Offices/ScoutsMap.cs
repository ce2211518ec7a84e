using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Where a scout looks, and whom he is writing about: pins in a map, each with a face.</summary>
internal sealed class ScoutsMap : Layers
{
    private const int reportsShown = 7;
    private const float frame = 12, tagWide = 190, tagHigh = 50, gap = 6;

    private static readonly Vector2 drawn = new(960, 620);

    private static readonly Color wood = Color.Hex(0x5E3E26), sea = Color.Hex(0xBFD9DF), wave = Color.Hex(0xAECBD3),
        land = Color.Hex(0xEFE6CF), otherLand = Color.Hex(0xE6DBBF), border = Color.Hex(0xC4B694), there = Color.Hex(0xF3C13A),
        needle = Color.Hex(0xB5281E);

    private readonly Country home = MyClub!._countryID;
    private readonly UserPlayerSearchRequest? search;
    private readonly List<(Player Player, PlayerScoutReport Report)> reports;
    private readonly List<Tile> tags = [];
    private readonly Element? brief;

    public ScoutsMap(StaffType post)
    {
        search = TransferMarket.GetScoutSearch(post);
        reports = [.. TransferMarket.scoutReports.Where(x => x.staffRole == post && x.daysRemaining > 0).OrderBy(x => x.daysRemaining)
            .Select(x => (DataManager.GetPlayer(x.playerID)!, x)).Where(x => x.Item1 is not null).Take(reportsShown)];
        Add(new Scenery(PaintMap));
        Add(new Drawing(PaintPins));
        tags.AddRange(reports.Select(x => Tag(x.Player, x.Report)));
        Add(tags.Select(x => x.At(left: 0, top: 0)));
        if (search is null) return;
        Add(brief = new Column(gap: 8, padding: (12, 16), fill: Palette.Sheet)
        {
            SearchSentence.Of(search, Font.Text15),
            new Text(SearchSentence.SayDays(search), Font.Text14).Soft(),
        }.In(Theme.Paper).Corner(3).At(left: 2 * frame, right: 2 * frame, bottom: 2 * frame));
    }

    private bool IsSomewhere => search is { _country: not Country.Max };

    protected override void Arranged()
    {
        var free = new Rect(0, 0, Bounds.Width, brief?.Bounds.Y ?? Bounds.Height).Shrink(2 * frame);
        List<Rect> taken = [];
        for (var i = 0; i < tags.Count; i++)
        {
            var pin = PlaceOf(CountryOf(reports[i].Player));
            taken.Add(FindRoom(free, pin + new Vector2(16, -40), taken));
            tags[i].Offset = new(taken[i].X, taken[i].Y);
        }
    }

    /// <summary>As near as the others let it, above or below, and at last beside them.</summary>
    private static Rect FindRoom(Rect free, Vector2 wanted, List<Rect> taken)
    {
        var rows = (int)((free.Height + gap) / (tagHigh + gap));
        var columns = (int)(free.Width / (tagWide + gap));
        var places = Enumerable.Range(0, rows * columns).Select(x => new Rect(
            Math.Clamp(wanted.X + (x / rows - columns / 2) * (tagWide + gap), free.X, free.Right - tagWide),
            free.Y + x % rows * (tagHigh + gap), tagWide, tagHigh));
        var nearest = places.OrderBy(x => Vector2.Distance(new(x.X, x.Y), wanted)).ToList();
        return nearest.Find(x => !taken.Exists(x.Touches)) is { Width: > 0 } found ? found : nearest[0];
    }

    private static Tile Tag(Player player, PlayerScoutReport report) =>
        new Tile(() => Destinations.Go(new Way(Destination.Player, player)), gap: 8, padding: new Sides(Right: 10), tagWide, tagHigh)
        {
            PlayerInfoEntry.Face(player, tagHigh).Fill(Color.Hex(0xE4DCC9)).Clip(),
            new Column(grow: 1)
            {
                new Text(player.GetSurname(), Font.Bold15) { IsName = true },
                new Text(Texts.Get("ReportDue", report.daysRemaining), Font.Text12).Soft(),
            },
        }.Fill(Palette.Sheet).Corner(3).Clip().In(Theme.Paper);

    private static Country CountryOf(Player player) => player._currentClub?._countryID ?? player._countryID;

    private Vector2 PlaceOf(Country country) =>
        (EuropeMap.MiddleOf(country) - drawn / 2) * Size + new Vector2(Bounds.Width, Bounds.Height) / 2;

    /// <summary>The sea goes on where the lands end.</summary>
    private float Size => Math.Min(Bounds.Width / drawn.X, Bounds.Height / drawn.Y);

    private void PaintMap(Canvas canvas, Rect box)
    {
        canvas.Fill(box, wood, 3);
        canvas.Clip(box.Shrink(frame));
        canvas.Fill(box, sea);
        canvas.Move(box.Width / 2, box.Height / 2);
        canvas.Scale(Size);
        canvas.Move(-drawn.X / 2, -drawn.Y / 2);
        for (var y = 60; y < 620; y += 90) canvas.StrokeShape(Shape.Svg($"M-200 {y}q680 40 1360 0"), wave, 1.5f);
        foreach (var (name, lines) in EuropeMap.Lands.Select(x => (x.Name, x.Lines)))
        {
            var colour = name == EuropeMap.NameOf(home) ? Palette.ClubOnPaper
                : IsSomewhere && name == EuropeMap.NameOf(search!._country) ? there : name.Length % 3 == 0 ? otherLand : land;
            foreach (var line in lines)
            {
                var shape = Shape.Polygon(line);
                canvas.FillShape(shape, colour);
                canvas.StrokeShape(shape, border, 1);
            }
        }
    }

    private void PaintPins(Canvas canvas, Rect box)
    {
        if (IsSomewhere && search!._country != home)
        {
            var (from, to) = (PlaceOf(home), PlaceOf(search._country));
            var middle = (from + to) / 2 + new Vector2(0, 26);
            var way = FormattableString.Invariant($"M{from.X} {from.Y}Q{middle.X} {middle.Y} {to.X} {to.Y}");
            canvas.StrokeShape(Shape.Svg(way), Palette.ClubOnPaper, 3);
        }
        foreach (var at in reports.Select(x => PlaceOf(CountryOf(x.Player))))
        {
            canvas.Line(at.X, at.Y, at.X + 7, at.Y - 20, Color.Hex(0x5C665F), 2.5f);
            canvas.Disc(at + new Vector2(8, -23), 8, needle);
            canvas.Disc(at + new Vector2(6, -26), 3, Color.White);
        }
    }
}
