using Pitchvane.Tests.Messages;

namespace Pitchvane.Tests.Days;

/// <summary>What stands around the game: coins, boards, pictures, and what its makers ask.</summary>
public sealed class ExtrasTests : IDisposable
{
    private readonly HubWorld world = new();
    private readonly HeadlessHost host;
    private readonly (IAdverts Adverts, ILeaderboards Boards) before = (Platform.Adverts, Platform.Leaderboards);

    public ExtrasTests()
    {
        host = world.Host;
        Talks.HearOut(host);
        PanelManager.Show<HomeScreen_Panel>();
    }

    private static PVXUser User => DataManager.CurrentUser!;

    public void Dispose()
    {
        (Platform.Adverts, Platform.Leaderboards) = before;
        Platform.Backend.LogOut();
        RateAppManager.RatingPage = "";
        world.Dispose();
    }

    [Theory]
    [InlineData("reward", 300), InlineData("close", 0), InlineData("fail", 0)]
    public void An_advert_pays_when_it_was_watched_and_always_gives_the_screen_back(string end, int paid)
    {
        var adverts = new Television();
        Platform.Adverts = adverts;
        Show<EarnCoins_Panel>();
        var coins = User._coins;
        Press("300");
        Assert.True(Ui.IsLocked);
        Assert.Equal((1, 0), (adverts.Loads, adverts.Shows));
        host.Tick(3.5f);
        Assert.False(Ui.IsLocked);
        adverts.Arrive();
        Assert.True(Ui.IsLocked);
        Assert.Equal(1, adverts.Shows);
        adverts.End(end);
        Assert.False(Ui.IsLocked);
        Assert.Equal(coins + paid, User._coins);
    }

    [Theory]
    [InlineData(149_999, 7_200, true), InlineData(150_000, 0, false), InlineData(0, 7_500, false)]
    public void The_rich_and_the_tired_see_no_adverts(int coins, int earned, bool isOffered)
    {
        Platform.Adverts = new Television();
        (User._coins, User.coinsEarnedTodayViaAds) = (coins, earned);
        Assert.Equal(isOffered, SocialManager.CanShowAds());
    }

    [Fact]
    public void A_late_answer_does_not_fill_another_board()
    {
        Platform.Backend.LogIn("me", () => { }, (_, _) => { });
        var boards = new SlowBoards();
        Platform.Leaderboards = boards;
        var panel = Show<LeaderboardPanel>();
        panel.OnShowPrevious();
        panel.OnShowPrevious();
        Assert.Equal(["XP", "Win Ratio", "Points Per Game Career"], boards.Asked.Select(x => x.Board));
        boards.Asked[0].Answer([new("a", 0, "0000001234First", 999)]);
        Assert.Null(Find("999"));
        boards.Asked[2].Answer([new("a", 0, "0000001234First", 18_500)]);
        Assert.NotNull(Find("1.85"));
        Assert.NotNull(Find("First"));
        boards.Own!([new(Platform.Backend.AccountId, 119, "Me", 9_000)]);
        Assert.NotNull(Find("120"));
        panel.OnShowNext();
        Assert.Null(Find("120"));
    }

    [Fact]
    public void The_best_figure_of_this_machine_stays_on_its_board()
    {
        Platform.Backend.LogIn("me", () => { }, (_, _) => { });
        foreach (var xp in (int[])[500, 900, 700]) AchievementManager.PostXPToLeaderboard(xp);
        List<LeaderboardEntry> top = [];
        AchievementManager.GetLeaderboardTop("XP", x => top = x);
        Assert.Equal((900, 0, Platform.Backend.AccountId), (top.Single().Value, top[0].Position, top[0].AccountId));
    }

