namespace Pitchvane.Game;

/// <summary>What the user keeps elsewhere: his account, and a copy of a career.</summary>
public static partial class CloudDataManager
{
    public enum FileType { SaveGame, Editor }
}
