namespace Pitchvane.Game;

/// <summary>Everything that can be won in a country on its shelves. What the user has not won yet is only a shadow.</summary>
public sealed class TrophyCabinetPanel : BasePanel
{
    private const int inRow = 7;

    /// <summary>Two shelves fill what the flags and the wood leave.</summary>
    private const float outside = 346;

    private static readonly Color wood = Color.Hex(0x5C3D25), dark = Color.Hex(0x40291A),
        board = Color.Hex(0x7A5233), wall = Color.Hex(0xEEE6D1),
        plate = Color.Hex(0xE0A92E);

    private static readonly Country[] countries = [.. CompetitionManager.NationalTeams, Country.Other];

    private Page page = null!;
    private Row flags = null!;
    private Column cabinet = null!;
    private Country? selectedCountry;

    protected override Element Layout() => page = new Page("UI_Trophies", GoToLastPanel)
    {
        new Column(gap: 16, grow: 1)
        {
            (flags = new Row(gap: 8, wraps: Ui.IsUpright)), new ScrollArea
            {
                new Column(padding: 12, fill: wood) { (cabinet = new Column(gap: 12, padding: 12, fill: dark)) }.Corner(4),
            },
        },
    };

    internal override void BringIn(bool calledByManager)
    {
        selectedCountry = GameController.Instance?.AwardsCountry;
        base.BringIn(calledByManager);
    }

    protected override void Fill()
    {
        var user = DataManager.CurrentUser!;
        page.Band.Note.Value = user.trophiesWon.Count == 0
            ? Texts.Get("UI_NoTrophyYet")
            : Texts.Get("UI_TrophyCount", user.trophiesWon.Count);
        flags.Replace(countries.Select(x => new CountryTile(() => Choose(x), x == selectedCountry, 58, 80, new Layers(grow: 1)
        {
            (x == Country.Other ? (Element)new Icon("international", 26) : new Image(AvatarManager.GetFlag(x), 40, 30))
                .Centred(Length.Part(0.5f), Length.Part(0.5f)),
        }).Tip(Utils.GetCountryString(x))));
        cabinet.Replace(selectedCountry is { } country ? GetTrophies(country).Chunk(Ui.IsUpright ? 4 : inRow).SelectMany(Shelf) : []);
    }

    private void Choose(Country country)
    {
        selectedCountry = country;
        Fill();
    }

    private static IEnumerable<string> GetTrophies(Country country)
    {
        for (var tier = 1; tier <= CompetitionManager.GetLeagueCountForCountry(country); tier++)
            yield return CompetitionManager.GetLeagueID(country, tier);
        foreach (var cup in AwardsPage.GetCups(country)) yield return cup;
        foreach (var continental in CompetitionManager.Continental)
            if (continental.Plan.IsFor(country)) yield return continental.ID;
    }

    private static IEnumerable<Element> Shelf(string[] ids)
    {
        var columns = Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 4 : inRow).ToArray();
        var height = Ui.IsUpright ? 250 : Math.Clamp((Ui.Size.Y - outside) / 2, 170, 420);
        yield return new Grid(columns, align: Align.End, height: height, padding: new Sides(8, 12, 8, 0))
        {
            ids.Select(x => Trophy(x, height - 24)),
        }.Fill(wall);
        yield return new Grid(columns, align: Align.Centre, height: 50) { ids.Select(Label) }.Fill(board)
            .In(Theme.Night).Margin(new Sides(Top: -12));
    }

    private static Row Trophy(string id, float height) => new(justify: Justify.Centre)
    {
        new Image(TrophyManager.GetTrophy(id), height * 0.72f, height) { Tint = GetYearsWon(id).Length > 0 ? null : TrophyManager.Shade },
    };

    private static Column Label(string id)
    {
        var years = GetYearsWon(id);
        var name = new Row(gap: 7, justify: Justify.Centre)
        {
            new CompetitionBadge(id, 16), new Text(CompetitionManager.GetCompetitionName(id), years.Length > 0 ? Font.Bold14 : Font.Text14),
        };
        return years.Length == 0
            ? new Column(align: Align.Centre) { name }
            : new Column(align: Align.Centre)
            {
                new Column(align: Align.Centre, padding: (2, 12), fill: plate) { name, new Text(years, Font.Head15) }.Corner(2)
                    .In(Theme.On(plate)),
            };
    }

    private static string GetYearsWon(string id) =>
        Locale.List(DataManager.CurrentUser!.trophiesWon.Where(x => x.competitionID == id).Select(x => x.year.ToString()));
}
