namespace Pitchvane.Game;

/// <summary>How amounts are written on the pages about money.</summary>
internal static class Sums
{
    public static string OrDash(long amount) => amount == 0 ? "–" : Money(amount);

    /// <summary>What an older career has not kept is unknown.</summary>
    public static string OfLastSeason(LedgerAmounts line) => line.LastSeason == LedgerAmounts.NotKept ? "?" : OrDash(line.LastSeason);

    public static string Signed(long amount) => amount > 0 ? "+" + Money(amount) : OrDash(amount);

    /// <summary>A caption and its amount at the other end.</summary>
    public static Row Line(Phrase caption, string? amount, Color? colour = null, Color? mark = null) => new(gap: 10)
    {
        mark is { } key ? new Element().Size(12, 12).Fill(key).Corner(2) : null, new Label(caption).Grow(),
        new Text(amount ?? "", Font.Bold15, colour, TextAlign.Right),
    };

    /// <summary>One of the club's five figures, by its name.</summary>
    public static Row Line(Purse purse, Pocket pocket) => Line(Purse.NameOf(pocket), Money(purse[pocket]), Warning(purse[pocket]));

    /// <summary>The same, with the way to what it is made of.</summary>
    public static Tile Door(Phrase caption, string amount, Destination room, Color? mark = null) =>
        new(() => Destinations.Go(new Way(room))) { Line(caption, amount, mark: mark).Grow() };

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
