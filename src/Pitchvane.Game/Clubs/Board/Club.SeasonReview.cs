using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>At the end of the season the board tells the user what it thinks. He hears it on the first day of the next one.</summary>
public sealed partial class Club
{
    public void EndOfSeasonReview()
    {
        if (DataManager.CurrentUser is not { } user) return;
        var (hit, isMoneyFine) = (false, false);
        if (IsMyClub)
        {
            var today = DateManager.gameDate.Date;
            var delay = (new DateTime(today.Year, endSeaeonReviewMonth, endSeaeonReviewDay) - today).Days;
            hit = HasMetExpectation();
            if (IsUnderReview(user)) isMoneyFine = ReviewSeason(user, hit, delay);
            else if (user.userRole == PVXUser.UserRole.Chairman) ReviewTargets(user.targets, delay);
            ShowNewSeasonMessagesFromClub(delay + 1);
            ShowNewSeasonMessagesFromMisc(delay + 1);
            if (WillTightenBelt && user.userRole != PVXUser.UserRole.Chairman) LetManagerMoan(delay + 5);
        }
        user.HitTargets = hit;
        user.FinanceSuitableForJobOffers = isMoneyFine;
        user.LastSeasonTargetRankDiff = GetLeadOverExpectation();
    }

    /// <summary>Whoever came after January is judged a year later.</summary>
    public bool IsUnderReview(PVXUser user) => user.userRole != PVXUser.UserRole.Chairman
        && (user.GetTimeInCurrentJob() > (DateManager.gameDate.Date - new DateTime(DateManager.gameDate.Year, 2, 1)).Days
            || IsDroppedFromLeagues);

    /// <summary>Whoever goes up has more to spend, whatever the last season has cost.</summary>
    private bool WillTightenBelt => IsHealthWorsened && !CheckForPromotion();

    /// <summary>In Germany and Scotland the last place that may be safe is only as good as the play-off that follows.</summary>
    internal bool HasMetExpectation() =>
        CheckForPromotion() || (_leagueRank <= GetLowestPlaceAsked() && !CheckForRelegation());

    /// <summary>Tells whether the club's money is in order.</summary>
    private bool ReviewSeason(PVXUser user, bool hit, int delay)
    {
        Tell(delay, TickerTapePanelType.EndSeasonReviewIntro);
        var isMoneyFine = user.userRole == PVXUser.UserRole.Director && ReviewMoney(delay);
        if (_financeController.HasOverspent) Tell(delay, TickerTapePanelType.EndSeasonReviewFinance5);
        Tell(delay, hit
            ? _leagueRank == 1 ? TickerTapePanelType.EndSeasonReviewLgeWon
                : CheckForPromotion() ? TickerTapePanelType.EndSeasonReviewPromotion : TickerTapePanelType.EndSeasonReviewTarget1
            : MayHopeForMore ? TickerTapePanelType.EndSeasonReviewTarget2 : TickerTapePanelType.EndSeasonReviewTarget3,
            hit ? null : new PlacesShort(GetRankDifference(), CheckForRelegation()));
        if (!WillBeFiredOrReleased())
        {
            ReviewBuilding(user, delay);
            RateAppManager.RateOurApp();
        }
        ReviewCups(user.targets, delay);
        ReviewTargets(user.targets, delay);
        if (GetMidSeasonTakeOverConsolationPoints() > 0) Tell(delay, TickerTapePanelType.EndSeasonReviewMidSeasonStart);
        if (!IsCustomClub()) Tell(delay, TickerTapePanelType.EndSeasonReviewSummary);
        DecideOnContract(user, delay);
        return isMoneyFine;
    }

    private bool ReviewMoney(int delay)
    {
        var net = _financeController.GetAnnualNet();
        Tell(delay, net > _financeController.GetThreshold() ? TickerTapePanelType.EndSeasonReviewFinance1
            : net >= 1 ? TickerTapePanelType.EndSeasonReviewFinance2
            : WillTightenBelt ? TickerTapePanelType.EndSeasonReviewFinance4 : TickerTapePanelType.EndSeasonReviewFinance3);
        return net >= 1;
    }

    private void ReviewBuilding(PVXUser user, int delay)
    {
        if (user.InBoardroom)
        {
            if (user.userRole == PVXUser.UserRole.Director && user.upgradesThisSeason[(int)ConstructionType.stadium])
                Tell(delay, TickerTapePanelType.EndSeasonReviewUpgradedStad);
            return;
        }
        var upgrades = GetSeasonReviewUpgradesScore();
        if (upgrades > 0)
            Tell(delay, upgrades >= 10 ? TickerTapePanelType.EndSeasonReviewUpgrades2 : TickerTapePanelType.EndSeasonReviewUpgrades1);
    }

    /// <summary>The continental ones are 0 to 2, those of the country follow.</summary>
    private List<int> FindCupsWon()
    {
        var continental = CompetitionManager.ContinentalIDs;
        return
        [
            .. Enumerable.Range(0, continental.Length).Where(x => CompetitionManager.GetCompetitionWinner(continental[x]) == this),
            .. GetDomesticCupsWon().Select(tier => tier + 2),
        ];
    }

    /// <summary>A single cup is named.</summary>
    private void ReviewCups(TargetsController targets, int delay)
    {
        var won = FindCupsWon();
        if (won.Count == 1) Tell(delay, TickerTapePanelType.EndSeasonReviewCupWin1, new CupWon(won[0]));
        else if (won.Count > 1) Tell(delay, TickerTapePanelType.EndSeasonReviewCupWin2);
        if (HasMissedContinentalTarget(targets, out var missed))
            Tell(delay, TickerTapePanelType.EndSeasonReviewCupTargetMissed, new MissedTarget(missed));
    }

    /// <summary>Every one of them, as they stand today: when he hears of it, those of the next season hang in their place.</summary>
    private void ReviewTargets(TargetsController targets, int delay)
    {
        if (targets.Judge() is { Met: var met, Missed: var missed } judged && (met | missed) != 0)
            Tell(delay, TickerTapePanelType.EndSeasonReviewTargets, judged);
    }

    private void LetManagerMoan(int delay)
    {
        if (GetStaffMember(StaffType.Manager) is { _staffID: >= 0, _wontRenew: false } manager && manager.GetRemainingContractDays() > 60)
            PanelManager.ShowTickerTapeMessage(manager, TickerTapePanelType.ManagerUnhappyAtBudgetCut, null, "ButtonOkay", delay, manager);
    }

    private void Tell(int delay, TickerTapePanelType news, ITalkContent? about = null) =>
        PanelManager.ShowTickerTapeMessage(this, news, null, "ButtonOkay", delay, about);

    private void Ask(int delay, TickerTapePanelType question, ITalkContent? about = null) =>
        PanelManager.ShowTickerTapeMessage(this, question, "Decline", "Accept", delay, about);
}
