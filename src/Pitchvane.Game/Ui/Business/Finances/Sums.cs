namespace Pitchvane.Game;

/// <summary>How amounts are written on the pages about money.</summary>
internal static class Sums
{
    public static string OrDash(long amount) => amount == 0 ? "–" : Money(amount);

    /// <summary>What an older career has not kept is unknown.</summary>
    public static string OfLastSeason(LedgerAmounts line) => line.LastSeason == LedgerAmounts.NotKept ? "?" : OrDash(line.LastSeason);

    public static string Signed(long amount) => amount > 0 ? "+" + Money(amount) : OrDash(amount);

    /// <summary>Red where money is missing.</summary>
    public static Color? Warning(long amount) => amount < 0 ? Palette.Bad : null;
}

/// <summary>An amount whose colour says whether it is a profit.</summary>
public sealed class ProfitLossTextColour : Text
{
    private static readonly Engine.Color loss = Engine.Color.Hex(0xCD0400), profit = Engine.Color.Hex(0x006F00);

    public ProfitLossTextColour(int amount, Font? font = null, TextAlign align = TextAlign.Right)
        : base(font ?? Font.Bold15, align: align) => SetAmount(amount);

    public void SetAmount(int newAmount)
    {
        Value = Money(newAmount);
        UpdateColour(newAmount);
    }

    public void UpdateColour(int newAmount) => Color = newAmount < 0 ? loss : profit;
}
