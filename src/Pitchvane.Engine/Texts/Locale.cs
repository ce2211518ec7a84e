using System.Globalization;
using System.Text.RegularExpressions;

namespace Pitchvane.Engine;

/// <summary>
/// Dates and numbers as the language of the moment writes them. It says how in its texts, since a player's machine may know
/// nothing about languages. What is kept in files never comes from here.
/// </summary>
public static partial class Locale
{
    /// <summary>Letters for which a headline has room: when all are named, and when others follow.</summary>
    private const int roomForAll = 18, roomForTwo = 13;

    private static (string Language, CultureInfo Culture)? made;

    /// <summary>For sentences that are filled with figures.</summary>
    public static CultureInfo Culture
    {
        get
        {
            if (made?.Language != Texts.Code) made = (Texts.Code, MakeCulture());
            return made.Value.Culture;
        }
    }

    /// <summary>Standing alone: "Tuesday 5 March 2024"</summary>
    public static string FullDate(DateTime date) => Grammar.Capital(FullDateWithinSentence(date));

    public static string FullDateWithinSentence(DateTime date) => Write(date, "DateFull");

    /// <summary>"5 March 2024"</summary>
    public static string Date(DateTime date) => Write(date, "DateLong");

    /// <summary>Standing alone: "March 2024"</summary>
    public static string MonthAndYear(DateTime date) => Grammar.Capital(Write(date, "DateMonthAndYear"));

    /// <summary>After "since" or "until", where a Russian month has another ending.</summary>
    public static string MonthAndYearWithinSentence(DateTime date) => date.ToString(
        Texts.Get("DateMonthAndYear").Replace("MMMM", $"'{Culture.DateTimeFormat.MonthGenitiveNames[date.Month - 1]}'"), Culture);

    /// <summary>"5 Mar"</summary>
    public static string ShortDate(DateTime date) => Write(date, "DateShort");

    /// <summary>"Tue 5 Mar"</summary>
    public static string ShortDateWithWeekday(DateTime date) => Write(date, "DateShortWithWeekday");

    /// <summary>"15:00"</summary>
    public static string Time(TimeOnly time) => time.ToString(Texts.Get("TimeShort"), Culture);

    /// <summary>"on Tuesday"</summary>
    public static string OnWeekday(DateTime date) => Words("DateOnWeekdays")[(int)date.DayOfWeek];

    /// <summary>"on 5 March"</summary>
    public static string OnDay(DateTime date) => Write(date, "DateOnDay");

    /// <summary>Standing alone: "March"</summary>
    public static string Month(int month) => Grammar.Capital(MonthWithinSentence(month));

    /// <summary>"The awards for March"</summary>
    public static string MonthWithinSentence(int month) => Culture.DateTimeFormat.GetMonthName(month);

    /// <summary>Standing alone: "Tuesday"</summary>
    public static string Weekday(DateTime date) => Grammar.Capital(Culture.DateTimeFormat.GetDayName(date.DayOfWeek));

    public static string ShortWeekday(DateTime date) => Grammar.Capital(Culture.DateTimeFormat.GetAbbreviatedDayName(date.DayOfWeek));

    /// <summary>"1,234"</summary>
    public static string Number(long number) => number.ToString("#,0", Culture);

    /// <summary>"7.5"</summary>
    public static string Decimal(double number, string form = "0.0") => number.ToString(form, Culture);

    /// <summary>"Hart, Lewis, Warren"; Chinese has a comma of its own for lists.</summary>
    public static string List(IEnumerable<string> words) => string.Join(Texts.Code == "zh-CN" ? "、" : ", ", words);

    /// <summary>Inside of a sentence: "Hart, Lewis and Warren"</summary>
    public static string ListWithinSentence(IEnumerable<string> words) => words.ToArray() is [.. var first, var last] && first.Length > 0
        ? Texts.Get("ListEnd", List(first), last)
        : List(words);

    /// <summary>
    /// Where there is no room for many: "Hart, Lewis and 3 others". It is never a single other, whose German ending would depend on
    /// the sentence.
    /// </summary>
    public static string ListCutShort(IReadOnlyCollection<string> words)
    {
        if (words.Count <= 2 || words.Sum(x => x.Length) <= roomForAll) return ListWithinSentence(words);
        var named = words.Count > 3 && words.Take(2).Sum(x => x.Length) <= roomForTwo ? 2 : 1;
        return Texts.Get("ListCutShort", List(words.Take(named)), words.Count - named);
    }

    /// <summary>What somebody or something is, and more about it: "Home, 15:00"</summary>
    public static string Aside(string what, string about) => Texts.Get("AsideForm", what, about);

    /// <summary>Sentences one after the other; Chinese puts no space between them.</summary>
    public static string Sentences(IEnumerable<string> sentences) => string.Join(Texts.Code == "zh-CN" ? "" : " ", sentences);

    /// <summary>"12%"</summary>
    public static string PerCent(double number, string form = "0") => Texts.Get("PerCentForm", Decimal(number, form));

    /// <summary>"Captain: T.Johnson"</summary>
    public static string Entry(Phrase name, object? value) => Texts.Get("EntryForm", Texts.Get(name), value);

    /// <summary>In French and Italian the first of a month has an ending.</summary>
    private static string Write(DateTime date, Phrase form)
    {
        var written = Texts.Get(form);
        if (date.Day == 1) written = DayOfMonth().Replace(written, $"d'{Texts.Get("DateFirstEnding")}'");
        return date.ToString(written, Culture);
    }

    [GeneratedRegex(@"\bd\b")]
    private static partial Regex DayOfMonth();

    private static CultureInfo MakeCulture()
    {
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        var dates = culture.DateTimeFormat;
        dates.MonthNames = Months("DateMonths");
        dates.MonthGenitiveNames = Months("DateMonthsWithDay");
        dates.AbbreviatedMonthNames = dates.AbbreviatedMonthGenitiveNames = Months("DateMonthsShort");
        dates.DayNames = Words("DateWeekdays");
        dates.AbbreviatedDayNames = Words("DateWeekdaysShort");
        culture.NumberFormat.NumberGroupSeparator = Texts.Get("NumberThousands");
        culture.NumberFormat.NumberDecimalSeparator = Texts.Get("NumberPoint");
        return culture;
    }

    private static string[] Words(Phrase list) => Texts.Get(list).Split('|');

    /// <summary>Calendars have room for a thirteenth.</summary>
    private static string[] Months(Phrase list) => [.. Words(list), ""];
}
