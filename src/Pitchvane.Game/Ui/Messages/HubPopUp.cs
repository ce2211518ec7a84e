namespace Pitchvane.Game;

/// <summary>News that nobody walks away from: as long as it is shown, the ways to other rooms are locked.</summary>
public abstract class HubPopUp : BasePanel
{
    internal override void BringIn(bool calledByManager)
    {
        PanelManager.EnableNavButtons(false);
        base.BringIn(calledByManager);
    }

    internal override void Dismiss(bool calledByManager)
    {
        SoundManager.LeaveStands();
        base.Dismiss(calledByManager);
        PanelManager.EnableNavButtons(true);
    }
}
