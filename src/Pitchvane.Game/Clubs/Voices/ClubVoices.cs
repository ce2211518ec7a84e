using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>Whoever speaks for or about the user's club: the people, the figures they go by, and the ways to reach the user.</summary>
internal abstract class ClubVoices(Club club)
{
    /// <summary>Later stamps would silence somebody for ever, since the weeks of a season start again.</summary>
    private const int lastStamp = 44;

    private const int daysToKnow = 60, daysOfOldNews = 60;

    protected static DateTime Today => DateManager.gameDate;

    protected static int Week => DateManager.GetWeek();

    protected static PVXUser User => DataManager.CurrentUser!;

    protected static UserMessageData Story => User.userMessageData;

    protected static UserMoraleData Trust => User.userMoraleData;

    /// <summary>Somebody else picks the side and speaks to the user.</summary>
    protected static bool InBoardroom => User.InBoardroom;

    protected static bool IsChairman => User.userRole == PVXUser.UserRole.Chairman;

    protected Club Club { get; } = club;

    protected SquadController Squad => Club._squadController;

    protected List<Player> Players => Club._squadController._allPlayers;

    protected FinanceController Money => Club._financeController;

    protected Staff? Manager => At(StaffType.Manager);

    /// <summary>Whoever picks the side has done so long enough for people to know him. Nobody speaks of a caretaker.</summary>
    protected bool IsManagerKnown =>
        InBoardroom ? Manager is { IsCaretaker: false } manager && manager.GetTimeInJob() >= daysToKnow
            : User.GetTimeInCurrentJob() >= daysToKnow;

    protected Staff? Assistant => Club.GetAssistantManager();

    protected Staff? Coach => At(StaffType.HeadCoach);

    protected Staff? Scientist => At(StaffType.SportsScientist);

    protected Staff? Physio => At(StaffType.Physiotherapist);

    protected Staff? Scout => At(StaffType.HeadScout);

    protected Staff? Seller => At(StaffType.CommercialManager);

    /// <summary>Who talks about the side: the manager, or to a user who manages it himself, his head coach.</summary>
    protected Staff? ManagerOrCoach => InBoardroom ? Manager : Coach;

    /// <summary>Who talks about the dressing room.</summary>
    protected Staff? ManagerOrAssistant => Club.GetManagerOrAssistant();

    protected int Rank => Club._leagueRank;

    protected int Expected => Club._expectedRank;

    /// <summary>After the last match nobody speaks of the next one.</summary>
    protected bool IsSeasonLive => FixtureManager.AnyRemainingSeasonFixturesForClub(Club._clubID);

    /// <summary>So many that cheaper tickets would pay.</summary>
    protected bool HasEmptySeats => Club.GetTicketDemand() / (float)Club.GetCapacity(usableToday: false) < 0.7f;

    protected Staff? At(StaffType role) => Club.GetStaffMember(role);

    /// <summary>The user hears it and nods.</summary>
    protected static void Tell(Voice speaker, TickerTapePanelType matter, ITalkContent? about = null, int delay = 0) =>
        PanelManager.ShowTickerTapeMessage(speaker, matter, null, "ButtonOkay", delay, about);

    /// <summary>The user has a choice, or somewhere to go.</summary>
    protected static void Ask(
        Voice speaker, TickerTapePanelType matter, Phrase no, Phrase yes, ITalkContent? about = null, int delay = 0) =>
        PanelManager.ShowTickerTapeMessage(speaker, matter, no, yes, delay, about);

    protected static void Print(Newspaper.NewsPaperHeadline page, PageTopic? about = null) => Newspaper.SetPendingNewspaper(page, about);

    /// <summary>The press will ask before the next match.</summary>
    protected static void Question(MatchDayPrePressConference.PreConferenceType question, int about = -1) =>
        MatchDayPrePressConference.SetPendingPreMatchQuestion(question, about);

    protected static bool InEveryOtherCase() => Rng.Next(0, 100) >= 50;

    /// <summary>Neither hurt nor away with his country.</summary>
    protected static bool IsInTraining(Player player) => !player.IsInjured() && !player._onInternationalDuty;

    protected static T? DrawFrom<T>(IReadOnlyList<T> all) where T : class => all.Count == 0 ? null : all[Rng.Next(0, all.Count)];

    /// <summary>Whether it was said so many weeks ago, or never. If so, this week is the last time.</summary>
    protected static bool IsTimeFor(ref int lastWeek, int weeks)
    {
        if (lastWeek != 0 && Week < lastWeek + weeks && !(lastWeek > lastStamp && Week < lastWeek)) return false;
        lastWeek = Week;
        return true;
    }

    /// <summary>Whether it is true again after some time, or for the first time. While it stays true it grows no newer.</summary>
    protected static bool IsNews(Enum matter)
    {
        var (today, key) = (DateOnly.FromDateTime(Today).DayNumber, $"{matter}");
        var isNews = !User.worriesHeard.TryGetValue(key, out var last) || today - last > daysOfOldNews;
        User.worriesHeard[key] = today;
        return isNews;
    }

    protected IEnumerable<Fixture> Results => FixtureManager.GetResults(Club._clubID);

    /// <summary>How many went so, up to the first that went otherwise.</summary>
    protected int CountRun(Predicate<Fixture> goesOn, int matches = int.MaxValue) =>
        Results.Take(matches).TakeWhile(x => goesOn(x)).Count();

    protected bool HasWon(Fixture match) => match.GetWinner() == Club;

    protected bool HasLost(Fixture match) => match.GetLoser() == Club;

    /// <summary>Null when the club has not played so many matches.</summary>
    protected int? GetPoints(int matches) =>
        Club.GetPointsEarnedInLastXGames(matches, leagueOnly: false) is >= 0 and var points ? points : null;

    /// <summary>The club's latest match; null before its first.</summary>
    protected Fixture? LastMatch => FixtureManager.GetLastXFixturesForClub(Club._clubID, 1).FirstOrDefault();

    protected Club? LastOpponent => LastMatch?.GetOpponentOf(Club);

    protected bool IsBuilding(ConstructionType what) => ConstructionController.JobExists(Club._clubID, what);

    protected bool IsBuildingAnything => ConstructionController.AnyJobExists(Club._clubID);

    /// <summary>The season will cost more than the club has.</summary>
    protected bool IsDebtAhead => new Purse(Club).GetShortfall() is not null;
}
