namespace Pitchvane.Game;

/// <summary>What the last match has left in somebody, as a career keeps it: people's own records have no room for it.</summary>
internal sealed class Aftermath : IRecord
{
    private int player = -1, staff = -1;
    private byte goals, yellowCards, redCards;
    private float moraleChange;

    public static List<Aftermath> Keep() => [.. KeepPlayers(), .. KeepStaff()];

    /// <summary>After a load everybody talks of the match as before it.</summary>
    public static void Recall() => DataManager.CurrentUser?.aftermath.ForEach(x => x.RecallOne());

    public void PassFields(RecordPass pass)
    {
        pass.Int32(ref player);
        pass.Int32(ref staff);
        pass.Byte(ref goals);
        pass.Byte(ref yellowCards);
        pass.Byte(ref redCards);
        pass.Float(ref moraleChange);
    }

    private static IEnumerable<Aftermath> KeepPlayers() =>
        from player in DataManager.Players
        let match = player._lastMatchStats
        where match is { _goals: > 0 } or { _yellowCards: > 0 } or { _redCards: > 0 }
        select new Aftermath
        {
            player = player._pID,
            goals = match._goals,
            yellowCards = match._yellowCards,
            redCards = match._redCards,
        };

    private static IEnumerable<Aftermath> KeepStaff() =>
        from member in DataManager.Staffs
        where member._moraleChange != 0
        select new Aftermath { staff = member._staffID, moraleChange = member._moraleChange };

    private void RecallOne()
    {
        if (DataManager.GetPlayer(player) is { } scorer)
            scorer._lastMatchStats = new() { _goals = goals, _yellowCards = yellowCards, _redCards = redCards };
        if (DataManager.GetStaff(staff) is { } member) member._moraleChange = moraleChange;
    }
}
