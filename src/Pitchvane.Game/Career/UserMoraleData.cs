namespace Pitchvane.Game;

/// <summary>How much fans, board and agents trust the user and his manager, 0 to 100 each.</summary>
public sealed class UserMoraleData : IRecord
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

    public void PassFields(RecordPass pass)
    {
        pass.Float(ref fansConfidenceInYou);
        pass.Float(ref fansConfidenceInManager);
        pass.Float(ref boardConfidenceInYou);
        pass.Float(ref boardConfidenceInFinances);
        pass.Float(ref boardConfidenceInManager);
        pass.Int32(ref BoardConfidenceInStaff);
        pass.Float(ref boardMorale);
        pass.Float(ref BoardMoraleChange);
        pass.Int32(ref ManagerConfidenceInYou);
        pass.Int32(ref ManagerConfidenceInSquad);
        pass.Int32(ref ManagerConfidenceInStaff);
        pass.Int32(ref ManagerConfidenceInTransfers);
        pass.Int32(ref ManagerConfidenceInTrainingFacilities);
        foreach (ref var confidence in agentConfidenceInYou.AsSpan()) pass.Float(ref confidence);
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
