using static Pitchvane.Game.DiaryEvent;

namespace Pitchvane.Game;

/// <summary>What the club books for itself when there are too many matches or too little joy.</summary>
public sealed partial class DiaryManager
{
    /// <summary>At most one relief from matches and one for morale a month.</summary>
    private static void BookEvents(List<DiaryEntry> days, List<Fixture> fixtures, Club club)
    {
        var squad = club._squadController;
        var relieved = AreCrowded(fixtures, 5, 15) && ScheduleEvent(days, squadStaffLuxeryBreak);
        var cheered = squad.GetSquadMorale() < 40 && ScheduleEvent(days, squadMoraleCamp);
        relieved = relieved || (AreCrowded(fixtures, 4, 12) && ScheduleEvent(days, squadRecoveryResort));
        var unity = squad.GetDressingRoomRating();
        if (!cheered && !(unity < 40 && ScheduleEvent(days, teamBuildingBreak)) && club._staffController.GetAverageStaffMorale() <= 39)
            ScheduleEvent(days, staffBreak);
        if (!relieved && unity < 50 && AreCrowded(fixtures, 3, 9)) ScheduleEvent(days, teamNightOut);
    }

    /// <summary>Whether so many matches in a row lie within so many days.</summary>
    private static bool AreCrowded(List<Fixture> fixtures, int count, int withinDays)
    {
        for (var i = count - 1; i < fixtures.Count; i++)
            if ((fixtures[i]._matchDate.Date - fixtures[i - count + 1]._matchDate.Date).Days <= withinDays) return true;
        return false;
    }

    /// <summary>On the first recovery day that is followed by enough free ones.</summary>
    private static bool ScheduleEvent(List<DiaryEntry> days, DiaryEvent diaryEvent)
    {
        var needed = GetDaysNeededForActivity(diaryEvent);
        for (var i = 0; i + needed <= days.Count; i++)
        {
            if (days[i].todaysEvent != recovery || !days.GetRange(i, needed).TrueForAll(x => x.todaysEvent <= training)) continue;
            days[i].SetEvent(diaryEvent, DiaryEntry.clubsTrip);
            return true;
        }
        return false;
    }
}
