using System.Security.Cryptography;

namespace Pitchvane.Game;

/// <summary>The account of this installation. Nobody has to log in: whoever holds the key is the player.</summary>
public static class Account
{
    private static string KeyPath => Files.DataFolder + "/account.key";

    public static void LogIn()
    {
        if (Platform.Backend.IsLoggedIn) return;
        try
        {
            Platform.Backend.LogIn(ReadOrMakeKey(), () => { }, (_, report) => Log.Warning("The account stays closed: " + report));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning("The account stays closed: " + e.Message);
        }
    }

    /// <summary>Random, and for the eyes of this user only.</summary>
    private static string ReadOrMakeKey()
    {
        if (Files.Exists(KeyPath) && Files.ReadText(KeyPath) is { Length: 32 } known) return known;
        var key = RandomNumberGenerator.GetHexString(32, lowercase: true);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new StreamWriter(KeyPath, options);
        file.Write(key);
        return key;
    }
}
