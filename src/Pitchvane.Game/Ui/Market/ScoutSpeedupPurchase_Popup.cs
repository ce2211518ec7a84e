namespace Pitchvane.Game;

/// <summary>For some coins a scout brings players home every day.</summary>
public sealed class ScoutSpeedupPurchase_Popup : BasePanel
{
    private readonly Portrait scout = new(112);

    protected override Element Layout()
    {
        var price = StoreManager.GetBasePrice(StoreManager.PurchaseID.SpeedUpScout);
        return new PopUpSheet("UI_SpeedUpSearch",
            [new Button("UI_GoBack", Dismiss),
                new PricedButton("UI_Buy", price, PurchasePressed, style: ButtonStyle.Strong, size: ButtonSize.Normal, isAsked: true)])
        {
            new Row(gap: 20) { scout, new Label("UI_SpeedUpSearchText", lines: 0).Grow() },
        };
    }

    protected override void Fill()
    {
        if (MyClub?.GetStaffMember(StaffType.HeadScout) is { } head) scout.Avatar.SetFromStaff(head);
        else scout.Avatar.SetNullAvatar();
    }

    private void PurchasePressed()
    {
        if (StoreManager.PurchaseSpeedUpScout(StaffType.HeadScout)) Dismiss();
    }
}
