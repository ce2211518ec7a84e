namespace Pitchvane.Game;

public sealed partial class DiaryManager
{
    /// <summary>What a day without work gives back.</summary>
    public static float GetDailyFitnessChange(Player player) => 100 / (player.GetAge() * 0.5f + 6);
}
