namespace Pitchvane.Game;

public sealed partial class Club
{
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
