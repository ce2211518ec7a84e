namespace Pitchvane.Game;

/// <summary>A match as one of its clubs sees it: 1 for won, 0 for drawn, -1 for lost.</summary>
internal static class MatchOutcome
{
    public static int Of(Fixture match, Club club) => match.GetWinner() is not { } winner ? 0 : winner == club ? 1 : -1;

    public static Color Colour(int outcome) => FormSlot.ResultColours[1 - outcome];

    /// <summary>What stands beside the name of a club that has won on penalties; nothing beside any other.</summary>
    public static Text? Kicks(Fixture? match, Club? club) => match?.WentToPenalties() == true && match.GetWinner() == club
        ? new(Scoreline.OfKicks(match, club), Font.Text12) { Shrink = 0 } : null;
}
