namespace Pitchvane.Game;

/// <summary>How much fans, board and agents trust the user and his manager, 0 to 100 each.</summary>
public sealed class UserMoraleData
{
    public float fansConfidenceInYou;
    public float fansConfidenceInManager;
    public float boardConfidenceInYou;
    public float boardConfidenceInFinances;
    public float boardConfidenceInManager;
    public int BoardConfidenceInStaff;
    public float boardMorale;
    public float BoardMoraleChange;
    public int ManagerConfidenceInYou;
    public int ManagerConfidenceInSquad;
    public int ManagerConfidenceInStaff;
    public int ManagerConfidenceInTransfers;
    public int ManagerConfidenceInTrainingFacilities;

    /// <summary>By the agent's play style, the first at 0.</summary>
    public readonly float[] agentConfidenceInYou = new float[4];

    /// <summary>Departures that moved morale today.</summary>
    public int playersLostToday;

    public void Serialize(RecordWriter writer)
    {
        writer.Float(fansConfidenceInYou);
        writer.Float(fansConfidenceInManager);
        writer.Float(boardConfidenceInYou);
        writer.Float(boardConfidenceInFinances);
        writer.Float(boardConfidenceInManager);
        writer.Int32(BoardConfidenceInStaff);
        writer.Float(boardMorale);
        writer.Float(BoardMoraleChange);
        writer.Int32(ManagerConfidenceInYou);
        writer.Int32(ManagerConfidenceInSquad);
        writer.Int32(ManagerConfidenceInStaff);
        writer.Int32(ManagerConfidenceInTransfers);
        writer.Int32(ManagerConfidenceInTrainingFacilities);
        foreach (var confidence in agentConfidenceInYou) writer.Float(confidence);
    }

    public void Deserialize(ref RecordReader reader)
    {
        fansConfidenceInYou = reader.Float();
        fansConfidenceInManager = reader.Float();
        boardConfidenceInYou = reader.Float();
        boardConfidenceInFinances = reader.Float();
        boardConfidenceInManager = reader.Float();
        BoardConfidenceInStaff = reader.Int32();
        boardMorale = reader.Float();
        BoardMoraleChange = reader.Float();
        ManagerConfidenceInYou = reader.Int32();
        ManagerConfidenceInSquad = reader.Int32();
        ManagerConfidenceInStaff = reader.Int32();
        ManagerConfidenceInTransfers = reader.Int32();
        ManagerConfidenceInTrainingFacilities = reader.Int32();
        for (var i = 0; i < agentConfidenceInYou.Length; i++) agentConfidenceInYou[i] = reader.Float();
    }

    public void ResetConfidenceForNewJob()
    {
        const int fresh = 75;
        fansConfidenceInYou = fansConfidenceInManager = fresh;
        boardConfidenceInYou = boardConfidenceInFinances = boardConfidenceInManager = boardMorale = fresh;
        BoardConfidenceInStaff = ManagerConfidenceInYou = ManagerConfidenceInTransfers = fresh;
        ManagerConfidenceInSquad = ManagerConfidenceInStaff = ManagerConfidenceInTrainingFacilities = 0;
    }

    public void AdjustFansConfidenceInYou(float change) => Adjust(ref fansConfidenceInYou, change);

    public void AdjustFansConfidenceInManager(float change) => Adjust(ref fansConfidenceInManager, change);

    public void AdjustBoardConfidenceInYou(float change) => Adjust(ref boardConfidenceInYou, change);

    public void AdjustBoardConfidenceInFinances(float change) => Adjust(ref boardConfidenceInFinances, change);

    public void AdjustBoardConfidenceInManager(float change) => Adjust(ref boardConfidenceInManager, change);

    public void AdjustBoardMorale(float change)
    {
        Adjust(ref boardMorale, change);
        BoardMoraleChange = change;
    }

    private static void Adjust(ref float confidence, float change) => confidence = Math.Clamp(confidence + change, 0, 100);
}
