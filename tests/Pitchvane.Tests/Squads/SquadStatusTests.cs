using static Pitchvane.Game.PlayingPosition;

namespace Pitchvane.Tests.Squads;

public sealed class SquadStatusTests : IDisposable
{
    private readonly SquadWorld world = new();

    public void Dispose() => world.Dispose();

    private static Player Add(Club club, PlayingPosition position, float rating, int age = 25) =>
        SquadWorld.AddPlayer(club, position, rating, age);

    [Fact]
    public void Everybody_finds_his_standing_and_his_number()
    {
        var club = SquadWorld.AddClub(1);
        SquadWorld.FillSquad(club);
        var thirdKeeper = Add(club, GK, 60);
        var talent = Add(club, CF, 60, age: 22);
        var squad = club._squadController;
        squad.UpdateSquadStatuses(true);

        var players = squad._allPlayers;
        Assert.All(players[..11], x => Assert.Equal(SquadStatus.FirstString, x._squadStatus));
        // One cover for each different place, two for the centre of defence.
        Assert.Equal([GK, CB, CB, LB, RB, CM, LM, RM, CF],
            squad.GetSurplusAndReservePlayers().FindAll(x => x._squadStatus == SquadStatus.Reserves).Select(x => x._position));
        Assert.Equal((SquadStatus.Surplus, SquadStatus.Prospects), (thirdKeeper._squadStatus, talent._squadStatus));
        Assert.Equal([1, 5, 6, 3, 2, 4, 8, 11, 7, 9, 10], players[..11].Select(x => (int)x._shirtNumber));
        Assert.Equal(players.Count, players.Select(x => x._shirtNumber).Distinct().Count());
        Assert.All(players.FindAll(x => x._position == GK), x => Assert.False(x._shirtNumber is > 1 and < 12));

        var numbers = squad.GetUsedShirtNumbers();
        squad.UpdateSquadStatuses(false);
        Assert.Equal(numbers, squad.GetUsedShirtNumbers());
    }

    [Fact]
    public void Three_at_the_back_wear_four_five_and_six()
    {
        var club = SquadWorld.AddClub(1, FormationID.Preset_352);
        for (var i = 0; i < 11; i++) Add(club, FormationManager.GetRoleForPos(FormationID.Preset_352, i), 70);
        club._squadController.UpdateSquadStatuses(true);
        Assert.Equal([1, 4, 5, 6, 8, 10, 3, 2, 7, 9, 11], club._squadController._allPlayers.Select(x => (int)x._shirtNumber));
    }

    [Fact]
    public void A_much_better_man_takes_a_place_that_is_not_his_own()
    {
        var club = SquadWorld.AddClub(1);
        SquadWorld.FillSquad(club, 60);
        var star = Add(club, CAM, 80);
        club._squadController.UpdateSquadStatuses(false);
        Assert.Equal(SquadStatus.FirstString, star._squadStatus);
        Assert.Equal(11, club._squadController.GetFirstStringPlayers().Count);
    }

    [Fact]
    public void The_best_fifteen_make_the_rating()
    {
        var club = SquadWorld.AddClub(1);
        Assert.Equal(0, club._squadController.GetClubRating());
        foreach (var rating in (float[])[50, 90, 60]) Add(club, CM, rating);
        Assert.Equal(66, club._squadController.GetClubRating());
        for (var i = 0; i < 20; i++) Add(club, CM, 70 + i % 2);
        Assert.Equal(72, club._squadController.GetClubRating()); // 90, ten of 71 and four of 70
    }

    [Fact]
    public void An_under_23_manager_parts_the_squad()
    {
        var club = SquadWorld.AddClub(1);
        SquadWorld.FillSquad(club);
        Assert.Null(club._squadController.GetU23Squad());
        club._staffController._allStaff[(int)StaffType.U23Manager] = new Staff { _staffID = 9, _clubID = 1, _currentClub = club };
        Player promising = Add(club, CF, 62, age: 20), weak = Add(club, CF, 55, age: 20);
        Assert.Contains(promising, club._squadController.GetFirstTeamSquad());
        Assert.Equal([weak], club._squadController.GetU23Squad());
        Assert.Equal(29 + 15, club._squadController.GetTargetSquadSize());
    }

