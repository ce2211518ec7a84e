namespace Pitchvane.Game;

/// <summary>Asks before something is lost. Every scene has one, over everything else.</summary>
public sealed class Question_Panel : BasePanel
{
    private Phrase title, text, note, yes;
    private Action? confirmed;

    /// <summary>Nothing happens unless the user says yes.</summary>
    public static void Ask(Phrase title, Phrase text, Phrase yes, Action confirmed, Phrase note = default)
    {
        if (PanelManager.Get<Question_Panel>() is not { } panel) return;
        (panel.title, panel.text, panel.note, panel.yes, panel.confirmed) = (title, text, note, yes, confirmed);
        panel.Outdate();
        panel.BringIn();
    }

    protected override Element Layout() => new PopUpSheet(title,
        [new Button("UI_GoBack", Dismiss), new Button(yes, Confirm, ButtonStyle.Danger)])
    {
        new Label(text, Font.Text17, lines: 0), note.IsNothing ? null : new Label(note, Font.Text15, lines: 0).Soft(),
    };

    private void Confirm()
    {
        Dismiss();
        confirmed?.Invoke();
    }
}
