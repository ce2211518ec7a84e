using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>The user himself: who he has become, what football he stands for, and the ways out of his job and his career.</summary>
public sealed partial class MainHubManager : BasePanel
{
    private static PVXUser User => DataManager.CurrentUser!;

    /// <summary>Nobody can dismiss a chairman, himself included: he would have to sell.</summary>
    private static bool CanResign => MyClub is not null && User.userRole != PVXUser.UserRole.Chairman;

    protected override void Created()
    {
        base.Created();
        TickerTapePopUp.OnUserDataChange += Refresh;
        HireAgentPopUp.AgentChangedEvent += Refresh;
    }

    protected override void Destroyed()
    {
        TickerTapePopUp.OnUserDataChange -= Refresh;
        HireAgentPopUp.AgentChangedEvent -= Refresh;
        base.Destroyed();
    }

    protected override void Fill()
    {
        ShowUser();
        ShowAgent();
        if (MyClub is { } club) ShowClub(club);
        (football.Visible, job.Visible, boosts.Visible) = (MyClub is not null, CanResign, MyClub is not null);
    }

    /// <summary>Somebody else may have a word in it.</summary>
    private void OnChangePhilosophy(int choice)
    {
        CareerChoices.ChoosePhilosophy(choice + 1);
        ShowClub(MyClub!);
    }

    /// <summary>Something good for the club can begin today.</summary>
    private static void OnAddBoosts() => Destinations.Go(new Way(Destination.Diary));

    private static void OnResign()
    {
        if (User.CanResignFromJob()) PanelManager.ShowTickerTapeMessage(MyClub, TickerTapePanelType.ResignationRequestAccept, "Back", "BtnYes", -1);
        else PanelManager.ShowTickerTapeMessage(MyClub, TickerTapePanelType.ResignationRequestReject, null, "ButtonOkay", -1);
    }

    private static void OnRestartGame() =>
        PanelManager.ShowTickerTapeMessage(MyClub is { } club ? club : Utils.GetRandomAgent(), TickerTapePanelType.Restart, "No Thanks", null, -1);

    private void Refresh()
    {
        if (IsShown) Fill();
    }
}
