namespace Pitchvane.Game;

/// <summary>Names that only look Turkish where everything is written in capitals.</summary>
public static class ForeignNames
{
    /// <summary>Shorter surnames could as well be Turkish words.</summary>
    private const int ShortestSurname = 5;

    private static readonly HashSet<string> surnames = Names.GetSurnamesOutside("turkish");

    public static bool Has(string word) => word.Length >= ShortestSurname && surnames.Contains(word)
        || DataManager.Clubs.Exists(x => x._countryID != Country.Turkey && IsIn(x._clubName, word));

    private static bool IsIn(string name, string word) =>
        name.IndexOf(word, StringComparison.Ordinal) is >= 0 and var start
        && (start == 0 || !char.IsLetter(name[start - 1]))
        && (start + word.Length == name.Length || !char.IsLetter(name[start + word.Length]));
}
