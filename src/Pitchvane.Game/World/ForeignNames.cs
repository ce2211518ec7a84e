namespace Pitchvane.Game;

/// <summary>Names that only look Turkish where everything is written in capitals.</summary>
public static class ForeignNames
{
    private const string game = "Pitchvane";

    /// <summary>They are names abroad, but words at home.</summary>
    private static readonly HashSet<string> turkishWords =
        ["Adil", "Bin", "Dedi", "Edin", "Eli", "Elin", "Emin", "Geri", "Ki", "Mali", "Mi", "Sabit"];

    private static readonly HashSet<string> names = [game, .. Names.GetWordsOutside("turkish").Except(turkishWords)];

    public static bool Has(string word) => names.Contains(word)
        || DataManager.Clubs.Exists(x => x._countryID != Country.Turkey && IsIn(x._clubName, word));

    private static bool IsIn(string name, string word) =>
        name.IndexOf(word, StringComparison.Ordinal) is >= 0 and var start
        && (start == 0 || !char.IsLetter(name[start - 1]))
        && (start + word.Length == name.Length || !char.IsLetter(name[start + word.Length]));
}
