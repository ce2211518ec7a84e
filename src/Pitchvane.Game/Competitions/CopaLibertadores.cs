namespace Pitchvane.Game;

/// <summary>The competition of the Americas.</summary>
public sealed partial class CopaLibertadores : ContinentalCompetition
{
    [NotYet("picks the entrants and draws the groups")]
    public void Initialise() { }

    [NotYet("rebuilds the state from the fixtures")]
    public void Load() { }

    [NotYet("entrants")]
    public static List<Club> GetThisSeasonsCopaLibertadoresQualifiersFromMajorLeagues() => [];
}
