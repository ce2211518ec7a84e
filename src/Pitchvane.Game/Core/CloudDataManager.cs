namespace Pitchvane.Game;

/// <summary>The copies of the user's saves that are kept elsewhere.</summary>
public static partial class CloudDataManager
{
    public enum FileType { SaveGame, Editor }

    /// <summary>Brings a file of a slot's copy into the data folder.</summary>
    [NotYet("fetches a file of a save from elsewhere")]
    public static void FireBaseDownLoadFromCloudToFile(int saveSlot, Action<int> onDownloadFinished, Action? onDownloadFailed,
        string filename, FileType fileType) => onDownloadFailed?.Invoke();
}
