namespace Pitchvane.Game;

public sealed partial class MatchReview
{
    private const float poor = 5.5f, good = 7, visiblyHarder = 0.1f;
    private const int clearly = 3, matchesAMonth = 4, spent = 40, fewFouls = 10, manyFouls = 14, manyMoreFouls = 5;

    private void JudgeCondition()
    {
        var (fitness, sharpness) = (Mean(men, x => x.Condition), Mean(men, x => x._matchSharpness));
        var wasOverrun = theirs._goals - ours._goals >= clearly || men.Exists(x => x._lastMatchStats?._redCards > 0);
        Praise(fitness > 70 && !wasOverrun, "PMFFitnessPos");
        Criticise(fitness < 60, "PMFFitnessNeg");
        Criticise(men.Where(x => x.Condition < spent && !x.IsInjured() && SawTheEnd(x)).MinBy(x => x.Condition), "PMFFitnessIndNeg");
        Criticise(sharpness < 92, "PMFSharpnessNeg");
        Praise(sharpness > Mean(opponents, x => x._matchSharpness) && !wasOverrun
            && (result >= 0 || ours._shotsOnTarget >= theirs._shotsOnTarget), "PMFSharpnessPos");
        Criticise(men.Where(x => x._matchSharpness < 80 && Points(x) < good).MinBy(x => x._matchSharpness), "PMFSharpnessInd");
        var unhappy = men.FindAll(x => x._morale < 50);
        Criticise(unhappy.Count >= 2, "PMFMoraleNeg");
        Criticise(Mean(men, x => x._morale) < 60, "PMFMoraleNeg1");
        Criticise(unhappy.Where(x => Points(x) is > 0 and < poor).MinBy(Points), "PMFMoraleIndNeg");
    }

    private void JudgePerformances()
    {
        Criticise(men.Count(x => Points(x) is > 0 and < poor) >= 3, "PMFPerformNeg");
        Criticise(Mean(men.Take(5), Points) < 6, "PMFPerformNeg1");
        Praise(men.Count(x => Points(x) > 7.3f) >= 4, "PMFPerformPos");
        var wereInTrouble = theirs._goals > 0 || theirs._shotsOnTarget > ours._shotsOnTarget;
        Criticise(wereInTrouble ? opponents.Where(x => x._position != PlayingPosition.GK && PointsWithGoals(x) > 0)
            .MaxBy(PointsWithGoals) : null, "PMFPerformOppNeg");
        Praise(men.Where(x => Points(x) > 7.8f).MaxBy(Points), "PMFPerformIndPos");
        Criticise(men.Where(x => Points(x) < 5.2f).MinBy(x => x.GetRoundedOverallRating()), "PMFPerformIndNeg");
    }

    private void JudgeEffort()
    {
        var workRate = Mean(men, x => x.GetWorkRate());
        Praise(workRate > 100.3f, "PMFWorkRatePos");
        Criticise(workRate < 99.5f, "PMFWorkRateNeg");
        Criticise(workRate + visiblyHarder < Mean(opponents, x => x.GetWorkRate()), "PMFWorkRateOpp");
        var runners = men.FindAll(x => x.GetRole() != PlayerRole.GoalKeeper);
        Praise(runners.Where(x => Points(x) > 6.4f && x.GetWorkRate() > 100 && SawTheEnd(x)).MaxBy(x => Points(x) + x.GetWorkRate()),
            "PMFWorkRateIndPos");
        Criticise(runners.Where(x => Points(x) < 6 && x.GetWorkRate() < 99.5f).MinBy(x => Points(x) + x.GetWorkRate()),
            "PMFWorkRateIndNeg");
        Criticise(ours._foulsMade >= Math.Max(manyFouls, theirs._foulsMade + manyMoreFouls), "PMFFoulsNeg");
        Criticise(men.Sum(x => x._lastMatchStats?._redCards ?? 0) >= 2
            || men.Sum(x => x._lastMatchStats?._yellowCards ?? 0) >= 5, "PMFDiscipline");
    }

    /// <summary>About the manager he speaks only to those above him.</summary>
    private void JudgeTheBench()
    {
        Criticise(result < 0 && DataManager.UserMsgData()?.LastMatchMeddlingCost > 0, "PMFInterference");
        Criticise(result < 0 && club._squadController.GetLastMatchMostOutOfPositionPlayer() is { } lost && Points(lost) < 6 ? lost : null,
            "AssistantPlayerOOP");
        if (DataManager.CurrentUser is { InBoardroom: true } && club.GetStaffMember(StaffType.Manager) is { } manager)
        {
            var quality = Mean(men, x => x.GetRoundedOverallRating());
            Praise(result > 0 && manager.GetRating() > quality + 3, "PMFManagerRatingPos");
            Criticise(result <= 0 && manager.GetRating() < quality - 3, "PMFManagerRatingNeg");
            Criticise(result <= 0 && manager.morale < 60, "PMFManagersMoraleNeg");
        }
        Criticise(result <= 0 && Mean(OfRole(men, PlayerRole.Forward), x => x.GetRoundedOverallRating()) + clearly
            <= Mean(OfRole(opponents, PlayerRole.Defender), x => x.GetRoundedOverallRating()), "PMFTeamDefending");
    }

