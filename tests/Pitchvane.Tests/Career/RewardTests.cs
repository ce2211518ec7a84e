using Pitchvane.Tests.Messages;
using static Pitchvane.Game.Reward.RewardType;

namespace Pitchvane.Tests.Career;

public sealed class RewardTests : IDisposable
{
    private readonly RewardsPopUp packet = new();
    private readonly PopUpWorld world;
    private readonly List<string> errors = [];

    public RewardTests()
    {
        world = new(packet, new BadgeAchievementRewardPopUp());
        Log.Written += Listen;
    }

    private static PVXUser User => DataManager.CurrentUser!;

    public void Dispose()
    {
        Log.Written -= Listen;
        world.Dispose();
    }

    [Fact]
    public void Every_reward_is_shown_and_paid_once()
    {
        var types = Enum.GetValues<Reward.RewardType>();
        var (coins, points, experience) = (User._coins, User._directorsPoints, User.userXP);
        var due = types.Where(x => Reward.GetRewardType(x) == Reward.RewardItemType.Coins).Sum(Reward.GetRewardAmount);
        foreach (var type in types) RewardsList.NewReward(type, 1, type is >= WinLeague and <= WinChampionsLeague ? "UEFA_1" : "", 1);
        RewardsList.ShowNextReward();
        Talks.HearOut(world.Host);
        Assert.False(RewardsList.IsPendingReward());
        Assert.Equal((coins + due, points + 1, experience + User.GetWinBonusXP()), (User._coins, User._directorsPoints, User.userXP));
        Assert.Empty(errors);
    }

    [Fact]
    public void One_evening_s_money_comes_in_one_envelope()
    {
        foreach (var type in (Reward.RewardType[])[ManagerOfTheMonth, MatchWinXP, Badge, HitSeasonTarget]) RewardsList.NewReward(type, 1);
        var (coins, experience) = (User._coins, User.userXP);
        RewardsList.ShowNextReward();
        world.Host.Tick(0.5f);
        packet.Dismiss();
        Assert.Equal((coins + 250 + User.GetHitTargetBonus(), experience + User.GetWinBonusXP()), (User._coins, User.userXP));
        Assert.DoesNotContain(MatchWinXP, RewardsList.Unpaid);
    }

    [Fact]
    public void A_daily_bonus_is_shown_apart()
    {
        RewardsList.NewReward(DailyWithBonus, -1);
        world.Host.Tick(0.5f);
        Assert.All(["400", "200 bonus"], x => Assert.NotNull(Ui.Root.Find<Text>(text => text.IsShown && text.Value == x)));
        var coins = User._coins;
        packet.Dismiss();
        packet.Dismiss();
        Assert.Equal(coins + 600, User._coins);
    }

    /// <summary>A final was skipped, and somebody spoke of it before its page had come.</summary>
    [Fact]
    public void What_comes_while_a_scene_ends_is_celebrated_in_the_next_one()
    {
        var coins = User._coins;
        RewardsList.NewReward(Promotion, -1);
        Assert.False(RewardsList.IsPendingReward());
        Objects.Destroy(PanelManager.Instance!.Owner);
        world.Host.Tick(0.1f);
        Assert.Equal((true, coins), (RewardsList.IsPendingReward(), User._coins));
    }

    private void Listen(LogLevel level, string text)
    {
        if (level == LogLevel.Error) errors.Add(text);
    }
}
