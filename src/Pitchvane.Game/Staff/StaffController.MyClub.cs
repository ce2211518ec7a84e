namespace Pitchvane.Game;

public sealed partial class StaffController
{
    /// <summary>Keeps the searches open that the board or the manager looks after for the user.</summary>
    private void ProcessSearchRequestsForMyClub()
    {
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
        {
            var request = IsKeyRole(role) ? StaffTransferMarket.DoesRequestExistForClub(_parentClub, role) : null;
            if (!IsLookedAfter(role))
            {
                if (request != null && role == StaffType.AssistantManager1) EndSearch(request);
            }
            else if (Staff.IsReal(_allStaff[(int)role]))
            {
                if (request != null) EndSearch(request);
            }
            else if (request == null)
            {
                OpenSearch(role);
            }
            else if (!request._active)
            {
                request._active = true;
                request._stage = TransferStage.Searching;
            }
        }
        StaffTransferMarket.ProcessSearchesForMyClub();
    }

    private bool IsLookedAfter(StaffType role)
    {
        var powers = DataManager.CurrentUser?._managerHireConditions ?? PVXUser.ManagerControl.None;
        return role switch
        {
            StaffType.Manager or StaffType.HeadCoach or StaffType.AcademyManager => true,
            StaffType.AssistantManager1 => powers < PVXUser.ManagerControl.ReleaseStaff || !Staff.IsReal(GetAssistantManager()),
            StaffType.U23Manager => powers <= PVXUser.ManagerControl.HireMinorStaff,
            StaffType.AssistantManager2 => powers <= PVXUser.ManagerControl.HireMajorStaff,
            _ => false,
        };
    }

    private void EndSearch(StaffSearchRequest request)
    {
        request._active = false;
        request._rejectees.Clear();
        _currentSearches.Remove(request);
        StaffTransferMarket.RemoveSearchRequest(request);
    }
}
