using Pitchvane.Tests.Career;
using Pitchvane.Tests.Messages;

namespace Pitchvane.Tests.Start;

/// <summary>From the title to the first club, by hand.</summary>
public sealed class StartTests : IDisposable
{
    private readonly StartedGame game = new();

    private HeadlessHost Host => game.Host;

    public void Dispose() => game.Dispose();

    [Theory, InlineData(null, PVXUser.UserRole.Manager), InlineData("Director of Football", PVXUser.UserRole.Director)]
    public void A_newcomer_gets_from_the_title_to_his_first_club(string? door, PVXUser.UserRole role)
    {
        game.Press("UI_NewGame");
        game.Press("UI_Cast1");
        Assert.Equal(2, DataManager.DataSet);
        Assert.Equal(SceneName.UserCreation, Scenes.ActiveName);
        game.Press("Continue");
        Assert.Equal("", DataManager.CurrentUser!._firstName);
        game.FillInPass(door);
        Assert.Equal("S.Whitlock", DataManager.CurrentUser!.GetFormalName());
        Assert.Equal(role, DataManager.CurrentUser.userRole);
        Assert.NotEqual(0, DataManager.CurrentUser._avatar);
        JobHunt.TakeJob(Host);
        Assert.NotNull(GameController.Instance!._myClub);
        Assert.False(Ui.IsLocked);
    }

