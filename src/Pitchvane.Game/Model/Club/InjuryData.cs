using Pitchvane.Engine;

namespace Pitchvane.Game;

public static class InjuryData
{
    [NotYet("know the injuries")]
    public static sbyte GetRandomInjury(bool mildOnly) => 0;

    [NotYet("know the injuries")]
    public static string GetInjuryName(sbyte index) => "";

    [NotYet("know the injuries")]
    public static float GetInjuryHealRate(sbyte index) => 0;

    public static bool Exists(sbyte index) => index is >= -1 and < 48;
}
