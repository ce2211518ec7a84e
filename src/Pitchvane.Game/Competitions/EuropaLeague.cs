namespace Pitchvane.Game;

/// <summary>The second European competition.</summary>
public sealed partial class EuropaLeague : ContinentalCompetition
{
    [NotYet("picks the entrants and draws the qualifying round")]
    public void InitialiseQualifiers() { }

    [NotYet("draws the groups")]
    public void InitialiseGroupStage(List<Club> participants) { }

    [NotYet("rebuilds the state from the fixtures")]
    public void Load() { }

    [NotYet("entrants")]
    public static List<Club> GetThisSeasonsEuropaLeagueQualifiersFromMajorLeagues(List<Club> championsLeagueParticipants) => [];
}
