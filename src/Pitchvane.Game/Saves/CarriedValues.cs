namespace Pitchvane.Game;

/// <summary>What the user takes along from one career into the next. The settings hold it until the new one is saved.</summary>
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

    private static readonly string[] wholeNumbers = [Coins, DirectorsPoints, ManagerialRating, BusinessRating, XP];
    private static readonly string[] fractions = [ManagerReputation, DirectorReputation];

    /// <summary>Emptying a slot forgets them; those that were there before come back.</summary>
    public static void KeepThrough(Action emptySlot)
    {
        var whole = Array.ConvertAll(wholeNumbers, x => Settings.GetInt(x, -1));
        var parts = Array.ConvertAll(fractions, x => Settings.GetFloat(x, -1));
        emptySlot();
        for (var i = 0; i < whole.Length; i++)
            if (whole[i] >= 0) Settings.SetInt(wholeNumbers[i], whole[i]);
        for (var i = 0; i < parts.Length; i++)
            if (parts[i] >= 0) Settings.SetFloat(fractions[i], parts[i]);
    }

    public static void Forget()
    {
        foreach (var key in wholeNumbers.Concat(fractions)) Settings.Delete(key);
    }

    /// <summary>A new start that gives up the reputation is at least a comfortable one.</summary>
    public static void Keep(PVXUser user, bool withReputation)
    {
        Settings.SetInt(Coins, Math.Max(user._coins, withReputation ? 0 : LeastCoins));
        Settings.SetInt(DirectorsPoints, Math.Max(user._directorsPoints, withReputation ? 0 : LeastPoints));
        if (withReputation && user.reputation >= HighReputation) user.reputation *= KeptShare;
        Settings.SetFloat(ManagerReputation, withReputation ? user.managerReputation : 0);
        Settings.SetFloat(DirectorReputation, withReputation ? user.dirChairReputation : 0);
        Settings.SetInt(ManagerialRating, withReputation ? user.managerialRating : 0);
        Settings.SetInt(BusinessRating, withReputation ? user.businessRating : 0);
        if (user.userXP >= 0) Settings.SetInt(XP, user.userXP);
        user.RememberBadges();
    }
}
