namespace Pitchvane.Tests;

/// <summary>A manager of a small club in his office, on the first day of his career.</summary>
public sealed class HubWorld : IDisposable
{
    private readonly CareerWorld career;

    public HubWorld()
    {
        Stage.Reset();
        Ui.Reset();
        Host = new HeadlessHost();
        career = new CareerWorld(role: PVXUser.UserRole.Manager);
        Club = DataManager.Clubs.Find(x => x._countryID == Country.England && x._tier == 3)!;
        Game.SetClub(Club, 3, customClub: false, anyClubMode: false, PVXUser.UserRole.Manager);
        GameScenes.Define();
        HubScene.Open();
        Host.Tick(1);
    }

    public HeadlessHost Host { get; }

    public GameController Game => career.Game;

    public Club Club { get; }

    public void Dispose()
    {
        Host.Dispose();
        Stage.Reset();
        Ui.Reset();
        career.Dispose();
    }
}
