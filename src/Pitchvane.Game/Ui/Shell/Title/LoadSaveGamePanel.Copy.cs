namespace Pitchvane.Game;

/// <summary>The one copy of a career that the account keeps.</summary>
public sealed partial class LoadSaveGamePanel
{
    private sealed record SaveCopy(string Made, string Club, string GameDate, int Slot);

    private void OnSaveLocalSaveToCloud(int slot)
    {
        saveSlot = slot;
        EnterState(LoadSaveState.uploading);
        CloudDataManager.UploadSaveFilesToCloud(slot, OnAllUploadComplete, OnUploadFailed);
    }

    /// <summary>The career that stands in the slot gives way to its copy.</summary>
    private void OnShowLoadCloudSaveWarning(int toSlot)
    {
        if (slots[toSlot - 1] is not { } slot) OnLoadCloudSave(toSlot);
        else Question_Panel.Ask("UI_LoadCopyTitle", Phrase.Plain(Texts.Get("UI_LoadCopyText", slot.Name, SaveSlot.InWords(slot.GameDate))),
            "UI_LoadCopy", () => OnLoadCloudSave(toSlot));
    }

    private void OnLoadCloudSave(int toSlot)
    {
        saveSlot = toSlot;
        StartLoad(local: false);
    }

    private void OnDeleteCloudSave() => Question_Panel.Ask("UI_DeleteCopyTitle", "UI_DeleteCopyText", "UI_DeleteCopy", () =>
    {
        EnterState(LoadSaveState.refreshing);
        CloudDataManager.FireBaseDeleteGameSaveFiles(Fill);
    });

    /// <summary>
    /// A copy can always go back to the slot that it came from, and to the other one as long as no career would be lost.
    /// </summary>
    private bool CanLoadCopyInto(int slot) => copy is { Slot: 1 or 2 } found && (found.Slot == slot || !HasLocalSave);

    private void FindCopy()
    {
        copy = null;
        if (!CloudDataManager.IsSignedIn) return;
        CloudDataManager.DoesCloudSaveExist(info =>
        {
            _ = int.TryParse(info[4], out var slot);
            copy = new(info[0], info[1], info[2], slot);
            ShowSlots();
        }, () => { });
    }

    private void OnAllUploadComplete()
    {
        FindCopy();
        titleString = Texts.Get("CloudSaveUploadSuccessful");
        EnterState(LoadSaveState.none);
    }

    private void OnUploadFailed(string message)
    {
        Log.Error("OnUploadFailed - " + message);
        titleString = message;
        EnterState(LoadSaveState.none);
    }
}
