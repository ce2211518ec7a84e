using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Fines, what was agreed with the manager, and whoever feels passed over.</summary>
internal sealed partial class AfterMatch
{
    private const int longBan = 3, mostMeddling = 16, calmAfterMatch = 12;

    /// <summary>By the difficulty of a target: what meeting or missing it does to the staff.</summary>
    private static readonly (int Met, int Missed)[] targetMorale = [(10, -40), (25, -20), (40, -10)];

    private void SettleWithPeople()
    {
        if (!IsWon)
        {
            foreach (var player in Starters.Concat(Substitutes))
                if (player._lastMatchStats?._redCards > 0 && player._banDuration >= longBan
                    && Rng.Next(0, 14) < 2 * Manager?._personality + 2)
                    FinePlayerForBadDiscipline(player);
        }
        if (InBoardroom) CountMeddling();
        else if (isSeasonOn) HearLeftOut();
    }

    /// <summary>
    /// What was agreed for six matches ends with the sixth, whatever else there is to say that day, and a rest for the regulars with the
    /// match that it was for.
    /// </summary>
    private void JudgeAgreements()
    {
        if (User.isRestForOneMatch && Story.OverrideSelectionPref == SquadController.SelectionPreference.RestPlayers)
            Story.OverrideSelectionPref = SquadController.SelectionPreference.None;
        User.isRestForOneMatch = false;
        if (Manager is not { } manager || (hasManagerLeft && OurRank >= TheirRank)) return;
        JudgeForcedTactics(manager);
        JudgeMatchTarget(manager);
    }

    private void FinePlayerForBadDiscipline(Player player)
    {
        if (!InBoardroom || Manager is not { } manager) return;
        Tell(manager, ManagerRedCard, player);
        MoraleManager.AdjustStaffMoraleByPercentage(Club, StaffType.Manager, -5);
        MoraleManager.AdjustPlayersMorale(player, -5);
        Money.ReceiveFunds(2 * player._wage);
    }

    private void JudgeForcedTactics(Staff manager)
    {
        if (Story.MatchesRemainingForManagersForcedChange <= 0 || --Story.MatchesRemainingForManagersForcedChange > 0) return;
        var hasWorked = GetPoints(12) is { } both && GetPoints(6) is { } since ? since > 1.2f * (both - since) : Rank <= Expected;
        if (!hasWorked) ForcedTactics.TakeBack(manager, Story);
        Tell(manager, hasWorked ? ManagerTacticsChangeWorked : ManagerTacticsChangeNotWorked);
        manager.AdjustMorale(hasWorked ? 15 : -15);
    }

    private void JudgeMatchTarget(Staff manager)
    {
        if (Story.MatchesRemainingForSetTarget <= 0 || --Story.MatchesRemainingForSetTarget > 0) return;
        var isMet = MatchTarget.GetRecentAverage(Club) >= Story.PtsPerGameSetTarget;
        var (met, missed) = targetMorale.ElementAtOrDefault(Story.SetTargetDifficulty - 1);
        foreach (var post in MatchTarget.Concerned) MoraleManager.AdjustStaffMoraleByPercentage(Club, post, isMet ? met : missed);
        Tell(manager, isMet ? SixGameTargetAchieved : SixGameTargetFailed);
    }

    /// <summary>A manager forgives little by little, and the stronger his character the less.</summary>
    private void CountMeddling()
    {
        if (Manager is not { } manager) return;
        var cost = Story.LastMatchMeddlingCost = Math.Min(meddling, mostMeddling);
        User.TeamMeddlingCostToDate = Math.Max(User.TeamMeddlingCostToDate + (cost < 1 ? -calmAfterMatch : cost), 0);
        if (cost < 1) return;
        if (Story.ManagerQuitThreatInterferenceIssued)
        {
            if (User.TeamMeddlingCostToDate > 175 - 20 * manager._personality) Tell(manager, ManagerQuitsInterference);
        }
        else if (User.TeamMeddlingCostToDate > 115 - 15 * manager._personality) Tell(manager, ManagerQuitThreatInterference);
    }

    /// <summary>Once a season each, and never more than two with the same complaint.</summary>
    private void HearLeftOut()
    {
        var cameOn = Squad.GetLastUsedSubs(match).ToList();
        int rusty = 0, fit = 0, better = 0;
        foreach (var player in Players)
        {
            if (player is { _onInternationalDuty: true } or { _seasonStats._matchesAvailableForSelection: < 9 }
                || player.IsSuspended() || player.IsInjured()
                || Starters.Contains(player) || Story.playersComplainedAboutPlayTimeThisSeason.Contains(player._pID)) continue;
            var share = player._seasonStats.ShareStarted;
            if (rusty < 2 && player._matchSharpness < 70)
            {
                if (player._seasonStats.HasHardlyPlayed && !cameOn.Contains(player)) Complain(player, PLLowGames, ref rusty, delay: 2);
            }
            else if (fit < 2 && player is { _squadStatus: SquadStatus.FirstString, Condition: > 85 })
            {
                if (share > 0.6f) Complain(player, PLNotPicked, ref fit, delay: 1, about: new ResultWithoutHim(result));
            }
            else if (better < 2 && player.Condition > 94
                && Starters.Find(x => x._position == player._position && HasPlayedBadly(x)) is { } rival)
            {
                Complain(player, PLIambetter, ref better, delay: 2, about: rival);
            }
        }

        static bool HasPlayedBadly(Player player) => player._matchRating[0] < 625 && player.GetAverageMatchRating() < 6.25f;
    }

    private static void Complain(Player player, TickerTapeEntry.TickerTapePanelType complaint, ref int complaints, int delay,
        ITalkContent? about = null)
    {
        Tell(player, complaint, about, delay: delay);
        Story.playersComplainedAboutPlayTimeThisSeason.Add(player._pID);
        complaints++;
    }
}
