using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The club as a patient: what hurts at his left, what wants watching at his right, and a line from each to where it is.</summary>
public sealed class HintsAndTipsPanel : BasePanel
{
    private const float leastScanner = 330, widestScanner = 500;

    private static readonly PhraseFamily<HintType> names = new("UI_Health{0}", Enum.GetValues<HintType>().Except([HintType.Max]));

    private static readonly Color wall = Color.Hex(0xE9EDE3), hurt = Color.Hex(0xB5281E), watch = Color.Hex(0xF0B429),
        well = Color.Hex(0x3DB367);

    /// <summary>What he shows where it is to be watched, and where something can be done about it.</summary>
    private static readonly Dictionary<HintType, (IconName Icon, Destination Cure)> signs = new()
    {
        [HintType.ManagerRating] = ("manager", Destination.StaffRoom),
        [HintType.ManagerMorale] = ("morale-okay", Destination.StaffRoom),
        [HintType.StaffRating] = ("offices", Destination.StaffRoom),
        [HintType.SquadRating] = ("kit", Destination.TransferMarket),
        [HintType.SquadMorale] = ("heart", Destination.Squad),
        [HintType.SquadFitness] = ("fitness", Destination.Diary),
        [HintType.Injuries] = ("injured", Destination.Stadium),
        [HintType.AverageAge] = ("age", Destination.Academy),
        [HintType.Playstyle] = ("boot", Destination.Squad),
        [HintType.Atrractiveness] = ("club", Destination.Boosts),
        [HintType.ProfitLoss] = ("money", Destination.Finances),
        [HintType.SquadDynamic] = ("captain", Destination.Squad),
        [HintType.YourRating] = ("face", Destination.You),
        [HintType.PlayerSharpness] = ("growth-to-come", Destination.Diary),
        [HintType.SquadDepth] = ("first-team", Destination.TransferMarket),
        [HintType.TacticalEffectiveness] = ("tactics", Destination.Diary),
    };

    private readonly List<(Element Note, int Row, HintType Type, Health Health)> notes = [];
    private TitleBand band = null!;
    private Column left = null!, right = null!;
    private Scanner scanner = null!;

    protected override Element Layout()
    {
        band = new TitleBand("UI_ClubHealth", GoToLastPanel);
        left = new Column(gap: 12);
        right = new Column(justify: Justify.Between, grow: 1);
        scanner = new Scanner();
        if (Ui.IsUpright)
            return new Column(fill: wall) { band, new ScrollArea(gap: 16, padding: 16) { scanner.Height(560), left, right } };
        var lines = new Drawing(PaintLines);
        var room = new Row(gap: 32, padding: (0, 24), align: Align.Stretch, grow: 1)
        {
            Side(left), scanner.Width(Math.Clamp((Ui.Size.Y - TitleBand.Tall) * 0.6f, leastScanner, widestScanner)), Side(right),
        };
        return new Column(fill: wall) { band, new Layers(grow: 1) { room, lines } };

        Element Side(Element notes)
        {
            var side = new ScrollArea(padding: (Ui.IsLow ? 12 : 20, 0)) { notes }.With(x => (x.Grow, x.Basis) = (1, 0));
            side.Moved += lines.Repaint; // they reach beyond what moves
            return side;
        }
    }

    protected override void Fill()
    {
        List<(HintType Type, Health Health)> rows = [.. ClubHealth.GetRows().Select(x => (x, ClubHealth.GetHealth(x)))];
        var poor = rows.Count(x => x.Health == Health.Poor);
        band.Note.Value = MyClub is null ? Texts.Get("UI_WithoutClub")
            : Texts.Get("UI_HealthInShort", poor, rows.Count(x => x.Health == Health.Okay), rows.Count(x => x.Health == Health.Good));
        scanner.Show(MyClub?._squadController._allPlayers.MaxBy(x => x._overall), [.. rows.Index().Where(x => x.Item.Health == Health.Poor)
            .Select(x => x.Index)]);
        notes.Clear();
        var number = 0;
        foreach (var (row, (type, health)) in rows.Index()
            .OrderBy(x => (x.Item.Health, Scanner.OrderOf(x.Index, isFromLeft: x.Item.Health == Health.Poor))))
            notes.Add((Note(type, health, isBrief: poor > 3 || Ui.IsLow, ++number), row, type, health));
        Column well = new() { new Label("UI_HealthWell", Font.Head22, Palette.Good), NotesOf(Health.Good) };
        var isLeftShorter = poor < rows.Count(x => x.Health == Health.Okay);
        left.Replace([Physio(), .. NotesOf(Health.Poor), isLeftShorter ? well.Margin(new Sides(Top: 12)) : null]);
        right.Replace([.. NotesOf(Health.Okay), isLeftShorter ? null : well]);

        IEnumerable<Element> NotesOf(Health health) => notes.Where(x => x.Health == health).Select(x => x.Note);
    }

