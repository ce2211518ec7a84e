namespace Pitchvane.Game;

public static partial class Utils
{
    /// <summary>Countries are numbered by region, in hundreds.</summary>
    public static Country GetRegionFromCountry(Country country) => (Country)((int)country / 100 * 100);
}
