using System.Collections;

namespace Pitchvane.Game;

/// <summary>
/// The national teams' calendar. Nations play no matches: four times a season, and in summer, their players are away from
/// the clubs and come back tired, sharp and sometimes hurt.
/// </summary>
public static partial class CompetitionManager
{
    public const int internatioalBreak1 = 8;
    public const int internatioalBreak2 = 13;
    public const int internatioalBreak3 = 19;
    public const int internatioalBreak4 = 37;

    /// <summary>A day is played twice when the user's club has a match; its breaks begin and end once.</summary>
    private static DateTime lastScheduleDate;

    public enum InternationalType
    {
        /// <summary>An ordinary break.</summary>
        Friendly = 0,
        WorldCup = 1,
        EuroChamps = 2,
        AfricanCupOfNations = 3,
        CopaAmerica = 4,
    }

    /// <summary>Starts and ends what begins and ends on this Monday.</summary>
    public static IEnumerator CheckInternationalSchedule(DateTime today)
    {
        if (today.DayOfWeek != DayOfWeek.Monday || today.Date == lastScheduleDate) yield break;
        lastScheduleDate = today.Date;
        var week = DateManager.GetFixtureWeek(today);
        var yearOfCycle = today.Year % 4;
        if (IsWeekInternationalBreak(week)) yield return StartInternationalBreakForAllNations();
        if (IsWeekInternationalBreak(week - 1)) EndInternationalBreak(InternationalType.Friendly);
        switch (week)
        {
            case 20:
                SelectQualifiers(yearOfCycle);
                yield break;
            case copaAmericaWeek:
                if (yearOfCycle == 0) StartTournament(InternationalType.CopaAmerica);
                yield break;
            case tournamentWeek:
                StartTournament(GetMainTournament(yearOfCycle));
                yield break;
        }

        var seasonWeek = DateManager.GetWeek();
        if (seasonWeek == 3 && today.Year > DateManager.startYear)
        {
            // The papers tell of one of them: first comes that of the user's part of the world.
            var main = GetMainTournament(yearOfCycle);
            InternationalType[] over = yearOfCycle == 0 ? [InternationalType.CopaAmerica, main] : [main];
            var home = GameController.Instance?.AwardsCountry ?? Country.England;
            foreach (var type in over.OrderByDescending(x => IsInRegion(x, home))) EndTournament(type);
        }
        else if (seasonWeek == 5)
        {
            ForceEndAllInternationals();
        }
    }

    /// <summary>Whether a date lies between the Monday on which players leave and the one on which they return.</summary>
    public static bool IsInternationalBreak(DateTime checkDate)
    {
        var week = DateManager.GetFixtureWeek(checkDate);
        return IsWeekInternationalBreak(week - 1) || checkDate.DayOfWeek == DayOfWeek.Monday && IsWeekInternationalBreak(week);
    }

    /// <summary>Whether those who are away today are back by then: breaks last a week, tournaments until the end of June.</summary>
    public static bool IsEverybodyBack(DateTime onDay)
    {
        var today = DateManager.gameDate;
        return onDay >= FixtureGenerator.FirstOnOrAfter(DayOfWeek.Monday, IsInternationalBreak(today) ? today : new(today.Year, 6, 27));
    }

    /// <summary>Whether players leave at the end of this week.</summary>
    public static bool IsInternationalBreak() => IsWeekInternationalBreak(DateManager.GetFixtureWeek());

    public static bool IsWeekInternationalBreak(int fixtureWeek) =>
        fixtureWeek is internatioalBreak1 or internatioalBreak2 or internatioalBreak3 or internatioalBreak4;

    private static IEnumerator StartInternationalBreakForAllNations()
    {
        foreach (var (nation, players) in GroupByNation(DataManager.Players))
        {
            SelectInternationalSquad(nation, players, InternationalType.Friendly, seniorSquad: true);
            SendSquadEmail(nation, players, InternationalType.Friendly);
            yield return null;
            SelectInternationalSquad(nation, players, InternationalType.Friendly, seniorSquad: false);
            yield return null;
        }
        CheckForInternationalCallUpsForTournament(InternationalType.Friendly);
    }

    /// <summary>Brings the players of a break, or of a tournament's part of the world, home.</summary>
    private static void EndInternationalBreak(InternationalType type)
    {
        var away = DataManager.Players.FindAll(x => x._onInternationalDuty && IsInRegion(type, x._countryID));
        List<Player> hurt = [];
        foreach (var (_, players) in GroupByNation(away)) hurt.AddRange(EndInternationalBreakForNation(players));
        ReturnInternationalPlayersAndCheckInjures(away, hurt);
    }

    /// <summary>Tells who was hurt.</summary>
    private static IEnumerable<Player> EndInternationalBreakForNation(List<Player> players)
    {
        var injuries = players.Count > 10 ? Rng.Next(0, 2) : 0;
        foreach (var player in players)
        {
            if (player._fitness <= 60) continue;
            player._fitness = Math.Max(player._fitness - Rng.Next(18, 28), 60);
            player._matchSharpness = Math.Min(player._matchSharpness + 15, 100);
        }
        if (injuries == 0) return [];
        var hurt = players[Rng.Next(0, players.Count)];
        hurt.InjurePlayer(InjuryData.GetRandomInjury(true));
        return [hurt];
    }

    private static void ReturnInternationalPlayersAndCheckInjures(List<Player> players, List<Player> hurt)
    {
        foreach (var player in players) player._onInternationalDuty = false;
        MailManager.ClearCallUps();
        if (MyClub is not { } club) return;
        var ours = players.FindAll(x => x._currentClub == club);
        if (club.GetStaffMember(StaffType.Physiotherapist) is { } physio)
        {
            foreach (var player in ours.FindAll(hurt.Contains))
            {
                PanelManager.ShowTickerTapeMessage(physio, TickerTapeEntry.TickerTapePanelType.InjuredOnDuty,
                    null, "ButtonOkay", 0, player);
            }
        }
        if (!ours.Exists(x => !x.IsInjured()) || club.GetAssistantManager() is not { } assistant) return;
        MailManager.ClearMailOfType(Mail.MailType.PlayersReturn); // two tournaments may end on one day
        MailManager.AddMail(Mail.MailType.PlayersReturn, assistant._name, 7, 0, -1);
    }

    /// <summary>The players of each nation in the order of the world, nations in ascending order.</summary>
    private static SortedDictionary<Country, List<Player>> GroupByNation(List<Player> players)
    {
        var nations = new SortedDictionary<Country, List<Player>>();
        foreach (var player in players)
        {
            if (!nations.TryGetValue(player._countryID, out var list)) nations[player._countryID] = list = [];
            list.Add(player);
        }
        return nations;
    }
}