    /// <summary>He says where to begin.</summary>
    private SpeakingBust? Physio()
    {
        if (MyClub?.GetStaffMember(StaffType.Physiotherapist) is not { } physio) return null;
        var worst = notes.FirstOrDefault(x => x.Health == Health.Poor);
        var words = worst.Note is null ? Texts.Get("UI_HealthNothing") : Texts.Get("UI_HealthFirst", $"{names[worst.Type]}");
        var size = Ui.IsLow ? 64 : 84;
        return new(physio, new Text(words, Ui.IsLow ? Font.Text17 : Font.Text20, lines: 0), size) { Height = size + 8 };
    }

    private static Tile Note(HintType type, Health health, bool isBrief, int number)
    {
        var words = ClubHealth.GetHealthText(type, health);
        var name = new Label(names[type], health == Health.Good ? Font.Head20 : isBrief ? Font.Head22 : Font.Head28);
        return health switch
        {
            Health.Poor => new Tile(Go)
            {
                new Column(grow: 1, fill: Palette.Sheet)
                {
                    new Row(gap: 12, padding: (isBrief ? 4 : 12, 16), fill: hurt)
                    {
                        new Text($"{number}", isBrief ? Font.Head22 : Font.Head28), name.Grow(), new Icon("chevron-right", 18),
                    }.In(Theme.On(hurt)),
                    new Text(words, isBrief || Ui.IsLow ? Font.Text15 : Font.Text17, lines: 0).Padding((isBrief ? 6 : 12, 16)),
                }.Corner(4).Clip(),
            },
            Health.Okay => new Tile(Go)
            {
                new Column(grow: 1, padding: new Sides(Bottom: Ui.IsLow ? 6 : 14))
                {
                    new Row { name.With(x => x.Color = Palette.Legible(Palette.Warn, wall)).Grow(), new Icon("chevron-right", 18) },
                    new Text(words, Ui.IsLow ? Font.Text14 : Font.Text15, lines: 0), new Line().At(left: 0, right: 0, bottom: 4),
                },
            },
            _ => new Tile(Go, gap: 10, padding: (3, 0))
            {
                new Icon("check", 18, Palette.Good), name.With(x => x.Color = Palette.Good),
                new Text(words, Font.Text14, lines: 0).Soft().Grow(),
            },
        };

        void Go() => Destinations.Go(new Way(signs[type].Cure));
    }

    /// <summary>From each note to its light; what is well has a light only.</summary>
    private void PaintLines(Canvas canvas, Rect box)
    {
        var page = scanner.Parent!.InWindow;
        var (glass, corner) = (scanner.InWindow, new Vector2(page.X, page.Y));
        foreach (var (i, (note, row, type, health)) in notes.Index().Reverse())
        {
            var light = new Vector2(glass.X, glass.Y) - corner + scanner.PlaceOf(row);
            var (color, size) = health switch { Health.Poor => (hurt, 15f), Health.Okay => (watch, 14), _ => (well, 6) };
            var side = note.InWindow;
            var middle = side.Y - corner.Y + (health == Health.Poor ? 20 : 14);
            if (health != Health.Good && middle > 0 && middle < box.Height)
            {
                var (from, edge) = health == Health.Poor ? (side.Right, glass.X + 16) : (side.X - 8, glass.Right - 16);
                var line = Shape.Polyline(new Vector2(from - corner.X, middle), new(edge - corner.X, middle), light);
                if (health == Health.Poor) canvas.StrokeShape(line, Color.White, 6);
                canvas.StrokeShape(line, color, health == Health.Poor ? 4 : 2);
            }
            canvas.Disc(light, size + 2.5f, health == Health.Okay ? Palette.Ink : Color.White);
            canvas.Disc(light, size, color);
            if (health == Health.Poor) canvas.Write($"{i + 1}", Rect.Around(light, 30, 24), Font.Head20, Color.White, TextAlign.Centre);
            else if (health == Health.Okay) canvas.Draw(Picture.Icon(signs[type].Icon), Rect.Around(light, 18, 18), Palette.Ink);
        }
    }
}
