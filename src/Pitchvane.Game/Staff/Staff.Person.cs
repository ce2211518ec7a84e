using System.Diagnostics.CodeAnalysis;

namespace Pitchvane.Game;

public sealed partial class Staff
{
    public int GetAge() => Utils.GetAge(_dob);

    /// <summary>Moves him to a club, or out of work and pay.</summary>
    public void SetClub(Club? club)
    {
        var hadClub = !IsFreeAgent;
        if (!hadClub || club == null || club._clubID != _clubID)
        {
            if (hadClub) _lastClub = _clubID;
            _clubID = club?._clubID ?? Club.FREE_AGENT;
            if (club == null) _wage = 0;
        }
        _currentClub = club;
    }

    /// <summary>Binds the user's own manager record, which remembers no clubs.</summary>
    public void SetClubForYouAsManager(Club? club)
    {
        _clubID = club?._clubID ?? Club.FREE_AGENT;
        _currentClub = club;
    }

    /// <summary>He looks for a post.</summary>
    public bool IsFreeAgent => _clubID == Club.FREE_AGENT;

    /// <summary>His career is over; the record waits to become somebody new.</summary>
    public bool IsRetired => _clubID <= 0;

    /// <summary>Nobody counts further than four.</summary>
    public int? SeasonsRetired => IsRetired ? _clubID - Club.JustRetired : null;

    public StaffType GetStaffRole(bool useDefaultTypeWhenNoClub) =>
        useDefaultTypeWhenNoClub && _currentClub == null ? GetStaffType() : _position;

    public void SetStaffRole(StaffType newPosition) => _position = newPosition;

    public static bool IsAssistantRole(StaffType role) => role is StaffType.AssistantManager1 or StaffType.AssistantManager2;

    public bool IsMajorStaffMember() => GetStaffRole(true) is StaffType.Manager or StaffType.HeadCoach
        or StaffType.AssistantManager1 or StaffType.AssistantManager2 or StaffType.U23Manager or StaffType.AcademyManager
        or StaffType.CommercialManager;

    public void AdjustMorale(float change)
    {
        morale = Math.Clamp(morale + change, 0, 100);
        _moraleChange = change;
    }

    /// <summary>Counts a retired record one season nearer to its reuse.</summary>
    public void IncrementClubID()
    {
        if (_clubID < 0) _clubID++;
    }

    /// <summary>He minds a post until somebody is found for it.</summary>
    public bool IsCaretaker => _staffID == CaretakerID;

    /// <summary>The user, who manages his club himself.</summary>
    public bool IsYourself => _staffID == YourselfID;

    /// <summary>Neither a caretaker nor nobody. The user himself counts.</summary>
    public static bool IsReal([NotNullWhen(true)] Staff? staff) => staff != null && !staff.IsCaretaker;
}
