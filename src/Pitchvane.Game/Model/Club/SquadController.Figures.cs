/*
 * Sums the squad up as a constant 0 in each figure, without going through its players.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class SquadController
{
    [NotYet("sum the squad up")]
    public int GetClubRating() => 0;

    [NotYet("sum the squad up")]
    public float GetSquadMorale() => 0;

    [NotYet("sum the squad up")]
    public float GetSquadFitness() => 0;

    [NotYet("sum the squad up")]
    public float GetAverageSquadMorale() => 0;

    [NotYet("sum the squad up")]
    public float GetAverageSquadMoraleChange() => 0;

    [NotYet("sum the squad up")]
    public int GetAverageSquadSharpness() => 0;

    [NotYet("sum the squad up")]
    public int GetAverageSquadCondition() => 0;

    [NotYet("sum the squad up")]
    public int GetSquadAverageAge() => 0;

    /// <summary>
    /// As a divisor, this int 0 would throw, while the float figures such as GetSquadMorale would
    /// give infinity or NaN instead.
    /// </summary>
    [NotYet("sum the squad up")]
    public int GetAverageWage() => 0;

    [NotYet("sum the squad up")]
    public int GetHighestWage() => 0;

    [NotYet("sum the squad up")]
    public int GetNumPlayersOnInternationalDuty() => 0;

    /// <summary>
    /// Not counted from GetAge, although the 0 there would place any player under 21.
    /// </summary>
    [NotYet("sum the squad up")]
    public int GetNumU21Players() => 0;

    [NotYet("sum the squad up")]
    public float GetAverageDaysUntilInjuriesRecovered() => 0;
}
