using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>How the rules speak to the player. These work without a screen: what is said waits in its queue.</summary>
public sealed partial class PanelManager
{
    public static void ShowTickerTapeMessage(Club? club, TickerTapePanelType panelType, Phrase backBtnText,
        Phrase advanceBtnText, int delay = 0, int param1 = -1, int param2 = -1, int param3 = -1, string? stringParam = null) =>
        TickerTapeList.NewMessage(club, panelType, backBtnText, advanceBtnText, delay, param1, param2, param3, stringParam);

    public static void ShowTickerTapeMessage(Staff? staff, TickerTapePanelType panelType, Phrase backBtnText,
        Phrase advanceBtnText, int delay = 0, int param1 = -1, int param2 = -1, int param3 = -1, string? stringParam = null) =>
        TickerTapeList.NewMessage(staff, panelType, backBtnText, advanceBtnText, delay, param1, param2, param3, stringParam);

    public static void ShowTickerTapeMessage(Player? player, TickerTapePanelType panelType, Phrase backBtnText,
        Phrase advanceBtnText, int delay = 0, int param1 = -1, int param2 = -1, int param3 = -1, string? stringParam = null) =>
        TickerTapeList.NewMessage(player, panelType, backBtnText, advanceBtnText, delay, param1, param2, param3, stringParam);

    public static void ShowTickerTapeMessage(int agent, TickerTapePanelType panelType, Phrase backBtnText,
        Phrase advanceBtnText, int delay = 0, int param1 = -1, int param2 = -1, int param3 = -1, string? stringParam = null) =>
        TickerTapeList.NewMessage(agent, panelType, backBtnText, advanceBtnText, delay, param1, param2, param3, stringParam);

    public static void ShowWarning(Club? fromClub, string message) =>
        ShowTickerTapeMessage(fromClub, TickerTapePanelType.GenericWarning, null, Okay, -1, stringParam: message);

    public static void ShowWarning(Staff? fromStaff, string message) =>
        ShowTickerTapeMessage(fromStaff, TickerTapePanelType.GenericWarning, null, Okay, -1, stringParam: message);

    public static void ShowWarning(Player? fromPlayer, string message) =>
        ShowTickerTapeMessage(fromPlayer, TickerTapePanelType.GenericWarning, null, Okay, -1, stringParam: message);

    public static void ShowWarning(int fromAgent, string message) =>
        ShowTickerTapeMessage(fromAgent, TickerTapePanelType.GenericWarning, null, Okay, -1, stringParam: message);

    /// <summary>A refusal that money may still turn.</summary>
    public static void ShowWarning(int fromAgent, string message, Player? paramPlayer)
    {
        if (paramPlayer is null) return;
        ShowTickerTapeMessage(fromAgent, TickerTapePanelType.GenericWarningPlayer, Okay, Persuade, -1, paramPlayer._pID,
            stringParam: message);
    }

    public static void ShowWarning(Staff? fromStaff, string message, Staff? paramStaff, bool offeringNewRole)
    {
        if (paramStaff is null) return;
        ShowTickerTapeMessage(fromStaff, TickerTapePanelType.GenericWarningStaff, Okay, Persuade, -1, paramStaff._staffID,
            offeringNewRole ? 1 : 0, stringParam: message);
    }

    public static void ShowWarning(int fromAgent, string message, Staff? paramStaff, bool offeringNewRole)
    {
        if (paramStaff is null) return;
        ShowTickerTapeMessage(fromAgent, TickerTapePanelType.GenericWarningStaff, Okay, Persuade, -1, paramStaff._staffID,
            offeringNewRole ? 1 : 0, stringParam: message);
    }

    private static Phrase Okay => "ButtonOkay";

    private static Phrase Persuade => "Persuade";
}
