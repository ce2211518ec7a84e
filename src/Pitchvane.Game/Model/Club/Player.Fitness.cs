/*
 * Reads the player's condition straight from _fitness and gives constants for sharpness and its
 * texts. The updating methods have empty bodies, so Condition is the same before and after calling
 * them.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    public float Condition => _fitness;

    [NotYet("tire and freshen players")]
    public float GetMatchSharpness() => 0;

    [NotYet("tire and freshen players")]
    public void AdjustMatchSharpness(float amount)
    {
    }

    [NotYet("tire and freshen players")]
    public void UpdateMatchModifiers(bool ourPlayer)
    {
    }

    [NotYet("tire and freshen players")]
    public void UpdateFitnessLevelAndSharpness()
    {
    }

    [NotYet("tire and freshen players")]
    public float GetSportsScientistScalar() => 0;

    [NotYet("tire and freshen players")]
    public void ApplyFitnessChange(float change)
    {
    }

    /// <summary>
    /// The overload is picked by argument count: one number binds to the float version, a distance
    /// with a possession flag binds here.
    /// </summary>
    [NotYet("tire and freshen players")]
    public void ApplyFitnessChange(int distanceFromBall, bool inPoss)
    {
    }

    [NotYet("tire and freshen players")]
    public void DecrementFitness()
    {
    }

    [NotYet("tire and freshen players")]
    public void DecrementFitness(int matchEvents)
    {
    }

    [NotYet("tire and freshen players")]
    public string GetSharpnessStr() => "";

    [NotYet("tire and freshen players")]
    public string GetConditionStr() => "";
}
