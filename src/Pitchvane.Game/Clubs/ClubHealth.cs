namespace Pitchvane.Game;

public enum Health { Poor, Okay, Good }

/// <summary>Each before Max has its place on the body that the screen shows; whoever comes after takes over one of these.</summary>
public enum HintType
{
    ManagerRating, ManagerMorale, StaffRating, SquadRating, SquadMorale, SquadFitness, Injuries, AverageAge, Playstyle,
    Atrractiveness, ProfitLoss, SquadDynamic, YourRating, Max, PlayerSharpness, SquadDepth, TacticalEffectiveness,
}

/// <summary>Thirteen lights that show how the user's club is, and what he could do about it.</summary>
public static class ClubHealth
{
    /// <summary>What stays wrong for a whole season is said in other words each month, until all were used.</summary>
    private const int monthsOfWords = 6;

    private static readonly PhraseFamily<string> tips = new("Tips{0}",
        new[]
        {
            "ManagerRating", "ManagerMorale", "StaffRating", "SquadRating", "SquadMorale", "SquadFitness",
            "Injuries", "AverageAge", "Playstyle", "Atrractiveness", "ProfitLoss", "YourRating",
        }.SelectMany(x => Enum.GetValues<Health>().Select(y => $"{x}{y}")));

    private static readonly PhraseFamily<string> worries = new("Worry{0}",
        new[] { HintType.StaffRating, HintType.SquadDepth, HintType.Atrractiveness }
            .SelectMany(x => Enumerable.Range(1, monthsOfWords - 1).Select(y => $"{x}{y}")));

    /// <summary>Whoever picks the side himself has other worries than a director.</summary>
    public static IEnumerable<HintType> GetRows()
    {
        var isOnPitch = DataManager.CurrentUser is { InBoardroom: false };
        return Enumerable.Range(0, (int)HintType.Max).Select(x => (HintType)x switch
        {
            HintType.ManagerRating when isOnPitch => HintType.PlayerSharpness,
            HintType.ManagerMorale when isOnPitch => HintType.SquadDepth,
            HintType.ProfitLoss when isOnPitch => HintType.TacticalEffectiveness,
            var type => type,
        });
    }

    public static Health GetHealth(HintType type)
    {
        if (MyClub is not { } club) return Health.Okay;
        var (squad, rating) = (club._squadController, club.GetClubRating());
        var players = squad._allPlayers;
        return type switch
        {
            HintType.ManagerRating => club.GetStaffMember(StaffType.Manager) is { } manager
                ? Judge(manager.GetRating() - rating, 3, -2) : Health.Okay,
            HintType.ManagerMorale => club.GetStaffMember(StaffType.Manager) is { } manager ? Judge(manager.morale, 75, 55) : Health.Okay,
            HintType.StaffRating => Judge(club.GetStaffRating() - rating, 3, -1),
            HintType.SquadRating => club._currentLeague is { } league ? Judge(rating - league.GetAverageSquadRating(), 4, -2) : Health.Okay,
            HintType.SquadMorale => JudgeMood(Mean(players, x => x._morale)),
            HintType.SquadFitness => JudgeAtLeast(Mean(players.FindAll(x => !x.IsInjured()), x => x._fitness), 90, 80),
            HintType.Injuries => players.Count(x => x.IsInjured()) switch { 0 => Health.Good, < 4 => Health.Okay, _ => Health.Poor },
            HintType.AverageAge => GetAverageAge(squad) switch { < 24 => Health.Good, < 29 => Health.Okay, _ => Health.Poor },
            HintType.Playstyle => JudgeAtLeast(squad.GetStyleRating(), 2, 0),
            HintType.Atrractiveness => Judge(club.GetClubAttractiveness() - rating, 6, 2),
            HintType.ProfitLoss => JudgeProfit(club),
            HintType.SquadDynamic => squad.GetDressingRoomRating() switch { >= 65 => Health.Good, >= 50 => Health.Okay, _ => Health.Poor },
            HintType.YourRating => Judge((int)DataManager.CurrentUser!.GetRating() - rating, 3, -2),
            HintType.PlayerSharpness => JudgeAtLeast(
                Mean([.. players.OrderBy(x => x.GetRoundedOverallRating()).Take(15)], x => x._matchSharpness), 90, 80),
            HintType.SquadDepth => JudgeDepth(players),
            HintType.TacticalEffectiveness => DataManager.CurrentUser!.diary.Preparation switch
            {
                >= 1.05f => Health.Good,
                >= 0.99f => Health.Okay,
                _ => Health.Poor,
            },
            _ => Health.Okay,
        };
    }

