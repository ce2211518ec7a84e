using Pitchvane.Tests.Squads;
using static Pitchvane.Game.PlayerRetrainingTimer;

namespace Pitchvane.Tests.Career;

public sealed class RetrainingTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club club = SquadWorld.AddClub(1);

    private static PVXUser User => DataManager.CurrentUser!;

    public RetrainingTests() => SquadWorld.Start(club);

    public void Dispose() => world.Dispose();

    [Fact]
    public void Training_takes_its_days_and_loans_interrupt_it()
    {
        var ended = 0;
        User.retrainCompleted += () => ended++;
        var lent = SquadWorld.AddPlayer(club, PlayingPosition.CB);
        var sold = SquadWorld.AddPlayer(club, PlayingPosition.CB);
        var grower = SquadWorld.AddPlayer(club, PlayingPosition.CB);
        // Two thirds grown.
        (grower._baseLevel, grower._cumulativeGrowth) = (60, 0.16f);
        foreach (var player in (Player[])[lent, sold, grower])
            User.AddRetrainingTimer(player, 3, TrainingType.attributeDef, PlayingPosition.Count);
        var before = (lent.GetDefending(), sold.GetDefending(), grower.GetDefending());
        lent.LoanOut();
        sold.SetClub(null);
        for (var day = 0; day < 3; day++) User.UpdateRetraining();
        Assert.Equal((2, 1), (ended, User._retrainingTimers.Count));
        lent.RemoveFromLoan();
        for (var day = 0; day < 3; day++) User.UpdateRetraining();
        Assert.Equal((3, 0), (ended, User._retrainingTimers.Count));
        Assert.Equal([grower._pID, lent._pID], User.userMessageData.playersTrainedThisSeason);
        Assert.Equal(before.Item2, sold.GetDefending());
        Assert.InRange(lent.GetDefending() - before.Item1, 0.99, 1.06);
        Assert.InRange(grower.GetDefending() - before.Item3, 0.85, 1.15);
    }

    /// <summary>However far he has grown, he is there what he was said to become.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(0.16f)]
    public void A_new_position_is_learnt_at_once_for_points(float growth)
    {
        var player = SquadWorld.AddPlayer(club, PlayingPosition.LB);
        (player._baseLevel, player._cumulativeGrowth) = (60, growth);
        var promised = player.GetRatingForPosition(PlayingPosition.CF);
        User.AddRetrainingTimer(player, 90, TrainingType.newPosition, PlayingPosition.CF);
        User.ForceCompleteTraining(User.GetPlayerRetrainingTimer(player._pID)!);
        Assert.Null(User.GetPlayerRetrainingTimer(player._pID));
        Assert.Equal(PlayerRole.Forward, player.GetRole());
        Assert.InRange(player.GetRatingForPosition(PlayingPosition.CF), promised - 5, promised + 5);
    }
}
