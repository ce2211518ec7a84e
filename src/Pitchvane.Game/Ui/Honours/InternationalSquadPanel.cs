namespace Pitchvane.Game;

/// <summary>A nation's players on the bus to the next match.</summary>
public sealed class InternationalSquadPanel : BasePanel
{
    private const int seatsWhenEmpty = 24;
    private const int abreastUpright = 6, rowsUpright = 5;
    private const float aroundWindows = 420, aroundUpright = 620, leastWindow = 110, tallestWindow = 222, sign = 62, widestFace = 120,
        between = 10;

    private Country selectedCountry = Country.England;
    private Page page = null!;
    private Row flags = null!;
    private TeamBus bus = null!;
    private Column windows = null!;
    private Row side = null!;

    private static float WindowHeight => Math.Clamp(
        Ui.IsUpright ? (Ui.Size.Y - aroundUpright) / rowsUpright - between : (Ui.Size.Y - aroundWindows) / 2, leastWindow, tallestWindow);

    public void SetCountry(Country country) => selectedCountry = country;

    protected override Element Layout() => page = new Page("UI_NationalTeams", GoToLastPanel)
    {
        new Column(gap: 14, grow: 1)
        {
            (flags = new Row(gap: 8, wraps: Ui.IsUpright)),
            (bus = new TeamBus
            {
                new ScrollArea { (windows = new Column(gap: between)) }, (side = TeamBus.Side()),
            }).Corner(4),
        },
    };

    protected override void Fill()
    {
        flags.Replace(CompetitionManager.NationalTeams.Select(x =>
            new CountryTile(() => OnSelectCountry(x), x == selectedCountry, 62, 96, Name(x))));
        var squad = CompetitionManager.GetNationalSquad(selectedCountry);
        var isOnDuty = squad.Count > 0;
        if (!isOnDuty) squad = CompetitionManager.PredictNationalSquad(selectedCountry);
        var ours = squad.Count(x => MyClub is { } club && x._currentClub == club);
        page.Band.Note.Value = squad.Count == 0 ? Texts.Get("UI_NobodyOnDuty") : !isOnDuty ? Texts.Get("UI_WouldBeOnDuty")
            : ours == 0 ? "" : Texts.Get("UI_YoursOnTheBus", ours);
        AvatarManager.GetInternationalKit((int)selectedCountry, out var style, out var first, out var second);
        bus.Colour = first.Contrast(Color.White) < 2 ? second : first;
        var inRow = Ui.IsUpright ? abreastUpright : Math.Max(12, (squad.Count + 1) / 2);
        var seats = squad.Count == 0 ? seatsWhenEmpty : (squad.Count + inRow - 1) / inRow * inRow;
        var passengers = Enumerable.Range(0, seats).Select(i => i >= squad.Count ? new Element()
            : new PlayerBust(squad[i], Math.Min(WindowHeight - sign, widestFace), 100, (style, first, second)).Width(Length.Part(1)));
        windows.Replace(passengers.Chunk(inRow).Select(x => new Grid([.. Enumerable.Repeat(Length.Rest, inRow)], gap: 5)
        {
            x.Select(passenger => TeamBus.Seat(passenger, WindowHeight)),
        }));
        var flag = Ui.IsUpright ? 48 : 64;
        side.Replace([new Image(AvatarManager.GetFlag(selectedCountry), flag, flag * 0.75f),
            new Text(Texts.Get("{0}Squad", Utils.GetCountryString(selectedCountry)), Ui.IsUpright ? Font.Head38 : Font.Head66)
                { IsName = true },
            !isOnDuty && !Ui.IsUpright && FindNextBreak() is { } day
                ? new Text(Texts.Get("UI_BusLeaves", Locale.OnDay(day)), Font.Text20) : null]);
    }

    /// <summary>From April on the season has none left.</summary>
    private static DateTime? FindNextBreak()
    {
        for (var day = DateManager.gameDate.Date; day <= DateManager.GetEndOfSeasonDate(); day = day.AddDays(1))
            if (CompetitionManager.IsInternationalBreak(day)) return day;
        return null;
    }

    private void OnSelectCountry(Country country)
    {
        selectedCountry = country;
        Fill();
    }

    private static Column Name(Country country) => new(gap: 4, align: Align.Centre, justify: Justify.Centre, grow: 1)
    {
        new Image(AvatarManager.GetFlag(country), 32, 24), new Text(Utils.GetCountryString(country), Font.Bold12) { IsName = true },
    };
}
