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
    public delegate string? Wording(Newspaper page);

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> All =
        new[] { PagesOfYou.Rows, PagesOfPeople.Rows, PagesOfClubs.Rows, PagesOfMatches.Rows, PagesOfOpinion.Rows }.SelectMany(x => x).ToDictionary();

    public static Wording Say(Phrase key, params Subject[] subjects) => page =>
    {
        var names = Array.ConvertAll(subjects, page.Name);
        return Array.Exists(names, x => x is null) ? null : Texts.Get(key, names);
    };

    /// <summary>The papers write about a manager; when the user is that manager himself, about somebody beside him.</summary>
    public static Wording ByRole(Wording inBoardroom, Wording inDugout) => page => (DataManager.CurrentUser!.InBoardroom ? inBoardroom : inDugout)(page);

    /// <summary>Chairmen and coaches are welcomed alike.</summary>
    public static Wording ByJob(Wording director, Wording manager, Wording other) => page => (DataManager.CurrentUser!.userRole switch
    {
        PVXUser.UserRole.Director => director,
        PVXUser.UserRole.Manager => manager,
        _ => other,
    })(page);

    /// <summary>Each as likely as the other, and never the same twice running.</summary>
    public static Wording OneOf(params Wording[] wordings)
    {
        var last = -1;
        return page =>
        {
            var next = Rng.Show.Next(0, wordings.Length);
            last = next == last ? (next + 1) % wordings.Length : next;
            return wordings[last](page);
        };
    }

    /// <summary>The same story in every line of the page.</summary>
    public static Wording ByStory(params Wording[] stories) => page => stories[page.Story](page);
}
