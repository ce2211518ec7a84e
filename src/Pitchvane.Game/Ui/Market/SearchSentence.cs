namespace Pitchvane.Game;

/// <summary>What a scout is looking for, as one would tell him. What is all the same is not mentioned.</summary>
internal static class SearchSentence
{
    private static readonly Color marker = Color.Hex(0xF8E3A0);

    private static readonly Phrase[] ages = [default, "EstablishedPlayersOlder", "EstablishedPlayers", "Under21"];
    private static readonly Phrase[] characters = [default, "PersonalityLeader", "BehaviourProfessional", "High Work Rate"];
    private static readonly Phrase[] contracts = [default, "Expiring", "OneYearPlus"];

    public static Sentence Of(UserPlayerSearchRequest search, Font font)
    {
        var sentence = new Sentence(font);
        sentence.Add(Texts.Get("UI_LookingFor"));
        sentence.Add(search._positions.Select(x => PlayerInfoEntry.PositionPlate(x, 44, 28)));
        Tell(default, Texts.Get(ages[search._age]));
        Tell("UI_SearchIn", PlaceOf(search));
        Tell("UI_SearchStyle", search.playStyle == PlayStyle.max ? "" : Utils.GetPlayingStyleString(search.playStyle));
        Tell("UI_SearchCharacter", Texts.Get(characters[search._mentalityAtributes]));
        Tell(default, Texts.Get(search._transferNotLoan ? "UI_ToBuy" : "UI_ToBorrow"));
        Tell(default, Texts.Get(contracts[search._contractStatus]));
        Tell("UI_SearchFee", search._maxPrice == -1 ? "" : Utils.GetFormattedCurrency(search._maxPrice));
        Tell("UI_SearchWage", search._maxWage == -1 ? "" : Utils.GetFormattedCurrency(search._maxWage));
        return sentence;

        void Tell(Phrase lead, string what)
        {
            if (what.Length == 0) return;
            if (!lead.IsNothing) sentence.Add(Texts.Get(lead));
            sentence.Add(new Row(padding: (2, 7), fill: marker) { new Text(what, font.Bold) }.Corner(2));
        }
    }

    private static string PlaceOf(UserPlayerSearchRequest search)
    {
        var country = search._country switch { Country.Max => Texts.Get("UI_Anywhere"), 0 => "", var x => Utils.GetCountryString(x) };
        return search.tier == 0 ? country : $"{country}, {LeagueOf(search._country, search.tier)}";
    }

    public static string LeagueOf(Country country, int tier) =>
        CompetitionManager.GetCompetitionName(CompetitionManager.GetLeagueID(country, tier));
}
