namespace Pitchvane.Game;

/// <summary>One of the three scouts: on the road with his task, free to go, or not there at all.</summary>
public sealed class SearchDisplay : Card
{
    /// <summary>Of what he looks for, with the room around them; the rest can be scrolled.</summary>
    private const float twoLines = 116;

    private static readonly Color stripe = Color.Hex(0x143A2C), pale = Color.Hex(0xB9C9BF);

    private readonly StaffType role;
    private readonly Staff? scout;
    private readonly UserPlayerSearchRequest? search;
    private readonly Action changed;

    /// <param name="changed">After a search was called off or hurried.</param>
    public SearchDisplay(StaffType role, Action changed) : base(padding: 0, gap: 0)
    {
        (this.role, this.changed) = (role, changed);
        scout = MyClub?.GetStaffMember(role) is { IsCaretaker: false } member ? member : null;
        search = scout is null ? null : TransferMarket.GetScoutSearch(role);
        Grow = IsSearching ? 2.2f : 1;
        Add(Head());
        var foot = new Row(gap: 12, padding: new Sides(24, 0, 24, 24), justify: Justify.End, wraps: true);
        if (search is not null)
        {
            var sentence = SearchSentence.Of(search, Font.Text20);
            Add(Ui.IsUpright ? sentence.With(x => x.Padding = (20, 28))
                : new ScrollArea(padding: (20, 28)) { sentence }.Least(height: twoLines));
            foot.Add(new Button("UI_CancelSearch", CancelSearch));
            if (TransferMarket.CanHurry(search) && IsAnybodyLeft)
                foot.Add(new Button("UI_SpeedUp", () => ScoutSpeedupPurchase_Popup.Ask(role, changed)));
            foot.Add(new Button("UI_SeeShortlist", SearchPressed, ButtonStyle.Strong));
        }
        else
        {
            var table = new Drawing((canvas, box) => ScoutsTable.Paint(canvas, box, isThere: scout is not null))
                .Size(IsLow ? 80 : 160, IsLow ? 52 : 104);
            var words = new Label(MyClub is null ? "UI_WithoutClub" : scout is null ? "UI_NobodyInThisPost" : "UI_FreeToTravel",
                Font.Bold17, lines: 2);
            Add(IsLow
                ? new Row(gap: 14, padding: (16, 24), grow: 1) { table, words.Grow() }
                : new Column(gap: 14, padding: (16, 24), align: Align.Centre, justify: Justify.Centre, grow: 1) { table, words });
            if (scout is not null) foot.Add(new Button("UI_NewSearch", SearchPressed, ButtonStyle.Strong, grow: 1));
            else if (MyClub is not null) foot.Add(new Button("UI_HireScout", OnClickStaffMember, ButtonStyle.Strong, grow: 1));
        }
        if (foot.Children.Count > 0) Add(foot);
    }

    private static bool IsLow => Ui.IsLow && !Ui.IsUpright;

    public bool IsSearching => search is not null;

    /// <summary>Whom he has found already he doesn't find sooner. Among the young a wonder may still turn up.</summary>
    private bool IsAnybodyLeft => search is { _age: ScoutSearch.Young, _transferNotLoan: true }
        || ScoutSearch.Count(search!, role, MyClub!) > 0;

    private Layers Head()
    {
        var faceSize = IsLow ? 96 : 112;
        var face = StaffDataCard.Face(scout, faceSize, onPitch: true);
        return new Layers(height: faceSize, fill: Palette.PitchDeep)
        {
            new Drawing(PaintStripes),
            new Row(gap: 14, padding: new Sides(10, 0, 24, 0))
            {
                face,
                new Column(gap: 4, grow: 1)
                {
                    new Text(Utils.GetRoleString(role), Font.Caption, pale, lines: 2),
                    new Text(scout?._name ?? Texts.Get("UI_Nobody"), IsSearching ? Font.Head28 : Font.Head22),
                    search is null ? null : new Text(SearchSentence.SayDays(search), Font.Text14, pale),
                },
                search is null ? null
                    : new Label("UI_PlayersFound", Font.Text14, lines: 2) { Color = pale, TextAlign = TextAlign.Right }.Most(72),
                search is null ? null : new Figure(search.playersFound.Count, x => $"{x}", Font.Head66.AsWritten).Since($"found {role}"),
            },
        }.In(Theme.Night);
    }

    private void SearchPressed() =>
        Destinations.Go(IsSearching ? new Way(Destination.Targets) : new Way(Destination.ScoutSearch, Staff: scout));

    private void OnClickStaffMember() => StaffTransferMarket_Panel.ShowFor(role);

    private void CancelSearch()
    {
        TransferMarket.CancelScoutSearch(role);
        changed();
    }

    private static void PaintStripes(Canvas canvas, Rect box)
    {
        for (var part = 0f; part < 1; part += 0.36f) canvas.Fill(new(box.Width * part, 0, box.Width * 0.18f, box.Height), stripe);
    }
}
