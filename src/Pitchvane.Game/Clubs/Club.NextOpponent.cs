using static Pitchvane.Game.DiarySession;

namespace Pitchvane.Game;

/// <summary>How well the user's next opponent knows its tactics: one value for each tactical session.</summary>
public sealed partial class Club
{
    private const DiarySession firstTactic = attackingSetPlays, lastTactic = playingForwardEarly;
    private const int leastStyleBoost = 10, mostStyleBoost = 14, leastSeed = 5, mostEffective = 110;

    /// <summary>What each week of training teaches every club until it knows its tactics, as the user's learns from its coaches.</summary>
    private const float weeksWork = 2.5f;
    private const int weeksToLearn = 25;

    /// <summary>What a side with this playing style is best at.</summary>
    private static readonly DiarySession[] styleTactics = [passingPossession, playingForwardEarly, longPassing, counterAttacking];

    /// <summary>How one beats what the user has trained well.</summary>
    private static readonly (DiarySession Trained, DiarySession Answer)[] answers =
    [
        (attackingSetPlays, defendingSetPlays), (attackingCrosses, defendingCrosses), (attackingWideAreas, defendingWideAreas),
        (attackingCentrally, defendingCentrally), (shootingFinishing, defendingTheBox), (defendingSetPlays, attackingSetPlays),
    ];

    // What a manager with these habits trains, and how much likelier it is.
    private static readonly (DiarySession, int)[] flankHabits = [(attackingCrosses, 100), (attackingWideAreas, 200)];

    private static readonly (DiarySession, int)[][]
        mentalityHabits =
        [
            [(passingPossession, 100)],
            [(attackingWideAreas, 50), (attackingCentrally, 50), (playingForwardEarly, 50), (passingPossession, 50)],
            [(playingForwardEarly, 100), (attackingCrosses, 100)],
        ],
        defensiveHabits = [[(defendingTheBox, 200)], [(defendingCentrally, 200)], [(highPress, 200)]],
        shootingHabits =
        [
            [(shootingFinishing, 200)],
            [(shootingFinishing, 100), (attackingCentrally, 100)],
            [(attackingWideAreas, 50), (attackingCentrally, 50), (attackingCrosses, 100)],
        ],
        finalThirdHabits = [[(attackingCrosses, 200)], [(attackingCrosses, 100), (attackingCentrally, 100)], [(attackingCentrally, 200)]],
        exploitHabits =
        [
            [(attackingWideAreas, 100), (attackingCentrally, 100)],
            [(attackingCentrally, 200)],
            flankHabits, flankHabits, flankHabits,
        ];

    /// <summary>About 1; 0 for a session that teaches no tactics.</summary>
    public static float GetAITacticsAndTacticalEffectiveness(DiarySession forSession) =>
        IsTactic(forSession) && DataManager.UserMsgData() is { } story ? story.GetNextOpponentsEffectiveness(forSession) : 0;

    public static void SetAITacticsAndTacticalEffectiveness(DiarySession forSession, float effectiveness)
    {
        if (IsTactic(forSession) && DataManager.UserMsgData() is { } story) story.GetNextOpponentsEffectiveness(forSession) = effectiveness;
    }

    public static void AdjustAITacticsAndTacticalEffectiveness(DiarySession forSession, float amount) =>
        SetAITacticsAndTacticalEffectiveness(forSession, GetAITacticsAndTacticalEffectiveness(forSession) + amount);

    /// <summary>How well any side knows a tactic that it hasn't worked on lately.</summary>
    public static float DrawPreparation() => Rng.Next(defaultTacticalEffectivenessMin, defaultTacticalEffectivenessMax + 1) / 100f;

    /// <summary>Good staff, a high rank, a strong squad and a long season make the opponent of this club better prepared.</summary>
    public void CalculateAITacticsAndTacticalEffectivenessForOurNextMatch(Fixture? nextFixture, Club? opponent)
    {
        if (nextFixture is null || opponent is null) return;
        for (var tactic = firstTactic; tactic <= lastTactic; tactic++)
            SetAITacticsAndTacticalEffectiveness(tactic, DrawPreparation());
        var points = GetPreparation(opponent);
        var boost = Math.Clamp(points / 5, leastStyleBoost, mostStyleBoost);
        if (opponent._playingStyle is >= 1 and <= 4)
            AdjustAITacticsAndTacticalEffectiveness(styleTactics[opponent._playingStyle - 1], boost * tacticalEffectivenessValuePerPt);
        SpreadTraining(GetTrainingSeeds(opponent), points - boost);
    }

    private static bool IsTactic(DiarySession session) => session is >= firstTactic and <= lastTactic;

    private int GetPreparation(Club opponent)
    {
        var staff = opponent._staffController.GetAllStaff();
        var rating = opponent.GetClubRating();
        var points = (int)(weeksWork * Math.Min(DateManager.GetFixtureWeek(), weeksToLearn))
            + Math.Max(16 - opponent._leagueRank, 0) + Math.Clamp((rating - GetClubRating()) * 4, 0, 20);
        if (staff[(int)StaffType.Manager] is { } manager) points += Math.Clamp((manager.GetRating() - rating) * 4 + 8, 0, 20);
        if (staff[(int)StaffType.HeadCoach] is { } coach) points += Math.Clamp((coach.GetRating() - rating) * 3 + 6, 0, 15);
        if (staff[(int)StaffType.AssistantManager1] is not null && staff[(int)StaffType.AssistantManager2] is not null) points += 6;
        return points;
    }

    private int[] GetTrainingSeeds(Club opponent)
    {
        var seeds = new int[lastTactic - firstTactic + 1];
        Array.Fill(seeds, basicSeedForTacticalTraining);
        Add(attackingSetPlays, increasedSeedForTacticalTraining);
        if (opponent._staffController.GetAllStaff()[(int)StaffType.Manager] is { } manager)
        {
            AddHabits(mentalityHabits, (int)manager._mentality);
            AddHabits(defensiveHabits, (int)manager._tactic);
            AddHabits(shootingHabits, (int)manager._shootingTactic);
            AddHabits(finalThirdHabits, (int)manager._final3rdTactic);
            AddHabits(exploitHabits, (int)manager._exploitTactic);
        }
        if (GetStaffMember(StaffType.Manager) is not null && DataManager.CurrentUser is { diary: var diary })
            foreach (var (trained, answer) in answers)
                if (diary.GetTaticalEffectivnessForEvent(trained) > 0.98f) Add(answer, increasedSeedForTacticalTraining);
        return seeds;

        void Add(DiarySession tactic, int seed) => seeds[tactic - firstTactic] += seed;

        void AddHabits((DiarySession, int)[][] habits, int setting)
        {
            if (setting < 0 || setting >= habits.Length) return;
            foreach (var (tactic, seed) in habits[setting]) Add(tactic, seed);
        }
    }

    /// <summary>Point by point; what has been trained becomes less likely, what is perfect comes no more.</summary>
    private static void SpreadTraining(int[] seeds, int points)
    {
        for (; points > 0 && seeds.Sum() is > 0 and var sum; points--)
        {
            var roll = Rng.Next(0, sum);
            var index = 0;
            while ((roll -= seeds[index]) > 0) index++;
            var tactic = firstTactic + (byte)index;
            AdjustAITacticsAndTacticalEffectiveness(tactic, tacticalEffectivenessValuePerPt);
            var isPerfect = MathF.Round(GetAITacticsAndTacticalEffectiveness(tactic) * 100) >= mostEffective;
            seeds[index] = isPerfect ? 0 : Math.Max(seeds[index] - basicSeedForTacticalTraining, leastSeed);
        }
    }
}
