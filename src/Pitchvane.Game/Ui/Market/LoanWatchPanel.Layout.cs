namespace Pitchvane.Game;

public sealed partial class LoanWatchPanel
{
    private const float cardHeight = 344, straight = -0.7f;

    /// <summary>Nobody lays cards down straight.</summary>
    private static readonly float[] turns = [0.8f, -0.6f, -0.9f, 0.7f];

    private TitleBand band = null!;
    private Choice view = null!;
    private Layers content = null!;
    private Postcard? large;

    protected override Element Layout() => new Column
    {
        (band = new TitleBand("UI_PlayersOnLoan", GoToLastPanel, actions:
            [view = new Choice(["UI_Postcards", "UI_AsTable"], ChooseView, asTable ? 1 : 0)])),
        (content = new Layers(grow: 1)),
    };

    /// <summary>How many would rather be here.</summary>
    private void ShowNote(List<LoanRecord> records)
    {
        view.Visible = records.Count > 0;
        var content = records.Count(x => Utils.GetMoraleState(x.Player._morale) <= Utils.MoraleState.Okay);
        band.Note.Value = records.Count == 0 ? "" : Texts.Get("UI_HappyOnLoan", content, records.Count);
    }

    private void ShowCards(List<LoanRecord> records)
    {
        if (records.Count == 0)
            content.Replace([new EmptyNote(EmptyScenes.Platform, "UI_NobodyOnLoan", way: EmptyNote.To(Destination.Squad, "UI_Squad"))]);
        else if (asTable)
            content.Replace([new Column(padding: 24)
            {
                new Card(padding: 0, gap: 0, grow: 1) { LoanTable.Make().With(x => x.Items = records) },
            }]);
        else content.Replace([new Scenery(PaintBoards), Cards(records)]);
    }

    private Element Cards(List<LoanRecord> records)
    {
        var first = records.Find(x => x.Player == onTop) ?? records[0];
        var others = new Grid([Length.Rest, Length.Rest], gap: 20, padding: (24, 24))
        {
            records.Where(x => x != first).Select((x, i) =>
                Postcard.Small(x, () => Take(x)).Height(cardHeight).With(card => card.Turn = turns[i % turns.Length])),
        };
        large = Postcard.Large(first).With(x => x.Turn = straight);
        return Ui.IsUpright
            ? new ScrollArea { new Column(padding: new Sides(28, 24, 28, 0)) { large.Height(640) }, others }
            : new Row(align: Align.Stretch)
            {
                new Column(padding: new Sides(32, 24, 12, 24), width: Length.Part(records.Count == 1 ? 0.6f : 0.46f)) { large.Grow() },
                new ScrollArea { others },
            };
    }

    private static void PaintBoards(Canvas canvas, Rect box)
    {
        const float board = 168;
        canvas.Fill(box, Color.Hex(0x8A5F38));
        for (var i = 0; i * board < box.Height; i++)
        {
            canvas.Fill(new(0, i * board, box.Width, board - 4), Color.Hex(i % 2 == 0 ? 0x8F643B : 0x94683F));
            canvas.StrokeShape(Shape.Svg($"M{80 + i * 190} {i * board + 60}q300-14 620 6M{30 + i * 90} {i * board + 118}q400 16 900-4"),
                Color.Hex(0x825832), 2);
        }
    }
}
