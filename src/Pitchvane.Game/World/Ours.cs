namespace Pitchvane.Game;

/// <summary>What every rule and screen needs, also without a running game; its members are known by their bare names everywhere.</summary>
internal static class Ours
{
    /// <summary>Deals and wages are kept by the week and spoken of by the year.</summary>
    public const int weeksInYear = 52;

    /// <summary>The user's club; null while he is out of work, and without a game.</summary>
    public static Club? MyClub => GameController.Instance?._myClub;

    /// <summary>"£1,200"</summary>
    public static string Money(long amount) => Utils.GetFormattedCurrency(amount);
}
