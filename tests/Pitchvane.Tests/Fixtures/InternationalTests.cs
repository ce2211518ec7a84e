namespace Pitchvane.Tests;

public class InternationalTests : IDisposable
{
    private readonly ClubWorld world = new();

    public void Dispose()
    {
        DataManager.Players.Clear();
        world.Dispose();
    }

    [Theory]
    [InlineData("2023-08-28", true)]
    [InlineData("2023-08-22", false)]
    [InlineData("2023-08-29", true)]
    [InlineData("2023-09-04", true)]
    [InlineData("2023-09-05", false)]
    public void A_break_lasts_from_Monday_to_Monday(string day, bool inside) =>
        Assert.Equal(inside, CompetitionManager.IsInternationalBreak(DateTime.Parse(day)));

    [Fact]
    public void Players_leave_for_a_week_and_come_back_tired_and_sharp()
    {
        AddPlayers(Country.England, PlayingPosition.CB, 6, 70);
        AddPlayers(Country.England, PlayingPosition.GK, 2, 70);
        AddPlayers(Country.Ukraine, PlayingPosition.CB, 3, 67);
        AddPlayers(Country.Ukraine, PlayingPosition.CF, 1, 68);
        AddPlayers(Country.Ukraine, PlayingPosition.CF, 1, 80);
        DataManager.Players[0]._fitness = 59.9f;
        DataManager.Players[^1]._clubID = Club.JustRetired;

        Advance("2023-08-28");
        var away = DataManager.Players.FindAll(x => x._onInternationalDuty);
        Assert.Equal([1, 2, 3, 4, 6, 7, 11], GetIndexesAway());
        Assert.True(away.TrueForAll(x => x._fitness == 90));

        Advance("2023-09-04");
        Assert.DoesNotContain(DataManager.Players, x => x._onInternationalDuty);
        Assert.All(away, x => Assert.InRange(x._fitness, 63, 72));
        Assert.All(away, x => Assert.Equal(75, x._matchSharpness));
    }

    [Fact]
    public void A_day_that_is_played_twice_draws_the_tournament_once()
    {
        Advance("2023-11-20");
        Advance("2023-11-20");
        var qualified = DataManager.CurrentUser!.IntTournamentQualifiers!;
        Assert.Equal(36, qualified.Count);
        Assert.Equal(24, qualified.Count(x => (int)x is >= 200 and < 400));

        using var folder = new OwnFolder();
        Texts.Code = "tr"; // a letter speaks the language of whoever reads it now
        var letter = MailManager.GetMail(Mail.MailType.QualifiedTeams)!.GetBody();
        Assert.Contains(Utils.GetCountryString(qualified.Last(x => (int)x >= 200)), letter);
    }

    [Fact]
    public void A_summer_tournament_keeps_its_region_away()
    {
        AddPlayers(Country.France, PlayingPosition.CM, 4, 80);
        AddPlayers(Country.Brazil, PlayingPosition.CM, 4, 80);
        Advance("2023-11-20");
        Advance("2024-05-20");
        Assert.Equal([4, 5], GetIndexesAway());
        Advance("2024-05-27");
        Assert.Equal([0, 1, 4, 5], GetIndexesAway());
        DataManager.Players[4].Retire();
        Assert.Equal([0, 1, 5], GetIndexesAway());
        Advance("2024-07-01");
        Assert.DoesNotContain(DataManager.Players, x => x._onInternationalDuty);
        Assert.Empty(DataManager.CurrentUser!.IntTournamentQualifiers!);
    }

    [Theory]
    [InlineData("2023-11-20", CompetitionManager.InternationalType.CopaAmerica, "2024-05-20", "2024-07-01")]
    [InlineData("2023-11-20", CompetitionManager.InternationalType.EuroChamps, "2024-05-27", "2024-07-01")]
    [InlineData("2024-11-18", CompetitionManager.InternationalType.AfricanCupOfNations, "2025-05-26", "2025-06-30")]
    [InlineData("2025-11-17", CompetitionManager.InternationalType.WorldCup, "2026-05-25", "2026-06-29")]
    public void A_tournament_is_announced_for_the_days_on_which_its_players_are_away(
        string drawn, CompetitionManager.InternationalType type, string from, string to)
    {
        DateManager.SetDate(DateTime.Parse(drawn));
        FixtureGenerator.UpdateStartDates();
        Assert.Equal((DateTime.Parse(from), DateTime.Parse(to)), CompetitionManager.GetTournamentDates(type));

        // A letter of that season means the same days when it is read in the next one.
        DateManager.SetDate(DateTime.Parse(to));
        Assert.Equal((DateTime.Parse(from), DateTime.Parse(to)), CompetitionManager.GetTournamentDates(type, DateTime.Parse(drawn)));
    }

    private static IEnumerable<int> GetIndexesAway() =>
        Enumerable.Range(0, DataManager.Players.Count).Where(x => DataManager.Players[x]._onInternationalDuty);

    private static void Advance(string day)
    {
        DateManager.SetDate(DateTime.Parse(day));
        LongWork.Finish(CompetitionManager.CheckInternationalSchedule(DateManager.gameDate));
    }

    private static void AddPlayers(Country country, PlayingPosition position, int count, int rating)
    {
        for (var i = 0; i < count; i++)
        {
            DataManager.Players.Add(new Player
            {
                _clubID = Club.FREE_AGENT,
                _countryID = country,
                _position = position,
                _overall = rating,
                _fitness = 90,
                _matchSharpness = 60,
                _squadStatus = SquadStatus.FirstString,
            });
        }
    }
}
