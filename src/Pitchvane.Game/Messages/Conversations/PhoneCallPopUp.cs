namespace Pitchvane.Game;

public sealed partial class PhoneCallPopUp
{
    public enum PhoneCallType { None, NegotateLoan, NegotiateSponsor, SackedByBoard, Max }

    public static void SetPendingPhoneCall(PhoneCallType call)
    {
        if (DataManager.UserMsgData() is { } story) story.PendingPhoneCall = (int)call;
    }

    public static bool IsPendingPhoneCall() => DataManager.UserMsgData() is { PendingPhoneCall: not 0 };
}
