namespace Pitchvane.Game;

/// <summary>Something about the user in words, kept in step with his record while it stands on a screen.</summary>
public abstract class UserFigure(Font? font, Color? color, TextAlign align) : Text("", font, color, align)
{
    private PVXUser? user;

    public void UpdateText() => Value = DataManager.CurrentUser is { } current ? Read(current) : "";

    protected abstract string Read(PVXUser user);

    /// <summary>Begins or ends to call <see cref="UpdateText"/> whenever the figure changes.</summary>
    protected abstract void Listen(PVXUser user, bool on);

    protected override void Entered()
    {
        user = DataManager.CurrentUser;
        if (user is null) return;
        Listen(user, true);
        UpdateText();
    }

    protected override void Left()
    {
        if (user is not null) Listen(user, false);
        user = null;
    }
}
