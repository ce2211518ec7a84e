using System.Collections;

namespace Pitchvane.Game;

/// <summary>Loading a career, or the world of a new one: one part of it after another, while the screen shows which.</summary>
public static partial class DataManager
{
    public enum LoadResult { None, NewGame, Career, EarlierSave, CopyFailed, Failed }

    /// <summary>A world is loaded and complete.</summary>
    public static bool DataLoaded { get; private set; }

    /// <summary>How the latest load ended.</summary>
    public static LoadResult LastLoad { get; private set; }

    /// <summary>
    /// Loads the slot's last good save and, when that one is damaged, the one before it. A free slot begins with the world
    /// of a new game. The account's copy stands alone.
    /// </summary>
    public static IEnumerator LoadData1(bool loadLocal, int saveVersion, int saveSlot)
    {
        (DataLoaded, LastLoad, currentSaveSlot) = (false, LoadResult.None, saveSlot);
        if (!loadLocal) yield return FetchCopy();
        if (LastLoad == LoadResult.CopyFailed) yield break;
        var last = SaveFolders.GetLast(saveSlot);
        var other = SaveFolders.GetOther(last);
        if (!loadLocal) yield return TryFolder(SaveFolders.Fetched, saveVersion, LoadResult.Career);
        else if (!SaveFolders.HoldsCareer(saveSlot)) yield return TryFolder(SaveFolders.Root, saveVersion, LoadResult.NewGame);
        else
        {
            yield return TryFolder(SaveFolders.Get(saveSlot, last), saveVersion, LoadResult.Career);
            if (!DataLoaded) yield return TryFolder(SaveFolders.Get(saveSlot, other), saveVersion, LoadResult.EarlierSave);
            if (LastLoad == LoadResult.EarlierSave) SaveFolders.SetLast(saveSlot, other);
        }
        ProgressText = default;
        if (DataLoaded) yield break;
        GlobalFilePath = SaveFolders.Root;
        LastLoad = loadLocal ? LoadResult.Failed : LoadResult.CopyFailed;
    }

    private static IEnumerator FetchCopy()
    {
        bool? isFetched = null;
        CloudDataManager.FetchCopy(() => isFetched = true, error =>
        {
            Log.Error($"The copy cannot be fetched: {error}");
            isFetched = false;
        });
        yield return new Until(() => isFetched != null);
        if (isFetched == false) LastLoad = LoadResult.CopyFailed;
    }

    /// <summary>Loads it whole or leaves an empty world; of the user, what he may take into a new career is kept.</summary>
    private static IEnumerator TryFolder(string folder, int saveVersion, LoadResult success)
    {
        ResetDataForRestart();
        var steps = LongWork.Spread(LoadFolder(folder, success == LoadResult.NewGame, saveVersion));
        Exception? failure;
        while (Continue(steps, out failure)) yield return steps.Current;
        if (failure is null)
        {
            (DataLoaded, LastLoad) = (true, success);
            yield break;
        }
        Log.Error($"{folder} cannot be loaded: {failure}");
        if (success == LoadResult.Career && CurrentUser is { } user) CarriedValues.Keep(user, withReputation: true);
        ResetDataForRestart();
    }

    /// <summary>Anything may go wrong with a damaged file, and none of it may end the game.</summary>
    private static bool Continue(IEnumerator steps, out Exception? failure)
    {
        failure = null;
        try
        {
            return steps.MoveNext();
        }
        catch (Exception e)
        {
            failure = e;
            return false;
        }
    }

    private static IEnumerator LoadFolder(string folder, bool isNewGame, int saveVersion)
    {
        if (saveVersion > SAVE_VERSION) throw new InvalidDataException("The save was made by a newer game");
        GlobalFilePath = folder;
        ProgressText = "LoadingUser";
        yield return null;
        if (!isNewGame) SaveSeal.Check(folder);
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
        yield return null;
        CompetitionManager.StartContinentalSeason();
    }

    private static IEnumerator ReadSeason(string folder, int saveVersion)
    {
        DateManager.SetDate(CurrentUser!._gameDate);
        StaffTransferMarket.Load();
        TransferMarket.Load();
        MailManager.Load();
        TickerTapeList.Load();
        yield return null;
        FixtureManager.LoadFixtures(folder + SaveFolders.FixtureFile, saveVersion);
        yield return null;
        CompetitionManager.InitialiseLoadedGame(newGame: false);
        yield return null;
    }
}
