namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    /// <summary>Completes a new user's record with the badges that this machine remembers.</summary>
    public void Initialise()
    {
        UpgradeToLevel(Settings.GetInt(badgeKey));
        UpgradeToBusinessLevel(Settings.GetInt(businessBadgeKey));
        SetInitialDomCupWinners();
        KeepQualificationsInBounds();
    }
}
