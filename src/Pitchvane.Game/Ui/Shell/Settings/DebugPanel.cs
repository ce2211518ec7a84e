/*
 * Shows a number that changes with the local date and empties the mail inbox once the player types
 * it back and confirms. Each press of the okay button parses the field, compares it with the code
 * worked out afresh for today, and ends in HandleResult, directly for a wrong code or by way of a
 * question for the right one. No code is stored, so the one shown and the one checked agree only
 * while the date stays the same.
 */
using System.Globalization;

namespace Pitchvane.Game;

/// <summary>Empties the inbox for whoever knows the code of the day. It guards nothing: it only keeps fingers from slipping.</summary>
public sealed class DebugPanel : BasePanel
{
    public enum CodeType { clearEmails, invlidCode }

    private const double scale = 977;
    private const int modulus = 1_000_003;

    private static readonly DateTime reference = new(2020, 1, 1);

    private TextField inputNumber = null!;
    private Text activationMsg = null!;

    /// <summary>Another one each day; -1 for what no code opens.</summary>
    public static int GetCurrentCode(CodeType type) =>
        type == CodeType.clearEmails ? (int)((Clock.LocalNow.Date - reference).TotalSeconds / scale % modulus) : -1;

    /// <summary>
    /// A code below 1 opens nothing, so neither the -1 for unreadable input nor the 0 of the
    /// reference day can match. One day later 86400 / 977 is 88.4, cut to 88.
    /// </summary>
    public static CodeType AuthenticateCode(int code) =>
        GetCurrentCode(CodeType.clearEmails) is >= 1 and var current && code == current ? CodeType.clearEmails : CodeType.invlidCode;

    protected override Element Layout() => new PopUpSheet("UI_Developers",
        [new Button("UI_ListPictures", Debugger.ListLoadedTextures, ButtonStyle.Quiet), new Button("UI_GoBack", Dismiss),
        new Button("ButtonOkay", OnActivateCode, ButtonStyle.Strong)])
    {
        new Text(Texts.Get("UI_CodeOfTheDay", GetCurrentCode(CodeType.clearEmails)), Font.Text17, lines: 0),
        (inputNumber = new TextField(changed: _ => OnValueChanged(), mode: TextFieldMode.Number, maxLength: 9)),
        (activationMsg = new Text(Font.Bold15, lines: 0)),
    };

    protected override void Fill() => (inputNumber.Value, activationMsg.Value) = ("", "");

    private void OnValueChanged() => activationMsg.Value = "";

    private void OnActivateCode()
    {
        // Empty or unreadable text becomes -1; nine digits always fit an int.
        var result = AuthenticateCode(int.TryParse(inputNumber.Value, CultureInfo.InvariantCulture, out var code) ? code : -1);
        if (result == CodeType.clearEmails)
            Question_Panel.Ask("UI_EmptyInbox", "UI_EmptyInboxText", "UI_EmptyInbox", () => HandleResult(result));
        else HandleResult(result);
    }

    private void HandleResult(CodeType result)
    {
        if (result == CodeType.clearEmails) MailManager.ClearMail(includingPending: false);
        activationMsg.Value = Texts.Get(result == CodeType.clearEmails ? "EmailsCleared" : "InvalidCode");
    }
}
