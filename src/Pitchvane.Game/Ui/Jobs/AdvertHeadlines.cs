namespace Pitchvane.Game;

/// <summary>
/// For every club of a page the one thing that sets it apart from the others: how it came into its division, its money, whose it is, its
/// ground, its people and its football, and the place of last year. No two of them are headed by the same words.
/// </summary>
public sealed class AdvertHeadlines
{
    private const int supporters = 1, wealthy = 4, loyal = 1, erratic = 5, rich = 1, poor = 4, smallGround = 2;

    private static readonly Phrase[] football = ["UI_AdPassing", "UI_AdDirect", "UI_AdLongBall", "UI_AdCounter"];

    private readonly Dictionary<Club, string> headlines = [];
    private readonly Club? smallest, largest, youngest, oldest, loudest;

    public AdvertHeadlines(IReadOnlyCollection<Club> clubs)
    {
        (smallest, largest) = (clubs.MinBy(SeatsOf), clubs.MaxBy(SeatsOf));
        (youngest, oldest) = (clubs.MinBy(AgeOf), clubs.MaxBy(AgeOf));
        loudest = clubs.MaxBy(x => x._fanbase);
        HashSet<Phrase> used = [];
        HashSet<string> words = [];
        foreach (var club in clubs)
        {
            var facts = FactsAbout(club).ToList();
            var fact = facts.FindIndex(x => used.Add(x.Kind));
            if (fact < 0) fact = facts.FindIndex(x => !words.Contains(x.Words));
            words.Add(headlines[club] = fact < 0 ? Ask(club) : facts[fact].Words);
        }
    }

    public string this[Club club] => headlines[club];

    /// <summary>What a club asks for, which nobody else can say in these words.</summary>
    public static string Ask(Club club) => club.GetExpectedFinishLowerBound() == 1 ? Texts.Get("UI_AdTitle", club._clubName)
        : Texts.Get("UI_AdPlace", Club.GetPositionString(club.GetExpectedFinishLowerBound()), club._clubName);

    /// <summary>What says most comes first.</summary>
    private IEnumerable<(Phrase Kind, string Words)> FactsAbout(Club club)
    {
        var (health, last) = (club._financeController._financialHealth, club._lastSeasonRank);
        var place = Club.GetPositionString(last);
        if (CameUp(club)) yield return Say("UI_AdPromoted");
        else if (club._lastTier < club._tier) yield return Say(health >= poor ? "UI_AdRelegatedPoor" : "UI_AdRelegated");
        if (club._boardType >= wealthy && club.GetStadiumTier() <= smallGround) yield return Say("UI_AdRichAndSmall");
        if (health >= poor) yield return Say("UI_AdPoor");
        if (health <= rich) yield return Say("UI_AdRich");
        if (club._boardStyle == loyal) yield return Say("UI_AdLoyal");
        if (club._boardStyle == erratic) yield return Say("UI_AdErratic");
        if (club._boardType == supporters) yield return Say("UI_AdSupporters");
        if (club == smallest) yield return Say("UI_AdSmallest");
        if (club == largest) yield return Say("UI_AdLargest");
        if (club == loudest) yield return Say("UI_AdMostFans");
        if (club == youngest) yield return Say("UI_AdYoungest");
        if (club == oldest) yield return Say("UI_AdOldest");
        if (last > 0 && !CameUp(club))
            yield return last <= club.GetExpectedFinishLowerBound() ? Say("UI_AdAgain", place) : Say("UI_AdNotEnough", place);
        if (club._playingStyle >= 1 && club._playingStyle <= football.Length) yield return Say(football[club._playingStyle - 1]);

        static (Phrase, string) Say(Phrase fact, params object?[] words) => (fact, Texts.Get(fact, words));
    }

    /// <summary>From divisions that nobody follows they bring a place below the last.</summary>
    private static bool CameUp(Club club) => club._lastTier > club._tier || club._lastSeasonRank > club._currentLeague?.GetTeamCount();

    private static int SeatsOf(Club club) => club.GetCapacity(false);

    private static double AgeOf(Club club) =>
        club._squadController._allPlayers is { Count: > 0 } squad ? squad.Average(x => x.GetAge()) : 0;
}
