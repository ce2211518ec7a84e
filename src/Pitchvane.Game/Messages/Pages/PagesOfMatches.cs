using static Pitchvane.Game.FrontPage;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.Newspaper.Subject;

namespace Pitchvane.Game;

/// <summary>News of results, runs, cups and leagues.</summary>
internal static class PagesOfMatches
{
    private const int waysAfterDecision = 10, waysAfterDraw = 8;

    private static readonly Wording
        score = new(page => Scoreline.Headline(page.Match)),
        result = InPlayoffs(AndKicks(Say("NewsSubTextResult", HomeClub, HomeGoals, AwayGoals, AwayClub))),
        quietDressingRoom = Vary("NewsQuoteTeamLosesInSemiFinalOfAnyCup", OurManager),
        happyPlayer = Vary("NewsQuoteWin", waysAfterDecision, Interviewed),
        sadPlayer = Vary("NewsQuoteLose", waysAfterDecision, Interviewed),
        relievedPlayer = OneOf(
            Say("NewsQuoteWin", Interviewed), Say("NewsQuoteWin3", Interviewed), Say("NewsQuoteWin4", Interviewed),
            Say("NewsQuoteWin5", Interviewed), Say("NewsQuoteWin7", Interviewed), Say("NewsQuoteWin8", Interviewed),
            Say("NewsQuoteWin10", Interviewed));

    private static readonly Wording[]
        wins =
        [
            Say("NewsHeadlineWin2", OurClub), Say("NewsHeadlineWin1", Hero, OurClub),
            Only(x => Margin(x) > 0 && LosersGoals(x) == 0, Say("NewsHeadlineWin3", OurClub, TheClub, Ground)),
            Only(x => Margin(x) > 0, Say("NewsHeadlineWin4", OurClub, TheClub)),
            Only(x => Margin(x) > 0, Say("NewsHeadlineWin7", OurClub, TheClub)),
            Only(x => Margin(x) > 2, Say("NewsHeadlineWin5", OurClub)), Only(x => Margin(x) <= 1, Say("NewsHeadlineWin6", OurClub)),
            Only(x => Margin(x) == 0, Say("NewsHeadlineWin8", OurClub)),
        ],
        draws =
        [
            Say("NewsHeadlineDraw3", OurClub, TheClub), Say("NewsHeadlineDraw2", OurClub), Say("NewsHeadlineDraw4", OurClub, TheClub),
            Say("NewsHeadlineDraw6", OurClub, TheClub),
            Only(x => LosersGoals(x) == 0, Say("NewsHeadlineDraw1", Ground)),
            Only(x => LosersGoals(x) > 1, Say("NewsHeadlineDraw5", Ground)),
        ],
        losses =
        [
            Say("NewsHeadlineLose4", OurClub, TheClub), Say("NewsHeadlineLose6", OurClub), Say("NewsHeadlineLose7", OurClub, TheClub),
            Only(x => Margin(x) > 0 && LosersGoals(x) == 0, Say("NewsHeadlineLose3", TheClub, OurClub, Ground)),
            Only(x => Margin(x) > 0, Say("NewsHeadlineLose2", OurClub, TheClub)),
            Only(x => Margin(x) > 2, Say("NewsHeadlineLose1", OurClub, Ground)),
            Only(x => Margin(x) <= 1, Say("NewsHeadlineLose5", OurClub)), Only(x => Margin(x) == 0, Say("NewsHeadlineLose8", OurClub)),
        ];

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> Rows = new()
    {
        [NewsHeadlineScoreWin] = new(
            score, InPlayoffs(Vary("NewsSubTextScoreWin", Hero, Winner, Loser)), Vary("NewsQuoteScoreWin", Hero, WinnersManager)),
        [NewsHeadlineScoreLose] = new(
            score, InPlayoffs(Vary("NewsSubTextScoreLose", Loser, Winner, Hero)), Vary("NewsQuoteScoreLose", LosersManager, Hero, Loser)),
        [Win] = Report(OneOf(wins), happyPlayer, happyPlayer),
        [Draw] = Report(OneOf(draws), Vary("NewsQuoteDraw", waysAfterDraw, Interviewed), relievedPlayer),
        [Loss] = Report(OneOf(losses), sadPlayer, relievedPlayer),

        [ExceptionalResult] = new(
            Vary("NewsHeadlineExceptionalResult", OurClub), Vary("NewsSubTextExceptionalResult", OurClub, TheClub),
            Vary("NewsQuoteExceptionalResult", OurManager)),
        [PoorResult1] = new(
            Vary("NewsHeadlinePoorResult"), Vary("NewsSubTextPoorResult", OurManager, TheClub), Vary("NewsQuotePoorResult", OurManager)),
        [WinlessRun] = new(
            Vary("NewsHeadlineWinlessRun", OurClub), Vary("NewsSubWinlessRun", OurClub, Number), Vary("NewsQuoteWinlessRun", OurManager)),
        [UnbeatenRun] = new(
            Vary("NewsHeadlineunbeatenrun", OurClub), Vary("NewsSubunbeatonrun", OurClub, Number),
            Vary("NewsQuoteunbeatenrun", OurManager)),
        [WinStreak] = new(
            Vary("NewsHeadlineWinstreak", OurClub),
            OneOf(
                Say("NewsSubWinstreak", OurClub), Say("NewsSubWinstreak2", OurClub), Say("NewsSubWinstreak3", OurClub),
                Only(_ => DateManager.gameDate.Month != Timetable.May, Say("NewsSubWinstreak4", OurClub))),
            OneOf(
                Say("NewsQuoteWinstreak", OurManager), Only(_ => HasWonNothing, Say("NewsQuoteWinstreak2", OurManager)),
                Say("NewsQuoteWinstreak3", OurManager), Say("NewsQuoteWinstreak4", OurManager))),

        [TeamWinsCups] = new(
            Vary("NewsHeadlineTeamWinsCups", TheClub, Cup), Vary("NewsSubTextTeamWinsCups", TheClub, Cup),
            Vary("NewsQuoteTeamWinsCups", TheClubsManager)),
        [TeamLosesInSemiFinalOfAnyCup] = new(
            Vary("NewsHeadlineTeamLosesInSemiFinalOfAnyCup", OurClub), Vary("NewsSubTextTeamLosesInSemiFinalOfAnyCup", OurClub, Cup),
            quietDressingRoom),
        [CupFinalLoss] = new(
            Vary("NewsHeadlineCupFinalLoss", OurClub), Vary("NewsSubTextCupFinalLoss", OurClub, TheClub, Cup), quietDressingRoom),
        [TeamLosesCupGameToLowRankedTeam] = new(
            Vary("NewsHeadlineTeamLosesCupGameToLowRankedTeam", OurClub, Cup),
            Vary("NewsSubTextTeamLosesCupGameToLowRankedTeam", OurClub, Cup),
            Vary("NewsQuoteTeamLosesCupGameToLowRankedTeam", OurManager)),
        [GoodCupResult] = new(
            Vary("NewsHeadlineGoodCupResult", OurClub), Vary("NewsSubTextGoodCupResult", OurClub, TheClub),
            Vary("NewsQuoteGoodCupResult", OurManager)),
        [TeamwinsLeague] = new(
            Vary("NewsHeadlineTeamwinsLeague", TheClub), Vary("NewsSubTextTeamwinsLeague", TheClub, Cup),
            Vary("NewsQuoteTeamwinsLeague", TheClubsManager)),
        [TeamPromoted] = new(
            Vary("NewsHeadlineTeamPromoted", OurClub), Vary("NewsSubTextTeamPromoted", OurClub, LeagueAbove),
            Vary("NewsQuoteTeamPromoted", OurManager)),
        [AvoidRelegation] = new(
            Vary("NewsHeadlineAvoidRelegation", OurClub), Vary("NewsSubTextAvoidRelegation", OurClub, OurLeague),
            Vary("NewsQuoteAvoidRelegation", OurManager)),
        [TournamentWin] = new(
            Vary("NewsHeadlineTournamentWin", Champions), Vary("NewsSubTextTournamentWin", Champions, Tournament, MadeUpScore, RunnersUp),
            Vary("NewsQuoteTournamentWin", ThePlayer)),
    };

