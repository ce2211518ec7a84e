namespace Pitchvane.Game;

/// <summary>What a scout is looking for, as one would tell him.</summary>
internal static class SearchSentence
{
    private static readonly Color marker = Color.Hex(0xF8E3A0);

    private static readonly Phrase[] characters = ["UI_OfAnyCharacter", "UI_ALeader", "UI_AProfessional", "UI_AHardWorker"];
    private static readonly Phrase[] contracts = ["UI_AnyContract", "UI_WhoseContractEnds", "UI_AYearOrMoreLeft"];
    private static readonly PhraseFamily<Country> places = new("UI_SearchIn{0}", [.. SearchBrief.Countries, Country.Max]);

    public static string Form => Texts.Get("UI_SearchSentence");

    /// <summary>To be read only; what is all the same is not mentioned.</summary>
    public static Sentence Of(UserPlayerSearchRequest search, Font font)
    {
        var sentence = new Sentence(font, font.LineHeight + 10);
        sentence.Say(Form, GapText.NamesIn(Form).Where(x => !IsAllTheSame(x, search))
            .ToDictionary(x => x, x => x == "positions" ? Positions(search, Mark, font) : [Mark(Say(x, search))]));
        return sentence;

        Element Mark(string words) => new Row(padding: (2, 7), fill: marker) { new Text(words, font.Bold) }.Corner(2);
    }

    /// <summary>"Day 3 of 15 on the road".</summary>
    public static string SayDays(UserPlayerSearchRequest search)
    {
        var (gone, all) = TransferMarket.GetDaysAway(search);
        return Texts.Get("UI_OnTheRoad", gone, all);
    }

    /// <summary>"a left back or a left wing-back", each as a word of its own.</summary>
    public static IReadOnlyList<Element> Positions(UserPlayerSearchRequest search, Func<string, Element> word, Font font)
    {
        if (search._positions.Count == 0) return [word(PlayerWords.Position(PlayingPosition.Count))];
        List<Element> words = [];
        foreach (var position in search._positions)
        {
            if (words.Count > 0) words.Add(new Label("UI_Or", font));
            words.Add(word(PlayerWords.Position(position)));
        }
        return words;
    }

    /// <summary>What stands in a gap of the sentence.</summary>
    public static string Say(string gap, UserPlayerSearchRequest search) => gap switch
    {
        "place" => Texts.Get(places.Has(search._country) ? places[search._country] : "UI_SearchInWhere"),
        "league" => search.tier == 0 ? Texts.Get("UI_AnyLeague") : LeagueOf(search._country, search.tier),
        "age" => PlayerWords.Age(ScoutSearch.AgesOf(search).From, ScoutSearch.AgesOf(search).To),
        "character" => Texts.Get(characters[search._mentalityAtributes]),
        "style" => PlayerWords.Style(search.playStyle),
        "contract" => Texts.Get(contracts[search._contractStatus]),
        "deal" => Texts.Get(search._transferNotLoan ? "UI_ToBuy" : "UI_ToBorrow"),
        "fee" => search._maxPrice == -1 ? Texts.Get("UI_AnyFee") : Texts.Get("UI_FeeBelow", Money(search._maxPrice)),
        "wage" => search._maxWage == -1 ? Texts.Get("UI_AnyWage") : Texts.Get("UI_WageBelow", Money(search._maxWage)),
        _ => "",
    };

    public static string LeagueOf(Country country, int tier) =>
        CompetitionManager.GetCompetitionName(CompetitionManager.GetLeagueID(country, tier));

    private static bool IsAllTheSame(string gap, UserPlayerSearchRequest search) => gap switch
    {
        "league" => search.tier == 0,
        "age" => search._age == 0,
        "character" => search._mentalityAtributes == 0,
        "style" => search.playStyle == PlayStyle.max,
        "contract" => search._contractStatus == 0,
        "fee" => search._maxPrice == -1,
        "wage" => search._maxWage == -1,
        _ => false,
    };
}
