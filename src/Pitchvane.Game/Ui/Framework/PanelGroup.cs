using System.Collections;
using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>Screens that take turns: at most one of them is shown, and the last ten can be gone back to.</summary>
public sealed class PanelGroup(bool isPopupGroup = false, SFX m_inSound = SFX.COUNT, SFX m_outSound = SFX.COUNT,
    BasePanel? m_parentPanel = null) : IEnumerable<BasePanel>
{
    private const int LongestHistory = 10;

    private readonly List<BasePanel> m_panels = [];
    private readonly List<BasePanel> m_panelHistory = [];

    public bool IsPopupGroup { get; } = isPopupGroup;

    public IReadOnlyList<BasePanel> Panels => m_panels;

    public IReadOnlyList<BasePanel> History => m_panelHistory;

    public BasePanel? ActivePanel { get; internal set; }

    /// <summary>The group's layer of the interface.</summary>
    public Layers View { get; } = new();

    /// <summary>Pop-ups lie on a shade.</summary>
    public PanelBackground? Background { get; } = isPopupGroup ? new() : null;

    public bool IsPanelActive => ActivePanel is not null;

    /// <summary>The way to the other rooms, beside all of them.</summary>
    public NavigationBar? Navigation { get; init; }

    public bool IsGroupActive => m_parentPanel is null || m_parentPanel.IsActive;

    public void Add(BasePanel panel) => m_panels.Add(panel);

    public void ShowPanel(BasePanel panel, bool storePrevious)
    {
        if (ActivePanel == panel)
        {
            panel.Renew(); // it may be about something else now
            return;
        }
        if (ActivePanel is { } before) HidePanel(before, storePrevious);
        foreach (var leaving in m_panels)
            if (leaving.IsShown) leaving.MakeWay();
        Play(m_inSound);
        ActivePanel = panel;
        panel.BringIn(calledByManager: true);
        Background?.Show();
    }

    public void HidePanel(BasePanel panel, bool storePrevious)
    {
        if (ActivePanel != panel) return;
        Play(m_outSound);
        panel.Dismiss(calledByManager: true);
        if (storePrevious) AddToPreviousPanels(panel);
        Background?.Hide();
        ActivePanel = null;
    }

    /// <summary>Back to the screen before; the one that is left is not remembered.</summary>
    public void PreviousPanel()
    {
        if (m_panelHistory.Count == 0) return;
        var last = m_panelHistory[^1];
        m_panelHistory.RemoveAt(m_panelHistory.Count - 1);
        ShowPanel(last, storePrevious: false);
    }

    IEnumerator<BasePanel> IEnumerable<BasePanel>.GetEnumerator() => m_panels.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => m_panels.GetEnumerator();

    /// <summary>However far somebody walks through the house, the way back ends where he set out.</summary>
    private void AddToPreviousPanels(BasePanel panel)
    {
        m_panelHistory.Add(panel);
        if (m_panelHistory.Count > LongestHistory) m_panelHistory.RemoveAt(Navigation is null ? 0 : 1);
    }

    private static void Play(SFX sound)
    {
        if (sound != SFX.COUNT && !SoundManager.IsSoundEffectPlaying(sound)) SoundManager.PlaySoundEffect(sound);
    }
}
