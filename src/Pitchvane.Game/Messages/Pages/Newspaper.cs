namespace Pitchvane.Game;

/// <summary>
/// The front pages that wait for the user, kept with his story: at most three, his own news first, and one page about others. One
/// paper comes a morning; what found no room in it waits until the days stop for something else, for a week at most.
/// </summary>
public sealed partial class Newspaper
{
    private const int MostPending = 3, ClearWin = 4, HatTrick = 3, OldestNews = -7;

    /// <summary>The user has had today's paper.</summary>
    private static bool isOut;

    /// <summary>What the papers only remark on: the user has seen it himself.</summary>
    private static readonly HashSet<NewsPaperHeadline> remarks =
    [
        NewsPaperHeadline.WinlessRun, NewsPaperHeadline.UnbeatenRun, NewsPaperHeadline.WinStreak,
        NewsPaperHeadline.ManagerBemonasInjuries, NewsPaperHeadline.FansUnhappyWithTicketAvailability,
    ];

    private static Newspaper? atHome;

    private static List<NewspaperData>? Pending => DataManager.UserMsgData()?.newspaperData;

    public static void SetPendingNewspaper(NewsPaperHeadline pendingHeadline, PageTopic? about = null, int delay = 1)
    {
        if (GameController.Instance is not { } game || DataManager.UserMsgData() is not { } story) return;
        if (game._myClub is null && !CanShowWithNoClub(pendingHeadline)) return;
        var (pages, page) = (story.newspaperData, new NewspaperData(pendingHeadline, about ?? new(), delay));
        if (IsAboutOthers(page))
        {
            pages.RemoveAll(x => x.PendingNewsDayIdx < 1 && IsAboutOthers(x));
            if (pages.Count < MostPending && !pages.Exists(IsAboutOthers)) pages.Add(page);
            return;
        }
        if (pages.Count >= MostPending
            && !pages.Remove((pages.Find(IsAboutOthers) ?? pages.Find(x => x.PendingNewsDayIdx < 0))!)) return;
        pages.Insert(pages.TakeWhile(x => !IsAboutOthers(x)).Count(), page);
    }

    /// <summary>How a competition ends for the user's own club, and who wins its league: somebody else's news makes room for it.</summary>
    public static void SetOwnNewspaper(NewsPaperHeadline headline, PageTopic? about = null)
    {
        if (MyClub is null || Pending is not { } pages) return;
        if (pages.Count >= MostPending) pages.RemoveAt(pages.Count - 1);
        pages.Insert(0, new(headline, about ?? new(), delay: 1));
    }

    /// <summary>Others have won something. Abroad, or of lower rank, it is a line of the news, for which nobody has to stop.</summary>
    public static void ReportTitle(NewsPaperHeadline headline, Club winner, string? competition, bool isGreat)
    {
        if (MyClub is null || (isGreat && winner._countryID == MyClub._countryID)) SetPendingNewspaper(headline, new(winner, competition));
        else SocialMediaNews.NewMessage(new(SocialMediaNewsEntry.EntryType.NewsBarTitleWon, winner) { Competition = competition });
    }

    public static void AdvanceDay()
    {
        isOut = false;
        foreach (var page in Pending ?? []) page.PendingNewsDayIdx--;
        Pending?.RemoveAll(x => x.PendingNewsDayIdx < OldestNews || x.PendingNewsDayIdx < 1 && TellsOnlyScore(x));
    }

    /// <summary>The latest news; of one day a story comes before a score. What can be left lying comes last.</summary>
    public static NewspaperData? GetNextNewspaperHeadline() => Pending?
        .Where(x => x.PendingNewsPaperHeadline != NewsPaperHeadline.None && x.PendingNewsDayIdx < 1)
        .MinBy(x => (CanLie(x), -x.PendingNewsDayIdx, IsAboutScore(x)));

    /// <summary>It is laid before the user, who puts it away.</summary>
    public static bool IsPendingNewsPaperHeadline() => !isOut && GetNextNewspaperHeadline() is { } next && !CanLie(next);

    /// <summary>What holds nobody up: it lies at home, as long as it is news, for whoever wants to read it.</summary>
    public static Newspaper? AtHome
    {
        get
        {
            var page = Pending?.Where(x => x.PendingNewsDayIdx < 1 && CanLie(x)).MaxBy(x => x.PendingNewsDayIdx);
            if (page != atHome?.headlineData) atHome = page is null ? null : new(page);
            return atHome?.GetHeadlineText().Length > 0 ? atHome : null;
        }
    }

