namespace Pitchvane.Game;

/// <summary>For some coins a scout brings players home every day.</summary>
public sealed class ScoutSpeedupPurchase_Popup : BasePanel
{
    private StaffType role = StaffType.HeadScout;
    private Action bought = () => { };

    /// <param name="searchHurried">Whoever asks may have to show that there is no more to buy.</param>
    public static void Ask(StaffType scout, Action searchHurried)
    {
        if (PanelManager.Get<ScoutSpeedupPurchase_Popup>() is not { } popUp) return;
        (popUp.role, popUp.bought) = (scout, searchHurried);
        popUp.Outdate();
        popUp.BringIn();
    }

    protected override Element Layout() => MyClub is not { } club ? new Column() : new SpeakingSheet(
        SpeakerData.OfStaff(club, role), Texts.Get("UI_SpeedUpSearchText"),
        [
            new Button("UI_GoBack", Dismiss),
            new PricedButton("UI_Buy", StoreManager.GetBasePrice(StoreManager.PurchaseID.SpeedUpScout), PurchasePressed,
                style: ButtonStyle.Main, size: ButtonSize.Normal, isAsked: true),
        ]);

    private void PurchasePressed()
    {
        if (!StoreManager.PurchaseSpeedUpScout(role)) return;
        bought();
        Dismiss();
    }
}