    [Fact]
    public void Gaps_in_two_elevens_are_found()
    {
        var club = SquadWorld.AddClub(1);
        SquadWorld.FillSquad(club);
        var squad = club._squadController;
        Assert.Null(squad.GetRequirementsFromPlayers(FormationID.Preset_442, [.. squad._allPlayers], 0));
        Assert.Equal([GK],
            squad.GetRequirementsFromPlayers(FormationID.Preset_442, squad._allPlayers.FindAll(x => x != squad._allPlayers[0]), 0));
        Assert.Equal([GK, CB, CB], squad.GetRequirementsFromPlayers(FormationID.Preset_442, [.. squad._allPlayers], 3));
    }

    [Fact]
    public void The_manager_names_what_he_lacks_first()
    {
        var club = SquadWorld.AddClub(1);
        SquadWorld.FillSquad(club);
        var squad = club._squadController;
        squad._allPlayers.RemoveAll(x => x._position == GK);
        squad._allPlayers.Find(x => x._position == LM)!._overall = 60;
        club.UpdateClubRating();
        var advice = new SquadAdvice(club);
        Assert.Equal("ManagersAdvFirstStringHoles", advice.FirstThought);
        Assert.Equal([0], advice.Eleven.Index().Where(x => x.Item.Player == null).Select(x => x.Index));
        Assert.Equal(GK, advice.GetTransferTargets()[0]);
        Assert.InRange(advice.GetTransferTargets().Count, 1, 6);
    }

    /// <summary>A poor boy behind three good men is no gap, and whoever says more begins with the same places.</summary>
    [Fact]
    public void Whoever_is_asked_names_the_same_places()
    {
        var club = SquadWorld.AddClub(1);
        SquadWorld.FillSquad(club);
        var squad = club._squadController;
        var (weak, covered) = (PlayingPosition.CM, PlayingPosition.GK);
        foreach (var player in squad._allPlayers.Where(x => x._position == weak)) player._overall = 40;
        for (var i = 0; i < 3; i++) SquadWorld.AddPlayer(club, covered, 75);
        SquadWorld.AddPlayer(club, covered, 20);
        club._clubRating = 75;
        var advice = new SquadAdvice(club);
        var (costliest, all) = (advice.GetCostliestPlaces(3).ConvertAll(x => x.Need), advice.GetTransferTargets());
        Assert.Equal(weak, costliest[0]);
        Assert.Equal(costliest, all.Take(costliest.Count));
        Assert.DoesNotContain(covered, all);
    }

    [Theory, InlineData(1, "ManagersAdvProspects6"), InlineData(2, "ManagersAdvProspects2")]
    public void He_counts_those_who_will_not_play_again(int surplus, string thought)
    {
        var club = SquadWorld.AddClub(1);
        SquadWorld.FillSquad(club);
        club.UpdateClubRating();
        for (var i = 0; i < surplus; i++) Add(club, GK, 30);
        Assert.Equal(thought, new SquadAdvice(club).SecondThought);
    }

    [Fact]
    public void Characters_and_mood_make_the_dressing_room()
    {
        var club = SquadWorld.AddClub(1);
        for (var i = 0; i < 20; i++)
        {
            var player = Add(club, CM, 70);
            (player._personality, player._behaviour) = (50, 50);
        }
        var squad = club._squadController;
        Assert.Equal(50, squad.GetDressingRoomRating(), 0.01f);
        foreach (var player in squad._allPlayers) player._personality = 90;
        for (var i = 0; i < 10; i++) squad.UpdateDressingRoom();
        Assert.InRange(squad._allPlayers.Average(x => x._behaviour), 52.5, 55.5);
    }
}