    /// <summary>Something is written about the user or his club, today or tomorrow.</summary>
    public static bool HasOwnNews => Pending?.Exists(x => x.PendingNewsDayIdx >= 0 && !IsAboutOthers(x)) == true;

    public static bool IsNewspaperHeadlinePending(NewsPaperHeadline headline) =>
        Pending?.Exists(x => x.PendingNewsPaperHeadline == headline) ?? false;

    /// <summary>Whether the papers will tell what he has cost.</summary>
    public static bool IsSigningPending(Player player) =>
        Pending?.Exists(x => x.PendingNewsPaperHeadline == NewsPaperHeadline.BigSigning && x.Topic.Player == player) ?? false;

    /// <summary>Whether the papers have yet to say goodbye to a player who has retired.</summary>
    public static bool IsFarewellPending(Player player) => Pending?.Exists(x => IsFarewell(x, player)) ?? false;

    internal static bool IsAnyAbout(Staff member) => Pending?.Exists(x => x.Topic.Member == member) ?? false;

    /// <summary>He stays at the club after all.</summary>
    public static void ClearFarewell(Player player) => Pending?.RemoveAll(x => IsFarewell(x, player));

    /// <summary>The papers of the user's division write about it and about those above and below it.</summary>
    public static bool Covers(Club? club) => club is { _currentLeague: not null } && MyClub is { } ours
        && club._countryID == ours._countryID && Math.Abs(club.GetTier(false) - ours.GetTier(false)) <= 1;

    public static void ClearNewspaperHeadline(NewsPaperHeadline headline)
    {
        if (Pending?.Find(x => x.PendingNewsPaperHeadline == headline) is { } page) Pending.Remove(page);
    }

    public static void ClearNewspaperHeadlines() => Pending?.Clear();

    public static void HeadlineShown(NewspaperData? page)
    {
        if (page is not null) Pending?.Remove(page);
    }

    public static bool CanShowWithNoClub(NewsPaperHeadline headline) =>
        headline is NewsPaperHeadline.ContractExpired or NewsPaperHeadline.ContactDismissed;

    /// <summary>Whether the papers can say that the manager deserves a better squad; every other page may always come.</summary>
    public static bool CanShowHeadlineToday(NewsPaperHeadline headline)
    {
        if (headline != NewsPaperHeadline.Squadnotgoodenough) return true;
        if (MyClub is not { } club || club.GetStaffMember(StaffType.Manager) is not { } manager) return false;
        if (DataManager.CurrentUser is not { InBoardroom: true }) return false;
        var rating = manager.GetRating();
        return rating > club.GetClubRating() + 4 && rating < 88
            && (club._leagueRank > 3 || DateManager.gameDate.Month is >= 6 and <= 10);
    }

    private static bool IsFarewell(NewspaperData page, Player player) =>
        page.PendingNewsPaperHeadline == NewsPaperHeadline.PersonRetires && page.Topic.WhoRetires.Player == player;

    /// <summary>The user knows it since last night. A night to remember is worth a page all the same.</summary>
    private static bool TellsOnlyScore(NewspaperData page) => IsAboutScore(page) && page.Topic.Match is { } match
        && match.PlayoffStage == PlayoffStage.None && !match.IsSecondLegMatch() && !match.WentToPenalties()
        && Math.Abs(match.HomeGoals - match.AwayGoals) < ClearWin && !(page.Topic.Hero?._lastMatchStats?._goals >= HatTrick);

    private static bool IsAboutScore(NewspaperData page) =>
        page.PendingNewsPaperHeadline is NewsPaperHeadline.Win or NewsPaperHeadline.Draw or NewsPaperHeadline.Loss;

    private static bool CanLie(NewspaperData page) => IsAboutOthers(page) || remarks.Contains(page.PendingNewsPaperHeadline);

    private static bool IsAboutOthers(NewspaperData page) => page.PendingNewsPaperHeadline switch
    {
        NewsPaperHeadline.BigSigning => page.Topic.Player?._currentClub != MyClub,
        NewsPaperHeadline.TeamWinsCups => page.Topic.Club != MyClub,
        NewsPaperHeadline.TeamwinsLeague => page.Topic.Club != MyClub && page.Topic.Words != MyClub?._currentLeague?._compID,
        NewsPaperHeadline.ManagertoLeave or NewsPaperHeadline.PlayerRumour or NewsPaperHeadline.TopTierManagerSacked
            or NewsPaperHeadline.TournamentWin => true,
        _ => false,
    };

    public static void HardReset() => (isOut, atHome) = (false, null);
}
