using System.Security.Cryptography;

namespace Pitchvane.Game;

/// <summary>The account of this installation. Nobody has to log in: whoever holds the key is the player.</summary>
public static class Account
{
    private static string KeyPath => Files.DataFolder + "/account.key";

    public static void LogIn()
    {
        if (Platform.Backend.IsLoggedIn) return;
        var error = Files.Try(() => Platform.Backend.LogIn(ReadOrMakeKey(), () => { }, (_, report) => Complain(report)));
        if (error is not null) Complain(error);

        static void Complain(string report) => Log.Warning("The account stays closed: " + report);
    }

    private static string ReadOrMakeKey()
    {
        if (Files.Exists(KeyPath) && Files.ReadText(KeyPath) is { Length: 32 } known) return known;
        var key = RandomNumberGenerator.GetHexString(32, lowercase: true);
        Files.WriteText(KeyPath, key, isSecret: true);
        return key;
    }
}
