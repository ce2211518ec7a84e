namespace Pitchvane.Tests;

public class StaffSlotTests : IDisposable
{
    private readonly StaffWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_load_fills_the_slots_and_retires_who_is_too_many()
    {
        var club = StaffWorld.AddClub(1);
        var first = StaffWorld.AddStaff(StaffType.Manager, club);
        var second = StaffWorld.AddStaff(StaffType.Manager, club);
        var assistant = StaffWorld.AddStaff(StaffType.AssistantManager2, club);
        StaffWorld.Start();

        Assert.Same(first, StaffWorld.Holder(club, StaffType.Manager));
        Assert.Equal(-4, second._clubID);
        Assert.DoesNotContain(second, DataManager._managersOrdered);
        Assert.Null(StaffWorld.Holder(club, StaffType.AssistantManager1));
        Assert.Same(assistant, club._staffController.GetAssistantManager());
        Assert.True(StaffWorld.Holder(club, StaffType.HeadCoach)!.IsCaretaker);
        Assert.Null(StaffWorld.Holder(club, StaffType.U23Manager));
        Assert.Null(club._staffController.GetStaffMember(StaffType.GKCoach));
    }

    [Fact]
    public void A_hire_leaves_one_club_and_joins_the_other()
    {
        Club old = StaffWorld.AddClub(1), hiring = StaffWorld.AddClub(2);
        var coach = StaffWorld.AddStaff(StaffType.U23Manager, old);
        var former = StaffWorld.AddStaff(StaffType.Manager, hiring);
        StaffWorld.Start();
        hiring._staffController.Hire(coach, 100, 0, 2, -1, StaffType.Manager);

        Assert.Same(coach, StaffWorld.Holder(hiring, StaffType.Manager));
        Assert.Equal((hiring._clubID, old._clubID, Staff.minStaffWage), (coach._clubID, coach._lastClub, coach._wage));
        Assert.Equal(new DateTime(2026, 6, 30), coach._contractEndDate);
        Assert.Null(StaffWorld.Holder(old, StaffType.U23Manager));
        Assert.Equal((true, 0), (former.IsFreeAgent, former._wage));
        Assert.Null(former._currentClub);
    }

    [Fact]
    public void A_man_over_retiring_age_can_still_change_clubs()
    {
        Club old = StaffWorld.AddClub(1), hiring = StaffWorld.AddClub(2);
        var manager = StaffWorld.AddStaff(StaffType.Manager, old);
        manager._dob = new DateTime(1955, 1, 1);
        StaffWorld.Start();
        hiring._staffController.Hire(manager, 5000, 0, 1, -1, StaffType.Max);
        Assert.Contains(manager, DataManager._managersOrdered);
        Assert.Equal(old._clubID, manager._lastClub);
        hiring._staffController.Fire(manager, true, false, false);
        Assert.Equal(-4, manager._clubID);
    }

    [Fact]
    public void A_departing_manager_is_followed_by_a_caretaker_of_the_assistants_school()
    {
        var club = StaffWorld.AddClub(1);
        var manager = StaffWorld.AddStaff(StaffType.Manager, club);
        var assistant = StaffWorld.AddStaff(StaffType.AssistantManager1, club, 70);
        var coach = StaffWorld.AddStaff(StaffType.HeadCoach, club);
        StaffWorld.Start();
        club._staffController.Fire(manager, true, false, false);
        club._staffController.Fire(coach, true, false, false);
        var caretaker = StaffWorld.Holder(club, StaffType.Manager)!;
        Assert.Equal((true, (int)(0.8f * assistant.GetRating()), 200), (caretaker.IsCaretaker, caretaker._rating, caretaker._wage));
        Assert.Equal(Texts.Get("Caretaker"), Utils.GetRoleString(caretaker));
        Assert.Equal(assistant._preferredFormation, caretaker._preferredFormation);
        Assert.DoesNotContain(caretaker, DataManager.Staffs);
        Assert.Matches(@"^\w\..+", caretaker._name);
        Assert.Equal(200, StaffWorld.Holder(club, StaffType.HeadCoach)!._wage);
    }

