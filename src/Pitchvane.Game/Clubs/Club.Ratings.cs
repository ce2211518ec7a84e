namespace Pitchvane.Game;

/// <summary>How good a club is. Both ratings are kept until squad or staff change.</summary>
public sealed partial class Club
{
    public int GetClubRating()
    {
        if (_clubRating < 0) UpdateClubRating();
        return _clubRating;
    }

    public void UpdateClubRating()
    {
        _clubRating = _squadController.GetClubRating();
        ResetJobDifficulty();
    }

    public int GetStaffRating()
    {
        if (_staffRating < 0) _staffRating = _staffController.GetStaffRating();
        return _staffRating;
    }

    public void UpdateStaffRating()
    {
        _staffController.SettleCaretakers();
        _staffRating = _staffController.GetStaffRating();
        ResetJobDifficulty();
    }

    /// <summary>How hard the job is depends on the others of the league, and theirs on this club.</summary>
    public void ResetJobDifficulty()
    {
        caclulatedJobDifficulty = -1;
        foreach (var other in _currentLeague?._teams ?? []) other.caclulatedJobDifficulty = -1;
    }

    /// <summary>The better the academy and its manager, the better the scholars.</summary>
    public int GetAcademyRating() => GetAcademyRating(_youthLevel);

    public int GetAcademyRating(int level) => GetStaffMember(StaffType.AcademyManager) is { } manager
        ? (int)((2 * manager.GetRating() + 8 * level + 52) / 3f)
        : (int)((8 * level + 152) / 3f);

    /// <summary>How much faster than usual players recover.</summary>
    public float GetHealingModifier()
    {
        if (!IsMyClub) return (1 + (GetClubRating() - 60) / 200f) * MedicalFactor;
        var physio = GetStaffMember(StaffType.Physiotherapist);
        var care = physio is null ? 0.7f : 1 + (physio.GetRating() - 60) / 200f;
        return care * MedicalFactor
            + DataManager.CurrentUser?.trainingIntensity switch { PVXUser.HardTraining => 0.05f, PVXUser.EasyTraining => -0.05f, _ => 0 };
    }

    private float MedicalFactor => 0.9f + 0.04f * _medicalLevel;

    /// <summary>Rich and impatient clubs want the user as their coach only.</summary>
    public PVXUser.UserRole GetManagerRoleAtClub() =>
        (_boardStyle + _boardType) / Math.Min((int)_tier, 6) >= 4 ? PVXUser.UserRole.Coach : PVXUser.UserRole.Manager;
}
