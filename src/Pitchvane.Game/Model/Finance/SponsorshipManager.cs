/*
 * Keeps one list of sponsors for the whole program and looks up names, agents and avatars by
 * place. Each lookup goes through Find, which turns a place outside the list into null.
 * ReadSponsors gives an empty list, so names come back null and avatars 0, and the random choices
 * answer -1, which is no sponsor.
 */
using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>The sponsors of the world. A sponsor is known by its place in the list; -1 is none.</summary>
public static partial class SponsorshipManager
{
    /// <summary>The most ordinary boards in a stadium.</summary>
    public const int stadiumAdvertisers = 8;

    private static Sponsor[]? list;

    /// <summary>
    /// Read on first use and then kept; an empty result is kept as well, since only null leads to
    /// another reading.
    /// </summary>
    public static Sponsor[] sponsors => list ??= ReadSponsors();

    [NotYet("reads the sponsors")]
    private static Sponsor[] ReadSponsors() => [];

    [NotYet("chooses a sponsor")]
    public static int GenerateRandomSponsor(int[] excludeList) => -1;

    [NotYet("chooses a sponsor")]
    public static int GenerateRandomSponsor(Club club) => -1;

    [NotYet("chooses a sponsor")]
    public static int GetNextRandomSponsor(Club club, int lastSponsor) => -1;

    public static string? GetSponsorName(int sponsor) => Find(sponsor)?.name;

    public static string? GetSponsorAgentName(int sponsor) => Find(sponsor)?.agentName;

    /// <summary>
    /// An unknown sponsor gives 0, so the result alone does not tell it from a sponsor whose avatar
    /// is 0.
    /// </summary>
    public static int GetSponsorAgentAvatar(int sponsor) => Find(sponsor)?.agentAvatar ?? 0;

    [NotYet("names a slot")]
    public static string GetSponsorShipTypeString(SponsorshipType type) => "";

    public static string GetSponsorShipTypeString(int type) => GetSponsorShipTypeString((SponsorshipType)type);

    [NotYet("names a board")]
    public static string GetPremiumAdTypeString(PremiumAdvertisingType type) => "";

    /// <summary>
    /// Checks both ends, so -1 for an empty place can be passed in without a test by the caller.
    /// </summary>
    private static Sponsor? Find(int sponsor) => sponsor >= 0 && sponsor < sponsors.Length ? sponsors[sponsor] : null;
}
