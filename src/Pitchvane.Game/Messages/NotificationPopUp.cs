using System.Collections;

namespace Pitchvane.Game;

/// <summary>
/// The short notice of a scene. It leaves by itself, stays while something takes long, or saves the game half a second after
/// it said so. A game without a window has none.
/// </summary>
public sealed class NotificationPopUp : Component
{
    private const float NoticeTime = 1.5f, TroubleTime = 6, SecondsALetter = 0.06f, TimeBeforeSave = 0.5f;

    private float timeOnScreen, timeToStay;
    private bool waitForDismiss, isSaving;

    /// <summary>It came, left, or says something else.</summary>
    public event Action? Changed;

    public static NotificationPopUp? Instance { get; private set; }

    public bool IsShown { get; private set; }

    public string Title { get; private set; } = "";

    public string Message { get; private set; } = "";

    /// <summary>The save that was announced has not ended yet.</summary>
    public bool IsAwaitingSave { get; private set; }

    private static bool IsGameBusy => DataManager.IsSaving || GameController.Instance is { _advancing: true };

    public void ShowNotification(string title, string message, bool waitForDismiss)
    {
        this.waitForDismiss = waitForDismiss;
        Show(title, message, Math.Clamp(message.Length * SecondsALetter, NoticeTime, TroubleTime)); // who has more to say is read longer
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

    protected override void Created() => Instance = this;

    protected override void Frame(float dt)
    {
        if (!IsShown) return;
        timeOnScreen += dt;
        if (IsAwaitingSave)
        {
            if (timeOnScreen > TimeBeforeSave && !isSaving && !IsGameBusy) StartRoutine(Save());
        }
        else if (timeOnScreen > timeToStay && !waitForDismiss) Leave();
    }

    protected override void Destroyed()
    {
        Leave();
        if (Instance == this) Instance = null;
    }

    private void Show(string title, string message, float seconds)
    {
        (Title, Message, IsShown) = (title, message, true);
        (timeOnScreen, timeToStay) = (0, seconds);
        Changed?.Invoke();
    }

    private void Leave()
    {
        IsShown = false;
        Changed?.Invoke();
    }

    /// <summary>Whoever saves at once meanwhile tells himself how it went.</summary>
    private IEnumerator Save()
    {
        isSaving = true;
        var tell = Leave;
        yield return GameController.Save(x => tell = x is null
            ? () => Show(Texts.Get("GameSaved"), "", NoticeTime)
            : () => Show($"{DataManager.FailedSave}", x.Message, TroubleTime));
        IsAwaitingSave = isSaving = false;
        tell();
    }
}
