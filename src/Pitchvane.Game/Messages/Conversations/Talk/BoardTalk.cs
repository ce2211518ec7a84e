using static Pitchvane.Game.Talk;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>The board on its aims, the season and the user's contract.</summary>
internal static class BoardTalk
{
    /// <summary>So many places above what was expected nobody calls it what was asked for.</summary>
    private const int farAhead = 6;

    private static readonly PhraseFamily<Kind> textsWithAgent =
        new("{0}WithAgent", [EndSeasonContractNewDeal2Year, EndSeasonExpireNewDeal2Year, EndSeasonExpireNewDeal1Year]);

    public static readonly (Rule Rule, Kind[] Kinds)[] Rules =
    [
        (e => MyClub is { } club ? Say(e, Utils.GetFootball(club._playingStyle)) : null,
            [BoardSetPhilosophy, BoardIntroHeadCoachPhilosophy]),
        (e => MyClub is { } club ? Say(e, club.GetExpectedFinishAsString()) : null, [BoardTargetSet, AdvisorTargets]),
        (e => MyClub is { } club ? Say(e, club._clubName) : null, [AdvisorIntroduction]),
        (e => MyClub is { } club ? Say(e, User._firstName, club._financeController.GetFinancialHealthString()) : null, [BoardTargetsIntro]),
        (e => MyClub is { } club ? OfferLowerTarget(club) : null, [BoardTargetNotHappyTargets2]),
        (e => User.targets.GetBoardTargetString(TargetSlot.Of(e)), [BoardTargetForSlot]),
        (e => Say(e, Texts.Get(Amount.Of(e) < 0 ? "TargetsMidSeasonNoSurplus" : "TargetsMidSeasonSurplus")), [TargetsSetMidSeason]),
        (e => MyClub is { } club && FixtureManager.GetLastXFixturesForClub(club._clubID, 1) is [var last, ..]
            ? Say(e, CompetitionManager.GetCompetitionName(last._compID))
            : null, [BoardDisapointedCupExit, BoardDelightedCupWin]),
        (e => MyClub is { } club && CupWon.Of(e) is >= 0 and var cup
            ? Say(e, CompetitionManager.GetCompetitionName(cup < CompetitionManager.ContinentalIDs.Length
                ? CompetitionManager.ContinentalIDs[cup]
                : CompetitionManager.GetCupID(club._countryID, cup - 2)))
            : null, [EndSeasonReviewCupWin1]),
        (e => JudgedTargets.Of(e) switch
        {
            { Missed: 0, Met: var met } => Say("EndSeasonReviewTargetsMet", TargetsController.NameAll(met)),
            { Met: 0, Missed: var missed } => Say("EndSeasonReviewTargetsMissed", TargetsController.NameAll(missed)),
            var (met, missed) => Say(e, TargetsController.NameAll(met), TargetsController.NameAll(missed)),
        }, [EndSeasonReviewTargets]),
        (e => User.LastSeasonTargetRankDiff >= farAhead ? Say("EndSeasonReviewTargetBeaten") : Say(e), [EndSeasonReviewTarget1]),
        (e => PlacesShort.Of(e) is { HasGoneDown: true } ? Say("EndSeasonReviewRelegated") : Say(e, PlacesShort.Of(e).Places),
            [EndSeasonReviewTarget2, EndSeasonReviewTarget3]),
        (e => MissedTarget.Of(e) is >= TargetsController.TargetType.ChampsLeagueTarget
            and <= TargetsController.TargetType.CopaLibatoresTarget and var target
            ? Say(e, CompetitionManager.GetCompetitionName(TargetsController.GetCupID(target)))
            : null, [EndSeasonReviewCupTargetMissed]),
        (e => MyClub is { } club ? OfferContract(e, club, false) : null,
            [ContractOfferWithAgent, ContractOfferWithoutAgent, ChooseAnyClubSalary]),
        (e => MyClub is { } club ? OfferContract(e, club, true) : null, [ContractOfferAgentImprove]),
        (e => MyClub != null
            ? Say(e, (int)(User.GetMonthlyWage() * 0.75f), (int)(User.GetWinBonus() * 0.75f), (int)(User.GetHitTargetBonus() * 0.75f))
            : null, [EndOfSeasonBoardBenefit1YearDeal]),
        (e => Say(e, ContractReview.Of(e).Years), [ContractExpireNewDealOffer]),
        (e => Say(e, 2, Staff.GetCoachingStringForLevel(ContractReview.Of(e).Badge)), [BoardOfferChooseAnyClub]),
        (e => MyClub != null ? Say(e, 2, Staff.GetCoachingQualification(ContractReview.Of(e).Badge)) : null,
            [BoardOfferChooseAnyClubLowOffer]),
        (e => SayWithAgent(e), [EndSeasonContractNewDeal2Year, EndSeasonExpireNewDeal2Year]),
        (e => User.playingAnyClubMode ? Say(e) : SayWithAgent(e), [EndSeasonExpireNewDeal1Year]),
        (e => User.GetRemainingContractYears() > 0 ? Say(e) // whoever says no to the last offer has to go
            : Say(User.HasAgent ? textsWithAgent[EndSeasonExpireNewDeal1Year] : "EndSeasonExpireNewDeal1Year"), [EndSeasonContractNewDeal]),
        (e => User.HitTargets ? Say("EndSeasonContractRunsOn") : Say(e), [EndSeasonContractNoDeal]),
        (e => MyClub is { IsInTrouble: true } club && !club.IsCustomClub() // nobody takes a founder's place
            && club._currentLeague?.AllPlayed() == false // else no table can change any more
            ? Say("BoardConfidenceInYouTable", club.GetRankDifference()) : Say(e),
            [BoardConfidenceInYou]),
        (e => SayToRole(e),
        [
            PlayerLikesManager, BoardWelcome1, BoardConcernedWithForm, BoardProgressConcernsDec, BoardProgressConcernsJan,
            NewBoardWantsNewDirector,
        ]),
        (_ => User.userRole switch
        {
            not PVXUser.UserRole.Chairman when User._playerClubRecords.Count is > 0 and var clubs =>
                Say(clubs % 2 == 1 && !User.playingAnyClubMode ? "BoardWelcomeKnown1" : "BoardWelcomeKnown2"), // they chose him, or he them
            PVXUser.UserRole.Director => Say("BoardWelcome"),
            PVXUser.UserRole.Manager => Say("BoardWelcomeRoleManager"),
            PVXUser.UserRole.Coach => Say("BoardWelcomeRoleHeadCoach"),
            _ => null,
        }, [BoardWelcome]),
        (RequestBonus, [ManagerRequestsBonus]),
    ];

