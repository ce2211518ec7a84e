using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>What the club's people have to say about what was bought for them.</summary>
public static partial class StoreManager
{
    /// <summary>
    /// Buys what needs nobody to be chosen, and lets people react; from a camp they tell when they are back. False when the user can't pay.
    /// </summary>
    public static bool Purchase(PurchaseID id)
    {
        if (!MakeCurrencyPurchase(GetPurchaseData(id))) return false;
        if (MyClub is not { } club) return true;
        var inBoardroom = DataManager.CurrentUser!.InBoardroom;
        var manager = club.GetStaffMember(StaffType.Manager);
        switch (id)
        {
            case PurchaseID.FitnessCamp or PurchaseID.MoraleCamp when inBoardroom:
                Tell(manager, ManagerThanksSupport, -1);
                break;
            case PurchaseID.LuxuryRetreat:
                Tell(inBoardroom ? manager : club._squadController.GetCaptain(), StaffSquadLuxuryBreak, 2);
                break;
            case PurchaseID.SquadRehabilitation:
                if (club.GetStaffMember(StaffType.Physiotherapist) is { } physio)
                    PanelManager.ShowTickerTapeMessage(physio, SquadRehab, "ButtonOkay", "Physio", 2);
                break;
        }
        return true;

        static void Tell(Voice speaker, TickerTapeEntry.TickerTapePanelType kind, int delay)
        {
            if (!speaker.IsNobody) PanelManager.ShowTickerTapeMessage(speaker, kind, null, "ButtonOkay", delay);
        }
    }
}
