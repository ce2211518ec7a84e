namespace Pitchvane.Tests.Career;

public sealed class ClubPageTests
{
    /// <summary>In January hardly anybody looks for a manager, but most listen to one.</summary>
    [Theory, InlineData(9), InlineData(1)]
    public void No_club_that_takes_applications_says_that_it_has_no_job(int month)
    {
        using var hub = new HubWorld();
        DateManager.SetDate(new DateTime(2024, month, 10));
        var user = DataManager.CurrentUser!;
        var clubs = DataManager.Clubs.FindAll(x => x != hub.Club && x._currentLeague is not null);
        foreach (var club in clubs) club._leagueRank = 1;
        foreach (var mayApply in new[] { true, false })
        {
            var club = clubs.Find(x => user.MayApplyAt(x) == mayApply)!;
            Show(club, mayApply, hasJob: mayApply || month != 1);
            if (!mayApply) continue;
            user._playerClubRecords.Add(new PVXUser.ClubRecord { _clubID = club._clubID });
            Show(club, mayApply: false, hasJob: false); // he has just left it
        }

        void Show(Club club, bool mayApply, bool hasJob)
        {
            PanelManager.Show<ClubOverviewPanel>(x => x.ShowClub(club._clubID, 0, backToLeague: false));
            hub.Host.Tick(1);
            Assert.Equal(mayApply, Ui.Root.Find<Button>(x => x.IsShown && x.Caption == "UI_ApplyForTheJob") is not null);
            Assert.Equal(!hasJob, Ui.Root.Find<Label>(x => x.IsShown && x.Value == "UI_NoJobNow") is not null);
        }
    }

    /// <summary>In the first days of June the best listen as well, but pay nothing.</summary>
    [Fact]
    public void A_club_promises_no_wage_to_whom_it_would_pay_none()
    {
        using var hub = new HubWorld();
        DateManager.SetDate(new DateTime(2024, 6, 9));
        var user = DataManager.CurrentUser!;
        var club = DataManager.Clubs.Find(x => user.MayApplyAt(x) && !user.CanApplyForJob(x))!;
        PanelManager.Show<ClubOverviewPanel>(x => x.ShowClub(club._clubID, 0, backToLeague: true));
        hub.Host.Tick(1);
        Assert.NotNull(Ui.Root.Find<Label>(x => x.IsShown && x.Value == "UI_NeitherWillPay"));
        Assert.Null(Ui.Root.Find<Text>(x => x.IsShown && x.Value == Locale.Number(club.GetMonthlyWageCalc())));
    }

    /// <summary>Whoever minds the team until somebody is found has a name, too.</summary>
    [Fact]
    public void A_chairman_without_a_manager_says_so()
    {
        using var hub = new HubWorld();
        DataManager.CurrentUser!.userRole = PVXUser.UserRole.Director;
        var club = DataManager.Clubs.Find(x => x != hub.Club && x._currentLeague is not null)!;
        var manager = club.GetStaffMember(StaffType.Manager)!;
        club._staffController.Fire(manager, severance: false, retiring: false, firedByBoard: true);
        PanelManager.Get<InterviewPanel>()!.StartInterview(club, InterviewPanel.InterviewType.Standard, 2);
        hub.Host.Tick(2);
        Assert.NotNull(Ui.Root.Find<Text>(x => x.IsShown && x.Value == Texts.Get("UI_Vacant")));
    }
}
