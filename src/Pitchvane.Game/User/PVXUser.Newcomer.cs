namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    /// <summary>Completes a new user's record with the badges of the slot's last career.</summary>
    public void Initialise()
    {
        UpgradeToLevel(Settings.GetInt(BadgeKey));
        UpgradeToBusinessLevel(Settings.GetInt(BusinessBadgeKey));
        SetInitialDomCupWinners();
        KeepQualificationsInBounds();
    }
}
