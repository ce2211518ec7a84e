namespace Pitchvane.Game;

/// <summary>
/// The commentator: one sentence at a time, and below it what he has said so far. What comes of a shot belongs to the sentence
/// about the shot.
/// </summary>
public sealed partial class CommentaryManager : MatchDisplayPanel
{
    private const float minMessageTime = 1, betweenRemarks = 1.5f, isOldAfter = 6;
    private const int quietTimeLasts = 50, secondHalf = 2;

    /// <summary>So long after the restart one can see what was said in the dressing room.</summary>
    private const float afterTalk = 3;

    /// <summary>First everybody sees who is on the ground.</summary>
    private const float afterInjury = 1.5f;

    /// <summary>The match, its second half, extra time.</summary>
    private static readonly PhraseFamily<int> begins = new("Begins_{0}", Enumerable.Range(1, 3));

    private static readonly int[] quietCommentaryTimes = [100, 250, 400, 500, 650];

    private readonly MatchDisplayPanel_Pitch pitchDisplay;
    private readonly CommentaryWords words = new();
    private readonly List<UpcomingCommentary> upcomingCommentary = [];
    private readonly List<(Club Club, string Words)> gamePlanCommentary = [];

    private float timeSinceLastCommentary, shotResultDelay;

    /// <summary>A ball flies towards the goal and nobody has said yet what became of it.</summary>
    private MissedShot? saveIsDue;

    /// <summary>Whoever brought the last ball into the box.</summary>
    private Player? lastCrosser;

    private bool skipMatch, _shootout;
    private int nextQuietCommentaryIdx, period;

    private float Patience => engine?.Patience ?? 1;

    /// <summary>Something is shown, or about to be: nobody tells how it ends before it has been seen.</summary>
    public required Func<bool> KeepsEndToHimself { private get; init; }

    /// <summary>Of the shot that he is about to hear of.</summary>
    public SeenShot Seen { set => words.Seen = value; }

    /// <summary>What the last goal means, and how the last foul came about.</summary>
    public string LastGoal { get; private set; } = "";

    public string LastFoul { get; private set; } = "";

    public string LastWhistle { get; private set; } = "";

    public void AddCommentary(Commentary line, float delay)
    {
        if (line.Words.Length == 0 || skipMatch && !IsStory(line)) return;
        if (delay > 0 && !skipMatch)
        {
            upcomingCommentary.Add(new(delay * Patience, line));
            return;
        }
        foreach (var due in upcomingCommentary) ShowCommentary(due.Line); // what became of the last kick comes first
        upcomingCommentary.Clear();
        ShowCommentary(line);
    }

    public override void Frame(float seconds)
    {
        if (!KeepsEndToHimself()) timeSinceLastCommentary += seconds;
        if (timeSinceLastCommentary >= isOldAfter) FallSilent();
        for (var i = 0; i < upcomingCommentary.Count; i++)
        {
            var due = upcomingCommentary[i] with { Delay = upcomingCommentary[i].Delay - seconds };
            upcomingCommentary[i] = due;
            if (due.Delay > 0) continue;
            if (due.Line.IsOutcome && KeepsEndToHimself()) break;
            ShowCommentary(due.Line);
            upcomingCommentary.RemoveAt(i--);
        }
        ShowGamePlanCommentaryIfPossible();
    }

    protected override void Listen(MatchEngine match)
    {
        match.ShotMade_Event += ShotMade;
        match.GoalScored_Event += GoalScored;
        match.FoulEvent += FoulEvent;
        match.CornerTaken_Event += CornerTaken;
        match.GamePlan_Event += GamePlanChanged;
        match.KeeperSave_Event += KeeperSave;
        match.Cross_Event += CrossMade;
        match.EndOfHalf_Event += EndOfHalf;
        match.EndOfMatch_Event += EndOfMatch;
        match.QuietCommentaryEvent += SetupAdditionallCommentary;
        match.SkipMatch_Event += SkipMatch;
        match.MatchUpdated_Event += FinishShot;
        match.PenaltyShootout_Event += PenaltyShootout;
        match.InjuryEvent += PlayerHurt;
        match.SubstitutionEvent += SubMade;
        match.MatchUpdated_Event += TellPeriod;
    }

