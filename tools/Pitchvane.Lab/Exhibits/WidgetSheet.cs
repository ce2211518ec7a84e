namespace Pitchvane.Lab;

/// <summary>The small marks that stand beside names and numbers, on paper and at night.</summary>
internal static class WidgetSheet
{
    public static Element Screen() =>
        new ScrollArea { new Row(align: Align.Stretch, grow: 1) { Half(Theme.Paper), Half(Theme.Night) } };

    private static Element Half(Theme theme) => new Column(gap: 18, padding: 28, fill: theme.Ground, grow: 1)
    {
        Line("Ratings", new[] { 92, 85, 84, 70, 69, 55, 54, 45, 44, 12 }.Select(x => new RatingColour(x))),
        Line("No rating", [Unrated()]),
        Line("Contracts", Enum.GetValues<Utils.ContractStatus>().Select(Contract)),
        Line("Form", "WWDLW".Select(x => new FormSlot(x))),
        Line("Levels", [new SegmentedProgressBar(6, 2, 3, width: 240), new SegmentedProgressBar(5, 5, width: 160)]),
        Line("Clubs", new[] { 24, 32, 44, 64 }.SelectMany(size => new[] { 3, 16, 24 }.Select(number => Badge(number, size)))),
        Line("Competitions", new[] { "E_1", "E_1C", "E_C2", Catalogue.ChampionsLeague.ID, "SC1", "F" }
            .Select(x => new CompetitionBadge(x, 36))),
        Line("Countries", new[] { "England", "RestOfTheWorld", "EuropaLeague" }.Select(Flag)),
        Line("Lists",
        [
            CountryDropDown.Make(["England", "Spain", "USA", "RestOfTheWorld", "ChampionsLeague"]),
            CompetitionDropDown.Make(["Allcomps", Catalogue.ChampionsLeague.ID, Catalogue.Copa.ID, "F"], selected: 1),
        ]),
        Line("Kits", Enumerable.Range(1, 9)
            .Select(style => new KitColorer(44) { Kit = new(style, Palette.Club1, Palette.Club2, Color.White) })),
        Line("Logo", [new LogoUtility(32)]),
        Line("Pitch", [new PitchView().Size(148, 176), new PitchView().Size(84, 100)]),
    }.In(theme);

    private static Row Line(string name, IEnumerable<Element> marks) => new(gap: 8)
    {
        new Text(name).Soft().Width(110), new Row(gap: 8, wraps: true, grow: 1) { marks },
    };

    private static RatingColour Unrated()
    {
        var plate = new RatingColour();
        plate.SetText("?");
        return plate;
    }

    private static ContractStatusColour Contract(Utils.ContractStatus status)
    {
        var plate = new ContractStatusColour();
        plate.SetContractStatus(Utils.GetContractStatusString(status));
        plate.Background = Utils.GetContractStatusColour(status);
        return plate;
    }

    private static ClubBadge Badge(int number, float size)
    {
        var badge = new ClubBadge(size);
        badge.SetBadge(number, Palette.Club1, Palette.Club2);
        return badge;
    }

    private static Layers Flag(string key)
    {
        var (flag, badge) = (new Image(null, 32, 24), new CompetitionBadge(24));
        CountryDropDown.SetBadge(Texts.Get(key), badge, flag);
        return new Layers { flag, badge };
    }
}
