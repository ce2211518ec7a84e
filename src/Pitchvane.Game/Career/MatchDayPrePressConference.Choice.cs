using static Pitchvane.Game.MatchDayPrePressConference.PreConferenceType;

namespace Pitchvane.Game;

public sealed partial class MatchDayPrePressConference
{
    private const int weeksBetween = 4, leastCandidates = 10, multiplierForBetterRand = 100, noMoney = 999;

    /// <summary>Nobody asks what somebody is like who has just come, nor about a table that says nothing yet.</summary>
    private const int daysToShow = 60, matchesOfATable = 5, clearlyBelow = 6;

    private static bool InDugout => DataManager.CurrentUser is { InBoardroom: false };

    private static bool IsChairman => DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman };

    /// <summary>What the press asks: about a big match, what has come up, a second leg, the time of year, or the club's troubles.</summary>
    public static PreConferenceType ChooseQuestion(Fixture fixture, Club club)
    {
        if (DataManager.UserMsgData() is not { } story) return None;
        if (fixture._fixtureType == FixtureType.Playoffs || CompetitionManager.GetMatchCount(fixture._compID, fixture._round) == 1)
            return Either(BigGame, BigGame1);
        var pending = (PreConferenceType)story.PendingPreMatchQuestion;
        story.PendingPreMatchQuestion = 0;
        if (IsAboutManager(pending) && !HasManager(club, daysToShow)) pending = None;
        if (pending is PressConfQ9 or PressConfCanYouKeepStriker && Subject?._currentClub != club) pending = None;
        if (pending is Points1 or Points2 or Points3 or ManagerMorale && IsForgotten(fixture, club)) pending = None;
        if (pending == None)
        {
            var expected = AskAboutFirstLeg(fixture, club);
            if (expected == None) expected = AskByMonth(club);
            if (expected != None) return expected;
            pending = AskAboutTroubles(story, club);
            if (pending == None) pending = AskAboutOpponent(fixture, club);
        }
        Remember(story, pending);
        return pending;
    }

    /// <summary>Nobody asks about long faces after a win or a friendly, nor when it will get better on the last day of all.</summary>
    private static bool IsForgotten(Fixture fixture, Club club) => !FixtureManager.HasFixturesAfter(fixture, club._clubID)
        || FixtureManager.GetLastXFixturesForClub(club._clubID, 1) is [var last]
            && (last.GetWinner() == club || last._fixtureType == FixtureType.Friendly);

    /// <summary>Which of the club's matches this month is today's, from 0.</summary>
    public static bool GetFixtureNumberForMonth(Club club, out int fixtureNumber, out int totalFixtures)
    {
        var fixtures = FixtureManager.GetFixturesForClubForMonth(club, DateManager.gameDate.Month)!.OrderBy(x => x._matchDate).ToList();
        totalFixtures = fixtures.Count;
        fixtureNumber = fixtures.FindIndex(x => x._matchDate.Date == DateManager.gameDate.Date);
        return fixtureNumber >= 0;
    }

    private static PreConferenceType AskAboutFirstLeg(Fixture fixture, Club club)
    {
        if (fixture._fixtureType is not (FixtureType.DomCup or FixtureType.Euro or FixtureType.Champs or FixtureType.Copa)
            || !fixture.IsSecondLegMatch()) return None;
        if (FixtureManager.GetLinked(fixture) is not { } first) return None;
        var lead = first.HomeGoals - first.AwayGoals;
        return (first._homeTeamID == club._clubID ? lead : -lead) switch
        {
            >= 2 => Either(PressConf2LGoodLeadQ1, PressConf2LGoodLeadQ2),
            1 => Either(PressConf2LeadQ1, PressConf2LeadQ2),
            0 => Either(PressConf2LevelQ1, PressConf2LevelQ2),
            -1 => Either(PressConf2behindQ1, PressConf2behindQ2),
            _ => Either(PressConf2behindalotQ1, PressConf2behindalotQ2),
        };
    }

    /// <summary>In one league match of five.</summary>
    private static PreConferenceType AskAboutOpponent(Fixture fixture, Club club)
    {
        if (fixture._fixtureType != FixtureType.League || club._leagueInfo.played < matchesOfATable || Rng.Next(0, 5) > 0) return None;
        return fixture.GetOpponentOf(club) is not { } opponent ? None
            : opponent._leagueRank < club._leagueRank ? OpponentAbove
            : opponent._leagueRank >= club._leagueRank + clearlyBelow && opponent.GetClubRating() <= club.GetClubRating()
                && !IsBelowTarget(club) ? OpponentBelow : None;
    }

    /// <summary>And the user has known him for so long.</summary>
    private static bool HasManager(Club club, int forDays = 0) =>
        club.GetStaffMember(StaffType.Manager) is { IsCaretaker: false } manager
        && Math.Min(manager.GetTimeInJob(), DataManager.CurrentUser?.GetTimeInCurrentJob() ?? 0) >= forDays;

    private static PreConferenceType AskByMonth(Club club)
    {
        GetFixtureNumberForMonth(club, out var number, out _);
        return (DateManager.gameDate.Month, number) switch
        {
            (1, 1) when !IsChairman
                && club._financeController.GetRemainingTransferBudget(excludeWitheld: true) <= noMoney => FinancialIssues,
            (2, 3) when !InDugout && IsBelowTarget(club) => BehindExpectations,
            (2, 1) => General4,
            (3, 1) => General1,
            (9, 1) => TransferMarket.GetNumPlayersBoughtByUsThisWindow() switch { <= 2 => NoMajorAdditions, 3 => None, _ => General5 },
            (11, 1) when !InDugout && HasManager(club, daysToShow) => AskAboutManager(club),
            (12, 1) when !InDugout && HasManager(club, daysToShow) => ThoughtsOnManager,
            (12, 3) => General6,
            _ => None,
        };
    }

    /// <summary>Third is no poor place where the play-offs were asked for.</summary>
    private static bool IsBelowTarget(Club club) => club._leagueRank > club.GetExpectedFinishLowerBound();

    private static PreConferenceType AskAboutManager(Club club)
    {
        var better = (club.GetStaffMember(StaffType.Manager)?.GetRating() ?? 0) - club.GetClubRating();
        return better < 0 && IsBelowTarget(club) ? ManagerLowerThanSquad
            : better > 0 && !IsBelowTarget(club) ? ManagerHigherThanSquad : None;
    }

    /// <summary>The more troubles a club has, the likelier is a question; none is repeated within four weeks.</summary>
    private static PreConferenceType AskAboutTroubles(UserMessageData story, Club club)
    {
        if (DataManager.UserMoraleData() is not { } trust) return None;
        var morale = club._squadController._allPlayers.Count == 0 ? 100 : club._squadController.GetSquadMorale();
        var hasManager = !InDugout && HasManager(club);
        var isDirector = hasManager && !IsChairman;
        var troubles = new (bool IsTrue, PreConferenceType Question, int Asked)[]
        {
            (morale < 50, LowPlayerMorale1, story.PreMatchLowPlayerMorale1Asked),
            (morale < 35, LowPlayerMorale2, story.PreMatchLowPlayerMorale2Asked),
            (isDirector && trust.boardConfidenceInManager < 40, BoardConfInManager2, story.PreMatchBoardConfInManager2Asked),
            (isDirector && trust.boardConfidenceInManager < 25, BoardConfInManager1, story.PreMatchBoardConfInManager1Asked),
            (trust.fansConfidenceInYou < 30, FansConfInYou, story.PreMatchFansConfInYouAsked),
            (!IsChairman && trust.boardConfidenceInYou < 28, BoardConf, story.PreMatchBoardConfAsked),
            (hasManager && trust.fansConfidenceInManager < 40, FansConfInManager1, story.PreMatchFansConfInManager1Asked),
            (hasManager && trust.fansConfidenceInManager < 25, FansConfInManager2, story.PreMatchFansConfInManager2Asked),
        };
        var candidates = Array.FindAll(troubles, x => x.IsTrue && (x.Asked == 0 || DateManager.GetWeek() >= x.Asked + weeksBetween));
        var drawn = Rng.Next(0, Math.Max(candidates.Length, leastCandidates) * multiplierForBetterRand) / multiplierForBetterRand;
        return drawn < candidates.Length ? candidates[drawn].Question : None;
    }

    private static void Remember(UserMessageData story, PreConferenceType question)
    {
        var week = DateManager.GetWeek();
        switch (question)
        {
            case LowPlayerMorale1:
                story.PreMatchLowPlayerMorale1Asked = week;
                break;
            case LowPlayerMorale2:
                story.PreMatchLowPlayerMorale2Asked = week;
                break;
            case BoardConfInManager1:
                story.PreMatchBoardConfInManager1Asked = week;
                break;
            case BoardConfInManager2:
                story.PreMatchBoardConfInManager2Asked = week;
                break;
            case FansConfInYou:
                story.PreMatchFansConfInYouAsked = week;
                break;
            case BoardConf:
                story.PreMatchBoardConfAsked = week;
                break;
            case FansConfInManager1:
                story.PreMatchFansConfInManager1Asked = week;
                break;
            case FansConfInManager2:
                story.PreMatchFansConfInManager2Asked = week;
                break;
            case ManagerMorale:
                story.PreMatchManagerMoraleQuestioned = week;
                break;
        }
    }

    private static PreConferenceType Either(PreConferenceType first, PreConferenceType second) => Rng.Next(1, 100) <= 50 ? first : second;
}
