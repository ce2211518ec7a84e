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
        Assert.Equal((new DateTime(2024, 1, 16), "Arthingley", 325_252), (DateManager.gameDate, club._clubName, club._financeController._balance));
        Assert.Equal((43, 13, 48), (club._leagueInfo.points, club._leagueRank, club._seasonStats.goalsScored["E_5"]));
        Assert.Equal(10_651, FixtureManager.AllFixtures.Count(x => x._played));

        Assert.Equal((ConstructionType.academy, 124, 4), user.constructionJobs.Select(x => (x._jobType, (int)x._daysPassed, (int)x._newLevel)).Single());
        Assert.Equal((326, "9/14/2023", 13), user._playerClubRecords.Select(x => (x._clubID, x._endDate, x._points)).Single());
        Assert.Equal((7729, 23), user._retrainingTimers.Select(x => ((int)x.pID, (int)x.countdown)).First());
        Assert.Equal(("ES", 2023), user.trophiesWon.Select(x => (x.competitionID, x.year)).Single());
        Assert.Equal((7745, 6.5f), user.loanedPlayerData.Select(x => (x.playerID, x.matchStats.Single().rating)).Single());
        Assert.Equal((286, 8000), user.loanOffers.Select(x => (x.clubID, x.maxOffer)).Single());
        Assert.Equal(("E_1", 18), user.monthlyLeagueAwards.Select(x => (x.competitionId, x.topScorerInfo[4].totalGoals)).First());
        Assert.Equal((277, 85_255), (user.campaignController.communityCampaignTotalFanbase, user.campaignController.lastMonthsFanbase));
        Assert.Equal([33, 88, 41], user.userMessageData.newspaperData.Select(x => (int)x.PendingNewsPaperHeadline));
        Assert.Equal([7724, 7726], user.diary.thisMonthsDiary[0].playersInvolved[0]!);
        Assert.Equal((70f, FormationID.Preset_433), (user.userMoraleData.agentConfidenceInYou[3], user.userFormation));
        Assert.Equal("The Old League", CompetitionManager.GetCompetitionName("E_1"));

        var scorer = DataManager.GetPlayer(3022)!;
        Assert.Equal(("W.Pearson", 11, 57, 29), (scorer._playerName, scorer._seasonStats._leagueGoals, scorer._seasonStats._fouls, scorer._shirtNumber));
        Assert.Equal((4, 653, 44), (TransferMarket.s_activeOffers.Count, TransferMarket.s_searchRequests.Sum(x => x.Value.Count),
            TransferMarket.globalTransferHistory.Count));
        Assert.Equal(("L.López", 9_000), StaffTransferMarket.ActiveOffers.Values.Select(x => (x.offeree!._name, x.offers.Single()._wageAmount)).Single());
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