    /// <param name="through">What is said by somebody who goes on: not every such evening was won.</param>
    private static FrontPage Report(Wording headline, Wording quote, Wording through) => new(
        ByTie(headline, Vary("NewsHeadlineThrough", OurClub), Vary("NewsHeadlineOut", OurClub)), result,
        ByTie(quote, through, sadPlayer));

    /// <summary>After a second leg it counts who goes on, not who won that evening.</summary>
    private static Wording ByTie(Wording usual, Wording through, Wording isOver) => new(page =>
        (page.Topic.Match is not { } match || !match.IsSecondLegMatch() || FixtureManager.GetLinked(match) is not { } first ? usual
            : ContinentalCompetition.GetTieWinner(first, match) == MyClub ? through : isOver).Write(page));

    /// <summary>No title and no cup, this season.</summary>
    private static bool HasWonNothing =>
        MyClub is { } club && !club.HasWonLeague() && !club.HasWonDomesticCup() && !club.HasWonInternationalCup();

    private static int LosersGoals(Newspaper page) => page.Topic.Match is { } match ? Math.Min(match.HomeGoals, match.AwayGoals) : -1;

    private static int Margin(Newspaper page) => page.Topic.Match is { } match ? Math.Abs(match.HomeGoals - match.AwayGoals) : -1;

    private static Wording AndKicks(Wording goals) => new(page => goals.Write(page) is { } told
        ? Scoreline.AndKicks(Scoreline.AndBothLegs(told, page.Match), page.Match) : null);

    /// <summary>A play-off is no Saturday like any other: the page says first what was played for.</summary>
    private static Wording InPlayoffs(Wording words) => new(page =>
    {
        var told = words.Write(page);
        return told is null || page.Match.PlayoffStage == PlayoffStage.None ? told : $"{page.Match.GetTitle()} · {told}";
    });
}
