using static Pitchvane.Game.StaffTalk;
using static Pitchvane.Game.Talk;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>The board on its aims, the season and the user's contract.</summary>
internal static class BoardTalk
{
    private static readonly PhraseFamily<Kind> textsWithAgent =
        new("{0}WithAgent", [EndSeasonContractNewDeal2Year, EndSeasonExpireNewDeal2Year, EndSeasonExpireNewDeal1Year]);

    public static readonly (Rule Rule, Kind[] Kinds)[] Rules =
    [
        (e => MyClub is { } club ? Say(e, Style(club._playingStyle)) : null, [BoardSetPhilosophy, BoardIntroHeadCoachPhilosophy]),
        (e => MyClub is { } club ? Say(e, club.GetExpectedFinishAsString()) : null, [BoardTargetSet, AdvisorTargets]),
        (e => MyClub is { } club ? Say(e, club._clubName) : null, [AdvisorIntroduction]),
        (e => MyClub is { } club ? Say(e, User._firstName, club._financeController.GetFinancialHealthString()) : null, [BoardTargetsIntro]),
        (e => MyClub is { } club ? OfferLowerTarget(club) : null, [BoardTargetNotHappyTargets2]),
        (e => User.targets.GetBoardTargetString(e.param1), [BoardTargetForSlot]),
        (e => Say(e, Texts.Get(e.param1 < 0 ? "TargetsMidSeasonNoSurplus" : "TargetsMidSeasonSurplus")), [TargetsSetMidSeason]),
        (e => MyClub is { } club && FixtureManager.GetLastXFixturesForClub(club._clubID, 1) is [var last, ..]
            ? Say(e, CompetitionManager.GetCompetitionName(last._compID))
            : null, [BoardDisapointedCupExit, BoardDelightedCupWin]),
        (e => MyClub is { } club && e.param1 != -1
            ? Say(e, CompetitionManager.GetCompetitionName((uint)e.param1 < CompetitionManager.ContinentalIDs.Length
                ? CompetitionManager.ContinentalIDs[e.param1]
                : CompetitionManager.GetCupID(club._countryID, e.param1 - 2)))
            : null, [EndSeasonReviewCupWin1]),
        (e => (TargetsController.TargetType)e.param1 is >= TargetsController.TargetType.ChampsLeagueTarget
            and <= TargetsController.TargetType.CopaLibatoresTarget and var target
            ? Say(e, CompetitionManager.GetCompetitionName(TargetsController.GetCupID(target)))
            : null, [EndSeasonReviewCupTargetMissed]),
        (e => MyClub is { } club ? OfferContract(e, club, false) : null, [ContractOfferWithAgent, ContractOfferWithoutAgent, ChooseAnyClubSalary]),
        (e => MyClub is { } club ? OfferContract(e, club, true) : null, [ContractOfferAgentImprove]),
        (e => MyClub != null
            ? Say(e, (int)(User.GetMonthlyWage() * 0.75f), (int)(User.GetWinBonus() * 0.75f), (int)(User.GetHitTargetBonus() * 0.75f))
            : null, [EndOfSeasonBoardBenefit1YearDeal]),
        (e => Say(e, e.param3), [ContractExpireNewDealOffer]),
        (e => Say(e, 2, Staff.GetCoachingStringForLevel(e.param3)), [BoardOfferChooseAnyClub]),
        (e => MyClub != null ? Say(e, 2, Staff.GetCoachingQualification(e.param3)) : null,
            [BoardOfferChooseAnyClubLowOffer]),
        (e => SayWithAgent(e, e.param2), [EndSeasonContractNewDeal2Year]),
        (e => SayWithAgent(e), [EndSeasonExpireNewDeal2Year]),
        (e => User.playingAnyClubMode ? Say(e) : SayWithAgent(e), [EndSeasonExpireNewDeal1Year]),
        (e => SayToRole(e),
        [
            PlayerLikesManager, BoardWelcome1, BoardConcernedWithForm, BoardProgressConcernsDec, BoardProgressConcernsJan,
            NewBoardWantsNewDirector,
        ]),
        (_ => User.userRole switch
        {
            PVXUser.UserRole.Director => Say("BoardWelcome"),
            PVXUser.UserRole.Manager => Say("BoardWelcomeRoleManager"),
            PVXUser.UserRole.Coach => Say("BoardWelcomeRoleHeadCoach"),
            _ => null,
        }, [BoardWelcome]),
        (RequestBonus, [ManagerRequestsBonus]),
    ];

    private static string SayWithAgent(TickerTapeEntry entry, params object?[] values) =>
        User.HasAgent ? Say(textsWithAgent[entry.panelType], values) : Say(entry, values);

    private static string OfferLowerTarget(Club club)
    {
        int tier = club.GetTier(false), rank = Club.GetNextLowestExpectedRank(club._expectedRank, club._countryID, tier);
        club._financeController.GetNewBudgetsIfTargetsLowered(out var wages, out var transfers);
        return Say("BoardTargetNotHappyTargets2",
            Utils.GetExpectedFinishAsString(Club.GetExpectedFinish(rank, tier, club._countryID), club._countryID), Money((long)wages + transfers));
    }

    private static string OfferContract(TickerTapeEntry entry, Club club, bool finalOffer) => Say(entry,
        club.GetNewContractMonthlyWageCalc(entry.param1, entry.param2, finalOffer),
        club.GetNewContractWinBonusCalc(entry.param1, entry.param2, finalOffer),
        club.GetNewContractHitTargetBonusCalc(entry.param1, entry.param2, finalOffer));

    /// <summary>The manager asks the board; from a user who manages himself the board hears it directly.</summary>
    private static string? RequestBonus(TickerTapeEntry entry)
    {
        var club = InDugout ? entry.GetMsgClub() : entry.GetMsgStaff()?._currentClub;
        if (club == null || club != MyClub) return null;
        return Say(InDugout ? "ManagerRequestsBonusManager" : "ManagerRequestsBonus",
            Utils.GetExpectedFinishAsString((ExpectedFinish)entry.param1, club._countryID));
    }
}
