namespace Pitchvane.Tests.Squads;

public sealed class SeatingTests
{
    [Theory]
    [InlineData("2 7 7 5", 12, 12, "G2 D7|M7 F5")]
    [InlineData("2 7 7 5", 7, 7, "D7|M7|G2 F5")]
    [InlineData("3 9 9 6", 12, 12, "G3 D9|M9|F6")]
    [InlineData("2 7 4 6", 9, 12, "G2 D7|M4 F6")]
    [InlineData("0 1 1 1", 12, 12, "D1 M1 F1")]
    [InlineData("4 15 14 11", 12, 12, "G4 D8|D7 M5|M9 F3|F8")]
    public void Lines_sit_together_as_far_as_the_benches_allow(string lines, int above, int below, string benches)
    {
        PlayingPosition[] positions = [PlayingPosition.GK, PlayingPosition.CB, PlayingPosition.CM, PlayingPosition.CF];
        var players = lines.Split(' ')
            .SelectMany((x, i) => Enumerable.Range(0, int.Parse(x)).Select(_ => new Player { _position = positions[i] })).ToList();
        var plan = Seating.Plan(players, above, below);
        Assert.Equal(benches, string.Join('|', plan.Select(x => string.Join(' ', x.Select(y => $"{$"{y.Role}"[0]}{y.Players.Count}")))));
        Assert.Equal(players.ToHashSet(), plan.SelectMany(x => x).SelectMany(x => x.Players).ToHashSet());
        foreach (var bench in plan)
        {
            var seats = bench.SelectMany(x => Enumerable.Range(x.FirstSeat, x.Players.Count)).ToList();
            Assert.Equal(Enumerable.Range(0, seats.Count), seats);
        }
    }
}
