using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>The trust of fans and board, and what happens when it is lost.</summary>
public static partial class MoraleManager
{
    private const int weeksBetweenBoos = 4, weeksBetweenBoardTalks = 6, daysOfGrace = 120;

    /// <summary>Two seasons, for whoever stands about where he was asked to.</summary>
    private const int daysOfGraceNearTarget = 730;

    /// <summary>From the end of the week in which the board spoke to the user.</summary>
    private const int daysToActOnTalk = 49;

    /// <summary>What the board says from February on is still true in June.</summary>
    private const int firstWeekOfFebruary = 34;

    /// <summary>By board style: the trust in a manager below which the board warns him, and warns him again.</summary>
    private static readonly (float First, float Second)[] emailLevels = [(20, 17), (23, 19), (26, 22), (29, 25), (34, 30)];

    public static void UpdateFansConfidenceInYou(float confidenceChange)
    {
        if (DataManager.UserMoraleData() is { } trust)
            trust.AdjustFansConfidenceInYou(GetAdjustedMoraleChange(trust.fansConfidenceInYou, confidenceChange));
    }

    public static void UpdateFansConfidenceInManager(float confidenceChange)
    {
        if (MyClub is not { } club || DataManager.CurrentUser is not { userMoraleData: var trust, userMessageData: var story }) return;
        var change = GetAdjustedMoraleChange(trust.fansConfidenceInManager, confidenceChange);
        var week = DateManager.GetWeek();
        if (change < 0 && trust.fansConfidenceInManager >= 24 && trust.fansConfidenceInManager + change < 24
            && (story.FansBooManagerHeadline == 0 || week > story.FansBooManagerHeadline + weeksBetweenBoos)
            && FixtureManager.AnyRemainingSeasonFixtures() && HasSomethingToBoo(club))
        {
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.FansBooManager);
            story.FansBooManagerHeadline = week;
        }
        trust.AdjustFansConfidenceInManager(change);
    }

    public static void UpdateBoardConfidenceInManager(float confidenceChange)
    {
        if (DataManager.UserMoraleData() is not { } trust) return;
        var change = GetAdjustedMoraleChange(trust.boardConfidenceInManager, confidenceChange);
        if (change < 0) WarnManager(trust.boardConfidenceInManager + change);
        trust.AdjustBoardConfidenceInManager(change);
    }

    public static void UpdateBoardConfidenceInYou(float confidenceChange)
    {
        if (MyClub is not { } club || DataManager.CurrentUser is not { userRole: not PVXUser.UserRole.Chairman } user) return;
        var trust = user.userMoraleData;
        var before = trust.boardConfidenceInYou;
        trust.AdjustBoardConfidenceInYou(GetAdjustedMoraleChange(before, confidenceChange));
        var patience = user.userRole switch { PVXUser.UserRole.Manager => 6, PVXUser.UserRole.Coach => 4, _ => 12 };
        var threshold = 2 * club._boardStyle - patience + 20;
        // What pleases a board costs nobody his job, least of all its own word for him.
        var mayGo = confidenceChange < 0 && trust.boardConfidenceInYou < threshold && !club.IsCustomClub()
            && DateManager.gameDate.Month is >= 11 or <= 5
            && user.GetTimeInCurrentJob() > (club.IsInTrouble ? daysOfGrace : daysOfGraceNearTarget);
        if (mayGo && HasHadHisChance(club, user.userMessageData))
            PhoneCallPopUp.SetPendingPhoneCall(PhoneCallPopUp.PhoneCallType.SackedByBoard);
        else if (mayGo || (before >= threshold + 3 && trust.boardConfidenceInYou < threshold + 3)) QuestionUser(club, user.userMessageData);
    }

    /// <summary>The user has heard from his board that June may cost him his job.</summary>
    public static bool HasWarnedOfReview => DataManager.UserMsgData()?.BoardQuestionConfdenceInYouWeek >= firstWeekOfFebruary;

    /// <summary>
    /// Once, as soon as the season as it stands would cost him his job. Whoever has just been hired hears it after four weeks, or at
    /// the end of April.
    /// </summary>
    public static void WarnOfReview(Club club, PVXUser user)
    {
        if (user.HasJustCome && DateManager.gameDate is not { Month: 4, Day: > 23 }) return;
        if (!HasWarnedOfReview && club.IsUnderReview(user) && club.WouldFailReview()) QuestionUser(club, user.userMessageData);
    }

    public static void UpdateBoardConfidenceInFinances(float confidenceChange)
    {
        if (DataManager.UserMoraleData() is { } trust)
            trust.AdjustBoardConfidenceInFinances(GetAdjustedMoraleChange(trust.boardConfidenceInFinances, confidenceChange));
    }

    private static (float First, float Second) GetWarningLevels(Club club) => emailLevels[Math.Clamp((int)club._boardStyle, 1, 5) - 1];

    /// <summary>Twice; whoever came during the season is spared.</summary>
    private static void WarnManager(float trust)
    {
        if (MyClub is not { } club
            || DataManager.CurrentUser is not { userRole: PVXUser.UserRole.Director, userMessageData: var story }) return;
        if (story.ManagerHiredMidSeason || MyManager is not { } manager || !Staff.IsReal(manager)) return;
        var levels = GetWarningLevels(club);
        var week = DateManager.GetWeek();
        if (story.ConfidenceInManagerQuestioned == 0 && trust < levels.First)
        {
            Warn(Mail.MailType.BoardConfInManager1, MatchDayPrePressConference.PreConferenceType.ManagerNoConfidence1);
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.ManagerSackingRumour);
        }
        else if (story.ConfidenceInManagerQuestioned == 1 && trust < levels.Second && story.LastBoardActionOnManager != week)
        {
            Warn(Mail.MailType.BoardConfInManager2, MatchDayPrePressConference.PreConferenceType.ManagerNoConfidence2);
            if (story.ManagerRequestedSupport) return;
            PanelManager.ShowTickerTapeMessage(manager, TickerTapePanelType.ManagerRequestsSupport, "NotNow",
                "SupportManager", 1);
            story.ManagerRequestedSupport = true;
        }

        void Warn(Mail.MailType warning, MatchDayPrePressConference.PreConferenceType question)
        {
            MailManager.AddMail(warning, (Phrase)"The Board", 7, 0, Mail.Done, staff: manager);
            story.ConfidenceInManagerQuestioned++;
            story.LastBoardActionOnManager = week;
            MatchDayPrePressConference.SetPendingPreMatchQuestion(question, -1);
        }
    }

    /// <summary>Nobody is sacked out of the blue: the board has spoken to him lately, and his club has played since.</summary>
    private static bool HasHadHisChance(Club club, UserMessageData story)
    {
        var days = DateManager.dayIndex - 7 * (story.BoardQuestionConfdenceInYouWeek + 1);
        return story.BoardQuestionConfdenceInYouWeek >= 0 && days is >= 0 and <= daysToActOnTalk
            && FixtureManager.MatchPlayedInLastXDaysForClub(days, club._clubID);
    }

    /// <summary>After a draw with a side of a higher division nobody boos.</summary>
    private static bool HasSomethingToBoo(Club club) => FixtureManager.MatchPlayedInLastXDaysForClub(2, club._clubID)
        && FixtureManager.GetLastXFixturesForClub(club._clubID, 1) is [var last] && last.GetWinner() != club
        && (last.GetLoser() == club || Math.Min(last._homeTeam!._tier, last._awayTeam!._tier) == club._tier);

    private static void QuestionUser(Club club, UserMessageData story)
    {
        var week = DateManager.GetWeek();
        if (story.BoardQuestionConfdenceInYouWeek != -1 && week < story.BoardQuestionConfdenceInYouWeek + weeksBetweenBoardTalks) return;
        PanelManager.ShowTickerTapeMessage(club, TickerTapePanelType.BoardConfidenceInYou, null, "ButtonOkay");
        story.BoardQuestionConfdenceInYouWeek = week;
    }
}
