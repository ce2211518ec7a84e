namespace Pitchvane.Game;

/// <summary>The way to the barber's, for whoever needs a new look.</summary>
public sealed partial class PanelManager
{
    public static void ShowAvatarEditorPopUp() => ShowAvatarEditor(x => x.EditUser());

    public static void ShowAvatarEditorPopUp(Player player) => ShowAvatarEditor(x => x.EditPlayer(player));

    public static void ShowAvatarEditorPopUp(Staff staff) => ShowAvatarEditor(x => x.EditStaff(staff));

    private static void ShowAvatarEditor(Action<AvatarCreationPanel_3D> choose)
    {
        if (Get<AvatarCreationPanel_3D>() is not { } editor)
        {
            Log.Error("Avatar editor popup does not exist");
            return;
        }
        choose(editor);
        editor.BringIn();
    }
}
