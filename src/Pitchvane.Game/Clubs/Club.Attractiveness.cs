namespace Pitchvane.Game;

/// <summary>How much a club draws players, staff and managers.</summary>
public sealed partial class Club
{
    private static bool HasBigLeague(Country country) =>
        country is Country.England or Country.France or Country.Germany or Country.Italy or Country.Spain;

    /// <summary>What its fans make of the club, within reach of what its squad is worth.</summary>
    public float GetClubSizeRating()
    {
        var rating = GetClubRating();
        return Math.Clamp(_fanbase * 0.000005f + 80 - 6 * Math.Min((int)_tier, 6), rating - 4, rating + 12);
    }

    public float GetFacilitiesReputation()
    {
        var levels = 4 * GetStadiumTier() + 2 * _facilitiesLevel + 2 * _youthLevel + 3 * _trainingLevel + _medicalLevel + _fitnessLevel;
        return levels / 14f + (IsCustomClub() ? 2 : 0);
    }

    /// <summary>0 to 95.</summary>
    public float GetClubAttractiveness()
    {
        var draw = GetBaseAttractiveness() + GetFacilitiesReputation();
        if (DateManager.gameDate.Month <= 5) draw += 2f / _leagueRank - 1;
        if (_tier == 1 && _lastSeasonRank is >= 1 and <= 8)
            draw += Math.Max(0, HasBigLeague(_countryID) ? (5 - _lastSeasonRank) / 1.5f : (3 - _lastSeasonRank) * 0.5f);
        if (IsMyClub && DataManager.UserMsgData() is { } story) draw += story.GetClubRepBoostPoints();
        return Math.Clamp(draw, 0, 95);
    }

    public int GetManagerAttractivenessRating()
    {
        var draw = GetClubAttractiveness();
        return (int)(Leader is { } manager
            ? Math.Clamp((draw + manager.GetRating()) / 2, draw - 4, draw + 2)
            : draw);
    }

    /// <summary>Nobody comes to the user's club for a caretaker's sake, or stays away because of him.</summary>
    private Staff? Leader =>
        GetStaffMember(StaffType.Manager) is var manager && IsMyClub && !Staff.IsReal(manager) ? null : manager;

    private float GetBaseAttractiveness()
    {
        float club = GetClubRating(), size = GetClubSizeRating();
        float? manager = Leader?.GetRating();
        if (!IsMyClub || DataManager.CurrentUser is not { } user)
            return manager is { } other ? (2.5f * club + 2.5f * other + 2 * size) / 7 : (5 * club + 3 * size) * 0.125f;
        var own = user.GetRating();
        return (manager, user.userRole) switch
        {
            (null, _) => (own + 3.5f * club + 2.5f * size) / 7,
            (_, PVXUser.UserRole.Manager) => (2.5f * own + 4 * club + 3.5f * size) / 10,
            (_, PVXUser.UserRole.Coach) => (own + 6 * club + 5 * size) / 12,
            _ => (1.5f * own + 3.5f * club + 3 * manager.Value + 2 * size) / 10,
        };
    }
}
