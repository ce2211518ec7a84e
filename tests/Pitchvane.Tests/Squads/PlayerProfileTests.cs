using static Pitchvane.Game.PlayingPosition;

namespace Pitchvane.Tests.Squads;

public sealed class PlayerProfileTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club club = SquadWorld.AddClub(1);

    public PlayerProfileTests() => SquadWorld.Start(club);

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(94.5f, 90, 90, 94)]
    [InlineData(80.2f, 79, 79, 83)]
    [InlineData(93, 70, 90, 96)]
    public void The_staff_guess_how_far_he_may_come(float potential, int now, int from, int to)
    {
        var player = SquadWorld.AddPlayer(club, GK);
        player.m_goalkeeping = 0;
        player._overall = now;
        // A keeper's potential hangs on a single figure.
        while (player.GetPotential() < potential - 0.5f && player.m_goalkeeping < 255) player.m_goalkeeping++;
        var whole = (int)player.GetPotential();
        Assert.InRange(whole, (int)potential - 1, (int)potential + 1);
        var shift = whole - (int)potential;
        Assert.Equal((Math.Max(now, from + shift), to + shift), player.GetPotentialRange());
    }

    [Fact]
    public void Nobody_wears_two_numbers()
    {
        var keeper = SquadWorld.AddPlayer(club, GK);
        var forward = SquadWorld.AddPlayer(club, CF);
        (keeper._shirtNumber, forward._shirtNumber) = (1, 9);
        club._squadController.GiveShirtNumber(forward, 1);
        Assert.Equal((12, 1), (keeper._shirtNumber, forward._shirtNumber));
        club._squadController.GiveShirtNumber(forward, 1);
        Assert.Equal((12, 1), (keeper._shirtNumber, forward._shirtNumber));
    }

    [Theory]
    [InlineData(7, 1, 88)]
    [InlineData(1, 7, 12)]
    [InlineData(3, 5, 38)]
    [InlineData(0, 0, null)]
    public void Passes_are_counted_in_whole_per_cent(ushort good, ushort bad, int? shown) =>
        Assert.Equal(shown, new PlayerSeasonStats { _successfulPasses = good, _failedPasses = bad }.GetPassSuccess());

    [Theory]
    [InlineData(0, "ScoutReportAddQuality")]
    [InlineData(-4, "ScoutReportStrengthen")]
    [InlineData(-5, "ScoutReportWontImprove")]
    public void Scouts_compare_him_with_the_club(int lead, string verdict)
    {
        SquadWorld.FillSquad(club);
        var player = SquadWorld.AddPlayer(null, CM, age: 30);
        player._overall = club.GetClubRating() + lead;
        Assert.Equal(verdict, ScoutVerdict.JudgeQuality(player, club));
    }

    [Fact]
    public void Boosts_are_for_those_who_need_them_and_not_in_June()
    {
        var player = SquadWorld.AddPlayer(club, CM);
        (player._fitness, player._matchSharpness, player._morale, player._behaviour, player._personality) = (69.9f, 70, 59, 70, 69);
        Assert.Equal((true, false, true, true), Offers());
        DataManager.CurrentUser!.userMessageData.PlayerPsychologyBoostsThisSeason.Add(player._pID);
        player._injuryIndex = 1;
        Assert.Equal((false, false, true, false), Offers());
        DateManager.SetDate(new DateTime(2025, 6, 10));
        Assert.Equal((false, false, false, false), Offers());

        (bool, bool, bool, bool) Offers() => (PlayerBoosts.CanGetFitter(player), PlayerBoosts.CanGetSharper(player),
            PlayerBoosts.CanBeCheeredUp(player), PlayerBoosts.CanBehaveBetter(player));
    }
}
