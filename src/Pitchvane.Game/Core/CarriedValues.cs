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
}
