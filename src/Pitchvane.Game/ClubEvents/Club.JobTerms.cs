namespace Pitchvane.Game;

public sealed partial class Club
{
    [NotYet("the salary in coins that the club offers")]
    public int GetMonthlyWageCalc() => 300;

    [NotYet("the coins for a win that the club offers")]
    public int GetWinBonusCalc() => 100;

    [NotYet("the coins for hitting the targets that the club offers")]
    public int GetHitTargetBonusCalc(bool anyClubMode) => 1000;

    [NotYet("the coins for changing clubs")]
    public int GetSigningOnBonusCalc(Club? oldClub, Club newClub, int daysInLastJob) => 0;

    [NotYet("the wage of a renewed contract")]
    public int GetNewContractMonthlyWageCalc(int endSeasonReviewScore, int tierChange, bool finalOffer) =>
        DataManager.CurrentUser?.GetMonthlyWage() ?? 0;

    [NotYet("the win bonus of a renewed contract")]
    public int GetNewContractWinBonusCalc(int endSeasonReviewScore, int tierChange, bool finalOffer) =>
        DataManager.CurrentUser?.GetWinBonus() ?? 0;

    [NotYet("the target bonus of a renewed contract")]
    public int GetNewContractHitTargetBonusCalc(int endSeasonReviewScore, int tierChange, bool finalOffer) =>
        DataManager.CurrentUser?.GetHitTargetBonus() ?? 0;
}
