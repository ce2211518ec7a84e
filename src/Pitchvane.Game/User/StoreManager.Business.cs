namespace Pitchvane.Game;

/// <summary>Builders and sponsors.</summary>
public static partial class StoreManager
{
    // The advertising screen and its mails make the deals themselves.
    public static bool PurchaseAdvertisingPush() => Pay(GetBasePrice(PurchaseID.StadiumAdvertisingPush));

    public static bool PurchaseDigitalPartner() => Pay(GetBasePrice(PurchaseID.DigitalPartner));

    public static bool PurchaseScoreboardPartner() => Pay(GetBasePrice(PurchaseID.ScoreboardPartner));

    public static bool PurchaseNamingRights() => Pay(GetBasePrice(PurchaseID.NamingRights));

    public static bool PurchaseExpeditedConstruction(ConstructionJob job, int cost) => Pay(cost, job.Expedite);

    public static bool PurchaseStadiumUpgrade(int levels) => BuildStadium(levels, levels * GetBasePrice(PurchaseID.StadiumUpgrade));
}
