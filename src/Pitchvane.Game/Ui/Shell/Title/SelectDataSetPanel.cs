namespace Pitchvane.Game;

/// <summary>The choice between the two casts of players and staff, which begins the new career.</summary>
public sealed partial class SelectDataSetPanel : BasePanel
{
    private int saveSlot;

    public void Show(int slot)
    {
        saveSlot = slot;
        BringIn();
    }

    private void OnStartNewGame(int dataSet)
    {
        CarriedValues.KeepThrough(() => DataManager.Restart(backUpRep: true, saveSlot));
        Dismiss();
        LoadingScene.Open(SceneID.PostLogin);
        Settings.SetInt("Binaryfilescopied", 0);
        DataManager.PostLogin(loadLocal: true, DataManager.GetSaveVersion(saveSlot), saveSlot, dataSet);
    }
}
