namespace Pitchvane.Game;

/// <summary>
/// What the three continental competitions share. They own no fixtures: the season's generation lays out every round
/// without clubs, and each stage fills the next one in the report of its last match.
/// </summary>
public abstract partial class ContinentalCompetition : Competition
{
    protected const int GroupCount = 8;
    protected const int GroupSize = 4;
    protected const int GroupMatches = 96;

    protected readonly CupEntry?[][] _groups = [.. Enumerable.Range(0, GroupCount).Select(_ => new CupEntry?[GroupSize])];

    /// <summary>Group matches, or ties of a two-legged round, still to come.</summary>
    protected int _matchesRemaining;
    protected int _currentRound;

    protected ContinentalCompetition(ContinentalPlan plan) => (Plan, _compID) = (plan, plan.ID);

    public ContinentalPlan Plan { get; }

    public string ID => Plan.ID;

    public int GroupRound => Plan.GroupRound;

    public int FinalRound => Plan.Rounds.Length;

    public bool IsInKnockout => _currentRound > GroupRound;

    /// <summary>The name in error lines.</summary>
    protected abstract string LogName { get; }

    /// <summary>The four rows in table order; empty before the draw. A sort replaces the array.</summary>
    public CupEntry?[] GetGroup(int index) => _groups[index];

    public int GetCurrentRound() => _currentRound;

    /// <summary>Forgets the season: for another career.</summary>
    internal void Clear()
    {
        ClearGroups();
        _matchesRemaining = 0;
        _currentRound = 0;
    }

    public override bool GoToExtraTime(Fixture fixture)
    {
        if (fixture._round == GroupRound) return false;
        if (fixture._round == FinalRound) return fixture.HomeGoals == fixture.AwayGoals;
        if (!fixture.IsReturn || FixtureManager.GetLinked(fixture) is not { } first) return false;
        var level = fixture.HomeGoals + first.AwayGoals == fixture.AwayGoals + first.HomeGoals;
        return level && (fixture._round < GroupRound || first.AwayGoals == fixture.AwayGoals);
    }

    /// <summary>Finals are played on a third ground.</summary>
    public override int GetRevenueType(Fixture fixture) => fixture._round == FinalRound ? 2 : 0;

    protected void ClearGroups()
    {
        foreach (var group in _groups) Array.Clear(group);
    }

    protected void Start(int round, int matches)
    {
        _currentRound = round;
        _matchesRemaining = matches;
    }

    protected void SetNames() => (_displayName, _displayNameShort) = (Texts.Get(Plan.Name), Plan.ShortName);

    protected List<Fixture> GetGames(int round) => FixtureManager.InCompetition(ID).FindAll(x => x._round == round);

    protected List<Fixture> GetGamesByDate(int round) => [.. GetGames(round).OrderBy(x => x._matchDate)];

    /// <summary>In the order of the schedule, whatever has been put off since.</summary>
    protected List<Fixture> GetGroupGames() => [.. GetGames(GroupRound).OrderBy(x => x._gameID)];

    protected void Pay(Club? club, int round, int result) =>
        club?._financeController.GrantAwardMoney(CompetitionManager.GetInternationalCupAwardMoney(ID, round, result));

    protected void PayAll(IEnumerable<Club> clubs, int round, int result)
    {
        foreach (var club in clubs) Pay(club, round, result);
    }

    protected IEnumerable<Club> GroupClubs => _groups.SelectMany(x => x).Select(x => x!._club);

    protected Club GetGroupClub(int group, int place) => _groups[group][place]!._club;
}
