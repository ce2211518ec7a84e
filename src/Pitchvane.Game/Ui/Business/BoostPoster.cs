using static Pitchvane.Game.StoreManager.PurchaseID;

namespace Pitchvane.Game;

/// <summary>What coins can do today, as a poster on the wall of the ground, with people of the club whom it is about.</summary>
internal sealed class BoostPoster : Column
{
    private const float drawnWide = 436, drawnHigh = 596, footHeight = 190, lowFoot = 150, closeUp = 1.15f, besides = 0.84f;

    private static readonly Color sheet = Color.Hex(0xFBF8F0);

    private static readonly (Color Ground, Color Beam)[] papers =
    [
        (Color.Hex(0x2E6C9B), Color.Hex(0x3A7BAC)), (Color.Hex(0x1D6B49), Color.Hex(0x267A55)), (Color.Hex(0xC25204), Color.Hex(0xD4640F)),
        (Color.Hex(0x6B3A6E), Color.Hex(0x7C4880)), (Color.Hex(0x8E1B2E), Color.Hex(0xA02A3E)), (Color.Hex(0x2F3E57), Color.Hex(0x3D4F6E)),
    ];

    private static readonly float[] turns = [-0.6f, 0.5f, -0.4f];

    private readonly float width, height;

    /// <param name="place">Among the others on the wall.</param>
    public BoostPoster(StoreManager.PurchaseID boost, int place, Club club, float width, float height) : base(width: width, height: height)
    {
        (this.width, this.height, Background, Turn) = (width, height, sheet, turns[place % turns.Length]);
        var data = StoreManager.GetPurchaseData(boost);
        var (ground, beam) = papers[place % papers.Length];
        var people = PeopleOn(boost, club).ToList();
        var isLow = height < 560;
        Add(new Layers(grow: 1)
        {
            new Drawing((canvas, box) =>
            {
                canvas.Fill(box, ground);
                Sunburst.Paint(canvas, box, beam);
            }),
            people.Skip(1).Select((x, i) => Figure(x, i == 0 ? 0.22f : 0.79f, besides, i == 0 ? 8 : -8)),
            people.Take(1).Select(x => Figure(x, 0.5f, closeUp, 0)),
            new Scenery((canvas, box) => PaintProp(canvas, box, boost)),
            new Text(data._name, isLow ? Font.Head34 : new Font(Face.Condensed, 56, 54, Capitals: true), Color.White, lines: 2)
                .At(left: 22, top: 16, right: 16),
        }.Clip());
        Add(new Column(gap: 8, padding: (14, 22), height: isLow ? lowFoot : footHeight)
        {
            new Text(data._description, isLow ? Font.Text14 : Font.Text17, lines: 3), new Spacer(),
            new Row(gap: 12)
            {
                new Icon("coins", 28, Palette.Warn), new Text(Locale.Number(data._basePrice), isLow ? Font.Head28 : Font.Head66).Grow(),
                new Button("UI_More", () => PurchasePopup.Show(boost), ButtonStyle.Main),
            },
        });
    }

    private float SceneHeight => height - (height < 560 ? lowFoot : footHeight);

    /// <summary>Who profits from it comes first, and stands in the middle.</summary>
    private static IEnumerable<Person> PeopleOn(StoreManager.PurchaseID boost, Club club)
    {
        var players = club._squadController._allPlayers;
        return boost switch
        {
            SquadRehabilitation => players.OrderByDescending(x => x.IsInjured()).ThenByDescending(x => x._overall).Take(1)
                .Select(x => Person.Of(x) with { Outfit = Outfit.Patient }),
            TicketSalesBoost => [Person.OfFans(club), .. players.OrderBy(x => x._overall).Take(2).Select((x, i) =>
                Person.Of(x) with { Outfit = Outfit.OfFan(club, i) })],
            ManagerAwayTrip => club.GetStaffMember(StaffType.Manager) is { } manager ? [Person.Of(manager)] : [],
            ClubRepBoost => new[] { StaffType.CommercialManager, StaffType.HeadScout, StaffType.Manager }.Select(club.GetStaffMember)
                .OfType<Staff>().Where(Staff.IsReal).Select(Person.Of),
            _ => players.OrderByDescending(x => x._overall).Take(3).Select(x => Person.Of(x) with { Outfit = Outfit.Of(club) }),
        };
    }

