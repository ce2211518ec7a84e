namespace Pitchvane.Game;

public sealed partial class Mail
{
    /// <summary>What follows when the mail expires or is cleared without an answer.</summary>
    public void OnDestroy()
    {
        switch (_mailType)
        {
            case MailType.ManagerSigningReq1stString or MailType.ManagerSigningReq1stStringUpgrade:
                ManagerComplains(TickerTapeEntry.TickerTapePanelType.ManagerUnhappyNoSigning);
                break;
            case MailType.ManagerSigningReqReserve or MailType.ManagerSigningReqReserveUpgrade:
                ManagerComplains(TickerTapeEntry.TickerTapePanelType.ManagerDisapointedNoSigning);
                break;
            case MailType.PlayerPreInterest or MailType.PlayerPreInterestNo:
                if (GetPlayer() is { } player) TransferMarket.CancelInterest(player);
                break;
        }
    }

    private void ManagerComplains(TickerTapeEntry.TickerTapePanelType complaint)
    {
        if (Rng.Next(0, 100) < 41) return;
        if (MyClub is not { } club) return;
        if (club._staffController.GetStaffMember(StaffType.Manager) is not { } manager) return;
        if (DataManager.CurrentUser is not { InBoardroom: true }) return;
        if (GetPlayer() is not { } player || player._currentClub == club) return;
        if (TransferMarket.HasHadBidAccepted(player)) return; // he may still come: if not, his manager hears of it then
        PanelManager.ShowTickerTapeMessage(manager, complaint, null, "ButtonOkay", 0, player);
    }
}
