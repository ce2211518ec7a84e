using System.Globalization;
using System.Text.RegularExpressions;

namespace Pitchvane.Game;

public static partial class Utils
{
    private const int million = 1_000_000;

    /// <summary>"£1,200" or, of debts, "-£1,200"</summary>
    public static string GetFormattedCurrency(long wage) => (wage < 0 ? "−" : "") + WithCurrency(Locale.Number(Math.Abs(wage)));

    /// <summary>As papers write it, "£62.5m", each language in units of its own; below a million "£450,000".</summary>
    public static string GetSumInShort(long sum)
    {
        if (sum < million) return GetFormattedCurrency(sum);
        var left = RoundToThreeFigures(sum);
        var units = SumUnit().Matches(Texts.Get("SumUnits"));
        var words = "";
        foreach (Match unit in units)
        {
            var size = decimal.Parse(unit.Groups["size"].Value, CultureInfo.InvariantCulture);
            var count = unit == units[^1] ? left / size : Math.Floor(left / size);
            if (count > 0) words += count.ToString("0.##", Locale.Culture) + unit.Groups["name"].Value;
            left -= count * size;
        }
        return Texts.Get("SumForm", words);
    }

    /// <summary>"N.Frost, head scout"</summary>
    public static string NameWithTitle(string name, string title) => title.Length == 0 ? name : Texts.Get("NameAndTitle", name, title);

    public static string GetFormattedPriceCurrency(double price) => WithCurrency(Locale.Decimal(price, "0.00"));

    /// <summary>The age today of somebody born on this day.</summary>
    public static int GetAge(DateTime born)
    {
        var today = DateManager.gameDate;
        return today.Year - born.Year - (today.DayOfYear < born.DayOfYear ? 1 : 0);
    }

    /// <summary>The same for a day as the save writes dates.</summary>
    public static int GetAge(string birthDate)
    {
        if (DateTime.TryParse(birthDate, DataManager.DateCulture, out var born)) return GetAge(born);
        Log.Error("Invalid Date of Birth");
        return 30;
    }

    /// <summary>A job in one line: "P 38    W 20    D 10    L 8    1.84".</summary>
    public static string GetRecordAsString(PVXUser.ClubRecord record) => Texts.Get("RecordInShort",
        record._played, record._won, record._drawn, record._lost, Locale.Decimal(record.GetPointsAGame(), "0.00"));

    private static decimal RoundToThreeFigures(long sum)
    {
        var step = (decimal)Math.Pow(10, $"{sum}".Length - 3);
        return Math.Round(sum / step, MidpointRounding.AwayFromZero) * step;
    }

    /// <summary>How many pounds it stands for, and what is written for them.</summary>
    [GeneratedRegex(@"(?<size>\d+)(?<name>\D+)")]
    private static partial Regex SumUnit();

    private static string WithCurrency(string amount) => Texts.Get("MoneyForm", Texts.Get("CurrencySymbol"), amount);
}
