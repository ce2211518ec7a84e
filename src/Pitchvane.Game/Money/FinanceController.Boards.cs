namespace Pitchvane.Game;

/// <summary>The boards in the stadium: up to eight ordinary ones, then the two of <see cref="PremiumAdvertisingType"/>.</summary>
public sealed partial class FinanceController
{
    private const int boardCount = SponsorshipManager.stadiumAdvertisers + (int)PremiumAdvertisingType.max;

    /// <summary>Places in the list of sponsors; -1 for an empty board.</summary>
    public readonly int[] _stadiumAdvertisingIds = [-1, -1, -1, -1, -1, -1, -1, -1, -1, -1];

    /// <summary>What each deal is worth until the season's end; paid on signing.</summary>
    public readonly int[] _stadiumAdvertisingRevenue = new int[boardCount];

    public int GetStadiumAdvertiser(int slot) => slot < boardCount ? _stadiumAdvertisingIds[slot] : -1;

    public int GetStadiumAdvertiserRevenue(int slot) => slot < boardCount ? _stadiumAdvertisingRevenue[slot] : 0;

    public int GetStadiumAdvertiser(PremiumAdvertisingType type) => GetStadiumAdvertiser(BoardOf(type));

    public int GetStadiumAdvertiserRevenue(PremiumAdvertisingType type) => GetStadiumAdvertiserRevenue(BoardOf(type));

    public int GetPremiumStadiumAdvertiser(PremiumAdvertisingType type) => GetStadiumAdvertiser(type);

    /// <summary>Bigger stadiums have room for more ordinary boards.</summary>
    public int GetNumStadiumAdvertisingSlots() => Math.Min(_parentClub.GetStadiumTier() + 2, SponsorshipManager.stadiumAdvertisers);

    public int GetStadiumAdvertisingSlotsAvailable() =>
        _stadiumAdvertisingIds.AsSpan(0, GetNumStadiumAdvertisingSlots()).Count(-1);

    public bool IsStadiumAdvertisingSlotAvailable() => GetStadiumAdvertisingSlotsAvailable() > 0;

    public void ClearAllAdvertiseringSlots()
    {
        Array.Fill(_stadiumAdvertisingIds, -1);
        Array.Clear(_stadiumAdvertisingRevenue);
    }

    /// <summary>Takes the first empty ordinary board, for so much a week.</summary>
    /// <param name="offered">The board is paid for from that day on, whenever the user has said yes.</param>
    public void UpdateStadiumAdvertiser(int sponsor, int revenue, DateTime? offered = null)
    {
        var board = Array.IndexOf(_stadiumAdvertisingIds, -1, 0, SponsorshipManager.stadiumAdvertisers);
        if (board >= 0) SignBoard(board, sponsor, revenue, offered);
    }

    public void UpdatePremiumStadiumAdvertiser(PremiumAdvertisingType type, int sponsor, int revenue, DateTime? offered = null)
    {
        if (GetStadiumAdvertiser(type) == -1) SignBoard(BoardOf(type), sponsor, revenue, offered);
    }

    private void SignBoard(int board, int sponsor, int weekly, DateTime? offered)
    {
        _stadiumAdvertisingIds[board] = sponsor;
        _stadiumAdvertisingRevenue[board] = weekly * DateManager.GetWeeksUntilEndOfSeason(offered ?? DateManager.gameDate);
        _twSponsorshipIncome += _stadiumAdvertisingRevenue[board];
    }

    private static int BoardOf(PremiumAdvertisingType type) => SponsorshipManager.stadiumAdvertisers + (int)type;
}
