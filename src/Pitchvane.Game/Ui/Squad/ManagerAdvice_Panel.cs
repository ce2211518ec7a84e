using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>What the manager thinks of the user's squad: his eleven, who sits behind it, and who could go.</summary>
public sealed partial class ManagerAdvice_Panel : BasePanel
{
    /// <summary>The last is laid first.</summary>
    private static readonly TickerTapePanelType[] thoughts =
    [
        TickerTapePanelType.ManagersThoughtsIntro,
        TickerTapePanelType.ManagersThoughts3, TickerTapePanelType.ManagersThoughts2, TickerTapePanelType.ManagersThoughts1,
    ];

    private SquadAdvice? advice;
    private bool inSecondFormation;

    private static bool InBoardroom => DataManager.CurrentUser is { InBoardroom: true };

    private static Staff? Manager => MyClub?.GetStaffMember(StaffType.Manager);

    protected override void Created()
    {
        base.Created();
        TickerTapePopUp.OnTacticsChanged += TacticsUpdated;
    }

    /// <summary>He follows nobody home to finish his report.</summary>
    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        foreach (var thought in thoughts) TickerTapeList.RemoveEntriesOfType(thought);
    }

    protected override void Fill()
    {
        if (MyClub is not { } club)
        {
            ShowNobody();
            return;
        }
        advice = new SquadAdvice(club);
        inSecondFormation = false;
        ShowAdvice(club, advice);
    }

    private void TacticsUpdated() => Renew();

    private void SwitchFormation(int chosen)
    {
        inSecondFormation = chosen == 1;
        if (inSecondFormation)
        {
            var (eleven, reserves) = advice!.Rearrange(Manager!.GetSecondaryFormation());
            ShowPlaces(Manager.GetSecondaryFormation(), eleven, reserves);
        }
        else ShowPlaces(Manager!._preferredFormation, advice!.Eleven, advice.Reserves);
    }

    /// <summary>He tells it here and now in his own words, one thing after the other.</summary>
    private static void OnManagersReport()
    {
        if (Manager is not { } manager) return;
        foreach (var thought in thoughts) PanelManager.ShowTickerTapeMessage(manager, thought, null, "ButtonOkay", -1);
    }

    private static void OnTactics() => Destinations.Go(new Way(Destination.ForceTactics, Staff: Manager));

    private void OnReassignSquadNumbers()
    {
        MyClub?._squadController.UpdateSquadStatuses(setSquadNumbers: true);
        Fill();
    }
}
