using static Pitchvane.Game.FrontPage;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.Newspaper.Subject;

namespace Pitchvane.Game;

/// <summary>What fans, players and the manager make of the last match.</summary>
internal static class PagesOfOpinion
{
    private static readonly Wording
        angryFan = OneOf(
            Say("NewsQuoteSharedFansNotHappy", OurClub), Say("NewsQuoteSharedFansNotHappy2", OurClub),
            Say("NewsQuoteSharedFansNotHappy3", OurClub), Say("NewsQuoteSharedFansNotHappy4", OurClub)),
        happyFan = OneOf(
            Say("NewsQuotePositiveshared", OurClub), Say("NewsQuotePositiveshared2", OurClub),
            Say("NewsQuotePositiveshared3", OurClub), Say("NewsQuotePositiveshared4", OurClub)),
        sorryPlayer = OneOf(
            Say("NewsQuotePlayersToBlame", Spokesman), Say("NewsQuotePlayersToBlame2", Spokesman),
            Say("NewsQuotePlayersToBlame3", Spokesman), Say("NewsQuotePlayersToBlame4", Spokesman)),
        proudPlayer = OneOf(
            Say("NewsQuotePlayersPositiveShared", LoudestVoice), Say("NewsQuotePlayersPositiveShared2", LoudestVoice),
            Say("NewsQuotePlayersPositiveShared3", LoudestVoice), Say("NewsQuotePlayersPositiveShared4", LoudestVoice)),
        shadows = Say("NewsSubTextSuperPerformance", OurClub, TheClub),
        credit = Say("NewsSubTextPlayersManagementDeserve", TheClub),
        singing = Say("NewsSubTextFansHailProgess", OurClub, TheClub),
        moreToCome = Say("NewsSubTextStillMoreToCome", OurClub, LoudestVoice, TheClub);

