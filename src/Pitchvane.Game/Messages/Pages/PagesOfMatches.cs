using static Pitchvane.Game.FrontPage;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.Newspaper.Subject;

namespace Pitchvane.Game;

/// <summary>News of results, runs, cups and leagues.</summary>
internal static class PagesOfMatches
{
    private static readonly Wording
        score = page => Scoreline.WithClubs(page.Match),
        result = AndKicks(Say("NewsSubTextResult", HomeClub, HomeGoals, AwayGoals, AwayClub)),
        quietDressingRoom = Say("NewsQuoteTeamLosesInSemiFinalOfAnyCup", OurManager);

    private static readonly Wording[]
        wins = [Say("NewsHeadlineWin3", OurClub, FirstClub, Ground), Say("NewsHeadlineWin2", OurClub), Say("NewsHeadlineWin1", SecondPlayer, OurClub)],
        draws = [Say("NewsHeadlineDraw3", OurClub, FirstClub), Say("NewsHeadlineDraw2", OurClub), Say("NewsHeadlineDraw1", Ground)],
        losses = [Say("NewsHeadlineLose3", FirstClub, OurClub, Ground), Say("NewsHeadlineLose2", OurClub, FirstClub), Say("NewsHeadlineLose1", OurClub, Ground)];

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> Rows = new()
    {
        [NewsHeadlineScoreWin] = new(score,
            ByStory(Say("NewsSubTextWin1", SecondPlayer, Winner), Say("NewsSubTextWin2", SecondPlayer, Winner, Loser), Say("NewsSubTextWin3", Winner, SecondPlayer)),
            ByStory(Say("NewsQuoteWin1", SecondPlayer, WinnersManager), Say("NewsQuoteWin2", SecondPlayer, WinnersManager),
                Say("NewsQuoteWin3", WinnersManager, SecondPlayer))),
        [NewsHeadlineScoreLose] = new(score,
            ByStory(Say("NewsSubTextLose1", Loser, Winner, SecondPlayer), Say("NewsSubTextLose2", SecondPlayer, Winner),
            Say("NewsSubTextLose3", Loser, Winner, SecondPlayer)),
            ByStory(Say("NewsQuoteLose1", LosersManager, SecondPlayer), Say("NewsQuoteLose2", SecondPlayer, Loser), Say("NewsQuoteLose3", LosersManager, SecondPlayer))),
        [Win] = new(page => wins[Rng.Show.Next(0, DataManager.GetPlayer(page.SecondID) is null ? 2 : 3)](page), result,
            OneOf(Say("NewsQuoteWin4", OurCaptain), Say("NewsQuoteWin5", OurCaptain), Say("NewsQuoteWin6", OurCaptain))),
        [Draw] = new(OneOf(draws), result, OneOf(Say("NewsQuoteDraw", OurCaptain), Say("NewsQuoteDraw2", OurCaptain), Say("NewsQuoteDraw3", OurCaptain))),
        [Loss] = new(OneOf(losses), result, OneOf(Say("NewsQuoteLose3", OurCaptain), Say("NewsQuoteLose4", OurCaptain), Say("NewsQuoteLose5", OurCaptain))),

        [ExceptionalResult] = new(
            Say("NewsHeadlineExceptionalResult", OurClub), Say("NewsSubTextExceptionalResult", OurClub, FirstClub), Say("NewsQuoteExceptionalResult", OurManager)),
        [PoorResult1] = new(Say("NewsHeadlinePoorResult1"), Say("NewsSubTextPoorResult1", OurManager, FirstClub), Say("NewsQuotePoorResult1", OurManager)),
        [WinlessRun] = new(Say("NewsHeadlineWinlessRun", OurClub), Say("NewsSubWinlessRun", OurClub, FirstNumber), Say("NewsQuoteWinlessRun", OurManager)),
        [UnbeatenRun] = new(Say("NewsHeadlineunbeatenrun", OurClub), Say("NewsSubunbeatonrun", OurClub, FirstNumber), Say("NewsQuoteunbeatenrun", OurManager)),
        [WinStreak] = new(Say("NewsHeadlineWinstreak", OurClub), Say("NewsSubWinstreak", OurClub), Say("NewsQuoteWinstreak", OurManager)),

        [TeamWinsCups] = new(Say("NewsHeadlineTeamWinsCups", FirstClub, Cup), Say("NewsSubTextTeamWinsCups", FirstClub, Cup),
            Say("NewsQuoteTeamWinsCups", FirstClubsManager)),
        [TeamLosesInSemiFinalOfAnyCup] = new(
            Say("NewsHeadlineTeamLosesInSemiFinalOfAnyCup", OurClub), Say("NewsSubTextTeamLosesInSemiFinalOfAnyCup", OurClub, Cup), quietDressingRoom),
        [CupFinalLoss] = new(Say("NewsHeadlineCupFinalLoss", OurClub), Say("NewsSubTextCupFinalLoss", OurClub, FirstClub, Cup), quietDressingRoom),
        [TeamLosesCupGameToLowRankedTeam] = new(
            Say("NewsHeadlineTeamLosesCupGameToLowRankedTeam", OurClub, Cup), Say("NewsSubTextTeamLosesCupGameToLowRankedTeam", OurClub, Cup),
            Say("NewsQuoteTeamLosesCupGameToLowRankedTeam", OurManager)),
        [GoodCupResult] = new(Say("NewsHeadlineGoodCupResult", OurClub), Say("NewsQuoteGoodCupResult", OurClub, FirstClub),
            Say("NewsQuoteExceptionalResult", OurManager, FirstClub)),
        [TeamwinsLeague] = new(Say("NewsHeadlineTeamwinsLeague", FirstClub), Say("NewsSubTextTeamwinsLeague", FirstClub, Cup),
            Say("NewsQuoteTeamwinsLeague", FirstClubsManager)),
        [TeamPromoted] = new(Say("NewsHeadlineTeamPromoted", OurClub), Say("NewsSubTextTeamPromoted", OurClub, LeagueAbove), Say("NewsQuoteTeamPromoted", OurManager)),
        [AvoidRelegation] = new(Say("NewsHeadlineAvoidRelegation", OurClub), Say("NewsSubTextAvoidRelegation", OurClub, OurLeague),
            Say("NewsQuoteAvoidRelegation", OurManager)),
        [TournamentWin] = new(
            Say("NewsHeadlineTournamentWin", SecondCountry, ThirdCountry, Tournament),
            Say("NewsSubTextTournamentWin", SecondCountry, Tournament, MadeUpScore, ThirdCountry),
            Say("NewsQuoteTournamentWin", FirstPlayer)),
    };

    private static Wording AndKicks(Wording goals) => page => goals(page) is { } told ? Scoreline.AndKicks(told, page.Match) : null;
}
