using static Pitchvane.Game.StoreManager;

namespace Pitchvane.Game;

/// <summary>Who would put money into a club whose board pays the bills.</summary>
public static class ClubInvestments
{
    private const int richEnough = 500_000_000;

    public static readonly PurchaseID[] all =
    [
        PurchaseID.LocalInvestment, PurchaseID.SupportersInvestment, PurchaseID.CelebrityInvestment, PurchaseID.GlobalInvestment,
        PurchaseID.MultiMillionareInvestment, PurchaseID.BillionaireInvestment,
    ];

    /// <summary>Between two seasons nobody signs anything.</summary>
    public static bool AreClosed => DateManager.gameDate is { Month: 5 } or { Month: 6, Day: <= 8 };

    /// <summary>An owner's bank is open all year.</summary>
    public static bool CanRaiseMoney => !AreClosed || DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman };

    /// <summary>Until the transfer budget is as full as a club like this may have it.</summary>
    public static bool AreOpen => !AreClosed && MyClub is { _financeController: var money }
        && money.GetRemainingTransferBudget(excludeWitheld: false) < money.GetMaxTransferBudgetForClub();

    public static bool IsOpen(PurchaseID investment) =>
        AreOpen && (investment != PurchaseID.BillionaireInvestment || MyClub!._financeController._balance <= richEnough);
}
