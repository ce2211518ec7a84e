namespace Pitchvane.Game;

/// <summary>What training and rest do to a player.</summary>
public sealed partial class DiaryManager
{
    /// <summary>Sessions this hard are not for tired players.</summary>
    private const float hardSession = 2, fitForHardSession = 70;

    /// <summary>Who is more tired than this stays at home, unless the user has chosen who trains.</summary>
    private const float fitToTrain = 80;

    private const float restOfDayOff = 2.5f;

    /// <summary>By session: its load, its change of sharpness and morale, what it teaches, and how many players it needs.</summary>
    private static readonly SessionEffect[] sessionEffects =
    [
        new(0, 0, 0, 0), // none
        new(0, 0, -0.25f, 0), // anaylsis
        new(0, -2, 1.75f, 0), // dayOff
        new(0, -0.5f, -0.25f, 0.01f), // tacticalMeeting
        new(0, -1.5f, 0.25f, 0), // recovery
        new(0.75f, 1, 0, 0), // lowIntensity
        new(0.75f, 0, 1.25f, 0, 12), // teamBonding
        new(1.5f, 2.5f, -0.25f, 0), // medIntensity
        new(3, 4, -0.75f, 0), // highIntensity
        new(0.5f, -0.25f, -0.25f, 0.04f, 12), // attackingSetPlays
        new(1.25f, 1, 0.3f, 0.04f, 12), // attackingCrosses
        new(1.25f, 1, 0.2f, 0.04f, 12), // attackingWideAreas
        new(1.25f, 1, 0.2f, 0.04f, 12), // attackingCentrally
        new(1, 1, 0.5f, 0.04f), // shootingFinishing
        new(0.5f, 0.25f, -0.25f, 0.04f, 12), // defendingSetPlays
        new(1.25f, 1, -0.25f, 0.04f, 12), // defendingCrosses
        new(1.25f, 1, -0.25f, 0.04f, 12), // defendingWideAreas
        new(1.25f, 1, -0.25f, 0.04f, 12), // defendingCentrally
        new(3, 3, -0.5f, 0.04f, 12), // highPress
        new(1.25f, 0.5f, -0.25f, 0.04f, 12), // defendingTheBox
        new(1.25f, 1.5f, 0.3f, 0.04f, 12), // passingPossession
        new(2, 1.5f, -0.25f, 0.04f, 12), // counterAttacking
        new(1, 1.25f, -0.25f, 0.04f, 12), // longPassing
        new(1.25f, 1.25f, 0.2f, 0.04f, 12), // playingForwardEarly
        new(0.5f, 0.5f, 0.3f, 0), // gym
        new(-1, 0, 0.5f, 0), // hydroTherapy
        new(2, 2.5f, 0.5f, 0, 10), // fiveaside
        new(3, 3.5f, 0.5f, 0.02f, 22), // InternalGame
        new(0.5f, 0.5f, 0.25f, 0, 6), // passingDrills
        new(4, 3, -1, 0), // boxtoboxruns
        new(0.5f, 0, 0.75f, 0, 6), // headTennis
    ];

    public static SessionEffect GetSessionEffect(DiarySession session) =>
        (int)session < sessionEffects.Length ? sessionEffects[(int)session] : sessionEffects[0];

    /// <summary>-1 for a session that nobody is too few for.</summary>
    public static int GetPlayersNeededForSession(DiarySession session) => GetSessionEffect(session).PlayersNeeded;

    /// <summary>What a day without work gives back.</summary>
    public static float GetDailyFitnessChange(Player forPlayer) => 100 / (forPlayer.GetAge() * 0.5f + 6);

    /// <summary>Who can take part, in squad order; scholars may make up the number.</summary>
    public static List<Player> GetPlayersEligableActivity(DiarySession session, bool fillWIthYouthIfSessionLow)
    {
        if (MyClub is not { } club) return [];
        var effect = GetSessionEffect(session);
        var players = club._squadController._allPlayers.FindAll(x =>
            IsPlayerAvailableForTodaysActivity(x) && IsFitFor(x, effect));
        if (fillWIthYouthIfSessionLow)
            players.AddRange(YouthManager.secondYearScholars.Concat(YouthManager.firstYearScholars).OfType<Player>()
                .Take(Math.Max(effect.PlayersNeeded - players.Count, 0)));
        return players;
    }

