using static Pitchvane.Game.BoardMember;

namespace Pitchvane.Tests;

public sealed class BoardMemberTests : IDisposable
{
    private readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void No_two_clubs_of_a_country_have_the_same_chairman()
    {
        foreach (var country in DataManager.Clubs.GroupBy(x => x._countryID))
        {
            var chairmen = country.Select(ChairmanOf).ToList();
            Assert.Equal(chairmen.Count, chairmen.Select(x => x.Name).Distinct().Count());
            Assert.Equal(chairmen.Count, chairmen.Select(x => x.Person.Look).Distinct().Count());
            Assert.All(chairmen, x => Assert.Matches(@"^\S.* \S.*$", x.Name));
        }
    }

    [Fact]
    public void A_chairman_is_the_same_tomorrow_whatever_else_happens()
    {
        var club = DataManager.Clubs[0];
        var chairman = ChairmanOf(club);
        Assert.Equal(chairman, ChairmanOf(club));
        Rng.Seed(5);
        var next = Rng.Next(0, int.MaxValue);
        Rng.Seed(5);
        Assert.Equal(chairman, ChairmanOf(club));
        Assert.Equal(next, Rng.Next(0, int.MaxValue));
    }

    [Fact]
    public void New_owners_of_the_users_club_send_somebody_else()
    {
        var (ours, theirs) = (DataManager.Clubs[0], DataManager.Clubs[1]);
        GameController.Instance = new GameController { _myClub = ours };
        DataManager.CurrentUser = new PVXUser();
        var (before, elsewhere) = (ChairmanOf(ours), ChairmanOf(theirs));
        DataManager.UserMsgData()!.BoardTakenOver = true;
        Assert.NotEqual(before.Name, ChairmanOf(ours).Name);
        Assert.Equal(elsewhere, ChairmanOf(theirs));
    }
}
