namespace Pitchvane.Game;

/// <summary>
/// A caretaker has no id of his own, so a mail keeps a key made of his post and club: -(post + 10 x club + 1000).
/// The second assistant's post needs two digits; his keys have a range of their own.
/// </summary>
public sealed partial class Mail
{
    private const int SecondAssistantKey = -1_000_000;

    private static int CaretakerKey(Staff caretaker)
    {
        var free = caretaker.IsFreeAgent;
        var club = free ? caretaker._lastClub : caretaker._clubID;
        var role = caretaker.GetStaffRole(!free);
        return role == StaffType.AssistantManager2 ? SecondAssistantKey - club : -(int)role - club * 10 - 1000;
    }

    /// <summary>
    /// Reads the key back; a real appointment that has replaced the caretaker takes his place here too. What he wrote himself stays his.
    /// </summary>
    public void RevertCaretakerID()
    {
        if (_staffID > -100 || _mailType == MailType.SaidInPassing && _staff is not null) return;
        var (role, clubID) = _staffID <= SecondAssistantKey
            ? (StaffType.AssistantManager2, SecondAssistantKey - _staffID)
            : ((StaffType)(-_staffID % 10), -_staffID / 10 - 100);
        if (clubID == Club.FREE_AGENT)
        {
            _staff = DataManager.Staffs.Find(x => x.GetStaffRole(false) == role);
            return;
        }
        if (DataManager.GetClub(clubID) is not { } club)
        {
            Log.Error($"Caretaker ID reversion failed, club with id: {clubID} does not exist");
            return;
        }
        _staff = club._staffController.GetStaffMember(role);
        if (!Staff.IsReal(_staff)) return;
        if (_mailType == MailType.SaidInPassing)
        {
            _staff = club._staffController.RecallCaretaker(role);
            return;
        }
        Log.Warning("Mail staff reference is no longer a caretaker");
        _staffID = _staff._staffID;
    }
}
