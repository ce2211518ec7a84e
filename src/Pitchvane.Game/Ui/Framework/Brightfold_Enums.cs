namespace Pitchvane.Game;

public static class Brightfold_Enums
{
    /// <summary>Every sound effect, named as its file. <see cref="COUNT"/> means none.</summary>
    public enum SFX
    {
        buttonclick, rewardGiven, incommingMail, panelin, panelout, panelswish, newshit, tweet, incomingCall,
        hangUp, phoneCall, CrowdExcited, CrowdDisappointed1, CrowdDisappointed2, CrowdDisappointed3, CrowdAngry,
        BallKick, NetWhoosh, BallPost, Crowdclaps, Crowdchants, CrowdDrums, CrowdLa, Panelshoosh, buttonclick2,
        buttonclick3, WindSwoosh, CameraClick, GoalCheer, levelcomplete, swoosh1, swoosh2, itemacquired,
        itemunlock, purchase, EnergyBoost, RepReduction, Hoover, BreakNews, COUNT,
    }
}
