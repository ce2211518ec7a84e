using static Pitchvane.Game.DiarySession;

namespace Pitchvane.Game;

/// <summary>What the head scout knows of an opponent. The better he is, the more, and money buys the rest.</summary>
public sealed class OpponentReport
{
    private const int leastScore = 1, fullScore = 3, formLength = 6;

    private readonly Staff manager;
    private readonly Player[] stars;

    public OpponentReport(Club opponent)
    {
        Opponent = opponent;
        manager = opponent.GetStaffMember(StaffType.Manager)!;
        Formation = manager._preferredFormation;
        stars = [.. opponent._squadController.GetPredictedFormation().OfType<Player>()
            .OrderByDescending(x => x.GetAverageMatchRating()).Take(2)];
        Score = GetScore();
    }

    public Club Opponent { get; }

    /// <summary>From 1, what everybody can see, to 3.</summary>
    public int Score { get; private set; }

    public FormationID Formation { get; }

    public static Staff? Scout => MyClub?.GetStaffMember(StaffType.HeadScout);

    /// <summary>In coins, for what is still missing.</summary>
    public int GetFullScoutReportCost() => Score switch { < 2 => 500, 2 => 300, _ => 0 };

    /// <summary>For a friendly nobody prepares, so there is no best and worst to find out.</summary>
    public bool IsForSale => Score <= leastScore
        || (Score < fullScore && FixtureManager.GetNextFixtureForClub(MyClub) is not { _fixtureType: FixtureType.Friendly });

    public Mentality Mentality => manager._mentality;

    public DefensiveTactic Defending => manager._tactic;

    /// <summary>What follows is known from the second step on.</summary>
    public ShootingTactic? Shooting => Score > leastScore ? manager._shootingTactic : null;

    public Final3rdTactic? FinalThird => Score > leastScore ? manager._final3rdTactic : null;

    public ExploitTactic? Attack => Score > leastScore ? manager._exploitTactic : null;

    public float? SetPlays => Score > leastScore ? Club.GetAITacticsAndTacticalEffectiveness(attackingSetPlays) : null;

    public float? AgainstSetPlays => Score > leastScore ? Club.GetAITacticsAndTacticalEffectiveness(defendingSetPlays) : null;

    /// <summary>Of those who will play, the two who have played best.</summary>
    public IReadOnlyList<Player> Stars => Score > leastScore ? stars : [];

    /// <summary>Only a full report knows what they do best and worst.</summary>
    public DiarySession? Strength => Score < fullScore ? null : TacticTraining.Tactics.MaxBy(Club.GetAITacticsAndTacticalEffectiveness);

    public DiarySession? Weakness => Score < fullScore ? null : TacticTraining.Tactics.MinBy(Club.GetAITacticsAndTacticalEffectiveness);

    public Fixture? LastMatch => FixtureManager.GetLastXFixturesForClub(Opponent._clubID, 1) is [var last, ..] ? last : null;

    /// <summary>A few sentences for whoever reads no further.</summary>
    public string Summary =>
        Summarise(Opponent, Formation, Utils.GetPlayingStyleString(manager.GetPreferredPlaystyle(withoutIntervention: true)));

    /// <summary>How they play, and how that has gone lately, once they have played.</summary>
    private static string Summarise(Club opponent, FormationID formation, string style)
    {
        var form = opponent.GetMatchHistory(formLength, out var scored, out var conceded);
        return Texts.Get(form.Length == 0 ? "ManagerSpeechTextNoForm" : "ManagerSpeechText", opponent._clubName,
            Utils.GetFormationString(formation), style, form.Replace("   ", " "), scored, conceded);
    }

    public static Phrase Rate(float effectiveness) => effectiveness switch
    {
        >= 1.05f => "HealthVerygood",
        >= 1 => "HealthGood",
        >= 0.95f => "HealthOkay",
        _ => "HealthWeak"
    };

    /// <summary>It stays bought until the next opponent comes up. False when there are too few coins.</summary>
    public bool Purchase()
    {
        if (DataManager.CurrentUser is not { } user || Score >= fullScore || !user.SpendCoins(GetFullScoutReportCost())) return false;
        user.userMessageData.fullScoutReportPurchased = true;
        Score = fullScore;
        return true;
    }

    private static int GetScore() => DataManager.UserMsgData() is { fullScoutReportPurchased: true } ? fullScore
        : MyClub is { } club && Scout is { } scout ? Math.Clamp(scout.GetRating() - club.GetClubRating() + fullScore, leastScore, fullScore)
        : leastScore;
}
