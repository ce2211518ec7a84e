/*
 * Takes retirement decisions without recording them, so IsRetiring gives false even after
 * SetRetiring(true) or Retire.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    [NotYet("retire players")]
    public void SetRetiring(bool value)
    {
    }

    [NotYet("retire players")]
    public bool IsRetiring() => false;

    [NotYet("retire players")]
    public void Retire()
    {
    }

    [NotYet("retire players")]
    public void FreeAgentRetirementCheck(bool beAggressive)
    {
    }
}
