namespace Pitchvane.Game;

public sealed partial class Club
{
    private static readonly Phrase[]
        boardStyles = ["Loyal", "Supportive", "Expectant", "Impatient", "Erratic"],
        boardTypes = ["Supporters Owned", "Privately Owned", "Public Company", "Wealthy Owners", "Billionaire Owners"];

    /// <summary>Such as "2nd" or "11th". In English the last digit decides, elsewhere at most the first place is special.</summary>
    public static string GetPositionString(int pos)
    {
        var ending = Texts.Get((Texts.IsEnglish ? pos % 100 is >= 10 and < 20 ? 0 : pos % 10 : pos == 1 ? 1 : 0) switch
        {
            1 => "OridnalIndicatorSt",
            2 => "OridnalIndicatorNd",
            3 => "OridnalIndicatorRd",
            _ => "OridnalIndicatorTh",
        });
        return Texts.Get("OrdinalForm", pos, ending);
    }

    public string GetCurrentPositionString() => GetPositionString(_leagueRank);

    public string GetExpectedFinishAsString() => Utils.GetExpectedFinishAsString(GetExpectedFinish(), _countryID);

    public string? GetBoardStyleString() => Name(boardStyles, _boardStyle);

    public string? GetBoardTypeString() => Name(boardTypes, _boardType);

    private static string? Name(Phrase[] names, int number) =>
        number >= 1 && number <= names.Length ? Texts.Get(names[number - 1]) : null;
}
