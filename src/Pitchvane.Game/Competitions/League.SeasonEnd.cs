namespace Pitchvane.Game;

public sealed partial class League
{
    /// <summary>
    /// Throws when some league of the season could not be wound up, before any club has moved: a playoff without a winner, or
    /// too few clubs outside the leagues to come up.
    /// </summary>
    public static void CheckSeasonEnd(IReadOnlyList<League> leagues)
    {
        foreach (var league in leagues)
        {
            if (league._playoffs is not (PlayoffType.Standard or PlayoffType.SixTeam) && !league.PlaysThreeClubs) continue;
            if (league.PlayoffFinal?.GetWinner() is null)
                throw new InvalidOperationException($"Playoff final has no winner {league._displayName}");
        }
        foreach (var bottom in leagues.Where(x => x._bottomLeague).GroupBy(x => x._country))
        {
            var needed = bottom.Sum(x => x._automaticRelegation + (x.TakesOutsider() ? 1 : 0));
            var last = bottom.Last();
            if (last.GetDummyClubs().Count(x => x._currentLeague is null) < needed) throw last.TooFewDummyClubs();
        }
    }

    /// <summary>Notes last season's ranks and moves clubs up and down.</summary>
    public void HandlePromotionRelegation()
    {
        // A club that the league above has already taken up through a playoff keeps the mark of its promotion.
        foreach (var club in _teams)
            if (club.GetTier(false) == _tier) club.SetLastSeasonRank();

        if (_tier > 1)
            for (var rank = 1; rank <= _automaticPromotion; rank++) Place(rank).Promote(TierAbove);

        for (var i = 0; i < _automaticRelegation; i++) Place(_teams.Count - i).Relegate(IsSecondBelow(_teams.Count - i));

        SettlePlayoff();
        if (_bottomLeague && _automaticRelegation > 0) TakeInDummyClubs();
    }

    /// <summary>Where the club in this place plays next if it goes up or down; nowhere below the last league.</summary>
    public League? GetNextLeague(int rank, bool isUp) => isUp ? CompetitionManager.GetLeague(_country, TierAbove)
        : _bottomLeague ? null : CompetitionManager.GetLeague(_country, _tier + (IsSecondBelow(rank) ? 2 : 1));

    /// <summary>Two parallel leagues share those who come down.</summary>
    private bool IsSecondBelow(int rank) => Lower is { _splitLeague: true } && (_teams.Count - rank) % 2 == 1;

    /// <summary>Where a promoted club goes: from parallel leagues to the nearest one above both.</summary>
    private sbyte TierAbove
    {
        get
        {
            var tier = _tier - 1;
            if (_splitLeague)
                while (CompetitionManager.GetLeague(_country, tier) is { _splitLeague: true }) tier--;
            return (sbyte)tier;
        }
    }

    private sbyte TierAbovePlayoff => _splitLeague ? TierAbove : (sbyte)Math.Min(_tier - 1, 5);

    private void SettlePlayoff()
    {
        if (_playoffs is PlayoffType.Standard or PlayoffType.SixTeam)
        {
            GetPlayoffChampion().Promote(TierAbovePlayoff);
        }
        else if (DefendsInOwnPlayoff)
        {
            if (GetTwoLegResult() is not ({ } winner, { IsKeptInLeagues: false } loser)
                || winner.GetTier(true) <= loser.GetTier(true)) return;
            winner.Promote((sbyte)_tier);
            loser.Relegate(false);
        }
        else if (PlaysThreeClubs)
        {
            var winner = GetPlayoffChampion();
            var fromAbove = PlayoffGamesByRound[0]._homeTeam;
            if (winner.GetTier(false) == _tier) winner.Promote(TierAbovePlayoff);
            if (winner != fromAbove) fromAbove!.Relegate(false);
        }
    }

    private Club GetPlayoffChampion() =>
        PlayoffFinal?.GetWinner() ?? throw new InvalidOperationException($"Playoff final has no winner {_displayName}");

    /// <summary>Brings up as many clubs from outside as went down; those that went down just now still have their league.</summary>
    private void TakeInDummyClubs()
    {
        if (TakeInDummyClubs(_automaticRelegation) < _automaticRelegation) throw TooFewDummyClubs();
    }

    /// <summary>Says how many there were.</summary>
    private int TakeInDummyClubs(int wanted)
    {
        var clubs = GetDummyClubs().FindAll(x => x._currentLeague is null);
        Utils.Shuffle(clubs);
        foreach (var club in clubs.Take(wanted)) club.Promote((sbyte)_tier);
        return Math.Min(wanted, clubs.Count);
    }

    private bool TakesOutsider() =>
        DefendsInOwnPlayoff && GetTwoLegResult() is ({ } winner, { } loser) && winner.GetTier(true) > loser.GetTier(true);

    private InvalidOperationException TooFewDummyClubs() => new($"Not enough dummy clubs to promote: {_country} {_tier}");
}
