namespace Pitchvane.Game;

/// <summary>Where <see cref="LoadingScene"/> goes on to. After PostLogin the world store goes on by itself.</summary>
public enum SceneID { Startup, UserCreation, Loading, Hub, MatchDay, PostMatch, Stadium, PostLogin, EditorAndComps }
