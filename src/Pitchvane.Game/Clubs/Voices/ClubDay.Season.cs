using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using static Pitchvane.Game.Timetable;

namespace Pitchvane.Game;

/// <summary>While matches are played: the manager's moods, the second team, money for the ground, and what it costs to train.</summary>
internal sealed partial class ClubDay
{
    private static readonly Matter[] seasonMatters =
    [
        new(On(DayOfWeek.Friday).In(November, December, January, February, March, April).InBoardroom.And(IsLastWeekOfMonth),
            x => x.HearManager()),
        new(On(DayOfWeek.Thursday), x => x.TalkAfterDefeat()),
        new(daily, x => x.Club.CheckU23Week()),
        new(On(DayOfWeek.Tuesday).From(8, 14, August).UnderABoard, x => x.AskForInvestment()),
        new(On(DayOfWeek.Tuesday).From(22, 28, January).UnderABoard, x => x.AskForInvestment()),
        new(On(DayOfWeek.Tuesday).From(12, 18, September), x => x.UrgeImprovements()),
        new(On(DayOfWeek.Tuesday).From(25, 31, October), x => x.SuggestLowerPrices()),
        new(On(DayOfWeek.Thursday), x => x.HurtSomebodyInTraining()),
        new(daily.In(September, October, November, December, January, February, March), x => x.ComplainAboutEasyTraining()),
        new(daily, x => x.AdviseAgainstHardTraining()),
        new(daily.NotIn(June, July).And(x => x is not { Month: August, Day: < 15 }), x => x.PrepareNextMatch()),
    ];

    /// <summary>Shortly before others may ask him, a manager says so, and his agent takes it from there.</summary>
    private const int daysToAnswer = 10;

    private static bool IsLastWeekOfMonth(DateTime day) => day.Day > DateTime.DaysInMonth(day.Year, day.Month) - 7;

    /// <summary>Somebody who only looks after the team has no contract to speak of, and nobody judges him by the month.</summary>
    private void HearManager()
    {
        if (Manager is not { IsCaretaker: false } manager || manager.GetTimeInJob() < 90
            || LastMatch is not { _fixtureType: not FixtureType.Friendly } last) return;
        Tell(manager, TalkToManagerMonthly, new MonthsVerdict(IsContent(last)));
        if (Today.Month <= April && manager is { _wontRenew: false, _retiring: false, morale: > 50 }
            && manager.GetRemainingContractMonths() <= 11
            && manager.GetRemainingContractDays() > manager.GetDaysToContractDeadline() + daysToAnswer)
            Tell(manager, ManagerContractReq);
    }

    /// <summary>The last result settles it when it fits the table; otherwise the last month does.</summary>
    private bool IsContent(Fixture last)
    {
        var isBehind = Rank > Club.GetExpectedFinishLowerBound();
        if (HasLost(last) == isBehind) return !isBehind;
        var matches = FixtureManager.GetLastXFixturesForClub(Club._clubID, 4);
        return matches.Average(x => HasWon(x) ? 3 : HasLost(x) ? 0 : 1) >= (isBehind ? 1.6 : 1.4);
    }

    private void TalkAfterDefeat()
    {
        if (LastMatch is not { _fixtureType: not FixtureType.Friendly } last || !HasLost(last)) return;
        if (!FixtureManager.AnyRemainingSeasonFixturesForClub(Club._clubID) || Rng.Next(0, 25) > 9) return;
        var best = Players.Where(x => !x.IsInjured()).OrderByDescending(x => x.GetRoundedOverallRating()).Take(12).ToList();
        List<TickerTapeEntry.TickerTapePanelType> subjects = [];
        if (best.Count > 0)
            subjects.Add(best.Average(x => x._morale) switch
            {
                > 75 => ManagerTrainingVeryGood,
                > 60 => ManagerTrainingGood,
                >= 45 => ManagerTrainingOkay,
                _ => ManagerTrainingPoor,
            });
        if (Squad.GetNumInjuredPlayers() >= 5) subjects.Add(ManagerTrainingInjuries);
        subjects.Add(ManagerTrainingGeneric1);
        if (InBoardroom) subjects.Add(ManagerTrainingGeneric2);
        subjects.Add(ManagerTrainingGeneric3);
        Tell(ManagerOrCoach, DataManager.Wordings.Pick(subjects, x => $"{x}, in whatever words"));
    }

    private void AskForInvestment()
    {
        if (Money._balance >= Club._fanbase * (Club._tier == 1 ? 10 : 5)) return;
        var isPoor = Money.GetCurrentFinancialHealth() >= FinanceController.Weak;
        var isTight = User.userRole != PVXUser.UserRole.Coach && (Story.BudgetChangedRequested > 0 || !Money.CanAffordWageBudgetIncrease()
            || (Money.GetProjectedSurplusDeficit() < 0 && Money.GetRemainingWageBudget(true) < 2 * Money.GetAveragePlayerWageBill()));
        if (isPoor || isTight) Tell(Club, BoardInvestmentReq);
    }

    private void UrgeImprovements()
    {
        if (User.userRole == PVXUser.UserRole.Director && Club.CanAffordUpgrade() && !IsBuildingAnything && !IsDebtAhead
            && new Purse(Club)[Pocket.Fees] is > 0 and var left)
            Ask(Club, Boardurgesimprovements, "ButtonOkay", "SeeFacilities", new Amount(left));
    }

    private void SuggestLowerPrices()
    {
        if (Seller is not { } seller || User.GatePrice <= 100 || !HasEmptySeats) return;
        var price = Club.GetOptimalTicketPrice();
        if (price != User.GatePrice) Ask(seller, LowerPricesRequest, "NotNow", "BtnYes", new TicketPrice(price));
    }
}
