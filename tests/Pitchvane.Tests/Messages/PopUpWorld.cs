using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Messages;

/// <summary>Two clubs, the user at the first of them, and a screen on which nothing but these pop-ups can come.</summary>
internal sealed class PopUpWorld : IDisposable
{
    private readonly SquadWorld world = new();

    public PopUpWorld(params BasePanel[] popUps)
    {
        Stage.Reset();
        Ui.Reset();
        (Ours, Theirs) = (SquadWorld.AddClub(1), SquadWorld.AddClub(2));
        foreach (var club in new[] { Ours, Theirs }) SquadWorld.FillSquad(club);
        SquadWorld.Start(Ours);
        Quieten();
        Host = new HeadlessHost();
        var group = new PanelGroup(isPopupGroup: true);
        foreach (var popUp in popUps) group.Add(popUp);
        PanelManager.Open(null, group);
    }

    public Club Ours { get; }

    public Club Theirs { get; }

    public HeadlessHost Host { get; }

    public void Dispose()
    {
        Host.Dispose();
        Stage.Reset();
        Ui.Reset();
        Quieten();
        world.Dispose();
    }

    private static void Quieten()
    {
        TickerTapeList.ClearAllMessages();
        Newspaper.HardReset();
        RewardsList.HardReset();
        PhoneCallPopUp.HardReset();
    }
}
