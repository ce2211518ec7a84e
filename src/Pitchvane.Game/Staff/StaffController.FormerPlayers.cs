namespace Pitchvane.Game;

/// <summary>Players who end their career and stay in football.</summary>
public sealed partial class StaffController
{
    private static readonly StaffType[] secondCareers =
        [StaffType.Manager, StaffType.AssistantManager1, StaffType.HeadCoach, StaffType.AcademyManager, StaffType.U23Manager];

    /// <summary>Puts a player of the club into one of its vacant posts.</summary>
    public Staff MovePlayerIntoStaffRoleWithinClub(Player player, StaffType newRole)
    {
        var basis = GetStaffMember(StaffType.Manager)!._wage;
        var staff = BecomeStaff(player, IsKeyRole(newRole));
        staff.SetContract(DateManager.gameDate, DateManager.gameDate);
        staff._position = newRole;
        var wage = basis > player._wage ? basis : Math.Min(1.5f * basis, player._wage);
        staff._wage = (int)Math.Max(Utils.RoundToSignificantFigure(wage * Staff.GetWageModifier(newRole)), Staff.minStaffWage);
        staff.SetClub(_parentClub);
        var clubRating = _parentClub.GetClubRating();
        var rating = IsSupportRole(newRole) ? DrawSupportStaffRating(newRole) : (int)Rng.Next(0.9f * clubRating, clubRating);
        staff.SetRating(Math.Clamp(rating, Staff.lowerRatingClamp, Staff.upperRatingClamp), newRole);
        staff.ExtendContract(1, -1);
        _allStaff[(int)newRole]?.SetClub(null);
        _allStaff[(int)newRole] = staff;
        _parentClub._squadController.ReleasePlayer(player, false, null, 0);
        if (IsMyClub) ClearApplications(newRole);
        _parentClub.UpdateStaffRating();
        return staff;
    }

    /// <summary>Makes a player who has to stop a free agent of the coaching trade.</summary>
    public static Staff CreateStaffMemberFromPlayer(Player player)
    {
        var staff = BecomeStaff(player, true);
        staff._position = secondCareers[Rng.Next(0, secondCareers.Length)];
        staff._wage = 0;
        staff.SetClub(null);
        var rating = player.GetRoundedOverallRating();
        staff.SetRating(Rng.Next(Math.Max(rating - 25, 50), Math.Min(rating + 15, 85)), staff._position);
        return staff;
    }

    /// <summary>A retired person's record, or a new one, with the player in it.</summary>
    private static Staff BecomeStaff(Player player, bool forKeyRole)
    {
        var staff = DataManager.Staffs.Find(x => x.IsRetired && IsKeyRole(x._position) == forKeyRole) ?? AddStaffRecord();
        staff._name = player._playerName;
        staff._preferredPlaystyle = player._preferredPlaystyle;
        staff._dob = player._dob;
        staff._countryID = player._countryID;
        staff.morale = player._morale;
        staff._avatarID = player._avatarID;
        staff._retiring = false;
        staff.DrawTactics();
        return staff;
    }
}
