namespace Pitchvane.Game;

/// <summary>A club closes its season: money first, then the board's decisions, last what it expects of the next one.</summary>
public sealed partial class Club
{
    /// <summary>So many places below those of its squad may a board expect.</summary>
    private const int mostModesty = 3;

    public void FinalWeeklyUpdate()
    {
        if (IsMyClub && DataManager.CurrentUser is { } user)
        {
            CloseMySeason(user);
        }
        else
        {
            _financeController.ProcessEndOfSeasonCostsForAIClubs();
            SettleSeason(false);
            _financeController.AdjustFinancialHealth(false);
            ReleaseU23Manager();
            MeetResultHalfWay();
        }
        ResetJobDifficulty();
        _lastTier = _tier;
    }

    public void AdjustStaffRatingsAfterHittingTargets() => AdjustStaffRatings(0.5f, 0.25f);

    public void AdjustStaffRatingsAfterMissingTargets() => AdjustStaffRatings(-0.5f, -0.25f);

    private void CloseMySeason(PVXUser user)
    {
        RewardTransferProfit();
        var built = _financeController.GetUnspentForBuilding();
        _financeController.SpendDevFunds(built);
        var build = WillBoardDevelopNewStadiumAfterReview();
        var grant = WillBoardApproveUpgradeRequestFromManagerAfterReview(build, out var nextLevel, out var cost);

        _financeController.ProcessEndOfSeasonCostsForOurClub(build);
        SettleSeason(build, built);
        AnnounceStadium(build);
        EndOfSeasonReview();
        if (build) BuildStadium();
        if (grant) BuildAsAsked(user.userMessageData.pendingConstructionRequest, nextLevel, cost);
        user.userMessageData.pendingConstructionRequest = ConstructionType.max;

        _financeController.AdjustFinancialHealth(true);
        ReleaseU23Manager();
        JudgeSeason(user);
        ExpectNextSeason();
    }

    private void SettleSeason(bool boardBuildsStadium, int built = 0)
    {
        _financeController.UpdateWeeklyFinances();
        _financeController.ProcessTaxAndDividends(boardBuildsStadium, built);
        _staffController.ClearSearchRequests(false);
    }

    private void RewardTransferProfit()
    {
        var profit = _financeController.GetTransferProfitLoss();
        if (profit > 9_999_999) AchievementManager.UnlockAchievement(AchievementManager.Achievement.Generate10MillTransferProfit);
        if (profit > 49_999_999) AchievementManager.UnlockAchievement(AchievementManager.Achievement.Generate50MillTransferProfit);
    }

    /// <summary>A club in poor health can't afford a second team.</summary>
    private void ReleaseU23Manager()
    {
        if (!_financeController.IsWeak || GetStaffMember(StaffType.U23Manager) is not { } manager) return;
        if (IsMyClub)
            PanelManager.ShowTickerTapeMessage(this, TickerTapeEntry.TickerTapePanelType.CantAffordU23Squad, null, "ButtonOkay");
        _staffController.Fire(manager, severance: true, retiring: false, firedByBoard: true);
    }

    /// <summary>On its expected rank or above, a club has done well.</summary>
    private void JudgeSeason(PVXUser user)
    {
        var change = (_expectedRank - _leagueRank + 1) * 0.3f;
        if (change > 0)
        {
            AdjustStaffRatingsAfterHittingTargets();
            user.AddXP(100);
            user.AdjustReputation(Math.Clamp(change, 1.5f, 4), true);
            return;
        }
        AdjustStaffRatingsAfterMissingTargets();
        user.AdjustReputation(Math.Clamp(change, -4, -1.5f), true);
    }

    /// <summary>
    /// Once the leagues stand: a board that asks for more than its squad is good for among the new rivals comes a third of the way down.
    /// </summary>
    public void LookAtRivals()
    {
        _expectedRank += (sbyte)(Math.Max(GetPlaceOfSquad() - _expectedRank, 0) / 3);
        LimitModesty();
    }

    /// <summary>Any board knows what its squad is good for, also one that has just gone up.</summary>
    private void LimitModesty() => _expectedRank = (sbyte)Math.Min(_expectedRank, GetPlaceOfSquad() + mostModesty);

    private void MeetResultHalfWay() => _expectedRank -= (sbyte)MathF.Ceiling((_expectedRank - _leagueRank) * 0.5f);

    /// <summary>
    /// Success makes the user's board greedy, debts make it modest; from a failure it learns as any other does, but it knows what its
    /// squad is good for.
    /// </summary>
    private void ExpectNextSeason()
    {
        if (_leagueRank <= _expectedRank)
        {
            var higher = GetNextHighestExpectedRank(_expectedRank, _countryID, _tier);
            _expectedRank = _leagueRank < _expectedRank ? Math.Min(_leagueRank, higher) : higher;
        }
        else MeetResultHalfWay();
        if (_financeController.IsWeak && GetExpectedFinish() != ExpectedFinish.AvoidRelegation)
            _expectedRank = GetNextLowestExpectedRank(_expectedRank, _countryID, _tier);
        LimitModesty();
    }
}
