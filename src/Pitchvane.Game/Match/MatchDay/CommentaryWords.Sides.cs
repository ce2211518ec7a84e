namespace Pitchvane.Game;

/// <summary>What is said about a side: how it is set up, and how the match goes.</summary>
public sealed partial class CommentaryWords
{
    private static readonly PhraseFamily<int>
        veryDefensive = new("UD{0}", Enumerable.Range(1, 5)),
        cautious = new("CD{0}", Enumerable.Range(1, 5)),
        cautiousByScore = new("CA{0}", Enumerable.Range(1, 5)),
        normal = new("NO{0}", Enumerable.Range(1, 5)),
        attacking = new("AT{0}", Enumerable.Range(1, 5)),
        allOutAttack = new("AOA{0}", Enumerable.Range(1, 5)),
        possession = new("POS_{0}", Enumerable.Range(1, 4)),
        territory = new("AREAS_{0}", Enumerable.Range(1, 4)),
        inspired = new("AfterTalkGood{0}", Enumerable.Range(1, 3)),
        unmoved = new("AfterTalkPoor{0}", Enumerable.Range(1, 3));

    /// <summary>The numbers that name the manager; the others name the club.</summary>
    private static readonly Dictionary<PhraseFamily<int>, int[]> namesManager = new()
    {
        [veryDefensive] = [2, 4, 5],
        [cautious] = [3, 4],
        [cautiousByScore] = [2, 4, 5],
        [normal] = [3, 4],
        [attacking] = [1, 3, 4],
        [allOutAttack] = [2, 3, 4],
    };

    /// <summary>A side has changed its plan.</summary>
    public string Plan(Club club, Staff? manager, GamePlan plan, bool isLevel)
    {
        var family = plan switch
        {
            GamePlan.VeryDefensive => veryDefensive,
            GamePlan.Cautious => isLevel ? cautious : cautiousByScore,
            GamePlan.Normal => normal,
            GamePlan.Attacking => attacking,
            _ => allOutAttack,
        };
        var phrase = Choose(family, x => manager is not null || !namesManager[family].Contains(x), out var number);
        return Texts.Get(phrase, namesManager[family].Contains(number) ? manager!._name : club._clubName);
    }

    /// <summary>What can be seen of the words at half-time.</summary>
    public string AfterTalk(Club club, float part) => Say(part >= TeamTalk.MostSpirit / 2 ? inspired : unmoved, null, club._clubName);

    /// <summary>
    /// While nothing happens: who has the ball and where, else how they play and what the score is. Whoever hardly has the ball
    /// pins nobody in, wherever it is.
    /// </summary>
    /// <param name="ahead">By how many per cent of the match more the home side had the ball in front of the other goal.</param>
    public (string Words, Club? Club) Quiet(Fixture fixture, MatchSquad home, MatchSquad away, float ahead)
    {
        var (first, second) = (fixture._homeTeam!, fixture._awayTeam!);
        var ball = home._stats._possession / Math.Max(1, home._stats._possession + away._stats._possession) * 100;
        List<(Phrase Phrase, Club? Club)> fitting = [];
        if (ball > 53) fitting.AddRange(All(possession, first));
        else if (ball < 47) fitting.AddRange(All(possession, second));
        if (ahead > 2 && ball >= 47) fitting.AddRange(All(territory, first));
        else if (ahead < -2 && ball <= 53) fitting.AddRange(All(territory, second));
        if (fitting.Count == 0)
        {
            fitting.AddRange([.. StyleOf(home, first), .. StyleOf(away, second)]);
            fitting.AddRange(OnScore(home._stats, away._stats, first, second, fixture.IsOnNeutralGround));
        }
        var fresh = fitting.FindAll(x => !said.Contains(x.Phrase));
        if (fresh.Count == 0) return ("", null);
        var (phrase, club) = fresh[Rng.Show.Next(0, fresh.Count)];
        said.Add(phrase);
        return (Texts.Get(phrase, club?._clubName, (club == first ? second : first)._clubName), club);
    }

    private static IEnumerable<(Phrase, Club?)> All(PhraseFamily<int> family, Club club) =>
        Enumerable.Range(1, family.Count).Select(x => (family[x], (Club?)club));

    private static IEnumerable<(Phrase, Club?)> StyleOf(MatchSquad side, Club club) => side.GetPlayStyle(true) switch
    {
        PlayStyle.Possession => [("PS_POS_1", club), ("PS_POS_2", club)],
        PlayStyle.Direct => [("PS_DIR_1", club), ("PS_DIR_2", club)],
        PlayStyle.LongBall => [("PS_LB_1", club), ("PS_LB_2", club)],
        PlayStyle.Counter => [("PS_CO_1", club), ("PS_CO_2", club)],
        _ => [],
    };

    /// <summary>On neutral ground nobody is at home and nobody visits.</summary>
    private static IEnumerable<(Phrase, Club?)> OnScore(MatchStats home, MatchStats away, Club first, Club second, bool isNeutral)
    {
        if (home._goals != away._goals) yield return ("SC_L_1", home._goals > away._goals ? second : first);
        if (!isNeutral && home._goals > away._goals) yield return ("SC_HW_1", first);
        if (!isNeutral && home._goals < away._goals) yield return ("SC_AW_1", second);
        if (home._shotsOnTarget == 0) yield return ("SH_Low_1", first);
        if (away._shotsOnTarget == 0) yield return ("SH_Low_1", second);
        if (home._shotsOnTarget + home._shotsOffTarget + away._shotsOnTarget + away._shotsOffTarget <= 7) yield return ("SH_Low_2", null);
    }
}
