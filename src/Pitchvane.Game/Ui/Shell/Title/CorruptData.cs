namespace Pitchvane.Game;

/// <summary>Says that neither save of a slot can be read, and offers to begin anew.</summary>
public sealed class CorruptData : BasePanel
{
    protected override Element Layout() => new PopUpSheet("UI_CorruptTitle",
        [new Button("UI_CorruptBack", Dismiss), new Button("UI_CorruptRestart", RestartPressed, ButtonStyle.Strong)])
    {
        new Label("UI_CorruptText", Font.Text17, lines: 0),
    };

    private void RestartPressed()
    {
        Dismiss();
        DataManager.RestartLoadProcess();
    }
}
