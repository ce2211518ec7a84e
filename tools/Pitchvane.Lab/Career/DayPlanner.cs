namespace Pitchvane.Lab;

/// <summary>Somebody who plans his club's days with an eye on the squad, and with no more than a player's own means.</summary>
internal sealed class DayPlanner
{
    private int monthPlanned;

    public void PlanDay()
    {
        var today = DateManager.gameDate;
        if (today.Month == monthPlanned || today is not ({ Month: 6, Day: > 15 } or { Month: not 6, Day: > 23 })) return;
        monthPlanned = today.Month;
        PlanMonth();
    }

    private static void PlanMonth()
    {
        var plan = MonthPlan.OfNextMonth();
        plan.Confirm();
    }
}
