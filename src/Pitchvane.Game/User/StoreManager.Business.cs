namespace Pitchvane.Game;

/// <summary>Builders and sponsors.</summary>
public static partial class StoreManager
{
    // The advertising screen and its mails make the deals themselves.
    public static bool PurchaseAdvertisingPush() => PurchaseAdvertisingPush(GetBasePrice(PurchaseID.StadiumAdvertisingPush));

    /// <param name="price">As a letter has named it, whatever the user has come to since.</param>
    public static bool PurchaseAdvertisingPush(int price) => Pay(price);

    public static bool PurchaseDigitalPartner() => Pay(GetBasePrice(PurchaseID.DigitalPartner));

    public static bool PurchaseScoreboardPartner() => Pay(GetBasePrice(PurchaseID.ScoreboardPartner));

    public static bool PurchaseNamingRights() => Pay(GetBasePrice(PurchaseID.NamingRights));

    /// <summary>By the days that are left, in round sums.</summary>
    public static int GetExpeditePrice(ConstructionJob job)
    {
        var day = GetBasePrice(job._jobType == ConstructionType.stadium ? PurchaseID.StadiumExpedite : PurchaseID.ConstructionExpedite);
        var step = job._jobType is ConstructionType.fitness or ConstructionType.medical ? 250 : 500;
        return Math.Max(step, (int)Utils.RoundToIncrement(day * job.GetRemainingJobDuration(), step));
    }

    public static bool PurchaseExpeditedConstruction(ConstructionJob job, int cost) => Pay(cost, job.Expedite);
}
