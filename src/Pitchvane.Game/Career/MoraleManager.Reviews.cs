namespace Pitchvane.Game;

/// <summary>What the calendar brings: the board's review and the season's end.</summary>
public static partial class MoraleManager
{
    private const float fansAndBoardMoraleBoostAfterSeasonFinish = 30;

    /// <summary>A club in line with expectations gains a little trust, others lose some.</summary>
    public static void UpdateMoraleBoardReview()
    {
        if (MyClub is not { } club || DataManager.UserMoraleData() is not { } trust) return;
        var change = (club._leagueRank - club._expectedRank) switch { > 12 => -0.2f, > 6 => -0.1f, > 0 => -0.05f, _ => 0.05f };
        UpdateBoardConfidenceInManager(change * trust.boardConfidenceInManager);
        UpdateBoardConfidenceInYou(change * trust.boardConfidenceInYou);
        UpdateFansConfidenceInManager(change * trust.fansConfidenceInManager);
    }

    public static void UpdateMoraleAfterSeasonFinish()
    {
        if (MyClub is not { } club || DataManager.CurrentUser is not { userMoraleData: var trust, userMessageData: var story }) return;
        var content = club.GetRankDifference() <= 0;
        var (least, most) = content ? (68f, 78f) : (50f, 66f);
        foreach (var member in club._staffController._allStaff)
            if (member != null) member.morale = Rng.Next(least, most);
        foreach (var player in club._squadController._allPlayers) player._morale = Rng.Next(least, most);

        var ceiling = content ? 75 : 60;
        trust.fansConfidenceInYou = Lift(trust.fansConfidenceInYou, 75);
        trust.fansConfidenceInManager = Lift(trust.fansConfidenceInManager, 75);
        trust.boardConfidenceInYou = Lift(trust.boardConfidenceInYou, ceiling);
        trust.boardConfidenceInManager = Lift(trust.boardConfidenceInManager, ceiling);
        story.ConfidenceInManagerQuestioned = 0;
        story.ManagerHiredMidSeason = story.ManagerRequestedSupport = false;
        story.LastSquadMoraleMessage = story.LastManagerMoraleMessage = 0;
        PostMoraleUpdateChecks();

        static float Lift(float confidence, float most) => Math.Min(confidence + fansAndBoardMoraleBoostAfterSeasonFinish, most);
    }
}
