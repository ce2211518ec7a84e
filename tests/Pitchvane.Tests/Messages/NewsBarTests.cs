using Pitchvane.Tests.Squads;
using static Pitchvane.Game.SocialMediaNewsEntry.EntryType;

namespace Pitchvane.Tests.Messages;

public sealed class NewsBarTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club ours = SquadWorld.AddClub(1), theirs = SquadWorld.AddClub(2);
    private readonly Player player;

    public NewsBarTests()
    {
        player = SquadWorld.AddPlayer(ours, PlayingPosition.CF);
        SquadWorld.Start(ours);
    }

    public void Dispose()
    {
        FixtureManager.HardReset();
        world.Dispose();
    }

    [Fact]
    public void Moves_of_the_last_five_days_are_told()
    {
        var today = DateManager.gameDate;
        void Move(int daysAgo, Club? from, Club? to, int fee)
        {
            var move = new TransferHistory();
            move.AddTransfer(player, today.AddDays(-daysAgo), from, to, fee);
            TransferMarket.globalTransferHistory.Add(move);
        }

        Move(6, null, ours, 0);
        Move(5, theirs, ours, 0);
        Move(0, theirs, ours, 70_000);
        Move(0, ours, ours, 12_500);
        player._loanExpiryMonth = 11;
        Move(0, theirs, ours, -1);
        string name = player._playerName, to = ours._clubName, from = theirs._clubName;
        Assert.Equal(
        [
            Texts.Get("NewsBarFreeTransfer", name, to), Texts.Get("NewsBarTransfer", name, to, from, Utils.GetFormattedCurrency(70_000)),
            Texts.Get("NewsbarTopPlayer", name, 2, to, Utils.GetFormattedCurrency(12_500)), Texts.Get("NewsBarLoan1m", name, to, from),
        ], NewsBarTexts.GetTransferMessages());
    }

    [Theory, InlineData(8, "NewsBarLoan"), InlineData(1, "NewsBarEndofSeason")]
    public void Half_a_season_is_not_called_a_season(int month, string words)
    {
        DateManager.SetDate(new DateTime(2024, month, 10));
        var loan = new TransferHistory();
        loan.AddTransfer(player, DateManager.gameDate, theirs, ours, -1);
        TransferMarket.globalTransferHistory.Add(loan);
        Assert.Equal([Texts.Get(words, player._playerName, ours._clubName, theirs._clubName)], NewsBarTexts.GetTransferMessages());
    }

    [Theory, InlineData(true, "NewsBarYouthPromoted"), InlineData(false, "NewsBarFreeTransfer")]
    public void Whom_the_academy_let_go_is_no_youngster_of_the_club_that_signs_him(bool isOurs, string words)
    {
        player._lastClubID = YouthManager.SecondYearClubID;
        var (move, to) = (new TransferHistory(), isOurs ? ours : theirs);
        move.AddTransfer(player, DateManager.gameDate, null, to, 0);
        TransferMarket.globalTransferHistory.Add(move);
        Assert.Equal([Texts.Get(words, player._playerName, to._clubName)], NewsBarTexts.GetTransferMessages());
    }

    [Fact]
    public void After_a_load_the_league_talks_of_all_that_it_has_talked_of_before()
    {
        var coach = new Staff { _staffID = 5, _name = "C.Coach" };
        DataManager.Staffs.Add(coach);
        SocialMediaNews.HardReset();
        SocialMediaNews.NewMessage(new(NewsBarTransfer, ours, player) { daysInFeed = 6, Seller = (theirs, 70_000) });
        SocialMediaNews.NewMessage(new(NewsBarStaffAppointed, ours, staff: coach) { daysInFeed = 5, Post = (StaffType.HeadCoach, 3) });
        SocialMediaNews.NewMessage(new(NewsNoRenew, theirs, player));
        SocialMediaNews.NewMessage(new(NewsBarFirstTitle, theirs) { Competition = "E_1" });
        var told = Tell();
        DataManager.CurrentUser = PVXUser.Read(new PVXUser().Serialize());
        SocialMediaNews.HardReset();
        SocialMediaNews.Recall();
        Assert.Equal(told, Tell());

        static List<(int, string?)> Tell() => [.. SocialMediaNews.Feed.Select(x => (x.daysInFeed, x.GetNews()))];
    }

    [Fact]
    public void On_his_match_day_the_user_hears_of_the_matches_that_matter_to_him()
    {
        Fixture Game(string competition, FixtureType type, Club? home, int goals = 0, int homeShots = 0, int awayShots = 0) => new()
        {
            _compID = competition,
            _fixtureType = type,
            _matchDate = DateManager.gameDate,
            _played = home is not null,
            _homeTeam = home,
            _awayTeam = theirs,
            _homeScore = (byte)(goals + homeShots),
            _awayScore = (byte)awayShots,
            _homePenalties = (byte)homeShots,
            _awayPenalties = (byte)awayShots,
        };
        var foreign = SquadWorld.AddClub(3);
        foreign._countryID = Country.Spain;
        Fixture league = Game("E_1", FixtureType.League, ours, 2), cup = Game("E_1C", FixtureType.DomCup, ours, 1, 3, 4);
        FixtureManager.AddFixtures([league, cup, Game("E_1C", FixtureType.DomCup, null), Game("S_1", FixtureType.League, foreign)]);

        string win = $"{ours._clubName} 2-0 {theirs._clubName}", name = CompetitionManager.GetCompetitionName("E_1");
        Assert.Equal(6, NewsBarTexts.GetFixtureMessages().Count);
        GameController.Instance!._todaysFixture = cup;
        Assert.Equal([CompetitionManager.GetCompetitionName("E_1C"), Scoreline.WithClubs(cup)], NewsBarTexts.GetFixtureMessages());
        GameController.Instance!._todaysFixture = league;
        Assert.Equal([name, win], NewsBarTexts.GetFixtureMessages()[..2]);
        Assert.Equal(4, NewsBarTexts.GetFixtureMessages().Count);
    }
}
