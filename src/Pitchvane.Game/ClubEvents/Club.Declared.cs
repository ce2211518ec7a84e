namespace Pitchvane.Game;

public sealed partial class Club
{
    /// <summary>The user made this club himself.</summary>
    public bool IsCustomClub() => DataManager.CurrentUser?.CustomClub == _clubID;

    [NotYet("reviews the user's season")]
    public void EndOfSeasonReview() { }

    [NotYet("lets players drift towards the head coach's play style")]
    public void CheckPlayerPlayStylesAgainstCoach() { }
}
