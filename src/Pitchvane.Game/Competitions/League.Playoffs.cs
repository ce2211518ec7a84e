namespace Pitchvane.Game;

public sealed partial class League
{
    public enum PlayoffType
    {
        None = 0,
        Standard = 1,
        OneUpOneDown = 2,
        OneDownOneUp = 3,
        OneUpAndOneDown = 4,
        SixTeam = 5,
        ThreeFromBelowOneFromThis = 6,
        ThreeFromThisOneFromAbove = 7,
        ThreeFromBelowOneFromThisAndThreeFromThisOneFromAbove = 8,
    }

    [NotYet("the dates of the playoff")]
    public FixtureGenerator.TargetDate[]? GetPlayoffDates() => null;

    [NotYet("counts the playoff place")]
    public int GetPromotionCount(bool automaticOnly) => _automaticPromotion;

    [NotYet("counts the playoff place")]
    public int GetRelegationCount(bool automaticOnly) => _automaticRelegation;

    [NotYet("clubs in the promotion playoff")]
    public int PromotionPlayoffCount() => 0;

    [NotYet("clubs in a relegation playoff")]
    public int RelegationPlayoffCount() => 0;

    [NotYet("whether one club plays to stay up")]
    public bool HasRelegationPlayoff() => false;

    [NotYet("who went up through the playoff")]
    public Club? PromotionPlayoffWinner() => null;

    [NotYet("who went down through the playoff")]
    public Club? RelegationPlayoffLoser() => null;

    [NotYet("moves clubs up and down at the season's end")]
    public void HandlePromotionRelegation() { }
}
