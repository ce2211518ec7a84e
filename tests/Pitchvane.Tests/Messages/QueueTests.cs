using Pitchvane.Tests.Squads;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Headline = Pitchvane.Game.Newspaper.NewsPaperHeadline;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using News = Pitchvane.Game.SocialMediaNewsEntry.EntryType;

namespace Pitchvane.Tests.Messages;

/// <summary>What waits for the user besides his mail: conversations, front pages, rewards and the league's news.</summary>
public sealed class QueueTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club ours = SquadWorld.AddClub(1), theirs = SquadWorld.AddClub(2);
    private readonly Player player;

    public QueueTests()
    {
        player = SquadWorld.AddPlayer(ours, PlayingPosition.CF);
        SquadWorld.Start(ours);
        RewardsList.HardReset();
        Newspaper.HardReset();
        DateManager.SetDate(new DateTime(2023, 6, 9)); // on Fridays the days stop for everybody who waits
    }

    public void Dispose() => world.Dispose();

    private static void Say(Kind kind, int delay, ITalkContent? about = null) =>
        TickerTapeList.NewMessage(0, kind, null, null, delay, about, null);

    private static IEnumerable<Kind> Kinds => TickerTapeList.Messages.Select(x => x.panelType);

    private static bool NextDayHalts()
    {
        var game = GameController.Instance!;
        (game._advancing, game._haltAdvancement) = (true, false);
        TickerTapeList.AdvanceDay();
        return game._haltAdvancement;
    }

    [Fact]
    public void Urgent_conversations_jump_the_queue_and_pointless_ones_are_dropped()
    {
        Say(Hints, 0);
        Say(AgentYes, -1);
        Say(ManagerRequestSpecialistTraining, -1);
        Say(AgentNo, 2);
        TickerTapeList.NewMessage((Player?)null, Hints, null, null, 0, null, null);
        Assert.Equal([ManagerRequestSpecialistTraining, AgentYes, Hints, AgentNo], Kinds);
        Assert.Equal(AgentYes, TickerTapeList.GetNextEntry()?.panelType);
        Assert.Equal([AgentYes, Hints, AgentNo], Kinds);
    }

    [Fact]
    public void A_conversation_halts_the_days_from_its_own_on()
    {
        Say(Hints, 3);
        Assert.Equal([false, false, true, true], Enumerable.Range(0, 4).Select(_ => NextDayHalts()));
    }

    [Fact]
    public void Conversations_are_taken_back_by_kind_and_by_whom_they_are_about()
    {
        var other = SquadWorld.AddPlayer(ours, PlayingPosition.CB);
        foreach (var (kind, about) in new[] { (Hints, player), (Hints, other), (AgentNo, player) }) Say(kind, 1, about);
        TickerTapeList.RemoveEntriesAbout(player, Hints);
        Assert.Equal([(Hints, other), (AgentNo, player)], TickerTapeList.Messages.Select(x => (x.panelType, x.AboutPlayer)));
        TickerTapeList.RemoveEntriesOfType(Hints);
        Assert.Equal([AgentNo], Kinds);
        TickerTapeList.ClearAllMessages();

        Say(TalkToManagerIntro, 1);
        Say(Hints, 1);
        Say(TalkToManagerIntro, 2);
        TickerTapeList.RemoveEntry(TickerTapeList.Messages[1]);
        Assert.Equal([TalkToManagerIntro, TalkToManagerIntro], Kinds);
        TickerTapeList.RemoveEntry(TickerTapeList.Messages[0]);
        Assert.Empty(Kinds);
    }

    [Fact]
    public void Three_front_pages_wait_at_most()
    {
        foreach (var page in new[] { Headline.Win, Headline.Draw, Headline.Loss, Headline.TeamPromoted })
            Newspaper.SetPendingNewspaper(page, delay: page == Headline.Win ? 2 : 1);
        Assert.Equal([Headline.Win, Headline.Draw, Headline.Loss],
            DataManager.UserMsgData()!.newspaperData.Select(x => x.PendingNewsPaperHeadline));
        Assert.False(Newspaper.IsPendingNewsPaperHeadline());
        Assert.True(NextDayHalts());
        Assert.Equal(Headline.Draw, Newspaper.GetNextNewspaperHeadline()!.PendingNewsPaperHeadline);

        GameController.Instance!._myClub = null;
        Newspaper.ClearNewspaperHeadlines();
        Newspaper.SetPendingNewspaper(Headline.Win, delay: 0);
        Newspaper.SetPendingNewspaper(Headline.ContractExpired, delay: 0);
        Assert.Equal(Headline.ContractExpired, Newspaper.GetNextNewspaperHeadline()!.PendingNewsPaperHeadline);
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Director, 80, 5, 10, true)]
    [InlineData(PVXUser.UserRole.Manager, 80, 5, 10, false)]
    [InlineData(PVXUser.UserRole.Director, 73, 5, 10, false)]
    [InlineData(PVXUser.UserRole.Director, 89, 5, 10, false)]
    [InlineData(PVXUser.UserRole.Chairman, 80, 3, 11, false)]
    [InlineData(PVXUser.UserRole.Chairman, 80, 4, 11, true)]
    [InlineData(PVXUser.UserRole.Chairman, 80, 1, 6, true)]
    public void A_good_manager_deserves_a_better_squad(PVXUser.UserRole role, int rating, int rank, int month, bool told)
    {
        SquadWorld.FillSquad(ours);
        DataManager.CurrentUser!.userRole = role;
        SquadWorld.Rate(ours.GetStaffMember(StaffType.Manager)!, rating, StaffType.Manager);
        ours._leagueRank = (sbyte)rank;
        DateManager.SetDate(new DateTime(2024, month, 2));
        Newspaper.ApplyEffect(new NewspaperData { PendingNewsPaperHeadline = Headline.NewManagerAppointment1 });
        Assert.Equal(told, Newspaper.IsNewspaperHeadlinePending(Headline.Squadnotgoodenough));
    }

    [Fact]
    public void A_harsh_page_hurts_the_sensitive()
    {
        var tough = SquadWorld.AddPlayer(ours, PlayingPosition.CB);
        (player._personality, tough._personality) = (49, 50);
        Newspaper.ApplyEffect(new NewspaperData { PendingNewsPaperHeadline = Headline.SlamsHisPlayersForLackOfEffort });
        Assert.True(player._morale < 70);
        Assert.Equal(70, tough._morale);
    }

    [Fact]
    public void Rewards_at_once_are_taken_newest_first()
    {
        foreach (var (type, delay) in new[] { (Reward.RewardType.Daily, 0), (Reward.RewardType.Badge, 1), (Reward.RewardType.Trophy, 0) })
            RewardsList.NewReward(type, delay);
        List<Reward.RewardType> order = [];
        while (RewardsList.GetNextEntry() is { } reward)
        {
            Assert.True(NextDayHalts());
            order.Add(reward.rewardtype);
            RewardsList.RemoveEntry(reward);
        }
        Assert.Equal([Reward.RewardType.Trophy, Reward.RewardType.Daily, Reward.RewardType.Badge], order);
        Assert.False(NextDayHalts());
    }

    [Fact]
    public void News_stays_for_a_week()
    {
        SocialMediaNews.NewMessage(new(News.NewsBarFreeTransfer, ours, player));
        for (var i = 0; i < 7; i++) SocialMediaNews.AdvanceDay();
        Assert.Equal(1, SocialMediaNews.GetNewsFeedItems());
        SocialMediaNews.AdvanceDay();
        Assert.Null(SocialMediaNews.GetNewsFeedItem(0));
    }

    [Fact]
    public void Every_piece_of_news_names_its_people_and_clubs()
    {
        var staff = ours.GetStaffMember(StaffType.Manager)!;
        foreach (var kind in Enum.GetValues<News>().Where(x => x < News.NewsBarTitleWon))
        {
            var aboutStaff = kind is >= News.NewsBarManagerAppointed and <= News.NewsBarManagerSacked;
            var news = new SocialMediaNewsEntry(kind, ours, aboutStaff ? null : player, staff) { Seller = (theirs, 2) };
            Assert.Contains(aboutStaff ? staff._name : player._playerName, news.GetNews());
            Assert.Contains(ours._clubName, news.GetNews());
            Assert.DoesNotContain("{", news.GetNews());
            news.GetAvatar(out var staffAvatar, out var playerAvatar);
            Assert.Equal(aboutStaff ? (staff, null) : (null, player), (staffAvatar, playerAvatar));
            Assert.Null(new SocialMediaNewsEntry(kind, ours) { Seller = (theirs, 2) }.GetNews());
        }
    }
}
