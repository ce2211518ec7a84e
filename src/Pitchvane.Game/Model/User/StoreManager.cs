namespace Pitchvane.Game;

/// <summary>The price list of what coins and directors' points buy.</summary>
public static partial class StoreManager
{
    /// <summary>A player below these could do with a boost.</summary>
    public const float fitnessRequiredForBoost = 70, sharpnessRequiredForBoost = 70;
}
