using static Pitchvane.Game.DiarySession;

namespace Pitchvane.Game;

/// <summary>One day of the coming week as the user would have it; the diary knows nothing of it until he submits the week.</summary>
/// <param name="others">The days that are planned together with it; none for a day that is only looked at.</param>
public sealed class TrainingPlannerDay(DateTime date, DiaryEntry entry, IReadOnlyList<TrainingPlannerDay>? others = null)
{
    private readonly DiarySession[] sessions = [.. entry.todaysSessions];
    private readonly List<short>?[] players = [.. entry.playersInvolved];

    public DateTime Date => date;

    public DiaryEvent Event { get; private set; } = entry.todaysEvent;

    /// <summary>As in <see cref="DiaryEntry.eventParam"/>.</summary>
    public int Param { get; private set; } = entry.eventParam;

    public IReadOnlyList<DiarySession> Sessions => sessions;

    /// <summary>The squad works, and on what is up to the user.</summary>
    public bool HasSessions => Event == DiaryEvent.training && !IsDayOff;

    public bool IsDayOff => Event == DiaryEvent.training && Param == (int)TrainingIntensity.dayOff;

    /// <summary>As in <see cref="DiaryEntry.Away"/>; whoever is away is not planned here.</summary>
    public DiaryEvent Away => entry.Away;

    /// <summary>One day of recovery a week is enough.</summary>
    public bool CanDoRecoveryDay => others?.Any(x => x.Event == DiaryEvent.recovery) == false;

    /// <summary>The whole day's.</summary>
    public TrainingEffects Effects => TrainingEffects.Of(sessions);

    /// <summary>Null when everybody takes part who can.</summary>
    public IReadOnlyList<short>? PlayersIn(int slot) => players[slot] is { Count: > 0 } chosen ? chosen : null;

    public int CountPlayers(int slot) => PlayersIn(slot)?.Count ?? DiaryManager.GetPlayersEligableActivity(sessions[slot], true).Count;

    public void SetRecoveryDay() => Plan(DiaryEvent.recovery, -1, recovery, anaylsis);

    public void SetTrainingDay()
    {
        Plan(DiaryEvent.training, (int)TrainingIntensity.medium, lowIntensity, medIntensity);
        Array.Clear(players);
    }

    public void CancelSessions()
    {
        if (Event is DiaryEvent.recovery or DiaryEvent.training) Plan(DiaryEvent.training, (int)TrainingIntensity.dayOff, dayOff);
    }

    /// <summary>Rest is for the whole day.</summary>
    public void ChangeSession(int slot, DiarySession session)
    {
        if (session == recovery) SetRecoveryDay();
        else if (session == dayOff) CancelSessions();
        else sessions[slot] = session;
    }

    public void ChangePlayers(int slot, List<short>? chosen) => players[slot] = chosen;

    public void ApplyChanges()
    {
        entry.SetEvent(Event, Param);
        sessions.CopyTo(entry.todaysSessions, 0);
        players.CopyTo(entry.playersInvolved, 0);
    }

    private void Plan(DiaryEvent activity, int param, params ReadOnlySpan<DiarySession> planned)
    {
        (Event, Param) = (activity, param);
        Array.Clear(sessions);
        planned.CopyTo(sessions);
    }
}
