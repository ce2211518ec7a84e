using System.Runtime.CompilerServices;
using Pitchvane.Tests.Career;
using Pitchvane.Tests.Messages;

namespace Pitchvane.Tests.Days;

/// <summary>Days pass from the hub: they stop for whoever needs the user, and he has the keys back.</summary>
public sealed class HubTests : IDisposable
{
    private readonly HubWorld world = new();
    private readonly HeadlessHost host;

    public HubTests() => host = world.Host;

    public void Dispose() => world.Dispose();

    [Fact]
    public void Days_pass_until_the_match_and_go_on_after_it()
    {
        var start = DateManager.gameDate;
        var matches = 0;
        HashSet<float> places = [];
        for (var presses = 0; presses < 60 && matches < 2; presses++)
        {
            AnswerAll();
            var isMatch = FixtureManager.PlaysToday(world.Game._myClub);
            host.Press(Key.Home);
            places.Add(Ui.Root.Find<Button>(x => x.Caption == (isMatch ? "UI_ToTheMatch" : "UI_NextDay"))!.InWindow.Y);
            Press(isMatch ? "UI_ToTheMatch" : "UI_NextDay");
            for (var i = 0; i < 400 && (Ui.IsLocked || world.Game._advancing); i++) host.Tick(0.5f);
            host.Tick(0.5f);
            Assert.False(Ui.IsLocked);
            if (!isMatch) continue;
            matches++;
            for (var i = 0; i < 4; i++) host.Tick(0.5f);
            Assert.IsType<TeamSelection_Panel>(PanelManager.Foremost);
            world.Game.PlayMyMatch();
            LoadingScene.Open(SceneID.PostMatch);
            for (var i = 0; i < 4; i++) host.Tick(0.5f);
            Assert.Equal(DateManager.gameDate, DataManager.LastSaved);
            LoadingScene.Open(SceneID.Hub);
            for (var i = 0; i < 4; i++) host.Tick(0.5f);
        }
        Assert.Equal(2, matches);
        Assert.Single(places); // the next press finds the button where the last one did
        Assert.True(DateManager.gameDate > start.AddDays(7));
    }

    [Fact]
    public void Points_are_counted_before_the_talk_that_costs_them_is_over()
    {
        var user = DataManager.CurrentUser!;
        user.AddDP(9_876 - user._directorsPoints, storeBackup: false);
        Assert.NotNull(Ui.Root.Find<Text>(x => x.Value == "9,876"));
    }

    [Fact]
    public void The_manager_of_the_month_reads_his_own_name()
    {
        var user = DataManager.CurrentUser!;
        user.AddMonthlyAward(world.Club._currentLeague!._compID!, world.Club.GetStaffMember(StaffType.Manager)!._staffID, []);
        PanelManager.Show<MonthlyAwardsPanel>();
        host.Tick(1);
        Assert.NotNull(Ui.Root.Find<Text>(x => x.IsShown && x.Value == user.GetFormalName()));
    }

    [Theory]
    [InlineData("UI_GoHome", false)]
    [InlineData("UI_Next", true)]
    public void The_ceremony_goes_on_abroad_only_for_whoever_likes(string press, bool goesOn)
    {
        AnswerAll();
        SeasonAwards.Announce();
        PanelManager.Get<SeasonAwardsPanel>()!.ShowNext();
        for (var pages = 0; pages < 20 && Find("UI_GoHome") is null; pages++) Press("UI_Next");
        Press(press);
        Assert.Equal(goesOn, PanelManager.Foremost is SeasonAwardsPanel);
        Assert.Equal(goesOn, SeasonAwards.ArePending); // whoever closes the game now is invited again

        void Press(Phrase caption)
        {
            host.Tick(5); // until it is said
            host.Click(Find(caption)!);
            host.Tick(1);
        }

        static Button? Find(Phrase caption) =>
            PanelManager.Foremost!.GetParentGroup()!.View.Find<Button>(x => x.Caption == caption && x.IsShown);
    }

