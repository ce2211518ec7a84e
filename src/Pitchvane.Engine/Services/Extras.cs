namespace Pitchvane.Engine;

/// <summary>Rewarded adverts. On a desktop there are none.</summary>
public interface IAdverts
{
    event Action? Opened;

    event Action? Closed;

    /// <summary>One that was asked for is ready to be shown.</summary>
    event Action? Available;

    event Action? Rewarded;

    event Action<string>? ShowFailed;

    /// <summary>This machine has adverts at all.</summary>
    bool IsAvailable { get; }

    /// <summary>One can be shown at once.</summary>
    bool IsLoaded { get; }

    void Load();

    void Show();
}

public enum ShareResult { Shared, NotShared, Undetermined }

/// <summary>Hands a picture and a text to another program.</summary>
public interface ISharing
{
    bool IsAvailable { get; }

    void Show(string file, string text, string link, string targetApp, Action<ShareResult, string> done);
}

/// <summary>Notes that the machine shows while the game is closed.</summary>
public interface IReminders
{
    bool IsAvailable { get; }

    void Schedule(string title, string text, DateTime fireTime);

    void CancelAll();
}

/// <summary>A machine that offers none of this, and says so.</summary>
public sealed class NoExtras : IAdverts, ISharing, IReminders
{
    event Action? IAdverts.Opened { add { } remove { } }

    event Action? IAdverts.Closed { add { } remove { } }

    event Action? IAdverts.Available { add { } remove { } }

    event Action? IAdverts.Rewarded { add { } remove { } }

    event Action<string>? IAdverts.ShowFailed { add { } remove { } }

    public bool IsAvailable => false;

    public bool IsLoaded => false;

    public void Load() { }

    public void Show() { }

    public void Show(string file, string text, string link, string targetApp, Action<ShareResult, string> done) =>
        done(ShareResult.NotShared, "");

    public void Schedule(string title, string text, DateTime fireTime) { }

    public void CancelAll() { }
}
