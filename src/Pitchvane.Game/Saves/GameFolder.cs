namespace Pitchvane.Game;

/// <summary>
/// Where careers, settings and log lie: a folder of the game's own below the one that the player names, so that nothing of his
/// is ever taken for the game's.
/// </summary>
public static class GameFolder
{
    private const string Name = "Pitchvane";

    /// <summary>What else an earlier game has left beside its careers.</summary>
    private static readonly string[] others =
        ["settings.json", "account.key", "account", DataManager.clubsBinary, DataManager.playersBinary, DataManager.staffBinary];

    /// <summary>Without a name, where the machine keeps such things. False when another copy of the game is at work there.</summary>
    public static bool Open(string? named = null)
    {
        if (named is not null) Files.UseFolder(IsOwn(named) ? named : Path.Combine(named, Name));
        return Files.Claim();
    }

    /// <summary>
    /// Earlier games kept everything in the named folder itself. Careers, known by their files, come in with the account and the
    /// settings beside them; whatever else lies there stays.
    /// </summary>
    public static void MoveIn(string named)
    {
        if (IsOwn(named)) return;
        var careers = Enumerable.Range(1, DataManager.SAVE_SLOTS).Where(x => !SaveFolders.HoldsCareer(x))
            .SelectMany(SaveFolders.GetNames).Where(x => IsCareer($"{named}/{x}")).ToList();
        if (careers.Count == 0 && !Files.Exists(named + "/account.key")) return;
        // Should the machine go off meanwhile, an older save may stay behind, but nothing that belongs to the careers.
        foreach (var name in others.Concat(careers.OrderByDescending(x => Files.LastWrite($"{named}/{x}"))))
            Move($"{named}/{name}", $"{Files.DataFolder}/{name}");
    }

    private static bool IsOwn(string folder) =>
        Files.WasClaimed(folder) || Path.GetFullPath(folder + "/") == Path.GetFullPath(Files.DataFolder + "/");

    private static bool IsCareer(string folder) => Files.FilesIn(folder).Any(x => Path.GetExtension(x) == ".pvx");

    private static void Move(string from, string to)
    {
        if (!Path.Exists(from) || Path.Exists(to)) return;
        var error = Files.Try(() => Directory.Move(from, to));
        if (error is null) Log.Info($"{from} has moved to {to}");
        else Log.Error($"{from} could not move to {to}: {error}");
    }
}
