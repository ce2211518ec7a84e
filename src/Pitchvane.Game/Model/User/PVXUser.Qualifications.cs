namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    public string GetCoachingLevelString() => Staff.GetCoachingQualification(managerialRating);
}
