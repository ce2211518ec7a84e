using static Pitchvane.Game.InterviewPanel;

namespace Pitchvane.Tests.Career;

/// <summary>Who looks for the user, what he is told, and what looking costs.</summary>
public sealed class JobMarketTests : IDisposable
{
    private readonly CareerWorld world = new("Holmesea", PVXUser.UserRole.Director);

    private static PVXUser User => DataManager.CurrentUser!;

    private Club? MyClub => world.Game._myClub;

    public void Dispose() => world.Dispose();

    [Fact]
    public void Vacancies_leave_week_by_week_and_new_ones_come()
    {
        JobManager.ClearJobs();
        JobManager.GenerateVacancies();
        Assert.Equal([56, 49, 42, 35, 28, 21, 14, 7, 0, -7, -14, -21], Expiries());
        Assert.DoesNotContain(MyClub, JobManager.GetJobs().Select(x => x!._club));
        JobManager.UpdateJobs();
        Assert.Equal([55, 48, 41, 34, 27, 20, 13, 6, 56, 49, 42, 35], Expiries());

        static IEnumerable<int> Expiries() => JobManager.GetJobs().Select(x => x!._expiry);
    }

    [Fact]
    public void In_winter_only_clubs_in_trouble_look_for_somebody()
    {
        DateManager.SetDate(new DateTime(2024, 1, 10));
        Assert.All(JobManager.GetJobs().OfType<Job>(), x => Assert.True(User.CanTakeJobAtThisStageOfSeason(x._club)));
    }

    /// <summary>And whoever has had no club yet hears of the easiest first.</summary>
    [Theory, InlineData(PVXUser.UserRole.Director), InlineData(PVXUser.UserRole.Manager)]
    public void A_newcomer_is_not_sent_to_lost_causes_alone(PVXUser.UserRole role)
    {
        for (var seed = 1; seed < 5; seed++)
        {
            using var start = new CareerWorld(role: role, seed: seed);
            Assert.True(User.IsNewcomer);
            var open = DataManager.Clubs.FindAll(x => User.CanApplyForJob(x) && User.CanTakeJobAtThisStageOfSeason(x))
                .ConvertAll(x => x.GetJobDifficulty()).Order().ToList();
            var found = JobSearch.Find(JobsScreen_Panel.CareerModeSelection.Standard).FindAll(User.CanApplyForJob)
                .ConvertAll(x => x.GetJobDifficulty());
            Assert.Equal(found.Order(), found);
            Assert.True(found.Count(x => x <= open[open.Count / 2]) >= 3, $"{string.Join(' ', found)} of {string.Join(' ', open)}");
        }
    }

    /// <summary>Five that are equal can't all be good for the best of their places: a newcomer would be promised too much.</summary>
    [Fact]
    public void Equal_squads_are_good_for_the_middle_of_their_places()
    {
        foreach (var league in CompetitionManager.Leagues)
        {
            var middle = (league.GetTeamCount() + 1) / 2.0;
            Assert.InRange(league.GetLeagueTable().Average(x => x.GetPlaceOfSquad()), middle - 0.5, middle);
        }
    }

    /// <summary>He is paid like anybody, his coins buy a club there, and no manager is sacked to make room.</summary>
    [Theory, InlineData(PVXUser.UserRole.Director), InlineData(PVXUser.UserRole.Manager), InlineData(PVXUser.UserRole.Coach)]
    public void A_newcomer_can_begin_in_every_country(PVXUser.UserRole role)
    {
        using var start = new CareerWorld(role: role);
        var managers = CountManagers();
        foreach (var country in CompetitionManager.Leagues.Select(x => x._country).Distinct().Where(x => x != Country.Other).ToList())
        {
            User._prefCountry = country;
            var adverts = JobSearch.Find(JobsScreen_Panel.CareerModeSelection.Standard);
            Assert.InRange(adverts.Count, 8, 11);
            Assert.All(adverts, x => Assert.Equal(country, x._countryID));
            Assert.InRange(adverts.Count(User.CanApplyForJob), 3, 11);
            if (role == PVXUser.UserRole.Coach) Assert.InRange(adverts.Count(x => x.GetManagerRoleAtClub() == role), 3, 11);
            Assert.Equal(adverts, JobSearch.Find(JobsScreen_Panel.CareerModeSelection.Standard));
            if (DataManager.Clubs.Exists(x => x._countryID == country && x.GetJobKindness() == JobKindness.Kind && User.IsHeardBy(x)
                && (role == PVXUser.UserRole.Director || x.GetManagerRoleAtClub() == role)))
                Assert.Equal(JobKindness.Kind, JobSearch.FindLead(JobSearch.Sort(adverts))!.GetJobKindness());
            var headlines = new AdvertHeadlines(adverts);
            Assert.Distinct(adverts.Select(x => headlines[x]));
            Assert.Contains(DataManager.Clubs, x => x._countryID == country && x.GetTakoverCost() <= UserCreation.StartingCoins);
        }
        Assert.Equal(managers, CountManagers());
    }

