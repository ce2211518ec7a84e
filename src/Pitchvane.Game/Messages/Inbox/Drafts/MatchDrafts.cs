using static Pitchvane.Game.Mail.MailType;
using static Pitchvane.Game.Talk;

namespace Pitchvane.Game;

/// <summary>Matches to come, bans, honours, and the youngsters.</summary>
internal static class MatchDrafts
{
    public static readonly Draft[] Rows =
    [
        new(Fixtures) { Header = "EH_Fixtures", Says = m => Tell(m, x => [Where(x), Opponent(x), Locale.OnDay(x._matchDate)]) },
        new(Friendlies)
        {
            Header = "EH_FriendlyFixtures",
            Text = "EH_Friendlies",
            Says = m => [.. ThreeFriendlies.Of(m).SelectMany(Friendly)],
        },
        new(ScoutReport) { Header = "EH_NextOpponent-{0}", About = m => [m.ClubName], OtherWords = 5, Says = m => [m.ClubName] },
        new(CupDraw)
        {
            Header = "EH_DrawAgainst",
            About = m => [Competition(m), m.ClubName],
            Says = m => Tell(m, x => [Where(x), m.ClubName, Competition(m), Round(x), Locale.FullDateWithinSentence(x._matchDate)]),
        },
        new(CupDrawFinal)
        {
            Header = "EH_DrawAgainst",
            About = m => [Competition(m), m.ClubName],
            Says = m => Tell(m, x => [Competition(m), Round(x), m.ClubName, Locale.FullDateWithinSentence(x._matchDate)]),
        },
        new(PlayerSuspended) { Header = "EH_{0}Suspended", OtherWords = 5, Says = m => [m.PlayerName, Ban.Of(m).Matches] },
        new(PlayerSuspendedManyYellows)
            { Header = "EH_{0}Suspended", Says = m => [m.PlayerName, Ban.Of(m).Matches, Ban.Of(m).YellowCards] },
        new(PlayerBehaviour1, PlayerBehaviour2, PlayerBehaviour3, PlayerBehaviour4, PlayerBehaviour5, PlayerBehaviour6, PlayerBehaviour7)
        {
            Header = "EH_TroubleWith",
            Text = default(Phrase),
            ShowsPerson = true,
        },

        new(U23GameThisWeek)
        {
            Header = "EH_U23Against",
            About = m => [m.ClubName],
            Says = m => [m.ClubName, Helpers(m, "E_U23Game1stInc", "E_U23GameNo1st")],
        },
        new(U23GameThisWeekToManager)
        {
            Header = "EH_U23Against",
            About = m => [m.ClubName],
            Text = "E_U23GameThisWeek",
            Says = m => [m.ClubName, Helpers(m, "E_U23Game1stIncNEW", "E_U23GameNo1stNEW")],
        },
        new(WatchU23Match)
        {
            Header = "EH_U23Against",
            About = m => [m.ClubName],
            Text = "E_U23GameWatch",
            Says = m => [m.ClubName],
        },
        new(U23Game)
        {
            Header = "EH_U23Against",
            About = m => [m.ClubName],
            Says = m => [m.ClubName, m._fixedString1, .. BestPlayers.Of(m).Select(x => x?._playerName ?? "")],
        },
        new(YouthPlayerPromoted) { Header = "EH_YouthPlayer-{0}", Says = m => [m.PlayerName], ShowsPerson = true },
        new(AcademyRecommends)
        {
            Header = "EH_AcademyRecommends",
            About = m => [m.Several],
            Says = m => [m._fixedString1],
        },
        new(YouthPlayerReleased)
        {
            Header = "EH_AcademyReleases",
            About = m => [m.Several],
            Says = m => [m._fixedString1],
        },

        new(TeamOfTheWeek)
        {
            Header = "EH_OursOfTheWeek",
            About = m => [Locale.ListCutShort(OursIn(m))],
            Says = m => OursIn(m) is { Count: > 0 } names
                ? [CompetitionManager.GetCompetitionName(MyClub?._currentLeague?._compID), Locale.ListWithinSentence(names)]
                : null,
            OtherWords = 5,
        },
        new(MonthlyAwards) { Header = "EH_MonthyAwards", Says = m => [Locale.MonthWithinSentence(m._appearDate.Month)] },
        new(ManagerOfTheMonth) { Header = "EH_ManagerofthemonthAwards", Text = Phrase.Plain("{0}"), Says = m => [m._fixedString1] },
        new(TopScorers)
        {
            Header = "EH_TopGoalscorers-{0}",
            About = m => [CompetitionManager.GetCompetitionName(m.GetClub()?._currentLeague?._compID)],
            Text = Phrase.Plain("{0}"),
            Says = m => [m._fixedString1],
        },
    ];

    /// <summary>Whoever of the user's club is among the best of the week, on the pitch or on the bench.</summary>
    private static List<string> OursIn(Mail mail) => WeeksEleven.Of(mail) is var week && MyClub is { } club
        ? [.. week.Players.Concat(week.Substitutes).OfType<Player>().Where(x => x._currentClub == club).Select(x => x._playerName)]
        : [];

    /// <summary>Of the match that the mail is about; nothing when it is no longer on.</summary>
    public static object?[]? Tell(Mail mail, Func<Fixture, object?[]> what) => NextMatch.Of(mail) is { } match ? what(match) : null;

    public static string? Opponent(Fixture match) => match.GetOpponentOf(MyClub)?._clubName;

    private static string Competition(Mail mail) => CompetitionManager.GetCompetitionName(mail._fixedString1);

    private static string Round(Fixture match) => CompetitionManager.GetRoundName(match._compID, match._round);

    /// <summary>Which men of the first team play with the youngsters, or that none does.</summary>
    private static string Helpers(Mail mail, Phrase some, Phrase none) =>
        mail._fixedString1 is { Length: > 0 } names ? Say(some, names) : Texts.Get(none);

    private static string Where(Fixture match) => Texts.Get(match._homeTeam == MyClub ? "at home" : "away");

    private static object?[] Friendly(Fixture? match) =>
        match is null ? [null] : [Locale.ShortDateWithWeekday(match._matchDate), match._homeTeam?._clubName, match._awayTeam?._clubName];
}
