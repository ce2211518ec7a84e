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

    /// <summary>The board of the user's club wants a word.</summary>
    public static void MakePendingCall()
    {
        if (MyClub is { } club) Ring(() => new BoardCall(club));
    }

    /// <summary>The manager of a club that would borrow a player.</summary>
    public static void StartPhoneCall(LoanBid bid)
    {
        if (bid.Borrower.GetStaffMember(StaffType.Manager) is { } manager) Ring(() => new LoanCall(manager, bid));
    }

    /// <summary>A sponsor who was asked for more.</summary>
    public static void StartPhoneCall(SponsorTerms offer)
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
