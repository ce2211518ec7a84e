namespace Pitchvane.Game;

/// <summary>What a day of the club's diary holds. Saved as a byte.</summary>
public enum DiaryEvent : byte
{
    none, recovery, training, match, squadStaffLuxeryBreak, squadMoraleCamp, squadRecoveryResort,
    managerAwayTrip, teamBuildingBreak, squadRehab, staffBreak, teamNightOut, trainingCamp, friendly,
}
