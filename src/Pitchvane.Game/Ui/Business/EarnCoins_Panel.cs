namespace Pitchvane.Game;

/// <summary>The purse and the kiosk: what brings coins in, and what they buy. Nothing here costs real money.</summary>
public sealed partial class EarnCoins_Panel : BasePanel
{
    /// <summary>Whose balance it follows.</summary>
    private PVXUser? user;

    private static PVXUser User => DataManager.CurrentUser!;

    protected override void Created()
    {
        base.Created();
        SocialManager.RewardsUpdated += Renew;
        StoreManager.PurchaseMade += Renew;
    }

    protected override void Destroyed()
    {
        Follow(null);
        base.Destroyed();
    }

    internal override void BringIn(bool calledByManager)
    {
        Follow(DataManager.CurrentUser);
        base.BringIn(calledByManager);
    }

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        Follow(null);
    }

    private void Follow(PVXUser? next)
    {
        if (user is not null) user.BalanceChanged -= Renew;
        user = next;
        if (user is not null) user.BalanceChanged += Renew;
    }
}
