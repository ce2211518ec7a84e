namespace Pitchvane.Game;

/// <summary>The club that the user has in mind.</summary>
public sealed class ClubCreationData
{
    public Country country = Country.England;
    public string clubName = "", groundName = "";

    public Color kitColor1 = new(1, 0, 0), kitColor2 = Color.White, kitColor3 = Color.White;

    public int kitStyle = 1, badge;

    /// <summary>England's last divisions are regional: 1 in the north, 2 in the south.</summary>
    public int region = 1;

    /// <summary>Nobody founds a club without a name or a home.</summary>
    public bool IsComplete => Renaming.Clean(clubName) is not null && Renaming.Clean(groundName) is not null;
}
