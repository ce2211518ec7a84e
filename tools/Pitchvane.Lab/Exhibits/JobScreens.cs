namespace Pitchvane.Lab;

/// <summary>The user without a club in October, and what he finds.</summary>
internal static class JobScreens
{
    public static void Define()
    {
        Exhibits.Define("jobs", () => Search(PVXUser.UserRole.Director, PanelManager.Show<JobsScreen_Panel>));
        Exhibits.Define("jobs-manager", () => Search(PVXUser.UserRole.Manager, PanelManager.Show<JobsScreen_Panel>));
        Exhibits.Define("jobs-kind", () => Search(PVXUser.UserRole.Director,
            () => PanelManager.Get<JobsScreen_Panel>()!.OnCarrerMode((int)JobsScreen_Panel.CareerModeSelection.Hard)));
        Exhibits.Define("jobs-any-club", () => Search(PVXUser.UserRole.Manager,
            () => PanelManager.Get<JobsScreen_Panel>()!.OnChooseAnyClub()));
        Exhibits.Define("club", () =>
        {
            var club = MidSeason.Open(tier: 2, role: PVXUser.UserRole.Director);
            HubScene.Open();
            PanelManager.Get<ClubOverviewPanel>()!.ShowClub(club._clubID, 0, false);
            PanelManager.Show<ClubOverviewPanel>();
        });
        Exhibits.Define("club-job", () => Search(PVXUser.UserRole.Manager,
            () => JobsScreen_Panel.SeeMore(Wanted())));
        Exhibits.Define("club-for-sale", () => Search(PVXUser.UserRole.Director, () => JobsScreen_Panel.SeeMore(
            DataManager.Clubs.First(x => DataManager.CurrentUser is { } user && user.MayApplyAt(x) && x.GetPriceFor(user) > 0))));
        Exhibits.Define("interview", () => Search(PVXUser.UserRole.Manager,
            () => PanelManager.Get<InterviewPanel>()!.StartInterview(Wanted(), InterviewPanel.InterviewType.Standard, 2)));
        Exhibits.Define("interview-newcomer", () => Search(PVXUser.UserRole.Manager,
            () => PanelManager.Get<InterviewPanel>()!.StartGameIntroduction()));
    }

    private static Club Wanted() =>
        ManagerVacancies.FindOpen().Concat(DataManager.Clubs).First(x => DataManager.CurrentUser!.CanApplyForJob(x)
        && x._countryID == Country.England);

    private static void Search(PVXUser.UserRole role, Action open)
    {
        MidSeason.Open(tier: 4, role: role);
        GameController.Instance!._myClub = null;
        DataManager.CurrentUser!._club = PVXUser.OutOfWork;
        HubScene.Open();
        open();
    }
}
