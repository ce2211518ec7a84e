using System.Globalization;

namespace Pitchvane.Game;

/// <summary>The club's purse at a glance: what it holds, where the season leads it, and who has an opinion about that.</summary>
public sealed partial class FinancesPanel : FinancePage
{
    protected override void Created()
    {
        base.Created();
        SetTicketPricePopUp.ticketPriceChanged += Renew;
    }

    protected override void Destroyed()
    {
        SetTicketPricePopUp.ticketPriceChanged -= Renew;
        base.Destroyed();
    }

    private static void OnChangeMatchDayTicketPrice()
    {
        if (DateManager.gameDate is not { Month: 6, Day: <= 15 }) SetTicketPricePopUp.ShowTicketPricePopUp(SetTicketPricePopUp.TicketType.StandardTicket, null);
    }

    /// <summary>Winning fans is the commercial manager's work; without one somebody has to be found.</summary>
    private static void OnClubFanbase() => Destinations.Go(MyClub?.GetStaffMember(StaffType.CommercialManager) is { } seller
        ? new Way(Destination.Staff, Staff: seller)
        : new Way(Destination.StaffRoom));

    /// <summary>Empty while there is nothing to compare with.</summary>
    internal static string GetChange(int now, int last) => last <= 0 ? ""
        : Texts.Get("UI_PerCent", ((int)((now - (double)last) / last * 100)).ToString("+0;−0;0", CultureInfo.InvariantCulture));
}
