namespace Pitchvane.Game;

/// <summary>For some coins a scout brings players home every day.</summary>
public sealed class ScoutSpeedupPurchase_Popup : BasePanel
{
    protected override Element Layout() => MyClub is not { } club ? new Column() : new SpeakingSheet(
        SpeakerData.OfStaff(club, StaffType.HeadScout), Texts.Get("UI_SpeedUpSearchText"),
        [
            new Button("UI_GoBack", Dismiss),
            new PricedButton("UI_Buy", StoreManager.GetBasePrice(StoreManager.PurchaseID.SpeedUpScout), PurchasePressed,
                style: ButtonStyle.Main, size: ButtonSize.Normal, isAsked: true),
        ]);

    private void PurchasePressed()
    {
        if (StoreManager.PurchaseSpeedUpScout(StaffType.HeadScout)) Dismiss();
    }
}
