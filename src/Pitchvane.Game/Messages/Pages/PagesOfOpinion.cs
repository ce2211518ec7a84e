using static Pitchvane.Game.FrontPage;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.Newspaper.Subject;

namespace Pitchvane.Game;

/// <summary>What fans, players and the manager make of the last match.</summary>
internal static class PagesOfOpinion
{
    private static readonly Wording
        angryFan = Say("NewsQuoteSharedFansNotHappy", OurClub),
        happyFan = Say("NewsQuotePositiveshared", OurClub),
        sorryPlayer = Say("NewsQuotePlayersToBlame", Spokesman),
        proudPlayer = Say("NewsQuotePlayersPositiveShared", LoudestVoice),
        shadows = Say("NewsSubTextSuperPerformance", OurClub, FirstClub),
        credit = Say("NewsSubTextPlayersManagementDeserve", FirstClub),
        singing = Say("NewsSubTextFansHailProgess", OurClub, FirstClub),
        moreToCome = Say("NewsSubTextStillMoreToCome", OurClub, LoudestVoice, FirstClub);

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> Rows = new()
    {
        [PlayersLackPassion] = new(Say("NewsHeadlinePlayersLackPassion"), Say("NewsSubTextPlayersLackPassion", OurClub, FirstClub), angryFan),
        [SimplyNotGoodEnough] = new(Say("NewsHeadlineSimplyNotGood"), Say("NewsSubTextSimplyNotGood", FirstClub), angryFan),
        [ChangesNeededToImprove] = new(Say("NewsHeadlineChangesNeeded"), Say("NewsSubTextChangesNeeded", OurClub, FirstClub), angryFan),
        [PlayersNotPlayingForTheShirt] = new(Say("NewsHeadlinePlayersNotPlaying"), Say("NewsSubTextPlayersNotPlaying"), angryFan),
        [PlayersNotGoodEnough] = new(Say("NewsHeadlinePlayersNotGoodEnough"), Say("NewsSubTextPlayersNotGoodEnough", OurClub), angryFan),
        [FansBlastManagerSelection] = new(Say("NewsHeadlineFansBlastSelection"), Say("NewsSubTextFansBlastSelection"), angryFan),
        [ManagerClueless] = new(Say("NewsHeadlineFansManagerClueless", OurManager), Say("NewsSubTextFansManagerClueless", OurClub, OurManager, FirstClub), angryFan),
        [ChangesNeededFromTopDown] = new(Say("NewsHeadlineFansChangesFromTop"), Say("NewsSubTextFansChangesFromTop"), angryFan),

        [PlayersToBlame] = new(Say("NewsHeadlinePlayersToBlame"), Say("NewsSubTextPlayersToBlame", Spokesman), sorryPlayer),
        [BlastTeammatesPerformance] = new(Say("NewsHeadlinePlayerBlastsTeamMates", Spokesman),
            Say("NewsSubTextPlayerBlastsTeamMates", Spokesman, FirstClub), sorryPlayer),
        [BlameUs] = new(Say("NewsHeadlineBlameUs", Spokesman), Say("NewsSubTextBlameUs", Spokesman, FirstClub), sorryPlayer),
        [PlayersLettingTheFansDown] = new(Say("NewsHeadlinePlayersLettingFansDown", Spokesman), Say("NewsSubTextPlayersLettingFansDown", Spokesman), sorryPlayer),
        [FansDeserveMore] = new(Say("NewsHeadlineFansDeserveMore", Spokesman), Say("NewsSubTextFansDeserveMore", Spokesman, FirstClub), sorryPlayer),

        [SuperPerformance] = new(Say("NewsHeadlineSuperPerformance"), shadows, happyFan),
        [TeamLookingGood] = new(Say("NewsHeadlineTeamLookingGood", OurClub), shadows, happyFan),
        [SoFarSoGood] = new(Say("NewsHeadlineSoFarSoGood"), Say("NewsSubTextSoFarSoGood", FirstClub), happyFan),
        [PlayersAndManagementDeserveCredit] = new(Say("NewsHeadlinePlayersManagementDeserve"), credit, happyFan),
        [AnotherSolidPerformance] = new(Say("NewsHeadlineAnotherSolid", OurClub), credit, happyFan),
        [FansHailGoodTeam] = new(Say("NewsHeadlineFansHailProgess"), singing, happyFan),
        [FansHopeTeamCanKeepPerforming] = new(Say("NewsHeadlineFansHopeTeamCanKeepPerforming"), singing, happyFan),
        [ManagerDoingFineJob] = new(Say("NewsHeadlinePlayersManagementDeserve", OurManager), singing, happyFan),

        [StillMoreToCome] = new(Say("NewsHeadlineStillMoreToCome"), moreToCome, proudPlayer),
        [WeWillKeepImproving] = new(Say("NewsHeadlineWeWillKeepImproving", LoudestVoice), moreToCome, proudPlayer),
        [FansSupportAmazing] = new(Say("NewsHeadlineFansSupportAmazing"), Say("NewsSubtextFansSupportAmazing", LoudestVoice, OurClub), proudPlayer),
        [HailsTheManagerAndThePlayers] = new(
            Say("NewsHeadlineHailsTheManagerPlayers", Spokesman), Say("NewsSubTextHailsTheManagerPlayers", Spokesman, FirstClub),
            Say("NewsQuotePlayersPositiveShared", Spokesman)),
        [ManagementAndPlayersFocused] = new(Say("NewsHeadlineManagementPlayersFocused"), Say("NewsSubTextManagementPlayersFocused", LoudestVoice), proudPlayer),

        [FansTurnOn] = new(Say("NewsHeadlineFansTurnOnPlayer", FirstPlayerAtClub), Say("NewsSubTextFansTurnOnPlayer", FirstPlayerAtClub),
            Say("NewsQuoteFansTurnOnPlayer", FirstPlayerAtClub)),
        [CriticisesTeammates] = new(
            Say("NewsHeadlinePlayerCriticisesTeamMates", FirstPlayerAtClub), Say("NewsSubTextPlayerCriticisesTeamMates", FirstPlayerAtClub, SecondClub),
            Say("NewsQuotePlayerCriticisesTeamMates", FirstPlayerAtClub)),
        [PlayersPraiseManager] = new(
            Say("NewsHeadlinePlayersPraiseManager", OurManager), Say("NewsSubTextPlayersPraiseManager", FirstClub),
            Say("NewsQuotePlayersPraiseManager", OurManager, LoudestVoice)),
        [ManagerPraisesImpressive] = new(
            Say("NewsHeadlineManagerPraisesPlayer", OurManager, FirstPlayer), Say("NewsSubTextManagerPraisesPlayer", OurManager, FirstPlayer, SecondClub),
            Say("NewsQuoteManagerPraisesPlayer", FirstPlayer, OurManager)),
        [FansUnhappyWithLazy] = new(
            Say("NewsHeadlineFansUnhappyWithLazyPlayers", FirstPlayer), Say("NewsSubTextFansUnhappyWithLazyPlayers", OurClub, FirstPlayer, SecondClub),
            Say("NewsQuoteFansUnhappyWithLazyPlayers", FirstPlayer, OurClub)),
        [SlamsHisPlayersForLackOfEffort] = new(
            ByRole(Say("NewsHeadlineManagerSlamsLackOfEffort", OurManager), Say("NewsHeadlineFansSlamsLackOfEffort")),
            ByRole(Say("NewsSubTextManagerSlamsLackOfEffort", OurManager, FirstClub), Say("NewsSubFansSlamsLackOfEffort", OurClub, FirstClub)),
            ByRole(Say("NewsQuoteManagerSlamsLackOfEffort", OurManager), Say("NewsQuoteFansSlamsLackOfEffort", OurClub))),
    };
}
