namespace Pitchvane.Game;

/// <summary>What darkens the screens below a group's panels, for as long as any of them is shown.</summary>
public sealed class PanelBackground
{
    private readonly TransitionManager m_transMan;
    private int m_showCount;

    public PanelBackground()
    {
        View = new Shade { Visible = false };
        m_transMan = new("background", View, [Transition.Fade(0, 1, 0.2f)], [Transition.Fade(1, 0, 0.2f)]);
    }

    public Element View { get; }

    public void Show()
    {
        if (m_showCount++ > 0) return;
        View.Visible = true;
        m_transMan.PlayTransition(TransitionPlacement.BringIn, null);
    }

    public void Hide()
    {
        if (m_showCount == 0 || --m_showCount > 0) return;
        m_transMan.PlayTransition(TransitionPlacement.Dismiss, () => View.Visible = false);
    }

    public void Update(float seconds) => m_transMan.Update(seconds);

    /// <summary>Nothing below it can be reached.</summary>
    private sealed class Shade : Element
    {
        public Shade() => Background = Palette.Night.Fade(0.55f);
    }
}
