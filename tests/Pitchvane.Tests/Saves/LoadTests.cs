namespace Pitchvane.Tests.Saves;

/// <summary>Whoever leaves the game and comes back finds the weeks that he would have had.</summary>
public sealed class LoadTests : IDisposable
{
    private readonly CareerWorld world = new("Holmesea", PVXUser.UserRole.Manager);

    public void Dispose() => world.Dispose();

    /// <summary>The market is open, squads have changed, cups have been drawn and somebody minds many a post.</summary>
    [Fact]
    public void The_world_goes_on_as_if_nobody_had_left_it()
    {
        world.PlayUntil(new DateTime(2023, 8, 24));
        DataManager.SaveGame();
        var unbroken = PlayOn();
        world.Reload();
        Assert.Equal(unbroken, PlayOn());
    }

    /// <summary>Everybody and every match by what a save would keep of them; the first who differs leads to the cause.</summary>
    private List<string> PlayOn()
    {
        Rng.Seed(2);
        world.PlayUntil(new DateTime(2023, 9, 4));
        return
        [
            .. FixtureManager.AllFixtures.Select(x => Describe($"match {x._gameID} of {x._compID}", x)),
            .. DataManager.Clubs.Select(x => Describe(x._clubName, x)),
            .. DataManager.Staffs.Select(x => Describe($"{x._name} ({x._staffID})", x)),
            .. DataManager.Players.Select(x => Describe($"{x._playerName} ({x._pID})", x)),
            TransferMarket.Describe(),
            MailManager.Describe(),
            $"luck {Rng.Next(0, int.MaxValue)}",
        ];
    }

    private static string Describe(string who, IRecord record) => $"{who}: {Convert.ToHexString(record.Serialize())}";
}
