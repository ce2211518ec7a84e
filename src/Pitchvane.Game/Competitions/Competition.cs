namespace Pitchvane.Game;

/// <summary>What every competition is: a name, a country, and answers about its fixtures.</summary>
public abstract class Competition
{
    public Country _country;
    public string? _compID;
    public string? _displayName;
    public string? _displayNameShort;

    /// <summary>A league's level in its country, or a cup's rank among its country's cups; 1 is the top.</summary>
    public int _tier;

    public string? Name => _displayName;

    /// <summary>Takes one finished fixture into the competition.</summary>
    public virtual void ReportMatchResult(Fixture fixture, bool skipChecks) { }

    /// <summary>What the competition has to say after a match of the user's club.</summary>
    public virtual void CheckForCompetitionMessages(int result, Fixture fixture, int ourRank, Club opponent, int opponentRank) { }

    /// <summary>Whether a level match goes on to extra time and, still level, to a shoot-out.</summary>
    public virtual bool GoToExtraTime(Fixture fixture) => false;

    /// <summary>0 the home club's gate, 1 a tie of a major domestic cup, 2 a final on neutral ground.</summary>
    public virtual int GetRevenueType(Fixture fixture) => 0;
}
