namespace Pitchvane.Game;

public partial class Player
{
    private const int firstGrowthAge = 16;
    private const float shareOutsideTheTable = -0.00417f;

    /// <summary>The share of full growth that a month adds, by age from 16 to 34.</summary>
    private static readonly float[] growthShares =
    [
        0.003333f, 0.005f, 0.008333f, 0.0125f, 0.0125f, 0.0125f, 0.01f, 0.01f, 0.008333f, 0.008333f,
        0.004167f, 0.0025f, 0.000833f, 0.000417f, 0.000417f, -0.00083f, -0.00167f, -0.0025f, -0.00417f,
    ];

    /// <summary>His rating at full growth.</summary>
    public float GetPotential() => _position == PlayingPosition.GK
        ? FullValue(m_goalkeeping) * 1.025f
        : GetRatingForPositionFromStats(_position, FullValue(m_defending), FullValue(m_midfielding),
            FullValue(m_attacking), FullValue(m_finishing), _crossing, GetPace());

    public int GetRoundedOverllRatingWithPotential() => (int)(55 * GetPotential() + 45 * GetRoundedOverallRating()) / 100;

    /// <summary>His age in calendar months, the running one included.</summary>
    public int GetGrowthMonth()
    {
        var today = DateManager.gameDate;
        return Math.Max(today.Year - _dob.Year, 0) * 12 + today.Month - _dob.Month + 1;
    }

    public bool IsPastHisBest => GetGrowthMonth() >= monthGrowthDeclineStarts;

    /// <summary>He may still become better than he is.</summary>
    public bool IsGrowing => _cumulativeGrowth < 1 && !IsPastHisBest;

    public bool IsPlayerAtPeakGrowth() => _cumulativeGrowth >= 1 && GetGrowthPercent(GetGrowthMonth()) >= 0;

    /// <summary>One month of growth, or of decline from 32 on.</summary>
    public void ApplyGrowth()
    {
        if (IsRetired) return;
        var month = GetGrowthMonth();
        if (month >= monthGrowthDeclineStarts)
        {
            _cumulativeGrowth *= 1 - 0.01f * (month / 12f - 31) / 12;
            return;
        }
        if (_cumulativeGrowth >= 1) return;
        var potential = GetPotential();
        var share = GetGrowthPercent(month);
        if (DataManager.UserMsgData()?.playersGivenGrowthBoost?.Contains(_pID) == true) share *= 3;
        if (potential > 11)
            Grow(share * ((GetCoachingValue(potential) / (potential - 10) - 1) * 0.4f + 1));
        SettleAfterGrowth();
    }

    /// <summary>A past month of growth, for a player who is being made up.</summary>
    public void ApplyGrowth(int month)
    {
        if (_cumulativeGrowth >= 1) return;
        var potential = GetPotential();
        if (potential > 11)
        {
            var coaching = _currentClub?._staffController.GetCoachingLevel(GetRole()) ?? potential - 10;
            Grow(GetGrowthPercent(month) * coaching / (potential - 10));
        }
        SettleAfterGrowth();
    }

    private static float GetGrowthPercent(int growthMonth)
    {
        var year = growthMonth / 12 - firstGrowthAge;
        return year >= 0 && year < growthShares.Length ? growthShares[year] : shareOutsideTheTable;
    }

    private float GetCoachingValue(float potential)
    {
        var myClub = MyClub;
        if (_currentClub != null)
            return _currentClub == myClub ? myClub._staffController.GetCoachingLevel(GetRole()) : _currentClub.GetClubRating();
        return _clubID == YouthManager.SecondYearClubID && myClub != null
            ? myClub._staffController.GetCoachingLevel(GetRole())
            : potential - 4;
    }

    private void Grow(float step) => _cumulativeGrowth = Math.Min(_cumulativeGrowth + step, 1);

    private void SettleAfterGrowth()
    {
        UpdateOverallRating();
        if (_currentClub == null || _currentClub._clubID == DataManager.CurrentUser?._club) return;
        var best = GetBestPosition();
        if (best == _position) return;
        Log.Info($"Player changed position {_position} to {best}");
        _position = best;
    }
}
