using static Pitchvane.Game.Newspaper.NewsPaperHeadline;

namespace Pitchvane.Game;

/// <summary>One club before the press after a match: what it is asked, what its manager says, and what a user can say instead.</summary>
public sealed partial class PostMatchPress
{
    private const float clearly = 4;

    /// <summary>
    /// An odd number of openings: two are asked after each match, and neither shall always hear the same half. While all of them can
    /// be remembered nobody uses any.
    /// </summary>
    private static readonly PhraseFamily<int>
        openings = new("PMHCIntro{0}", Enumerable.Range(1, 9)), questions = new("PMHCQGen{0}", Enumerable.Range(1, 6)),
        aboutWins = new("PMHCQWin{0}", Enumerable.Range(1, 6)), aboutDraws = new("PMHCQDraw{0}", Enumerable.Range(1, 6)),
        aboutDefeats = new("PMHCQLose{0}", Enumerable.Range(1, 6));

    private readonly Fixture fixture;
    private readonly Club club;
    private readonly MatchStats ours, theirs;
    private readonly int ourPenalties, theirPenalties;

    public PostMatchPress(Fixture fixture, Club club)
    {
        (this.fixture, this.club) = (fixture, club);
        (ours, theirs) = (fixture.GetTeamStats(IsHome) ?? new(), fixture.GetTeamStats(!IsHome) ?? new());
        (ourPenalties, theirPenalties) = IsHome ? (fixture.HomeKicks, fixture.AwayKicks) : (fixture.AwayKicks, fixture.HomeKicks);
        Speaker = club.GetStaffMember(StaffType.Manager);
    }

    public Staff? Speaker { get; }

    /// <summary>To whom the question is put.</summary>
    public string Asked => IsUsers ? DataManager.CurrentUser!.GetFormalName()
        : Speaker is null ? club._clubName : Locale.Aside(Speaker._name, club._clubName);

    /// <summary>The user is asked himself.</summary>
    public bool IsUsers => club == MyClub && DataManager.CurrentUser is { InBoardroom: false };

    /// <summary>What was said in this room today: nobody repeats it.</summary>
    public IReadOnlySet<string> Heard { get; init; } = new HashSet<string>();

    /// <summary>How whoever answers looks.</summary>
    public Mood Mood => Feelings.After(fixture, club);

    private bool IsHome => fixture._homeTeam == club;

    private Club? Opponent => IsHome ? fixture._awayTeam : fixture._homeTeam;

    private bool HadShootout => ourPenalties != theirPenalties;

    /// <summary>The second sentence may be empty. A player may have taken the manager's place.</summary>
    public readonly record struct Statement(string First, string Second, Player? Player = null);

    private readonly record struct Remark(Phrase Words, string? About = null)
    {
        public override string ToString() => Texts.Get(Words, About);
    }

    public Statement Ask()
    {
        var name = IsUsers ? DataManager.CurrentUser!._firstName : Speaker?._name ?? "";
        var aboutResult = fixture.IsSecondLegMatch() || HadShootout ? [] // it says little about who is through
            : fixture.GetWinner() is not { } winner ? aboutDraws.All
            : winner == club ? aboutWins.All
            : aboutDefeats.All;
        var question = Say([.. questions.All, .. aboutResult]);
        Phrase[] fresh = [.. openings.All.Where(x => DataManager.Wordings.IsForgotten(x.Key!))];
        return fresh.Length == 0 ? new(question, "") : new(Say(fresh, name), question);
    }

    /// <summary>Two things that a user can say, one about this match and one that always holds; neither has any effect.</summary>
    public List<string> GetAnswers()
    {
        if (HadShootout) return [.. AboutShootout.Select(x => Texts.Get(x))];
        if ((fixture.IsOnNeutralGround || fixture.IsSecondLegMatch()) && FindOccasion().Words is [var one, var other, ..])
            return [Texts.Get(one, Opponent?._clubName), Texts.Get(other, Opponent?._clubName)];
        var remarks = GetRemarks(out var special);
        var (ofToday, always) = (remarks[..special], remarks[special..]);
        if (special == 0) ofToday.Add(new(JudgementOf((int)GetMatchPoints())));
        return [Say(ofToday), Say(always)];
    }

    /// <summary>How the manager sees it. A clear result of the user's club may make the front page.</summary>
    public Statement Explain()
    {
        var (first, isAll) = SpeakOfCompetition();
        Player? player = null;
        var points = GetMatchPoints();
        if (first.Length == 0 && fixture.GetWinner() == club && Rng.Show.Next(0, 100) <= 9) (first, player) = LetPlayerSpeak();
        if (first.Length == 0) first = JudgeMatch((int)points);
        if (HadShootout || isAll || player is not null) return new(first, "", player);
        var second = Choose(GetRemarks(out var special), special);
        MakeHeadline(points);
        return new(first, second);
    }

    /// <summary>Goals count at home only: visitors judge by what they created.</summary>
    public float GetMatchPoints()
    {
        return Points(ours) - Points(theirs);

        float Points(MatchStats side) => (IsHome ? 2 * side._goals : 0) + side._shotsOnTarget + side._shotsOffTarget / 5f;
    }

    private void MakeHeadline(float points)
    {
        var isPlain = Newspaper.IsNewspaperHeadlinePending(Win)
            || Newspaper.IsNewspaperHeadlinePending(Draw) || Newspaper.IsNewspaperHeadlinePending(Loss);
        if (club != MyClub || !isPlain && Newspaper.IsPendingNewsPaperHeadline()) return;
        Player? star = null, worst = null;
        if (points > clearly && ours._goals > theirs._goals) club._squadController.GetLastMatchStarPlayer(fixture, out star);
        else if (points < -clearly && ours._goals < theirs._goals) club._squadController.GetLastMatchWorstPlayer(out worst);
        if ((star ?? worst) is not { } player) return;
        Newspaper.SetPendingNewspaper(star is null ? NewsHeadlineScoreLose : NewsHeadlineScoreWin, new(fixture, player));
        foreach (var plain in new[] { Win, Draw, Loss }) Newspaper.ClearNewspaperHeadline(plain);
    }

    private static string Say(IReadOnlyList<Phrase> texts, string? about = null) => Texts.Get(DataManager.Wordings.Pick(texts), about);

    private static string Say(List<Remark> remarks) => $"{DataManager.Wordings.Pick(remarks, x => x.Words.Key)}";
}
