namespace Pitchvane.Game;

/// <summary>The flag or badge that belongs to an option in a list of countries and continental competitions.</summary>
public static class CountryDropDown
{
    private static readonly (Phrase Name, Country Country)[] countries =
    [
        ("England", Country.England), ("France", Country.France), ("Germany", Country.Germany), ("Italy", Country.Italy),
        ("Spain", Country.Spain), ("Argentina", Country.Argentina), ("Brazil", Country.Brazil), ("Mexico", Country.Mexico),
        ("Netherlands", Country.Netherlands), ("Portugal", Country.Portugal), ("Russia", Country.Russia),
        ("Turkey", Country.Turkey), ("Scotland", Country.Scotland), ("USA", Country.US), ("RestOfTheWorld", Country.Other),
    ];

    /// <summary>A list of countries and competitions, each with its picture.</summary>
    public static DropDown Make(IEnumerable<string> options, Action<int>? chosen = null, int selected = 0) =>
        new(options, chosen, selected, mark: option =>
        {
            if (Says(option, "Your Club")) return new ClubBadge(MyClub);
            var (flag, badge) = (new Image(null, 24, 18).Frame(Palette.Rule), new CompetitionBadge(20));
            (flag.Visible, badge.Visible) = (false, false);
            SetBadge(option, badge, flag);
            return new Layers(align: Align.Centre, width: 24) { flag, badge };
        });

    /// <summary>Shows one of the two and hides the other; an unknown label changes nothing.</summary>
    public static void SetBadge(string labelText, CompetitionBadge? badge, Image? countryImage)
    {
        if (countryImage is null) return;
        if (countries.FirstOrDefault(x => Says(labelText, x.Name)) is { Name.IsNothing: false } country)
        {
            SetBadge(country.Country, countryImage);
            if (badge is not null) badge.Visible = false;
        }
        else if (Array.Find(CompetitionManager.ContinentalIDs, x => CompetitionManager.GetCompetitionName(x) == labelText) is { } cup)
        {
            countryImage.Visible = false;
            if (badge is null) return;
            badge.Visible = true;
            badge.SetCompetition(cup);
        }
    }

    public static void SetBadge(Country country, Image countryImage) => AvatarManager.SetCountryBadge((int)country, countryImage);

    private static bool Says(string label, Phrase name) => label == Texts.Get(name);
}
