namespace Pitchvane.Game;

/// <summary>What a match is called and where it is played, for whoever speaks of it.</summary>
public sealed partial class Fixture
{
    public PlayoffStage PlayoffStage =>
        _fixtureType == FixtureType.Playoffs ? CompetitionManager.GetPlayoffStage(_compID, _round) : default;

    /// <summary>Finals are nobody's home match.</summary>
    public bool IsOnNeutralGround => CompetitionManager.GetRevenueType(this) == 2;

    /// <summary>"League Two · Play-off semi-final".</summary>
    public string GetTitle()
    {
        var name = CompetitionManager.GetCompetitionName(_compID);
        return CompetitionManager.GetRoundName(_compID, _round) is { Length: > 0 } round ? $"{name} · {round}" : name;
    }

    /// <summary>Home or away, in a word.</summary>
    public Phrase GetPlaceFor(Club? club) =>
        IsOnNeutralGround ? "UI_NeutralShort" : _homeTeam == club ? "UI_HomeShort" : "UI_AwayShort";
}
