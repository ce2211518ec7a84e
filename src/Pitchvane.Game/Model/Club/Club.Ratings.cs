namespace Pitchvane.Game;

public sealed partial class Club
{
    /// <summary>The squad's rating as last worked out.</summary>
    public int GetClubRating()
    {
        if (_clubRating < 0) UpdateClubRating();
        return _clubRating;
    }

    public void UpdateClubRating()
    {
        _clubRating = _squadController.GetClubRating();
        caclulatedJobDifficulty = -1;
    }

    [NotYet("tells how much a club draws players and staff")]
    public float GetClubAttractiveness() => GetClubRating();

    [NotYet("the kit for matches against similar colours")]
    public void GetAwayKit(out int kitStyle, out string color1, out string color2, out string color3)
    {
        kitStyle = _boardStyle;
        (color1, color2, color3) = (_color2, _color1, _color3);
    }

    [NotYet("rates the academy")]
    public int GetAcademyRating() => 50;

    [NotYet("tells how fast players heal")]
    public float GetHealingModifier() => 1;

    [NotYet("compares the table with what the board expects")]
    public int GetRankDifference() => 0;

    [NotYet("lets the fans grow or shrink")]
    public void AdjustFanbaseByPercentage(float percentage, bool withDampening) { }

    [NotYet("watches the budgets")]
    public void CheckBudgets(bool newDay) { }
}
