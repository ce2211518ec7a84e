namespace Pitchvane.Game;

/// <summary>Between two scenes: waits for the day to end, saves, and opens the next one.</summary>
public sealed class LoadingScene : Component
{
    public static SceneID s_nextScene;

    [NotYet("waits for the day to end and saves before the next scene")]
    protected override void Started() => Scenes.Load(s_nextScene switch
    {
        SceneID.UserCreation => SceneName.UserCreation,
        SceneID.Hub => SceneName.GameHub,
        _ => SceneName.Startup,
    });
}
