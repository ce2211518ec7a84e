using static Pitchvane.Game.TargetsController;

namespace Pitchvane.Game;

/// <summary>The board sums the user's season up in one number.</summary>
public sealed partial class Club
{
    /// <summary>Better ones need no friends on the board.</summary>
    private const int goodScore = 30;

    /// <summary>Boards part with nobody whom they trust as much.</summary>
    private const int trusted = 60;

    /// <summary>Less a few months.</summary>
    private const int daysOfTwoSeasons = 548;

    private bool IsHealthImproved => _financeController.GetCurrentFinancialHealth() < _financeController._financialHealth;

    private bool IsHealthWorsened => _financeController.GetCurrentFinancialHealth() > _financeController._financialHealth;

    private bool IsDroppedFromLeagues => CompetitionManager.IsInBottomTier(this) && !IsKeptInLeagues && CheckForRelegation();

    public int GetSeasonReviewScore()
    {
        if (CompetitionManager.GetLeague(_countryID, _tier) is not { } league || DataManager.CurrentUser is not { } user) return 0;
        var score = ScoreLeague(league) + ScoreCups(user.targets) + ScoreMoney(user)
            + ScoreTargets(user.targets) + GetSeasonReviewUpgradesScore();
        if (!user.playingAnyClubMode) score += (int)((user.GetRating() - GetClubRating()) / 5);
        return score < goodScore && user.userMessageData.TalkToBoardDirectorBacked ? score + 10 : score;
    }

    /// <summary>
    /// Whoever did what he was asked for, won something or is trusted stays, whatever else the season adds up to; so does who
    /// came near it, unless he was far away the year before.
    /// </summary>
    private bool HasEarnedAnotherSeason(PVXUser user) =>
        HasMetExpectation() || (GetRankDifference() <= evenPlaces && !CheckForRelegation() && !HasFailedBefore(user))
            || FindCupsWon().Count > 0 || user.userMoraleData.boardConfidenceInYou >= trusted;

    /// <summary>In the season before this one, if he was here for most of it, and not even near.</summary>
    private static bool HasFailedBefore(PVXUser user) =>
        !user.HitTargets && user.LastSeasonTargetRankDiff < -evenPlaces && user.GetTimeInCurrentJob() > daysOfTwoSeasons;

    /// <summary>Never somebody whom his board hasn't told in time that it may come to that.</summary>
    public bool WillBeFiredOrReleased() => IsDroppedFromLeagues || (WouldFailReview() && MoraleManager.HasWarnedOfReview);

    /// <summary>If the season ended today. Patient boards forgive more, and a contract protects.</summary>
    public bool WouldFailReview()
    {
        if (IsDroppedFromLeagues) return true;
        if (DataManager.CurrentUser is not { } user || IsCustomClub() || user.userRole == PVXUser.UserRole.Chairman) return false;
        if (HasEarnedAnotherSeason(user)) return false;
        var style = _boardStyle is >= 1 and <= 4 ? _boardStyle : 5;
        var least = user.playingAnyClubMode ? 21 : 2 * style + (user.GetRemainingContractYears() >= 1 ? 8 : 10);
        return GetSeasonReviewScore() < least;
    }

    public static int GetSeasonReviewUpgradesScore()
    {
        if (DataManager.CurrentUser is not { upgradesThisSeason: var begun }) return 0;
        return begun.Count(x => x) * 4 + (begun[(int)ConstructionType.stadium] ? 6 : 0);
    }

    /// <summary>Whoever came during the season had less time to reach the targets.</summary>
    public static int GetMidSeasonTakeOverConsolationPoints()
    {
        var today = DateManager.gameDate;
        return DataManager.CurrentUser is { } user && user.GetCurrentJobStartDate(out var start)
                && start >= new DateTime(today.Year - 1, 10, 1)
            ? 18 - (today - start).Days / 30
            : 0;
    }

    private int ScoreLeague(League league)
    {
        var bound = GetExpectedFinishLowerBound();
        var isHit = _leagueRank <= bound;
        var isTop = _tier == 1;
        var score = isHit ? 14 + (bound - _leagueRank) / 4 : GetMidSeasonTakeOverConsolationPoints();
        if (_leagueRank == 1) score += isTop ? 15 : 8;
        if (CheckForPromotion()) score += isHit ? 10 : 18;
        if (!isTop && GetExpectedFinish() is ExpectedFinish.MidTable or ExpectedFinish.LowerMid or ExpectedFinish.AvoidRelegation
                or ExpectedFinish.Playoffs or ExpectedFinish.UpperMid
            && _leagueRank > league.GetPromotionCount(true)
            && _leagueRank <= GetExpectedFinishLowerBound(ExpectedFinish.Playoffs, _tier, _countryID))
            score += 6;
        return CheckForRelegation() ? score - 5 : score;
    }

    private int ScoreCups(TargetsController targets)
    {
        var score = targets.HasHitDomesticCupTarget() ? 5 : 0;
        if (HasMissedContinentalTarget(targets, out _)) score -= 8;
        if (HasWon(TargetType.ChampsLeagueTarget) || HasWon(TargetType.CopaLibatoresTarget)) score += 20;
        if (HasWon(TargetType.EuropaLeagueTarget)) score += 12;
        foreach (var tier in GetDomesticCupsWon()) score += tier switch { 1 => 10, 2 => 6, _ => 3 };
        return score;
    }

    private int ScoreMoney(PVXUser user)
    {
        var weight = user.userRole switch { PVXUser.UserRole.Manager => 2, PVXUser.UserRole.Coach => 3, _ => 1 };
        var net = _financeController.GetAnnualNet();
        var score = IsHealthImproved ? 8 / weight : IsHealthWorsened ? -10 / weight : 0;
        if (net > _financeController.GetThreshold()) score += 5 / weight;
        else if (_financeController.IsRuinous(net)) score -= 5 / weight;
        return score;
    }

    private int ScoreTargets(TargetsController targets)
    {
        var score = 0;
        for (var slot = 0; slot < maxSlots; slot++)
        {
            var target = targets.GetTarget(slot);
            if (target is TargetType.None or TargetType.CupTarget or TargetType.LeagueTarget || !targets.HasHitTarget(slot)) continue;
            score += IsContinental(target) && !HasWon(target) ? 6 : 3;
        }
        return score;
    }

    private bool HasWon(TargetType continentalCup) => CompetitionManager.GetCompetitionWinner(GetCupID(continentalCup)) == this;

    /// <summary>By their rank in the country.</summary>
    private List<int> GetDomesticCupsWon()
    {
        List<int> won = [];
        for (var tier = 1; tier <= CompetitionManager.GetCupCountForCountry(_countryID); tier++)
            if (CompetitionManager.GetCompetitionWinner(CompetitionManager.GetCupID(_countryID, tier)) == this) won.Add(tier);
        return won;
    }

    /// <summary>Boards mind only what was among their first two wishes.</summary>
    private static bool HasMissedContinentalTarget(TargetsController targets, out TargetType missed) =>
        !targets.HasHitInterantionalCupTarget(out missed, out var slot) && slot is 0 or 1;
}
