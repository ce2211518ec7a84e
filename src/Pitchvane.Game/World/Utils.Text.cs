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

    /// <summary>A career in one line.</summary>
    public static string GetRecordAsString(PVXUser.ClubRecord? record)
    {
        string played = Texts.Get("P"), won = Texts.Get("WonShort"), drawn = Texts.Get("DrawnShort"), lost = Texts.Get("LostShort");
        var average = Texts.Get("PointsPerGameShort");
        if (record is null) return $"{played} 0    {won} 0    {drawn} 0    {lost} 0    0 {average}";
        return $"{played} {record._played}    {won} {record._won}    {drawn} {record._drawn}    {lost} {record._lost}    "
            + $"{Locale.Decimal(record.GetPointsAGame())} {average}";
    }

    private static string WithCurrency(string amount) => Texts.Get("MoneyForm", Texts.Get("CurrencySymbol"), amount);
}
