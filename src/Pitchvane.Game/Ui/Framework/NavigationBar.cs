using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Beside a screen stand the icons of the other rooms, their words as well, or nothing that leads away.</summary>
public enum NavigationStyle { Icons, Words, None }

/// <summary>
/// The way round the house, the same for all screens: a bar at the left edge, or at the foot of an upright window. It stands
/// still while the screens change, and screens leave room for it by themselves.
/// </summary>
public sealed class NavigationBar : Element
{
    private const float iconsWidth = 56, wordsWidth = 84, tallest = 70;

    private static readonly Tab[] tabs =
    [
        new("home", "UI_Home", Destination.Home, [typeof(HomeScreen_Panel)]),
        new("job", "UI_Vacancies", Destination.Jobs, [typeof(JobsScreen_Panel)], NeedsClub: false),
        new("squad", "UI_Squad", Destination.Squad, [typeof(SquadList_Panel)], NeedsClub: true),
        new("market", "UI_Market", Destination.TransferMarket, [typeof(TransferMarketMain_Panel)], NeedsClub: true),
        new("staff", "UI_Staff", Destination.StaffRoom, [typeof(Staff_Panel), typeof(MyStaffDataCard)], NeedsClub: true),
        new("stadium", "UI_Ground", Destination.Stadium, [typeof(Stadium_Panel)], NeedsClub: true),
        new("competitions", "UI_Leagues", Destination.Leagues, [typeof(CompetitionDisplay_Panel)]),
        new("fixtures", "UI_FixturesShort", Destination.Fixtures, [typeof(FixturesResultsDisplay_Panel)]),
        new("inbox", "UI_Inbox", Destination.Inbox, [typeof(MailBox_Panel)]),
        new("you", "UI_You", Destination.You, [typeof(MyProfilePanel)]),
        new("settings", "UI_Settings", Destination.Settings, [typeof(SettingsPanel)]),
    ];

    private (Type Screen, NavigationStyle Style, Club? Club, Vector2 Window, string Language) shown;
    private Tab here = tabs[0];
    private bool isLocked, isOutdated;

    public NavigationBar() => (Background, Theme, FocusComesLast) = (Palette.Ink, Theme.On(Palette.Ink), true);

    /// <summary>What it takes from a screen.</summary>
    internal static Sides RoomFor(NavigationStyle style) => style == NavigationStyle.None ? default
        : Ui.IsUpright ? new(Bottom: tallest) : new(Left: style == NavigationStyle.Words ? wordsWidth : iconsWidth);

    /// <summary>Each frame: a screen that has no tab of its own belongs to the one that led there.</summary>
    internal void Update(BasePanel screen)
    {
        Interactable = !isLocked;
        var now = (screen.GetType(), screen.Navigation, MyClub, Ui.Size, Texts.Code);
        if (now == shown && !isOutdated) return;
        (shown, isOutdated) = (now, false);
        here = Array.Find(tabs, x => x.Screens.Contains(shown.Screen)) ?? here;
        Visible = shown.Style != NavigationStyle.None;
        if (Visible) Replace([Ui.IsUpright ? Foot() : Side()]);
    }

    protected override void Entered()
    {
        MailManager.MailBoxUpdated += Outdate;
        GameController.AdvanceFinished += Outdate; // overnight some letters settle themselves
        TickerTapePopUp.OnUserDataChange += Outdate;
        PanelManager.NavButtonsEnabled += Enable;
    }

    protected override void Left()
    {
        MailManager.MailBoxUpdated -= Outdate;
        GameController.AdvanceFinished -= Outdate;
        TickerTapePopUp.OnUserDataChange -= Outdate;
        PanelManager.NavButtonsEnabled -= Enable;
    }

    private void Outdate() => isOutdated = true;

    private void Enable(bool isOpen) => isLocked = !isOpen;

    /// <summary>It begins below the title band and ends above the news, on whatever screen that is.</summary>
    private Column Side()
    {
        var (top, bottom) = (TitleBand.Tall, NewsBar.Tall);
        var room = RoomFor(shown.Style).Left;
        this.At(left: 0, top: 0, bottom: 0).Width(room);
        var height = MathF.Min(tallest, MathF.Floor((Ui.Size.Y - top - bottom) / (tabs.Length - 1)));
        var spare = Ui.Size.Y - top - bottom - height * (tabs.Length - 1);
        return new Column(padding: new Sides(Top: top + Math.Min(8, spare)), width: room) { Entries(height) };
    }

    private Row Foot()
    {
        this.At(0, default, 0, 0).Width(Length.Auto);
        return new Row(height: tallest) { Entries(tallest).Select(x => x.Grow().With(e => e.Basis = 0)) };
    }

    private IEnumerable<Element> Entries(float height) =>
        tabs.Where(x => x.NeedsClub is null || x.NeedsClub == MyClub is not null).Select(x => Entry(x, height));

    private Layers Entry(Tab tab, float height)
    {
        var (isHere, hasWords) = (tab == here, Ui.IsUpright || shown.Style == NavigationStyle.Words);
        var go = new Tile(() => Destinations.Go(new Way(tab.To)))
        {
            new Column(gap: height < tallest ? 3 : 5, align: Align.Centre, justify: Justify.Centre, grow: 1)
            {
                new Icon(tab.Icon, 24),
                hasWords ? new Label(tab.Word, Ui.IsUpright ? Font.Bold12 : Font.Bold14, align: TextAlign.Centre) : null,
            },
        };
        if (!hasWords) go.Tip($"{tab.Word}");
        var mark = new Element().Fill(Palette.StandOut(Palette.Club2, Palette.Ink));
        return new Layers(height: height, fill: isHere ? Color.White.Fade(0.1f) : null)
        {
            go,
            !isHere ? null : Ui.IsUpright ? mark.At(0, 0, 0).Height(4) : mark.At(left: 0, top: 0, bottom: 0).Width(4),
            Count(tab) is > 0 and var count ? Number(count, hasWords) : null,
        };
    }

    private static Plate Number(int count, bool hasWords) =>
        new Plate(count > 99 ? "99" : $"{count}", Color.Hex(0xF3C13A), Font.Bold12, 20, 20) { Corner = 10 }
            .At(left: Length.Part(hasWords ? 0.56f : 0.54f), top: 8);

    /// <summary>Letters that wait, and achievements whose reward nobody has fetched yet.</summary>
    private static int Count(Tab tab) => tab.To switch
    {
        Destination.Inbox => MailManager.CountUnfinished(),
        Destination.You => AchievementManager.GetNumUnclaimedAchievementRewards(),
        _ => 0,
    };

    /// <param name="Screens">Where it lights up.</param>
    /// <param name="NeedsClub">Null for a room that is open to everybody.</param>
    private sealed record Tab(IconName Icon, Phrase Word, Destination To, Type[] Screens, bool? NeedsClub = null);
}