    private StillFigure Figure(Person who, float middle, float size, float turn)
    {
        var unit = size * Math.Min(width / drawnWide, SceneHeight / drawnHigh);
        var hair = SceneHeight * (size > 1 ? 0.32f : 0.4f);
        var pose = Gestures.Asks with { Turn = turn, Head = new(turn, Tilt: size > 1 ? -3 : 3, Brow: 3, Talk: 0.7f) };
        return new StillFigure(who with { Mood = Mood.Content }, size > 1 ? Gestures.Folds with { Head = pose.Head } : pose, unit)
            .Stand(width * middle, hair, (SceneHeight - hair) / unit + BodyShape.Hair);
    }

    /// <summary>In front of them: a barrel with ice, a ticket for two, or the luggage.</summary>
    private static void PaintProp(Canvas canvas, Rect box, StoreManager.PurchaseID boost)
    {
        canvas.Move(0, box.Height);
        canvas.Scale(box.Width / drawnWide);
        canvas.Move(0, -512);
        if (boost == SquadRehabilitation) PaintBarrel(canvas);
        else if (boost == TicketSalesBoost) PaintTicket(canvas);
        else foreach (var (x, ground, shade) in new[] { (24f, 0x8E1B2E, 0x5C1622), (300, 0x2B4A3D, 0x1C332E) })
        {
            canvas.StrokeShape(Shape.Svg($"M{x + 34:0} 408v-14q0-8 8-8h28q8 0 8 8v14"), Color.Hex(0x3A2A1C), 8);
            canvas.Fill(new(x, 410, 112, 120), Color.Hex(ground), 8);
            canvas.Fill(new(x + 88, 410, 24, 120), Color.Hex(shade), 6);
            canvas.Fill(new(x + 14, 410, 10, 120), Color.Hex(0xE2B23A));
            canvas.Fill(new(x + 84, 410, 10, 120), Color.Hex(0xB98C2C));
        }
    }

    private static void PaintBarrel(Canvas canvas)
    {
        canvas.FillShape(Shape.Svg("M46 420q172-60 344 0q-172 60-344 0z"), Color.Hex(0x8FC3DC));
        foreach (var (x, y, size, turn) in (ReadOnlySpan<(float, float, float, float)>)
            [(96, 418, 1, 10), (150, 430, 0.9f, 50), (300, 428, 1.1f, -20), (352, 414, 0.8f, 30), (214, 436, 1.15f, 5)])
        {
            canvas.Save();
            canvas.Move(x, y);
            canvas.Turn(turn, 0, 0);
            canvas.Scale(size);
            canvas.FillShape(Shape.Svg("M-20-14L4-22 22-10 18 14-6 20-22 8z"), Color.Hex(0xE9F4F8));
            canvas.FillShape(Shape.Svg("M4-22L22-10 18 14 0 0z"), Color.Hex(0xBFDDE8));
            canvas.Restore();
        }
        canvas.FillShape(Shape.Svg("M46 420q172 60 344 0l-24 140H70z"), Color.Hex(0xA8703F));
        canvas.FillShape(Shape.Svg("M300 442q50-8 90-22l-24 140h-80z"), Color.Black.Fade(0.14f));
        canvas.FillShape(Shape.Svg("M52 462q166 58 332 0l-4 20q-162 56-324 0z"), Color.Hex(0x5C665F));
        canvas.FillShape(Shape.Svg("M46 420q172 60 344 0l-2 12q-170 58-340 0z"), Color.Hex(0xC99160));
    }

    private static void PaintTicket(Canvas canvas)
    {
        canvas.Move(218, 420);
        canvas.Turn(-5, 0, 0);
        canvas.FillShape(Shape.Svg("M-190-52H190V-18a18 18 0 000 36V62H-190V18a18 18 0 000-36z"), sheet);
        canvas.FillShape(Shape.Svg("M84-52H190V-18a18 18 0 000 36V62H84z"), Color.Hex(0xEFE6CF));
        canvas.Write(TextBlock.Fit([new(MyClub?._clubName ?? "")], Font.Head34, 240, 1), new(-166, -34, 240, 40), Palette.Ink);
        canvas.Write("2", new(84, -30, 106, 70), new Font(Face.Condensed, 66, 70), Palette.Club1, TextAlign.Centre);
    }
}
