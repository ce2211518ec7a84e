using static Pitchvane.Game.FrontPage;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.Newspaper.Subject;

namespace Pitchvane.Game;

/// <summary>News of results, runs, cups and leagues.</summary>
internal static class PagesOfMatches
{
    private static readonly Wording
        score = page => Scoreline.Headline(page.Match),
        result = InPlayoffs(AndKicks(Say("NewsSubTextResult", HomeClub, HomeGoals, AwayGoals, AwayClub))),
        quietDressingRoom = Say("NewsQuoteTeamLosesInSemiFinalOfAnyCup", OurManager);

    private static readonly Wording[]
        wins =
        [
            Only(x => LosersGoals(x) == 0, Say("NewsHeadlineWin3", OurClub, TheClub, Ground)), Say("NewsHeadlineWin2", OurClub),
            Say("NewsHeadlineWin1", Hero, OurClub), Say("NewsHeadlineWin4", OurClub, TheClub),
            Only(x => Margin(x) > 2, Say("NewsHeadlineWin5", OurClub)), Only(x => Margin(x) == 1, Say("NewsHeadlineWin6", OurClub)),
        ],
        draws =
        [
            Say("NewsHeadlineDraw3", OurClub, TheClub), Say("NewsHeadlineDraw2", OurClub), Say("NewsHeadlineDraw4", OurClub, TheClub),
            Only(x => LosersGoals(x) == 0, Say("NewsHeadlineDraw1", Ground)),
            Only(x => LosersGoals(x) > 1, Say("NewsHeadlineDraw5", Ground)),
        ],
        losses =
        [
            Only(x => LosersGoals(x) == 0, Say("NewsHeadlineLose3", TheClub, OurClub, Ground)),
            Say("NewsHeadlineLose2", OurClub, TheClub), Say("NewsHeadlineLose4", OurClub, TheClub),
            Only(x => Margin(x) > 2, Say("NewsHeadlineLose1", OurClub, Ground)),
            Only(x => Margin(x) == 1, Say("NewsHeadlineLose5", OurClub)),
            Say("NewsHeadlineLose6", OurClub),
        ];

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> Rows = new()
    {
        [NewsHeadlineScoreWin] = new(score,
            InPlayoffs(ByStory(Say("NewsSubTextWin1", Hero, Winner), Say("NewsSubTextWin2", Hero, Winner, Loser),
                Say("NewsSubTextWin3", Winner, Hero))),
            ByStory(Say("NewsQuoteWin1", Hero, WinnersManager), Say("NewsQuoteWin2", Hero, WinnersManager),
                Say("NewsQuoteWin3", WinnersManager, Hero))),
        [NewsHeadlineScoreLose] = new(score,
            InPlayoffs(ByStory(Say("NewsSubTextLose1", Loser, Winner, Hero), Say("NewsSubTextLose2", Hero, Winner),
                Say("NewsSubTextLose3", Loser, Winner, Hero))),
            ByStory(Say("NewsQuoteLose1", LosersManager, Hero), Say("NewsQuoteLose2", Hero, Loser),
                Say("NewsQuoteLose3", LosersManager, Hero))),
        [Win] = new(
            OneOf(wins), result,
            OneOf(Say("NewsQuoteWin4", OurCaptain), Say("NewsQuoteWin5", OurCaptain), Say("NewsQuoteWin6", OurCaptain),
                Say("NewsQuoteWin7", OurCaptain))),
        [Draw] = new(
            OneOf(draws), result,
            OneOf(Say("NewsQuoteDraw", OurCaptain), Say("NewsQuoteDraw2", OurCaptain), Say("NewsQuoteDraw3", OurCaptain),
                Say("NewsQuoteDraw4", OurCaptain))),
        [Loss] = new(
            OneOf(losses), result,
            OneOf(Say("NewsQuoteLose3", OurCaptain), Say("NewsQuoteLose4", OurCaptain), Say("NewsQuoteLose5", OurCaptain),
                Say("NewsQuoteLose6", OurCaptain))),

        [ExceptionalResult] = new(
            OneOf(
                Say("NewsHeadlineExceptionalResult", OurClub), Say("NewsHeadlineExceptionalResult2", OurClub),
                Say("NewsHeadlineExceptionalResult3", OurClub), Say("NewsHeadlineExceptionalResult4", OurClub)),
            OneOf(
                Say("NewsSubTextExceptionalResult", OurClub, TheClub), Say("NewsSubTextExceptionalResult2", OurClub, TheClub),
                Say("NewsSubTextExceptionalResult3", OurClub, TheClub), Say("NewsSubTextExceptionalResult4", OurClub, TheClub)),
            OneOf(
                Say("NewsQuoteExceptionalResult", OurManager), Say("NewsQuoteExceptionalResult2", OurManager),
                Say("NewsQuoteExceptionalResult3", OurManager), Say("NewsQuoteExceptionalResult4", OurManager))),
        [PoorResult1] = new(
            Say("NewsHeadlinePoorResult1"), Say("NewsSubTextPoorResult1", OurManager, TheClub), Say("NewsQuotePoorResult1", OurManager)),
        [WinlessRun] = new(
            OneOf(
                Say("NewsHeadlineWinlessRun", OurClub),
                Say("NewsHeadlineWinlessRun2", OurClub),
                Say("NewsHeadlineWinlessRun3", OurClub),
                Say("NewsHeadlineWinlessRun4", OurClub)),
            OneOf(
                Say("NewsSubWinlessRun", OurClub, Number),
                Say("NewsSubWinlessRun2", OurClub, Number),
                Say("NewsSubWinlessRun3", OurClub, Number),
                Say("NewsSubWinlessRun4", OurClub, Number)),
            OneOf(
                Say("NewsQuoteWinlessRun", OurManager),
                Say("NewsQuoteWinlessRun2", OurManager),
                Say("NewsQuoteWinlessRun3", OurManager),
                Say("NewsQuoteWinlessRun4", OurManager))),
        [UnbeatenRun] = new(
            OneOf(
                Say("NewsHeadlineunbeatenrun", OurClub), Say("NewsHeadlineunbeatenrun2", OurClub),
                Say("NewsHeadlineunbeatenrun3", OurClub), Say("NewsHeadlineunbeatenrun4", OurClub)),
            OneOf(
                Say("NewsSubunbeatonrun", OurClub, Number), Say("NewsSubunbeatonrun2", OurClub, Number),
                Say("NewsSubunbeatonrun3", OurClub, Number), Say("NewsSubunbeatonrun4", OurClub, Number)),
            OneOf(
                Say("NewsQuoteunbeatenrun", OurManager), Say("NewsQuoteunbeatenrun2", OurManager),
                Say("NewsQuoteunbeatenrun3", OurManager), Say("NewsQuoteunbeatenrun4", OurManager))),
        [WinStreak] = new(
            OneOf(
                Say("NewsHeadlineWinstreak", OurClub),
                Say("NewsHeadlineWinstreak2", OurClub),
                Say("NewsHeadlineWinstreak3", OurClub),
                Say("NewsHeadlineWinstreak4", OurClub)),
            OneOf(
                Say("NewsSubWinstreak", OurClub),
                Say("NewsSubWinstreak2", OurClub),
                Say("NewsSubWinstreak3", OurClub),
                Say("NewsSubWinstreak4", OurClub)),
            OneOf(
                Say("NewsQuoteWinstreak", OurManager),
                Say("NewsQuoteWinstreak2", OurManager),
                Say("NewsQuoteWinstreak3", OurManager),
                Say("NewsQuoteWinstreak4", OurManager))),

        [TeamWinsCups] = new(
            OneOf(
                Say("NewsHeadlineTeamWinsCups", TheClub, Cup), Say("NewsHeadlineTeamWinsCups2", TheClub, Cup),
                Say("NewsHeadlineTeamWinsCups3", TheClub, Cup), Say("NewsHeadlineTeamWinsCups4", TheClub, Cup)),
            OneOf(
                Say("NewsSubTextTeamWinsCups", TheClub, Cup), Say("NewsSubTextTeamWinsCups2", TheClub, Cup),
                Say("NewsSubTextTeamWinsCups3", TheClub, Cup), Say("NewsSubTextTeamWinsCups4", TheClub, Cup)),
            OneOf(
                Say("NewsQuoteTeamWinsCups", TheClubsManager),
                Say("NewsQuoteTeamWinsCups2", TheClubsManager),
                Say("NewsQuoteTeamWinsCups3", TheClubsManager),
                Say("NewsQuoteTeamWinsCups4", TheClubsManager))),
        [TeamLosesInSemiFinalOfAnyCup] = new(
            Say("NewsHeadlineTeamLosesInSemiFinalOfAnyCup", OurClub), Say("NewsSubTextTeamLosesInSemiFinalOfAnyCup", OurClub, Cup),
            quietDressingRoom),
        [CupFinalLoss] = new(
            Say("NewsHeadlineCupFinalLoss", OurClub), Say("NewsSubTextCupFinalLoss", OurClub, TheClub, Cup), quietDressingRoom),
        [TeamLosesCupGameToLowRankedTeam] = new(
            Say("NewsHeadlineTeamLosesCupGameToLowRankedTeam", OurClub, Cup),
            Say("NewsSubTextTeamLosesCupGameToLowRankedTeam", OurClub, Cup),
            Say("NewsQuoteTeamLosesCupGameToLowRankedTeam", OurManager)),
        [GoodCupResult] = new(Say("NewsHeadlineGoodCupResult", OurClub), Say("NewsQuoteGoodCupResult", OurClub, TheClub),
            Say("NewsQuoteExceptionalResult", OurManager, TheClub)),
        [TeamwinsLeague] = new(
            OneOf(
                Say("NewsHeadlineTeamwinsLeague", TheClub), Say("NewsHeadlineTeamwinsLeague2", TheClub),
                Say("NewsHeadlineTeamwinsLeague3", TheClub), Say("NewsHeadlineTeamwinsLeague4", TheClub)),
            OneOf(
                Say("NewsSubTextTeamwinsLeague", TheClub, Cup), Say("NewsSubTextTeamwinsLeague2", TheClub, Cup),
                Say("NewsSubTextTeamwinsLeague3", TheClub, Cup), Say("NewsSubTextTeamwinsLeague4", TheClub, Cup)),
            OneOf(
                Say("NewsQuoteTeamwinsLeague", TheClubsManager),
                Say("NewsQuoteTeamwinsLeague2", TheClubsManager),
                Say("NewsQuoteTeamwinsLeague3", TheClubsManager),
                Say("NewsQuoteTeamwinsLeague4", TheClubsManager))),
        [TeamPromoted] = new(
            Say("NewsHeadlineTeamPromoted", OurClub), Say("NewsSubTextTeamPromoted", OurClub, LeagueAbove),
            Say("NewsQuoteTeamPromoted", OurManager)),
        [AvoidRelegation] = new(Say("NewsHeadlineAvoidRelegation", OurClub), Say("NewsSubTextAvoidRelegation", OurClub, OurLeague),
            Say("NewsQuoteAvoidRelegation", OurManager)),
        [TournamentWin] = new(
            Say("NewsHeadlineTournamentWin", Champions, RunnersUp, Tournament),
            Say("NewsSubTextTournamentWin", Champions, Tournament, MadeUpScore, RunnersUp),
            Say("NewsQuoteTournamentWin", ThePlayer)),
    };

    private static int LosersGoals(Newspaper page) => page.Topic.Match is { } match ? Math.Min(match.HomeGoals, match.AwayGoals) : -1;

    private static int Margin(Newspaper page) => page.Topic.Match is { } match ? Math.Abs(match.HomeGoals - match.AwayGoals) : -1;

    private static Wording AndKicks(Wording goals) => page => goals(page) is { } told
        ? Scoreline.AndKicks(Scoreline.AndBothLegs(told, page.Match), page.Match) : null;

    /// <summary>A play-off is no Saturday like any other: the page says first what was played for.</summary>
    private static Wording InPlayoffs(Wording words) => page =>
        words(page) is { } told && page.Match.PlayoffStage != PlayoffStage.None ? $"{page.Match.GetTitle()}: {told}" : words(page);
}
