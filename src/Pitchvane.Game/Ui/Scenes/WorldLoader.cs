using System.Collections;

namespace Pitchvane.Game;

/// <summary>Loads while a screen is shown, and opens the scene that comes next.</summary>
internal sealed class WorldLoader : Component
{
    /// <summary>It outlives the scene in which it began.</summary>
    public static void Start(IEnumerator load)
    {
        var thing = new SceneObject("World Loader");
        thing.KeepAcrossScenes();
        thing.Add<WorldLoader>().StartRoutine(Run(thing, load));
    }

    /// <summary>The career is loaded and goes on.</summary>
    public static void OpenOffice()
    {
        DataManager.OpenCareer();
        HubScene.WearClubColours();
        LoadingScene.Open(SceneID.Hub);
    }

    private static IEnumerator Run(SceneObject thing, IEnumerator load)
    {
        yield return null;
        yield return LongWork.Spread(load);
        Objects.Destroy(thing);
        GoOn();
    }

    private static void GoOn()
    {
        LoadSaveGamePanel.overrideTitleMsg = Texts.Get("Load complete");
        switch (DataManager.LastLoad)
        {
            case DataManager.LoadResult.NewGame:
                Scenes.Load(SceneName.UserCreation);
                break;
            case DataManager.LoadResult.Career:
                OpenOffice();
                break;
            case DataManager.LoadResult.EarlierSave or DataManager.LoadResult.UnsealedSave:
                PanelManager.Show<DamagedSave>();
                break;
            case DataManager.LoadResult.NewerSave:
                PanelManager.Get<LoadSaveGamePanel>()?.OnLoadFailed(Texts.Get("UI_NewerSave"));
                break;
            case DataManager.LoadResult.CopyFailed:
                PanelManager.Get<LoadSaveGamePanel>()?.OnLoadFailed(Texts.Get("UI_CopyFailed"));
                break;
            default:
                OfferNewStart();
                break;
        }
    }

    /// <summary>Neither save can be read: what now is for the user to say.</summary>
    private static void OfferNewStart()
    {
        if (PanelManager.Get<LoadSaveGamePanel>() is { } title)
        {
            title.OnLoadFailed("");
            PanelManager.Show<CorruptData>();
            return;
        }
        LoadSaveGamePanel.restartCycle = LoadSaveGamePanel.RestartCycle.GameRestart;
        Scenes.Load(SceneName.Startup);
    }
}
