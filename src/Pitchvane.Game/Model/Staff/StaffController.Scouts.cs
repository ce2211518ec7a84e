/*
 * Answers scouting questions with no scout, a modifier of 0 and no report.
 */
namespace Pitchvane.Game;

public sealed partial class StaffController
{
    [NotYet("who scouts a player, and at what price")]
    public Staff? GetScoutForPlayer(Player player) => null;

    [NotYet("who scouts a player, and at what price")]
    public float GetScoutMod(Player player) => 0;

    /// <summary>
    /// Assigns all four out values within one comparison: the left side yields 0, the right side 0,
    /// and 0 != 0 is false. Both operands must stay, because each assigns some of the values.
    /// </summary>
    [NotYet("who scouts a player, and at what price")]
    public bool GetPotentialReportDetails(Player player, out int coinCost, out int days, out int expeditedCost, out float expeditedDays) => (coinCost = days = expeditedCost = 0) != (int)(expeditedDays = 0);
}
