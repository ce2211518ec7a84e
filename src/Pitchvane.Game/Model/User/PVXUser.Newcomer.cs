namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    [NotYet("resets the confidences, the ticket prices and the salary")]
    public void ResetForNewJob() { }

    [NotYet("finishes a new user's record")]
    public void Initialise() { }

    [NotYet("tells whether the user's rating and badges are good enough for the club")]
    public bool CanApplyForJob(Club club) => club._currentLeague is not null && club.GetClubRating() <= 63;

    [NotYet("tells whether the club would change hands at this time of the season")]
    public bool CanTakeJobAtThisStageOfSeason(Club club) => club._currentLeague is not null;
}
