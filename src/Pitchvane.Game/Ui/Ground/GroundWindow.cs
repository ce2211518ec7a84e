namespace Pitchvane.Game;

/// <summary>The sheet beside the ground that tells about the building in focus.</summary>
internal abstract class GroundWindow : Card
{
    protected GroundWindow(Phrase heading, string aside) : base(gap: 14, padding: 18) =>
        Add(new Row(gap: 12) { new Label(heading, Font.Head28).Grow(), new Text(aside).Soft() });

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
