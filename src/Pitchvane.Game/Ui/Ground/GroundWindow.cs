namespace Pitchvane.Game;

/// <summary>The sheet beside the ground that tells about the building in focus. Its buttons stay in view while the rest scrolls.</summary>
internal abstract class GroundWindow : Card
{
    private readonly ScrollArea facts = new(gap: LineGap, grow: 0);

    protected GroundWindow(Phrase heading, string aside) : base(gap: LineGap, padding: Ui.IsLow ? 14 : 18)
    {
        base.Add(new Row(gap: 12) { new Label(heading, Font.Head28).Grow(), new Text(aside).Soft() });
        base.Add(facts);
    }

    protected static int LineGap => Ui.IsLow ? 8 : 14;

    public sealed override void Add(Element? child)
    {
        if (child is Button) base.Add(child);
        else facts.Add(child);
    }

    protected static string Weeks(int days) => Texts.Get("UI_WeeksAmount", days / 7);

    /// <summary>A sentence that ends in a figure, with the figure at the end of the line.</summary>
    protected static Row Fact(Phrase sentence, string figure) => new(gap: 12)
    {
        new Text(Texts.Get(sentence).Replace("{0}", "").Trim(' ', '\u00A0', ':', '：')).Grow(),
        new Text(figure, Font.Bold15, align: TextAlign.Right),
    };

    /// <summary>The same with a bar, next to others of its kind.</summary>
    protected static Column Measure(Phrase sentence, int figure, int most, Color? color = null) => new(gap: 4)
    {
        Fact(sentence, Locale.Number(figure)), new Bar((float)figure / Math.Max(1, most), color, 8),
    };

    /// <summary>Whoever may not build can ask for it.</summary>
    protected static Button? Request(Club club, ConstructionType type, Action changed)
    {
        var pending = UpgradeRequest.Pending;
        if (pending != ConstructionType.max)
            return new Button(Phrase.Plain(Texts.Get("CancelUpgradeReq", Texts.Get(ConstructionController.NameOf(pending)))),
                Change(UpgradeRequest.Withdraw), ButtonStyle.Danger);
        return UpgradeRequest.CanAsk(club, type)
            ? new Button("RequestUpgrade", Change(() => UpgradeRequest.Ask(type)), ButtonStyle.Strong)
            : null;

        Action Change(Action change) => () =>
        {
            change();
            changed();
        };
    }
}
