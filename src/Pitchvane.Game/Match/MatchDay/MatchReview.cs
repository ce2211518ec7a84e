namespace Pitchvane.Game;

/// <summary>How the assistant sees the user's match: some praise, more of it after a win, and some criticism.</summary>
public sealed partial class MatchReview
{
    private const int mostOtherWords = 5;

    /// <summary>Beyond these the assistant says nothing that can still be remembered.</summary>
    private const int fewest = 3;

    private readonly Fixture fixture;
    private readonly Club club, opponent;
    private readonly MatchStats ours, theirs;
    private readonly int result;

    /// <summary>Best first.</summary>
    private readonly List<Player> men, opponents;

    /// <summary>Nobody says both about one match: either they contradict each other, or they are the same complaint.</summary>
    private static readonly (Phrase, Phrase)[] exclusions =
    [
        ("PMFSharpnessPos", "PMFSharpnessNeg"), ("PMFSharpnessPos", "PMFWorkRateOpp"), ("PMFWorkRatePos", "PMFWorkRateOpp"),
        ("PMFFitnessPos", "PMFFitnessIndNeg"), ("PMFPossPos", "PMFPass_CompNeg"),
        ("PMFDressingRoomPos", "PMFMoraleNeg"), ("PMFDressingRoomPos", "PMFMoraleNeg1"),
        ("PMFPerformPos", "PMFPerformNeg"), ("PMFPerformPos", "PMFPerformNeg1"),
        ("PMFDefending", "PMFShotsOppNeg"), ("PMFDefending", "PMFOppShotsNeg"), ("PMFDefending", "PMFOurGKNeg"),
        ("PMFShotsGoalsPos", "PMFIndFinishNeg1"),
        ("PMFAggressionNeg", "PMFFoulsNeg"), ("PMFAggressionNeg", "PMFDiscipline"),
        ("PMFFitnessNeg", "PMFFitnessIndNeg"), ("PMFWorkRateNeg", "PMFWorkRateOpp"), ("PMFMoraleNeg", "PMFMoraleNeg1"),
        ("PMFPerformNeg", "PMFPerformNeg1"), ("PMFPass_CompNeg", "PMFIndPassingNeg"), ("PMFShotsPos", "PMFIndShotPos"),
        ("PMFShotsNeg", "PMFShotsOnNeg"), ("PMFShotsGoalsNeg", "PMFTheirGKPos"),
        ("PMFShotsNeg", "PMFShotsGoalsNeg"), ("PMFShotsNeg", "PMFTheirGKPos"),
    ];

    /// <summary>After almost every match something of this is true, so there are other words for it.</summary>
    private static readonly string[] heardOften =
    [
        "PMFFitnessIndNeg", "PMFFitnessNeg", "PMFWorkRateOpp", "PMFIndShotPos", "PMFPerformPos", "PMFOurGKNeg", "PMFPossPos", "PMFGKPos",
        "AssistantPlayerOOP", "PMFFitnessPos", "PMFPerformNeg", "PMFSharpnessPos", "PMFTheirGKPos", "PMFShotsNeg", "PMFShotsGoalsNeg",
        "PMFOppShotsNeg",
    ];

    /// <summary>And this more than five times a season.</summary>
    private static readonly string[] heardMost =
    [
        "PMFPass_CompNeg", "PMFPerformIndNeg", "PMFMoraleNeg1", "PMFShotsOnNeg", "PMFTeamDefending", "PMFIndPassingPos",
        "PMFPerformOppNeg", "PMFIndPassingNeg", "PMFPerformNeg1", "PMFWorkRateIndPos", "PMFWorkRateIndNeg", "PMFSharpnessInd",
        "PMFShotsOnPos", "PMFMoraleNeg", "PMFIndFinishPos", "PMFPerformIndPos", "PMFShotsPos", "PMFShotsGoalsPos", "PMFFoulsNeg",
        "PMFAggressionNeg",
    ];

    private static readonly PhraseFamily<string> otherWords = new("{0}",
        heardOften.SelectMany(x => Again(x, 2)).Concat(heardMost.SelectMany(x => Again(x, 5))));

