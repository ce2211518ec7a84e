using System.Collections;

namespace Pitchvane.Game;

/// <summary>Saving a career: everything or nothing.</summary>
public static partial class DataManager
{
    public const int SAVE_VERSION = 19;

    /// <summary>The day from which the career would go on, should the game end now.</summary>
    public static DateTime LastSaved { get; private set; }

    /// <summary>Until it has ended, no day passes and no match begins.</summary>
    public static bool IsSaving => saving is not null;

    /// <summary>
    /// What there is to say when a save has failed: a new career has none before it, and what there was may have been deleted meanwhile.
    /// </summary>
    public static Phrase FailedSave => GlobalFilePath != SaveFolders.Root
        && new[] { GlobalFilePath, SaveFolders.Get(currentSaveSlot, 1), SaveFolders.Get(currentSaveSlot, 2) }.Any(SaveSeal.IsWhole)
            ? "UI_SaveFailed" : "UI_NothingSaved";

    /// <summary>The save that runs beside the game.</summary>
    private static IEnumerator? saving;

    /// <summary>
    /// Saves into the slot's other folder. Throws when anything could not be written; the save before it stays good. A new career
    /// replaces all that the slot held before, once it is safe itself.
    /// </summary>
    public static void SaveGame()
    {
        IOException? trouble = null;
        LongWork.Finish(SaveInParts(x => trouble = x));
        if (trouble is not null) throw trouble;
    }

    /// <summary>
    /// The same beside the game, with a share of every frame. Tells in the end what went wrong, and nothing at all when
    /// <see cref="SaveGame"/> came in between.
    /// </summary>
    public static IEnumerator SaveInParts(Action<IOException?> done)
    {
        StopSaving();
        return saving = LongWork.Spread(LongWork.Guard(WriteCareer(() => End(null)), e =>
        {
            Log.Error($"Save failed: {e}");
            Drop(SaveFolders.Draft);
            End(new IOException(Files.Explain(e), e));
        }), milliseconds: 4); // the user is at work meanwhile

        void End(IOException? trouble)
        {
            saving = null;
            done(trouble);
        }
    }

    private static void StopSaving()
    {
        (saving as IDisposable)?.Dispose();
        saving = null;
    }

    /// <summary>The same for those who have to say why it failed.</summary>
    public static bool TrySave(out string? error)
    {
        try
        {
            SaveGame();
            error = null;
        }
        catch (IOException e)
        {
            Log.Error(e.ToString());
            error = e.Message;
        }
        return error is null;
    }

    /// <summary>What nobody needs any more must not fill the disk; that it does is no reason to fail.</summary>
    private static void Drop(string folder)
    {
        if (Files.Try(() => Files.DeleteFolder(folder)) is { } error) Log.Warning(error);
    }

    private static IEnumerator WriteCareer(Action done)
    {
        var user = CurrentUser ?? throw new InvalidOperationException("there is no career");
        var draft = SaveFolders.Draft;
        Files.ClearFolder(draft);
        user.lastSaveDate = DateManager.gameDate.ToString("dddd d MMMM yyyy", DateCulture);
        FixtureManager.CheckSeason();
        user.KeepUpWithYourself(); // whoever comes back finds himself as good as he is today
        var moment = new Moment();
        var note = default(SlotNote);
        moment.Add(playersBinary, Players);
        moment.Add(clubsBinary, Clubs);
        moment.Add(staffBinary, Staffs);
        moment.Add(SaveFolders.FixtureFile, FixtureManager.AllFixtures);
        moment.Add(PVXUser.userBinary, [user]);
        moment.Add(StaffTransferMarket.FileName, StaffTransferMarket.Describe);
        moment.Add(TransferMarket.FileName, TransferMarket.Describe);
        moment.Add(MailManager.FileName, MailManager.Describe);
        moment.Add(TickerTapeList.FileName, TickerTapeList.Describe);
        moment.Add(PointsAdjustments.FileName, PointsAdjustments.Describe);
        moment.Add(() => (note = SlotNote.OfNow()).ToString());
        yield return moment.TakeDown();
        yield return LongWork.Beside(() =>
        {
            moment.Write(draft);
            SaveVersion.Write(draft, SAVE_VERSION);
            SaveSeal.Write(draft);
        });
        yield return TakeEffect(draft, note);
        done();
    }

    /// <summary>From now on the career goes on from here.</summary>
    private static IEnumerator TakeEffect(string draft, SlotNote note)
    {
        var isNew = GlobalFilePath == SaveFolders.Root;
        var before = SaveFolders.GetLast(currentSaveSlot);
        var number = SaveFolders.GetOther(before);
        var (folder, folderBefore) = (SaveFolders.Get(currentSaveSlot, number), SaveFolders.Get(currentSaveSlot, before));
        yield return LongWork.Beside(() => Files.ReplaceFolder(folder, draft));
        if (isNew) ForgetCareerBefore();
        yield return TakeNote(number, note);
        GlobalFilePath = folder;
        LastSaved = DateManager.gameDate;
        if (isNew) yield return LongWork.Beside(() => Drop(folderBefore));
    }

    /// <summary>Tells the title what the slot holds, and last of all where the good save lies.</summary>
    private static IEnumerator TakeNote(int number, SlotNote note)
    {
        note.Write(currentSaveSlot);
        CarriedValues.Forget();
        Newcomer.Forget();
        SaveFolders.SetLast(currentSaveSlot, number);
        ForcedLoss.Settle();
        var isWritten = false;
        var write = Settings.TakeDown();
        try
        {
            yield return LongWork.Beside(() => isWritten = write());
        }
        finally
        {
            if (!isWritten) Settings.Reload(); // the save before is still the good one
        }
        if (!isWritten) throw new IOException("the settings could not be written");
    }
}