    /// <summary>Without a day of the diary it is a rest for this one player.</summary>
    public static void ApplyRecoveryDay(Player forPlayer, DiaryEntry? activity)
    {
        if (!IsPlayerAvailableForTodaysActivity(forPlayer)) return;
        var day = GetDaysWork(forPlayer, activity);
        forPlayer.AdjustMorale(day.Morale);
        var care = forPlayer.GetSportsScientistScalar() * forPlayer.GetWorkRateModifier();
        forPlayer.ApplyFitnessChange(care * (GetDailyFitnessChange(forPlayer) - day.Intensity) * 3);
        var change = day.Sharpness >= 0 ? day.Sharpness * care : day.Sharpness / care;
        var sharpness = forPlayer.GetMatchSharpness();
        if (change >= 0 && sharpness > 86 * care) return;
        forPlayer.AdjustMatchSharpness(sharpness > 70 ? change : Math.Max(1, change));
    }

    /// <summary>A contented player gets more out of it.</summary>
    public static void ApplyTrainingDay(DiaryEntry activity, Player forPlayer, float fitnessMultiplier)
    {
        if (!IsPlayerAvailableForTodaysActivity(forPlayer)) return;
        var day = GetDaysWork(forPlayer, activity);
        var spirit = 1 - 0.002f * (70 - forPlayer._morale);
        forPlayer.AdjustMorale(day.Sessions < DiaryEntry.dailySessions ? day.Morale : day.Morale - 0.5f);
        forPlayer.ApplyFitnessChange(spirit * (GetDailyFitnessChange(forPlayer) - day.Intensity) * fitnessMultiplier);
        var care = forPlayer.GetSportsScientistScalar() * forPlayer.GetWorkRateModifier();
        var change = spirit * (day.Sharpness >= 0 ? day.Sharpness * care : day.Sharpness / care);
        var sharpness = forPlayer.GetMatchSharpness();
        if (sharpness > 50 * care + 33 && change >= 0) change = -0.5f;
        else if (sharpness <= 70) change = Math.Max(1, change);
        forPlayer.AdjustMatchSharpness(change);
    }

    private void Train(Club club, DiaryEntry activity)
    {
        var rest = activity.Training switch
        {
            TrainingIntensity.dayOff => restOfDayOff,
            TrainingIntensity.gamePrep or TrainingIntensity.low => 1.5f,
            _ => 1,
        };
        var dayAtHome = new DiaryEntry();
        var sparesTired = rest < restOfDayOff && Array.TrueForAll(activity.playersInvolved, x => x is not { Count: > 0 });
        foreach (var player in club._squadController._allPlayers.ToArray())
        {
            if (sparesTired && player.Condition < fitToTrain) ApplyTrainingDay(dayAtHome, player, restOfDayOff);
            else ApplyTrainingDay(activity, player, rest);
        }
        ApplyTacticalEffectAndPlaystyle(activity);
    }

    private static bool IsPlayerAvailableForTodaysActivity(Player player)
    {
        if (player.IsInjured() || player._onInternationalDuty) return false;
        return DataManager.CurrentUser is not { U23OpponentClubID: not -1 } user || DateManager.gameDate.DayOfWeek != DayOfWeek.Friday
            || !user.userMessageData.PlayersApprovedForNextU23Match.Contains((short)player._pID);
    }

    private static (float Intensity, float Sharpness, float Morale, int Sessions) GetDaysWork(Player player, DiaryEntry? activity)
    {
        var (intensity, sharpness, morale, sessions) = (0f, 0f, 0f, 0);
        for (var i = 0; i < DiaryEntry.dailySessions && activity is not null; i++)
        {
            if (activity.todaysSessions[i] == DiarySession.none || !TakesPart(player, activity, i)) continue;
            var effect = GetSessionEffect(activity.todaysSessions[i]);
            intensity += effect.Intensity;
            sharpness += effect.Sharpness;
            morale += effect.Morale;
            sessions++;
        }
        return (intensity, sharpness, morale, sessions);
    }

    private static bool IsFitFor(Player player, SessionEffect session) =>
        session.Intensity <= hardSession || player.Condition >= fitForHardSession;

    private static bool TakesPart(Player player, DiaryEntry activity, int session)
    {
        if (!IsFitFor(player, GetSessionEffect(activity.todaysSessions[session]))) return false;
        return activity.playersInvolved[session] is not { Count: > 0 } chosen || chosen.Contains((short)player._pID);
    }

    public readonly record struct SessionEffect(float Intensity, float Sharpness, float Morale, float Tactical, int PlayersNeeded = -1);
}
