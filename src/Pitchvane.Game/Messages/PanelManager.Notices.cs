namespace Pitchvane.Game;

/// <summary>Short notices and phone calls.</summary>
public sealed partial class PanelManager
{
    [NotYet("shows a short notice")]
    public static void ShowNotification(string titleTxt, string msgTxt, bool doWaitForDismiss) { }

    [NotYet("saves behind a notice")]
    public static void DoNotifiedSave() { }

    [NotYet("tells whether the save behind the notice is still to come")]
    public static bool WaitingForNotifiedSave() => false;

    public static void ShowLoanedOutMessage(Player player, Club club) => ShowNotification(
        Utils.StringFormat(Texts.Get("EH_{0}Loanto{1}finalised"), player._playerName, club._clubName), "", false);

    public static void ShowQuickHireMessage(Staff staff)
    {
        var role = Utils.GetRoleString(staff.GetStaffRole(true));
        ShowNotification(Utils.StringFormat(Texts.Get("EH_{0}Hired"), role),
            Utils.StringFormat(Texts.Get("EH_{0}Joinsas{1}"), staff._name, role), false);
    }

    [NotYet("shows the notice of an unlocked achievement")]
    public static void ShowAchievementMessage(string achievementStr) { }

    [NotYet("rings: the user's own club")]
    public static void StartPhoneCall(PhoneCallPopUp.PhoneCallType callType) { }

    [NotYet("rings: a manager about a player")]
    public static void StartPhoneCall(PhoneCallPopUp.PhoneCallType callType, Staff staffCaller, Player playerArg,
        int loanExpireMonth, int weeklyFee, int increments, int maxFee)
    { }

    [NotYet("rings: a sponsor")]
    public static void StartPhoneCall(PhoneCallPopUp.PhoneCallType callType, int sponsor, int sponsorshipType, int offer,
        int years, int offersLeft)
    { }

    [NotYet("opens the season's awards, now or when their turn comes")]
    public static void ShowAwardsPanel(bool immediate) { }

    [NotYet("shows how far the new season's preparation is")]
    public static void ShowProcessingPanel() { }

    [NotYet("the job market, right after a job was lost")]
    public static void ShowJobScreenAfterJobLoss() { }

    [NotYet("locks the way to other screens")]
    public static void EnableNavButtons(bool enable) { }
}
