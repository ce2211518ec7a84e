namespace Pitchvane.Engine;

/// <summary>One copy of the game at a time writes into the data folder.</summary>
public static partial class Files
{
    private static readonly Lock claiming = new();
    private static FileStream? claim;
    private static DateTime claimMade;

    /// <summary>
    /// Keeps other copies of the game out of the data folder until this one ends, however it ends. False when another was first.
    /// Where nothing can be written, nothing can be spoilt.
    /// </summary>
    public static bool Claim()
    {
        try
        {
            Directory.CreateDirectory(DataFolder);
            claim = OpenClaim();
            claimMade = File.GetCreationTimeUtc(claim.Name);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return FindTrouble() is not null;
        }
    }

    /// <summary>The game has kept its data in this very folder before.</summary>
    public static bool WasClaimed(string folder) => Exists(ClaimIn(folder));

    /// <summary>
    /// Whoever deletes the folder while the game is on deletes the claim on it, too, and another copy may have taken it since. So it is
    /// made anew before anything is written there.
    /// </summary>
    private static void KeepClaim()
    {
        lock (claiming)
        {
            if (claim is null || claim.CanRead && File.GetCreationTimeUtc(claim.Name) == claimMade) return;
            claim.Dispose();
            if (!Claim()) throw new OtherCopyException();
        }
    }

    /// <summary>
    /// Where users of one machine share a folder, all but the one who came first may only read the file. Whoever may write nothing there
    /// keeps nobody out.
    /// </summary>
    private static FileStream OpenClaim()
    {
        try
        {
            return new(ClaimIn(DataFolder), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (UnauthorizedAccessException) when (FindTrouble() is null)
        {
            return new(ClaimIn(DataFolder), FileMode.Open, FileAccess.Read, FileShare.None);
        }
    }

    private static void GiveUpClaim()
    {
        claim?.Dispose();
        claim = null;
    }

    private static string ClaimIn(string folder) => folder + "/pitchvane.lock";

    private sealed class OtherCopyException() : IOException("Another copy of the game has claimed the data folder");
}
