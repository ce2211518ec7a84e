using System.Collections;

namespace Pitchvane.Game;

/// <summary>Loading a career, or the world of a new one: one part of it after another, while the screen shows which.</summary>
public static partial class DataManager
{
    public enum LoadResult { None, NewGame, Career, EarlierSave, UnsealedSave, NewerSave, CopyFailed, Failed }

    /// <summary>A world is loaded and complete.</summary>
    public static bool DataLoaded { get; private set; }

    /// <summary>How the latest load ended.</summary>
    public static LoadResult LastLoad { get; private set; }

    /// <summary>
    /// Loads the slot's last good save and, when that one is damaged, the one before it. A free slot begins with the world
    /// of a new game. The account's copy stands alone.
    /// </summary>
    public static IEnumerator LoadData1(bool loadLocal, int saveSlot)
    {
        if (loadLocal && !SaveFolders.HoldsCareer(saveSlot))
        {
            yield return LoadNewGame(saveSlot);
            yield break;
        }
        (DataLoaded, LastLoad, currentSaveSlot) = (false, LoadResult.None, saveSlot);
        yield return loadLocal ? LoadSlot(saveSlot) : LoadCopy();
        Finish(loadLocal ? LoadResult.Failed : LoadResult.CopyFailed);
    }

    /// <summary>Loads the world of a new game. What the slot holds stays there until the new career is saved.</summary>
    public static IEnumerator LoadNewGame(int saveSlot)
    {
        (DataLoaded, LastLoad, currentSaveSlot) = (false, LoadResult.None, saveSlot);
        yield return TryFolder(SaveFolders.Root, LoadResult.NewGame);
        Finish(LoadResult.Failed);
    }

    /// <summary>
    /// Only when neither save is whole is one opened whose seal, and nothing else, may be damaged. What a newer game has saved is
    /// left to it: an older save would soon take its place.
    /// </summary>
    private static IEnumerator LoadSlot(int slot)
    {
        var last = SaveFolders.GetLast(slot);
        var other = SaveFolders.GetOther(last);
        foreach (var needsSeal in (bool[])[true, false])
        {
            if (LastLoad == LoadResult.None)
                yield return TryFolder(SaveFolders.Get(slot, last), needsSeal ? LoadResult.Career : LoadResult.UnsealedSave, needsSeal);
            if (LastLoad == LoadResult.None) yield return TryFolder(SaveFolders.Get(slot, other), LoadResult.EarlierSave, needsSeal);
        }
    }

    private static IEnumerator LoadCopy()
    {
        string? error = null;
        var isFetched = false;
        CloudDataManager.FetchCopy(() => isFetched = true, x => error = x);
        yield return new Until(() => isFetched || error is not null);
        if (isFetched) yield return TryFolder(SaveFolders.Fetched, LoadResult.Career);
        else Log.Error($"The copy cannot be fetched: {error}");
    }

    private static void Finish(LoadResult failure)
    {
        ProgressText = default;
        if (DataLoaded) return;
        GlobalFilePath = SaveFolders.Root;
        if (LastLoad == LoadResult.None) LastLoad = failure;
    }

    /// <summary>Loads it whole or leaves an empty world; of the user, what he may take into a new career is kept.</summary>
    private static IEnumerator TryFolder(string folder, LoadResult success, bool needsSeal = true)
    {
        ResetDataForRestart();
        Exception? failure = null; // anything may go wrong with a damaged file, and none of it may end the game
        yield return LongWork.Guard(LoadFolder(folder, success == LoadResult.NewGame, needsSeal), e => failure = e);
        if (failure is null)
        {
            (DataLoaded, LastLoad, LastSaved) = (true, success, DateManager.gameDate);
            if (success == LoadResult.NewGame) yield break;
            ForcedLoss.TakeBack();
            if (!CarriedValues.Exist) yield break;
            CarriedValues.Forget();
            Settings.Save();
            yield break;
        }
        Log.Error($"{folder} cannot be loaded: {failure}");
        if (failure is NotSupportedException) LastLoad = LoadResult.NewerSave;
        if (success == LoadResult.Career && folder != SaveFolders.Fetched && CurrentUser is { } user)
            CarriedValues.Keep(user, withReputation: true);
        ResetDataForRestart();
    }

    private static IEnumerator LoadFolder(string folder, bool isNewGame, bool needsSeal)
    {
        GlobalFilePath = folder;
        ProgressText = "LoadingUser";
        yield return null;
        if (!isNewGame) SaveSeal.Check(folder, needsSeal);
        var saveVersion = isNewGame ? SAVE_VERSION : SaveVersion.Read(folder);
        if (saveVersion < 1) throw new InvalidDataException("Nobody knows how the records of the save are to be read");
        if (saveVersion > SAVE_VERSION) throw new NotSupportedException("The save was made by a newer game");
        CurrentUser = isNewGame ? new PVXUser() : PVXUser.Read(Files.ReadBytes(folder + PVXUser.userBinary), saveVersion);
        ProgressText = "LoadingStaff";
        yield return ReadStaff(folder + staffBinary, saveVersion);
        ProgressText = "LoadingClubs";
        yield return ReadClubs(folder + clubsBinary, saveVersion);
        ProgressText = "LoadingPlayers";
        yield return ReadPlayers(folder + playersBinary, saveVersion);
        ProgressText = "LoadingFixtures";
        yield return null;
        yield return isNewGame ? BeginFirstSeason() : ReadSeason(folder, saveVersion);
        InitialiseClubs(isNewGame);
        if (saveVersion < 2 && GetClub(CurrentUser._club) is { } club) CurrentUser.RaiseOldReputation(club);
        yield return null;
        MailManager.ClearNullPlayerEmails();
        YouthManager.Load();
    }

    private static IEnumerator BeginFirstSeason()
    {
        DateManager.SetDate(DateManager.GetGameStartDate());
        CompetitionManager.InitialiseLoadedGame(newGame: true);
        yield return null;
        FixtureManager.GenerateFixtures(firstSeason: true);
    }

    private static IEnumerator ReadSeason(string folder, int saveVersion)
    {
        DateManager.SetDate(CurrentUser!._gameDate);
        StaffTransferMarket.Load(folder);
        TransferMarket.Load(folder);
        MailManager.Load(folder);
        TickerTapeList.Load(folder);
        PointsAdjustments.Load(folder);
        yield return null;
        FixtureManager.LoadFixtures(folder + SaveFolders.FixtureFile, saveVersion);
        yield return null;
        CompetitionManager.InitialiseLoadedGame(newGame: false);
        yield return null;
    }
}
