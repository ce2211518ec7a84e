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

/// <summary>The positions for which the squad lacks somebody, up to six, most urgent first.</summary>
public sealed record WantedPositions(IEnumerable<PlayingPosition> Positions) : IMailContent
{
    private const int bits = 5, one = (1 << bits) - 1;

    /// <summary>Letters of older saves have a bit for each, and no order.</summary>
    public static IEnumerable<PlayingPosition> Of(Mail mail) => mail._value2 == 0
        ? Enum.GetValues<PlayingPosition>().Where(x => x < PlayingPosition.Count && (mail._value1 >> (int)x & 1) != 0)
        : Enumerable.Range(0, 32 / bits).Select(x => mail._value2 >> x * bits & one).TakeWhile(x => x > 0)
            .Select(x => (PlayingPosition)(x - 1));

    public void WriteTo(Mail mail) => mail._value2 = Positions.Select((x, place) => ((int)x + 1) << place * bits).Sum();
}

/// <summary>A job at another club, which may be the best of its league.</summary>
public sealed record JobOffer(bool IsBestInLeague) : IMailContent
{
    public static JobOffer Of(Mail mail) => new(mail._value1 == 1);

    public void WriteTo(Mail mail) => mail._value1 = IsBestInLeague ? 1 : 0;
}
