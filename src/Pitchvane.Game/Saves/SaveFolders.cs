namespace Pitchvane.Game;

/// <summary>
/// Where careers lie. A slot has two folders, written in turn, so that a save that fails never touches the one before it;
/// the settings name the good one.
/// </summary>
internal static class SaveFolders
{
    public const string FixtureFile = "FixturesBinary.pvx";

    /// <summary>What is not a career: the copy of the world that a new one begins with.</summary>
    public static string Root => Files.DataFolder + "/";

    /// <summary>A save grows here and moves to its place when it is whole.</summary>
    public static string Draft => Files.DataFolder + "/draft/";

    /// <summary>The account's copy is fetched to here, so that no save of this machine is touched.</summary>
    public static string Fetched => Files.DataFolder + "/fetched/";

    public static string Get(int slot, int number) => $"{Root}{GetNames(slot)[number - 1]}/";

    public static string[] GetNames(int slot) => [$"{slot}", $"{slot}_2"];

    public static int GetOther(int number) => number == 1 ? 2 : 1;

    /// <summary>The folder of the last good save; without settings, the one written last.</summary>
    public static int GetLast(int slot)
    {
        if (Settings.Has(LastSaveKey(slot))) return Settings.GetInt(LastSaveKey(slot)) == 1 ? 1 : 2;
        return HoldsCareer(slot, 2) && !(HoldsCareer(slot, 1) && GetTime(slot, 1) > GetTime(slot, 2)) ? 2 : 1;
    }

    public static void SetLast(int slot, int number) => Settings.SetInt(LastSaveKey(slot), number);

    /// <summary>Folders come whole, so one that lacks files is a damaged save and not a free slot.</summary>
    public static bool HoldsCareer(int slot, int number) => Files.FolderExists(Get(slot, number));

    public static bool HoldsCareer(int slot) => HoldsCareer(slot, 1) || HoldsCareer(slot, 2);

    public static DateTime GetTime(int slot, int number) => Files.LastWrite(Get(slot, number));

    private static string LastSaveKey(int slot) => "LastSave" + slot;
}
