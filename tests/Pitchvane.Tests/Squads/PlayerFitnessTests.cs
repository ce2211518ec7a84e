namespace Pitchvane.Tests.Squads;

public sealed class PlayerFitnessTests : IDisposable
{
    private readonly SquadWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_tight_thigh_heals_in_four_days_and_every_injury_in_the_end()
    {
        var player = new Player { _baseLevel = 80 };
        player.InjurePlayer(42);
        Assert.Equal(2, player.GetEstimatedDaysLeftUntilRecovery());
        var days = 0;
        for (; player.IsInjured(); days++) player.UpdateRecovery();
        Assert.Equal(4, days);
        Assert.Equal(60, player._fitness);
        for (sbyte injury = 0; injury < 48; injury++)
        {
            Assert.NotEqual("", InjuryData.GetInjuryName(injury));
            Assert.InRange(InjuryData.GetInjuryHealRate(injury), 0.2f, 25);
        }
    }

    [Theory]
    [InlineData(42, 4, "Up to a week")]
    [InlineData(20, 25, "About 4 weeks")]
    [InlineData(1, 362, "About 12 months")]
    public void Everybody_is_told_how_long_it_really_takes(sbyte injury, int days, string told)
    {
        var player = new Player { _baseLevel = 80 };
        player.InjurePlayer(injury);
        Assert.Equal(told, player.GetEstimatedDaysLeftUntilRecoveryString());
        for (var day = 1; day < days; day++) player.UpdateRecovery();
        Assert.True(player.IsInjured());
        player.UpdateRecovery();
        Assert.False(player.IsInjured());
    }

    [Fact]
    public void Chance_deals_out_injuries_by_their_weight()
    {
        var bands = new int[4];
        for (var i = 0; i < 10_000; i++)
        {
            var injury = InjuryData.GetRandomInjury(false);
            bands[injury < 4 ? 0 : injury < 12 ? 1 : injury < 24 ? 2 : 3]++;
            Assert.InRange(InjuryData.GetRandomInjury(true), 12, 23);
        }
        Assert.InRange(bands[0], 240, 360);
        Assert.InRange(bands[1], 800, 1000);
        Assert.InRange(bands[2], 2650, 2950);
    }

    [Theory]
    [InlineData(4, 10)]
    [InlineData(5, 35)]
    public void A_well_equipped_club_sends_badly_injured_players_to_a_specialist(int medicalLevel, float condition)
    {
        var club = SquadWorld.AddClub(1);
        club._medicalLevel = (sbyte)medicalLevel;
        var player = SquadWorld.AddPlayer(club, PlayingPosition.CM);
        player.InjurePlayer(1);
        Assert.Equal(condition, player._fitness, 2);
    }

    [Theory]
    [InlineData(50, 70, 96.5f, 80)]
    [InlineData(90, 90, 100, 88)]
    [InlineData(50, 97, 96.5f, 93)]
    [InlineData(50, 86, 96.5f, 86)]
    public void Ten_idle_days_freshen_a_player_and_settle_his_sharpness(float fitness, float sharpness, float fitter, float settled)
    {
        var club = SquadWorld.AddClub(1);
        var player = SquadWorld.AddPlayer(club, PlayingPosition.CM);
        (player._fitness, player._matchSharpness, player._lastFitnessUpdate) = (fitness, sharpness, DateManager.dayIndex - 10);
        player.UpdateFitnessLevelAndSharpness();
        Assert.Equal(fitter, player._fitness, 0.1f);
        Assert.Equal(settled, player._matchSharpness, 0.1f);
    }

    [Fact]
    public void Before_training_starts_condition_falls_but_never_below_nothing()
    {
        DateManager.SetDate("6/8/2024");
        var player = SquadWorld.AddPlayer(SquadWorld.AddClub(1), PlayingPosition.CM);
        player.UpdateFitnessLevelAndSharpness();
        Assert.Equal(0, player._fitness);
        Assert.InRange(player._matchSharpness, 50, 60);
    }

    [Fact]
    public void The_user_hears_of_bans_that_cost_matches()
    {
        var club = SquadWorld.AddClub(1);
        var player = SquadWorld.AddPlayer(club, PlayingPosition.CM);
        SquadWorld.Start(club);
        player.SuspendPlayer(1, true, 0);
        Assert.Empty(SquadWorld.Mails());
        player.SuspendPlayer(1, false, 5);
        player.SuspendPlayer(3, true, 0);
        Assert.Equal([Mail.MailType.PlayerSuspendedManyYellows, Mail.MailType.PlayerSuspended], SquadWorld.Mails());
        Assert.Equal(5, player.GetBanDuration());
        for (var i = 0; i < 7; i++) player.DecrementSuspension();
        Assert.False(player.IsSuspended());
    }
}