    private void TellPeriod()
    {
        if (period == engine!._stateIndex) return;
        period = engine._stateIndex;
        if (period <= begins.Count) AddCommentary(new(MatchTime.Minute(engine), Texts.Get(begins[period])), 0);
        if (period == secondHalf && engine is { Inspired: (var team, var part), _activeFixture: var fixture })
        {
            var club = team == 0 ? fixture._homeTeam! : fixture._awayTeam!;
            AddCommentary(new(MatchTime.Minute(engine), words.AfterTalk(club, part), club), afterTalk);
        }
    }

    private void CornerTaken(Player taker)
    {
        lastCrosser = taker;
        Say(words.Corner(taker), taker, 0);
    }

    private void CrossMade(Player crosser) => lastCrosser = crosser;

    private void ShotMade(MissedShot shot)
    {
        SayShot(shot.Striker, shot.Kind);
        if (shot.IsOnTarget) saveIsDue = shot;
        else Say(words.Miss(), shot.Striker, shotResultDelay, isOutcome: true, other: KeeperAgainst(shot.Striker));
    }

    /// <summary>A ball that nobody reaches is in the books of whoever brought it in; there is no shot to speak of.</summary>
    private bool IsUnmet(Player striker, ShotType shotType) => shotType is ShotType.Corner or ShotType.Cross && striker == lastCrosser;

    private void SayShot(Player striker, ShotType shotType)
    {
        shotResultDelay = shotType switch { ShotType.Penalty => 1, ShotType.Corner => 1.5f, _ => 0.5f };
        if (IsUnmet(striker, shotType)) return;
        var crosser = lastCrosser is { } last && last != striker && last._squadRef == striker._squadRef ? last : null;
        Say(words.Shot(striker, shotType, crosser), striker, shotType == ShotType.Corner ? 0.75f : 0, other: KeeperAgainst(striker));
    }

    private void KeeperSave(Player? keeper, bool parry)
    {
        if (saveIsDue is not { Striker: var striker, Kind: var kind }) return;
        saveIsDue = null;
        var isLoose = parry && !_shootout; // there nobody may follow up
        var isCatch = IsUnmet(striker, kind);
        var isOutcome = !isCatch || kind == ShotType.Corner; // nobody has spoken of the cross
        Say(words.Save(keeper, isLoose, isCatch), striker, shotResultDelay, isOutcome, other: keeper);
    }

    /// <summary>A keeper who simply picks the ball out of the air reports nothing.</summary>
    private void FinishShot()
    {
        if (saveIsDue is { } shot) KeeperSave(KeeperAgainst(shot.Striker), shot.IsLoose);
    }

    private void GoalScored(Player scorer, ShotType shotType)
    {
        SayShot(scorer, shotType);
        var goal = words.Goal(scorer, _shootout);
        var lead = (engine!.HomeGoals - engine.AwayGoals) * (SideOf(scorer) == 0 ? 1 : -1);
        if (!_shootout && ClubOf(scorer) is { } club)
        {
            LastGoal = words.Score(club, lead, engine.Minute);
            goal += " " + LastGoal;
        }
        Say(goal, scorer, shotType is ShotType.Corner or ShotType.Penalty ? 1 : 0.5f, isOutcome: true, CommentaryMark.Goal);
    }

    private void FoulEvent(bool isPenalty, int card, Player challenger, Player victim)
    {
        if (isPenalty)
        {
            LastFoul = words.PenaltyFoul(challenger, victim);
            Say(LastFoul, challenger, 0, mark: MarkOf(card), other: victim);
            Say(Texts.Get("PEN_1"), victim, 1, isOutcome: true, other: challenger);
        }
        else if (card > 0)
        {
            LastFoul = words.Card(card, challenger, victim);
            Say(LastFoul, challenger, 0, mark: MarkOf(card), other: victim);
        }
    }

    private void PlayerHurt(Player player) => Say(words.Injury(player), player, 0, mark: CommentaryMark.Injury);

    /// <summary>Whoever comes on for a man who has just been hurt belongs to the sentence about him.</summary>
    private void SubMade(Club club, Player on, Player off)
    {
        var change = Texts.Get("Substitution", on.GetSurname(), off.GetSurname());
        var isHurtNow = shown is { Mark: CommentaryMark.Injury, Who: { } hurt } && hurt == off;
        Say(change, on, isHurtNow ? afterInjury : 0, isHurtNow, CommentaryMark.Change);
    }

    private void EndOfHalf(int half) =>
        SayWithWhistle($"{Texts.Get(MatchTime.Breaks[half])} · {Scoreline.Write(engine!.HomeGoals, engine.AwayGoals)}");

