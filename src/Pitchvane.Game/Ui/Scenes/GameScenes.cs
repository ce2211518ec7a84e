using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>
/// Every scene of the game by its name. Each has a file beside this one that lists its screens: what belongs into a scene
/// is added there.
/// </summary>
public static class GameScenes
{
    /// <summary>Sets up the game and opens the title.</summary>
    public static void Start()
    {
        Define();
        SoundManager.CreateInstance();
        DataManager.SetupLanguage();
        Account.LogIn();
        Ui.Clicked += PlayClick;
        (Window.MayClose, Window.MustClose) = (Leave_Panel.MayClose, Departure.Begin);
        Scenes.Load(SceneName.Startup);
    }

    /// <summary>From now on they can be loaded.</summary>
    public static void Define()
    {
        Capitals.IsFromAbroad = ForeignNames.Has;
        Scenes.Define(SceneName.Startup, StartupScene.Open);
        Scenes.Define(SceneName.Loading, TransitScenes.Loading);
        Scenes.Define(SceneName.Restart, TransitScenes.Restart);
        Scenes.Define(SceneName.UserCreation, UserCreationScene.Open);
        Scenes.Define(SceneName.GameHub, HubScene.Open);
        Scenes.Define(SceneName.MatchDay, MatchDayScene.Open);
        Scenes.Define(SceneName.PostMatch, PostMatchScene.Open);
        Scenes.Define(SceneName.PostMatchPortrait, PostMatchScene.Open);
    }

    private static void PlayClick(Control control)
    {
        if (control is Button or Tile) SoundManager.PlaySoundEffect(SFX.buttonclick);
        else if (control is Toggle or DropDown) SoundManager.PlaySoundEffect(SFX.buttonclick3);
    }

    /// <summary>One of them fills the window.</summary>
    internal static PanelGroup Screens(params ReadOnlySpan<BasePanel> panels) => Fill(new(m_inSound: SFX.panelin), panels);

    /// <summary>The same, with the way round the house beside them.</summary>
    internal static PanelGroup Rooms(params ReadOnlySpan<BasePanel> panels) =>
        Fill(new(m_inSound: SFX.panelin) { Navigation = new() }, panels);

    /// <summary>They lie over the screens.</summary>
    internal static PanelGroup PopUps(params ReadOnlySpan<BasePanel> panels) =>
        Fill(new(isPopupGroup: true, SFX.swoosh1, SFX.panelout), panels);

    /// <summary>What any scene may have to ask, over everything else.</summary>
    internal static PanelGroup Notices() =>
        Fill(new(isPopupGroup: true, SFX.swoosh1, SFX.panelout), [new Leave_Panel(), new Question_Panel()]);

    private static PanelGroup Fill(PanelGroup group, ReadOnlySpan<BasePanel> panels)
    {
        foreach (var panel in panels) group.Add(panel);
        return group;
    }
}