    private static string SayWithAgent(TickerTapeEntry entry) =>
        User.HasAgent ? Say(textsWithAgent[entry.panelType]) : Say(entry);

    private static string OfferLowerTarget(Club club)
    {
        var (money, target) = (club._financeController, Club.GetExpectedFinish(club.GetLowerTarget(), club._tier, club._countryID));
        money.GetNewBudgetsIfTargetsLowered(out var wages, out var transfers);
        return Say("BoardTargetNotHappyTargets2", Utils.GetExpectedFinishAsString(target, club._countryID),
            Money((long)money._wageBudget + money._transferBudget - wages - transfers));
    }

    private static string OfferContract(TickerTapeEntry entry, Club club, bool finalOffer)
    {
        var (score, tierChange, _, _) = ContractReview.Of(entry);
        return Say(entry, club.GetNewContractMonthlyWageCalc(score, tierChange, finalOffer),
            club.GetNewContractWinBonusCalc(score, tierChange, finalOffer),
            club.GetNewContractHitTargetBonusCalc(score, tierChange, finalOffer));
    }

    /// <summary>The manager asks the board; from a user who manages himself the board hears it directly.</summary>
    private static string? RequestBonus(TickerTapeEntry entry)
    {
        var club = InDugout ? entry.GetMsgClub() : entry.GetMsgStaff()?._currentClub;
        if (club == null || club != MyClub) return null;
        return Say(InDugout ? "ManagerRequestsBonusManager" : "ManagerRequestsBonus",
            Utils.GetExpectedFinishAsString(Expectation.Of(entry), club._countryID));
    }
}
