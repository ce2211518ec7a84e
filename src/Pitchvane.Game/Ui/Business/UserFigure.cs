namespace Pitchvane.Game;

/// <summary>Something about the user in words, kept in step with his record while it stands on a screen.</summary>
/// <param name="listen">Calls what it is given whenever the figure changes, until <paramref name="leave"/>.</param>
public abstract class UserFigure(Func<PVXUser, string> read, Action<PVXUser, Action> listen, Action<PVXUser, Action> leave,
    Font? font, Color? color, TextAlign align) : Text("", font, color, align)
{
    private PVXUser? user;

    public void UpdateText() => Value = DataManager.CurrentUser is { } current ? read(current) : "";

    protected override void Entered()
    {
        user = DataManager.CurrentUser;
        if (user is null) return;
        listen(user, UpdateText);
        UpdateText();
    }

    protected override void Left()
    {
        if (user is not null) leave(user, UpdateText);
        user = null;
    }
}
