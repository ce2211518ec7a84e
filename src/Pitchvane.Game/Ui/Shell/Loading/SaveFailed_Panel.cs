namespace Pitchvane.Game;

/// <summary>The career could not be saved on the way to another scene: the user decides.</summary>
public sealed class SaveFailed_Panel : BasePanel
{
    private LoadingScene? loading;
    private Label left = null!;
    private Text trouble = null!;
    private string error = "";

    protected override bool AllowBackOnEsc => false;

    public void Show(LoadingScene scene, string message)
    {
        (loading, error) = (scene, message);
        BringIn();
    }

    protected override Element Layout() => new PopUpSheet("UI_SaveFailedTitle",
    [
        new Button("UI_ToTitle", Restart.GoToTitle, ButtonStyle.Danger),
        new Button("UI_GoOnUnsaved", GoOn),
        new Button("UI_TryAgain", TryAgain, ButtonStyle.Strong),
    ])
    {
        (left = new Label(default, Font.Text17, lines: 0)),
        (trouble = new Text(Font.Text15, Palette.Bad, lines: 0)),
    };

    protected override void Fill() => (left.Value, trouble.Value) = (DataManager.FailedSave, error);

    private void TryAgain()
    {
        Dismiss();
        loading?.TryAgain();
    }

    private void GoOn()
    {
        Dismiss();
        loading?.GoOnWithoutSaving();
    }
}
