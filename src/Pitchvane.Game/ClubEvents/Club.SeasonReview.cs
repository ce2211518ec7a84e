namespace Pitchvane.Game;

public sealed partial class Club
{
    [NotYet("reviews the user's season")]
    public void EndOfSeasonReview() { }
}
