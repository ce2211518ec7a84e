using static Pitchvane.Game.Newspaper;

namespace Pitchvane.Game;

/// <summary>Something that the user can tell the press when his club gives a reason to; it costs directors' points.</summary>
public sealed class PressStatement
{
    private const int weeksBetween = 7;

    private static readonly PhraseFamily<NewsPaperHeadline> headlines = new("NewsHeadline{0}",
    [
        NewsPaperHeadline.TargetsWillBeHit, NewsPaperHeadline.ManagerDoingGood, NewsPaperHeadline.PosNotAcceptable,
        NewsPaperHeadline.StaffStrong, NewsPaperHeadline.SquadBelief,
    ]);

    private readonly Func<Club, PVXUser, UserMessageData, bool> fits;
    private readonly Action<Club, UserMoraleData> act;
    private readonly Func<UserMessageData, bool> isFresh;
    private readonly Action<UserMessageData> mark;

    private PressStatement(
        NewsPaperHeadline headline, int cost, Phrase effect,
        Func<Club, PVXUser, UserMessageData, bool> fits, Action<Club, UserMoraleData> act,
        Func<UserMessageData, bool> isFresh, Action<UserMessageData> mark) =>
        (Headline, Cost, Effect, this.fits, this.act, this.isFresh, this.mark) = (headline, cost, effect, fits, act, isFresh, mark);

    public static IReadOnlyList<PressStatement> All { get; } =
    [
        new(NewsPaperHeadline.TargetsWillBeHit, 3, "UI_BoardAndFansTrustYou",
            (club, _, _) => Month is >= 9 or <= 2 && (Behind(club) > 3 || IsGoingDown(club)),
            (_, trust) =>
            {
                MoraleManager.UpdateBoardConfidenceInYou(0.2f * trust.boardConfidenceInYou);
                MoraleManager.UpdateBoardConfidenceInManager(0.2f * trust.boardConfidenceInManager);
                MoraleManager.UpdateFansConfidenceInYou(0.2f * trust.fansConfidenceInYou);
            },
            x => IsPast(x.PressStatementTargetsWillBeHitTriggered), x => x.PressStatementTargetsWillBeHitTriggered = DateManager.GetWeek()),
        new(NewsPaperHeadline.ManagerDoingGood, 2, "UI_BoardAndFansTrustManager",
            (_, user, _) => user.InBoardroom
                && user.userMoraleData is { boardConfidenceInManager: < 50 } or { fansConfidenceInManager: < 50 },
            (_, trust) =>
            {
                MoraleManager.UpdateBoardConfidenceInManager(0.2f * trust.boardConfidenceInManager);
                MoraleManager.UpdateFansConfidenceInManager(0.2f * trust.fansConfidenceInManager);
            },
            x => IsPast(x.PressStatementManagerDoingGoodTriggered), x => x.PressStatementManagerDoingGoodTriggered = DateManager.GetWeek()),
        new(NewsPaperHeadline.PosNotAcceptable, 1, "UI_BoardAndFansTrustYou",
            (club, _, _) => Month is >= 10 or <= 2 && Behind(club) > 8,
            (_, _) =>
            {
                MoraleManager.UpdateBoardConfidenceInYou(10);
                MoraleManager.UpdateFansConfidenceInYou(10);
            },
            x => IsPast(x.PressStatementPosNotAcceptableTriggered), x => x.PressStatementPosNotAcceptableTriggered = DateManager.GetWeek()),
        new(NewsPaperHeadline.StaffStrong, 2, "UI_StaffAreHappier",
            (_, _, _) => Month != 6,
            (club, _) => MoraleManager.AdjustAllStaffMoraleByPercentage(club, 15),
            x => !x.PressStatementStaffStrongTriggeredThisSeason, x => x.PressStatementStaffStrongTriggeredThisSeason = true),
        new(NewsPaperHeadline.SquadBelief, 2, "UI_PlayersAreHappier",
            (club, _, _) => Month is >= 10 or <= 4 && Behind(club) is > 3 and < 9,
            (club, _) =>
            {
                MoraleManager.AdjustAllPlayersMoraleByPrecentage(club, 10);
                MoraleManager.UpdateBoardConfidenceInYou(5);
            },
            x => IsPast(x.PressStatementSquadBeliefTriggered), x => x.PressStatementSquadBeliefTriggered = DateManager.GetWeek()),
    ];

    public NewsPaperHeadline Headline { get; }

    /// <summary>What it comes to, as a headline.</summary>
    public string Words => Texts.Get(headlines[Headline],
        Headline == NewsPaperHeadline.ManagerDoingGood
            ? MyClub?.GetStaffMember(StaffType.Manager)?._name ?? ""
            : DataManager.CurrentUser!._lastName);

    public int Cost { get; }

    /// <summary>Who thinks better of whom afterwards.</summary>
    public Phrase Effect { get; }

    public bool IsOpen => MyClub is { } club && DataManager.CurrentUser is { } user
        && isFresh(user.userMessageData) && fits(club, user, user.userMessageData);

    private static int Month => DateManager.gameDate.Month;

    /// <summary>False when the points don't stretch to it.</summary>
    public bool Make()
    {
        if (MyClub is not { } club || DataManager.CurrentUser is not { } user || !user.SpendDP(Cost)) return false;
        act(club, user.userMoraleData);
        mark(user.userMessageData);
        SetPendingNewspaper(Headline);
        return true;
    }

    private static int Behind(Club club) => club._leagueRank - club._expectedRank;

    private static bool IsGoingDown(Club club) =>
        club._currentLeague is { } league && club._leagueRank > league.GetTeamCount() - league.GetRelegationCount(automaticOnly: true) - 2;

    private static bool IsPast(int week) => week == 0 || DateManager.GetWeek() >= week + weeksBetween;
}