    /// <summary>A load puts the staff together anew.</summary>
    [Fact]
    public void A_caretaker_can_do_as_much_after_a_load_though_his_assistant_would_rather_manage()
    {
        var club = StaffWorld.AddClub(1);
        var manager = StaffWorld.AddStaff(StaffType.Manager, club);
        var assistant = StaffWorld.AddStaff(StaffType.AssistantManager1, club, 70);
        assistant._attribute1 = 90;
        StaffWorld.Start();
        club._staffController.Fire(manager, true, false, false);
        var rating = StaffWorld.Holder(club, StaffType.Manager)!._rating;
        assistant._currentClub = null; // no save holds it
        club._staffController.Initialise(club);
        Assert.Equal(rating, StaffWorld.Holder(club, StaffType.Manager)!._rating);
    }

    [Fact]
    public void An_assistant_steps_up_and_back()
    {
        var club = StaffWorld.AddClub(1, 60);
        var assistant = StaffWorld.AddStaff(StaffType.AssistantManager1, club, 70);
        StaffWorld.Start(club);
        var staff = club._staffController;

        staff.PromoteAssistantManagerToManager(StaffType.AssistantManager1);
        Assert.Same(assistant, StaffWorld.Holder(club, StaffType.Manager));
        Assert.Equal((StaffType.Manager, 2000), (assistant._position, assistant._wage));
        Assert.True(StaffWorld.Holder(club, StaffType.AssistantManager1)!.IsCaretaker);

        staff.RestoreManagerToAssistantManager();
        Assert.Same(assistant, StaffWorld.Holder(club, StaffType.AssistantManager1));
        Assert.Equal((StaffType.AssistantManager1, 1000), (assistant._position, assistant._wage));
        Assert.True(StaffWorld.Holder(club, StaffType.Manager)!.IsCaretaker);
        Assert.False(DataManager.CurrentUser!.userMessageData.PromotedAssistantManagerToManager);
    }

    /// <summary>He signs for another year if he would leave in the summer.</summary>
    [Theory, InlineData(2025, true), InlineData(2026, false)]
    public void The_user_reads_what_an_interim_manager_costs(int lastYear, bool signs)
    {
        var club = StaffWorld.AddClub(1, 60);
        var assistant = StaffWorld.AddStaff(StaffType.AssistantManager1, club, wage: 3_300);
        StaffWorld.Start(club);
        assistant.SetContract(assistant._contractStartDate, new DateTime(lastYear, 6, 30));
        var (staff, money) = (club._staffController, club._financeController);
        var (price, before) = (staff.GetPriceOfPromotion(StaffType.AssistantManager1), money.GetPromised());
        staff.PromoteAssistantManagerToManager(StaffType.AssistantManager1);
        Assert.Equal((money.GetPromised() - before, 3_300 - assistant._wage), (price.Promised, price.Wages));
        Assert.Equal(signs, price.Promised > 0);
    }

    [Fact]
    public void An_assistant_who_becomes_manager_for_good_is_paid_what_he_has_said()
    {
        var club = StaffWorld.AddClub(1, 60);
        var assistant = StaffWorld.AddStaff(StaffType.AssistantManager1, club, years: 1);
        StaffWorld.Start(club);
        TickerTapeList.ClearAllMessages();
        Replies.Say(assistant, TickerTapeEntry.TickerTapePanelType.AssistantManPromoteOfferYes, "BtnNo", "BtnYes",
            carries: new AssistantsAnswer(HasResigned: false, Years: 2, Wage: 2_500));
        Replies.To(Assert.Single(TickerTapeList.Messages))[0].Choose();
        Assert.Equal((StaffType.Manager, 2_500, 2026), (assistant._position, assistant._wage, assistant.GetContractExpiryYear()));
        Assert.Equal(0, club._financeController.GetPromised());
    }

