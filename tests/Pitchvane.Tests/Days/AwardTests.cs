using static Pitchvane.Game.PlayingPosition;

namespace Pitchvane.Tests.Days;

/// <summary>The team of the week and the honours of the month.</summary>
public sealed class AwardTests : IDisposable
{
    private readonly CareerWorld world = new("Holmesea");

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(new[] { CB, LM, CDM, CDM, CF }, FormationID.Preset_442)]
    [InlineData(new[] { CAM, LM, CDM, CDM, CF }, FormationID.Preset_4231)]
    [InlineData(new[] { CB, CB, CM, CF, CF }, FormationID.Preset_433)]
    [InlineData(new[] { CB, CAM, CF, RWB, CDM }, FormationID.Preset_352)]
    public void The_five_best_of_the_week_choose_the_formation(PlayingPosition[] best, FormationID formation)
    {
        DateManager.SetDate(new DateTime(2023, 8, 14));
        LongWork.Finish(world.Game.CheckAllLastWeeksFixturesArePlayed(DateManager.gameDate));
        List<Player> players = [.. world.Game._myClub!._currentLeague!.GetLeaguePlayers()
            .OrderByDescending(x => x._currentClub == world.Game._myClub)]; // nobody writes about a week without us
        foreach (var player in players) (player._lastClubMatchStartTime, player._matchRating[0]) = (0, 600);
        for (var i = 0; i < best.Length; i++) (players[i]._position, players[i]._matchRating[0]) = (best[i], (short)(950 - i));
        MailManager.ClearMail();
        world.Game.CalculateTeamOfTheWeek(world.Game._myClub);
        var eleven = WeeksEleven.Of(MailManager.GetMail(Mail.MailType.TeamOfTheWeek)!);
        List<Player> team = [.. eleven.Players.Concat(eleven.Substitutes).OfType<Player>()];
        Assert.Equal(formation, eleven.Formation);
        Assert.Equal(18, team.Distinct().Count());
        Assert.Equal(GK, team[0]._position);
        Assert.All(team[11..].CountBy(x => x._position), x => Assert.InRange(x.Value, 1, 2));
    }

    [Fact]
    public void Every_league_of_the_country_has_its_manager_and_scorers_of_the_month()
    {
        var league = world.Game._myClub!._currentLeague!;
        var players = league.GetLeaguePlayers();
        for (var i = 0; i < 7; i++) (players[i]._seasonStats._leagueGoals, players[i]._seasonStats._nlGoals) = (1, (ushort)i);
        world.Game.SendManagerOfTheMonthAndTopScorersEmails(Country.England);
        var awards = DataManager.CurrentUser!.monthlyLeagueAwards;
        Assert.Equal(CompetitionManager.Leagues.Count(x => x._country == Country.England), awards.Count);
        Assert.Equal([7, 6, 5, 4, 3], awards.Find(x => x.competitionId == league._compID)!.topScorerInfo.Select(x => x.totalGoals));
    }
}
