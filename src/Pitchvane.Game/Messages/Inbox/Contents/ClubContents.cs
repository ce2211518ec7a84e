namespace Pitchvane.Game;

/// <summary>What somebody would like to see built.</summary>
public sealed record BuildingRequest(ConstructionType Type) : IMailContent
{
    public static ConstructionType Of(Mail mail) => (ConstructionType)mail._value1;

    public void WriteTo(Mail mail) => mail._value1 = (int)Type;
}

/// <summary>How many people the ground will hold, what that costs, and how many there is room for while it is built.</summary>
public sealed record SeatingWork(int Capacity, int Cost, int CapacityMeanwhile) : IMailContent
{
    public static SeatingWork Of(Mail mail) => new(mail._value1, mail._value2, mail._value3);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2, mail._value3) = this;
}

/// <summary>What a campaign was for, and how many fans it won.</summary>
public sealed record CampaignResult(FanbaseCampaignController.CampaignType Campaign, int Fans) : IMailContent
{
    public static CampaignResult Of(Mail mail) => new((FanbaseCampaignController.CampaignType)mail._value1, mail._value2);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2) = ((int)Campaign, Fans);
}

/// <summary>The positions for which the squad lacks somebody. Saves keep a bit for each.</summary>
public sealed record WantedPositions(IEnumerable<PlayingPosition> Positions) : IMailContent
{
    public static IEnumerable<PlayingPosition> Of(Mail mail) =>
        Enum.GetValues<PlayingPosition>().Where(x => x < PlayingPosition.Count && (mail._value1 >> (int)x & 1) != 0);

    public void WriteTo(Mail mail) => mail._value1 = Positions.Aggregate(0, (set, x) => set | 1 << (int)x);
}

/// <summary>A job at another club, which may be the best of its league.</summary>
public sealed record JobOffer(bool IsBestInLeague) : IMailContent
{
    public static JobOffer Of(Mail mail) => new(mail._value1 == 1);

    public void WriteTo(Mail mail) => mail._value1 = IsBestInLeague ? 1 : 0;
}
