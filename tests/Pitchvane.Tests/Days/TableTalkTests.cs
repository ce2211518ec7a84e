namespace Pitchvane.Tests.Days;

/// <summary>What a board and the user settle on his first evening, all at once.</summary>
public sealed class TableTalkTests
{
    [Theory]
    [InlineData(PVXUser.UserRole.Director, 1, 4), InlineData(PVXUser.UserRole.Manager, 1, 4)]
    [InlineData(PVXUser.UserRole.Chairman, 2, 4), InlineData(PVXUser.UserRole.Coach, 0, 0)]
    public void Everybody_decides_what_his_job_lets_him(PVXUser.UserRole role, int leastTargets, int styles)
    {
        using var career = new CareerWorld("Holmesea", role);
        var (club, money) = (career.Game._myClub!, career.Game._myClub!._financeController);
        Assert.True(TableTalk.IsWaiting);
        var table = TableTalk.Take();
        Assert.False(TableTalk.IsWaiting);
        Assert.Contains(nameof(TickerTapeEntry.panelType), TickerTapeList.Describe()); // whoever leaves now finds them at the table again
        Assert.Equal(styles, table.Styles.Count);
        Assert.InRange(table.Targets.Count, leastTargets, 4);
        Assert.Distinct(table.Targets.Select(x => x.StandsFor));
        Assert.Equal(Math.Min(leastTargets, 1), table.Targets.Count(x => x.IsAdvised));
        var (boldest, before) = (table.Targets.MinBy(x => x.StandsFor), money._transferBudget + money.GetTotalWageBudget());
        var isBolder = boldest?.StandsFor < club.GetExpectedFinishLowerBound();
        var (purse, pockets) = (new Purse(club), new[] { Pocket.Fees, Pocket.Wages });
        var told = pockets.Select(x => purse[x] + purse.GetChange(x, boldest?.Budgets ?? default)).ToList();
        table.Agree(boldest, table.Styles.LastOrDefault());
        Assert.Empty(TickerTapeList.Unanswered);
        Assert.Equal(told, pockets.Select(x => purse[x]));
        if (boldest is not null) Assert.Equal(boldest.StandsFor, club.GetExpectedFinishLowerBound());
        if (isBolder) Assert.True(money._transferBudget + money.GetTotalWageBudget() > before);
        if (styles > 0 && !CareerChoices.NeedsManagersWord(table.Styles[^1].StandsFor))
            Assert.Equal(table.Styles[^1].StandsFor, DataManager.CurrentUser!.PreferredPlaystyle);
        Assert.DoesNotContain(TickerTapeList.Messages, x => x.delay < 1 && TableTalk.Takes(x)); // nobody asks again
    }

    /// <summary>He is heard, and nothing has been agreed behind his back.</summary>
    [Fact]
    public void Whoever_cannot_promise_it_is_talked_to()
    {
        using var career = new CareerWorld("Holmesea", PVXUser.UserRole.Director);
        var target = career.Game._myClub!.GetExpectedFinishLowerBound();
        TableTalk.Take().Refuse(null);
        Assert.Equal(target, career.Game._myClub!.GetExpectedFinishLowerBound());
        Assert.Equal(TickerTapeEntry.TickerTapePanelType.BoardTargetNotHappy, TickerTapeList.GetDueEntries()[0].panelType);
    }

    /// <summary>He says goodbye as soon as they have risen from the table.</summary>
    [Theory]
    [InlineData(PVXUser.UserRole.Director, 0, false), InlineData(PVXUser.UserRole.Director, 1, true)]
    [InlineData(PVXUser.UserRole.Manager, 0, false), InlineData(PVXUser.UserRole.Manager, 1, true)]
    public void Whose_contract_ends_promises_no_season(PVXUser.UserRole role, int yearsLeft, bool speaks)
    {
        using var career = new CareerWorld("Holmesea", role);
        var (club, today) = (career.Game._myClub!, new DateTime(DateManager.gameDate.Year + 1, 6, 8));
        DateManager.SetDate(today);
        foreach (var staff in club._staffController._allStaff) staff?.SetContract(today.AddYears(-2), new(today.Year + yearsLeft, 6, 30));
        Assert.Equal(speaks, TableTalk.FindHelper(club) is not null);
    }
}
