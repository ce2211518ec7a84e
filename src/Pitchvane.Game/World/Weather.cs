namespace Pitchvane.Game;

public enum Weather { Fine, Rain, Snow }

/// <summary>What falls from the sky on a day, the same for everybody who looks out of a window in that country.</summary>
public static class Forecast
{
    private static readonly Country[] warm = [Country.Spain, Country.Portugal, Country.Brazil, Country.Argentina, Country.Mexico];

    /// <summary>For each month, how many days of a hundred are wet; some of the winter's are white.</summary>
    private static readonly int[] wetDays = [38, 34, 32, 28, 26, 20, 16, 18, 24, 32, 38, 38];

    public static Weather On(DateTime day, Country country)
    {
        var draw = (int)(Scatter((uint)(day.Date - DateTime.UnixEpoch).Days * 31 + (uint)country) % 100);
        if (draw >= wetDays[day.Month - 1]) return Weather.Fine;
        return day.Month is 12 or 1 or 2 && draw % 3 == 0 && !warm.Contains(country) ? Weather.Snow : Weather.Rain;
    }

    /// <summary>Neighbouring days have nothing in common.</summary>
    private static uint Scatter(uint day)
    {
        day = (day ^ day >> 16) * 0x45D9F3B;
        day = (day ^ day >> 16) * 0x45D9F3B;
        return day ^ day >> 16;
    }
}
