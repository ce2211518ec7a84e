using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>The phone rings on the desk. Whoever does not take it hears it a second time; after that the caller gives up.</summary>
public sealed partial class PhoneCall_Panel : HubPopUp, IComesByItself
{
    private const float timeToNextLetter = 0.015f, timeForGoodbye = 2, timeBetweenCalls = 1;

    private PhoneCall? call;
    private bool hasRungTwice, isSaid;
    private float ringing;

    public Turn Turn => Turn.PhoneCall;

    public bool IsPending => PhoneCallPopUp.IsPendingPhoneCall() && !PhoneCallPopUp.inPhoneCall && MyClub is not null;

    /// <summary>A phone is not left lying: it is answered or not.</summary>
    protected override bool AllowBackOnEsc => false;

    public void ShowNext() => PhoneCallPopUp.MakePendingCall();

    protected override void Created()
    {
        base.Created();
        PhoneCallPopUp.Rings += Ring;
    }

    protected override void Destroyed()
    {
        FallSilent();
        if (call is not null) PhoneCallPopUp.HardReset(); // the line is free in the next scene
        base.Destroyed();
    }

    /// <summary>However it comes to be put away, nobody else is kept from ringing.</summary>
    internal override void Dismiss(bool calledByManager)
    {
        FallSilent();
        SoundManager.PlaySoundEffect(SFX.hangUp);
        base.Dismiss(calledByManager);
        if (call is not { } ended) return;
        call = null;
        PhoneCallPopUp.HangUp(ended);
    }

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        PanelManager.Get<HomeScreen_Panel>()?.BringIn();
        TickerTapeList.ShowNextMessage();
    }

    protected override void Fill()
    {
        if (call is not { IsAnswered: true }) return;
        if (isSaid) words.Value = call.Words;
        else Speak();
    }

    protected override void ActivePanelUpdate()
    {
        if (call is { IsAnswered: true } && words.IsTyping) voice.Repaint();
        else if (call is { IsAnswered: false } && phone.Interactable) Shake();
    }

    /// <summary>It rings for a good second and is quiet for another one.</summary>
    private void Shake()
    {
        var before = Strength(ringing);
        ringing += Clock.FrameTime;
        if (before <= 0 && Strength(ringing) <= 0) return;
        phone.Turn = -4 + 1.2f * Strength(ringing) * MathF.Sin(ringing * 80);
        waves.Repaint();
    }

    private static float Strength(float seconds) => MathF.Max(0, MathF.Sin(seconds * 2.2f));

    private void Ring(PhoneCall next)
    {
        (call, hasRungTwice, isSaid, ringing) = (next, false, false, 0);
        Outdate();
        SoundManager.PlaySoundEffect(SFX.incomingCall, loop: true);
        BringIn();
    }

    private void OnAnswer()
    {
        FallSilent();
        call!.Answer();
        Outdate();
    }

    private void OnHangUp()
    {
        if (hasRungTwice)
        {
            Dismiss();
            return;
        }
        FallSilent();
        SoundManager.PlaySoundEffect(SFX.hangUp);
        (hasRungTwice, phone.Interactable, phone.Alpha) = (true, false, 0.5f);
        Countdown.Start(timeBetweenCalls, RingAgain);
    }

    private void RingAgain()
    {
        if (call is null || !IsShown) return;
        (phone.Interactable, phone.Alpha) = (true, 1);
        SoundManager.PlaySoundEffect(SFX.incomingCall, loop: true);
    }

    /// <summary>An answer that fails, or leaves nothing to say, ends the call, so that nobody is held on the line.</summary>
    private void Reply(Action answer)
    {
        try
        {
            var words = call!.Words;
            answer();
            if (call is { IsOver: true } && call.Words == words)
            {
                Dismiss();
                return;
            }
            isSaid = false;
            Outdate();
        }
        catch (Exception e)
        {
            Log.Error($"The call failed: {e}");
            Dismiss();
        }
    }

    private void Speak()
    {
        SoundManager.PlaySoundEffect(SFX.phoneCall, loop: true);
        face.Speak(true);
        words.Type(call!.Words, Listen);
    }

    private void Listen()
    {
        isSaid = true;
        face.Speak(false);
        voice.Repaint();
        SoundManager.StopSoundEffect(SFX.phoneCall);
        var speaker = call;
        if (call is { IsOver: true })
            Countdown.Start(timeForGoodbye, () => { if (call == speaker && IsShown) Dismiss(); });
    }

    private static void FallSilent()
    {
        SoundManager.StopSoundEffect(SFX.incomingCall);
        SoundManager.StopSoundEffect(SFX.phoneCall);
    }
}
