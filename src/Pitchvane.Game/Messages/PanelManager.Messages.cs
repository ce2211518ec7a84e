using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>How the rules speak to the player. These work without a screen: what is said waits in its queue.</summary>
public sealed partial class PanelManager
{
    public static void ShowTickerTapeMessage(Voice speaker, TickerTapePanelType panelType, Phrase backBtnText,
        Phrase advanceBtnText, int delay = 0, ITalkContent? carries = null, string? stringParam = null) =>
        TickerTapeList.NewMessage(speaker, panelType, backBtnText, advanceBtnText, delay, carries, stringParam);

    public static void ShowWarning(Voice speaker, string message) =>
        ShowTickerTapeMessage(speaker, TickerTapePanelType.GenericWarning, null, Okay, -1, stringParam: message);

    /// <summary>A refusal that money may still turn.</summary>
    public static void ShowWarning(int fromAgent, string message, Player? paramPlayer)
    {
        if (paramPlayer is null) return;
        ShowTickerTapeMessage(fromAgent, TickerTapePanelType.GenericWarningPlayer, Okay, Persuade, -1, paramPlayer, message);
    }

    public static void ShowWarning(Voice speaker, string message, Staff? paramStaff, bool offeringNewRole)
    {
        if (paramStaff is null) return;
        ShowTickerTapeMessage(speaker, TickerTapePanelType.GenericWarningStaff, Okay, Persuade, -1,
            new Persuasion(paramStaff, IsNewPost: offeringNewRole), message);
    }

    private static Phrase Okay => "ButtonOkay";

    private static Phrase Persuade => "Persuade";
}
