namespace Pitchvane.Game;

public static partial class Utils
{
    /// <summary>"£1,200" or, of debts, "-£1,200"</summary>
    public static string GetFormattedCurrency(long wage) => (wage < 0 ? "−" : "") + WithCurrency(Locale.Number(Math.Abs(wage)));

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

    private static string WithCurrency(string amount) => Texts.Get("MoneyForm", Texts.Get("CurrencySymbol"), amount);
}
