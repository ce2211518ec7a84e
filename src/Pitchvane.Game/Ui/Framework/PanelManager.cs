namespace Pitchvane.Game;

/// <summary>The screens of a scene, in groups; the last group lies on top.</summary>
public sealed partial class PanelManager : Component
{
    private readonly List<PanelGroup> m_panelGroups = [];

    /// <summary>Null in a game without a window.</summary>
    public static PanelManager? Instance { get; private set; }

    /// <summary>Chooses the screen that a scene begins with; scenes on the way there, which don't have it, leave the wish alone.</summary>
    public static Func<BasePanel?>? OnSceneLoadTrasition { get; set; }

    /// <summary>What the player has before him: the topmost screen.</summary>
    public static BasePanel? Foremost => Instance?.m_panelGroups.FindLast(x => x.IsPanelActive)?.ActivePanel;

    public bool IsPopUpActive => m_panelGroups.Exists(x => x is { IsPopupGroup: true, IsPanelActive: true });

    /// <summary>Sets up the scene's screens. The first one given is shown at once, unless the scene was left with another wish.</summary>
    public static PanelManager Open(BasePanel? first, params IEnumerable<PanelGroup> groups)
    {
        var owner = new SceneObject("Panels");
        var manager = owner.Add<PanelManager>();
        foreach (var group in groups) manager.Add(group);
        first?.StartShown();
        if (OnSceneLoadTrasition?.Invoke() is { } wanted)
        {
            OnSceneLoadTrasition = null;
            wanted.BringIn();
        }
        manager.ShowNavigation();
        return manager;
    }

    /// <summary>The scene's screen of this type; null where the scene has none.</summary>
    public static T? Get<T>() where T : BasePanel
    {
        foreach (var group in Instance?.m_panelGroups ?? [])
            foreach (var panel in group.Panels)
                if (panel is T found) return found;
        return null;
    }

    /// <summary>Brings in the scene's screen of this type; a scene without it says so in the log.</summary>
    public static void Show<T>() where T : BasePanel => Show<T>(_ => { });

    /// <summary>The same for a screen that has to be told first what it is about.</summary>
    public static void Show<T>(Action<T> prepare) where T : BasePanel
    {
        if (Get<T>() is not { } panel)
        {
            Log.Error($"{typeof(T).Name} does not exist");
            return;
        }
        prepare(panel);
        panel.BringIn();
    }

    protected override void Created()
    {
        Instance = this;
        Stage.Failed += ShowFailure;
        AchievementUnlocked += TellOfAchievement;
        TickerTapeList.NextWanted += ShowNext;
        Owner.Add<GameListener>();
        var notice = Owner.Add<NotificationPopUp>();
        notice.Changed += new NoticeSheet(notice).Update;
    }

    /// <summary>The topmost first, so that one press of Escape closes one pop-up.</summary>
    protected override void Frame(float dt)
    {
        for (var i = m_panelGroups.Count - 1; i >= 0; i--)
        {
            m_panelGroups[i].Background?.Update(dt);
            foreach (var panel in m_panelGroups[i].Panels)
                if (panel.IsShown) Stage.Guard(panel, x => ((BasePanel)x).PanelFrame(dt));
        }
        ShowNavigation();
        ShowNextWhenFree();
    }

    protected override void Destroyed()
    {
        TickerTapeList.AskAgain(); // the user has gone to his match before they could speak
        RewardsList.PutBack();
        Stage.Failed -= ShowFailure;
        foreach (var group in m_panelGroups)
        {
            group.Background?.View.Remove();
            group.Navigation?.Remove();
            group.View.Remove();
        }
        if (Instance == this) Instance = null;
    }

    private void Add(PanelGroup group)
    {
        m_panelGroups.Add(group);
        if (group.Background is { } background) Ui.Root.Add(background.View);
        Ui.Root.Add(group.Navigation);
        Ui.Root.Add(group.View);
        foreach (var panel in group.Panels)
        {
            new SceneObject(panel.GetType().Name, Owner).Add(panel);
            panel.SetParentGroup(group);
        }
    }

    /// <summary>As it belongs to the screen beside it, from that one's first frame on.</summary>
    private void ShowNavigation()
    {
        foreach (var group in m_panelGroups)
            if (group is { Navigation: { } navigation, ActivePanel: { } screen }) navigation.Update(screen);
    }

    private void TellOfAchievement(string deed)
    {
        if (!IsPopUpActive) ShowNotification(Texts.Get("Achievement"), deed, false);
    }

    private static void ShowFailure(Component component, Exception e)
    {
        if (component is BasePanel { IsShown: true } panel) panel.ShowFailure();
    }
}
