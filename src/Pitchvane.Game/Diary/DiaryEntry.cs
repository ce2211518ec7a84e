namespace Pitchvane.Game;

/// <summary>One day of the diary: its event and up to three training sessions.</summary>
public sealed class DiaryEntry : IRecord
{
    public const int dailySessions = 3;

    /// <summary>Whose trip it is: the user's, who paid coins for it, the club's, which has booked it, or one that he still plans.</summary>
    public const int usersTrip = -1, clubsTrip = -2, plannedTrip = -3;

    public DiaryEvent todaysEvent;

    /// <summary>A match's game id, the event that covers the day, how hard the <see cref="Training"/> is, or whose trip.</summary>
    public int eventParam;

    public readonly DiarySession[] todaysSessions = new DiarySession[dailySessions];

    /// <summary>Player ids by session; no list means that everybody trains.</summary>
    public readonly List<short>?[] playersInvolved = new List<short>?[dailySessions];

    /// <summary>How hard the squad trains; nothing on a day with another purpose.</summary>
    public TrainingIntensity? Training => todaysEvent == DiaryEvent.training ? (TrainingIntensity)eventParam : null;

    /// <summary>What is done at the training ground, one after the other.</summary>
    public IEnumerable<DiarySession> Work => todaysSessions.Where(x => x is not (DiarySession.none or DiarySession.dayOff));

    /// <summary>What takes the squad away on this day, and may have begun before it; else nothing.</summary>
    public DiaryEvent Away => todaysEvent is > DiaryEvent.match and < DiaryEvent.friendly ? todaysEvent
        : todaysEvent == DiaryEvent.none && eventParam is > (int)DiaryEvent.match and < (int)DiaryEvent.friendly ? (DiaryEvent)eventParam
        : DiaryEvent.none;

    public void SetEvent(DiaryEvent activity, int param)
    {
        todaysEvent = activity;
        eventParam = param;
    }

    /// <summary>Whatever was planned for a day off, nobody works.</summary>
    public void CallOffSessions()
    {
        Array.Clear(todaysSessions);
        Array.Clear(playersInvolved);
        todaysSessions[0] = DiarySession.dayOff;
    }

    public void PassFields(RecordPass pass)
    {
        pass.Code(ref todaysEvent);
        pass.Int32(ref eventParam);
        foreach (ref var session in todaysSessions.AsSpan()) pass.Code(ref session);
        foreach (ref var players in playersInvolved.AsSpan())
        {
            var ids = players ?? [];
            pass.Ids(ids);
            if (ids.Count > 0) players = ids;
        }
    }
}
