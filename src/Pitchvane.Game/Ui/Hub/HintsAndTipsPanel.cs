namespace Pitchvane.Game;

/// <summary>The club as a patient: thirteen lights on his body, and what to do about each.</summary>
public sealed class HintsAndTipsPanel : BasePanel
{
    private static readonly PhraseFamily<HintType> names = new("UI_Health{0}", Enum.GetValues<HintType>().Except([HintType.Max]));

    private static readonly Color[] lights = [Color.Bytes(255, 0, 0), Color.Bytes(255, 216, 0), Color.Bytes(80, 185, 72)];

    /// <summary>Where a row's light is on the body, in parts of its box.</summary>
    private static readonly (float X, float Y)[] places =
    [
        (0.55f, 0.04f), (0.43f, 0.13f), (0.76f, 0.54f), (0.68f, 0.26f), (0.58f, 0.34f), (0.42f, 0.34f), (0.42f, 0.76f), (0.4f, 0.58f),
        (0.6f, 0.95f), (0.56f, 0.26f),
        (0.62f, 0.6f), (0.3f, 0.28f), (0.45f, 0.04f),
    ];

    /// <summary>The body fills the page between its band and edges; its box grows with it, so that the lights stay on it.</summary>
    private const float aroundBody = 156, bodyShape = 0.444f;

    private static readonly int[] leftRows = [12, 1, 11, 5, 7, 6], rightRows = [0, 9, 3, 4, 2, 10, 8];

    private Page page = null!;
    private Column left = null!, right = null!;
    private Element body = null!;

    protected override Element Layout()
    {
        left = new Column(gap: 8, grow: 1);
        right = new Column(gap: 8, grow: 1);
        body = new Layers(width: (Ui.Size.Y - aroundBody) * bodyShape);
        return page = new Page("UI_ClubHealth", GoToLastPanel)
        {
            Ui.IsUpright ? new Card(padding: 24, gap: 16) { left, right } : new Card(padding: 24, grow: 1)
            {
                new Row(gap: 20, align: Align.Stretch, grow: 1) { left.With(x => x.Basis = 0), body, right.With(x => x.Basis = 0) },
            },
        };
    }

    protected override void Fill()
    {
        List<(HintType Type, Health Health)> rows = [.. ClubHealth.GetRows().Select(x => (x, ClubHealth.GetHealth(x)))];
        page.Band.Note.Value = MyClub is null ? Texts.Get("UI_WithoutClub")
            : Texts.Get("UI_HealthInShort", Count(Health.Poor), Count(Health.Okay), Count(Health.Good));
        left.Replace(leftRows.Select(x => Tip(rows[x])));
        right.Replace(rightRows.Select(x => Tip(rows[x])));
        var player = new StandingFigure { Units = 985, Top = 10 };
        if (MyClub?._squadController._allPlayers.MaxBy(x => x._overall) is { } star) player.Avatar.Show(Person.Of(star));
        body.Replace([player.At(left: 0, top: 0, right: 0, bottom: 0),
            .. rows.Select((x, i) => Light(x.Health).Centred(Length.Part(places[i].X), Length.Part(places[i].Y)))]);

        int Count(Health health) => rows.Count(x => x.Health == health);
    }

    private static Column Tip((HintType Type, Health Health) row)
    {
        var colour = row.Health switch
        {
            Health.Poor => Palette.Bad,
            Health.Okay => Palette.Legible(Palette.Warn, Palette.Sheet),
            _ => Palette.Good
        };
        return new Column(gap: 3, grow: 1)
        {
            new Line(color: row.Health == Health.Poor ? Palette.Bad : Palette.InkFaint), new Row(gap: 8)
            {
                Light(row.Health, 12), new Label(names[row.Type], Font.Head22, colour),
            },
            new Text(ClubHealth.GetHealthText(row.Type, row.Health),
                row.Health == Health.Poor && Ui.Size.Y >= 800 ? Font.Text17 : Font.Text15,
                lines: 0) { IsSoft = row.Health == Health.Good },
        };
    }

    private static Element Light(Health health, float size = 20) =>
        new Element().Fill(lights[(int)health]).Size(size, size).Corner(size / 2).Frame(Palette.Ink, 1.5f);
}
