namespace Pitchvane.Game;

/// <summary>
/// A small notice that leaves by itself, stays while something takes long, or saves the game behind its back. It locks
/// nothing.
/// </summary>
public sealed class NotificationPopUp : Component
{
    private const float NoticeTime = 1.5f, TroubleTime = 6, TimeBeforeSave = 0.5f, SlideTime = 0.2f;

    /// <summary>A match that the user ran away from was lost, and no save knows of it yet.</summary>
    public static bool s_lossForced;

    private readonly Text titleText = new(Font.Bold17, lines: 2), messageText = new(Font.Text15, lines: 2);
    private readonly Element sheet;
    private float timeOnScreen, timeToStay;
    private bool waitForDismiss;

    public NotificationPopUp() => sheet = new Row(gap: 16, padding: (14, 20), fill: Palette.Ink)
    {
        new Icon("bell", color: Palette.Lime), new Column { titleText, messageText },
    }.Corner(4).Frame(Palette.Lime, 1.5f).Most(width: 560).In(Theme.On(Palette.Ink)).With(x => x.Place = new(Length.Part(0.5f), 80, default, default, 0.5f));

    /// <summary>The save that was announced has not run yet.</summary>
    public bool IsAwaitingSave { get; private set; }

    /// <summary>The scene's notice; made when it is first needed, and null in a game without a window.</summary>
    public static NotificationPopUp? Get() => PanelManager.Instance is not { Owner: var scene } ? null
        : scene.Get<NotificationPopUp>() ?? scene.Add<NotificationPopUp>();

    public void ShowNotification(string title, string message, bool waitForDismiss)
    {
        this.waitForDismiss = waitForDismiss;
        Show(title, message, NoticeTime);
    }

    public void DoNotificationSave()
    {
        (IsAwaitingSave, waitForDismiss) = (true, false);
        Show(Texts.Get("SavingGame"), "", NoticeTime);
    }

    public void DismissProcessingMessage()
    {
        waitForDismiss = false;
        timeOnScreen = timeToStay;
    }

    protected override void Frame(float dt)
    {
        if (sheet.Parent is null) return;
        timeOnScreen += dt;
        if (IsAwaitingSave)
        {
            if (timeOnScreen > TimeBeforeSave) Save();
        }
        else if (timeOnScreen > timeToStay && !waitForDismiss)
        {
            sheet.Remove();
        }
    }

    protected override void Destroyed() => sheet.Remove();

    private void Show(string title, string message, float seconds)
    {
        (titleText.Value, messageText.Value, messageText.Visible) = (title, message, message.Length > 0);
        (timeOnScreen, timeToStay) = (0, seconds);
        if (sheet.Parent is not null) return;
        Ui.Top.Add(sheet);
        Motion.Start(SlideTime, x => (sheet.Alpha, sheet.Offset) = (x, new(0, -12 * (1 - x))));
    }

    private void Save()
    {
        IsAwaitingSave = false;
        if (s_lossForced)
        {
            Settings.SetInt(GameController.ForceLossKey, 0);
            Settings.Save();
            s_lossForced = false;
        }
        if (DataManager.TrySave(out var error)) Show(Texts.Get("GameSaved"), "", NoticeTime);
        else Show(Texts.Get("UI_SaveFailed"), error!, TroubleTime);
    }
}