    private void PenaltyShootout() => _shootout = true;

    /// <summary>Whoever has skipped the rest hears that as well, and nobody plans any further.</summary>
    private void EndOfMatch()
    {
        skipMatch = false;
        gamePlanCommentary.Clear();
        LastWhistle = Texts.Get(DataManager.Wordings.Pick(
            "C_Fulltime", "C_Fulltime2", "C_Fulltime3", "C_Fulltime4", "C_Fulltime5", "C_Fulltime6", "C_Fulltime7", "C_Fulltime8",
            "C_Fulltime9", "C_Fulltime10"));
        SayWithWhistle(LastWhistle);
    }

    /// <summary>The last kick may still have to be seen.</summary>
    private void SayWithWhistle(string words)
    {
        var line = new Commentary(MatchTime.LastMinute(engine!), words);
        if (KeepsEndToHimself()) upcomingCommentary.Add(new(upcomingCommentary.Select(x => x.Delay).Append(0).Max(), line));
        else AddCommentary(line, 0);
    }

    private void SkipMatch()
    {
        FallSilent();
        foreach (var due in upcomingCommentary.FindAll(x => IsStory(x.Line))) ShowCommentary(due.Line);
        upcomingCommentary.Clear();
        skipMatch = true;
    }

    private void GamePlanChanged(Club club, Staff? manager, GamePlan plan, bool isLevel)
    {
        gamePlanCommentary.RemoveAll(x => x.Club == club);
        gamePlanCommentary.Add((club, words.Plan(club, manager, plan, isLevel)));
        ShowGamePlanCommentaryIfPossible();
    }

    private void ShowGamePlanCommentaryIfPossible()
    {
        if (gamePlanCommentary.Count == 0 || upcomingCommentary.Count > 0 || timeSinceLastCommentary < betweenRemarks * Patience) return;
        var (club, remark) = gamePlanCommentary[0];
        gamePlanCommentary.RemoveAt(0);
        AddCommentary(new(MatchTime.Minute(engine!), remark, club), 0);
    }

    private void SetupAdditionallCommentary(Fixture fixture, MatchSquad home, MatchSquad away, int time)
    {
        while (nextQuietCommentaryIdx < quietCommentaryTimes.Length && quietCommentaryTimes[nextQuietCommentaryIdx] + quietTimeLasts < time)
            nextQuietCommentaryIdx++;
        if (nextQuietCommentaryIdx == quietCommentaryTimes.Length || time < quietCommentaryTimes[nextQuietCommentaryIdx]) return;
        if (timeSinceLastCommentary < minMessageTime * Patience || upcomingCommentary.Count > 0) return;
        nextQuietCommentaryIdx++;
        pitchDisplay.GetThirdsPosessions(out var left, out _, out var right);
        var (remark, club) = words.Quiet(fixture, home, away, right - left);
        AddCommentary(new(MatchTime.Minute(engine!), remark, club), 0);
    }

    /// <summary>It belongs to how the match ended, also for whoever has not watched.</summary>
    private static bool IsStory(Commentary line) => line.Mark is CommentaryMark.Goal or CommentaryMark.Red;

    private static CommentaryMark MarkOf(int card) =>
        card switch { 0 => CommentaryMark.None, 1 => CommentaryMark.Yellow, _ => CommentaryMark.Red };

    private Player? KeeperAgainst(Player striker) => (SideOf(striker) == 0 ? awayTeam : homeTeam)!._activePlayers[0];

    private Club? ClubOf(Player player) => SideOf(player) == 0 ? engine!._activeFixture._homeTeam : engine!._activeFixture._awayTeam;

    private void Say(string sentence, Player who, float delay, bool isOutcome = false, CommentaryMark mark = CommentaryMark.None,
        Player? other = null) =>
        AddCommentary(new(MatchTime.Minute(engine!), sentence, ClubOf(who), isOutcome, mark, who, other), delay);

    private readonly record struct UpcomingCommentary(float Delay, Commentary Line);
}

/// <summary>What somebody who looks through the list later should find at once.</summary>
public enum CommentaryMark { None, Goal, Yellow, Red, Injury, Change }

/// <summary>A sentence of the commentator; an outcome belongs to the one before it.</summary>
/// <param name="Who">Whom it is about, and who was against him.</param>
public sealed record Commentary(string Minute, string Words, Club? Club = null, bool IsOutcome = false,
    CommentaryMark Mark = CommentaryMark.None, Player? Who = null, Player? Other = null);
