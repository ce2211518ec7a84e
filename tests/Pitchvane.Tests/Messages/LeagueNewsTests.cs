using static Pitchvane.Game.SocialMediaNewsEntry.EntryType;

namespace Pitchvane.Tests.Messages;

/// <summary>The page of the league's news.</summary>
public sealed class LeagueNewsTests
{
    /// <param name="moves">So many days ago somebody came.</param>
    [Theory]
    [InlineData(false, new int[0])]
    [InlineData(true, new int[0], "UI_Results", "UI_GoalsColumn")]
    [InlineData(true, new[] { 3, 0 }, "UI_ThisWeek", "UI_Results", "UI_GoalsColumn")]
    [InlineData(true, new[] { 5, 5, 4, 4, 0, 0 }, "UI_Today", "UI_ThisWeek", "UI_Results")]
    [InlineData(true, new[] { 5, 4, 3, 1, 1, 0 }, "UI_Today", "UI_Yesterday", "UI_ThisWeek")]
    public void Matches_are_told_where_moves_leave_room(bool hasPlayed, int[] moves, params string[] headings)
    {
        using var world = new HubWorld();
        Talks.HearOut(world.Host);
        SocialMediaNews.HardReset();
        var player = world.Club._squadController._allPlayers[0];
        foreach (var days in moves) SocialMediaNews.NewMessage(new(NewsBarFreeTransfer, world.Club, player) { daysInFeed = days });
        if (hasPlayed)
        {
            FixtureManager.GetAllFixturesForCompetition(world.Club._currentLeague!._compID)[0]._played = true;
            player._seasonStats._leagueGoals = 1;
        }
        PanelManager.Show<SocialMediaNewsPanel>();
        world.Host.Tick(1);
        List<string> told = [];
        Ui.Root.Find<NewsColumn>(x =>
        {
            if (x.IsShown) told.Add($"{x.Find<Label>()!.Value}");
            return false;
        });
        Assert.Equal(headings.Select(x => $"{(Phrase)x}"), told);
    }
}
