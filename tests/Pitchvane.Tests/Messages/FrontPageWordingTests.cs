using Pitchvane.Lab;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.PVXUser.UserRole;
using Kind = Pitchvane.Game.Newspaper.NewsPaperHeadline;

namespace Pitchvane.Tests.Messages;

/// <summary>Whoever reads the papers for years should not know tomorrow's page by heart.</summary>
public sealed class FrontPageWordingTests : IDisposable
{
    private const int ways = 4;

    private static readonly Kind[] tellScore = [NewsHeadlineScoreWin, NewsHeadlineScoreLose], tellResult = [Win, Draw, Loss];

    private readonly CareerWorld world = new("Immersby");
    private readonly int game;

    public FrontPageWordingTests()
    {
        var match = FixtureManager.GetNextFixtureForClub(Ours)!;
        (game, match._played, match._homeScore, match._awayScore) = (match._gameID, true, 3, 1);
        DataManager.CurrentUser!._playerClubRecords.Add(new()); // it is not his first job
    }

    private static Club Ours => GameController.Instance!._myClub!;

    public void Dispose() => world.Dispose();

    private (string Headline, string Story, string Quote) Print(Kind kind, PageTopic? about = null)
    {
        Newspaper.ClearNewspaperHeadlines();
        Newspaper.SetPendingNewspaper(kind, about ?? PageSamples.TopicOf(kind, Ours, FixtureManager.GetFixture(game)!), delay: 0);
        var page = Newspaper.Open()!;
        return (page.GetHeadlineText(), page.GetSubHeadingText(), page.GetQuoteText());
    }

    [Theory, InlineData(Director), InlineData(Chairman), InlineData(Manager)]
    public void Every_page_that_can_return_has_four_ways_to_be_told(PVXUser.UserRole role)
    {
        DataManager.CurrentUser!.userRole = role;
        foreach (var kind in Enum.GetValues<Kind>().Where(x => x != None))
        {
            var pages = Enumerable.Range(0, ways).Select(_ => Print(kind)).ToList();
            Assert.True(tellScore.Contains(kind) || AreNew(pages.Select(x => x.Headline)), $"{kind}: {pages[0].Headline}");
            Assert.True(tellResult.Contains(kind) || AreNew(pages.Select(x => x.Story)), $"{kind}: {pages[0].Story}");
            Assert.True(AreNew(pages.Select(x => x.Quote)), $"{kind}: {pages[0].Quote}");
        }
    }

    [Fact]
    public void The_papers_remember_their_last_words_when_the_game_is_closed()
    {
        Kind[] kinds = [BoringFootball, FansUnrest, TicketPricesChange, PoorStyleNotLongBallDirect, SquadBelief, WinStreak];
        var pages = kinds.ToDictionary(x => x, x => Enumerable.Range(0, ways - 1).Select(_ => Print(x).Headline).ToList());
        DataManager.SaveGame();
        world.Reload();
        foreach (var (kind, headlines) in pages) Assert.True(AreNew(headlines.Append(Print(kind).Headline)), $"{kind}");
    }

    /// <summary>The second leg ends 1-1: what counts is how the first one went.</summary>
    [Theory, InlineData(1, "through"), InlineData(3, "out")]
    public void A_draw_that_decides_a_tie_is_no_draw(byte theirGoals, string news)
    {
        var playoffs = CompetitionManager.Leagues.First(x => x.HasTwoLegs(1))._playoffID;
        var them = DataManager.Clubs.First(x => x != Ours);
        var (first, second) = (Leg(them, theirGoals, 2, Ours), Leg(Ours, 1, 1, them));
        FixtureManager.AddFixtures([first, second]);
        second.SetReturnOf(first);
        var topic = PageTopic.Result(second, them, scorer: null);
        Assert.Contains(Enumerable.Range(0, ways).Select(_ => Print(Draw, topic).Headline), x => x.EndsWith(news));

        Fixture Leg(Club home, byte homeGoals, byte awayGoals, Club away) => new()
        {
            _fixtureType = FixtureType.Playoffs,
            _compID = playoffs,
            _round = 1,
            _homeTeam = home,
            _awayTeam = away,
            _played = true,
            _homeScore = homeGoals,
            _awayScore = awayGoals,
        };
    }

    /// <summary>Said, all gaps filled, and none like another.</summary>
    private static bool AreNew(IEnumerable<string> lines) =>
        lines.All(x => x.Length > 0 && !x.Contains('{')) && lines.Distinct().Count() == lines.Count();
}
