using static Pitchvane.Game.AchievementManager;
using static Pitchvane.Game.Newspaper;

namespace Pitchvane.Tests.Career;

/// <summary>What the user says, what he is told, and what he is called.</summary>
public sealed class ProfileTests : IDisposable
{
    private readonly CareerWorld world = new("Holmesea");

    private static PVXUser User => DataManager.CurrentUser!;

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(NewsPaperHeadline.TargetsWillBeHit, 2023, 9, 9, true)]
    [InlineData(NewsPaperHeadline.TargetsWillBeHit, 2024, 3, 9, false)]
    [InlineData(NewsPaperHeadline.TargetsWillBeHit, 2023, 9, 8, false)]
    [InlineData(NewsPaperHeadline.PosNotAcceptable, 2023, 10, 14, true)]
    [InlineData(NewsPaperHeadline.PosNotAcceptable, 2023, 9, 14, false)]
    [InlineData(NewsPaperHeadline.SquadBelief, 2024, 4, 9, true)]
    [InlineData(NewsPaperHeadline.SquadBelief, 2024, 4, 14, false)]
    [InlineData(NewsPaperHeadline.StaffStrong, 2024, 6, 5, false)]
    public void The_papers_print_a_statement_when_there_is_a_reason(NewsPaperHeadline headline, int year, int month, int rank, bool isOpen)
    {
        DateManager.SetDate(new DateTime(year, month, 10));
        (world.Game._myClub!._leagueRank, world.Game._myClub._expectedRank) = ((sbyte)rank, 5);
        Assert.Equal(isOpen, PressStatement.All.Single(x => x.Headline == headline).IsOpen);
    }

    [Fact]
    public void A_statement_costs_points_and_is_made_again_after_seven_weeks()
    {
        DateManager.SetDate(new DateTime(2023, 10, 10));
        (world.Game._myClub!._leagueRank, world.Game._myClub._expectedRank) = (20, 5);
        var statement = PressStatement.All.Single(x => x.Headline == NewsPaperHeadline.PosNotAcceptable);
        User._directorsPoints = 0;
        Assert.False(statement.Make());
        Assert.True(statement.IsOpen);
        User._directorsPoints = 1;
        Assert.True(statement.Make());
        Assert.Equal((0, false), (User._directorsPoints, statement.IsOpen));
        DateManager.SetDate(DateManager.gameDate.AddDays(42));
        Assert.False(statement.IsOpen);
        DateManager.SetDate(DateManager.gameDate.AddDays(7));
        Assert.True(statement.IsOpen);
    }

    [Theory, InlineData(0, Health.Good), InlineData(3, Health.Okay), InlineData(4, Health.Poor)]
    public void The_club_s_lights_count_the_injured(int injured, Health light)
    {
        var players = world.Game._myClub!._squadController._allPlayers;
        for (var i = 0; i < players.Count; i++) players[i]._injuryIndex = (sbyte)(i < injured ? 1 : -1);
        Assert.Equal(light, ClubHealth.GetHealth(HintType.Injuries));
        Assert.All(ClubHealth.GetRows(), x => Assert.NotEmpty(ClubHealth.GetHealthText(x, ClubHealth.GetHealth(x))));
    }

    [Fact]
    public void An_achievement_pays_once()
    {
        var coins = User._coins;
        Assert.False(ClaimReward(Achievement.KeepCleanSheet));
        UnlockAchievement(Achievement.KeepCleanSheet);
        Assert.True(ClaimReward(Achievement.KeepCleanSheet));
        Assert.False(ClaimReward(Achievement.KeepCleanSheet));
        Assert.Equal(coins + 200, User._coins);
    }

    [Theory]
    [InlineData(Achievement.SeasonUnbeaten, 10_000, 0, 0)]
    [InlineData(Achievement.MeetTarget, 3_000, 0, 0)]
    [InlineData(Achievement.UpgradeYouth, 0, 1, 0)]
    [InlineData(Achievement.BuyAClub, 0, 5, 0)]
    [InlineData(Achievement.GiantKiller, 0, 0, 200)]
    [InlineData(Achievement.WinChampionsLeague, 0, 0, 4_000)]
    public void A_great_feat_pays_more_than_a_small_one(Achievement achievement, int coins, int points, int experience)
    {
        var before = (User._coins, User._directorsPoints, User.userXP);
        UnlockAchievement(achievement);
        Assert.True(ClaimReward(achievement));
        Assert.Equal((coins, points, experience),
            (User._coins - before._coins, User._directorsPoints - before._directorsPoints, User.userXP - before.userXP));
    }

    [Theory]
    [InlineData("  Holme\tsea\n", "Holmesea")]
    [InlineData("   ", null)]
    [InlineData("", null)]
    [InlineData("A name that goes on for far too long", "A name that goes on for far to")]
    [InlineData("a\u202Eb\u0000c\uD800\u200B", "abc")]
    [InlineData("<color=#FF0000>{0}", "<color=#FF0000>{0}")]
    [InlineData("1234567890123456789012345678\U0001F9D1\U0001F3FD", "1234567890123456789012345678")]
    public void Names_are_cleaned_before_they_are_kept(string typed, string? kept) => Assert.Equal(kept, Renaming.Clean(typed));
}
