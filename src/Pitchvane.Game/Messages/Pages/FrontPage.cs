using static Pitchvane.Game.Newspaper;

namespace Pitchvane.Game;

/// <summary>
/// What the papers write, by the kind of news. Each theme has a file with a table of rows like this:
/// <code>
/// [PlayerSold] = new(
///     Say("NewsHeadlinePlayerSold"), Say("NewsSubTextPlayerSold", OurClub, ThePlayer, HisClub), Say("NewsQuotePlayerSold", ThePlayer)),
/// </code>
/// A line is left out when anybody in its row is gone, also somebody whom its words don't name.
/// </summary>
internal sealed record FrontPage(FrontPage.Wording Headline, FrontPage.Wording SubHeading, FrontPage.Wording Quote)
{
    private const int remembered = 3;

    public delegate string? Wording(Newspaper page);

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> All =
        new[] { PagesOfYou.Rows, PagesOfPeople.Rows, PagesOfClubs.Rows, PagesOfMatches.Rows, PagesOfOpinion.Rows }
            .SelectMany(x => x).ToDictionary();

    public static Wording Say(Phrase key, params Subject[] subjects) => page =>
    {
        var names = Array.ConvertAll(subjects, page.Name);
        return Array.Exists(names, x => x is null) ? null : Texts.Get(key, names);
    };

    /// <summary>The papers write about a manager; when the user is that manager himself, about somebody beside him.</summary>
    public static Wording ByRole(Wording inBoardroom, Wording inDugout) => page =>
        (DataManager.CurrentUser!.InBoardroom ? inBoardroom : inDugout)(page);

    /// <summary>Chairmen and coaches are welcomed alike.</summary>
    public static Wording ByJob(Wording director, Wording manager, Wording other) => page => (DataManager.CurrentUser!.userRole switch
    {
        PVXUser.UserRole.Director => director,
        PVXUser.UserRole.Manager => manager,
        _ => other,
    })(page);

    /// <summary>Any that can be told of this page, but none that one of the last three such pages has told.</summary>
    public static Wording OneOf(params Wording[] wordings)
    {
        List<Wording> told = [];
        return page =>
        {
            foreach (var next in wordings.OrderBy(told.IndexOf).ThenBy(_ => Rng.Show.Next(0, 1_000)))
            {
                if (next(page) is not { } words) continue;
                told.Remove(next);
                told.Add(next);
                if (told.Count > remembered) told.RemoveAt(0);
                return words;
            }
            return null;
        };
    }

    public static Wording Only(Predicate<Newspaper> when, Wording wording) => page => when(page) ? wording(page) : null;

    /// <summary>The same story in every line of the page.</summary>
    public static Wording ByStory(params Wording[] stories) => page => stories[page.Story](page);
}
