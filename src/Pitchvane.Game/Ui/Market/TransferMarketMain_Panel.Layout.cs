namespace Pitchvane.Game;

public sealed partial class TransferMarketMain_Panel
{
    private static int FacesInWindow => Ui.IsUpright ? 3 : 4;

    /// <summary>Nobody is taller than his window.</summary>
    private static float FaceSize => Ui.IsLow ? 104 : 138;

    private const float justWords = 94;

    private static readonly Color lamplight = Color.Hex(0xF6E6B4), blackboard = Color.Hex(0x1D4A37);

    private Page page = null!;
    private Layers house = null!;
    private Text paid = null!, received = null!;
    private FeeBalance balance = null!;
    private Button players = null!, staff = null!;
    private RowList<TransferHistory> history = null!;
    private EmptyNote nothing = null!;
    private Row fees = null!;
    private Label elsewhere = null!;

    protected override Element Layout()
    {
        page = new Page("UI_Transfers", GoToLastPanel, actions:
            [new Button("UI_Shortlist", () => Destinations.Go(new Way(Destination.Targets)), icon: "shortlist")]);
        page.Add(new Column(gap: 16, grow: 1)
        {
            (house = new Layers(height: Ui.IsUpright ? 520 : Math.Min(312, Ui.Size.Y * 0.36f))).Corner(4).Clip(),
            Ledger().Least(height: 260),
        });
        return page;
    }

    private void ShowHouse()
    {
        page.Band.Note.Value = WindowInWords();
        house.Replace(House());
        ShowSearch(search.Length >= shortestName);
    }

    private IEnumerable<Element> House()
    {
        players = new Button("UI_TablePlayers", OnSubmitPlayerSearch, ButtonStyle.Main, size: ButtonSize.Large, grow: 1)
        {
            Font = Font.Bold17,
        };
        staff = new Button("UI_Staff", OnSubmitStaffSearch, size: ButtonSize.Large, grow: 1);
        var market = new ClubhouseWindow("UI_PlayerMarket", lamplight, OnSeeTransferListedAndFreePlayers,
            [.. OnTheMarket().Select(x => PlayerInfoEntry.Face(x, FaceSize))]);
        var scouting = new ClubhouseWindow("UI_Scouting", blackboard, OnCreatePlayerSearch,
            [new LookingOut(MyClub?.GetStaffMember(StaffType.HeadScout), 1.1f * FaceSize)]);
        var byName = new Column(gap: 16, padding: (18, 20), justify: Justify.Centre,
            fill: Palette.Sheet, width: Ui.IsUpright ? Length.Auto : 340)
        {
            new Label("UI_SearchByName", Font.Head28), new TextField(search, SearchChanged, maxLength: 24, placeholder: "UI_PlayersName"),
            new Row(gap: 12) { players, staff },
        }.Corner(3);
        return
        [
            new Scenery(ClubhouseWindow.PaintWall),
            Ui.IsUpright
                ? new Column(gap: 20, padding: new Sides(24, 14, 24, 24))
                {
                    new Row(gap: 48, align: Align.Stretch, grow: 1) { market.Grow(1.5f), scouting.Grow() }, byName,
                }
                : new Row(gap: 52, padding: new Sides(34, 14, 34, 40), align: Align.Stretch) { market.Grow(1.9f), scouting.Grow(), byName },
        ];
    }

    private Card Ledger() => new(padding: 0, gap: 0, grow: 1)
    {
        (fees = new Row(gap: 12, padding: (0, 18), height: 64, fill: Palette.SheetAlt)
        {
            new Label("UI_FeesPaid").Soft(), (paid = new Text("", Font.Head28.AsWritten)), (balance = new FeeBalance()).Grow(),
            (received = new Text("", Font.Head28.AsWritten, Palette.Good)), new Label("UI_FeesReceived").Soft(), new Line().At(0, 0, 0),
        }),
        (nothing = new EmptyNote(EmptyScenes.Door, "UI_NobodyMoved")),
        (elsewhere = new Label("UI_News", Font.Head22).Padding((8, 18))),
        (history = new RowList<TransferHistory>(TransferEntryListItem.Tall, (x, _) => new TransferEntryListItem(x))),
    };

    internal static string WindowInWords() => !TransferMarket.IsOpen() ? Texts.Get("UI_WindowShut")
        : Texts.Get("UI_WindowOpenUntil", Locale.Date(DateManager.gameDate.Date.AddDays(TransferMarket.GetDaysLeftOfTransferWindow())));

    /// <summary>Faces from the window: the best of those who are for sale, or else of those who are free.</summary>
    private static IEnumerable<Player> OnTheMarket() =>
        TransferMarket.s_transferList.Where(x => x._currentClub != MyClub).OrderByDescending(x => x._overall)
        .Concat(DataManager.Players.Where(x => x.IsFreeAgent)).Take(FacesInWindow);

    private void ShowSearch(bool isLongEnough) => (players.Enabled, staff.Enabled) = (isLongEnough, isLongEnough);

    private void ShowFees(long spent, long earned)
    {
        LastSeen.Follow("fees paid", spent, x => paid.Value = Money((long)x));
        LastSeen.Follow("fees received", earned, x => received.Value = Money((long)x));
        balance.Show(spent, earned);
    }

    /// <summary>As long as nobody has moved here, those who moved elsewhere.</summary>
    private void ShowHistory(List<TransferHistory> ours, List<TransferHistory> news)
    {
        history.Items = ours.Count > 0 ? ours : news;
        (nothing.Visible, elsewhere.Visible, history.Visible) =
            (ours.Count == 0, ours.Count == 0 && news.Count > 0, history.Items.Count > 0);
        (nothing.Grow, nothing.Height) = elsewhere.Visible ? (0, justWords) : (1, default);
        fees.Visible = !nothing.Visible; // the club may have paid some before he came
    }
}
