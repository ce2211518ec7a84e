namespace Pitchvane.Game;

/// <summary>A domestic knockout cup.</summary>
public sealed partial class CupData : Competition
{
    public readonly List<Round> _rounds = [];

    public CupData(CupPlan plan)
    {
        (_compID, _displayName, _displayNameShort, _country, _tier) = (plan.ID, plan.Name, plan.ShortName, plan.Country, plan.Tier);
        AddRounds(plan);
    }

    public enum RoundType
    {
        OneLeg = 0,
        TwoLeg = 1,
        ReplayOnDraw = 2,
    }

    /// <summary>Which clubs of a tier enter first: last season's best, its worst, or any.</summary>
    public enum RankPref
    {
        Top = 0,
        Bottom = 1,
        Random = 2,
    }

    /// <summary>A group of clubs of one tier that enters in a round.</summary>
    public readonly record struct Participants(int _tier, Country _country, int _count, RankPref _rankPref)
    {
        /// <summary>
        /// Every club of the tier, those first that enter first, and behind them the country's others: should leagues have other
        /// sizes than the cup was planned for, the best from below help out, then the last from above.
        /// </summary>
        public IEnumerable<Club> GetCandidates()
        {
            var (tier, country) = (_tier, _country);
            var clubs = DataManager.Clubs.FindAll(x => x._countryID == country);
            var own = clubs.FindAll(x => x.GetTier(false) == tier);
            if (_rankPref == RankPref.Random) Utils.Shuffle(own);
            else own = [.. _rankPref == RankPref.Top ? own.OrderBy(x => x._lastSeasonRank) : own.OrderByDescending(x => x._lastSeasonRank)];
            return own
                .Concat(clubs.Where(x => x.GetTier(false) > tier).OrderBy(x => (x.GetTier(false), x._lastSeasonRank)))
                .Concat(clubs.Where(x => x.GetTier(false) < tier).OrderByDescending(x => (x.GetTier(false), x._lastSeasonRank)));
        }
    }

    public sealed class Round
    {
        public int _roundIndex;
        public string _roundName = "";
        public RoundType _roundType;

        /// <summary>The leagues that keep the round's dates free.</summary>
        public string[] _participatingLeagues = [];
        public int _matchCount;
        public int _matchesRemaining;
        public Participants[]? _addParticipants;
        public FixtureGenerator.TargetDate[] _targetDates = [];

        /// <summary>The rounds are planned by their English names; the player reads his own.</summary>
        public string Title => _roundName switch
        {
            "Final" => Texts.Get("Final"),
            "Semi Final" => Texts.Get("UI_SemiFinals"),
            "Quarter Final" => Texts.Get("UI_QuarterFinals"),
            ['Q', .., var number] => Texts.Get("UI_QualifyingRound", number),
            [.., var number] => Texts.Get("UI_CupRound", number),
            _ => "",
        };
    }

    public void AddRound(
        int roundIndex, string roundName, RoundType roundType, string[] participatingLeagues,
        FixtureGenerator.TargetDate[] targetDates, Participants[]? addedParticipants)
    {
        for (var i = 0; i < targetDates.Length; i++) targetDates[i].round = (byte)roundIndex;
        var round = new Round
        {
            _roundIndex = roundIndex,
            _roundName = roundName,
            _roundType = roundType,
            _participatingLeagues = participatingLeagues,
            _matchCount = targetDates[0].matchCount,
            _matchesRemaining = targetDates[0].matchCount,
            _addParticipants = addedParticipants,
            _targetDates = targetDates,
        };
        var today = DateManager.gameDate;
        if (HasReached(round) || today is { Month: 6, Day: <= 7 })
        {
            var open = GetOpenGames(round);
            if (roundType != RoundType.TwoLeg) round._matchesRemaining = open.Count;
            else if (open.Count < round._matchCount) round._matchesRemaining = open.Count(x => x.IsReturn);
        }
        _rounds.Add(round);
    }

    /// <summary>Counts every round's open ties for the season.</summary>
    public void Reset()
    {
        foreach (var round in _rounds)
        {
            round._matchesRemaining = round._matchCount;
            if (!HasReached(round)) continue;
            var open = GetOpenGames(round);
            round._matchesRemaining = round._roundType == RoundType.TwoLeg ? open.Count(x => x.IsReturn) : open.Count;
        }
    }

    public Round? GetRound(int roundIndex) => _rounds.Find(x => x._roundIndex == roundIndex);

    public string GetRoundName(int roundIndex)
    {
        if (GetRound(roundIndex) is { } round) return round.Title;
        Log.Error($"Round of tournament wanted but does not exist: {_displayName}{roundIndex}");
        return "";
    }

    public int GetRoundCount() => _rounds.Count;

    public Club? GetCupWinner() => GetFinal()?.GetWinner();

    public override bool GoToExtraTime(Fixture fixture)
    {
        var level = fixture.HomeGoals == fixture.AwayGoals;
        switch (GetRound(fixture._round)?._roundType)
        {
            case RoundType.ReplayOnDraw:
                return level && fixture.IsReturn;
            case RoundType.TwoLeg:
                return fixture.IsReturn && FixtureManager.GetLinked(fixture) is { } first
                    && fixture.HomeGoals + first.AwayGoals == fixture.AwayGoals + first.HomeGoals;
            default:
                return level;
        }
    }

    public override int GetRevenueType(Fixture fixture) =>
        fixture._round == _rounds.Count ? 2 : _tier <= 2 ? 1 : 0;

    private static bool HasReached(Round round) => DateManager.GetFixtureWeek() >= round._targetDates[0].targetWeek;

    private Fixture? GetFinal() => FixtureManager.InCompetition(_compID).Find(x => x._round == _rounds.Count);

    private List<Fixture> GetGames(Round round) => FixtureManager.InCompetition(_compID).FindAll(x => x._round == round._roundIndex);

    private List<Fixture> GetOpenGames(Round round) => GetGames(round).FindAll(x => !x._played);
}
