namespace Pitchvane.Game;

/// <summary>The copies of the user's saves that are kept elsewhere.</summary>
public static partial class CloudDataManager
{
    public enum FileType { SaveGame, Editor }

    /// <summary>Has a file of a save read, from the data folder or from the slot's copy.</summary>
    public static void ReadSaveFile(bool loadLocal, int saveSlot, string fileName, Action<int> read, Action giveUp)
    {
        if (loadLocal) read(saveSlot);
        else FireBaseDownLoadFromCloudToFile(saveSlot, read, giveUp, fileName, FileType.SaveGame);
    }

    /// <summary>Brings a file of a slot's copy into the data folder.</summary>
    [NotYet("fetches a file of a save from elsewhere")]
    public static void FireBaseDownLoadFromCloudToFile(int saveSlot, Action<int> onDownloadFinished, Action? onDownloadFailed,
        string filename, FileType fileType) => onDownloadFailed?.Invoke();
}
