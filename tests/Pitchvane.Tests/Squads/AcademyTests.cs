namespace Pitchvane.Tests.Squads;

public sealed class AcademyTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club ours = SquadWorld.AddClub(1), theirs = SquadWorld.AddClub(2);

    public AcademyTests()
    {
        DateManager.SetDate("6/15/2024");
        SquadWorld.FillSquad(ours);
        SquadWorld.FillSquad(theirs);
        ours._youthLevel = 3;
        SquadWorld.Start(ours);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void Year_groups_arrive_move_up_and_leave()
    {
        YouthManager.GenerateYouthAtNewClub();
        Player[] first = [.. YouthManager.firstYearScholars!], second = [.. YouthManager.secondYearScholars!];
        Assert.All(first, x => Assert.InRange(x._dob, new DateTime(2007, 8, 31), new DateTime(2008, 8, 30)));
        Assert.All(first, x => Assert.Equal((1, new DateTime(2026, 6, 30)), (x.ScholarYear, x._contractEndDate)));
        Assert.All(second, x => Assert.Equal((2, new DateTime(2025, 6, 30)), (x.ScholarYear, x._contractEndDate)));

        YouthManager.GenerateNewYouthAtStartOfSeason();
        Assert.Equal(first, YouthManager.secondYearScholars);
        Assert.All(first, x => Assert.Equal(2, x.ScholarYear));
        Assert.All(second, x => Assert.True(x.IsFreeAgent));
        Assert.All(YouthManager.firstYearScholars, x => Assert.Equal(1, x!.ScholarYear));

        YouthManager.HardReset();
        YouthManager.Load();
        Assert.Equal(first, YouthManager.secondYearScholars);
    }

    [Fact]
    public void In_an_emergency_the_best_scholar_is_called_up()
    {
        YouthManager.GenerateYouthAtNewClub();
        var best = YouthManager.secondYearScholars.Where(x => x!._position != PlayingPosition.GK).MaxBy(x => x!.GetRoundedOverallRating());
        Assert.Same(best, ours._squadController.PromoteYouthPlayer(PlayingPosition.Count, true, 17));
        Assert.DoesNotContain(best, YouthManager.secondYearScholars);
        Assert.Contains(best, ours._squadController._allPlayers);
        Assert.Equal((1, 2025), (best!._clubID, best._contractEndDate.Year));
    }

    [Fact]
    public void The_manager_signs_scholars_for_a_thin_squad_only()
    {
        YouthManager.GenerateYouthAtNewClub();
        foreach (var scholar in YouthManager.secondYearScholars) scholar!._position = PlayingPosition.GK;
        var squad = ours._squadController;
        squad._allPlayers.RemoveAll(x => x._position == PlayingPosition.GK);
        for (var i = 0; i < 6; i++) SquadWorld.AddPlayer(ours, PlayingPosition.CM);
        YouthManager.CheckManagerYouthPromotions(8);
        Assert.Equal(26, squad.GetPlayerCount());
        squad._allPlayers.RemoveRange(15, 7);
        YouthManager.CheckManagerYouthPromotions(8);
        Assert.Equal(21, squad.GetPlayerCount());
    }

    [Fact]
    public void The_computers_clubs_bring_up_whom_they_lack()
    {
        var squad = theirs._squadController;
        foreach (var keeper in squad._allPlayers.FindAll(x => x._position == PlayingPosition.GK))
            squad.ReleasePlayer(keeper, false, null, 0);
        theirs._financeController._financialHealth = 4;
        Assert.Equal(3, squad.GenerateYouthForSeasonStart(true)); // one for poor health, two in a top division
        Assert.Contains(squad._allPlayers, x => x._position == PlayingPosition.GK && x.GetAge() is 17 or 18);
        Assert.Equal(0, ours._squadController.GenerateYouthForSeasonStart(true));
        SquadWorld.AssertInStep();
    }
}
