namespace Pitchvane.Game;

/// <summary>How much fans, board and agents trust the user and his manager, 0 to 100 each.</summary>
public sealed class UserMoraleData : IRecord
{
    public float fansConfidenceInYou { get; set => Moods.Set(ref field, value, this); }
    public float fansConfidenceInManager { get; set => Moods.Set(ref field, value, this); }
    public float boardConfidenceInYou { get; set => Moods.Set(ref field, value, this); }
    public float boardConfidenceInFinances { get; set => Moods.Set(ref field, value, this); }
    public float boardConfidenceInManager { get; set => Moods.Set(ref field, value, this); }
    public int BoardConfidenceInStaff;
    public float BoardMoraleChange;
    public int ManagerConfidenceInYou;
    public int ManagerConfidenceInSquad;
    public int ManagerConfidenceInStaff;
    public int ManagerConfidenceInTransfers;
    public int ManagerConfidenceInTrainingFacilities;

    /// <summary>By the agent's play style, the first at 0.</summary>
    public readonly float[] agentConfidenceInYou = new float[4];

    /// <summary>What is said of the user from day to day.</summary>
    public Opinion FansOpinion = Opinion.Waits, BoardsOpinion = Opinion.Waits;

    /// <summary>Departures that moved morale today.</summary>
    public int playersLostToday;

    public void PassFields(RecordPass pass)
    {
        fansConfidenceInYou = pass.Float(fansConfidenceInYou);
        fansConfidenceInManager = pass.Float(fansConfidenceInManager);
        boardConfidenceInYou = pass.Float(boardConfidenceInYou);
        boardConfidenceInFinances = pass.Float(boardConfidenceInFinances);
        boardConfidenceInManager = pass.Float(boardConfidenceInManager);
        pass.Int32(ref BoardConfidenceInStaff);
        pass.Float(boardConfidenceInYou); // a mood of the board's own, which never changed
        pass.Float(ref BoardMoraleChange);
        pass.Int32(ref ManagerConfidenceInYou);
        pass.Int32(ref ManagerConfidenceInSquad);
        pass.Int32(ref ManagerConfidenceInStaff);
        pass.Int32(ref ManagerConfidenceInTransfers);
        pass.Int32(ref ManagerConfidenceInTrainingFacilities);
        foreach (ref var confidence in agentConfidenceInYou.AsSpan()) pass.Float(ref confidence);
        if (pass.Version < 11) return;
        pass.Code(ref FansOpinion);
        pass.Code(ref BoardsOpinion);
    }

    public void ResetConfidenceForNewJob()
    {
        const int fresh = 75;
        fansConfidenceInYou = fansConfidenceInManager = fresh;
        boardConfidenceInYou = boardConfidenceInFinances = boardConfidenceInManager = fresh;
        BoardConfidenceInStaff = ManagerConfidenceInYou = ManagerConfidenceInTransfers = fresh;
        ManagerConfidenceInSquad = ManagerConfidenceInStaff = ManagerConfidenceInTrainingFacilities = 0;
        FansOpinion = BoardsOpinion = Opinion.Waits;
    }

    public void FormOpinions(Club club)
    {
        FansOpinion = Opinions.Follow(FansOpinion, fansConfidenceInYou, club);
        BoardsOpinion = Opinions.Follow(BoardsOpinion, boardConfidenceInYou, club);
    }

    public void AdjustFansConfidenceInYou(float change) => fansConfidenceInYou = Adjust(fansConfidenceInYou, change);

    public void AdjustFansConfidenceInManager(float change) => fansConfidenceInManager = Adjust(fansConfidenceInManager, change);

    public void AdjustBoardConfidenceInYou(float change)
    {
        boardConfidenceInYou = Adjust(boardConfidenceInYou, change);
        BoardMoraleChange = change;
    }

    public void AdjustBoardConfidenceInFinances(float change) => boardConfidenceInFinances = Adjust(boardConfidenceInFinances, change);

    public void AdjustBoardConfidenceInManager(float change) => boardConfidenceInManager = Adjust(boardConfidenceInManager, change);

    private static float Adjust(float confidence, float change) => Math.Clamp(confidence + change, 0, 100);
}
