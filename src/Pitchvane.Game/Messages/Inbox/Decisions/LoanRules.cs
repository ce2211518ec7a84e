namespace Pitchvane.Game;

internal static class LoanRules
{
    /// <summary>For which a player can be kept after his loan.</summary>
    public static int GetPrice(Player player) => (int)Utils.RoundToSignificantFigure(player.GetMinFeeThatTheClubWillAccept());
}