    /// <summary>Who comes back from a club's page, or from his bed, finds the place that he wanted.</summary>
    [Theory, InlineData(PVXUser.UserRole.Director), InlineData(PVXUser.UserRole.Manager)]
    public void On_one_date_the_same_clubs_look_for_somebody(PVXUser.UserRole role)
    {
        using var career = new CareerWorld("Holmesea", role);
        career.Game.SetClub(null, -1, false, false, role);
        DateManager.SetDate(new DateTime(2023, 11, 20));
        var before = Look();
        Assert.NotEmpty(before);
        Assert.Equal(before, Look());
        DataManager.SaveGame();
        career.Reload();
        Assert.Equal(before, Look());

        static List<string> Look() => [.. JobSearch.Find(JobsScreen_Panel.CareerModeSelection.Standard).Select(x => x._clubName).Order()];
    }

    /// <summary>Not even when hardly any club would have him.</summary>
    [Fact]
    public void No_club_has_two_vacancies()
    {
        User._prefCountry = Country.Portugal;
        DateManager.SetDate(new DateTime(2024, 1, 10));
        for (var day = 0; day < 60; day++)
        {
            JobManager.UpdateJobs();
            var clubs = JobManager.GetJobs().OfType<Job>().Select(x => x._club).ToList();
            Assert.Distinct(clubs);
            Assert.DoesNotContain(MyClub, clubs);
        }
    }

    [Theory]
    [InlineData(InterviewType.Standard, PVXUser.UserRole.Director)]
    [InlineData(InterviewType.Standard, PVXUser.UserRole.Manager)]
    [InlineData(InterviewType.EmailJob4, PVXUser.UserRole.Director)]
    [InlineData(InterviewType.AnyClub, PVXUser.UserRole.Director)]
    public void A_chairman_names_all_his_terms_at_once(InterviewType type, PVXUser.UserRole role)
    {
        User.userRole = role;
        var club = DataManager.Clubs.Find(x => x != MyClub && x._currentLeague is not null)!;
        var interview = new JobInterview(club, type, 0);
        Assert.True(interview.IsOffer);
        Assert.NotEmpty(interview.GetLine());
        interview.Accept();
        Assert.Equal((club, interview.Term), (MyClub, User.contractExpiry - DateManager.GetEndOfSeasonDate().Year + 1));
        Assert.InRange(interview.Term, 1, 4);
    }

