using static Pitchvane.Game.CompetitionManager;
using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>National teams, and those who play for them.</summary>
internal static class NationDrafts
{
    private const int TournamentDays = 30;

    /// <summary>Tournaments begin when the clubs have finished.</summary>
    private static readonly FixtureGenerator.TargetDate tournamentStart = new(50, DayOfWeek.Friday, 1, 1);

    public static readonly Draft[] Rows =
    [
        new(InternationalCallups, InternationalCallupsU21) { Header = "EH_InternationalCallups", Says = m => [m._fixedString1] },
        new(PlayersReturn) { Header = "EH_InternationalCallups" },
        new(QualifiedTeams)
        {
            Header = "EH_InternationalCallups",
            Says = m => [DateManager.gameDate.Year + 1, GetTournamentName((InternationalType)m._value1), m._fixedString1,
                Locale.Date(Start), Locale.Date(Start.AddDays(TournamentDays))],
        },
        new(WorldCup) { Header = "EH_QTeams", About = _ => Tournament(InternationalType.WorldCup), Says = m => [m._fixedString1] },
        new(EuropeanChampionships) { Header = "EH_QTeams", About = _ => Tournament(InternationalType.EuroChamps), Says = m => [m._fixedString1] },
        new(AfricanCupOfNations)
        {
            Header = "EH_QTeams",
            About = _ => Tournament(InternationalType.AfricanCupOfNations),
            Says = m => [m._fixedString1],
        },
        new(CopaAmerica) { Header = "EH_QTeams", About = _ => Tournament(InternationalType.CopaAmerica), Says = m => [m._fixedString1] },
        new(SquadAnnounced)
        {
            Header = "EH_Squad",
            About = m => [Nation(m)],
            Says = m => [Nation(m), DateManager.gameDate.Year, GetTournamentName((InternationalType)m._value2), m._fixedString1],
        },
        new(SquadAnnouncedQ) { Header = "EH_Squad", About = m => [Nation(m)], Says = m => [Nation(m), m._fixedString1] },
    ];

    private static DateTime Start => FixtureGenerator.GetGameDateFromTargetDate(tournamentStart);

    private static string[] Tournament(InternationalType type) => [$"{Start.Year}", GetTournamentName(type)];

    private static string Nation(Mail mail) => Utils.GetCountryString((Country)mail._value1);
}