    [Fact]
    public void An_interim_manager_waits_for_a_post_to_come_free()
    {
        var club = StaffWorld.AddClub(1, 60);
        var interim = StaffWorld.AddStaff(StaffType.AssistantManager1, club);
        var second = StaffWorld.AddStaff(StaffType.AssistantManager2, club);
        StaffWorld.Start(club);
        var staff = club._staffController;
        staff.PromoteAssistantManagerToManager(StaffType.AssistantManager1);
        staff.Hire(StaffWorld.AddStaff(StaffType.AssistantManager1), 1000, 0, 2, -1, StaffType.Max);

        staff.RestoreManagerToAssistantManager();
        staff.RestoreManagerToAssistantManager();
        Assert.Single(StaffWorld.Mails(), Mail.MailType.InterimManagerReturns);
        Assert.Same(interim, StaffWorld.Holder(club, StaffType.Manager));

        staff.Fire(second, true, false, false);
        Assert.Same(interim, StaffWorld.Holder(club, StaffType.AssistantManager2));
        Assert.DoesNotContain(Mail.MailType.InterimManagerReturns, StaffWorld.Mails());
    }

    [Fact]
    public void An_interim_manager_who_takes_another_post_leaves_no_interim_behind()
    {
        var club = StaffWorld.AddClub(1, 60);
        var interim = StaffWorld.AddStaff(StaffType.AssistantManager1, club);
        StaffWorld.Start(club);
        var staff = club._staffController;
        staff.PromoteAssistantManagerToManager(StaffType.AssistantManager1);
        Assert.True(StaffDealings.IsInterimManager(interim));
        staff.ChangeStaffRole(interim, StaffType.HeadCoach);
        Assert.False(StaffDealings.IsInterimManager(StaffWorld.Holder(club, StaffType.Manager)!));
        staff.Hire(StaffWorld.AddStaff(StaffType.Manager), 2000, 0, 2, -1, StaffType.Max);
        Assert.False(StaffDealings.IsInterimManager(StaffWorld.Holder(club, StaffType.Manager)!));
    }

    [Fact]
    public void Nobody_applies_for_a_post_that_one_of_the_house_has_taken()
    {
        var club = StaffWorld.AddClub(1, 60);
        var coach = StaffWorld.AddStaff(StaffType.AssistantManager1, club);
        StaffWorld.AddStaff(StaffType.AssistantManager2, club);
        StaffWorld.Start(club);
        var staff = club._staffController;
        foreach (var post in (StaffType[])[StaffType.HeadCoach, StaffType.Manager])
            MailManager.AddMail(Mail.MailType.MultipleStaffJobApply, "x", 7, 0, Mail.Done, carries: new Post(post));
        staff.ChangeStaffRole(coach, StaffType.HeadCoach);
        Assert.Equal(StaffType.Manager, Post.Of(Assert.Single(MailManager.GetMail(false))));
        staff.PromoteAssistantManagerToManager(StaffType.AssistantManager2);
        Assert.Single(MailManager.GetMail(false)); // only for now
        staff.MakeAssistantManagerPromotionPermanent(StaffType.Manager, 2_000, 2);
        Assert.Empty(MailManager.GetMail(false));
    }

    /// <summary>Of two assistants one is enough; anybody else's caretaker is paid.</summary>
    [Theory, InlineData(StaffType.AssistantManager2, StaffType.AssistantManager1), InlineData(StaffType.HeadCoach, StaffType.HeadCoach)]
    public void Before_somebody_is_let_go_it_is_said_who_stands_in_and_what_the_club_saves(StaffType post, StaffType standsIn)
    {
        var club = StaffWorld.AddClub(1);
        foreach (var role in new[] { StaffType.Manager, StaffType.AssistantManager1, StaffType.AssistantManager2, StaffType.HeadCoach })
            StaffWorld.AddStaff(role, club);
        DataManager.CurrentUser!.userRole = PVXUser.UserRole.Chairman;
        StaffWorld.Start(club);
        var (parting, money) = (Parting.With(StaffWorld.Holder(club, post)!), club._financeController);
        var wages = money.GetTotalWageBill(includeLoanees: true);
        parting.Agree();
        Assert.Contains(Texts.Get("UI_StandsIn", StaffWorld.Holder(club, standsIn)!._name), parting.Effects);
        Assert.Equal(wages - parting.Saving, money.GetTotalWageBill(includeLoanees: true));
    }

