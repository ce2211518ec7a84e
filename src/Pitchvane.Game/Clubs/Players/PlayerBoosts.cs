namespace Pitchvane.Game;

/// <summary>What the user can pay for to help one of his players on, and when it makes sense.</summary>
public static class PlayerBoosts
{
    private const float lowMorale = 60, grownUp = 0.9f;
    private const int goodCharacter = 70, bestCharacter = 90, goodRating = 85;

    private static bool IsJune => DateManager.gameDate.Month == 6;

    /// <summary>After its last match nobody takes his form into the next season.</summary>
    private static bool IsSeasonOn => MyClub is { } club && FixtureManager.AnyRemainingSeasonFixturesForClub(club._clubID);

    public static bool CanBeCaptain(Player player) =>
        IsOurs(player) && MyClub!._squadController.GetCaptain() is { } captain && captain != player;

    public static bool CanTakePenalties(Player player) =>
        IsOurs(player) && MyClub!._squadController.GetPenaltyTaker() is { } taker && taker != player;

    public static bool CanGetFitter(Player player) =>
        CanWorkWith(player) && IsSeasonOn && !player.IsInjured() && player._fitness < StoreManager.fitnessRequiredForBoost;

    public static bool CanGetSharper(Player player) =>
        CanWorkWith(player) && IsSeasonOn && !player.IsInjured() && player._matchSharpness < StoreManager.sharpnessRequiredForBoost;

    public static bool CanBeCheeredUp(Player player) => IsOurs(player) && NeedsCheering(player._morale);

    /// <summary>In summer nobody is there to be cheered up.</summary>
    public static bool NeedsCheering(float morale) => !IsJune && morale < lowMorale;

    /// <summary>Once a season.</summary>
    public static bool CanBehaveBetter(Player player) =>
        CanWorkWith(player) && (player._behaviour < goodCharacter || player._personality < goodCharacter)
        && DataManager.UserMsgData()?.HasPlayerHadPsychologyBoostsThisSeason(player._pID) == false;

    /// <summary>How much better a good talk makes him; whoever is a model to all stays as he is.</summary>
    public static (int Behaviour, int Personality) GetEffectOfTalk(Player player) =>
        (Math.Clamp(bestCharacter - player._behaviour, 0, 15), Math.Clamp(bestCharacter - player._personality, 0, 5));

    public static bool CanGrowFaster(Player player) => CanWorkWith(player) && player.GetGrowthMonth() < Player.monthGrowthDeclineStarts
        && DataManager.UserMsgData()?.playersGivenGrowthBoost.Contains(player._pID) == false
        && player._overall < goodRating && (player._cumulativeGrowth < grownUp || player._overall / player.GetPotential() < grownUp);

    public static void CheerUp(Player player)
    {
        if (StoreManager.PurchasePlayerMoraleBoost(player))
            PanelManager.ShowTickerTapeMessage(player, TickerTapeEntry.TickerTapePanelType.PL_MoraleBoost, null, "ButtonOkay");
    }

    /// <summary>Whoever works with him says that it has begun.</summary>
    public static void GrowFaster(Player player)
    {
        if (!StoreManager.PurchasePlayerGrowthBoost(player) || MyClub is not { } club) return;
        var teller = club.GetManagerOrAssistant() ?? club.GetStaffMember(StaffType.HeadCoach);
        if (teller is not null)
            PanelManager.ShowTickerTapeMessage(teller, TickerTapeEntry.TickerTapePanelType.GrowthBoostConfirmed, null, "ButtonOkay");
    }

    private static bool IsOurs(Player player) => MyClub is { } club && player._currentClub == club;

    private static bool CanWorkWith(Player player) => IsOurs(player) && !IsJune;
}
