using System.Collections;

namespace Pitchvane.Game;

/// <summary>Between two scenes: waits for the day to end, saves, and opens the next one.</summary>
public sealed class LoadingScene : Component
{
    public static SceneID s_nextScene;

    /// <summary>What the user chose when the save failed; null while he thinks.</summary>
    private bool? isSaveWanted;

    public static void Open(SceneID next)
    {
        s_nextScene = next;
        Scenes.Load(SceneName.Loading);
    }

    protected override void Started() => StartRoutine(Load());

    /// <summary>The career on the disk stays as it was; after a match the next one must not pay for that.</summary>
    public void GoOnWithoutSaving()
    {
        if (GameController.HasPlayedMyMatch) ForcedLoss.Lift();
        isSaveWanted = false;
    }

    public void TryAgain() => isSaveWanted = true;

    private IEnumerator Load()
    {
        yield return null;
        // A save that runs need not end where another one takes its place.
        yield return new Until(() => GameController.Instance is not { _advancing: true } && (IsSaveDue || !DataManager.IsSaving));
        yield return null;
        for (isSaveWanted = IsSaveDue; isSaveWanted == true && !DataManager.TrySave(out var error);)
        {
            isSaveWanted = null;
            PanelManager.Get<SaveFailed_Panel>()?.Show(this, error!);
            yield return new Until(() => isSaveWanted is not null);
        }
        yield return null;
        if (SceneName.Of(s_nextScene) is { } scene) Scenes.Load(scene);
    }

    /// <summary>
    /// A match begins again when it was not played to its end, so the morning of its day is kept; after it the results are read
    /// while it is saved.
    /// </summary>
    private static bool IsSaveDue =>
        GameController.Instance is not null
        && s_nextScene is not (SceneID.MatchDay or SceneID.PostMatch or SceneID.Stadium or SceneID.PostLogin);
}
