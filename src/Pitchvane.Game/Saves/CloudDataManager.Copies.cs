using System.Globalization;

namespace Pitchvane.Game;

/// <summary>
/// One copy of a career that the account keeps. Two equal stamps say that it is whole. The first is written once all files are sent:
/// from then on nothing is missing, and a copy that breaks off is finished later.
/// </summary>
public static partial class CloudDataManager
{
    private const int LargestFile = 64 << 20;
    private const string StartKey = "integrityCheck1", EndKey = "integrityCheck2", SavedKey = "saveDate", ClubKey = "club",
        GameDateKey = "gameDate", VersionKey = "saveVersion", SlotKey = "saveSlot";

    /// <summary>Nothing else is ever sent or fetched.</summary>
    public static readonly string[] fileList =
    [
        PVXUser.userBinary, DataManager.staffBinary, DataManager.clubsBinary, DataManager.playersBinary, SaveFolders.FixtureFile,
        StaffTransferMarket.FileName, TransferMarket.FileName, MailManager.FileName, TickerTapeList.FileName, PointsAdjustments.FileName,
        SaveSeal.FileName,
    ];

    private static string Entity => Platform.Backend.AccountId;

    /// <summary>Copies the slot's last good save. The first thing that fails ends it, and the copy then does not count.</summary>
    public static void UploadSaveFilesToCloud(int slot, Action onSuccess, Action<string> onFailed)
    {
        var folder = SaveFolders.Get(slot, SaveFolders.GetLast(slot));
        var stamp = Clock.UtcTicks.ToString(CultureInfo.InvariantCulture);
        if (Array.Find(fileList, x => !Files.Exists(folder + x)) is { } missing)
        {
            onFailed($"{missing} is missing");
            return;
        }
        AbortUploads(0, () => Platform.Backend.OpenUploads(Entity, fileList, addresses => Send(0, addresses), Fail));

        void Send(int file, Dictionary<string, string> addresses)
        {
            if (file == fileList.Length) Platform.Backend.WriteData(Describe(slot, stamp), () => Finish(stamp, onSuccess, Fail), Fail);
            else Platform.Transfers.Put(addresses[fileList[file]], Files.ReadBytes(folder + fileList[file]),
                () => Send(file + 1, addresses), onFailed);
        }

        void Fail(int code, string report) => onFailed(report);
    }

    /// <summary>Tells when the copy was made, of which club, on which day of the game, in which version and of which slot.</summary>
    public static void DoesCloudSaveExist(Action<string[]> saveExists, Action saveNotFound) => Platform.Backend.ReadData(values =>
    {
        string[] found = [.. new[] { SavedKey, ClubKey, GameDateKey, VersionKey, SlotKey }.Select(x => values.GetValueOrDefault(x, ""))];
        var start = values.GetValueOrDefault(StartKey, "");
        if (start.Length == 0 || !found.Index().All(x => x.Index == 1 || x.Item.Length > 0)) saveNotFound();
        else if (start == values.GetValueOrDefault(EndKey)) saveExists(found);
        else Finish(start, () => saveExists(found), (_, _) => saveNotFound());
    }, (_, _) => saveNotFound());

    /// <summary>Brings the copy into a folder of its own. The account keeps its version by itself; here it lies with the files.</summary>
    public static void FetchCopy(Action onSuccess, Action<string> onFailed)
    {
        var version = 0;
        Files.ClearFolder(SaveFolders.Fetched);
        DoesCloudSaveExist(found =>
        {
            _ = int.TryParse(found[3], out version);
            Platform.Backend.ListFiles(Entity, addresses => Fetch(0, addresses), (_, report) => onFailed(report));
        }, () => onFailed("there is no whole copy"));

        void Fetch(int file, Dictionary<string, string> addresses)
        {
            if (file == fileList.Length) Keep(() => SaveVersion.Write(SaveFolders.Fetched, version), onSuccess);
            else if (!addresses.TryGetValue(fileList[file], out var address)) onFailed($"{fileList[file]} is missing");
            else Platform.Transfers.Get(address, bytes =>
            {
                if (bytes.Length > LargestFile) onFailed($"{fileList[file]} is too large");
                else Keep(() => Files.WriteBytes(SaveFolders.Fetched + fileList[file], bytes), () => Fetch(file + 1, addresses));
            }, onFailed);
        }

        void Keep(Action write, Action then)
        {
            if (Files.Try(write) is { } error) onFailed(error);
            else then();
        }
    }

    /// <summary>From the first step on the copy does not count any more.</summary>
    public static void FireBaseDeleteGameSaveFiles(Action onComplete) => Platform.Backend.WriteData(
        new() { [SavedKey] = "", [ClubKey] = "", [GameDateKey] = "", [VersionKey] = "", [StartKey] = "", [EndKey] = "" },
        () => Platform.Backend.DeleteFiles(Entity, fileList, onComplete, (_, _) => onComplete()), (_, _) => onComplete());

    /// <summary>Puts the files that were sent into the place of those before them.</summary>
    private static void Finish(string stamp, Action onSuccess, ServiceFailure onFailed) => Platform.Backend.FinishUploads(Entity, fileList,
        () => Platform.Backend.WriteData(new() { [EndKey] = stamp }, onSuccess, onFailed), onFailed);

    /// <summary>An upload that broke off stands in the way of the next.</summary>
    private static void AbortUploads(int file, Action done)
    {
        if (file == fileList.Length) done();
        else Platform.Backend.AbortUpload(Entity, fileList[file],
            () => AbortUploads(file + 1, done), (_, _) => AbortUploads(file + 1, done));
    }

    private static Dictionary<string, string> Describe(int slot, string stamp) => new()
    {
        [SavedKey] = Clock.LocalNow.ToString("M/d/yyyy", DataManager.DateCulture),
        [ClubKey] = Settings.GetString(slot == 1 ? DataManager.localSaveClubPref : DataManager.localSaveClubPref2),
        [GameDateKey] = Settings.GetString(slot == 1 ? DataManager.localSaveGameDatePref : DataManager.localSaveGameDatePref2),
        [VersionKey] = DataManager.GetSaveVersion(slot).ToString(CultureInfo.InvariantCulture),
        [SlotKey] = slot.ToString(CultureInfo.InvariantCulture),
        [StartKey] = stamp,
    };
}