    /// <summary>It is made anew after every match, hundreds of times in a career.</summary>
    [Fact]
    public void Nothing_keeps_a_hub_that_was_left()
    {
        var left = LookAround();
        Scenes.Load(SceneName.GameHub);
        host.Tick(1);
        GC.Collect();
        Assert.False(left.IsAlive);
    }

    /// <summary>Nobody has to close the game at night.</summary>
    [Fact]
    public void Whoever_comes_home_after_midnight_has_come_on_another_day()
    {
        var user = DataManager.CurrentUser!;
        user.ConsecutiveDaysPlayed = 5;
        Settings.SetString("LastLogOn", Clock.LocalNow.AddDays(-1).ToString(DataManager.DateCulture));
        Scenes.Load(SceneName.GameHub);
        host.Tick(1);
        Assert.Equal(6, user.ConsecutiveDaysPlayed);
        Assert.True(user.DailyBonusStarted);
    }

    [Fact]
    public void Home_names_the_sessions_of_a_day()
    {
        AnswerAll();
        var today = DataManager.CurrentUser!.diary.GetDaysEvent(DateManager.gameDate)!;
        today.SetEvent(DiaryEvent.training, (int)TrainingIntensity.medium);
        (today.todaysSessions[0], today.todaysSessions[2]) = (DiarySession.lowIntensity, DiarySession.anaylsis);
        PanelManager.Show<MyProfilePanel>();
        host.Tick(0.5f);
        PanelManager.Show<HomeScreen_Panel>();
        host.Tick(0.5f);
        var names = DiaryManager.GetDiarySessionDetails(DiarySession.lowIntensity) + " · "
            + DiaryManager.GetDiarySessionDetails(DiarySession.anaylsis);
        Assert.NotNull(Ui.Root.Find<Tile>(x => x.IsShown && x.Tip == names));
    }

    [Fact]
    public void Neither_Escape_pressed_once_too_often_nor_Space_after_it_leads_out()
    {
        AnswerAll();
        PanelManager.Show<MyProfilePanel>();
        host.Tick(0.5f);
        for (var i = 0; i < 3; i++)
        {
            host.Press(Key.Escape);
            host.Tick(0.2f);
        }
        Assert.IsType<HomeScreen_Panel>(PanelManager.Foremost);
        host.Tick(1);
        host.Press(Key.Escape);
        Assert.IsType<Leave_Panel>(PanelManager.Foremost);
        host.Tick(0.5f);
        host.Press(Key.Space);
        Assert.False(PanelManager.Get<Leave_Panel>()!.IsShown);
    }

