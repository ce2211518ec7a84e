namespace Pitchvane.Game;

public static partial class PhoneCallPopUp
{
    /// <summary>What a club first offers a week for a loan: a step below what he is worth to it.</summary>
    public static int GetLoanFeeBaseOffer(Player forPlayer, Club fromClub, out int increments, out int maxFeeOffer)
    {
        int wage = forPlayer._wage, average = fromClub._financeController.GetAveragePlayerWageBill();
        var amount = wage < average ? average - (int)((average - wage) / 1.1f) : forPlayer.GetWageEstimateForClub(fromClub, false);
        var worth = Math.Min((int)Utils.RoundToSignificantFigure(amount), 3 * wage);
        increments = Math.Max((int)Utils.RoundToSignificantFigure(worth * 0.1f), Utils.GetSignificantFigureInterval(worth, true));
        var lead = forPlayer.GetRoundedOverallRating() - fromClub.GetClubRating();
        maxFeeOffer = (int)((lead * 0.025f + 0.1f) * worth + worth);
        return worth - increments;
    }
}
