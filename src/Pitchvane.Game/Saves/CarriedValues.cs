namespace Pitchvane.Game;

/// <summary>
/// What the user takes along from one career into the next one in the same slot. The settings hold it until that one is saved, or
/// until he goes on with the old one after all.
/// </summary>
public static class CarriedValues
{
    public const string Coins = "BackedUpCoins";
    public const string DirectorsPoints = "BackedUpDPs";
    public const string ManagerialRating = "BackedUpManRating";
    public const string BusinessRating = "BackedUpBusinessRating";
    public const string XP = "BackedUpXP";
    public const string ManagerReputation = "BackedUpRepManager";
    public const string DirectorReputation = "BackedUpRepDirChair";

    private const int LeastCoins = 40_000, LeastPoints = 10;

    /// <summary>The famous begin a little less so.</summary>
    private const float HighReputation = 70, KeptShare = 0.95f;

    private static readonly string[] all =
        [Coins, DirectorsPoints, ManagerialRating, BusinessRating, XP, ManagerReputation, DirectorReputation];

    public static bool Exist => Settings.Has(KeyOf(Coins));

    public static int GetInt(string value, int fallback = 0) => Settings.GetInt(KeyOf(value), fallback);

    public static float GetFloat(string value) => Settings.GetFloat(KeyOf(value));

    public static void Forget() => Array.ForEach(all, x => Settings.Delete(KeyOf(x)));

    /// <summary>A new start that gives up the reputation is at least a comfortable one.</summary>
    public static void Keep(PVXUser user, bool withReputation)
    {
        Settings.SetInt(KeyOf(Coins), Math.Max(user._coins, withReputation ? 0 : LeastCoins));
        Settings.SetInt(KeyOf(DirectorsPoints), Math.Max(user._directorsPoints, withReputation ? 0 : LeastPoints));
        if (withReputation && user.reputation >= HighReputation) user.reputation *= KeptShare;
        Settings.SetFloat(KeyOf(ManagerReputation), withReputation ? user.managerReputation : 0);
        Settings.SetFloat(KeyOf(DirectorReputation), withReputation ? user.dirChairReputation : 0);
        Settings.SetInt(KeyOf(ManagerialRating), withReputation ? user.managerialRating : 0);
        Settings.SetInt(KeyOf(BusinessRating), withReputation ? user.businessRating : 0);
        Settings.SetInt(KeyOf(XP), user.userXP);
        user.RememberBadges();
    }

    private static string KeyOf(string value) => value + DataManager.currentSaveSlot;
}
