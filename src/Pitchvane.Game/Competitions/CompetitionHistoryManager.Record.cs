namespace Pitchvane.Game;

public sealed partial class CompetitionHistoryManager : IRecord
{
    /// <summary>Reads as many slots as were written; the next save fits them to the competitions of this version.</summary>
    public void PassFields(RecordPass pass)
    {
        if (!pass.IsReading)
        {
            Fit(ref leagueWinners, ref leagueWonThisSeason, GetNumManageableLeagues());
            Fit(ref cupWinners, ref cupWonThisSeason, GetNumManageableCups());
        }
        int leagues = leagueWinners?.Length ?? 0, cups = cupWinners?.Length ?? 0;
        pass.Count(ref leagues);
        pass.Count(ref cups);
        PassWinners(pass, leagues, ref leagueWinners, ref leagueWonThisSeason);
        PassWinners(pass, cups, ref cupWinners, ref cupWonThisSeason);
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

    private static void PassWinners(RecordPass pass, int slots, ref List<int>[]? winners, ref bool[]? won)
    {
        if (pass.IsReading) (winners, won) = (MakeLists(slots), new bool[slots]);
        foreach (var clubs in winners!) pass.Items(clubs, (pass, ref id) => pass.Int32(ref id), sizeof(int));
        foreach (ref var flag in won.AsSpan()) pass.Bool(ref flag);
    }
}