    /// <summary>His club finds one for him at once.</summary>
    [Fact]
    public void Nobody_applies_to_a_coach_for_a_post_that_is_filled()
    {
        var club = StaffWorld.AddClub(1);
        var seller = StaffWorld.AddStaff(StaffType.CommercialManager, club);
        DataManager.CurrentUser!.userRole = PVXUser.UserRole.Coach;
        StaffWorld.Start(club);
        Parting.With(seller).Agree();
        Assert.True(StaffWorld.Holder(club, StaffType.CommercialManager) is { IsCaretaker: false } next && next != seller);
        DateManager.SetDate(DateManager.gameDate.AddDays(1));
        MailManager.AdvanceDate(1);
        Assert.DoesNotContain(Mail.MailType.MultipleStaffJobApply, StaffWorld.Mails());
    }

    [Fact]
    public void The_users_physio_makes_room_for_applicants()
    {
        var club = StaffWorld.AddClub(1);
        var physio = StaffWorld.AddStaff(StaffType.Physiotherapist, club);
        StaffWorld.Start(club);
        club._staffController.Fire(physio, true, false, false);

        Assert.DoesNotContain(physio, DataManager.Staffs);
        var applicants = DataManager.Staffs.FindAll(x => x._position == StaffType.Physiotherapist);
        Assert.Equal(6, applicants.Count);
        Assert.All(applicants, x => Assert.True(x.IsFreeAgent));
        Assert.Equal(6, applicants.Select(x => x._staffID).Distinct().Count());
        var mail = MailManager.GetMail(Mail.MailType.MultipleStaffJobApply)!;
        Assert.Equal((0, StaffType.Physiotherapist, string.Concat(applicants.Select(x => x._staffID + ","))),
            (mail._requiresAction, Post.Of(mail), mail._fixedString1));
        applicants[0].SetClub(club);
        Assert.Equal(applicants[1..], Letter.Of(mail).Applicants);
        applicants[0].SetClub(null);

        // The next vacancy finds the same people still waiting.
        club._staffController.GenerateApplicantsForSupportStaffRole(StaffType.Physiotherapist, true, 6);
        Assert.Equal(6, DataManager.Staffs.Count(x => x._position == StaffType.Physiotherapist));
        Assert.Single(StaffWorld.Mails(), Mail.MailType.MultipleStaffJobApply);
    }

    /// <summary>Nobody applies for the posts of the two scouts who are an extra, nor twice.</summary>
    [Fact]
    public void People_apply_for_the_posts_that_stand_empty()
    {
        var club = StaffWorld.AddClub(1);
        StaffWorld.AddStaff(StaffType.Physiotherapist, club);
        StaffWorld.Start(club);
        for (var day = 0; day < 2; day++) club._staffController.SeeToEmptyPosts();
        Assert.Equal([StaffType.HeadScout, StaffType.CommercialManager, StaffType.SportsScientist, StaffType.GKCoach],
            MailManager.GetMail(false).Select(x => Post.Of(x)).Order());
        Assert.DoesNotContain(MailManager.GetMail(false), x => x.WaitsForUser);
    }

