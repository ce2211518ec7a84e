using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// A screen. Its <see cref="Layout"/> is made when it first comes in; <see cref="Fill"/> puts in what it shows, at every
/// coming in and whenever the layout had to be made anew.
/// </summary>
public abstract class BasePanel : Component
{
    private static readonly Transition[] slideIn = [Transition.Slide(new(56, 0), Vector2.Zero, 0.25f)];
    private static readonly Transition[] riseUp = [Transition.Slide(new(0, 28), Vector2.Zero, 0.2f)];

    /// <summary>Nothing shines through what comes next.</summary>
    private static readonly Transition[] goAtOnce = [Transition.Stay(0.03f)];

    private readonly View view = new() { Visible = false };
    private TransitionManager transitions = null!;
    private PanelGroup? group;
    private (Vector2 Size, string Language) madeFor;
    private bool isOutdated = true;

    /// <summary>Its page for that stands in its place, and it rests until it comes in again.</summary>
    private bool hasFailed;

    public event Action? BringInStarted;

    public event Action? BringInComplete;

    public event Action? DismissStarted;

    /// <summary>It is on its way in, shown, or on its way out.</summary>
    public bool IsShown { get; private set; }

    public bool IsActive => IsShown && group is { IsGroupActive: true };

    public bool IsTransitioning => transitions.IsTransitioning;

    /// <summary>The club's purse lies at its foot: it is about money, the market or the ground.</summary>
    protected virtual bool HasPurse => false;

    /// <summary>The purse, where there is one. A layout may give it a place of its own.</summary>
    protected PurseStrip? PurseBelow { get; private set; }

    /// <summary>Escape goes back from here.</summary>
    protected virtual bool AllowBackOnEsc => true;

    /// <summary>What stands beside it of the way round the house.</summary>
    protected internal virtual NavigationStyle Navigation => NavigationStyle.Icons;

    protected virtual IReadOnlyList<Transition> BringInTransitions => group!.IsPopupGroup ? riseUp : slideIn;

    private static (Vector2 Size, string Language) Now => (Ui.Size, Texts.Code);

    /// <summary>What the screen looks like; nothing in it depends on what it is about to show.</summary>
    protected abstract Element Layout();

    protected virtual void Fill() { }

    /// <summary>Each frame while the screen is active.</summary>
    protected virtual void ActivePanelUpdate() { }

    public PanelGroup? GetParentGroup()
    {
        if (group is null) Log.Error($"{Owner.Name} has not been assigned to a panel group");
        return group;
    }

    /// <summary>Shows the screen in place of the one its group shows.</summary>
    public void BringIn()
    {
        if (group is null) throw new InvalidOperationException($"Panel has no parent group on {Owner.Name}");
        group.ShowPanel(this, storePrevious: true);
    }

    public void Dismiss() => group?.HidePanel(this, storePrevious: true);

    public void GoToLastPanel() => group?.PreviousPanel();

    /// <summary>Something has changed; whoever does not see it will when it comes in.</summary>
    protected internal void Renew()
    {
        if (IsShown) Fill();
    }

    /// <summary>The layout no longer fits what is to be shown; it is made anew at the next chance.</summary>
    protected void Outdate() => isOutdated = true;

    internal void SetParentGroup(PanelGroup parent)
    {
        group = parent;
        transitions = new(Owner.Name, view, BringInTransitions, goAtOnce);
        parent.View.Add(view);
    }

    /// <summary>Shown from the start of the scene, without coming in.</summary>
    internal void StartShown()
    {
        group!.ActivePanel = this;
        IsShown = view.Visible = true;
        Build();
        BringInComplete?.Invoke();
    }

    internal virtual void BringIn(bool calledByManager)
    {
        transitions.ForceEndTransitions();
        IsShown = view.Visible = view.Interactable = true;
        view.Raise();
        Ui.Lock(this);
        BringInStarted?.Invoke();
        (isOutdated, hasFailed) = (isOutdated || hasFailed, false);
        Stage.Guard(this, x => ((BasePanel)x).Build());
        transitions.PlayTransition(TransitionPlacement.BringIn, BringInCompleteEvent);
    }

    internal virtual void Dismiss(bool calledByManager)
    {
        transitions.ForceEndTransitions();
        Ui.Lock(this);
        DismissStarted?.Invoke();
        transitions.PlayTransition(TransitionPlacement.Dismiss, DismissCompleteEvent);
    }

    /// <summary>Another screen slides into its place: nothing of this one may be seen beside it.</summary>
    internal void MakeWay() => view.Visible = false;

    protected virtual void BringInCompleteEvent()
    {
        Ui.Unlock(this);
        BringInComplete?.Invoke();
    }

    protected virtual void DismissCompleteEvent()
    {
        Ui.Unlock(this);
        IsShown = view.Visible = view.Interactable = false;
    }

    /// <summary>One frame of a screen that is shown.</summary>
    internal void PanelFrame(float seconds)
    {
        transitions.Update(seconds);
        if (!IsActive) return;
        if (!hasFailed && (isOutdated || madeFor != Now)) Build();
        if ((AllowBackOnEsc || hasFailed) && !IsTransitioning && Keys.IsBack) OnBack();
        if (!IsActive || hasFailed) return;
        ActivePanelUpdate();
        PurseBelow?.Follow();
    }

    /// <summary>In place of a screen that broke: what happened, and the way back.</summary>
    internal void ShowFailure()
    {
        hasFailed = true;
        view.Replace([new FailurePage(group!.IsPopupGroup ? Dismiss : GoToLastPanel)]);
    }

    /// <summary>What Space presses here, whatever was clicked last, until somebody walks on by keyboard.</summary>
    protected void KeepForSpace(Control? usual)
    {
        if (Ui.Focus is null || PanelManager.Foremost == this && !Ui.ShowsFocus && Ui.Held is null) Ui.Focus = usual;
    }

    protected override void Destroyed() => view.Remove();

    private void OnBack()
    {
        if (group!.IsPopupGroup)
        {
            Dismiss();
            Input.Clear();
        }
        else if (PanelManager.Instance is { IsPopUpActive: false } && group.History.Count > 0)
        {
            group.PreviousPanel();
            Input.Clear();
        }
    }

    private void Build()
    {
        if (isOutdated || madeFor != Now)
        {
            isOutdated = false;
            madeFor = Now;
            view.Margin = group!.Navigation is null ? default : NavigationBar.RoomFor(Navigation);
            PurseBelow = HasPurse ? new PurseStrip() : null;
            var layout = Layout();
            if (!group.IsPopupGroup) view.Background = layout.Background ?? Palette.Paper;
            view.Replace([PurseBelow is { Parent: null } ? new Column { layout.Grow(), PurseBelow } : layout]);
        }
        Fill();
        PurseBelow?.Refresh();
    }

    /// <summary>How far it is from the left edge of the window to the screen that this stands in.</summary>
    internal static float LeftOf(Element? element)
    {
        while (element is not null and not View) element = element.Parent;
        return element?.Margin.Left ?? 0;
    }

    private sealed class View : Layers
    {
        protected override float Bleed => Math.Max(base.Bleed, Offset.X);

        /// <summary>On its way in, its ground is there already: no bright strip is left beside a dark screen.</summary>
        protected override void Paint(Canvas canvas, Rect box) =>
            base.Paint(canvas, box with { X = -Offset.X, Width = box.Width + Offset.X });
    }
}
