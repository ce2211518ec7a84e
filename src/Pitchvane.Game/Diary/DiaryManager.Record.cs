namespace Pitchvane.Game;

public sealed partial class DiaryManager : IRecord
{
    public void PassFields(RecordPass pass)
    {
        pass.Records(thisMonthsDiary);
        pass.Records(nextMonthsDiary);
        pass.Int32(ref squadRehabCooldownDaysRemaining);
        pass.Float(ref attackingSetPlaysTE);
        pass.Float(ref attackingCrossesTE);
        pass.Float(ref attackingWideAreasTE);
        pass.Float(ref attackingCentrallyTE);
        pass.Float(ref shootingFinishingTE);
        pass.Float(ref defendingSetPlaysTE);
        pass.Float(ref defendingCrossesTE);
        pass.Float(ref defendingWideAreasTE);
        pass.Float(ref defendingCentrallyTE);
        pass.Float(ref highPressTE);
        pass.Float(ref defendingTheBoxTE);
        pass.Float(ref passingPossessionTE);
        pass.Float(ref counterAttackingTE);
        pass.Float(ref longPassingTE);
        pass.Float(ref playingForwardEarlyTE);
        if (pass.Version < 6) Prepare(isNew: false); // earlier games let everybody begin with a side that knew nothing
    }
}