    /// <summary>Who has looked at the applicants and wants none of them keeps the post open.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Where_nobody_opens_their_letter_the_club_chooses_among_the_applicants(bool isRead)
    {
        var club = StaffWorld.AddClub(1);
        StaffWorld.Start(club);
        DateManager.SetDate("9/1/2024");
        for (var day = 0; day < 7; day++)
        {
            club._staffController.SeeToEmptyPosts();
            foreach (var mail in MailManager.GetMail(false)) mail._read = isRead;
            MailManager.AdvanceDate(1);
        }
        Assert.Equal(!isRead, StaffWorld.Holder(club, StaffType.Physiotherapist) is not null);
    }

    /// <summary>Nobody clears his desk before the user has heard of it, in winter, in spring and at the last moment.</summary>
    [Theory, InlineData("2/15/2025"), InlineData("5/15/2025"), InlineData("6/7/2025")]
    public void All_who_could_go_stand_in_one_letter(string day)
    {
        var club = StaffWorld.AddClub(1);
        Staff[] people = [StaffWorld.AddStaff(StaffType.Physiotherapist, club), StaffWorld.AddStaff(StaffType.HeadScout, club),
            StaffWorld.AddStaff(StaffType.HeadCoach, club)];
        StaffWorld.Start(club);
        DateManager.SetDate(day);
        for (var i = 0; i < people.Length; i++) people[i].SetContract(new DateTime(2023, 7, 1), new DateTime(2025 + i / 2, 6, 30));
        club._staffController.RemindOfEndingContracts();
        var letter = MailManager.GetMail(Mail.MailType.StaffContractsExpiring)!;
        Assert.Equal([people[0]._name, people[1]._name], letter._fixedString1!.Split(", ").Order());
        Assert.Contains("9 June 2025", Letter.Of(letter).Text);
        Assert.Equal(letter._fixedString1.Split(", "), club.GetContractsEndingOn(new DateTime(2025, 6, 9)));
        Assert.Equal(Destination.StaffRoom, Letter.Of(letter).Answers[^1].LeadsTo);
    }

    /// <summary>When the season's last Friday is in May, the board says nothing of him.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void The_last_letter_about_contracts_leaves_the_manager_to_the_board(bool isSpokenOf)
    {
        var club = StaffWorld.AddClub(1);
        Staff[] people = [StaffWorld.AddStaff(StaffType.Physiotherapist, club), StaffWorld.AddStaff(StaffType.Manager, club)];
        StaffWorld.Start(club);
        DateManager.SetDate("6/7/2025");
        foreach (var person in people) person.SetContract(new DateTime(2023, 7, 1), new DateTime(2025, 6, 30));
        if (isSpokenOf) club._staffController.ManagerContractReminder(1);
        club._staffController.RemindOfEndingContracts();
        var names = MailManager.GetMail(Mail.MailType.StaffContractsExpiring)!._fixedString1!.Split(", ");
        Assert.Equal((true, !isSpokenOf), (names.Contains(people[0]._name), names.Contains(people[1]._name)));
    }

    [Fact]
    public void Nobody_judges_a_club_by_its_caretaker()
    {
        var club = StaffWorld.AddClub(1);
        StaffWorld.Start(club);
        var draw = (club.GetClubAttractiveness(), club.GetManagerAttractivenessRating());
        club.GetStaffMember(StaffType.Manager)!.SetRating(99, StaffType.Manager);
        Assert.Equal(draw, (club.GetClubAttractiveness(), club.GetManagerAttractivenessRating()));
    }

    [Fact]
    public void The_users_own_manager_waits_outside_while_he_manages()
    {
        var club = StaffWorld.AddClub(1);
        var manager = StaffWorld.AddStaff(StaffType.Manager, club);
        DataManager.CurrentUser!.userRole = PVXUser.UserRole.Manager;
        DataManager.CurrentUser._club = club._clubID;
        StaffWorld.Start(club);
        Assert.True(StaffWorld.Holder(club, StaffType.Manager)!.IsYourself);
        DataManager.CurrentUser.userRole = PVXUser.UserRole.Director;
        club._staffController.RestoreNonPlayerManager();
        Assert.Same(manager, StaffWorld.Holder(club, StaffType.Manager));
    }
}
