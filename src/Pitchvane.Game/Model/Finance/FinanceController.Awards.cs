/*
 * Accepts award money, television money and the season's target bonus without booking them, as the
 * three bodies are empty.
 */
namespace Pitchvane.Game;

public sealed partial class FinanceController
{
    [NotYet("adds to the week's competition income")]
    public void GrantAwardMoney(int amount) { }

    [NotYet("adds to the week's television income")]
    public void AwardTvMoney(int amount) { }

    [NotYet("marks the season's target bonus for payment")]
    public void PayEndOfSeasonRewardBonus() { }
}