    public static string GetHealthText(HintType type, Health health) => type switch
    {
        HintType.SquadDynamic => MyClub is not { } club ? "" : Texts.Get(club._squadController.GetDressingRoomRating() switch
        {
            >= 65 => "HintsDynamicPositive",
            >= 55 => "HintsDynamicSupportive",
            >= 45 => "HintsDynamicDivided",
            >= 35 => "HintsDynamicNegative",
            _ => "HintsDynamicDisruptive",
        }),
        HintType.PlayerSharpness => Say(health, "SquadSharpImp", "SquadSharpGood", "SquadSharpExc"),
        HintType.SquadDepth => Say(health, "SquadDepth", "SquadDepthAverage", "SquadDepthGood"),
        HintType.TacticalEffectiveness => Say(health, "TactEffectPoor", "TactEffectAve", "TactEffectGood"),
        _ => Texts.Get(tips[$"{type}{health}"]),
    };

    /// <summary>As somebody of the club says it in passing.</summary>
    public static string GetWorry(HintType type) => $"{type}{DateManager.gameDate.Month % monthsOfWords}" is var words && worries.Has(words)
        ? Texts.Get(worries[words])
        : GetHealthText(type, Health.Poor);

    private static string Say(Health health, Phrase poor, Phrase okay, Phrase good) =>
        Texts.Get(health switch { Health.Poor => poor, Health.Okay => okay, _ => good });

    private static Health Judge(float value, float good, float okay) =>
        value > good ? Health.Good : value > okay ? Health.Okay : Health.Poor;

    private static Health JudgeAtLeast(float value, float good, float okay) =>
        value > good ? Health.Good : value >= okay ? Health.Okay : Health.Poor;

    /// <summary>As faces show it everywhere.</summary>
    private static Health JudgeMood(float morale) => Utils.GetMoraleState(morale) switch
    {
        Utils.MoraleState.VeryHappy or Utils.MoraleState.Happy => Health.Good,
        Utils.MoraleState.Okay => Health.Okay,
        _ => Health.Poor,
    };

    private static float Mean(List<Player> players, Func<Player, float> value) => players.Count == 0 ? 0 : players.Average(value);

    private static int GetAverageAge(SquadController squad)
    {
        var first = squad._allPlayers.FindAll(x => x._squadStatus == SquadStatus.FirstString);
        if (first.Count == 0) first = squad._allPlayers;
        return first.Count == 0 ? 0 : first.Sum(x => x.GetAge()) / first.Count;
    }

    /// <summary>As the season will end. A pound for each fan weighs more in a small division.</summary>
    private static Health JudgeProfit(Club club)
    {
        var season = club._financeController.GetForecast();
        var result = season.Income - season.Outgoings;
        if (season.Shortfall is not null) return result < 0 ? Health.Poor : Health.Okay;
        var net = club._fanbase == 0 ? 0 : result / club._fanbase;
        var (good, okay) = club.GetTier(true) == 1 ? (10, -8) : (2, -2);
        return net > good ? Health.Good : net >= okay ? Health.Okay : Health.Poor;
    }

    private static Health JudgeDepth(List<Player> players)
    {
        var best = players.OrderByDescending(x => x._overall).Take(MatchSquad.Slots)
            .Sum(x => x.GetRoundedOverallRating()) / MatchSquad.Slots;
        var reserves = Mean(players.FindAll(x => x._squadStatus == SquadStatus.Reserves), x => x.GetRoundedOverallRating());
        return reserves >= 0.96f * best ? Health.Good : reserves >= 0.92f * best ? Health.Okay : Health.Poor;
    }
}
