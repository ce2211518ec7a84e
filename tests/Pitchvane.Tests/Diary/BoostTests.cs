using static Pitchvane.Game.DiaryEvent;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Diary;

/// <summary>Something good that begins today costs the full price, and whoever is thankful says so once.</summary>
public sealed class BoostTests : IDisposable
{
    private readonly CareerWorld career = new(role: PVXUser.UserRole.Manager);

    public BoostTests()
    {
        career.Game.SetClub(DataManager.Clubs.Find(x => x is { _countryID: Country.England, _tier: 3 }), 3,
            customClub: false, anyClubMode: false, PVXUser.UserRole.Manager);
        DateManager.SetDate(new DateTime(2023, 9, 4));
        FixtureManager.HardReset();
        DataManager.CurrentUser!.diary.InitialiseDiary();
        TickerTapeList.ClearAllMessages();
    }

    public void Dispose() => career.Dispose();

    [Theory]
    [InlineData(squadStaffLuxeryBreak, PVXUser.UserRole.Manager, 8000, Kind.StaffSquadLuxuryBreak)]
    [InlineData(squadMoraleCamp, PVXUser.UserRole.Manager, 5000, null)]
    [InlineData(squadMoraleCamp, PVXUser.UserRole.Director, 5000, Kind.ManagerThanksSupport)]
    [InlineData(trainingCamp, PVXUser.UserRole.Director, 6000, null)]
    [InlineData(squadRehab, PVXUser.UserRole.Manager, 3000, Kind.SquadRehab)]
    public void It_is_paid_at_once(DiaryEvent activity, PVXUser.UserRole role, int price, Kind? thanks)
    {
        var user = DataManager.CurrentUser!;
        (user.userRole, user._coins) = (role, price - 1);
        Assert.False(Boosts.Buy(activity));
        Assert.Equal(price - 1, user._coins);
        user._coins = price;
        Assert.True(Boosts.Buy(activity));
        Assert.Equal(0, user._coins);
        Assert.Equal(activity == squadRehab ? none : activity, user.diary.GetScheduleForToday()!.Away);
        Assert.Equal(thanks, TickerTapeList.Messages.LastOrDefault()?.panelType);
    }

    [Theory]
    [InlineData(StoreManager.PurchaseID.FitnessCamp, Kind.SquadRecovery)]
    [InlineData(StoreManager.PurchaseID.MoraleCamp, Kind.SquadMoraleCamp)]
    [InlineData(StoreManager.PurchaseID.ManagerAwayTrip, Kind.ManagerAwayTrip)]
    public void Whoever_comes_back_tells_of_it_once(StoreManager.PurchaseID trip, Kind told)
    {
        var user = DataManager.CurrentUser!;
        (user.userRole, user._coins) = (PVXUser.UserRole.Director, 10_000);
        Assert.True(StoreManager.Purchase(trip));
        user.diary.Advance(4, lastDayOfMonth: false);
        Assert.Single(TickerTapeList.Messages, x => x.panelType == told);
    }

    /// <summary>He asks tomorrow, not when the days stop for a match; the way there and back takes two days more than the trip.</summary>
    [Theory, InlineData(4, false), InlineData(5, true)]
    public void Nobody_asks_for_a_camp_that_a_match_forbids(int days, bool asks)
    {
        var (user, club) = (DataManager.CurrentUser!, career.Game._myClub!);
        user.userRole = PVXUser.UserRole.Director;
        user.diary.thisMonthsDiary[3 + days].SetEvent(match, -1);
        foreach (var player in club._squadController._allPlayers) player._morale = 20;
        var game = new Fixture { _matchDate = DateManager.gameDate.AddDays(days), _compID = club._currentLeague!._compID };
        game.SetClubs(club, club._currentLeague._teams.First(x => x != club));
        FixtureManager.AddFixture(game, duringSeason: false);
        MoraleManager.CheckAverageSquadMorale(club);
        Assert.Equal(asks, TickerTapeList.IsTickerTapePending(Kind.ManagerRequestMoraleCamp));
        (career.Game._advancing, career.Game._haltAdvancement) = (true, false);
        TickerTapeList.AdvanceDay();
        Assert.Equal(asks, career.Game._haltAdvancement);
    }

    /// <summary>Both ask on the same morning, and only one trip can begin on it.</summary>
    [Fact]
    public void Whoever_has_paid_for_a_trip_is_asked_for_no_other_on_that_day()
    {
        var (user, club) = (DataManager.CurrentUser!, career.Game._myClub!);
        (user.userRole, user._coins) = (PVXUser.UserRole.Director, 20_000);
        var assistant = club.GetAssistantManager();
        foreach (var question in (Kind[])[Kind.ManagerRequestMoraleCamp, Kind.ManagerMoraleLow])
            PanelManager.ShowTickerTapeMessage(assistant, question, "BtnNo", "BtnYes", 0, new Amount(3000));
        var first = TickerTapeList.GetNextEntry()!;
        TickerTapeList.RemoveEntry(first);
        Assert.False(Conversation.Of(first)!.Answers[0].Give().IsRefused);
        Assert.DoesNotContain(TickerTapeList.GetDueEntries(), x => x.panelType == Kind.ManagerMoraleLow);
        Assert.Equal((squadMoraleCamp, 15_000), (user.diary.GetScheduleForToday()!.todaysEvent, user._coins));
    }

    [Fact]
    public void Nothing_begins_in_june_or_on_the_way_back_from_something_else()
    {
        Assert.Contains(trainingCamp, Boosts.GetOffers());
        DataManager.CurrentUser!.diary.thisMonthsDiary[2].SetEvent(teamNightOut, -1);
        Assert.Empty(Boosts.GetOffers());
        DateManager.SetDate(new DateTime(2024, 6, 20));
        Assert.Empty(Boosts.GetOffers());
    }
}