    public static readonly Dictionary<NewsPaperHeadline, FrontPage> Rows = new()
    {
        [PlayersLackPassion] = new(Say("NewsHeadlinePlayersLackPassion"), Say("NewsSubTextPlayersLackPassion", OurClub, TheClub), angryFan),
        [SimplyNotGoodEnough] = new(Say("NewsHeadlineSimplyNotGood"), Say("NewsSubTextSimplyNotGood", TheClub), angryFan),
        [ChangesNeededToImprove] = new(Say("NewsHeadlineChangesNeeded"), Say("NewsSubTextChangesNeeded", OurClub, TheClub), angryFan),
        [PlayersNotPlayingForTheShirt] = new(Say("NewsHeadlinePlayersNotPlaying"), Say("NewsSubTextPlayersNotPlaying"), angryFan),
        [PlayersNotGoodEnough] = new(Say("NewsHeadlinePlayersNotGoodEnough"), Say("NewsSubTextPlayersNotGoodEnough", OurClub), angryFan),
        [FansBlastManagerSelection] = new(Say("NewsHeadlineFansBlastSelection"), Say("NewsSubTextFansBlastSelection"), angryFan),
        [ManagerClueless] = new(
            Say("NewsHeadlineFansManagerClueless", OurManager), Say("NewsSubTextFansManagerClueless", OurClub, OurManager, TheClub),
            angryFan),
        [ChangesNeededFromTopDown] = new(Say("NewsHeadlineFansChangesFromTop"), Say("NewsSubTextFansChangesFromTop"), angryFan),

        [PlayersToBlame] = new(Say("NewsHeadlinePlayersToBlame"), Say("NewsSubTextPlayersToBlame", Spokesman), sorryPlayer),
        [BlastTeammatesPerformance] = new(Say("NewsHeadlinePlayerBlastsTeamMates", Spokesman),
            Say("NewsSubTextPlayerBlastsTeamMates", Spokesman, TheClub), sorryPlayer),
        [BlameUs] = new(Say("NewsHeadlineBlameUs", Spokesman), Say("NewsSubTextBlameUs", Spokesman, TheClub), sorryPlayer),
        [PlayersLettingTheFansDown] = new(
            Say("NewsHeadlinePlayersLettingFansDown", Spokesman), Say("NewsSubTextPlayersLettingFansDown", Spokesman), sorryPlayer),
        [FansDeserveMore] = new(
            Say("NewsHeadlineFansDeserveMore", Spokesman), Say("NewsSubTextFansDeserveMore", Spokesman, TheClub), sorryPlayer),

        [SuperPerformance] = new(Say("NewsHeadlineSuperPerformance"), shadows, happyFan),
        [TeamLookingGood] = new(Say("NewsHeadlineTeamLookingGood", OurClub), shadows, happyFan),
        [SoFarSoGood] = new(Say("NewsHeadlineSoFarSoGood"), Say("NewsSubTextSoFarSoGood", TheClub), happyFan),
        [PlayersAndManagementDeserveCredit] = new(Say("NewsHeadlinePlayersManagementDeserve"), credit, happyFan),
        [AnotherSolidPerformance] = new(Say("NewsHeadlineAnotherSolid", OurClub), credit, happyFan),
        [FansHailGoodTeam] = new(Say("NewsHeadlineFansHailProgess"), singing, happyFan),
        [FansHopeTeamCanKeepPerforming] = new(Say("NewsHeadlineFansHopeTeamCanKeepPerforming"), singing, happyFan),
        [ManagerDoingFineJob] = new(Say("NewsHeadlinePlayersManagementDeserve", OurManager), singing, happyFan),

        [StillMoreToCome] = new(Say("NewsHeadlineStillMoreToCome"), moreToCome, proudPlayer),
        [WeWillKeepImproving] = new(Say("NewsHeadlineWeWillKeepImproving", LoudestVoice), moreToCome, proudPlayer),
        [FansSupportAmazing] = new(
            Say("NewsHeadlineFansSupportAmazing"), Say("NewsSubtextFansSupportAmazing", LoudestVoice, OurClub), proudPlayer),
        [HailsTheManagerAndThePlayers] = new(
            Say("NewsHeadlineHailsTheManagerPlayers", Spokesman), Say("NewsSubTextHailsTheManagerPlayers", Spokesman, TheClub),
            Say("NewsQuotePlayersPositiveShared", Spokesman)),
        [ManagementAndPlayersFocused] = new(
            Say("NewsHeadlineManagementPlayersFocused"), Say("NewsSubTextManagementPlayersFocused", LoudestVoice), proudPlayer),

        [FansTurnOn] = new(
            OneOf(
                Say("NewsHeadlineFansTurnOnPlayer", ThePlayerAtClub), Say("NewsHeadlineFansTurnOnPlayer2", ThePlayerAtClub),
                Say("NewsHeadlineFansTurnOnPlayer3", ThePlayerAtClub), Say("NewsHeadlineFansTurnOnPlayer4", ThePlayerAtClub)),
            OneOf(
                Say("NewsSubTextFansTurnOnPlayer", ThePlayerAtClub), Say("NewsSubTextFansTurnOnPlayer2", ThePlayerAtClub),
                Say("NewsSubTextFansTurnOnPlayer3", ThePlayerAtClub), Say("NewsSubTextFansTurnOnPlayer4", ThePlayerAtClub)),
            OneOf(
                Say("NewsQuoteFansTurnOnPlayer", ThePlayerAtClub), Say("NewsQuoteFansTurnOnPlayer2", ThePlayerAtClub),
                Say("NewsQuoteFansTurnOnPlayer3", ThePlayerAtClub), Say("NewsQuoteFansTurnOnPlayer4", ThePlayerAtClub))),
        [CriticisesTeammates] = new(
            OneOf(
                Say("NewsHeadlinePlayerCriticisesTeamMates", ThePlayerAtClub),
                Say("NewsHeadlinePlayerCriticisesTeamMates2", ThePlayerAtClub),
                Say("NewsHeadlinePlayerCriticisesTeamMates3", ThePlayerAtClub),
                Say("NewsHeadlinePlayerCriticisesTeamMates4", ThePlayerAtClub)),
            OneOf(
                Say("NewsSubTextPlayerCriticisesTeamMates", ThePlayerAtClub, OtherClub),
                Say("NewsSubTextPlayerCriticisesTeamMates2", ThePlayerAtClub, OtherClub),
                Say("NewsSubTextPlayerCriticisesTeamMates3", ThePlayerAtClub, OtherClub),
                Say("NewsSubTextPlayerCriticisesTeamMates4", ThePlayerAtClub, OtherClub)),
            OneOf(
                Say("NewsQuotePlayerCriticisesTeamMates", ThePlayerAtClub), Say("NewsQuotePlayerCriticisesTeamMates2", ThePlayerAtClub),
                Say("NewsQuotePlayerCriticisesTeamMates3", ThePlayerAtClub), Say("NewsQuotePlayerCriticisesTeamMates4", ThePlayerAtClub))),
        [PlayersPraiseManager] = new(
            Say("NewsHeadlinePlayersPraiseManager", OurManager), Say("NewsSubTextPlayersPraiseManager", TheClub),
            Say("NewsQuotePlayersPraiseManager", OurManager, LoudestVoice)),
        [ManagerPraisesImpressive] = new(
            OneOf(
                Say("NewsHeadlineManagerPraisesPlayer", OurManager, ThePlayer),
                Say("NewsHeadlineManagerPraisesPlayer2", OurManager, ThePlayer),
                Say("NewsHeadlineManagerPraisesPlayer3", OurManager, ThePlayer),
                Say("NewsHeadlineManagerPraisesPlayer4", OurManager, ThePlayer)),
            OneOf(
                Say("NewsSubTextManagerPraisesPlayer", OurManager, ThePlayer, OtherClub),
                Say("NewsSubTextManagerPraisesPlayer2", OurManager, ThePlayer, OtherClub),
                Say("NewsSubTextManagerPraisesPlayer3", OurManager, ThePlayer, OtherClub),
                Say("NewsSubTextManagerPraisesPlayer4", OurManager, ThePlayer, OtherClub)),
            OneOf(
                Say("NewsQuoteManagerPraisesPlayer", ThePlayer, OurManager),
                Say("NewsQuoteManagerPraisesPlayer2", ThePlayer, OurManager),
                Say("NewsQuoteManagerPraisesPlayer3", ThePlayer, OurManager),
                Say("NewsQuoteManagerPraisesPlayer4", ThePlayer, OurManager))),
        [FansUnhappyWithLazy] = new(
            OneOf(
                Say("NewsHeadlineFansUnhappyWithLazyPlayers", ThePlayer), Say("NewsHeadlineFansUnhappyWithLazyPlayers2", ThePlayer),
                Say("NewsHeadlineFansUnhappyWithLazyPlayers3", ThePlayer), Say("NewsHeadlineFansUnhappyWithLazyPlayers4", ThePlayer)),
            OneOf(
                Say("NewsSubTextFansUnhappyWithLazyPlayers", OurClub, ThePlayer, OtherClub),
                Say("NewsSubTextFansUnhappyWithLazyPlayers2", OurClub, ThePlayer, OtherClub),
                Say("NewsSubTextFansUnhappyWithLazyPlayers3", OurClub, ThePlayer, OtherClub),
                Say("NewsSubTextFansUnhappyWithLazyPlayers4", OurClub, ThePlayer, OtherClub)),
            OneOf(
                Say("NewsQuoteFansUnhappyWithLazyPlayers", ThePlayer, OurClub),
                Say("NewsQuoteFansUnhappyWithLazyPlayers2", ThePlayer, OurClub),
                Say("NewsQuoteFansUnhappyWithLazyPlayers3", ThePlayer, OurClub),
                Say("NewsQuoteFansUnhappyWithLazyPlayers4", ThePlayer, OurClub))),
        [SlamsHisPlayersForLackOfEffort] = new(
            ByRole(Say("NewsHeadlineManagerSlamsLackOfEffort", OurManager), Say("NewsHeadlineFansSlamsLackOfEffort")),
            ByRole(Say("NewsSubTextManagerSlamsLackOfEffort", OurManager, TheClub), Say("NewsSubFansSlamsLackOfEffort", OurClub, TheClub)),
            ByRole(Say("NewsQuoteManagerSlamsLackOfEffort", OurManager), Say("NewsQuoteFansSlamsLackOfEffort", OurClub))),
    };
}
