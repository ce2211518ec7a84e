namespace Pitchvane.Game;

/// <summary>Up and down between the leagues.</summary>
public sealed partial class Club
{
    private const sbyte rankAfterPromotion = 50, rankAfterRelegation = 0;

    public void Promote(sbyte newTier)
    {
        _lastSeasonRank = rankAfterPromotion;
        if (_tier == 1)
        {
            Log.Error("cannot promote already in top tier");
            return;
        }
        _tier = newTier;
        if (IsMyClub && DataManager.CurrentUser is { } user)
        {
            RecordPromotion(user);
            AdjustFanbase(GetNewFansAfterPromotion());
        }
        else
        {
            AdjustFanbase(_fanbase / 10);
        }
        _financeController.SetSupplementaryPayment(0);
        if (CompetitionManager.GetLeague(_countryID, _tier) is { } league)
            _expectedRank = (sbyte)(league.GetTeamCount() - league.GetRelegationCount(true) + 1);
        AdjustStaffRatingsAfterPromotion();
        ResetJobDifficulty();
    }

    public void Relegate(bool twoLeagueRelegation)
    {
        _tier = _currentLeague is { _bottomLeague: true }
            ? (sbyte)(CompetitionManager.GetLeagueCountForCountry(_countryID) + 1)
            : (sbyte)(_tier + (twoLeagueRelegation ? 2 : 1));
        if (_tier == 2)
            _financeController.SetSupplementaryPayment((int)Utils.RoundToSignificantFigure(0.6f * _financeController._tvMoney));
        _lastSeasonRank = rankAfterRelegation;
        if (IsMyClub && DataManager.CurrentUser is { } user)
        {
            user.RelegatedLastSeason = true;
            RecordRelegation(user);
            AdjustFanbase(-(_tier switch { 2 => 4, <= 5 => 3, _ => 0 }) * (_fanbase / 10));
        }
        else
        {
            AdjustFanbase(-(_fanbase / 10));
            TellOfGreatFall();
        }
        _expectedRank = 1;
        AdjustStaffRatingsAfterRelegation();
        ResetJobDifficulty();
    }

    /// <summary>Whoever leaves it after the last match has gone up or down with it, though it moves only in summer.</summary>
    public void SettleSeason(PVXUser user)
    {
        if (CheckForPromotion()) RecordPromotion(user);
        else if (CheckForRelegation()) RecordRelegation(user);
    }

    /// <summary>Whoever was champion of the country once is missed in its upper divisions, also abroad.</summary>
    private void TellOfGreatFall()
    {
        if (_tier > 2 && CompetitionManager.GetLeague(_countryID, _tier) is { } league
            && CompetitionManager.GetLeague(_countryID, 1)?.HasWonBefore(this) == true)
            SocialMediaNews.NewMessage(new(SocialMediaNewsEntry.EntryType.NewsBarGreatFall, this) { Competition = league._compID });
    }

    public void AdjustStaffRatingsAfterPromotion() => AdjustStaffRatings(3, 2);

    public void AdjustStaffRatingsAfterRelegation() => AdjustStaffRatings(-3, -2);

    private void AdjustStaffRatings(float keyRoles, float others)
    {
        foreach (var member in _staffController._allStaff)
            member?.AdjustRatingByAmount(StaffController.IsKeyRole(member.GetStaffRole(true)) ? keyRoles : others);
    }

    private static void RecordPromotion(PVXUser user)
    {
        if (user.HasComeTooLate) return;
        if (user._currentClubRecords is { } own) own.promotions++;
        if (user._currentManagerRecords is { } managers) managers.promotions++;
        user.AdjustReputation(6, true);
        var year = DateManager.gameDate.Year;
        if (year == user.LastPromotionYear + 1)
            AchievementManager.UnlockAchievement(AchievementManager.Achievement.BackToBackPromotions);
        user.LastPromotionYear = year;
        if ((user._currentClubRecords?.promotions ?? 0) + user._playerClubRecords.Sum(x => x.promotions) >= 3)
            AchievementManager.UnlockAchievement(AchievementManager.Achievement.Achieve3Promotions);
        user.AdjustReputation(2, true);
    }

    private static void RecordRelegation(PVXUser user)
    {
        if (user.HasComeTooLate) return;
        if (user._currentClubRecords is { } own) own.relegations++;
        if (user._currentManagerRecords is { } managers) managers.relegations++;
        user.AdjustReputation(-6, true);
    }

    /// <summary>The top division lifts a small club towards the size of its new rivals.</summary>
    private int GetNewFansAfterPromotion()
    {
        var tenth = _fanbase / 10;
        if (_tier != 1) return _tier switch { 2 => 6, 3 or 4 => 4, 5 => 3, _ => 0 } * tenth;
        var rivals = CompetitionManager.GetLeague(_countryID, 1)?._teams;
        var mean = rivals is { Count: > 0 } ? (int)rivals.Average(x => x._fanbase) : 0;
        if (_fanbase >= mean) return tenth;
        return _fanbase + 9 * tenth <= mean ? 9 * tenth : mean - _fanbase + 2 * (mean / 10);
    }
}
