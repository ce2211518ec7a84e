using static Pitchvane.Game.StoreManager;

namespace Pitchvane.Game;

/// <summary>What coins can do for the club today.</summary>
public static class ClubBoosts
{
    /// <summary>Fewer days in the treatment room are nothing to pay for.</summary>
    private const float longRecovery = 14;

    private static readonly (PurchaseID Boost, DiaryEvent Day)[] trips =
    [
        (PurchaseID.LuxuryRetreat, DiaryEvent.squadStaffLuxeryBreak), (PurchaseID.MoraleCamp, DiaryEvent.squadMoraleCamp),
        (PurchaseID.FitnessCamp, DiaryEvent.squadRecoveryResort), (PurchaseID.ManagerAwayTrip, DiaryEvent.managerAwayTrip),
    ];

    public static IEnumerable<PurchaseID> GetOffers()
    {
        if (MyClub is not { } club
            || DataManager.CurrentUser is not { userMessageData: var story, diary.thisMonthsDiary: var days }) yield break;
        List<DiaryEvent> open = days is { Count: > 0 }
            ? DiaryManager.GetPotentialEventsForDay(days, DateManager.gameDate, forwardPlanningOnly: false, boostsOnly: true)
            : [];
        foreach (var (boost, day) in trips)
            if (open.Contains(day) && (DateManager.gameDate.Month != 6 || boost == PurchaseID.ManagerAwayTrip)) yield return boost;
        if (club._squadController.GetAverageDaysUntilInjuriesRecovered() > longRecovery) yield return PurchaseID.SquadRehabilitation;
        if (story.clubRepBoostDaysRemaining == 0) yield return PurchaseID.ClubRepBoost;
        if (story.ticketDemandBoostDaysRemaining == 0) yield return PurchaseID.TicketSalesBoost;
    }
}
