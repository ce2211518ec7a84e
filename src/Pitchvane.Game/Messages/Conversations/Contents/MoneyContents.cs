using static Pitchvane.Game.ConstructionType;

namespace Pitchvane.Game;

/// <summary>What the club would get for the user's coins; from a rich investor it is no help in need.</summary>
public sealed record CashInjection(int Coins, int Money, bool IsInvestors = false) : ITalkContent
{
    public static CashInjection Of(TickerTapeEntry talk) => new(talk.param1, talk.param2, talk.param3 == 1);

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2, talk.param3) = (Coins, Money, IsInvestors ? 1 : 0);
}

/// <summary>What an administrator has sold, and for how much. Saves have a number for each.</summary>
public sealed record AssetSale(int Proceeds, ConstructionType Asset) : ITalkContent
{
    private static readonly ConstructionType[] numbered = [stadium, facilities, medical, fitness, academy, trainingGround];

    public static AssetSale Of(TickerTapeEntry talk) => new(talk.param1, numbered.ElementAtOrDefault(talk.param2));

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2) = (Proceeds, Array.IndexOf(numbered, Asset));
}

/// <summary>How many players the club has, and how many it can use.</summary>
public sealed record SquadSize(int Players, int Enough) : ITalkContent
{
    public static SquadSize Of(TickerTapeEntry talk) => new(talk.param1, talk.param2);

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2) = (Players, Enough);
}

/// <summary>Whether the chairman would borrow for a long time.</summary>
public sealed record LoanWish(bool IsLong) : ITalkContent
{
    public static bool Of(TickerTapeEntry talk) => talk.param1 != 0;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = IsLong ? 1 : 0;
}

/// <summary>How the club would win fans.</summary>
public sealed record Campaign(FanbaseCampaignController.CampaignType Type) : ITalkContent
{
    public static FanbaseCampaignController.CampaignType Of(TickerTapeEntry talk) => (FanbaseCampaignController.CampaignType)talk.param1;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = (int)Type;
}

/// <summary>What tickets should cost, in per cent of the normal price.</summary>
public sealed record TicketPrice(int Percent) : ITalkContent
{
    public static int Of(TickerTapeEntry talk) => talk.param1;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = Percent;
}
