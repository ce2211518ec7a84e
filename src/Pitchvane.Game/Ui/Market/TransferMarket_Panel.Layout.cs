namespace Pitchvane.Game;

public sealed partial class TransferMarket_Panel
{
    private const int youngest = 15, oldest = 40, weakest = 40, strongest = 90;

    private static readonly (Phrase Name, Country Region)[] regions =
    [
        ("Any", Country.Max), ("ACP States", Country.ACP), ("Central African", Country.Africa), ("Asia", Country.Asia), ("Australasia", Country.Australasia),
        ("Europe - EU", Country.EuropeEU), ("Europe - Non EU", Country.EuropeNonEU), ("Middle East", Country.MiddleEast),
        ("North America", Country.NorthAmerica), ("South America", Country.SouthAmerica), ("Other", Country.Other),
    ];

    private static readonly (Phrase Name, PlayerFilterStatus Status)[] statuses =
    [
        ("All", PlayerFilterStatus.All), ("FreeAgents", PlayerFilterStatus.Free), ("Transferlisted", PlayerFilterStatus.Listed),
        ("Loanable", PlayerFilterStatus.Loanable), ("Expiring", PlayerFilterStatus.Expiring),
    ];

    private Page page = null!;
    private TextField name = null!;
    private Table<Player> players = null!;
    private Label nobody = null!;

    protected override Element Layout()
    {
        var wishes = new Card(gap: 12, width: Ui.IsUpright ? Length.Auto : 300) { new ScrollArea(gap: 12) { Wishes() } };
        var list = new Card(padding: 0, gap: 0, grow: 1)
        {
            (nobody = new Label("UI_NobodyFound", Font.Text17, lines: 0).Padding(24)), (players = PlayerInfoEntry.MakeMarketList(ShowProfile)),
        }.Least(height: 420);
        return page = new Page("Transfer Market", GoToLastPanel) { wishes, list };
    }

    private IEnumerable<Element> Wishes() =>
    [
        name = new TextField(searchString, SetPlayerSearchString, maxLength: 24, placeholder: "UI_PlayersName"),
        new PositionPicker(_filter._playingPosition, x => Refine(() => _filter._playingPosition = x)).Height(Ui.IsUpright ? 260 : 230),
        new Toggle("UI_SecondPositionToo", x => Refine(() => _filter.includeSecondaryPosition = x), _filter.includeSecondaryPosition),
        Range("Aged", youngest, oldest, "15", "40+", _filter._minAge, _filter._maxAge, x => _filter._minAge = x, x => _filter._maxAge = x),
        Range("UI_Rating", weakest, strongest, "<40", "90+", _filter._minRating, _filter._maxRating, x => _filter._minRating = x, x => _filter._maxRating = x),
        new Field("UI_WouldCome", new Choice(["BtnYes", "UI_Anybody", "UI_IfPersuaded"], x => Refine(() => _filter._interested = (InterestedFilterStstus)x), (int)_filter._interested, ToggleStyle.Segment)),
        new Field("UI_Status", new DropDown(statuses.Select(x => $"{x.Name}"), x => Refine(() => _filter._status = statuses[x].Status), Array.FindIndex(statuses, x => x.Status == _filter._status))),
        new Field("UI_ComesFrom", new DropDown(regions.Select(x => $"{x.Name}"), x => Refine(() => _filter.region = regions[x].Region), Array.FindIndex(regions, x => x.Region == _filter.region))),
    ];

    /// <summary>The ends of a range stand for everything beyond them.</summary>
    private Field Range(Phrase caption, int low, int high, string lowest, string highest, int from, int to, Action<int> setFrom, Action<int> setTo)
    {
        string[] options = [lowest, .. Enumerable.Range(low + 1, high - low - 1).Select(x => $"{x}"), highest];
        return new Field(caption, new Row(gap: 8)
        {
            new DropDown(options, x => Refine(() => setFrom(x == 0 ? 0 : low + x)), Math.Clamp(from - low, 0, options.Length - 1)).Grow(),
            new DropDown(options, x => Refine(() => setTo(x == options.Length - 1 ? 100 : low + x)), Math.Clamp(to - low, 0, options.Length - 1)).Grow(),
        });
    }

    private void ShowMeans()
    {
        nobody.Value = MyClub is null ? "UI_NoSquadWithoutClub" : "UI_NobodyFound";
        if (MyClub?._financeController is not { } money) return;
        page.Band.Note.Value = $"{Texts.Get("UI_ToSpend")}: {Utils.GetFormattedCurrency(money.GetRemainingTransferBudget(excludeWitheld: true))} · "
            + $"{Texts.Get("UI_WagesLeft")}: {Utils.GetFormattedCurrency(money.GetRemainingWageBudget(perWeek: true))}";
    }

    private void ShowPlayers(List<Player> found)
    {
        players.Items = found;
        (nobody.Visible, players.Visible) = (found.Count == 0, found.Count > 0);
    }
}