    [Fact]
    public void One_press_lets_the_days_pass_and_the_next_stops_them()
    {
        AnswerAll();
        host.Press(Key.Space);
        Assert.Equal((true, false), (world.Game._advancing, world.Game._haltAdvancement));
        host.Press(Key.Space);
        Assert.True(world.Game._haltAdvancement);
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Director)]
    [InlineData(PVXUser.UserRole.Manager)]
    public void Everybody_has_a_result_with_one_press(PVXUser.UserRole role)
    {
        DataManager.CurrentUser!.userRole = role;
        var match = FixtureManager.GetNextFixtureForClub(world.Club)!;
        DateManager.SetDate(match._matchDate.Date);
        AnswerAll();
        Press("Skip");
        for (var i = 0; i < 400 && PanelManager.Foremost is not EndMatchPanel; i++) host.Tick(0.5f);
        Assert.IsType<EndMatchPanel>(PanelManager.Foremost);
        Assert.True(match._played);
    }

    [Fact]
    public void A_new_season_is_prepared_and_the_game_goes_on()
    {
        DateManager.SetDate(new DateTime(2024, 6, 7));
        AnswerAll();
        var (panel, hasCome) = (PanelManager.Get<ProcessingPanel>()!, false);
        panel.BringInStarted += () => hasCome = true;
        Press("UI_NextDay");
        for (var i = 0; i < 400 && !hasCome; i++) host.Tick(0.1f);
        Assert.True(hasCome);
        for (var i = 0; i < 4_000 && (panel.IsShown || world.Game._advancing); i++) host.Tick(0.1f);
        Assert.Equal((new DateTime(2024, 6, 8), false), (DateManager.gameDate, panel.IsShown));
        host.Tick(1); // somebody has news already
        Assert.False(Ui.IsLocked);
        Assert.NotEmpty(FixtureManager.AllFixtures);
        AnswerAll();
        Press("UI_NextDay");
    }

    /// <summary>The half-finished world is left behind; the same day of the last save draws the season up once more.</summary>
    [Fact]
    public void A_season_that_cannot_be_drawn_up_does_not_begin()
    {
        var day = new DateTime(2024, 6, 7);
        Settings.SetInt("Orientation", 0); // the title asks for it otherwise
        DateManager.SetDate(day);
        AnswerAll();
        DataManager.SaveGame();
        CompetitionManager.Cups[0]._rounds[0]._targetDates = [];
        Press("UI_NextDay");
        for (var i = 0; i < 4_000 && (PanelManager.Foremost is not SeasonFailed || world.Game._advancing); i++) host.Tick(0.1f);
        host.Tick(1);
        Assert.Equal((day, false), (DateManager.gameDate, DataManager.TrySave(out _)));
        Press("UI_GoToTitle");
        host.Tick(1);
        host.Click(Ui.Root.Find<Button>(x => x.Caption == "UI_Continue" && x.IsShown)!);
        for (var i = 0; i < 40 && Scenes.ActiveName != SceneName.GameHub; i++) host.Tick(0.5f);
        Assert.Equal((day, world.Club._clubID), (DateManager.gameDate, GameController.Instance!._myClub!._clubID));
        Assert.All(CompetitionManager.Leagues, x => Assert.NotEmpty(FixtureManager.GetAllFixturesForCompetition(x._compID)));
    }

    [Fact]
    public void Who_resigns_finds_another_club()
    {
        AnswerAll();
        var left = world.Game._myClub!;
        PanelManager.Show<MyProfilePanel>();
        host.Tick(0.5f);
        Press("UI_Resign");
        host.Press(Key.Space); // the board need not finish the sentence
        host.Click(PanelManager.Get<TickerTapePopUp>()!.GetParentGroup()!.View.Find<Button>(x => x.Caption == "BtnYes" && x.IsShown)!);
        for (var i = 0; i < 40 && (i < 4 || world.Game._advancing); i++) host.Tick(0.5f);
        Assert.Null(world.Game._myClub);
        Assert.False(Ui.IsLocked);

        Talks.HearOut(host);
        JobHunt.TakeJob(host);
        Assert.NotNull(world.Game._myClub);
        Assert.NotSame(left, world.Game._myClub);
    }

    /// <summary>An answer may bring the next mail, a mail the next talk, and somebody may have something to show in another room.</summary>
    private void AnswerAll()
    {
        do
        {
            Talks.HearOut(host);
            PanelManager.Show<HomeScreen_Panel>();
            foreach (var mail in MailManager.GetMail(false)) mail._requiresAction = Mail.Done;
            MailManager.ReadMail();
            host.Tick(0.5f);
        }
        while (PanelManager.Instance!.IsPopUpActive || MailManager.IsMailWaiting());
    }

    private void Press(string caption)
    {
        var button = Ui.Root.Find<Button>(x => x.Caption == caption && x.IsShown);
        Assert.NotNull(button);
        host.Click(button);
        host.Tick(0.5f);
    }

    /// <summary>Through all rooms twice, so that the changes since the first time can be seen.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference LookAround()
    {
        var home = PanelManager.Get<HomeScreen_Panel>()!;
        for (var round = 0; round < 2; round++)
        {
            DataManager.CurrentUser!.AddCoins(100, PVXUser.CoinsEarnedMethod.Ads, storeBackup: false);
            foreach (var room in home.GetParentGroup()!.Panels)
            {
                room.BringIn();
                host.Tick(0.2f);
            }
        }
        PanelManager.Show<ClubOverviewPanel>();
        return new(home);
    }
}
