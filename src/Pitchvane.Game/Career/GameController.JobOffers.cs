namespace Pitchvane.Game;

/// <summary>Clubs that would like to have the user.</summary>
public sealed partial class GameController
{
    [NotYet("agents bring offers")]
    public void CheckForAgentJobOffers() { }

    [NotYet("a club that has fired too many managers asks for the user")]
    public void CheckForJobOfferAfterErraticSackings() { }

    [NotYet("a disappointed club asks for the user")]
    public void CheckForJobOfferFromTeamBelowExpectations() { }

    [NotYet("a good season brings offers")]
    public void CheckForEndOfSeasonJobOffers(bool targetsReached, bool financesAcceptable) { }
}
