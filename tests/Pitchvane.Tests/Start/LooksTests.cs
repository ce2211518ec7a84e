namespace Pitchvane.Tests.Start;

/// <summary>At the barber's.</summary>
public sealed class LooksTests : IDisposable
{
    private static readonly int code =
        new Appearance { Gender = 1, Face = 12, HairStyle = 50, FacialHair = 3, Accessory = 7, Eyes = 5 }.Pack();

    private readonly PVXUser? before = DataManager.CurrentUser;
    private readonly OwnFolder folder = new();
    private readonly HeadlessHost host;
    private readonly NewGame_Panel form = new();
    private readonly AvatarCreationPanel_3D editor = new();
    private readonly List<string> told = [];

    public LooksTests()
    {
        Stage.Reset();
        Ui.Reset();
        host = new HeadlessHost();
        DataManager.CurrentUser = new PVXUser();
        PanelManager.Open(form, new PanelGroup { form, editor });
        AvatarCreationPanel_3D.OnPlayerAvatarChanged += TellOfPlayer;
        AvatarCreationPanel_3D.OnStaffAvatarChanged += TellOfStaff;
        AvatarCreationPanel_3D.OnUserAvatarChanged += TellOfUser;
    }

    public void Dispose()
    {
        AvatarCreationPanel_3D.OnPlayerAvatarChanged -= TellOfPlayer;
        AvatarCreationPanel_3D.OnStaffAvatarChanged -= TellOfStaff;
        AvatarCreationPanel_3D.OnUserAvatarChanged -= TellOfUser;
        host.Dispose();
        Stage.Reset();
        Ui.Reset();
        DataManager.CurrentUser = before;
        folder.Dispose();
    }

    [Fact]
    public void A_newcomer_keeps_the_look_he_chose_and_no_other()
    {
        Press("UI_ChangeLook");
        var first = editor.GetAvatarID();
        Press("UI_SurpriseMe");
        Press("UI_DiscardLook");
        Assert.Equal((first, true), (DataManager.CurrentUser!._avatar, form.IsActive));

        Press("UI_ChangeLook");
        Press("UI_Woman");
        Assert.Equal(Appearance.Unpack(first) with { Gender = 1 }, Appearance.Unpack(editor.GetAvatarID()));
        Press("UI_KeepLook");
        Assert.Equal((first | 1, true), (DataManager.CurrentUser._avatar, form.IsActive));
        Assert.Equal(["user"], told);
    }

    [Fact]
    public void Who_only_looks_into_the_mirror_stays_as_he_was()
    {
        var (player, staff) = (new Player { _avatarID = code }, new Staff { _avatarID = code });
        PanelManager.ShowAvatarEditorPopUp(player);
        host.Tick(1);
        Press("UI_KeepLook");
        PanelManager.ShowAvatarEditorPopUp(staff);
        host.Tick(1);
        Press("UI_KeepLook");
        Assert.Equal((code, code), (player._avatarID, staff._avatarID));
        Assert.Equal(["player", "staff"], told);
    }

    /// <summary>Whoever tries another face at once isn't led away from them; whoever presses twice by habit is.</summary>
    [Theory, InlineData(0, "UI_BarberOnHair"), InlineData(1, "UI_BarberOnFace")]
    public void The_barber_leads_on_from_a_face(int next, string question)
    {
        Press("UI_ChangeLook");
        var faces = Ui.Root.Find<Grid>(x => x.IsShown && x.Children.Count > 8)!.Children;
        host.Click(faces[0]);
        host.Click(faces[next]);
        host.Tick(1);
        Assert.NotNull(Ui.Root.Find<Text>(x => x.IsShown && x.Value == Texts.Get(question)));
    }

    private void TellOfPlayer() => told.Add("player");

    private void TellOfStaff() => told.Add("staff");

    private void TellOfUser() => told.Add("user");

    private void Press(string key)
    {
        host.Click(Ui.Root.Find<Text>(x => x.IsShown && x is Label label && label.Value == key)!);
        host.Tick(1);
    }
}
