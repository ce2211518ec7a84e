namespace Pitchvane.Game;

/// <summary>One day of the diary: its event and up to three training sessions.</summary>
public sealed class DiaryEntry
{
    public const int dailySessions = 3;

    internal const int SmallestSize = 14;

    public DiaryEvent todaysEvent;

    /// <summary>A training day's intensity, a match's game id, or the event that covers the day.</summary>
    public int eventParam;
    public readonly DiarySession[] todaysSessions = new DiarySession[dailySessions];

    /// <summary>Player ids by session; no list means that everybody trains.</summary>
    public readonly List<short>?[] playersInvolved = new List<short>?[dailySessions];

    public void SetEvent(DiaryEvent activity, int param)
    {
        todaysEvent = activity;
        eventParam = param;
    }

    public void Serialize(RecordWriter writer)
    {
        writer.Byte((byte)todaysEvent);
        writer.Int32(eventParam);
        foreach (var session in todaysSessions) writer.Byte((byte)session);
        foreach (var players in playersInvolved)
        {
            writer.Int16((short)(players?.Count ?? 0));
            foreach (var id in players ?? []) writer.Int16(id);
        }
    }

    public static DiaryEntry Deserialize(ref RecordReader reader)
    {
        var day = new DiaryEntry();
        day.SetEvent((DiaryEvent)reader.Byte(), reader.Int32());
        for (var i = 0; i < dailySessions; i++) day.todaysSessions[i] = (DiarySession)reader.Byte();
        for (var i = 0; i < dailySessions; i++)
        {
            var count = reader.Count(reader.Int16(), sizeof(short));
            if (count == 0) continue;
            var players = new List<short>(count);
            for (var j = 0; j < count; j++) players.Add(reader.Int16());
            day.playersInvolved[i] = players;
        }
        return day;
    }
}
