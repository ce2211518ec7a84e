namespace Pitchvane.Game;

public sealed partial class DiaryManager
{
    public void Serialize(RecordWriter writer)
    {
        Serialize(writer, thisMonthsDiary);
        Serialize(writer, nextMonthsDiary);
        writer.Int32(squadRehabCooldownDaysRemaining);
        writer.Float(attackingSetPlaysTE);
        writer.Float(attackingCrossesTE);
        writer.Float(attackingWideAreasTE);
        writer.Float(attackingCentrallyTE);
        writer.Float(shootingFinishingTE);
        writer.Float(defendingSetPlaysTE);
        writer.Float(defendingCrossesTE);
        writer.Float(defendingWideAreasTE);
        writer.Float(defendingCentrallyTE);
        writer.Float(highPressTE);
        writer.Float(defendingTheBoxTE);
        writer.Float(passingPossessionTE);
        writer.Float(counterAttackingTE);
        writer.Float(longPassingTE);
        writer.Float(playingForwardEarlyTE);
    }

    public void Deserialize(ref RecordReader reader)
    {
        thisMonthsDiary = DeserializeMonth(ref reader);
        nextMonthsDiary = DeserializeMonth(ref reader);
        squadRehabCooldownDaysRemaining = reader.Int32();
        attackingSetPlaysTE = reader.Float();
        attackingCrossesTE = reader.Float();
        attackingWideAreasTE = reader.Float();
        attackingCentrallyTE = reader.Float();
        shootingFinishingTE = reader.Float();
        defendingSetPlaysTE = reader.Float();
        defendingCrossesTE = reader.Float();
        defendingWideAreasTE = reader.Float();
        defendingCentrallyTE = reader.Float();
        highPressTE = reader.Float();
        defendingTheBoxTE = reader.Float();
        passingPossessionTE = reader.Float();
        counterAttackingTE = reader.Float();
        longPassingTE = reader.Float();
        playingForwardEarlyTE = reader.Float();
    }

    private static void Serialize(RecordWriter writer, List<DiaryEntry> month)
    {
        writer.Int16((short)month.Count);
        foreach (var day in month) day.Serialize(writer);
    }

    private static List<DiaryEntry> DeserializeMonth(ref RecordReader reader)
    {
        var count = reader.Count(reader.Int16(), DiaryEntry.SmallestSize);
        var month = new List<DiaryEntry>(count);
        for (var i = 0; i < count; i++) month.Add(DiaryEntry.Deserialize(ref reader));
        return month;
    }
}
