using static Pitchvane.Game.Newspaper;

namespace Pitchvane.Game;

/// <summary>
/// What the papers write, by the kind of news. Each theme has a file with a table of rows like this:
/// <code>
/// [PlayerSold] = new(
///     Vary("NewsHeadlinePlayerSold"), Vary("NewsSubTextPlayerSold", OurClub, ThePlayer, HisClub),
///     Vary("NewsQuotePlayerSold", ThePlayer)),
/// </code>
/// A line is left out when anybody in its row is gone, also somebody whom its words don't name.
/// </summary>
internal sealed record FrontPage(FrontPage.Wording Headline, FrontPage.Wording SubHeading, FrontPage.Wording Quote)
{
    private const int usualWays = 4;

    /// <summary>The texts of whatever is said in several ways.</summary>
    private static readonly List<PhraseFamily> varied = [];

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> All =
        new[] { PagesOfYou.Rows, PagesOfPeople.Rows, PagesOfClubs.Rows, PagesOfMatches.Rows, PagesOfOpinion.Rows }
            .SelectMany(x => x).ToDictionary();

    /// <param name="Write">Null when it can't be told of this page.</param>
    /// <param name="Key">The text, where it is always the same.</param>
    public sealed record Wording(Func<Newspaper, string?> Write, string Key = "");

    /// <summary>For what is told once in a career, or has only one way to be told.</summary>
    public static Wording Say(Phrase key, params Subject[] subjects) => new(page =>
    {
        var names = Array.ConvertAll(subjects, page.Name);
        return Array.Exists(names, x => x is null) ? null : Texts.Get(key, names);
    }, key.Key ?? "");

    /// <summary>For what comes back: each time in another way. The second text has the key of the first and a 2, and so on.</summary>
    public static Wording Vary(string key, params Subject[] subjects) => Vary(key, usualWays, subjects);

    public static Wording Vary(string key, int ways, params Subject[] subjects)
    {
        string[] numbers = ["", .. Enumerable.Range(2, ways - 1).Select(x => $"{x}")];
        var texts = new PhraseFamily<string>(key + "{0}", numbers);
        varied.Add(texts);
        return OneOf(Array.ConvertAll(numbers, x => Say(texts[x], subjects)));
    }

    /// <summary>Any that can be told of this page, and of those the one that nobody has read for longest.</summary>
    public static Wording OneOf(params Wording[] wordings) => new(page =>
    {
        foreach (var next in DataManager.Wordings.InTurn(wordings, x => x.Key))
        {
            if (next.Write(page) is not { } words) continue;
            DataManager.Wordings.Remember(next.Key);
            return words;
        }
        return null;
    });

    public static Wording Only(Predicate<Newspaper> when, Wording wording) =>
        wording with { Write = page => when(page) ? wording.Write(page) : null };
}