    private readonly List<Remark> praise = [], criticism = [];

    /// <param name="About">A player or a club.</param>
    private sealed record Remark(Phrase Says, string? About)
    {
        /// <summary>One word about everybody is enough.</summary>
        public bool IsSpentBy(Remark other) => (About is not null && About == other.About)
            || Array.Exists(exclusions, x => x == (Says, other.Says) || x == (other.Says, Says));
    }

    private MatchReview(Fixture fixture, Club club, Club opponent, MatchStats ours, MatchStats theirs)
    {
        (this.fixture, this.club, this.opponent, this.ours, this.theirs) = (fixture, club, opponent, ours, theirs);
        result = fixture.GetWinner() == club ? 1 : fixture.GetWinner() == opponent ? -1 : 0;
        (men, opponents) = (StartersOf(club), StartersOf(opponent));
        JudgeCondition();
        JudgePerformances();
        JudgeEffort();
        JudgeTheBench();
        JudgeCharacter();
        JudgePlay();
        JudgeIndividuals();
    }

    /// <summary>As many remarks as there is room for; none about a match that left no figures.</summary>
    public static List<(string Words, bool IsPraise)> Of(Fixture fixture, Club club, int room)
    {
        var isHome = fixture._homeTeam == club;
        if ((isHome ? fixture._awayTeam : fixture._homeTeam) is not { } opponent) return [];
        if (fixture.GetTeamStats(isHome) is not { } ours || fixture.GetTeamStats(!isHome) is not { } theirs) return [];
        return new MatchReview(fixture, club, opponent, ours, theirs).Choose(room);
    }

    private List<(string Words, bool IsPraise)> Choose(int room)
    {
        List<(string Words, bool IsPraise)> chosen = [];
        for (var i = 0; i < room; i++)
        {
            var isPraise = i < result + 2 && praise.Count > 0;
            var all = isPraise ? praise : criticism;
            var from = all.FindAll(x => WaysToSay(x).Exists(way => DataManager.Wordings.IsForgotten(way.Key!)));
            if (from.Count == 0 && chosen.Count < fewest) from = all;
            if (from.Count == 0) continue;
            var remark = DataManager.Wordings.Pick(from, x => $"{x.Says.Key}, in whatever words");
            all.Remove(remark);
            chosen.Add((Word(remark), isPraise));
            foreach (var list in new[] { praise, criticism }) list.RemoveAll(x => x.IsSpentBy(remark));
        }
        return chosen;
    }

    private static IEnumerable<string> Again(string key, int times) => Enumerable.Range(1, times).Select(x => $"{key}Again{x}");

    private static string Word(Remark remark) => Texts.Get(DataManager.Wordings.Pick(WaysToSay(remark)), remark.About);

    private static List<Phrase> WaysToSay(Remark remark) =>
        [remark.Says, .. Again($"{remark.Says.Key}", mostOtherWords).Where(otherWords.Has).Select(x => otherWords[x])];

    private void Praise(bool isTrue, Phrase words, string? about = null)
    {
        if (isTrue) praise.Add(new(words, about));
    }

    private void Criticise(bool isTrue, Phrase words, string? about = null)
    {
        if (isTrue) criticism.Add(new(words, about));
    }

    private void Praise(Player? player, Phrase words) => Praise(player is not null, words, player?._playerName);

    private void Criticise(Player? player, Phrase words) => Criticise(player is not null, words, player?._playerName);

    private List<Player> StartersOf(Club side) =>
        [.. side._squadController.GetLastStarters(fixture).OrderByDescending(x => x.GetRoundedOverallRating())];

    private static float Points(Player player) => player._lastMatchStats is null ? -1 : SquadController.GetPlayerMatchPoints(player);

    /// <summary>Not a number without players, so that no comparison holds.</summary>
    private static float Mean(IEnumerable<Player> players, Func<Player, float> value) =>
        players.Select(value).DefaultIfEmpty(float.NaN).Average();
}
