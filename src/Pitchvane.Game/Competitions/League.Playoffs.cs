namespace Pitchvane.Game;

using static DayOfWeek;

public sealed partial class League
{
    public enum PlayoffType
    {
        None = 0,

        /// <summary>Four clubs, two-legged semi-finals, one final.</summary>
        Standard = 1,
        OneUpOneDown = 2,

        /// <summary>The club above the relegation places against the best of the league below that did not go up.</summary>
        OneDownOneUp = 3,
        OneUpAndOneDown = 4,

        /// <summary>Six clubs, single games, the two best join in the third round.</summary>
        SixTeam = 5,
        ThreeFromBelowOneFromThis = 6,

        /// <summary>Three clubs and one of the league above, single games.</summary>
        ThreeFromThisOneFromAbove = 7,
        ThreeFromBelowOneFromThisAndThreeFromThisOneFromAbove = 8,
    }

    private bool PlaysThreeClubs =>
        _playoffs is PlayoffType.ThreeFromThisOneFromAbove or PlayoffType.ThreeFromBelowOneFromThisAndThreeFromThisOneFromAbove;

    private bool DefendsInOwnPlayoff => _playoffs is PlayoffType.OneDownOneUp or PlayoffType.OneUpAndOneDown;

    private int FinalRound => _playoffs == PlayoffType.SixTeam ? 5 : PlaysThreeClubs ? 3 : 2;

    private List<Fixture> PlayoffGames => FixtureManager.InCompetition(_playoffID);

    private List<Fixture> PlayoffGamesByDate => [.. PlayoffGames.OrderBy(x => x._matchDate)];

    private List<Fixture> PlayoffGamesByRound => [.. PlayoffGames.OrderBy(x => x._round)];

    private Fixture? PlayoffFinal => PlayoffGames.Find(x => x._round == FinalRound);

    public int GetPromotionCount(bool automaticOnly) => _automaticPromotion + (automaticOnly || PromotionPlayoffCount() == 0 ? 0 : 1);

    public int GetRelegationCount(bool automaticOnly) => _automaticRelegation + (automaticOnly ? 0 : RelegationPlayoffCount());

    public int PromotionPlayoffCount() => _playoffs switch
    {
        PlayoffType.Standard => 4,
        PlayoffType.SixTeam => 6,
        PlayoffType.OneUpOneDown or PlayoffType.OneUpAndOneDown => 1,
        _ => PlaysThreeClubs ? 3 : 0,
    };

    public int RelegationPlayoffCount() => HasRelegationPlayoff() ? 1 : 0;

    public bool HasRelegationPlayoff() =>
        DefendsInOwnPlayoff
        || _playoffs is PlayoffType.ThreeFromBelowOneFromThis or PlayoffType.ThreeFromBelowOneFromThisAndThreeFromThisOneFromAbove;

    /// <summary>One date a game, in the order in which the games are filled.</summary>
    public FixtureGenerator.TargetDate[]? GetPlayoffDates() => (_playoffs, _tier) switch
    {
        (PlayoffType.Standard, 2) => Dates((45, Friday, 1), (45, Saturday, 1), (45, Monday, 1), (46, Tuesday, 1), (47, Saturday, 2)),
        (PlayoffType.Standard, 3) => Dates((45, Saturday, 1), (45, Sunday, 1), (46, Thursday, 1), (46, Friday, 1), (47, Sunday, 2)),
        (PlayoffType.Standard, 4) => Dates((45, Thursday, 1), (45, Saturday, 1), (45, Sunday, 1), (46, Wednesday, 1), (47, Monday, 2)),
        (PlayoffType.Standard, _) => Dates((44, Wednesday, 1), (44, Wednesday, 1), (44, Sunday, 1), (44, Sunday, 1), (45, Sunday, 2)),
        (PlayoffType.OneDownOneUp or PlayoffType.OneUpAndOneDown, _) => Dates((46, Tuesday, 1), (46, Thursday, 1)),
        (PlayoffType.SixTeam, _) => Dates((44, Wednesday, 1), (44, Wednesday, 2), (44, Sunday, 3), (44, Sunday, 4), (45, Sunday, 5)),
        _ when PlaysThreeClubs => Dates((46, Tuesday, 1), (46, Tuesday, 2), (47, Saturday, 3)),
        _ => null,
    };

