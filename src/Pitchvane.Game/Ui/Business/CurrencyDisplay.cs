namespace Pitchvane.Game;

/// <summary>The user's coins, counted while they stand on a screen; nothing while he has none.</summary>
public sealed class CurrencyDisplay(Font? font = null) : Text("", font)
{
    private PVXUser? user;

    protected override void Entered()
    {
        user = DataManager.CurrentUser;
        user?.BalanceChanged += Count;
        Count();
    }

    protected override void Left()
    {
        user?.BalanceChanged -= Count;
        user = null;
    }

    private void Count() => Value = user is { _coins: not 0 } ? Locale.Number(user._coins) : "";
}