    /// <summary>What is so all season is worth a word once a month.</summary>
    private void JudgeCharacter()
    {
        if (club.GetGamesPlayed() % matchesAMonth != 0) return;
        var aggression = Mean(men, x => x._aggression);
        var (style, spirit) = (club._squadController.GetStyleRating(), club._squadController.GetDressingRoomRating());
        Criticise(aggression < 55 && ours._foulsMade < Math.Min(fewFouls, theirs._foulsMade), "PMFAggressionNeg");
        Praise(aggression > 75, "PMFAggressionPos");
        Criticise(style < -1.4f, "PMFStyleNeg");
        Praise(style > 1.4f, "PMFStylePos");
        Praise(spirit > 75, "PMFDressingRoomPos");
        Criticise(spirit < 50, "PMFDressingRoomNeg");
        Criticise(men.Exists(x => x._behaviour < 30), "PMFDisruptPlayNeg");
    }

    private void JudgePlay()
    {
        var (shots, against) = (ours._shotsOnTarget + ours._shotsOffTarget, theirs._shotsOnTarget + theirs._shotsOffTarget);
        var (conversion, theirConversion) = (Conversion(ours), Conversion(theirs));
        Praise(shots >= 15 && ours._shotsOnTarget > 2, "PMFShotsPos");
        Criticise(shots <= 6 && shots < against && ours._goals < 2, "PMFShotsNeg");
        Criticise(ours is { _shotsOnTarget: <= 2, _goals: 0 }, "PMFShotsOnNeg");
        Criticise(ours is { _shotsOnTarget: > 3, _goals: < 2 } && conversion < 0.35f, "PMFShotsGoalsNeg");
        Praise(ours._shotsOnTarget >= 7, "PMFShotsOnPos");
        Criticise(theirs._shotsOnTarget > Math.Max(7, ours._shotsOnTarget), "PMFShotsOppNeg", opponent._clubName);
        Praise(conversion > 0.5f && ours._goals > 1, "PMFShotsGoalsPos");
        Praise(ours._possession / (ours._possession + theirs._possession) > 0.53f, "PMFPossPos");
        Praise(ours.GetPassAccuracy() > 80, "PMFPassCompPos");
        Criticise(ours.GetPassAccuracy() < Math.Min(73, theirs.GetPassAccuracy() - 2), "PMFPass_CompNeg");
        Criticise(theirs._goals > 1 && theirConversion > Math.Max(conversion, 0.5f), "PMFOppShotsNeg", opponent._clubName);
        Praise(result >= 0 && shots + 6 < against && theirs._goals <= 1, "PMFDefending");
    }

    private void JudgeIndividuals()
    {
        var passers = men.FindAll(x => x.GetRole() != PlayerRole.GoalKeeper && Completion(x) >= 0);
        Criticise(passers.Where(x => Completion(x) < 0.75f).MinBy(Completion), "PMFIndPassingNeg");
        Praise(passers.Find(x => Completion(x) > 0.8f && Points(x) > 6), "PMFIndPassingPos");
        Praise(OfRole(men, PlayerRole.Forward).Where(x => Points(x) >= 6 && Shots(x) > 4).MaxBy(Shots), "PMFIndShotPos");
        Criticise(men.Where(x => Points(x) < 6.5f && Shots(x) > 4 && Goals(x) < 0.2f * Shots(x)).MaxBy(Shots), "PMFIndFinishNeg1");
        Praise(men.Where(x => Points(x) >= 7 && Goals(x) > 0 && Goals(x) > 0.3f * Shots(x))
            .MaxBy(x => (Goals(x), -Shots(x))), "PMFIndFinishPos");
        var (keeper, theirKeeper) = (KeeperOf(men), KeeperOf(opponents));
        if (keeper is not null && theirs._shotsOnTarget > 0)
        {
            Praise(theirs._shotsOnTarget > 2 && Saved(theirs) > 0.6f && Points(keeper) > 7 ? keeper : null, "PMFGKPos");
            Criticise(Saved(theirs) < 0.45f && Points(keeper) <= 6.3f ? keeper : null, "PMFOurGKNeg");
        }
        Criticise(theirKeeper is not null && ours is { _shotsOnTarget: > 3, _goals: < 2 }
            && Saved(ours) > 0.6f && PointsWithGoals(theirKeeper) > 7 ? theirKeeper : null, "PMFTheirGKPos");
        Praise(club._squadController.GetLastUsedSubs(fixture).Where(x => Points(x) > 7.3f).MaxBy(Points), "PMFSubstition");
    }

    private static IEnumerable<Player> OfRole(List<Player> players, PlayerRole role) => players.Where(x => x.GetRole() == role);

    /// <summary>Nobody for a side whose keeper went off: the saves and the goals were not his alone.</summary>
    private static Player? KeeperOf(List<Player> players) => players.Find(x => SawTheEnd(x) && x.GetRole() == PlayerRole.GoalKeeper);

    /// <summary>From the pitch.</summary>
    private static bool SawTheEnd(Player player) => player._lastMatchStats is { LeftAt: < 0 };

    private static int Shots(Player player) => player._lastMatchStats?._shots ?? 0;

    private static int Goals(Player player) => player._lastMatchStats?._goals ?? 0;

    private static float PointsWithGoals(Player player) => Points(player) + 0.5f * Goals(player);

    /// <summary>Which part of his passes arrived; -1 for somebody who played none.</summary>
    private static float Completion(Player player) =>
        player._lastMatchStats is { } stats && stats._successfulPasses + stats._failedPasses is > 0 and var all
            ? (float)stats._successfulPasses / all : -1;

    private static float Conversion(MatchStats side) => side._shotsOnTarget == 0 ? 0 : (float)side._goals / side._shotsOnTarget;

    /// <summary>Which part of a side's shots on target the other keeper kept out.</summary>
    private static float Saved(MatchStats side) => 1 - (float)side._goals / side._shotsOnTarget;
}
