namespace Pitchvane.Game;

public sealed partial class ScoutSearch_Panel
{
    private PositionPicker positions = null!;
    private DropDown leagues = null!;
    private Layers words = null!;
    private Button search = null!;

    protected override Element Layout()
    {
        if (scout is null || brief is not { Request: var wish } now)
            return new Page("UI_NewSearch", GoToLastPanel) { new Label("NoScoutEmployed", lines: 0) };
        positions = new PositionPicker(wish._positions.Contains, OnTogglePosition);
        leagues = new DropDown([], x => Ask(y => y.tier = x));
        ShowLeagues();
        var styles = now.Styles;
        var place = new Column(gap: 14)
        {
            new Field("UI_Country", CountryDropDown.Make(SearchBrief.Countries.Select(Utils.GetCountryString), OnChangeCountry,
                SearchBrief.Countries.ToList().IndexOf(wish._country))),
            new Field("UI_League", leagues),
        };
        var where = new Card("UI_Positions", new Text(Texts.Get("SelectUpTo", now.MostPositions)).Soft(),
            width: Ui.IsUpright ? Length.Auto : 340)
        {
            new Grid(Ui.IsUpright ? [Length.Rest, Length.Rest] : [Length.Rest], gap: 28, rowGap: 14, align: Align.Start)
            {
                positions.Height(Ui.IsUpright || Ui.Size.Y < 800 ? 300 : 380), place,
            },
        };
        return new Page("UI_NewSearch", GoToLastPanel, $"{scout._name}, {Utils.GetRoleString(scout.GetStaffRole(true))}")
        {
            where,
            new Card(padding: 0, gap: 0, grow: 1)
            {
                (words = new Layers(padding: (20, 28), fill: Palette.SheetAlt)).Least(height: 132), new Line(),
                new ScrollArea(gap: 14, padding: (18, 28))
                {
                    Options("UI_SearchDeal", ["UI_Buy", "UI_Borrow"], x => y => y._transferNotLoan = x == 0),
                    Options("Aged", ["Any", "EstablishedPlayersOlder", "EstablishedPlayers", "Under21"], x => y => y._age = x),
                    Options("UI_Contract", ["Any", "Expiring"], x => y => y._contractStatus = x),
                    Options("UI_LikesToPlay", styles.Select(x => x == PlayStyle.max ? "Any" : Phrase.Plain(Utils.GetPlayingStyleString(x))),
                        x => y => y.playStyle = styles[x]),
                    Options("UI_ViewCharacter", ["Any", "PersonalityLeader", "BehaviourProfessional", "High Work Rate"],
                        x => y => y._mentalityAtributes = x),
                    Options("UI_WagesAWeek", now.WageLimits.Select(Limit), x => y => y._maxWage = now.WageLimits[x]),
                    Options("UI_Fee", now.FeeLimits.Select(Limit), x => y => y._maxPrice = now.FeeLimits[x]),
                },
                new Row(padding: (16, 28), justify: Justify.End, fill: Palette.SheetAlt)
                {
                    (search = new Button("UI_SendScout", SearchClicked, ButtonStyle.Main)),
                },
            },
        };
    }

    private void ShowBrief()
    {
        if (brief is not { } now) return;
        positions.Refresh();
        words.Replace([SearchSentence.Of(now.Request, Font.Text20)]);
        search.Enabled = now.IsReady;
    }

    private void ShowLeagues()
    {
        var country = brief!.Request._country;
        leagues.SetOptions([Texts.Get("Any"), .. Enumerable.Range(1,
            CompetitionManager.GetLeagueCountForCountry(country)).Select(x => SearchSentence.LeagueOf(country, x))]);
    }

    private Field Options(Phrase caption, IEnumerable<Phrase> options, Func<int, Action<UserPlayerSearchRequest>> chosen) =>
        new(caption, new Choice(options, x => Ask(chosen(x)), style: ToggleStyle.Chip));

    private static Phrase Limit(int amount) => amount == -1 ? "Any" : Phrase.Plain($"< {Utils.GetFormattedCurrency(amount)}");
}
