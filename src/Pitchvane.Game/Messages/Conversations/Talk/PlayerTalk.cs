using static Pitchvane.Game.Talk;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using static Pitchvane.Game.Unwanted.Advice;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Conversations about players.</summary>
internal static class PlayerTalk
{
    /// <summary>By what the manager makes of it.</summary>
    private static readonly Phrase[] notInPlans =
    [
        "ManagerPlayerNotInPlans", "ManagerPlayerNotInPlansAdvises",
        "ManagerPlayerNotInPlansSquadSize", "ManagerPlayerNotInPlansOverBudget",
    ];

    public static readonly (Rule Rule, Kind[] Kinds)[] Rules =
    [
        (e => e.AboutPlayer is { } player ? Say(e, player._playerName) : null,
        [
            PlayerBehaviour7, PlayerBehaviour1, PlayerBehaviour2, PlayerBehaviour3, PlayerBehaviour5, PlayerBehaviour6,
            ManagerDontSellPlayer, ManagerDontSellPlayerRes, ManagerDisapointedNoSigning, ManagerUnhappyNoSigning,
            ManagerHappyPlayerSigned, PlayerMoansAboutPlayer, ManagerLikesNewSigning, AcademyManagerRecommend, PhysioPlayerReturn,
            SportsScientistPlayerFitnessLow, U23Loanplayers, PhysioSendPlayerRehab, ManagerRedCard, LoanApproachDeclined,
            AssistantPlayerOOP, SpecialistAttTrainingCom,
        ]),
        // Whoever got hurt or left for his country meanwhile has other worries.
        (e => e.GetMsgPlayer() is { } player && (player.IsInjured() || player._onInternationalDuty) ? null : Say(e),
            [PLLowGames, PLNotPicked, PLLoanReq, PlayerINeedToPlayMore]),
        (e => e.AboutPlayer is { } rival && !rival.IsInjured() && !rival.IsSuspended() ? Say(e, rival._playerName) : null, [PLIambetter]),
        (e => e.AboutPlayer is { } player ? SayToRole(e, player._playerName) : null,
            [PlayerDislikesManager, PlayerBehaviour4]),
        (e => Dislike.Of(e) is var (player, coach) ? Say(e, player._playerName, coach._name) : null, [PlayerDislikesCoach]),
        (e => PlayerMove.Of(e) is var (player, club) ? Say(e, player._playerName, club._clubName) : null,
            [ManagerUnhappyWithSale, ManagerUnhappyWithSaleRes, RetrieveLoan]),
        (e => e.AboutPlayer is { } hurt
            ? Say(e, hurt._playerName, StoreManager.GetPlayerRehabPrice(hurt), hurt.GetEstimatedDaysLeftUntilRecoveryString())
            : null, [ManagerRequestPlayerRehab]),
        (e => PlayerPrice.Of(e) is var (player, price) ? Say(e, player._playerName, Money(price)) : null, [ManagerPlayerTerminateRequest]),
        (e => Unwanted.Of(e) is var (player, advice)
            ? Say(notInPlans[(int)(advice == ListHim && player.IsTransferListed() ? SquadIsTooBig : advice)], player._playerName)
            : null, [ManagerPlayerNotInPlans]),
        // By the time the user hears of it, a small injury may be as good as over.
        (e => e.AboutPlayer is { } player && player.GetEstimatedDaysLeftUntilRecovery() > 0 ? SayInjury(e, player) : null,
            [PlayerInjured1, PlayerInjuredTraining]),
        (e => e.AboutPlayer is { } player && player.IsInjured() ? SayInjury(e, player) : null, [InjuredOnDuty]),
        (e => e.AboutPlayer is { } player && player.IsInjured()
            ? Say(e, player._playerName, player.GetEstimatedDaysLeftUntilRecoveryString())
            : null, [PlayerReturnsRehab]),
        (e => e.AboutPlayer is { } player
            ? Say(e, player._playerName, StoreManager.GetBasePrice(StoreManager.PurchaseID.PlayerFitnessProgram))
            : null, [SportsScientistPlayerFitnessboostrequest]),
        (e => e.AboutPlayer is { } player ? Say(e, player._playerName, Player.GetExactRoleString(player._position)) : null,
            [PlayerTrainedNewPos]),
        (e => NewPosition.Of(e) is var (player, position) ? Say(e, player._playerName, Player.GetExactRoleString(position)) : null,
            [SpecialistTrainingCommence]),
        (e => e.AboutPlayer is { } player
            ? Texts.Get(player.IsNearlyFit ? "ConvincePlayerText" : "SpecialistRehabText")
            : null, [SpecialistRehab]),
        (e => ReportOffer.Of(e) is { } offer && e.GetMsgStaff() is { } scout ? OfferReport(e, offer, scout) : null, [ScoutPlayer]),
        (e => MyClub is { } club && e.GetMsgStaff() != null && e.AboutPlayer is { } player ? OfferPotentialReport(club, player) : null,
            [PotentialReportPopRequest]),
        (e => e.GetMsgStaff() is null ? Say(e) : Say("StaffMoraleBoost"), [PL_MoraleBoost]),
        (e => MyClub?.GetStaffMember(StaffType.HeadCoach) is { } coach
            ? Say(e, coach._name, Utils.GetFootball(PlayingStyle.Of(e)))
            : null, [PlayerChangePlaystyle]),
        (e => e.AboutClub is { } club ? Say(e, club._clubName) : null, [PlayerWantsToJoinClub, PlayerUrgesClubToAcceptOffer]),
        (e => Say(e, Player.GetExactRoleString(SoughtPosition.Of(e))), [ScoutSearchResults, ScoutSearchNoResults]),
    ];

    private static string SayInjury(TickerTapeEntry entry, Player player) =>
        Say(entry, player._playerName, InjuryData.GetInjuryName(player._injuryIndex), player.GetEstimatedDaysLeftUntilRecoveryString());

    private static string OfferReport(TickerTapeEntry entry, ReportOffer offer, Staff scout)
    {
        var (player, role) = (offer.Player, scout.GetStaffRole(true));
        int cost = TransferMarket.GetScoutReportCost(player, role), days = TransferMarket.GetScoutReportDuration(player);
        if (offer.WithPotential) TransferMarket.GetScoutReportAndPotentialCost(player, role, out cost, out days);
        return Say(entry, player._playerName, cost, days);
    }

    private static string OfferPotentialReport(Club club, Player player)
    {
        club._staffController.GetPotentialReportDetails(player, out var cost, out var days, out var costInHaste, out var daysInHaste);
        return Say(player._currentClub == club || player.IsScholar ? "AcademyPotReport" : "PotentialReportPop",
            days, cost, daysInHaste, costInHaste);
    }
}
