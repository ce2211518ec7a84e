using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Tests;

public class StaffMessageTests : IDisposable
{
    private readonly StaffWorld world = new();
    private readonly Club club = StaffWorld.AddClub(1);

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(-1, Mail.MailType.PlayerUnhappyNoDeal)]
    [InlineData(0, null)]
    [InlineData(1, null)]
    [InlineData(30, Mail.MailType.PlayerWantsDeal)]
    [InlineData(35, Mail.MailType.ManagerNewStaffDealRequest)]
    [InlineData(65, null)]
    public void A_good_coach_wants_to_stay(int daysToDeadline, Mail.MailType? mail)
    {
        club._clubRating = 90;
        var (_, coach) = SetUpManagerAndCoach(70, 75);
        coach.SetContract(coach._contractStartDate, DateManager.gameDate.AddDays(coach.GetDaysToContractDeadline() + daysToDeadline));
        club._staffController.CheckForAndWarnAboutEndingContracts(DateManager.gameDate);
        Assert.Equal(mail, StaffWorld.Mails().Select(x => (Mail.MailType?)x).SingleOrDefault());
    }

    [Theory]
    [InlineData(-1, 70, null)]
    [InlineData(12, 70, Mail.MailType.PlayerWantsDeal)]
    [InlineData(12, 10, null)] // whom he may still win over
    public void A_new_man_is_asked_on_his_first_morning_and_not_blamed(int daysToDeadline, int morale, Mail.MailType? mail)
    {
        club._clubRating = 90;
        var (_, coach) = SetUpManagerAndCoach(70, 75);
        coach.morale = morale;
        var start = DateManager.gameDate.AddDays(-1).ToString("M/d/yyyy", DataManager.DateCulture);
        DataManager.CurrentUser!._currentClubRecords = new() { _startDate = start };
        coach.SetContract(coach._contractStartDate, DateManager.gameDate.AddDays(coach.GetDaysToContractDeadline() + daysToDeadline));
        club._staffController.CheckForAndWarnAboutEndingContracts(DateManager.gameDate);
        Assert.Equal(mail, StaffWorld.Mails().Select(x => (Mail.MailType?)x).SingleOrDefault());
        Assert.False(coach._wontRenew);
    }

    [Fact]
    public void Whoever_has_said_no_misses_no_offer_later()
    {
        var (_, coach) = SetUpManagerAndCoach(80, 75);
        coach.morale = 0;
        coach.SetContract(coach._contractStartDate, DateManager.gameDate.AddDays(coach.GetDaysToContractDeadline() + 30));
        club._staffController.CheckForAndWarnAboutEndingContracts(DateManager.gameDate);
        (club._clubRating, coach.morale) = (90, 80);
        DateManager.SetDate(DateManager.gameDate.AddDays(31));
        club._staffController.CheckForAndWarnAboutEndingContracts(DateManager.gameDate);
        Assert.Equal([Mail.MailType.PlayeDoesntWantDeal], StaffWorld.Mails());
    }

    [Fact]
    public void A_manager_tells_whom_he_would_not_keep()
    {
        var (manager, coach) = SetUpManagerAndCoach(80, 70);
        coach.SetContract(coach._contractStartDate, DateManager.gameDate.AddDays(coach.GetDaysToContractDeadline() + 65));
        club._staffController.CheckForAndWarnAboutEndingContracts(DateManager.gameDate);
        var mail = Assert.Single(MailManager.GetMail(false));
        Assert.Equal((Mail.MailType.ManagerNoNewStaffDealRequest_EmailB, manager._name, coach._staffID),
            (mail._mailType, $"{mail._sender}", mail._staffID));
    }

    [Fact]
    public void A_sacked_manager_leaves_talk_behind()
    {
        var (manager, coach) = SetUpManagerAndCoach(80, 60);
        var assistant = StaffWorld.AddStaff(StaffType.AssistantManager2);
        club._staffController.Hire(assistant, 500, 0, 2, -1, StaffType.Max);
        TickerTapeList.ClearAllMessages();
        club._staffController.Fire(manager, true, false, false);

        Assert.Equal((TickerTapePanelType.PromoteAssistantManagerToManager, StaffType.AssistantManager2),
            (TickerTapeList.Messages[0].panelType, Post.Of(TickerTapeList.Messages[0])));
        var page = Assert.Single(DataManager.UserMsgData()!.newspaperData!);
        Assert.Equal((Newspaper.NewsPaperHeadline.SackedManagerMoreTime, manager, club),
            (page.PendingNewsPaperHeadline, page.Topic.Member, page.Topic.OtherClub));
        Assert.Equal(SocialMediaNewsEntry.EntryType.NewsBarManagerSacked, SocialMediaNews.Feed[^1].entryType);
        Assert.Same(manager, Assert.Single(StaffTransferMarket.globalStaffTransferHistory, x => x.to == null).staff);

        // Whoever is unhappy follows him, and whoever is happy stays.
        TickerTapeList.ClearAllMessages();
        (coach.morale, assistant.morale) = (0, 100);
        club._staffController.CheckAssistantAndCoachAfterFiringManager(false);
        Assert.Equal([TickerTapePanelType.CoachResigns], TickerTapeList.Messages.Select(x => x.panelType));
    }

    [Theory, InlineData(Mail.MailType.NewContractOfferConfirmed), InlineData(Mail.MailType.ContractOfferAccepted)]
    [InlineData(Mail.MailType.ContractRenewalAccepted)]
    public void Nobody_is_said_to_have_signed_who_has_left(Mail.MailType news)
    {
        var coach = StaffWorld.AddStaff(StaffType.HeadCoach, club);
        StaffWorld.Start(club);
        MailManager.AddMail(news, "x", 7, 0, Mail.Done, staff: coach, carries: new ContractTerms(1_000, Years: 1));
        club._staffController.Fire(coach, severance: true, retiring: false, firedByBoard: false);
        Assert.DoesNotContain(news, StaffWorld.Mails());
    }

    [Fact]
    public void The_board_hires_for_a_director_who_waits_too_long()
    {
        StaffWorld.Start(club);
        DataManager.CurrentUser!._managerHireConditions = PVXUser.ManagerControl.None;
        for (var rating = 50; rating < 70; rating++) StaffWorld.AddStaff(StaffType.Manager, null, rating);
        Assert.Equal(15, DaysUntil(() => StaffWorld.Holder(club, StaffType.Manager) is { _staffID: >= 0 }));
        var manager = StaffWorld.Holder(club, StaffType.Manager)!;
        var mail = MailManager.GetMail(Mail.MailType.ManagerForceHire)!;
        Assert.Equal((manager._staffID, new StaffBid(0, manager._wage)), (mail._staffID, StaffBid.Of(mail)));
        Assert.Null(StaffTransferMarket.DoesRequestExistForClub(club, StaffType.Manager));
    }

    [Fact]
    public void A_chairman_is_warned_but_free_to_wait()
    {
        StaffWorld.Start(club);
        DataManager.CurrentUser!.userRole = PVXUser.UserRole.Chairman;
        var free = StaffWorld.AddStaff(StaffType.Manager, null, 60);
        Assert.Equal(15, DaysUntil(() => TickerTapeList.IsTickerTapePending(TickerTapePanelType.ManagerNotInPlace)));
        Assert.Equal(28, DaysUntil(() => Newspaper.IsNewspaperHeadlinePending(Newspaper.NewsPaperHeadline.NoManagerHired)));
        Assert.Null(free._currentClub);
        for (var rating = 50; rating < 70; rating++) StaffWorld.AddStaff(StaffType.Manager, null, rating);
        Replies.To(TickerTapeList.Messages.First(x => x.panelType == TickerTapePanelType.ManagerNotInPlace))[0].Choose();
        Assert.True(StaffWorld.Holder(club, StaffType.Manager) is { _staffID: >= 0 });
    }

    [Fact]
    public void A_chairman_who_chooses_himself_finds_nobody_in_the_post()
    {
        StaffWorld.AddStaff(StaffType.Manager, club);
        StaffWorld.Start(club);
        (DataManager.CurrentUser!.userRole, DataManager.CurrentUser._managerHireConditions) =
            (PVXUser.UserRole.Chairman, PVXUser.ManagerControl.None);
        for (var rating = 50; rating < 70; rating++) StaffWorld.AddStaff(StaffType.HeadCoach, null, rating);
        Assert.Equal(2, DaysUntil(() => StaffWorld.Mails().Contains(Mail.MailType.ManagerStaffRecommend)));
        Letter.Of(MailManager.GetMail(Mail.MailType.ManagerStaffRecommend)!).Answers[0].Choose();
        Assert.Equal(-1, DaysUntil(() => StaffWorld.Holder(club, StaffType.HeadCoach) is { _staffID: >= 0 }));
    }

    [Theory, InlineData(PVXUser.UserRole.Director), InlineData(PVXUser.UserRole.Chairman)]
    public void The_manager_recommends_and_then_the_board_acts(PVXUser.UserRole role)
    {
        StaffWorld.AddStaff(StaffType.Manager, club);
        StaffWorld.Start(club);
        (DataManager.CurrentUser!.userRole, DataManager.CurrentUser._managerHireConditions) = (role, PVXUser.ManagerControl.None);
        for (var rating = 50; rating < 70; rating++) StaffWorld.AddStaff(StaffType.HeadCoach, null, rating);
        Assert.Equal(2, DaysUntil(() => StaffWorld.Mails().Contains(Mail.MailType.ManagerStaffRecommend)));
        Assert.Equal(6, DaysUntil(() => StaffWorld.Mails().Count(x => x == Mail.MailType.ManagerStaffRecommend) == 2));
        Assert.Equal(5, DaysUntil(() => StaffWorld.Holder(club, StaffType.HeadCoach) is { _staffID: >= 0 }));
        Assert.DoesNotContain(Mail.MailType.ManagerStaffRecommend, StaffWorld.Mails());
    }

    private (Staff Manager, Staff Coach) SetUpManagerAndCoach(int managerRating, int coachRating)
    {
        var manager = StaffWorld.AddStaff(StaffType.Manager, club, managerRating);
        var coach = StaffWorld.AddStaff(StaffType.HeadCoach, club, coachRating);
        StaffWorld.Start(club);
        return (manager, coach);
    }

    private int DaysUntil(Func<bool> happened)
    {
        for (var day = 1; day < 100; day++)
        {
            DateManager.SetDate(DateManager.gameDate.AddDays(1));
            club._staffController.ProcessStaffActions(true);
            if (happened()) return day;
        }
        return -1;
    }
}
