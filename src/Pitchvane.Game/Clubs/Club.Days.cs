namespace Pitchvane.Game;

/// <summary>What a club does every day, week, month and year.</summary>
public sealed partial class Club
{
    /// <summary>The boards that look at their staff: month, number of the review, and the mildest board style that holds it.</summary>
    private static readonly (int Month, int Review, int BoardStyle)[] staffReviews =
        [(1, 3, 1), (2, 4, 1), (10, 1, 4), (11, 2, 4), (12, 3, 3)];

    private bool IsMyClub => MyClub == this;

    public void DailyUpdate(DayOfWeek day)
    {
        var mine = IsMyClub;
        _staffController.ProcessStaffActions(mine);
        if (day is DayOfWeek.Monday or DayOfWeek.Thursday) _oldRank = _leagueRank;
        if (mine)
        {
            DataManager.CurrentUser?.KeepUpWithYourself();
            CheckBudgets(true);
            RetireInjuredPlayers();
            _squadController.CheckLoanedPlayersForLongInjuries();
        }
        if (day == DayOfWeek.Monday) CheckPlayerPlayStylesAgainstCoach();
    }

    public void WeeklyUpdate() => _financeController.UpdateWeeklyFinances();

    /// <summary>On the last day of a month.</summary>
    public void MonthlyUpdate()
    {
        var month = DateManager.gameDate.Month;
        foreach (var review in staffReviews)
            if (review.Month == month && _boardStyle >= review.BoardStyle) _staffController.StaffReview(review.Review);
        if (month == 2) _squadController.RenegotiateContracts();
        if (month == 12) _squadController.ForceReleaseSurplus();
        UpdateClubRating();
    }

    public void EndOfYearUpdate() => _squadController.RetrieveLoans(true);

    public void StartOfSeasonUpdate()
    {
        _squadController.RetirePlayers();
        _squadController.ResolveContracts();
        _squadController.DetermineRetirees();
        if (IsMyClub && DateManager.gameDate.Year > DateManager.startYear && _lastTier != _tier) TellWageChange();
    }

    private void RetireInjuredPlayers()
    {
        var players = _squadController._allPlayers;
        for (var i = players.Count - 1; i >= 0; i--)
        {
            var player = players[i];
            if (!player.CheckForInjuryRetirement()) continue;
            var member = StaffController.CreateStaffMemberFromPlayer(player);
            player._retiring = true;
            _squadController.ReleasePlayer(player, false, null, 0);
            PanelManager.ShowTickerTapeMessage(member, TickerTapeEntry.TickerTapePanelType.PlayerRetiresDueToInjury, null,
                "ButtonOkay", 0, player);
        }
    }

    /// <summary>A new division changes everybody's wages: the mail says by how many per cent.</summary>
    private void TellWageChange()
    {
        var promoted = _lastTier > _tier;
        MailManager.AddMail(promoted ? Mail.MailType.PromotionWageRise : Mail.MailType.RelegationWageFall,
            MailManager.GetFromMyClubAddress(), 7, 1, Mail.WantsAttention, carries: new Amount(Math.Min(_tier, _lastTier) == 1 ? 50 : 20));
    }
}
