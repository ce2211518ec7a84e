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
}
