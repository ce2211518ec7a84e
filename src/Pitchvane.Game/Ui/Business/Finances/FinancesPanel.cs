namespace Pitchvane.Game;

/// <summary>The club's purse at a glance: what it holds, where the season leads it, and who has an opinion about that.</summary>
public sealed partial class FinancesPanel : FinancePage
{
    protected override void Created()
    {
        base.Created();
        SetTicketPricePopUp.ticketPriceChanged += Renew;
    }

    private static void OnChangeMatchDayTicketPrice() => SetTicketPricePopUp.ShowTicketPricePopUp();

    /// <summary>Winning fans is the commercial manager's work; without one somebody has to be found.</summary>
    private static void OnClubFanbase() => Destinations.Go(MyClub?.GetStaffMember(StaffType.CommercialManager) is { } seller
        ? new Way(Destination.Staff, Staff: seller)
        : new Way(Destination.StaffRoom));
}
