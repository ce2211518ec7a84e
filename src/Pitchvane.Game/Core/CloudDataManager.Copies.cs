namespace Pitchvane.Game;

public static partial class CloudDataManager
{
    [NotYet("the account is open")]
    public static bool IsSignedIn => Platform.Backend.IsLoggedIn;

    [NotYet("copies a slot's save")]
    public static void UploadSaveFilesToCloud(int slot, Action onSuccess, Action<string> onFailed) { }

    [NotYet("says what is known of the copy")]
    public static void DoesCloudSaveExist(Action<string[]> saveExists, Action saveNotFound, FileType fileType) => saveNotFound();

    [NotYet("deletes the copy")]
    public static void FireBaseDeleteGameSaveFiles(Action onComplete) => onComplete();

    [NotYet("deletes the account and the copy")]
    public static void DeleteUserData() { }

    [NotYet("tells the account the user's name and face")]
    public static void UpdateDisplayName() { }
}
