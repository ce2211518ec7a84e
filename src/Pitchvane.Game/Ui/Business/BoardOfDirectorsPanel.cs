using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>The boardroom: what is expected of the user, how he stands, and who sits at the table.</summary>
public sealed partial class BoardOfDirectorsPanel : BasePanel
{
    protected override void Created()
    {
        base.Created();
        StoreManager.PurchaseMade += Renew;
    }

    private static void MeetTheBoard()
    {
        if (MyClub is { } club) PanelManager.ShowTickerTapeMessage(club, TickerTapePanelType.TalkToBoardIntro, null, "ButtonOkay", -1);
    }

    private static void OnClickManager()
    {
        if (PanelManager.Get<Staff_Panel>() is not { } staff || MyClub is not { } club) return;
        staff.SetUpForClub(club);
        staff.OnClickStaffMember(StaffType.Manager);
    }
}
