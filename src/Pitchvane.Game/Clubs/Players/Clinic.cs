namespace Pitchvane.Game;

/// <summary>The physiotherapist knows a clinic where injuries heal sooner.</summary>
public static class Clinic
{
    /// <summary>He names his price, or says why nobody needs to go.</summary>
    public static void Offer(Player player)
    {
        if (!player.IsInjured() || MyClub is not { } club) return;
        if (!player.IsNearlyFit && club._medicalLevel >= Club.medicalLevelForFreeSpecialistRehab)
            PanelManager.ShowWarning(club, Texts.Get("MedicalRehabWarning"));
        else if (club.GetStaffMember(StaffType.Physiotherapist) is { } physio)
            PanelManager.ShowTickerTapeMessage(physio, TickerTapeEntry.TickerTapePanelType.SpecialistRehab,
                "No Thanks", "PROCEED", -1, player);
    }
}
