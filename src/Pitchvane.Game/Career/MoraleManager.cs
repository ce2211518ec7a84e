namespace Pitchvane.Game;

/// <summary>The one rule book for morale, and for the trust that fans and board put in the user and his manager.</summary>
public static partial class MoraleManager
{
    [NotYet("damps a change near the ends of the scale")]
    public static float GetAdjustedMoraleChange(float currentMorale, float moraleChange) => moraleChange;

    [NotYet("changes a member's morale, bounded by the manager's")]
    public static void UpdateStaffMorale(Staff? staffMember, Staff? manager, float moraleChange) { }

    [NotYet("changes a player's morale, bounded by the manager's")]
    public static void UpdatePlayersMorale(Player? player, Staff? manager, float moraleChange) { }

    [NotYet("changes a member's morale without a bound")]
    public static void AdjustSTaffMorale(Staff? staffMember, float moraleChange) { }

    [NotYet("tells the morale after a change")]
    public static float GetNewMoraleAfterMoraleChange(Staff? staffMember, float moraleChange) => staffMember?.morale ?? 0;

    [NotYet("moves the fans' trust in the user")]
    public static void UpdateFansConfidenceInYou(float confidenceChange) { }

    [NotYet("moves the fans' trust in the manager")]
    public static void UpdateFansConfidenceInManager(float confidenceChange) { }

    [NotYet("moves the board's trust in the manager")]
    public static void UpdateBoardConfidenceInManager(float confidenceChange) { }

    [NotYet("moves the board's trust in the user")]
    public static void UpdateBoardConfidenceInYou(float confidenceChange) { }

    [NotYet("moves the board's trust in the finances")]
    public static void UpdateBoardConfidenceInFinances(float confidenceChange) { }

    [NotYet("moves the board's mood")]
    public static void UpdateBoardMorale(float moraleChange) { }

    [NotYet("moves everybody's morale after the user's match")]
    public static void UpdateMoralePostMatch(Fixture fixture) { }

    [NotYet("moves a club's morale after its match")]
    public static void UpdateAIMoralePostMatch(Club? forClub, Fixture fixture) { }

    [NotYet("reacts to a member who left")]
    public static void UpdateMoraleAfterLosingStaff(Staff lostStaff, bool firedByBoard) { }

    [NotYet("reacts to a new member")]
    public static void UpdateMoraleAfterHiringStaff(Staff gainedStaff) { }

    [NotYet("reacts to the manager's dismissal")]
    public static void UpdateMoraleAfterSackingManager(bool firedByBoard, int oldManagerRating, bool severance) { }

    [NotYet("reacts to a new manager")]
    public static void UpdateMoraleAfterHiringManager() { }

    [NotYet("reacts to a player who left")]
    public static void UpdateMoraleAfterLosingPlayer(Player lostPlayer) { }

    [NotYet("reacts to a new player")]
    public static void UpdateMoraleAfterHiringPlayer(Player hiredPlayer) { }

    [NotYet("lifts everybody's trust after a promotion")]
    public static void UpdateConfidenceImmediatlyAfterPromotion() { }

    [NotYet("lifts everybody's trust after a title")]
    public static void UpdateConfidenceImmediatlyAfterWinningCompetition(bool isLeague, int tier, string compID) { }

    [NotYet("disappoints a member")]
    public static void UpdateStaffMoraleAfterRefusedTransferOrContract(Staff? staff) { }

    [NotYet("pleases a member")]
    public static void UpdateStaffMoraleAfterGettingNewContract(Staff? staff) { }

    [NotYet("lifts the board's trust in a trained manager")]
    public static void UpdateStaffMoraleAfterTrainingComplete(Staff? staff) { }

    [NotYet("disappoints a player")]
    public static void UpdatePlayerMoraleAfterRefusedTransferOrContract(Player? player) { }

    [NotYet("pleases a player")]
    public static void UpdatePlayerMoraleAfterGettingNewContract(Player? player) { }

    [NotYet("annoys a manager who must change his style")]
    public static void AdjustMoraleAfterForcingPlayStyle(Staff? staff) { }

    [NotYet("annoys a manager who must change his tactics")]
    public static void AdjustMoraleAfterForcingTactics(Staff? staff) { }

    [NotYet("changes one post holder's morale")]
    public static void AdjustStaffMoraleByPercentage(Club? club, StaffType staffType, float percentage) { }

    [NotYet("changes the whole staff's morale")]
    public static void AdjustAllStaffMoraleByPercentage(Club? club, float percentage) { }

    [NotYet("changes the whole squad's morale")]
    public static void AdjustAllPlayersMoraleByPrecentage(Club? club, float percentage) { }

    [NotYet("changes a player's morale")]
    public static void AdjustPlayersMorale(Player? player, float amount) { }

    [NotYet("gives the squad a fresh start")]
    public static void ResetAllPlayersMorale(Club? club) { }

    [NotYet("reacts to an answer about bonuses")]
    public static void UpdateMoraleAfterBonusRequest(float moraleAdjustment) { }

    [NotYet("lifts the squad and staff")]
    public static void SendStaffAndPlayersOnMoraleCamp() { }

    [NotYet("lifts board and fans after an investment")]
    public static void IncreaseMoraleAfterInvestment(FinanceController.InvestmentType type) { }

    [NotYet("lifts the board after a coaching badge")]
    public static void IncreaseMoraleAfterBadgeUpgrade() { }

    [NotYet("a fine was agreed")]
    public static void OnAcceptPlayerFine(Player player, int defaultMoraleLoss) { }

    [NotYet("a fine was refused")]
    public static void OnRejectPlayerFine(Player player, int defaultMoraleLoss) { }

    [NotYet("player and manager fell out")]
    public static void OnPlayerManagerBustUp(Player player, int defaultMoraleLoss) { }

    [NotYet("starts a new day of departures")]
    public static void AdvanceDay() { }

    [NotYet("looks for a squad or manager at the end of his tether")]
    public static void PostMoraleUpdateChecks() { }

    [NotYet("lets unhappy players speak up")]
    public static void SeasonPlayerMoraleChecks() { }

    [NotYet("reviews the board's trust")]
    public static void UpdateMoraleBoardReview() { }

    [NotYet("reviews everybody's morale")]
    public static void UpdateMoraleBiWeekly() { }

    [NotYet("settles morale at the season's end")]
    public static void UpdateMoraleAfterSeasonFinish() { }

    [NotYet("a day off for the manager")]
    public static void SendManagerAway() { }
}
