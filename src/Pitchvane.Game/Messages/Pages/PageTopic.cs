namespace Pitchvane.Game;

/// <summary>
/// Whom and what a front page is about. Saves keep it as three numbers and a text, whose meaning is known here alone:
/// <code>
/// Newspaper.SetPendingNewspaper(PlayerSold, player);
/// Newspaper.SetPendingNewspaper(BigSigning, new(player, fee));
/// </code>
/// </summary>
public sealed record PageTopic
{
    private int first = -1, second = -1, third = -1;
    private string? words;

    public PageTopic()
    {
    }

    /// <summary>With a club that is not his, or not his any more.</summary>
    public PageTopic(Player player, Club? club) => (first, second) = (player._pID, club?._clubID ?? -1);

    public PageTopic(Staff member, Club? club) => (first, second) = (member._staffID, club?._clubID ?? -1);

    /// <summary>With his price, or the years for which he stays.</summary>
    public PageTopic(Player player, int number) => (first, second) = (player._pID, number);

    public PageTopic(Staff member, int years) => (first, second) = (member._staffID, years);

    public PageTopic(Club? club, string? competition) => (first, words) = (club?._clubID ?? -1, competition);

    /// <summary>With the player who won it, or lost it.</summary>
    public PageTopic(Fixture match, Player hero) => (first, second) = (match._gameID, hero._pID);

    /// <summary>Money, years or matches.</summary>
    public PageTopic(int number) => first = number;

    public PageTopic(SponsorshipType space) => first = (int)space;

    public static implicit operator PageTopic(Player? player) => new() { first = player?._pID ?? -1 };

    public static implicit operator PageTopic(Staff? member) => new() { first = member?._staffID ?? -1 };

    public static implicit operator PageTopic(Club? club) => new() { first = club?._clubID ?? -1 };

    public static PageTopic Result(Fixture match, Club opponent, Player? scorer) =>
        new() { first = opponent._clubID, second = scorer?._pID ?? -1, third = match._gameID, words = match._homeTeam?.GetGroundName() };

    public static PageTopic Retiree(Staff member, int yearsOfService) => new() { first = member._staffID, third = yearsOfService };

    public static PageTopic Retiree(Player player, int yearsOfService = -1) => new() { second = player._pID, third = yearsOfService };

    public static PageTopic Final(string tournament, Country champions, Country runnersUp, Player star) =>
        new() { first = star._pID, second = (int)champions, third = (int)runnersUp, words = tournament };

    public Player? Player => DataManager.GetPlayer(first);

    public Staff? Member => DataManager.GetStaff(first);

    public Club? Club => DataManager.GetClub(first);

    public Club? OtherClub => DataManager.GetClub(second);

    public int Number => first;

    public SponsorshipType Space => (SponsorshipType)first;

    public int Fee => second;

    public int Years => second;

    /// <summary>The name of a competition or a ground.</summary>
    public string? Words => words;

    public Fixture? Match => FixtureManager.GetFixture(third != -1 ? third : first);

    public Player? Hero => DataManager.GetPlayer(second);

    /// <summary>One of the two.</summary>
    public (Staff? Member, Player? Player) WhoRetires => first != -1 ? (Member, null) : (null, DataManager.GetPlayer(second));

    public int YearsOfService => third;

    public Country Champions => (Country)second;

    public Country RunnersUp => (Country)third;

    internal static PageTopic Of(NewspaperData page) => new()
    {
        first = page.PendingNewsIntPaperParam1,
        second = page.PendingNewsIntPaperParam2,
        third = page.PendingNewsIntPaperParam3,
        words = page.PendingNewsStringPaperParam1,
    };

    internal void WriteTo(NewspaperData page) => (page.PendingNewsIntPaperParam1, page.PendingNewsIntPaperParam2,
        page.PendingNewsIntPaperParam3, page.PendingNewsStringPaperParam1) = (first, second, third, words);
}
