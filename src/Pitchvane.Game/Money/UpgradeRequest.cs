using static Pitchvane.Game.ConstructionType;

namespace Pitchvane.Game;

/// <summary>A coach does not build stadiums: he asks the board, which answers after the season.</summary>
public static class UpgradeRequest
{
    public static ConstructionType Pending => DataManager.UserMsgData()?.pendingConstructionRequest ?? max;

    /// <summary>The rest of the ground is his own business.</summary>
    public static bool CanUserHandleUpgrade(ConstructionType type) =>
        DataManager.CurrentUser?.userRole != PVXUser.UserRole.Coach || type is not (stadium or seating or facilities);

    /// <summary>There is something to ask for at this building, and nobody has begun it.</summary>
    public static bool CanAsk(Club club, ConstructionType type)
    {
        if (CanUserHandleUpgrade(type)) return false;
        var isFree = !ConstructionController.JobExists(club._clubID, type);
        return type == facilities
            ? isFree && BuildingState.Of(club, facilities).CanUpgrade
            : isFree && !ConstructionController.JobExists(club._clubID, stadium) && club.CanUpgradeSeating(out _, out _);
    }

    public static void Ask(ConstructionType type)
    {
        DataManager.UserMsgData()!.pendingConstructionRequest = type;
        PanelManager.ShowNotification(Texts.Get("RequestReceived"), "", false);
        MailManager.AddMail(Mail.MailType.UpgradeRequestHCMan, MailManager.GetFromMyClubAddress(), 5, 0, Mail.Done,
            carries: new BuildingRequest(type));
    }

    public static void Withdraw() => DataManager.UserMsgData()!.pendingConstructionRequest = max;
}
