using System.IO.Compression;

namespace Pitchvane.Tests.Saves;

/// <summary>
/// Careers of earlier games open for ever. Each lies here as a data folder that such a game left behind; to keep it small, most
/// players of the world were taken out before the last save.
/// </summary>
public sealed class OldCareerTests : IDisposable
{
    private readonly OwnFolder folder = new();

    public void Dispose()
    {
        Stage.Reset();
        TestWorld.Clear();
        folder.Dispose();
    }

    [Fact]
    public void A_director_of_January_2024_finds_everything_as_he_left_it()
    {
        Open("Version1");
        var user = DataManager.CurrentUser!;
        var club = GameController.Instance!._myClub!;
        Assert.Equal((new DateTime(2024, 1, 16), "Arthingley", 325_252),
            (DateManager.gameDate, club._clubName, club._financeController._balance));
        Assert.Equal((43, 13, 48), (club._leagueInfo.points, club._leagueRank, club._seasonStats.goalsScored["E_5"]));
        Assert.Equal(10_651, FixtureManager.AllFixtures.Count(x => x._played));

        Assert.Equal((ConstructionType.academy, 124, 4),
            user.constructionJobs.Select(x => (x._jobType, (int)x._daysPassed, (int)x._newLevel)).Single());
        Assert.Equal((326, "9/14/2023", 13), user._playerClubRecords.Select(x => (x._clubID, x._endDate, x._points)).Single());
        Assert.Equal((7729, 23), user._retrainingTimers.Select(x => ((int)x.pID, (int)x.countdown)).First());
        Assert.Equal(("ES", 2023), user.trophiesWon.Select(x => (x.competitionID, x.year)).Single());
        Assert.Equal((7745, 6.5f), user.loanedPlayerData.Select(x => (x.playerID, x.matchStats.Single().rating)).Single());
        Assert.Equal((286, 8000), user.loanOffers.Select(x => (x.clubID, x.maxOffer)).Single());
        Assert.Equal(("E_1", 18), user.monthlyLeagueAwards.Select(x => (x.competitionId, x.topScorerInfo[4].totalGoals)).First());
        Assert.Equal((277, 85_255), (user.campaignController.communityCampaignTotalFanbase, user.campaignController.lastMonthsFanbase));
        Assert.Equal([33, 88, 41], user.userMessageData.newspaperData.Select(x => (int)x.PendingNewsPaperHeadline));
        Assert.Equal([7724, 7726], user.diary.thisMonthsDiary[0].playersInvolved[0]!);
        Assert.InRange(user.diary.Preparation, 0.94f, 1.1f);
        Assert.Equal((70f, FormationID.Preset_433), (user.userMoraleData.agentConfidenceInYou[3], user.userFormation));
        Assert.Equal("The Old League", CompetitionManager.GetCompetitionName("E_1"));

        var scorer = DataManager.GetPlayer(3022)!;
        Assert.Equal(("W.Pearson", 11, 57, 29),
            (scorer._playerName, scorer._seasonStats._leagueGoals, scorer._seasonStats._fouls, scorer._shirtNumber));
        Assert.Equal((4, 653, 44), (TransferMarket.s_activeOffers.Count, TransferMarket.s_searchRequests.Sum(x => x.Value.Count),
            TransferMarket.globalTransferHistory.Count));
        Assert.Equal(("L.López", 9_000),
            StaffTransferMarket.ActiveOffers.Values.Select(x => (x.offeree!._name, x.offers.Single()._wageAmount)).Single());
        Assert.Equal((2, 29), (MailManager.GetMail(false).Count, TickerTapeList.Messages.Count));
    }

    [Fact]
    public void An_old_career_goes_on_and_is_saved_in_the_form_of_today()
    {
        Open("Version1");
        LongWork.Finish(GameController.Instance!.PlayDay());
        var date = DateManager.gameDate;
        DataManager.SaveGame();
        Assert.Equal((DataManager.LoadResult.Career, date), (CareerWorld.Load(), DateManager.gameDate));
    }

    /// <summary>The game of that day saved no name of a step but the line of code that did its work.</summary>
    [Fact]
    public void A_match_that_waited_on_5_August_2023_waits_on()
    {
        Open("Version4");
        var game = GameController.Instance!;
        Assert.Equal((new DateTime(2023, 8, 5), "Halmere", "matches"), (DateManager.gameDate, game._myClub!._clubName, game.NextStep));
        LongWork.Finish(game.PlayDay());
        Assert.True(game._matchDay);
        game.PlayMyMatch();
        LongWork.Finish(game.PlayDay());
        Assert.Equal(new DateTime(2023, 8, 6), DateManager.gameDate);
    }

    /// <summary>Some lines stood in several steps. In June clubs look for staff twice a day, and make their offers in between.</summary>
    [Theory]
    [InlineData("x => x._squadController.CheckPlayerWages()", "2024-07-02", false, "player wages")]
    [InlineData("PlanNextMonth", "2024-06-15", false, "plan of July")]
    [InlineData("PlanNextMonth", "2024-07-23", false, "plan of next month")]
    [InlineData("MyClubDays.ReportOnSquad", "2024-06-30", false, "summer squad report")]
    [InlineData("MyClubDays.ReportOnSquad", "2023-12-31", false, "winter squad report")]
    [InlineData("StaffTransferMarket.ProcessOffers", "2024-06-20", false, "summer staff offers")]
    [InlineData("_ => StaffTransferMarket.LookForApplicants()", "2024-06-20", false, "summer applicants")]
    [InlineData("_ => StaffTransferMarket.LookForApplicants()", "2024-06-20", true, "more summer applicants")]
    [InlineData("x => x._staffController.ProcessSearchRequests()", "2024-06-20", false, "summer searches")]
    [InlineData("x => x._staffController.ProcessSearchRequests()", "2024-06-20", true, "more summer searches")]
    [InlineData("a line that nobody wrote", "2024-06-20", true, "")]
    public void A_day_goes_on_at_the_step_whose_line_an_old_career_holds(string line, string date, bool haveClubsMadeOffers, string step)
    {
        using var world = new TestWorld();
        DateManager.SetDate(DateTime.Parse(date));
        DataManager.CurrentUser = new PVXUser { _nextStep = line };
        var offer = new StaffTransferOffer { _club = TestWorld.Find("Garstow") };
        if (haveClubsMadeOffers) StaffTransferMarket.MakeOffer(DataManager.Staffs[0], offer);
        Assert.Equal(step, GameController.Create().NextStep);
    }

    /// <summary>Such a game kept its careers in the folder that the player named.</summary>
    private static void Open(string name)
    {
        var named = Files.DataFolder + "/careers";
        ZipFile.ExtractToDirectory(Path.Combine(AppContext.BaseDirectory, "Saves", name + ".zip"), named);
        GameFolder.Open(named);
        GameFolder.MoveIn(named);
        Settings.Reload();
        Assert.Equal(DataManager.LoadResult.Career, CareerWorld.Load());
        DataManager.OpenCareer();
    }
}
