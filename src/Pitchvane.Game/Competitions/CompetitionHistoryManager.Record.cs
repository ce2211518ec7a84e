namespace Pitchvane.Game;

public sealed partial class CompetitionHistoryManager
{
    public void Serialize(RecordWriter writer)
    {
        Fit(ref leagueWinners, ref leagueWonThisSeason, GetNumManageableLeagues());
        Fit(ref cupWinners, ref cupWonThisSeason, GetNumManageableCups());
        writer.Int32(leagueWinners!.Length);
        writer.Int32(cupWinners!.Length);
        Write(writer, leagueWinners, leagueWonThisSeason!);
        Write(writer, cupWinners, cupWonThisSeason!);
    }

    /// <summary>Reads as many slots as were written; the next save fits them to the competitions of this version.</summary>
    public void Deserialize(ref RecordReader reader)
    {
        const int smallestSlot = 5;
        var leagues = reader.Count(reader.Int32(), smallestSlot);
        var cups = reader.Count(reader.Int32(), smallestSlot);
        (leagueWinners, leagueWonThisSeason) = Read(ref reader, leagues);
        (cupWinners, cupWonThisSeason) = Read(ref reader, cups);
    }

    private static void Fit(ref List<int>[]? winners, ref bool[]? won, int slots)
    {
        winners ??= [];
        won ??= [];
        var old = winners.Length;
        if (old == slots || CompetitionManager.Leagues.Count == 0) return;
        Array.Resize(ref winners, slots);
        Array.Resize(ref won, slots);
        for (var i = old; i < slots; i++) winners[i] = [];
    }

    private static void Write(RecordWriter writer, List<int>[] winners, bool[] won)
    {
        foreach (var list in winners)
        {
            writer.Int32(list.Count);
            foreach (var club in list) writer.Int32(club);
        }
        foreach (var flag in won) writer.Bool(flag);
    }

    private static (List<int>[] Winners, bool[] Won) Read(ref RecordReader reader, int slots)
    {
        var winners = MakeLists(slots);
        foreach (var list in winners)
        {
            var count = reader.Count(reader.Int32(), 4);
            for (var i = 0; i < count; i++) list.Add(reader.Int32());
        }
        var won = new bool[slots];
        for (var i = 0; i < slots; i++) won[i] = reader.Bool();
        return (winners, won);
    }
}
