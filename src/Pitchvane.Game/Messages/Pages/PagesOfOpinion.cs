using static Pitchvane.Game.FrontPage;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.Newspaper.Subject;

namespace Pitchvane.Game;

/// <summary>What fans, players and the manager make of the last match. Several kinds of news may come down to one verdict.</summary>
internal static class PagesOfOpinion
{
    private static readonly Wording
        angryFan = Vary("NewsQuoteSharedFansNotHappy", OurClub),
        happyFan = Vary("NewsQuotePositiveshared", OurClub),
        sorryPlayer = Vary("NewsQuotePlayersToBlame", Spokesman),
        proudPlayer = Vary("NewsQuotePlayersPositiveShared", LoudestVoice);

    private static readonly FrontPage
        noFight = new(Vary("NewsHeadlinePlayersLackPassion"), Vary("NewsSubTextPlayersLackPassion", OurClub, TheClub), angryFan),
        noClass = new(Vary("NewsHeadlineSimplyNotGood"), Vary("NewsSubTextSimplyNotGood", OurClub, TheClub), angryFan),
        ourFault = new(Vary("NewsHeadlinePlayersToBlame", Spokesman), Vary("NewsSubTextPlayersToBlame", Spokesman, TheClub), sorryPlayer),

        goodTimes = new(Vary("NewsHeadlineSuperPerformance", OurClub), Vary("NewsSubTextSuperPerformance", OurClub, TheClub), happyFan),
        goodWork = new(
            Vary("NewsHeadlinePlayersManagementDeserve"), Vary("NewsSubTextPlayersManagementDeserve", OurClub, TheClub), happyFan),
        singing = new(Vary("NewsHeadlineFansHailProgess"), Vary("NewsSubTextFansHailProgess", OurClub, TheClub), happyFan),
        moreToCome = new(
            Vary("NewsHeadlineStillMoreToCome", LoudestVoice), Vary("NewsSubTextStillMoreToCome", OurClub, LoudestVoice, TheClub),
            proudPlayer);

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> Rows = new()
    {
        [PlayersLackPassion] = noFight,
        [PlayersNotPlayingForTheShirt] = noFight,
        [SimplyNotGoodEnough] = noClass,
        [PlayersNotGoodEnough] = noClass,
        [ChangesNeededToImprove] = new(
            Vary("NewsHeadlineChangesNeeded"), Vary("NewsSubTextChangesNeeded", OurClub, TheClub), angryFan),
        [ChangesNeededFromTopDown] = new(
            Vary("NewsHeadlineFansChangesFromTop"), Vary("NewsSubTextFansChangesFromTop", OurClub, TheClub), angryFan),
        [FansBlastManagerSelection] = new(
            Vary("NewsHeadlineFansBlastSelection"), Vary("NewsSubTextFansBlastSelection", OurClub, TheClub), angryFan),
        [ManagerClueless] = new(
            Vary("NewsHeadlineFansManagerClueless", OurManager), Vary("NewsSubTextFansManagerClueless", OurClub, OurManager, TheClub),
            angryFan),

        [PlayersToBlame] = ourFault,
        [BlameUs] = ourFault,
        [PlayersLettingTheFansDown] = ourFault,
        [FansDeserveMore] = ourFault,
        [BlastTeammatesPerformance] = new(
            Vary("NewsHeadlinePlayerBlastsTeamMates", Spokesman), Vary("NewsSubTextPlayerBlastsTeamMates", Spokesman, TheClub),
            sorryPlayer),

        [SuperPerformance] = goodTimes,
        [TeamLookingGood] = goodTimes,
        [SoFarSoGood] = goodTimes,
        [AnotherSolidPerformance] = goodTimes,
        [PlayersAndManagementDeserveCredit] = goodWork,
        [ManagerDoingFineJob] = goodWork,
        [FansHailGoodTeam] = singing,
        [FansHopeTeamCanKeepPerforming] = singing,

        [StillMoreToCome] = moreToCome,
        [WeWillKeepImproving] = moreToCome,
        [FansSupportAmazing] = new(
            Vary("NewsHeadlineFansSupportAmazing", LoudestVoice), Vary("NewsSubtextFansSupportAmazing", LoudestVoice, OurClub),
            proudPlayer),
        [HailsTheManagerAndThePlayers] = new(
            Vary("NewsHeadlineHailsTheManagerPlayers", Spokesman), Vary("NewsSubTextHailsTheManagerPlayers", Spokesman, TheClub),
            Vary("NewsQuotePlayersPositiveShared", Spokesman)),
        [ManagementAndPlayersFocused] = new(
            Vary("NewsHeadlineManagementPlayersFocused"), Vary("NewsSubTextManagementPlayersFocused", LoudestVoice), proudPlayer),

        [FansTurnOn] = new(
            Vary("NewsHeadlineFansTurnOnPlayer", ThePlayerAtClub), Vary("NewsSubTextFansTurnOnPlayer", ThePlayerAtClub),
            Vary("NewsQuoteFansTurnOnPlayer", ThePlayerAtClub)),
        [CriticisesTeammates] = new(
            Vary("NewsHeadlinePlayerCriticisesTeamMates", ThePlayerAtClub),
            Vary("NewsSubTextPlayerCriticisesTeamMates", ThePlayerAtClub, OtherClub),
            Vary("NewsQuotePlayerCriticisesTeamMates", ThePlayerAtClub)),
        [PlayersPraiseManager] = new(
            Vary("NewsHeadlinePlayersPraiseManager", OurManager), Vary("NewsSubTextPlayersPraiseManager", TheClub),
            Vary("NewsQuotePlayersPraiseManager", OurManager, LoudestVoice)),
        [ManagerPraisesImpressive] = new(
            Vary("NewsHeadlineManagerPraisesPlayer", OurManager, ThePlayer),
            Vary("NewsSubTextManagerPraisesPlayer", OurManager, ThePlayer, OtherClub),
            Vary("NewsQuoteManagerPraisesPlayer", ThePlayer, OurManager)),
        [FansUnhappyWithLazy] = new(
            Vary("NewsHeadlineFansUnhappyWithLazyPlayers", ThePlayer),
            Vary("NewsSubTextFansUnhappyWithLazyPlayers", OurClub, ThePlayer, OtherClub),
            Vary("NewsQuoteFansUnhappyWithLazyPlayers", ThePlayer, OurClub)),
        [SlamsHisPlayersForLackOfEffort] = new(
            Vary("NewsHeadlineManagerSlamsLackOfEffort", OurManager),
            Vary("NewsSubTextManagerSlamsLackOfEffort", OurManager, TheClub, OurClub),
            Vary("NewsQuoteManagerSlamsLackOfEffort", OurManager, OurClub)),
    };
}
