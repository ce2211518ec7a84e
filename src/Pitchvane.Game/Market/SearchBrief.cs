namespace Pitchvane.Game;

/// <summary>A search while it is being put together: what this scout can be asked for, and what he has been asked so far.</summary>
public sealed class SearchBrief
{
    private static readonly int[] wageSteps = [1, 2, 5];

    private readonly Staff scout;
    private readonly Club club;

    public SearchBrief(Staff scout, Club club)
    {
        (this.scout, this.club) = (scout, club);
        MostPositions = Math.Clamp(scout.GetRating() - club.GetClubRating(), 2, 5);
        var wage = RoundAverageWage(club._financeController.GetAveragePlayerWageBill());
        var half = club._financeController.GetRemainingTransferBudget(excludeWitheld: true) * 0.5f;
        WageLimits = [-1, .. wageSteps.Select(x => (int)Utils.RoundToSignificantFigure(wage * x))];
        FeeLimits = half < 1 ? [-1] : [-1, .. Enumerable.Range(1, 3).Select(x => (int)Utils.RoundToSignificantFigure(half * x))];
        Request = new UserPlayerSearchRequest
        {
            _positions = [PlayingPosition.GK],
            _country = Countries.Contains(club._countryID) ? club._countryID : default,
            _transferNotLoan = true,
            _maxWage = -1,
            _maxPrice = -1,
        };
    }

    /// <summary>Where scouts can be sent.</summary>
    public static IReadOnlyList<Country> Countries { get; } =
    [
        Country.England, Country.France, Country.Germany, Country.Italy, Country.Spain, Country.Portugal, Country.Netherlands,
        Country.Turkey, Country.Russia, Country.Scotland, Country.Brazil, Country.Argentina, Country.Mexico, Country.US, Country.Other,
    ];

    /// <summary>When he would be home again if he left today.</summary>
    public DateTime Return => DateManager.gameDate.AddDays(TransferMarket.GetDaysAway(Request).All);

    public UserPlayerSearchRequest Request { get; }

    /// <summary>A good scout can look for several positions at a time.</summary>
    public int MostPositions { get; }

    /// <summary>-1 is no limit.</summary>
    public IReadOnlyList<int> WageLimits { get; }

    /// <summary>Parts of what is left to spend; a club that has nothing left names no limit.</summary>
    public IReadOnlyList<int> FeeLimits { get; }

    /// <summary>Any, the user's, and the manager's where he has another.</summary>
    public IReadOnlyList<PlayStyle> Styles => club.GetStaffMember(StaffType.Manager) is { } manager
        ? [PlayStyle.max, .. GetPreferred(manager)]
        : [PlayStyle.max];

    /// <summary>Players like that who would come, as far as he can tell before he has gone.</summary>
    public int CountFindable() => ScoutSearch.Count(Request, scout.GetStaffRole(true), club);

    public bool IsReady => Request._positions.Count > 0 && Request._country != default;

    /// <summary>Adds a position or takes it back; one too many changes nothing.</summary>
    public void Toggle(PlayingPosition position)
    {
        if (!Request._positions.Remove(position) && Request._positions.Count < MostPositions) Request._positions.Add(position);
    }

    /// <summary>False when he has nothing to go on, or says that he is busy.</summary>
    public bool Send()
    {
        if (!IsReady) return false;
        var isFree = TransferMarket.GetRemainingScoutSearches(scout) > 0;
        TransferMarket.AddScoutSearch(scout, Request);
        if (isFree) PanelManager.ShowTickerTapeMessage(scout, TickerTapeEntry.TickerTapePanelType.ScoutAssignmentIntro, null, "ButtonOkay");
        return isFree;
    }

    private static float RoundAverageWage(int wage) => wage switch
    {
        <= 1_000 => Utils.RoundToIncrement(wage, 100),
        <= 10_000 => Utils.RoundToIncrement(wage, 500),
        <= 50_000 => Utils.RoundToIncrement(wage, 2_000),
        <= 100_000 => Utils.RoundToIncrement(wage, 5_000),
        _ => wage,
    };

    private static IEnumerable<PlayStyle> GetPreferred(Staff manager) =>
        new[] { DataManager.CurrentUser!.PreferredPlaystyle, manager.GetPreferredPlaystyle(withoutIntervention: false) }
            .Select(x => (PlayStyle)x).Where(x => x is >= PlayStyle.Possession and < PlayStyle.max).Distinct();
}
