namespace Pitchvane.Game;

public sealed partial class StaffTransferMarket_Panel
{
    private const float personWidth = 204, doorWidth = 332;

    private static readonly Color shelf = Color.Hex(0x6B4A30);

    private Page page = null!;
    private StaffTransferFilter_Panel wishes = null!;
    private RowList<Staff[]> people = null!;
    private Text count = null!;
    private Label nobody = null!;
    private Element closed = null!;

    private static int PeopleInRow => (int)((Ui.Size.X - 48 - (Ui.IsUpright ? 0 : doorWidth + 16)) / personWidth);

    protected override Element Layout()
    {
        var room = new Layers(grow: 1, fill: StaffTransferMarket_ListItem.Wall)
        {
            new Column(grow: 1)
            {
                (people = new RowList<Staff[]>(StaffTransferMarket_ListItem.RowHeight,
                    (row, _) => StaffTransferMarket_ListItem.Row(row, PeopleInRow))),
                new Row(gap: 7, padding: (0, 16), height: 34, fill: shelf)
                {
                    (count = new Text(Font.Text14)).Grow(),
                    new Icon("check", 18, Palette.Lime), new Label("UI_WouldComeMark", Font.Text14),
                    new Icon("persuadable", 18, Color.Hex(0xF3C13A)).Margin(new Sides(Left: 10)),
                    new Label("Persuadable", Font.Text14),
                }.In(Theme.On(shelf)),
            },
            (nobody = new Label("UI_NoStaffFound", Font.Text20, lines: 0)).At(left: 24, top: 24, right: 24),
            (closed = Closed()),
        }.Corner(4).Clip().Least(height: 460);
        wishes = new StaffTransferFilter_Panel(_filter, RefineSearch);
        return page = new Page("UI_StaffMarket", GoToLastPanel)
        {
            wishes.Width(Ui.IsUpright ? Length.Auto : doorWidth).Least(height: Ui.IsUpright ? 640 : 0), room,
        };
    }

    protected override void Fill()
    {
        wishes.Show(_filter);
        page.Band.Note.Value = searchString.Length > 0 ? Texts.Get("UI_Quoted", searchString)
            : _filter._staffRole == StaffType.Max ? Texts.Get("UI_AllPosts")
            : Texts.Get("UI_WhoCouldBe", Utils.GetRoleString(_filter._staffRole));
        people.Items = [.. _validTargets.Chunk(Math.Max(1, PeopleInRow))];
        count.Value = Texts.Get("UI_StaffCount", Locale.Number(_validTargets.Count));
        closed.Visible = DateManager.IsOutOfSeason();
        nobody.Visible = _validTargets.Count == 0 && !closed.Visible;
    }

    /// <summary>Between the seasons nobody moves.</summary>
    private static Element Closed() => new Column(align: Align.Centre, justify: Justify.Centre, fill: shelf)
    {
        new Label("UI_MarketClosed", Font.Head38), new Label("NoTransactions", Font.Text17, align: TextAlign.Centre, lines: 0).Most(420),
    }.In(Theme.On(shelf));
}