    [Fact]
    public void Nobody_is_made_twice_when_his_maker_leaves_before_he_has_a_club()
    {
        game.Press("UI_NewGame");
        game.FillInPass();
        var face = DataManager.CurrentUser!._avatar;
        for (var i = 0; i < 2; i++)
        {
            Host.Press(Key.Escape);
            Host.Tick(2);
        }
        game.Press("UI_NewGame");
        game.Press("Continue");
        var user = DataManager.CurrentUser!;
        Assert.Equal(("S.Whitlock", face, PVXUser.UserRole.Director), (user.GetFormalName(), user._avatar, user.userRole));
        JobHunt.TakeJob(Host);
        Host.Tick(2);
        Assert.Null(Newcomer.Waiting);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_career_goes_on_from_the_title(bool isLastSaveDamaged)
    {
        game.Press("UI_NewGame");
        game.FillInPass();
        JobHunt.TakeJob(Host);
        var club = GameController.Instance!._myClub!._clubID;
        PanelManager.Get<Leave_Panel>()!.SaveAndGoToTitle();
        Host.Tick(2);
        Assert.Equal(SceneName.Startup, Scenes.ActiveName);
        if (isLastSaveDamaged) Files.DeleteFile($"{Files.DataFolder}/1/{DataManager.playersBinary}");
        game.Press("UI_Continue");
        Host.Tick(2);
        if (isLastSaveDamaged) game.Press("UI_GoOnFromThere");
        Host.Tick(2);
        Assert.Equal((SceneName.GameHub, club), (Scenes.ActiveName, GameController.Instance!._myClub!._clubID));
    }

    [Fact]
    public void Whoever_resigns_is_led_into_his_next_office()
    {
        game.Press("UI_NewGame");
        game.FillInPass();
        JobHunt.TakeJob(Host);
        Host.Tick(2);
        var (left, day) = (GameController.Instance!._myClub, DateManager.gameDate);
        CareerChoices.LeaveClub(fired: false);
        for (var i = 0; i < 100 && (i == 0 || GameController.Instance._advancing); i++) Host.Tick(0.5f);
        Assert.Equal((null, day.AddDays(1)), (GameController.Instance._myClub, DateManager.gameDate));
        Talks.HearOut(Host);
        JobHunt.TakeJob(Host);
        Host.Tick(2);
        Assert.Equal((SceneName.GameHub, false), (Scenes.ActiveName, Ui.IsLocked));
        Assert.NotEqual(left, GameController.Instance._myClub);
    }

    [Fact]
    public void Nobody_is_left_waiting_when_the_first_save_fails()
    {
        game.Press("UI_NewGame");
        game.FillInPass();
        Files.WriteText(Files.DataFolder + "/draft", "in the way");
        JobHunt.TakeJob(Host);
        Assert.Equal(SceneName.Loading, Scenes.ActiveName);
        Assert.NotNull(Ui.Root.Find<Label>(x => x.Value == "UI_NothingSaved"));
        game.Press("UI_GoOnUnsaved");
        Assert.Equal(SceneName.GameHub, Scenes.ActiveName);
        Assert.False(Leave_Panel.MayClose());
        Host.Tick(0.5f);
        game.Press("UI_SaveAndQuit");
        game.Press("UI_TryAgain");
        game.Press("UI_Stay");
    }

    /// <summary>At log-out nobody can be asked; the day in progress still comes to its end.</summary>
    [Fact]
    public void A_career_is_safe_when_the_machine_shuts_down()
    {
        game.Press("UI_NewGame");
        game.FillInPass();
        Window.MustClose();
        Assert.True(Window.IsClosing);
        DataManager.DoesLocalSaveExist(1, (_, _) => Assert.Fail("Whoever has no club yet takes nobody's place"), _ => { });

        JobHunt.TakeJob(Host);
        Host.Tick(2);
        MailManager.ClearMail();
        GameController.Instance!.Advance();
        Assert.True(GameController.Instance._advancing);
        Window.MustClose();
        for (var i = 0; i < 100 && GameController.Instance._advancing; i++) Host.Tick(0.1f);
        Host.Tick(0.1f);
        Assert.Equal((new DateTime(2023, 6, 8), DateManager.gameDate), (DateManager.gameDate, DataManager.LastSaved));
    }

    [Theory, InlineData(false, "still to be played"), InlineData(true, "it is lost")]
    public void Whoever_leaves_a_match_knows_what_it_costs(bool isLost, string cost)
    {
        game.Press("UI_NewGame");
        game.FillInPass();
        JobHunt.TakeJob(Host);
        Host.Tick(2);
        if (isLost) ForcedLoss.Threaten();
        Scenes.Define(SceneName.MatchDay, HubScene.Open);
        Scenes.Load(SceneName.MatchDay);
        Host.Tick();
        Assert.False(Window.MayClose!());
        Host.Tick(0.5f);
        var question = Ui.Root.Find<Label>(x => $"{x.Value}".Contains(cost));
        Assert.Contains(Locale.FullDate(new DateTime(2023, 6, 7)), $"{question?.Value}");
    }

    [Fact]
    public void A_career_that_could_not_be_kept_does_not_begin()
    {
        var folder = Files.DataFolder;
        Files.WriteText(folder + "/file", "");
        foreach (var (place, scene) in new[] { (folder + "/file", SceneName.Startup), (folder, SceneName.UserCreation) })
        {
            Files.UseFolder(place);
            game.Press("UI_NewGame");
            Assert.Equal(scene, Scenes.ActiveName);
        }
    }

    [Fact]
    public void A_career_is_only_replaced_after_a_question()
    {
        Files.WriteText(Files.DataFolder + "/1/UserBinary.pvx", "");
        Settings.SetString(DataManager.localSaveGameDatePref, "10/14/2023");
        Settings.SetString(DataManager.localSaveClubPref, "Harrowgate Vale");
        Scenes.Load(SceneName.Startup);
        Host.Tick(0.5f);
        game.Press("UI_NewGame");
        Assert.True(PanelManager.Get<StartNewGameWarning>()!.IsShown);
        game.Press("UI_KeepCareer");
        Assert.Equal(SceneName.Startup, Scenes.ActiveName);
        game.Press("UI_NewGame");
        game.Press("UI_ReplaceCareer");
        Assert.Equal(SceneName.UserCreation, Scenes.ActiveName);
    }
}
