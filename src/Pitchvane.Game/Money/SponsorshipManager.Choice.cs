namespace Pitchvane.Game;

/// <summary>Nobody sponsors the same club twice.</summary>
public static partial class SponsorshipManager
{
    /// <summary>-1 when every sponsor is in the list.</summary>
    public static int GenerateRandomSponsor(int[] excludeList)
    {
        var free = 0;
        for (var i = 0; i < sponsors.Length; i++)
            if (!excludeList.Contains(i)) free++;
        var drawn = Rng.Next(0, free);
        for (var i = 0; i < sponsors.Length; i++)
            if (!excludeList.Contains(i) && drawn-- == 0) return i;
        return -1;
    }

    public static int GenerateRandomSponsor(Club club) => GenerateRandomSponsor(GetSponsorsOf(club));

    /// <summary>One of the next three in the list, for a club that has turned one down.</summary>
    public static int GetNextRandomSponsor(Club club, int lastSponsor)
    {
        var taken = GetSponsorsOf(club);
        if (taken.Where(x => x >= 0).Distinct().Count() >= sponsors.Length) return -1;
        var sponsor = lastSponsor;
        for (var steps = Rng.Next(1, 4); steps > 0;)
        {
            sponsor = (sponsor + 1) % sponsors.Length;
            if (!taken.Contains(sponsor)) steps--;
        }
        return sponsor;
    }

    private static int[] GetSponsorsOf(Club club) =>
        [.. club._financeController._sponsorshipIds, .. club._financeController._stadiumAdvertisingIds];
}
