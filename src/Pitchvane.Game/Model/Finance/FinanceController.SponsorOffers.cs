/*
 * Receives the calls that renew sponsors, make offers and open the season, but creates no offer or
 * mail and leaves the sponsor arrays unchanged.
 */
namespace Pitchvane.Game;

/// <summary>Sponsors come and go at the user's club.</summary>
public sealed partial class FinanceController
{
    [NotYet("renews sponsors")]
    public void CheckSponsorshipRenewals() { }

    [NotYet("finds sponsors")]
    public void GenerateNewSponsorshipOffers(SponsorshipType type, bool finalOffer) { }

    [NotYet("finds sponsors")]
    public void CreateSponsorOffer(SponsorshipType type, int startSponsor, int numOffers, bool finalOffer, int mailDelay) { }

    [NotYet("opens the season for sponsors")]
    public void StartSeasonSponsorship() { }
}
