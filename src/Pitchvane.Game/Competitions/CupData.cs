namespace Pitchvane.Game;

/// <summary>A domestic knockout cup.</summary>
public sealed partial class CupData : Competition
{
    public readonly List<Round> _rounds = [];

    public CupData(string ID, string displayName, string displayNameShort, Country country, int tier)
    {
        _compID = ID;
        _displayName = displayName;
        _displayNameShort = displayNameShort;
        _country = country;
        _tier = tier;
    }

    public enum RoundType
    {
        OneLeg = 0,
        TwoLeg = 1,
        ReplayOnDraw = 2,
    }

    public enum RankPref
    {
        Top = 0,
        Bottom = 1,
        Random = 2,
    }

    /// <summary>A group of clubs of one tier that enters in a round.</summary>
    public readonly record struct Participants(int _tier, Country _country, int _count, RankPref _rankPref);

    public sealed class Round
    {
        public int _roundIndex;
        public string _roundName = "";
        public RoundType _roundType;
        public string[] _participatingLeagues = [];
        public int _matchCount;
        public int _matchesRemaining;
        public Participants[]? _addParticipants;
        public FixtureGenerator.TargetDate[] _targetDates = [];
    }

    [NotYet("appends a round")]
    public void AddRound(
        int roundIndex, string roundName, RoundType roundType, string[] participatingLeagues,
        FixtureGenerator.TargetDate[] targetDates, Participants[]? addedParticipants)
    { }

    [NotYet("recounts the open ties")]
    public void Reset() { }

    [NotYet("finds a round")]
    public Round? GetRound(int roundIndex) => null;

    [NotYet("names a round")]
    public string GetRoundName(int roundIndex) => "";

    public int GetRoundCount() => _rounds.Count;

    [NotYet("names the winner of the final")]
    public Club? GetCupWinner() => null;
}
