namespace Pitchvane.Game;

/// <summary>The head scout's notepad on an opponent, the two men to watch, and an envelope with what costs extra.</summary>
public sealed class OpponentScoutReportComponent : Row
{
    private const float sideWidth = 400;

    private static readonly Shape pen = Shape.Svg("M8 2h44v10H8zM0 7l8-5v10z");

    private readonly OpponentReport report;

    public OpponentScoutReportComponent(Club opponent) : base(gap: 16, align: Align.Stretch)
    {
        report = new OpponentReport(opponent);
        if (Ui.IsUpright) Flow = Flow.Column;
        Show();
    }

    private void Show()
    {
        var side = new Column(gap: 16, width: Ui.IsUpright ? Length.Auto : sideWidth)
        {
            Scout(), new Row(gap: 14, justify: Justify.Centre) { Stars() }, new ScoutsEnvelope(report, Purchase).Grow(),
        };
        Replace([Notepad().Grow(), side]);
    }

    private void Purchase()
    {
        if (report.Purchase()) Show();
    }

    /// <summary>Where the pitch is large enough, what he has found out stands beside the men it is about.</summary>
    private Column Notepad()
    {
        var (pitch, notes) = (new ScoutsPitch(report), ScoutsNotes.Of(report, Theme.Paper).ToList());
        var isOnPitch = !Ui.IsUpright && Ui.Size.X >= 1400 && pitch.Write(notes);
        return new Column(gap: 12, padding: new Sides(20, 32, 20, 14), fill: Color.Hex(0xFFFDF7))
        {
            new Drawing(PaintSpiral).At(0, 0, 0).Height(28),
            new Row(gap: 12)
            {
                new Text(Utils.GetFormationString(report.Formation), Font.Head34),
                new Text(Utils.GetMentalityString(report.Mentality), Font.Head34).Soft(), new Spacer(),
                isOnPitch
                    ? new Row(gap: 16) { Pen("UI_HurtsUs", Color.Hex(0xC22A1F)), Pen("UI_HurtsThem", Color.Hex(0x1A7F42)) }
                    : LastMatch(),
            },
            pitch.Least(height: Ui.IsUpright ? 590 : 330).Grow(),
            isOnPitch
                ? new Row(justify: Justify.Centre, height: 40) { LastMatch() }
                : new Grid([.. Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 3 : 6)], gap: 12) { notes },
        };
    }

    private static Row Pen(Phrase words, Color colour) => new(gap: 8)
    {
        new Drawing((canvas, _) =>
        {
            canvas.FillShape(pen, colour);
            canvas.Fill(new(52, 1, 20, 12), Palette.Ink, 2);
        }).Size(72, 14),
        new Label(words, Font.Text14).Soft(),
    };

    private Row? LastMatch()
    {
        if (report.LastMatch is not { } last) return null;
        return new Row(gap: 10)
        {
            new Label("UI_LastMatch").Soft(),
            Ui.IsUpright ? null : new Text(last._homeTeam?._clubName ?? "", Font.Bold15), new ClubBadge(last._homeTeam, 24),
            new ScoreText(last, Font.Head22),
            new ClubBadge(last._awayTeam, 24), Ui.IsUpright ? null : new Text(last._awayTeam?._clubName ?? "", Font.Bold15),
        };
    }

    /// <summary>Without a scout it is what the papers say.</summary>
    private Element Scout()
    {
        if (OpponentReport.Scout is not { } scout) return new Card { new Text(report.Summary, Font.Text15, lines: 0) };
        var face = new Portrait(132);
        face.Avatar.SetFromStaff(scout);
        return new Row(gap: 22, align: Align.End)
        {
            face.With(x => x.Shrink = 0),
            new Bubble(BubbleTip.Left, gap: 4)
            {
                new Text(Utils.NameWithTitle(scout._name, Utils.GetRoleString(scout.GetStaffRole(true))), Font.Text14, lines: 2).Soft(),
                new Text(report.Summary, Font.Text15, lines: 0),
            }.Grow(),
        };
    }

    /// <summary>Photographs on tape; whom we don't know yet has none.</summary>
    private IEnumerable<Element> Stars()
    {
        var stars = report.Stars;
        for (var i = 0; i < 2; i++)
            if (report.Score < 2 || i < stars.Count)
                yield return Photograph(i < stars.Count ? stars[i] : null).With(x => x.Turn = i == 0 ? -1.5f : 1.3f);
    }

    private Tile Photograph(Player? player)
    {
        var ground = Utils.HexToColor(report.Opponent._color1);
        var height = Ui.IsLow ? 104 : 138;
        return new Tile(player is null ? null : () => Destinations.Go(new Way(Destination.Player, player)), width: 184)
        {
            new Column(gap: 8, padding: 10, grow: 1)
            {
                new Layers(height: height, fill: player is null ? Palette.InkFaint : ground)
                {
                    new Text(player is null ? "?" : player._shirtNumber > 0 ? $"{player._shirtNumber}" : "", Font.Head66,
                        Palette.TextOn(ground).Fade(0.35f), player is null ? TextAlign.Centre : TextAlign.Right)
                            .Padding(new Sides(Right: 8)),
                    player is null ? null : PlayerInfoEntry.Face(player, height - 8).At(left: 6, bottom: 0),
                }.Clip(),
                player is null ? new Row(height: 24) : new Row(gap: 5, height: 24)
                {
                    new Text(player.GetSurname(), Font.Head20) { IsName = true, Grow = 1 },
                    PlayerInfoEntry.PositionPlate(player._position), new RatingColour((int)player._overall, width: 28),
                },
            },
            new Element().Fill(Color.Hex(0xE9D9A8)).Size(62, 20).Centred(Length.Part(0.5f), 0),
        }.Fill(Color.White).Frame(Palette.Rule);
    }

    private static void PaintSpiral(Canvas canvas, Rect box)
    {
        for (var x = 28f; x < box.Width - 16; x += 42)
        {
            canvas.Disc(new(x, 16), 5, Palette.Ink);
            canvas.Line(x, 14, x, 0, Color.Hex(0x8C9690), 4);
        }
    }
}
