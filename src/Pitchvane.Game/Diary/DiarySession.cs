namespace Pitchvane.Game;

/// <summary>What is trained in a session. Saved as a byte.</summary>
public enum DiarySession : byte
{
    none, anaylsis, dayOff, tacticalMeeting, recovery, lowIntensity, teamBonding, medIntensity, highIntensity,
    attackingSetPlays, attackingCrosses, attackingWideAreas, attackingCentrally, shootingFinishing,
    defendingSetPlays, defendingCrosses, defendingWideAreas, defendingCentrally, highPress, defendingTheBox,
    passingPossession, counterAttacking, longPassing, playingForwardEarly, gym, hydroTherapy, fiveaside,
    InternalGame, passingDrills, boxtoboxruns, headTennis,
}
