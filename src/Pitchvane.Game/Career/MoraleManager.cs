namespace Pitchvane.Game;

/// <summary>The one rule book for morale, and for the trust that fans and board put in the user and his manager.</summary>
public static partial class MoraleManager
{
    private const float lowerBound = 25, upperBound = 80, scaleAppliedToLowHighMorale = 3.5f;
    private const float maxPlayerMoraleRelativeToManager = 15, maxPlayerMoraleRelativeToUserManager = 25;

    /// <summary>Injuries are bad enough.</summary>
    private const float lowestMoraleOfInjured = 40;

    private const float unhappyManager = 40;

    private static Staff? MyManager => MyClub?.GetStaffMember(StaffType.Manager);

    /// <summary>An AI manager picks the side and speaks to the user.</summary>
    private static bool InBoardroom => DataManager.CurrentUser is { InBoardroom: true };

    /// <summary>Near the ends of the scale everything moves slowly.</summary>
    public static float GetAdjustedMoraleChange(float currentMorale, float moraleChange)
    {
        var after = currentMorale + moraleChange;
        if (currentMorale < lowerBound && moraleChange < 0) return moraleChange / scaleAppliedToLowHighMorale;
        if (after < lowerBound) return lowerBound - currentMorale + (after - lowerBound) / scaleAppliedToLowHighMorale;
        if (currentMorale > upperBound && moraleChange > 0) return moraleChange / scaleAppliedToLowHighMorale;
        if (after > upperBound) return upperBound - currentMorale + (after - upperBound) / scaleAppliedToLowHighMorale;
        return moraleChange;
    }

    public static void UpdateStaffMorale(Staff? staffMember, Staff? manager, float moraleChange)
    {
        if (staffMember == null || manager == null) return;
        if (staffMember == manager) UpdateManagersMorale(manager, moraleChange);
        else if (Cap(staffMember.morale, manager, ref moraleChange)) AdjustSTaffMorale(staffMember, moraleChange);
    }

    public static void UpdatePlayersMorale(Player? player, Staff? manager, float moraleChange)
    {
        if (player == null || manager == null || !Cap(player._morale, manager, ref moraleChange)) return;
        var change = GetAdjustedMoraleChange(player._morale, moraleChange);
        if (change < 0 && player._morale + change < lowestMoraleOfInjured && player.IsInjured())
        {
            if (player._morale <= lowestMoraleOfInjured) return;
            change = lowestMoraleOfInjured - player._morale;
        }
        player.AdjustMorale(change);
    }

    public static void AdjustSTaffMorale(Staff? staffMember, float moraleChange) =>
        staffMember?.AdjustMorale(GetAdjustedMoraleChange(staffMember.morale, moraleChange));

    public static float GetNewMoraleAfterMoraleChange(Staff? staffMember, float moraleChange) =>
        staffMember == null ? 0 : staffMember.morale + GetAdjustedMoraleChange(staffMember.morale, moraleChange);

    /// <summary>The press notices when a manager loses heart.</summary>
    private static void UpdateManagersMorale(Staff manager, float moraleChange)
    {
        var before = manager.morale;
        AdjustSTaffMorale(manager, moraleChange);
        if (before < unhappyManager || manager.morale >= unhappyManager || !InBoardroom) return;
        if (DataManager.UserMsgData() is { PreMatchManagerMoraleQuestioned: var asked }
            && (asked == 0 || DateManager.GetWeek() >= asked + 6))
            MatchDayPrePressConference.SetPendingPreMatchQuestion(MatchDayPrePressConference.PreConferenceType.ManagerMorale, -1);
    }

    /// <summary>
    /// Nobody is much happier than his manager; under the user himself it is the board's trust that counts. False when nothing
    /// is left of a rise.
    /// </summary>
    private static bool Cap(float morale, Staff manager, ref float change)
    {
        if (change <= 0) return true;
        var ceiling = InBoardroom
            ? manager.morale + maxPlayerMoraleRelativeToManager
            : (DataManager.UserMoraleData()?.boardConfidenceInYou ?? 0) + maxPlayerMoraleRelativeToUserManager;
        change = Math.Min(change, Math.Min(ceiling, 100) - morale);
        return change > 0;
    }
}