    [Fact]
    public void A_picture_of_the_window_lies_with_the_players_pictures()
    {
        SocialManager.ShareScreenshot();
        var file = Assert.Single(Files.FilesIn(Files.PictureFolder));
        using var window = host.Picture();
        var read = Picture.FromBytes(Files.ReadBytes(file))!;
        using var picture = Picture.Paint(read.Width, read.Height, x => x.Draw(read));
        Assert.Equal((window.Width, window.Height, window.PixelAt(400, 30)), (picture.Width, picture.Height, picture.PixelAt(400, 30)));
    }

    [Fact]
    public void Only_who_knows_the_game_is_asked_once_how_he_likes_it()
    {
        RateAppManager.RateOurApp();
        Assert.False(RateAppManager.IsRatingPending); // nowhere to rate it
        RateAppManager.RatingPage = "https://example.org";
        RateAppManager.RateOurApp();
        Assert.False(RateAppManager.IsRatingPending); // he has hardly played
        User._currentClubRecords!._played = 40;
        RateAppManager.RateOurApp();
        TickerTapeList.ShowNextMessage();
        host.Tick(0.5f);
        Press("UI_NotReally");
        Assert.False(PanelManager.Get<RateAppPopUp>()!.IsShown);
        RateAppManager.RateOurApp();
        Assert.False(RateAppManager.IsRatingPending);
    }

    [Fact]
    public void The_code_of_the_day_empties_the_inbox_after_a_question()
    {
        MailManager.AddMail(Mail.MailType.AcademyRecommends, "Ann", 0, 1, Mail.WantsAttention);
        var code = DebugPanel.GetCurrentCode(DebugPanel.CodeType.clearEmails);
        Assert.Equal(DebugPanel.CodeType.invlidCode, DebugPanel.AuthenticateCode(code + 1));
        Show<DebugPanel>();
        var field = Ui.Root.Find<TextField>(x => x.IsShown)!;
        field.Value = $"{code}";
        Press("ButtonOkay");
        Assert.NotEmpty(MailManager.GetMail(false));
        Press("UI_EmptyInbox");
        Assert.Empty(MailManager.GetMail(false));
    }

    private static Text? Find(string words) => Ui.Root.Find<Text>(x => x.IsShown && x.Value == words);

    private T Show<T>() where T : BasePanel
    {
        PanelManager.Show<T>();
        host.Tick(0.5f);
        return PanelManager.Get<T>()!;
    }

    private void Press(string caption)
    {
        var button = Ui.Root.Find<Button>(x => (x.Caption == caption || $"{x.Caption}" == caption) && x.IsShown);
        Assert.NotNull(button);
        host.Click(button);
        host.Tick(0.5f);
    }

    private sealed class Television : IAdverts
    {
        public event Action? Opened, Closed, Available, Rewarded;

        public event Action<string>? ShowFailed;

        public int Loads { get; private set; }

        public int Shows { get; private set; }

        public bool IsAvailable => true;

        public bool IsLoaded { get; private set; }

        public void Load() => Loads++;

        public void Show()
        {
            Shows++;
            Opened?.Invoke();
        }

        public void Arrive()
        {
            IsLoaded = true;
            Available?.Invoke();
        }

        public void End(string how)
        {
            if (how == "reward") Rewarded?.Invoke();
            else if (how == "close") Closed?.Invoke();
            else ShowFailed?.Invoke("no signal");
        }
    }

    private sealed class SlowBoards : ILeaderboards
    {
        public List<(string Board, Action<List<LeaderboardEntry>> Answer)> Asked { get; } = [];

        public Action<List<LeaderboardEntry>>? Own { get; private set; }

        public void PostScore(string leaderboard, int score, Action ok, ServiceFailure fail) => ok();

        public void ReadLeaderboard(string leaderboard, int most, Action<List<LeaderboardEntry>> ok, ServiceFailure fail) =>
            Asked.Add((leaderboard, ok));

        public void ReadOwnPlace(string leaderboard, Action<List<LeaderboardEntry>> ok, ServiceFailure fail) => Own = ok;
    }
}