    [Fact]
    public void Whoever_has_heard_how_the_game_works_has_nothing_left_to_skip()
    {
        var introduction = new JobInterview(null, InterviewType.GameIntroduction, -1);
        while (introduction.State != InterviewState.GameIntro9)
        {
            Assert.NotNull(introduction.DeclineCaption);
            introduction.Accept();
        }
        Assert.Null(introduction.DeclineCaption);
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Coach, 1, null), InlineData(PVXUser.UserRole.Coach, 5, "InterviewAsManager")]
    [InlineData(PVXUser.UserRole.Manager, 1, "InterviewAsCoach"), InlineData(PVXUser.UserRole.Manager, 5, null)]
    [InlineData(PVXUser.UserRole.Director, 1, null), InlineData(PVXUser.UserRole.Chairman, 5, null)]
    public void Whoever_is_hired_for_another_job_than_he_wants_hears_it_before_he_signs(PVXUser.UserRole wanted, sbyte tier, string? word)
    {
        User.userRole = wanted;
        var club = DataManager.Clubs.Find(x => x._tier == tier && x._boardStyle + x._boardType >= 4)!;
        foreach (var type in new[] { InterviewType.Standard, InterviewType.AnyClub })
        {
            var line = new JobInterview(club, type, 1).GetLine();
            Assert.Equal(word, new[] { "InterviewAsManager", "InterviewAsCoach" }.FirstOrDefault(x => line.Contains(Texts.Get(x))));
        }
    }

    [Fact]
    public void Who_cannot_pay_for_a_club_does_not_get_it()
    {
        var (own, club) = (MyClub, DataManager.Clubs.MaxBy(x => x.GetTakoverCost())!);
        User.OverrideCoinBalance(club.GetTakoverCost() - 1);
        Assert.False(new JobInterview(club, InterviewType.PurchaseClub, -1).Accept());
        Assert.Equal((own, club.GetTakoverCost() - 1), (MyClub, User._coins));
    }

    /// <summary>Boards part with managers who are far below their aim, but not with all at once.</summary>
    [Fact]
    public void For_a_manager_without_a_club_some_places_are_made()
    {
        User.userRole = PVXUser.UserRole.Manager;
        CareerChoices.LeaveClub(fired: false);
        (User.managerialRating, User.managerReputation) = (60, 60);
        DateManager.SetDate(new DateTime(2026, 11, 1));
        foreach (var league in CompetitionManager.Leagues)
            foreach (var club in league.GetLeagueTable())
                (club._leagueRank, club._expectedRank) = ((sbyte)(club._clubID % 2 == 0 ? league.GetTeamCount() : 1), 1);
        var before = CountManagers();
        var found = ManagerVacancies.Find();
        Assert.NotEmpty(found);
        Assert.InRange(before - CountManagers(), 1, 10);
        var caretaken = found.Where(x => x.GetStaffMember(StaffType.Manager) is { IsCaretaker: true });
        Assert.All(caretaken.GroupBy(x => x._currentLeague), x => Assert.InRange(x.Count(), 1, 2));
        var left = CountManagers();
        for (var i = 0; i < 5; i++) ManagerVacancies.Find(); // who looks again finds the same places
        Assert.Equal(left, CountManagers());
    }

    private static int CountManagers() => DataManager.Clubs.Count(x => x.GetStaffMember(StaffType.Manager) is { IsCaretaker: false });

    [Fact]
    public void Looking_at_a_club_costs_it_nothing()
    {
        CareerChoices.LeaveClub(fired: false);
        var money = DataManager.Clubs.Find(x => x._currentLeague is not null)!._financeController;
        money.CalculateBudgets(false, false);
        money._supplementaryMoney = 20_000_000;
        money._transferBudget = 7_654_321; // sales have changed it since the summer
        using (MoneyUnderUser.Simulate(money._parentClub, isAnyClub: true)) { }
        Assert.Equal((20_000_000f, 7_654_321), (money._supplementaryMoney, money._transferBudget));
    }

    /// <summary>The people who come with him are drawn by lot, so that their wages can only be guessed.</summary>
    [Theory, InlineData(PVXUser.UserRole.Director), InlineData(PVXUser.UserRole.Manager)]
    public void A_vacancy_names_the_wages_that_whoever_takes_it_will_find(PVXUser.UserRole role)
    {
        CareerChoices.LeaveClub(fired: false);
        User.userRole = role;
        var club = DataManager.Clubs.Find(x => x._tier == 4 && x._countryID == Country.England)!;
        club.GetStaffMember(StaffType.Manager)!._wage *= 3; // a manager's successor needn't earn as much
        var (money, salary) = (club._financeController, club._financeController._directorSalary);
        int told;
        using (MoneyUnderUser.Simulate(club, isAnyClub: false)) told = money.GetTotalWageBill(true);
        Assert.Equal(salary, money._directorSalary);
        world.Game.SetClub(club, 2, customClub: false, anyClubMode: false, role);
        var found = money.GetTotalWageBill(true);
        Assert.Equal(found, told, tolerance: 0.03f * found);
    }

    /// <summary>It gives him less to spend, and pays too high wages out of that.</summary>
    [Theory, InlineData(false, PVXUser.UserRole.Director)]
    [InlineData(true, PVXUser.UserRole.Director), InlineData(false, PVXUser.UserRole.Chairman)]
    public void A_club_that_has_not_asked_for_him_names_the_money_that_he_will_find(bool isEmployed, PVXUser.UserRole lastRole)
    {
        if (!isEmployed) CareerChoices.LeaveClub(fired: false);
        User.userRole = lastRole;
        DateManager.SetDate(new DateTime(2024, 1, 20)); // nobody sells one of the best clubs now, but it needs a director
        var club = TestWorld.Find("Fuentehonda CF");
        club._leagueRank = 1;
        int told;
        using (MoneyUnderUser.Simulate(club, isAnyClub: true)) told = new Purse(club)[Pocket.Fees];
        world.Game.SetClub(club, 2, customClub: false, anyClubMode: true, PVXUser.UserRole.Director);
        Assert.Equal(new Purse(club)[Pocket.Fees], told);
    }

    [Fact]
    public void A_club_for_sale_names_the_budget_that_its_new_owner_will_find()
    {
        CareerChoices.LeaveClub(fired: false);
        User.userRole = PVXUser.UserRole.Chairman;
        Assert.DoesNotContain(DataManager.Clubs, x => x._currentLeague is null && User.WouldBuy(x)); // he would lose it at once
        var money = DataManager.Clubs.Find(x => User.WouldBuy(x) && !User.CanApplyForJob(x))!._financeController;
        var budget = money._wageBudget;
        using (MoneyUnderUser.Simulate(money._parentClub, isAnyClub: true)) Assert.Equal(budget, money._wageBudget);
    }

    /// <summary>On its page he has read what its owner spends.</summary>
    [Theory, InlineData(InterviewType.Standard), InlineData(InterviewType.AnyClub)]
    public void Whoever_could_buy_a_club_hears_what_its_director_has_for_fees(InterviewType type)
    {
        CareerChoices.LeaveClub(fired: false);
        User.userRole = PVXUser.UserRole.Chairman;
        var club = DataManager.Clubs.Find(x => User.WouldBuy(x) && User.CanApplyForJob(x) == (type == InterviewType.Standard))!;
        var interview = new JobInterview(club, type, 2);
        var line = interview.GetLine();
        interview.Accept();
        var left = new Purse(club)[Pocket.Fees];
        Assert.Contains(left > 0 ? Texts.Get("PurseFees", Utils.GetFormattedCurrency(left)) : Texts.Get("PurseNoFees"), line);
    }

    [Theory]
    [InlineData(24, 12, 20, 0), InlineData(24, 12, 60, 1), InlineData(12, 12, 20, 1), InlineData(5, 10, 20, 2), InlineData(2, 12, 90, 3)]
    public void Disappointed_clubs_ask_for_whoever_does_well(int place, int expected, int trust, int offers)
    {
        DateManager.SetDate(DateManager.gameDate.AddDays(120));
        (User.currentAgent, MyClub!._leagueInfo.played) = (1, 20);
        (MyClub._leagueRank, MyClub._expectedRank, User.userMoraleData.boardConfidenceInYou) = ((sbyte)place, (sbyte)expected, trust);
        foreach (var league in CompetitionManager.Leagues)
            foreach (var (i, club) in league.GetLeagueTable().Index())
                if (club != MyClub) (club._leagueRank, club._expectedRank) = ((sbyte)(i + 1), 8);
        MailManager.ClearMail(includingPending: true);
        world.Game.CheckForAgentJobOffers();
        DateManager.SetDate(DateManager.gameDate.AddDays(1));
        MailManager.AdvanceDate(1);
        var clubs = MailManager.GetMail(false).Where(x => x._mailType == Mail.MailType.AgentJobOffer)
            .Select(x => DataManager.GetClub(x._clubID)!).ToList();
        Assert.Equal(offers, clubs.Count);
        Assert.All(clubs, x => Assert.True(x._leagueRank > 8));
    }

    /// <summary>Not even when he has asked for smaller clubs.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void No_agent_finds_a_club_several_divisions_down(bool areBetter)
    {
        var club = DataManager.Clubs.Find(x => x is { _countryID: Country.England, _tier: 2 })!;
        world.Game.SetClub(club, 3, customClub: false, anyClubMode: false, PVXUser.UserRole.Director);
        User.reputation = 95;
        var found = JobSearch.FindForAgent(new(areBetter, AreAtHome: false));
        Assert.NotEmpty(found);
        Assert.All(found, x => Assert.InRange(x.GetTier(true), 1, 3));
    }

    /// <summary>One press of "next day" must not carry him past every vacancy, and nobody loses his place for the question.</summary>
    [Fact]
    public void Out_of_work_the_days_stop_for_new_vacancies_and_every_month()
    {
        User.userRole = PVXUser.UserRole.Manager;
        CareerChoices.LeaveClub(fired: true);
        DateManager.SetDate(new DateTime(2023, 10, 3));
        var club = DataManager.Clubs.Find(x => x != MyClub && User.CanApplyForJob(x) && !User.HasManangedClubInTheLastYear(x)
            && x.GetStaffMember(StaffType.Manager) is { IsCaretaker: false })!;
        Assert.False(Stops(8));
        Assert.False(Stops(15));
        club._staffController.Fire(club.GetStaffMember(StaffType.Manager)!, severance: false, retiring: false, firedByBoard: true);
        Assert.True(Stops(22));
        Assert.False(Stops(29));
        DateManager.SetDate(new DateTime(2023, 10, 31));
        LongWork.Finish(world.Game.PlayDay());
        Assert.True(world.Game._haltAdvancement);

        bool Stops(int day)
        {
            DateManager.SetDate(new DateTime(2023, 10, day));
            (world.Game._advancing, world.Game._haltAdvancement) = (true, false);
            world.Game.WatchVacancies();
            return world.Game._haltAdvancement;
        }
    }

    [Theory, InlineData(false, false, 0), InlineData(true, false, 2), InlineData(true, true, 4)]
    public void A_good_season_is_talked_about(bool targetsReached, bool financesAcceptable, int most)
    {
        DateManager.SetDate(DateManager.gameDate.AddDays(200));
        MailManager.ClearMail();
        world.Game.CheckForEndOfSeasonJobOffers(targetsReached, financesAcceptable);
        var offers = MailManager.GetMail(false).Count(x => x._mailType is >= Mail.MailType.JobEmail1 and <= Mail.MailType.JobEmail5);
        Assert.InRange(offers, Math.Min(most, 1), most);
    }
}
