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
        Dismiss();
        if (DataManager.SetDataSet(dataSet) is { } trouble)
        {
            PanelManager.Get<LoadSaveGamePanel>()?.OnLoadFailed(LoadSaveGamePanel.Describe(trouble));
            return;
        }
        LoadingScene.Open(SceneID.PostLogin);
        WorldLoader.Start(DataManager.LoadNewGame(saveSlot));
    }
}
