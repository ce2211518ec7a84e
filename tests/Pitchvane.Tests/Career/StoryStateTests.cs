using System.Collections;
using System.Reflection;

namespace Pitchvane.Tests.Career;

public sealed class StoryStateTests : IDisposable
{
    /// <summary>Fields that live only as long as the game runs.</summary>
    private static readonly string[] notSaved =
        ["ShowNewSigningPlayerID", "LastMatchMeddlingCost", "LastMatchShirtSponsor", "LastMatchKitSponsor"];

    private static IEnumerable<FieldInfo> Fields =>
        typeof(UserMessageData).GetFields().Where(x => !x.IsLiteral && !notSaved.Contains(x.Name));

    public void Dispose() => TestWorld.Clear();

    [Fact]
    public void Every_field_comes_back()
    {
        var story = new UserMessageData();
        var next = 1;
        foreach (var field in Fields)
        {
            if (field.GetValue(story) is List<int> ids) ids.AddRange(Enumerable.Range(next, 300));
            else if (field.GetValue(story) is List<short> shortIDs) shortIDs.Add((short)next);
            else if (field.GetValue(story) is List<NewspaperData> pages) pages.Add(new NewspaperData { PendingNewsDayIdx = next });
            else if (field.FieldType.IsEnum) field.SetValue(story, Enum.ToObject(field.FieldType, next % 5));
            else if (field.FieldType == typeof(bool)) field.SetValue(story, next % 2 == 0);
            else field.SetValue(story, Convert.ChangeType(next, field.FieldType));
            next = next % 120 + 1;
        }
        story.awayKitColor2 = "";
        var bytes = story.Serialize();
        var copy = new UserMessageData();
        Assert.Equal(bytes.Length, copy.Deserialize(bytes));
        foreach (var field in Fields)
        {
            if (field.GetValue(story) is IList list && list is not List<int> and not List<short>)
                Assert.Equal(list.Count, ((IList)field.GetValue(copy)!).Count);
            else Assert.Equal(field.GetValue(story), field.GetValue(copy));
        }
    }

    [Fact]
    public void The_record_keeps_its_places()
    {
        var bytes = new UserMessageData { ManagerHiredMidSeason = true, LastSquadMoraleMessage = 7, fullScoutReportPurchased = true }
            .Serialize();
        Assert.Equal(489, bytes.Length);
        Assert.Equal((1, 7, 1), (bytes[8], bytes[10], bytes[488]));
    }

    [Fact]
    public void A_season_forgets_questions_and_a_role_change_keeps_the_captain()
    {
        var story = new UserMessageData
        {
            PlayerDoesntLikeCoachMessageShown = 3,
            DaysOverBudget = 4,
            PreMatchBoardConfAsked = 5,
            UserSetClubCaptain = 9,
        };
        story.PrepareNewSeason();
        Assert.Equal((3, 4, 0, 1),
            (story.PlayerDoesntLikeCoachMessageShown, story.DaysOverBudget, story.PreMatchBoardConfAsked, story.nextOppHighPressTE));

        story.clubRepBoostDaysRemaining = 2;
        story.PointsDeductionPending = true;
        story.NewClub(changedRoleInSameClub: true);
        Assert.Equal((9, 2, false, ConstructionType.max),
            (story.UserSetClubCaptain, story.clubRepBoostDaysRemaining, story.PointsDeductionPending, story.pendingConstructionRequest));

        story.UserSetClubPenaltyTaker = 9;
        story.OnPlayerLeavesClub(new Player { _pID = 9 });
        Assert.Equal((-1, -1), (story.UserSetClubCaptain, story.UserSetClubPenaltyTaker));

        story.awayKitStyle = 3;
        story.NewClub(changedRoleInSameClub: false);
        Assert.Equal((0, 3), (story.clubRepBoostDaysRemaining, story.awayKitStyle));
        story.DailyUpdate();
        Assert.Equal(0, story.clubRepBoostDaysRemaining);
    }
}
