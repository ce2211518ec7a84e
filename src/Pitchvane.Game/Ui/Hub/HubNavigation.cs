namespace Pitchvane.Game;

/// <summary>The ways from the hub to the club's other rooms: a rail at the side, or a bar at the foot of an upright window.</summary>
public sealed class HubNavigation : Element
{
    private const float railWidth = 84, entryHeight = 70;

    private readonly Plate inboxCount = new("", Color.Hex(0xF3C13A), Font.Bold12, 20, 20), stickerCount = new("", Color.Hex(0xF3C13A), Font.Bold12, 20, 20);

    public HubNavigation()
    {
        (Flow, Background) = (Ui.IsUpright ? Flow.Row : Flow.Column, Palette.Ink);
        if (Ui.IsUpright) Height = entryHeight;
        else (Width, Padding) = (railWidth, new Sides(Top: 10));
        Theme = Theme.On(Palette.Ink);
        inboxCount.Corner = stickerCount.Corner = 10;
        Add(Entry("home", "UI_Home", null));
        Add(Entry("squad", "UI_Squad", ShowSquadList));
        Add(Entry("market", "UI_Market", PanelManager.Show<TransferMarketMain_Panel>));
        Add(Entry("staff", "UI_Staff", () => Destinations.Go(new Way(Destination.StaffRoom))));
        Add(Entry("stadium", "UI_Ground", PanelManager.Show<Stadium_Panel>));
        Add(Entry("competitions", "UI_Leagues", PanelManager.Show<CompetitionDisplay_Panel>));
        Add(Entry("fixtures", "UI_FixturesShort", PanelManager.Show<FixturesResultsDisplay_Panel>));
        Add(Entry("inbox", "UI_Inbox", PanelManager.Show<MailBox_Panel>, inboxCount));
        Add(Entry("you", "UI_You", PanelManager.Show<MyProfilePanel>, stickerCount));
        Add(Entry("settings", "UI_Settings", PanelManager.Show<SettingsPanel>));
    }

    public void ShowMailCount(int waiting) => Show(inboxCount, waiting);

    /// <summary>Achievements whose reward nobody has fetched yet.</summary>
    public void ShowNewStickers(int waiting) => Show(stickerCount, waiting);

    private static void Show(Plate plate, int count)
    {
        plate.Visible = count > 0;
        plate.Words.Value = count > 99 ? "99" : $"{count}";
    }

    private static void ShowSquadList() => PanelManager.Show<SquadList_Panel>(x => x.SetClub(MyClub));

    /// <summary>Without a way to go it is where we are.</summary>
    private static Layers Entry(string icon, Phrase caption, Action? go, Element? mark = null)
    {
        var isHere = go is null;
        var content = new Column(gap: 5, align: Align.Centre, justify: Justify.Centre, grow: 1)
        {
            new Icon(icon, 24), new Label(caption, Font.Bold12),
        };
        return new Layers(height: Ui.IsUpright ? entryHeight : Length.Auto, grow: 1)
        {
            isHere
                ? new Layers(fill: Color.White.Fade(0.1f))
                {
                    content, new Element().Fill(Palette.Club2).At(left: 0, top: 0).Size(Ui.IsUpright ? Length.Part(1) : 4,
                        Ui.IsUpright ? 4 : Length.Part(1)),
                }
                : new Tile(go) { content },
            mark?.At(left: Ui.IsUpright ? Length.Part(0.56f) : 48, top: 8),
        }.Most(height: entryHeight);
    }
}
