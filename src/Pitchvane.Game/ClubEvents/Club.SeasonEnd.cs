namespace Pitchvane.Game;

public sealed partial class Club
{
    [NotYet("closes the club's season")]
    public void FinalWeeklyUpdate() { }

    [NotYet("lets the board build a stadium")]
    public bool WillBoardDevelopNewStadiumAfterReview() => false;

    [NotYet("answers the user's request to build")]
    public bool WillBoardApproveUpgradeRequestFromManagerAfterReview(bool boradWillDevelopNewStadium, out int nextLevel,
        out int facilitiesUpradeCost)
    {
        nextLevel = -1;
        facilitiesUpradeCost = 0;
        return false;
    }

    public void AdjustStaffRatingsAfterHittingTargets() => AdjustStaffRatings(0.5f, 0.25f);

    public void AdjustStaffRatingsAfterMissingTargets() => AdjustStaffRatings(-0.5f, -0.25f);
}
