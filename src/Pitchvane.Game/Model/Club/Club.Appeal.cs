namespace Pitchvane.Game;

/// <summary>What draws people to a club.</summary>
public sealed partial class Club
{
    public Staff?[] GetAllStaff() => _staffController.GetAllStaff();

    public int GetStaffRating()
    {
        if (_staffRating < 0) UpdateStaffRating();
        return _staffRating;
    }

    public void UpdateStaffRating()
    {
        _staffRating = _staffController.GetStaffRating();
        caclulatedJobDifficulty = -1;
    }

    public float GetClubSizeRating()
    {
        var rating = GetClubRating();
        return Math.Clamp(_fanbase * 0.000005f + 80 - 6 * Math.Min((int)_tier, 6), rating - 4, rating + 12);
    }

    public float GetFacilitiesReputation()
    {
        var stadiumTier = (_stadiumLevel - 1) / 5 + 1;
        return (4 * stadiumTier + 2 * _facilitiesLevel + 2 * _youthLevel + 3 * _trainingLevel + _medicalLevel + _fitnessLevel) / 14f;
    }

    public int GetManagerAttractivenessRating()
    {
        var attractiveness = GetClubAttractiveness();
        return GetStaffMember(StaffType.Manager) is { } manager
            ? (int)Math.Clamp((attractiveness + manager.GetRating()) / 2, attractiveness - 4, attractiveness + 2)
            : (int)attractiveness;
    }

    /// <summary>A club outside the leagues that are played.</summary>
    public bool IsDummy() => _tier > CompetitionManager.GetLeagueCountForCountry(_countryID);

    [NotYet("keeps what was agreed with a new manager before he came")]
    public void CarryOutNewManagersInterviewRequests() { }
}
