using static Pitchvane.Game.Player;

namespace Pitchvane.Tests.Squads;

public sealed class PlayerMatchTests : IDisposable
{
    private readonly SquadWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(900, PlayerRole.Forward, MatchRatingEvent.Goal, 950)]
    [InlineData(905, PlayerRole.Forward, MatchRatingEvent.OnTargetShot, 920)]
    [InlineData(700, PlayerRole.GoalKeeper, MatchRatingEvent.TeamConceded, 700)]
    [InlineData(700, PlayerRole.GoalKeeper, MatchRatingEvent.Conceded, 620)]
    [InlineData(500, PlayerRole.Defender, MatchRatingEvent.RedCard, 400)]
    [InlineData(500, PlayerRole.None, MatchRatingEvent.Goal, 500)]
    public void Events_move_the_match_rating(short rating, PlayerRole line, MatchRatingEvent what, int after)
    {
        var player = new Player { _lastActiveRole = line };
        player.ForceSetMatchRating(rating);
        player.AdjustMatchRating(what);
        Assert.Equal(after, player._matchRating[0]);
    }

    [Fact]
    public void Of_two_who_share_a_surname_both_are_named_in_full()
    {
        List<Player> scorers = [.. new[] { "B.Nicholson", "I.Nicholson", "R.Clark" }.Select(x => new Player { _playerName = x })];
        Assert.Equal(["B.Nicholson", "I.Nicholson", "Clark"], scorers.Select(x => x.GetNameAmong(scorers)));
    }

    [Fact]
    public void Whoever_passes_as_usual_stays_at_his_mark_however_often_he_has_the_ball()
    {
        Player usual = new() { _lastActiveRole = PlayerRole.Midfielder }, better = new() { _lastActiveRole = PlayerRole.Midfielder };
        for (var i = 0; i < 200; i++)
        {
            usual.RatePass(i % 4 > 0, usual: 0.75f);
            better.RatePass(i % 8 > 0, usual: 0.75f);
        }
        Assert.InRange(usual._matchRating[0], 649, 651);
        Assert.InRange(better._matchRating[0], 850, 950);
    }

    [Fact]
    public void Three_goals_outweigh_what_goes_wrong_after_them()
    {
        var scorer = new Player { _lastActiveRole = PlayerRole.Forward };
        for (var i = 0; i < 3; i++) scorer.AdjustMatchRating(MatchRatingEvent.Goal);
        for (var i = 0; i < 3; i++) scorer.AdjustMatchRating(MatchRatingEvent.TeamConceded);
        Assert.Equal(950, scorer._matchRating[0]);
        scorer.NewMatchRating();
        Assert.Equal(650, scorer._matchRating[0]);
    }

    [Fact]
    public void A_new_match_pushes_the_oldest_rating_out_and_a_new_season_all()
    {
        var player = new Player();
        (player._matchRating[0], player._matchRating[1], player._matchRating[2]) = (700, 620, 580);
        player.NewMatchRating();
        Assert.Equal([650, 700, 620], player._matchRating);
        Assert.Equal(6.56f, player.GetAverageMatchRating(), 3);
        player.NewSeason();
        Assert.Equal(6.5f, player.GetAverageMatchRating());
    }

    [Fact]
    public void The_user_gets_a_report_on_each_match_of_a_player_he_lent()
    {
        Club ours = SquadWorld.AddClub(1), theirs = SquadWorld.AddClub(2);
        SquadWorld.Start(ours);
        var player = SquadWorld.AddPlayer(ours, PlayingPosition.CF);
        theirs._squadController.Loan(player, 5000, true, false, 0);
        foreach (var endTime in (short[])[59, 60, 119, 120])
        {
            player._lastClubMatchStartTime = 0;
            player._lastMatchStats!._endTime = endTime;
            player.UpdateLoanPlayerStats(false, 5400);
        }
        player._lastMatchStats = new() { _redCards = 1, _sentOffTime = 1200 };
        player.UpdateLoanPlayerStats(false, 5400);
        player.ClearLastMatchStats();
        player.UpdateLoanPlayerStats(false, 5400);
        Assert.Equal([1, 2, 2, 3, 21, 0], DataManager.CurrentUser!.loanedPlayerData[0].matchStats.Select(x => x.minutesPlayed));
    }

    [Theory]
    [InlineData(SquadStatus.FirstString, 40, -30, 10, true)]
    [InlineData(SquadStatus.Prospects, 40, -30, 10, false)]
    [InlineData(SquadStatus.FirstString, 40, float.NaN, 40, false)]
    [InlineData(SquadStatus.FirstString, 90, 50, 100, false)]
    public void Deep_unhappiness_ends_the_talk_of_a_new_contract(SquadStatus status, float morale, float change, float after, bool refuses)
    {
        var player = SquadWorld.AddPlayer(SquadWorld.AddClub(1), PlayingPosition.CM);
        (player._squadStatus, player._morale) = (status, morale);
        player.AdjustMorale(change);
        Assert.Equal((after, refuses), (player._morale, player._wontRenew));
        Assert.Equal(refuses ? 1 : 0, TickerTapeList.Messages.Count);
        if (!refuses) return;
        player.AdjustMorale(52);
        Assert.False(player._wontRenew);
    }

    [Fact]
    public void When_half_the_squad_is_unhappy_only_some_come_to_say_so()
    {
        var club = SquadWorld.AddClub(1);
        Player[] players = [.. Enumerable.Range(0, 12).Select(_ => SquadWorld.AddPlayer(club, PlayingPosition.CM))];
        foreach (var player in players) player.AdjustMorale(-100);
        Assert.All(players, x => Assert.True(x._wontRenew));
        Assert.Equal(3, TickerTapeList.Messages.Count);
    }
}
