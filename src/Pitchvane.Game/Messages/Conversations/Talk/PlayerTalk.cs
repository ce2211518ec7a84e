using static Pitchvane.Game.Talk;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Conversations about players.</summary>
internal static class PlayerTalk
{
    private static readonly Phrase[] notInPlans =
        ["ManagerPlayerNotInPlans", "ManagerPlayerNotInPlansAdvises", "ManagerPlayerNotInPlansSquadSize", "ManagerPlayerNotInPlansOverBudget"];

    public static readonly (Rule Rule, Kind[] Kinds)[] Rules =
    [
        (e => e.Player1 is { } player ? Say(e, player._playerName) : null,
        [
            PlayerBehaviour7, PlayerBehaviour1, PlayerBehaviour2, PlayerBehaviour3, PlayerBehaviour5, PlayerBehaviour6,
            ManagerDontSellPlayer, ManagerDontSellPlayerRes, ManagerDisapointedNoSigning, ManagerUnhappyNoSigning,
            ManagerHappyPlayerSigned, PlayerMoansAboutPlayer, ManagerLikesNewSigning, AcademyManagerRecommend, PhysioPlayerReturn,
            SportsScientistPlayerFitnessLow, U23Loanplayers, PhysioSendPlayerRehab, ManagerRedCard, LoanApproachDeclined,
            AssistantPlayerOOP, SpecialistAttTrainingCom, PLIambetter,
        ]),
        (e => e.Player1 is { } player ? SayToRole(e, player._playerName) : null,
            [PlayerDislikesManager, PlayerBehaviour4]),
        (e => e.Player1 is { } player && e.Staff2 is { } coach ? Say(e, player._playerName, coach._name) : null, [PlayerDislikesCoach]),
        (e => e.Player1 is { } player && e.Club2 is { } club ? Say(e, player._playerName, club._clubName) : null,
            [ManagerUnhappyWithSale, ManagerUnhappyWithSaleRes, RetrieveLoan]),
        (e => e.Player1 is { } player ? Say(e, player._playerName, e.param2) : null, [ManagerRequestPlayerRehab]),
        (e => e.Player1 is { } player ? Say(e, player._playerName, Money(e.param2)) : null, [ManagerPlayerTerminateRequest]),
        (e => e.Player1 is { } player && (uint)e.param2 < notInPlans.Length ? Say(notInPlans[e.param2], player._playerName) : null,
            [ManagerPlayerNotInPlans]),
        (e => e.Player1 is { } player && player.IsInjured() ? SayInjury(e, player) : null, [PlayerInjured1]),
        (e => e.Player1 is { } player ? SayInjury(e, player) : null, [PlayerInjuredTraining]),
        (e => e.Player1 is { } player ? SayInjury(e, player) : null, [InjuredOnDuty]),
        (e => e.Player1 is { } player && player.IsInjured() ? Say(e, player._playerName, player.GetEstimatedDaysLeftUntilRecoveryString()) : null,
            [PlayerReturnsRehab]),
        (e => e.Player1 is { } player ? Say(e, player._playerName, StoreManager.GetBasePrice(StoreManager.PurchaseID.PlayerFitnessProgram)) : null,
            [SportsScientistPlayerFitnessboostrequest]),
        (e => e.Player1 is { } player ? Say(e, player._playerName, Player.GetExactRoleString(player._position)) : null, [PlayerTrainedNewPos]),
        (e => e.Player1 is { } player ? Say(e, player._playerName, Player.GetExactRoleString((PlayingPosition)e.param2)) : null,
            [SpecialistTrainingCommence]),
        (e => e.Player1 is { } player
            ? Texts.Get(player.GetEstimatedDaysLeftUntilRecovery() < 3 ? "ConvincePlayerText" : "SpecialistRehabText")
            : null, [SpecialistRehab]),
        (e => e.Player1 is { } player && e.GetMsgStaff() is { } scout ? OfferReport(e, player, scout) : null, [ScoutPlayer]),
        (e => MyClub is { } club && e.GetMsgStaff() != null && e.Player1 is { } player ? OfferPotentialReport(club, player) : null,
            [PotentialReportPopRequest]),
        (e => e.Player1 is { _currentClub: not null } player
            ? Say(e, player.GetRemainingContractMonths(), Money(e.param2))
            : null, [TerminateClientContractPlayer]),
        (e => MyClub?.GetStaffMember(StaffType.HeadCoach) is { } coach ? Say(e, coach._name, Utils.GetPlayingStyleString(e.param1)) : null,
            [PlayerChangePlaystyle]),
        (e => e.Club1 is { } club ? Say(e, club._clubName) : null, [PlayerWantsToJoinClub, PlayerUrgesClubToAcceptOffer]),
        (e => Say(e, Player.GetExactRoleString((PlayingPosition)e.param1)), [ScoutSearchResults, ScoutSearchNoResults]),
    ];

    private static string SayInjury(TickerTapeEntry entry, Player player) =>
        Say(entry, player._playerName, InjuryData.GetInjuryName(player._injuryIndex), player.GetEstimatedDaysLeftUntilRecoveryString());

    private static string OfferReport(TickerTapeEntry entry, Player player, Staff scout)
    {
        var role = scout.GetStaffRole(true);
        int cost = TransferMarket.GetScoutReportCost(player, role), days = TransferMarket.GetScoutReportDuration(player);
        if (entry.param2 != 0) TransferMarket.GetScoutReportAndPotentialCost(player, role, out cost, out days);
        return Say(entry, player._playerName, cost, days);
    }

    private static string OfferPotentialReport(Club club, Player player)
    {
        club._staffController.GetPotentialReportDetails(player, out var coinCost, out var days, out var expeditedCost, out var expeditedDays);
        return Say(player._currentClub == club || player.IsScholar ? "AcademyPotReport" : "PotentialReportPop",
            days, coinCost, expeditedDays, expeditedCost);
    }
}
