namespace Pitchvane.Game;

public static class SceneName
{
    public const string Startup = "Startup";
    public const string UserCreation = "User Creation";
    public const string Loading = "Loading";
    public const string GameHub = "Game Hub";
    public const string MatchDay = "Match Day Port";
    public const string PostMatch = "Post Match";
    public const string PostMatchPortrait = "Post Match Port";
    public const string Stadium = "Stadium";
    public const string Editor = "Editor&Comps";
    public const string Restart = "Restart";

    /// <summary>Nothing after PostLogin: the world store goes on by itself.</summary>
    public static string? Of(SceneID scene) => scene switch
    {
        SceneID.Startup => Startup,
        SceneID.UserCreation => UserCreation,
        SceneID.Loading => Loading,
        SceneID.Hub => GameHub,
        SceneID.MatchDay => MatchDay,
        SceneID.PostMatch => DataManager.Landscape ? PostMatch : PostMatchPortrait,
        SceneID.Stadium => Stadium,
        SceneID.EditorAndComps => Editor,
        _ => null,
    };
}
