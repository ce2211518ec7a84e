namespace Pitchvane.Game;

/// <summary>The events that the user pays for: what they cost in coins, and what they do to the squad.</summary>
public sealed partial class DiaryManager
{
    private readonly record struct PaidEvent(int Coins, int Fitness, float Sharpness, int Morale, int Behaviour);

    private static readonly Dictionary<DiaryEvent, PaidEvent> paidEvents = new()
    {
        [DiaryEvent.squadStaffLuxeryBreak] = new(8000, 30, -5, 40, 5),
        [DiaryEvent.squadMoraleCamp] = new(5000, -5, -5, 50, 5),
        [DiaryEvent.squadRecoveryResort] = new(5000, 40, -5, 5, 0),
        [DiaryEvent.managerAwayTrip] = new(3000, 0, 0, 30, 0),
        [DiaryEvent.teamBuildingBreak] = new(4000, -5, -5, 30, 15),
        [DiaryEvent.squadRehab] = new(3000, 30, 0, 0, 0),
        [DiaryEvent.staffBreak] = new(2500, 0, 0, 25, 0),
        [DiaryEvent.teamNightOut] = new(3000, -5, -2, 30, 10),
        [DiaryEvent.trainingCamp] = new(6000, 20, 20, 15, 10),
    };

    /// <summary>Whoever plans ahead pays less.</summary>
    public static int GetActivityIAPCost(DiaryEvent activity, int param, bool withDiscount) =>
        withDiscount ? Find(activity).Coins * 6 / 10 : Find(activity).Coins;

    public static int GetFitnessChange(DiaryEvent activity) => Find(activity).Fitness;

    public static float GetSharpnessChange(DiaryEvent activity) => Find(activity).Sharpness;

    public static int GetMoraleChange(DiaryEvent activity) => Find(activity).Morale;

    public static int GetBehaviourChange(DiaryEvent activity) => Find(activity).Behaviour;

    public static int GetActivityDuration(DiaryEvent activity) => activity switch
    {
        DiaryEvent.squadStaffLuxeryBreak or DiaryEvent.trainingCamp => 3,
        DiaryEvent.squadMoraleCamp or DiaryEvent.squadRecoveryResort or DiaryEvent.teamBuildingBreak or DiaryEvent.staffBreak => 2,
        _ => 1,
    };

    /// <summary>The free days in a row that it takes, the way there and back included.</summary>
    public static int GetDaysNeededForActivity(DiaryEvent activity) => activity switch
    {
        DiaryEvent.match or DiaryEvent.squadRehab => 0,
        <= DiaryEvent.training => 1,
        _ => GetActivityDuration(activity) + 2,
    };

    /// <summary>What the club itself pays, on the first day; more in the higher divisions.</summary>
    public static int GetActivityCostToClub(DiaryEvent activity, int param) =>
        GetActivityIAPCost(activity, param, withDiscount: false) * 3 * GetActivityDuration(activity)
            / Math.Max((int?)MyClub?.GetTier(true) ?? 1, 1);

    /// <summary>Whoever leaves the club gets back what he has paid for trips that have not begun.</summary>
    public void CancelTrips()
    {
        foreach (var day in thisMonthsDiary.Skip(DateManager.gameDate.Day).Concat(nextMonthsDiary))
        {
            if (day.todaysEvent is not (> DiaryEvent.match and < DiaryEvent.friendly)) continue;
            HandleRefundIfApplicable(day.todaysEvent, day.eventParam);
            day.SetEvent(DiaryEvent.none, 0);
        }
    }

    /// <summary>A match came in the way of something that the user had paid for.</summary>
    private static void HandleRefundIfApplicable(DiaryEvent activity, int param)
    {
        if (param == DiaryEntry.clubsTrip) return;
        var price = GetActivityIAPCost(activity, param, withDiscount: true);
        if (price > 0) DataManager.CurrentUser?.AddCoins(price, PVXUser.CoinsEarnedMethod.InGame, storeBackup: true);
    }

    private static PaidEvent Find(DiaryEvent activity) => paidEvents.GetValueOrDefault(activity);
}
