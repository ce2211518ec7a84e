namespace Pitchvane.Game;

/// <summary>The user's phone. It takes one call at a time, and rings only where somebody can hear it.</summary>
public static partial class PhoneCallPopUp
{
    public enum PhoneCallType { None, NegotateLoan, NegotiateSponsor, SackedByBoard, Max }

    /// <summary>Somebody rings.</summary>
    public static event Action<PhoneCall>? Rings;

    /// <summary>From the first ring until the phone lies on the desk again.</summary>
    public static bool inPhoneCall { get; private set; }

    public static void SetPendingPhoneCall(PhoneCallType call)
    {
        if (DataManager.UserMsgData() is { } story) story.PendingPhoneCall = (int)call;
    }

    public static bool IsPendingPhoneCall() => DataManager.UserMsgData() is { PendingPhoneCall: not 0 };

    public static void MakePendingCall() => PanelManager.StartPhoneCall((PhoneCallType)DataManager.UserMsgData()!.PendingPhoneCall);

    public static void StartPhoneCall(PhoneCallType kind)
    {
        if (MyClub is { } club) Ring(() => new BoardCall(club));
    }

    public static void StartPhoneCall(PhoneCallType kind, Staff caller, Player player, int endMonth, int fee, int increments, int maxFee)
    {
        if (caller._currentClub is not null) Ring(() => new LoanCall(caller, player, endMonth, fee, increments, maxFee));
    }

    public static void StartPhoneCall(PhoneCallType kind, SponsorTerms offer)
    {
        if (MyClub is { } club) Ring(() => new SponsorCall(club, offer));
    }

    public static void HangUp(PhoneCall call)
    {
        if (!inPhoneCall) return;
        inPhoneCall = false;
        call.End();
    }

    public static void HardReset() => inPhoneCall = false;

    private static void Ring(Func<PhoneCall> makeCall)
    {
        if (inPhoneCall || Rings is not { } rings) return;
        GameController.Instance?.HaltAdvance();
        inPhoneCall = true;
        rings(makeCall());
    }
}
