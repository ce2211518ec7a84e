namespace Pitchvane.Game;

public sealed partial class Club
{
    /// <summary>In the last days of May those who end their careers say so, not all on one day.</summary>
    public void CheckForRetiringPlayersAndStaffMessages(DateTime today)
    {
        foreach (var player in _squadController._allPlayers.ToArray())
            if (player._retiring && !player.IsOnLoan() && player.GetContractExpiryYear() <= today.Year
                && IsFarewell(today, player._preferredPlaystyle))
                SayFarewell(player);
        if (GetStaffMember(StaffType.Manager) is { _retiring: true, IsCaretaker: false } manager
            && manager.GetContractExpiryYear() <= today.Year && IsFarewell(today, manager._preferredPlaystyle))
            SayFarewell(manager);
    }

    private static bool IsFarewell(DateTime today, sbyte playStyle) => today.Date == new DateTime(today.Year, 5, 20).AddDays(2 * playStyle);

    private static void SayFarewell(Voice speaker) =>
        PanelManager.ShowTickerTapeMessage(speaker, TickerTapeEntry.TickerTapePanelType.RetiringPerson, null, "ButtonOkay");
}
