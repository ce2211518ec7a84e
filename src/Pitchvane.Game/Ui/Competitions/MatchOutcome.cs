namespace Pitchvane.Game;

/// <summary>A match as one of its clubs sees it: 1 for won, 0 for drawn, -1 for lost.</summary>
internal static class MatchOutcome
{
    public static int Of(Fixture match, Club club) => match.GetWinner() is not { } winner ? 0 : winner == club ? 1 : -1;

    public static Color Colour(int outcome) => FormSlot.ResultColours[1 - outcome];

    /// <summary>The club's own goals first.</summary>
    public static string Score(Fixture match, Club club) =>
        match._homeTeam == club ? $"{match.HomeGoals}-{match.AwayGoals}" : $"{match.AwayGoals}-{match.HomeGoals}";
}
