namespace Pitchvane.Game;

/// <summary>How much of something there is in a session or a day.</summary>
public enum TrainingLevel { Low, Medium, High, VeryHigh }

/// <summary>What sessions do to whoever takes part in them.</summary>
public readonly record struct TrainingEffects(float Intensity, float Sharpness, float Morale, float Tactical)
{
    public TrainingLevel Effort => LevelOf(Intensity);

    public TrainingLevel Sharpening => LevelOf(Sharpness);

    public TrainingLevel Teaching => Tactical switch
    {
        < 0.02f => TrainingLevel.Low,
        < 0.04f => TrainingLevel.Medium,
        < 0.06f => TrainingLevel.High,
        _ => TrainingLevel.VeryHigh
    };

    public static TrainingEffects Of(params ReadOnlySpan<DiarySession> sessions)
    {
        var sum = default(TrainingEffects);
        foreach (var session in sessions)
        {
            var effect = DiaryManager.GetSessionEffect(session);
            sum = new(sum.Intensity + effect.Intensity, sum.Sharpness + effect.Sharpness,
                sum.Morale + effect.Morale, sum.Tactical + effect.Tactical);
        }
        return sum;
    }

    /// <summary>From 0, the happiest, to 4. A whole day takes more to change anybody's face than a single session.</summary>
    public int GetMood(bool isWholeDay)
    {
        var morale = isWholeDay ? Morale / 2 : Morale;
        return morale switch { > 0.3f => 0, > 0.1f => 1, > -0.1f => 2, > -0.3f => 3, _ => 4 };
    }

    private static TrainingLevel LevelOf(float sum) => sum switch
    {
        < 2 => TrainingLevel.Low,
        <= 4 => TrainingLevel.Medium,
        <= 6 => TrainingLevel.High,
        _ => TrainingLevel.VeryHigh
    };
}
