namespace Pitchvane.Game;

/// <summary>What a goal means: the same one hurts more in the last minute.</summary>
public sealed partial class CommentaryWords
{
    private const int decidedMinute = 60, lateMinute = 85, fullTime = 90, lateInExtraTime = 115;

    private static readonly PhraseFamily<int>
        takesLead = new("GoalLead_{0}", Enumerable.Range(1, 4)),
        drawsLevel = new("GoalLevel_{0}", Enumerable.Range(1, 4)),
        goesClear = new("GoalClear_{0}", Enumerable.Range(1, 3)),
        runsAway = new("GoalFar_{0}", Enumerable.Range(1, 3)),
        runsRiot = new("GoalRout_{0}", Enumerable.Range(1, 2)),
        pullsBack = new("GoalBack_{0}", Enumerable.Range(1, 3)),
        lateLead = new("GoalLateLead_{0}", Enumerable.Range(1, 2)),
        lateLevel = new("GoalLateLevel_{0}", Enumerable.Range(1, 2));

    /// <param name="lead">Of the side that has just scored, with this goal.</param>
    public string Score(Club club, int lead, int minute) => Say((lead, IsLate(minute)) switch
    {
        (1, true) => lateLead,
        (1, _) => takesLead,
        (0, true) => lateLevel,
        (0, _) => drawsLevel,
        (2, _) => goesClear,
        ( > 2, _) => minute >= decidedMinute ? runsAway : runsRiot,
        _ => pullsBack,
    }, null, club._clubName);

    /// <summary>The first minutes of extra time are no late ones.</summary>
    private static bool IsLate(int minute) => minute is (>= lateMinute and <= fullTime) or >= lateInExtraTime;
}
