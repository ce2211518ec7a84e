using static Pitchvane.Game.CompetitionManager;
using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>National teams, and those who play for them.</summary>
internal static class NationDrafts
{
    public static readonly Draft[] Rows =
    [
        new(InternationalCallups, WorldCup, EuropeanChampionships, AfricanCupOfNations, CopaAmerica)
            { Header = "EH_CalledUp", About = m => [m.Several], Says = m => [m._fixedString1] },
        new(InternationalCallupsU21) { Header = "EH_CalledUpU21", About = m => [m.Several], Says = m => [m._fixedString1] },
        new(PlayersReturn) { Header = "EH_BackFromDuty" },
        new(QualifiedTeams)
        {
            Header = "EH_Field",
            About = m => Name(m, NationalTournament.Of(m).Type),
            Says = DescribeTournament,
        },
        new(SquadAnnounced)
        {
            Header = "EH_Squad",
            About = m => [Nation(m)],
            Says = m => [Nation(m), .. Name(m, NationalTournament.Of(m).Type), m._fixedString1],
        },
        new(SquadAnnouncedQ) { Header = "EH_Squad", About = m => [Nation(m)], Says = m => [Nation(m), m._fixedString1] },
    ];

    private static object?[] DescribeTournament(Mail mail)
    {
        var type = NationalTournament.Of(mail).Type;
        var (from, to) = GetTournamentDates(type, mail._appearDate);
        var nations = mail._fixedString1?.Split(", ").Select(Utils.GetCountryString) ?? [];
        return [from.Year, GetTournamentName(type), string.Join(", ", nations), Locale.Date(from), Locale.Date(to)];
    }

    private static string[] Name(Mail mail, InternationalType type) =>
        [$"{GetTournamentDates(type, mail._appearDate).From.Year}", GetTournamentName(type)];

    private static string Nation(Mail mail) => Utils.GetCountryString(NationalTournament.Of(mail).Nation);
}
