namespace Pitchvane.Game;

/// <summary>Asks before the account and all that it keeps is deleted.</summary>
public sealed class DeleteData_Panel : BasePanel
{
    protected override Element Layout() => new PopUpSheet("UI_DeleteData",
        [new Button("Back", Dismiss), new Button("AGREE", Agree, ButtonStyle.Danger)])
    {
        new Label("DeleteDataMsg", Font.Text17, lines: 0), new Label("UI_DeleteDataKept", lines: 0).Soft(),
    };

    private void Agree()
    {
        CloudDataManager.DeleteUserData();
        Dismiss();
    }
}
