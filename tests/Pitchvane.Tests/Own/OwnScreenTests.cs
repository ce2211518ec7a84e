using Pitchvane.Tests.Messages;

namespace Pitchvane.Tests.Own;

/// <summary>Names, kits and looks are changed on their screens.</summary>
public sealed class OwnScreenTests : IDisposable
{
    private readonly HubWorld hub = new();

    public OwnScreenTests() => Talks.HearOut(hub.Host);

    private static Element Foremost => PanelManager.Foremost!.GetParentGroup()!.View;

    public void Dispose() => hub.Dispose();

    [Fact]
    public void A_kit_is_worn_only_when_the_user_says_so()
    {
        var club = hub.Club;
        var before = Kit.Of(club);
        var other = before.Style == 4 ? 5 : 4;
        OpenKit(isHome: true);
        PickShirt(other);
        hub.Host.Press(Key.Escape);
        hub.Host.Tick(1);
        Assert.Equal((before, false), (Kit.Of(club), PanelManager.Get<KitEditor>()!.IsShown));

        OpenKit(isHome: true);
        PickShirt(other);
        Press("Back");
        Assert.Equal(before, Kit.Of(club));

        OpenKit(isHome: true);
        PickShirt(other);
        Press("UI_WearIt");
        Assert.Equal(before with { Style = other }, Kit.Of(club));

        var away = Kit.AwayOf(club);
        OpenKit(isHome: false);
        PickShirt(9);
        Press("UI_WearIt");
        Assert.Equal((away with { Style = 9 }, before with { Style = other }), (Kit.AwayOf(club), Kit.Of(club)));
    }

    [Fact]
    public void From_the_leagues_everybody_and_everything_can_be_renamed()
    {
        PanelManager.Show<CompetitionDisplay_Panel>();
        hub.Host.Tick(1);
        Press("UI_YourNames");
        Press("UI_Rename");
        Rewrite("The <b>{0} League");
        Assert.Equal("The <b>{0} League", CompetitionManager.GetCompetitionName(hub.Club._currentLeague!._compID));

        ClubOverviewEditorPanel.Open(hub.Club);
        hub.Host.Tick(1);
        Press("UI_Rename");
        Rewrite("Nova");
        Assert.Equal("Nova", hub.Club._clubName);
        Assert.NotNull(Ui.Root.Find<Text>(x => x.IsShown && x.Value == "Nova"));

        Press("UI_Look");
        Assert.True(PanelManager.Get<AvatarCreationPanel_3D>()!.IsActive);
    }

    [Fact]
    public void A_founder_finds_himself_in_his_own_office()
    {
        (hub.Game._myClub, DataManager.CurrentUser!._club) = (null, PVXUser.OutOfWork);
        PanelManager.Show<ClubCreation_Panel>();
        hub.Host.Tick(1);
        Press("UI_RunIt");
        Assert.Null(hub.Game._myClub);

        foreach (var name in new[] { "Heatherstow Albion", "Pump Lane" })
        {
            Ui.Focus = Foremost.Find<TextField>(x => x.IsShown && x.Value.Length == 0);
            hub.Host.Type(name);
        }
        Press("UI_TakeItOver");
        hub.Host.Tick(5);
        Press("Decline");
        Assert.Null(hub.Game._myClub);

        Press("UI_RunIt");
        hub.Host.Tick(5);
        Assert.Equal("Heatherstow Albion", hub.Game._myClub!._clubName);
        Assert.True(PanelManager.Get<HomeScreen_Panel>()!.IsShown);
    }

    private void OpenKit(bool isHome)
    {
        PanelManager.Get<KitEditor>()!.SetEditClub(hub.Club, isHome);
        PanelManager.Show<KitEditor>();
        hub.Host.Tick(1);
    }

    private void PickShirt(int style)
    {
        hub.Host.Click(Foremost.Find<ShirtRack>(x => x.IsShown)!.Find<KitColorer>(x => x.Kit.Style == style)!);
        hub.Host.Tick(0.5f);
    }

    /// <summary>Without a hand on the mouse.</summary>
    private void Rewrite(string name)
    {
        hub.Host.Type(name);
        hub.Host.Press(Key.Enter);
        hub.Host.Tick(1);
    }

    private void Press(string key)
    {
        hub.Host.Click(Foremost.Find<Label>(x => x.IsShown && x.Value == key)!);
        hub.Host.Tick(1);
    }
}
