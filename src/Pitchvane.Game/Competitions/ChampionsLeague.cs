namespace Pitchvane.Game;

/// <summary>The first European competition.</summary>
public sealed partial class ChampionsLeague : ContinentalCompetition
{
    [NotYet("picks the entrants and draws the first qualifying round")]
    public void Initialise() { }

    [NotYet("rebuilds the state from the fixtures")]
    public void Load() { }

    /// <summary>The clubs that enter at the group stage.</summary>
    [NotYet("entrants")]
    public static List<Club> GetThisSeasonsChampionsLeagueR1QualifiersFromMajorLeagues() => [];

    [NotYet("entrants")]
    public static List<Club> GetThisSeasonsChampionsLeagueQ2QualifiersFromMajorLeagues() => [];

    [NotYet("entrants")]
    public static List<Club> GetThisSeasonsChampionsLeagueQ1QualifiersFromMajorLeagues() => [];
}
