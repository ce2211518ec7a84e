using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>The phone rings on the desk. Whoever does not take it hears it a second time; after that the caller gives up.</summary>
public sealed partial class PhoneCall_Panel : HubPopUp, IComesByItself
{
    private const float timeToNextLetter = 0.015f, timeForGoodbye = 2, timeBetweenCalls = 1;

    /// <summary>Of its sound: two rings, then it is quiet, until it begins anew.</summary>
    private const float ring = 0.6f, quietAfter = 1.2f, beginsAnew = 3;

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

    private void Shake()
    {
        ringing += Clock.FrameTime;
        if (ringing % beginsAnew < quietAfter + 0.3f) ShowRinging(); // its waves go a moment later
    }

    private void ShowRinging()
    {
        phone.Turn = -4 + 1.2f * Strength(ringing) * MathF.Sin(ringing * 80);
        waves.Repaint();
    }

    private static float Strength(float seconds) =>
        seconds % beginsAnew is > 0 and < quietAfter and var now ? MathF.Abs(MathF.Sin(now * MathF.PI / ring)) : 0;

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
        (hasRungTwice, phone.Interactable, phone.Alpha, ringing) = (true, false, 0.5f, 0);
        ShowRinging();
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