    public PlayoffStage GetPlayoffStage(int round) => DefendsInOwnPlayoff ? PlayoffStage.Tie : (FinalRound - round) switch
    {
        0 => PlayoffStage.Final,
        <= 2 => PlayoffStage.SemiFinal,
        _ => PlayoffStage.FirstRound,
    };

    public bool HasTwoLegs(int playoffRound) => DefendsInOwnPlayoff || (_playoffs == PlayoffType.Standard && playoffRound != FinalRound);

    /// <summary>Whoever has won it needs to win nothing more.</summary>
    public bool EndsPlayoff(Fixture fixture) => fixture._round == FinalRound || (DefendsInOwnPlayoff && fixture.IsReturn);

    public override bool GoToExtraTime(Fixture fixture)
    {
        if (fixture._compID == _compID) return false;
        if (!HasTwoLegs(fixture._round))
            return fixture.HomeGoals == fixture.AwayGoals;
        if (!fixture.IsReturn || FixtureManager.GetLinked(fixture) is not { } first) return false;
        return fixture.HomeGoals + first.AwayGoals == fixture.AwayGoals + first.HomeGoals;
    }

    public override int GetRevenueType(Fixture fixture) =>
        fixture._fixtureType == FixtureType.Playoffs && fixture._round == FinalRound ? 2 : 0;

    /// <summary>Who goes up through a playoff. A playoff of three clubs names nobody here.</summary>
    public Club? PromotionPlayoffWinner()
    {
        if (_playoffs is PlayoffType.Standard or PlayoffType.SixTeam) return PlayoffFinal?.GetWinner();
        if (_playoffs is not (PlayoffType.OneUpOneDown or PlayoffType.OneUpAndOneDown) || Upper is not { } upper) return null;
        return upper.GetTwoLegResult() is ({ } winner, { } loser) && winner.GetTier(false) > loser.GetTier(false) ? winner : null;
    }

    /// <summary>Who goes down through a playoff.</summary>
    public Club? RelegationPlayoffLoser()
    {
        if (DefendsInOwnPlayoff)
            return GetTwoLegResult() is ({ } winner, { } loser) && winner.GetTier(false) > loser.GetTier(false) ? loser : null;
        return HasRelegationPlayoff() ? Lower?.PlayoffGames.Find(x => x._round == 3)?.GetLoser() : null;
    }

    /// <summary>Against two more of this league and one of the league above.</summary>
    public bool HasWonThreeClubPlayoff(Club club) => PlaysThreeClubs && PlayoffFinal?.GetWinner() == club;

    /// <summary>Whoever comes from this league into the playoff of the one below has no second chance.</summary>
    public bool HasLostThreeClubPlayoff(Club club) =>
        HasRelegationPlayoff() && Lower is { PlaysThreeClubs: true } lower && lower.PlayoffGames.Exists(x => x.GetLoser() == club);

    /// <summary>The winner and loser of this league's own two legs; level goals count for the club that defends its place.</summary>
    private (Club? Winner, Club? Loser) GetTwoLegResult()
    {
        if (PlayoffGames is not [{ _played: true } first, { _played: true } second, ..]) return (null, null);
        return first.GetLeadWith(second) > 0 ? (first._homeTeam, first._awayTeam) : (first._awayTeam, first._homeTeam);
    }

    private static FixtureGenerator.TargetDate[] Dates(params (int Week, DayOfWeek Day, byte Round)[] games) =>
        [.. games.Select(x => new FixtureGenerator.TargetDate(x.Week, x.Day, 1, x.Round))];
}
