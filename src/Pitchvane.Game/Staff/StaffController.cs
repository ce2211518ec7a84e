namespace Pitchvane.Game;

/// <summary>
/// The staff of one club: a slot for each role, and the club's open searches. Nothing of it is saved; the slots are
/// filled from the staff's club ids after every load.
/// </summary>
public sealed partial class StaffController
{
    private const float standardBudgetMultiplier = 0.05f;
    private const float poorHealthBudgetMultiplier = 0.06f;

    public Club _parentClub = null!;
    public List<StaffSearchRequest> _currentSearches = [];
    public readonly Staff?[] _allStaff = new Staff?[(int)StaffType.Max];

    private bool IsMyClub => _parentClub == MyClub;

    /// <summary>The user sits in the dugout himself, as a manager or coach.</summary>
    private static bool InManagerMode => DataManager.CurrentUser is { InBoardroom: false };

    private static bool IsDirectorOrChairman => DataManager.CurrentUser is { InBoardroom: true };

    /// <summary>The money of the club.</summary>
    private FinanceController Finance => _parentClub._financeController;

    /// <summary>Finds the club's people in the world, unless somebody has sorted the world by clubs already.</summary>
    public void Initialise(Club parentClub, IEnumerable<Staff>? ownStaff = null)
    {
        _parentClub = parentClub;
        Array.Clear(_allStaff);
        foreach (var staff in ownStaff ?? DataManager.Staffs.Where(x => x._clubID == parentClub._clubID))
        {
            if (staff._position >= StaffType.Max) continue;
            ref var slot = ref _allStaff[(int)staff._position];
            if (slot == null) slot = staff;
            else staff.Retire();
        }
        if (InManagerMode && DataManager.CurrentUser is { } user && user._club == parentClub._clubID)
        {
            var you = _allStaff[0] = user.GetYourselfAsManager(user.contractExpiry - DateManager.gameDate.Year, user.managerModeWages);
            if (user._currentClubRecords is { } spell) you._contractStart = spell._startDate;
        }

        foreach (var staff in _allStaff) staff?.SetClub(parentClub); // an assistant at his post is the measure of every caretaker
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
        {
            if (_allStaff[(int)role] == null && ShouldHireCaretaker(role)
                && !(Staff.IsAssistantRole(role) && GetAssistantManager() != null))
                _allStaff[(int)role] = CreateCaretaker(role);
            _allStaff[(int)role]?.InitialiseContract();
        }
    }

    /// <summary>Who holds a role. The club never goes without manager, head coach and academy manager.</summary>
    public Staff? GetStaffMember(StaffType role)
    {
        if (role is < 0 or >= StaffType.Max) return null;
        ref var slot = ref _allStaff[(int)role];
        if (role is StaffType.Manager or StaffType.HeadCoach or StaffType.AcademyManager) slot ??= CreateCaretaker(role);
        return slot;
    }

    public Staff?[] GetAllStaff() => _allStaff;

    /// <summary>A real assistant before a caretaker, the first before the second.</summary>
    public Staff? GetAssistantManager()
    {
        var first = _allStaff[(int)StaffType.AssistantManager1];
        var second = _allStaff[(int)StaffType.AssistantManager2];
        return first == null || (!Staff.IsReal(first) && Staff.IsReal(second)) ? second : first;
    }

    /// <summary>What this club would pay him.</summary>
    public int GetDefaultWage(Staff staff, bool forInit)
    {
        var share = (staff.GetRating() - _parentClub.GetClubRating()) * 0.0025f;
        if (forInit) share = Math.Max(share, -0.03f);
        share += forInit && Finance.IsWeak ? poorHealthBudgetMultiplier : standardBudgetMultiplier;
        var budget = forInit ? Finance.GetTotalWageBudget() : Finance._wageBudget;
        return Math.Max((int)(share * budget / weeksInYear * Staff.GetWageModifier(staff.GetStaffRole(true))), Staff.minStaffWage);
    }

    /// <summary>Pays everybody who has no wage yet, at the start of a new game.</summary>
    public void InitialiseWages()
    {
        foreach (var staff in _allStaff)
        {
            if (staff?._wage < Staff.minStaffWage) staff._wage = GetDefaultWage(staff, true);
        }
    }
}
