using System.Text.RegularExpressions;

namespace Pitchvane.Engine;

/// <summary>What a name or figure does to the word before it: in French "de" and "Ashby" are "d’Ashby".</summary>
internal static class Seams
{
    /// <summary>Clubs that are named with their article, as "le FC" and "der SV" are.</summary>
    private const string withArticle = @"(?=(?:1\. )?(?:FC|SC|SV|FV|FK|SK|VfL|VfB|VfR|TSV|TuS|FSV|SSV) )";
    private const string inFrench = $"(?:{withArticle}|(?=(?:Stade|Racing|Sporting|CS|CA|SO) ))";
    private const string withVowel = "(?=(?:AS|US|ES|AC|Olympique|Union|Étoile|Avenir|Espérance) )";
    private const string withDie = "(?=(?:SpVgg|SG|TSG) )";

    private static readonly Dictionary<string, (Regex Where, string Instead)[]> rules = new()
    {
        ["es"] = [(new(@"\by (?=Í|I(?![aeou])|Hi(?![ae]))"), "e ")],
        ["de-DE"] =
        [
            (new($@"\b([Bb])ei {withArticle}"), "$1eim "), (new($@"\b([Vv])on {withArticle}"), "$1om "),
            (new($@"\b([Zz])u {withArticle}"), "$1um "),
            (new($@"\b([Bb]ei|[Vv]on) {withDie}"), "$1 der "), (new($@"\b([Zz])u {withDie}"), "$1ur "),
        ],
        ["fr-FR"] =
        [
            (new($@"\b([Dd])e {inFrench}"), "$1u "), (new($@"\b(?:à|chez) {inFrench}"), "au "),
            (new($@"\b(?:À|Chez) {inFrench}"), "Au "), (new($@"\b([Dd]e|[Àà]|[Cc]hez) {withVowel}"), "$1 l’"),
            (new(@"\b([Dd]|[Qq]u)e (?=[AEIOÉÈÊÎÔ]|U(?!\d))"), "$1’"),
        ],
        ["it-IT"] =
        [
            // Before "otto" and "undici".
            (new(@"\bil (?=8|11(?!\d))"), "l'"), (new(@"\bIl (?=8|11(?!\d))"), "L'"),
            (new(@"\b([Aa]|[Dd]a|[Dd]e|[Nn]e|[Ss]u)l (?=8|11(?!\d))"), "$1ll'"),
            (new(@"\b([Aa]) (?=A)"), "$1d "), (new(@"\b([Ee]) (?=E)"), "$1d "),
        ],
    };

    /// <summary>An abbreviated month at the end of a sentence brings a full stop of its own, and so does a German place.</summary>
    public static string Close(string sentence) => rules.GetValueOrDefault(Texts.Code, [])
        .Aggregate(sentence.Replace("..", "."), (words, rule) => rule.Where.Replace(words, rule.Instead));
}
