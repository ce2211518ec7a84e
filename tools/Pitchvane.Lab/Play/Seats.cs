using System.Numerics;

namespace Pitchvane.Lab;

/// <summary>Where a player sits: he points, presses and types, and time passes.</summary>
internal interface ISeat : IDisposable
{
    void Pass(float seconds);

    void PointTo(Element element);

    /// <summary>Where he points.</summary>
    void Click();

    void Press(Key key);

    void Type(string text);

    /// <summary>Pulls the window to another size.</summary>
    void Resize(Vector2 size);

    byte[] Picture();

    /// <summary>He has left the program. Nothing but the files is left of the game before.</summary>
    void StartAgain();
}

/// <summary>Before the headless game. Nobody sees it, so no pictures of grounds are taken until one of the game is wanted.</summary>
internal sealed class HeadlessSeat : ISeat
{
    private HeadlessHost host = Start();

    public void Pass(float seconds) => host.Tick(seconds);

    public void PointTo(Element element) => host.PointTo(element);

    public void Click()
    {
        host.Hold();
        host.LetGo();
    }

    public void Press(Key key) => host.Press(key);

    public void Type(string text) => host.Type(text);

    public void Resize(Vector2 size)
    {
        host.Dispose();
        host = new HeadlessHost(size.X, size.Y);
    }

    public byte[] Picture()
    {
        GroundAlbum.IsClosed = false;
        host.Draw();
        host.Tick(1);
        return host.Picture().ToPng();
    }

    public void StartAgain()
    {
        host.Dispose();
        Stage.Reset();
        Ui.Reset();
        DataManager.ResetDataForRestart();
        Settings.Reload();
        host = Start();
    }

    public void Dispose() => host.Dispose();

    private static HeadlessHost Start()
    {
        GroundAlbum.IsClosed = true;
        var host = new HeadlessHost();
        GameScenes.Start();
        return host;
    }
}
