namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    /// <summary>Ticket prices in per cent of the club's normal one.</summary>
    public enum GatePriceEnum
    {
        DecreaseMin = 60,
        Decrease3 = 70,
        Decrease2 = 80,
        Decrease1 = 90,
        Default = 100,
        Increase1 = 110,
        Increase2 = 120,
        Increase3 = 130,
        IncreaseMax = 140,
    }
}
