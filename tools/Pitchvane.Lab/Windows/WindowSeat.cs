using System.Diagnostics;
using System.Numerics;

namespace Pitchvane.Lab;

/// <summary>
/// Before the real window of the game in this process, with a real mouse and keyboard. Whoever sits here thinks on a thread of his
/// own, and the game waits while he does.
/// </summary>
internal sealed class WindowSeat : Component, ISeat
{
    private readonly SemaphoreSlim gamesTurn = new(0), playersTurn = new(0);
    private int framesLeft;

    public WindowSeat()
    {
        var thing = new SceneObject("Player");
        thing.KeepAcrossScenes();
        thing.Add(this);
    }

    /// <summary>From the first frame on the game and he take turns; who began earlier would be a turn ahead for good.</summary>
    public void SitDown() => playersTurn.Wait();

    public void Pass(float seconds)
    {
        framesLeft = (int)(60 * seconds);
        gamesTurn.Release();
        playersTurn.Wait();
    }

    public void PointTo(Element element)
    {
        Ui.Layout();
        var aim = element.InWindow.Centre;
        var pixel = aim * Ui.PixelScale;
        Do("search", "--name", "^Pitchvane$", "mousemove", "--window", "%1", $"{pixel.X:0}", $"{pixel.Y:0}");
        for (var i = 0; i < 50 && Vector2.Distance(Input.Pointer, aim) > 1; i++) Pass(0.1f);
        if (Vector2.Distance(Input.Pointer, aim) > 1)
            throw new PlayFailure($"The pointer was moved to {aim:0}, and the game sees it at {Input.Pointer:0}");
    }

    public void Click()
    {
        Do("mousedown", "1");
        Pass(0.1f);
        Do("mouseup", "1");
        Pass(0.1f);
    }

    public void Press(Key key)
    {
        Do("key", $"{key}");
        Pass(0.1f);
    }

    public void Type(string text)
    {
        Do("type", text);
        Pass(0.1f);
    }

    public void Resize(Vector2 size) => Window.Resize(size);

    public byte[] Picture() => Ui.TakePicture().ToPng();

    /// <summary>There is no game after this one: he goes with it.</summary>
    public void StartAgain()
    {
        gamesTurn.Release();
        Thread.Sleep(Timeout.Infinite);
    }

    public void Dispose() { }

    protected override void Frame(float dt)
    {
        if (--framesLeft > 0) return;
        playersTurn.Release();
        gamesTurn.Wait();
    }

    private static void Do(params string[] words)
    {
        using var hand = Process.Start("xdotool", words);
        hand.WaitForExit();
    }
}
