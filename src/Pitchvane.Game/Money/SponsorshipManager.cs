using System.Text;

namespace Pitchvane.Game;

/// <summary>The sponsors of the world. A sponsor is known by its place in the list; -1 is none.</summary>
public static partial class SponsorshipManager
{
    /// <summary>The most ordinary boards in a stadium.</summary>
    public const int stadiumAdvertisers = 8;

    private static Sponsor[]? list;

    public static Sponsor[] sponsors => list ??= ReadSponsors();

    public static string? GetSponsorName(int sponsor) => Find(sponsor)?.name;

    public static string? GetSponsorAgentName(int sponsor) => Find(sponsor)?.agentName;

    public static int GetSponsorAgentAvatar(int sponsor) => Find(sponsor)?.agentAvatar ?? 0;

    public static Picture? GetSponsorImage(int sponsor) => SponsorshipTextureManager.GetLogo(sponsor);

    public static string GetSponsorShipTypeString(SponsorshipType type) => type switch
    {
        SponsorshipType.Kit => Texts.Get("KitSponsor"),
        SponsorshipType.ShirtS => Texts.Get("Shirt Sponsor"),
        SponsorshipType.Partner1 => Texts.Get("PrimaryPartner"),
        SponsorshipType.Partner2 => Texts.Get("SecondaryPartner"),
        SponsorshipType.Partner3 => Texts.Get("RegionalPartner"),
        SponsorshipType.NamingRights => Texts.Get("StadiumNamingRights"),
        _ => "",
    };

    public static string GetSponsorShipTypeString(int type) => GetSponsorShipTypeString((SponsorshipType)type);

    public static string GetPremiumAdTypeString(PremiumAdvertisingType type) => type switch
    {
        PremiumAdvertisingType.ScoreboardPartner => Texts.Get("scoreboardPartner"),
        PremiumAdvertisingType.DigitalPartner => Texts.Get("Digital Sponsorship Partner"),
        _ => "",
    };

    private static Sponsor? Find(int sponsor) => sponsor >= 0 && sponsor < sponsors.Length ? sponsors[sponsor] : null;

    private static Sponsor[] ReadSponsors()
    {
        var file = Assets.Read("world/sponsors.json");
        if (file.Error is null && Json.Read<Sponsor[]>(Encoding.UTF8.GetString(file.Bytes)) is { } read) return read;
        Log.Error("Nobody sponsors clubs: " + file.Error);
        return [];
    }
}
