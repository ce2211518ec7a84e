namespace Pitchvane.Game;

/// <summary>What the press, a fan and a player write about the user's match.</summary>
public static partial class MatchPosts
{
    private const int fansPerReader = 20_000, poorForm = 5, unhappy = 45, low = 50;

    /// <summary>
    /// Up to three, in the order in which they appear; none about friendlies and the under-23s, nor about a last match that
    /// says less than the table. The press always writes. A fan or a player who would only say again what can still be remembered
    /// keeps quiet.
    /// </summary>
    public static List<MatchPost> Of(Fixture fixture, Club club)
    {
        if (!fixture.IsCompetitive) return [];
        var (result, course) = (GetResult(fixture, club), Course.Of(fixture, club));
        if (fixture._fixtureType == FixtureType.League && club.IsOutweighed(result)) return [];
        return [.. new[] { OfPress(club, result, course), OfFan(club, result, course), OfPlayer(fixture, club, result, course) }
            .OfType<MatchPost>()];
    }

    /// <summary>1 won, -1 lost; a tie of two legs counts as a whole.</summary>
    public static int GetResult(Fixture fixture, Club club)
    {
        if (!fixture.IsSecondLegMatch() || FixtureManager.GetLinked(fixture) is not { } first)
            return fixture.GetWinner() == club ? 1 : fixture.GetLoser() == club ? -1 : 0;
        return ContinentalCompetition.GetTieWinner(first, fixture) == club ? 1 : -1;
    }

    private static MatchPost? OfPress(Club club, int result, Course course) =>
        Say(press[result + 1], club, course, hasToWrite: true) is { } words
            ? new("@tverran", Texts.Get("SportsPress"), words, 4 * Share(club, 3), 3 * Share(club, 3), Readers(club) * Rng.Show.Next(3, 5))
            : null;

    private static MatchPost? OfFan(Club club, int result, Course course)
    {
        if (DataManager.Staffs.Count == 0 || Rng.Show.Pick(DataManager.Staffs) is not { _name.Length: > 0 } fan
            || Say(fans[result + 1], club, course) is not { } words) return null;
        var share = Readers(club) * 2 / 10;
        return new(HandleOf(fan._name), fan._name, words, 2 * share, share, Readers(club)) { Fan = fan };
    }

    /// <summary>After a defeat those who played keep quiet, and of the others one in two.</summary>
    private static MatchPost? OfPlayer(Fixture fixture, Club club, int result, Course course)
    {
        var squad = club._squadController;
        var writers = squad._matchSquad._activePlayers.OfType<Player>().ToList();
        if (result < 0)
        {
            if (Rng.Show.Next(0, 100) < 51 || writers.Count == 0) return null;
            List<Player> played = [.. writers, .. squad.GetLastStarters(fixture)];
            writers = squad._allPlayers.FindAll(x => x._squadStatus is SquadStatus.FirstString or SquadStatus.Reserves
                && !x.IsInjured() && !x.IsSuspended() && !x._onInternationalDuty && !squad.WasBannedFromLastMatch(x)
                && !played.Contains(x));
        }
        if (writers.Count == 0) return null;
        var player = Rng.Show.Pick(writers);
        var voice = result < 0 && squad.WasPlayerOnLastSubsBench(player) ? onTheBench : players[result + 1];
        return Say(voice, club, course) is not { } words ? null
            : new(HandleOf(player._playerName), player._currentClub?._clubName ?? club._clubName, words,
                6 * Share(club, 6), 5 * Share(club, 6), Readers(club) * Rng.Show.Next(6, 8))
            { Player = player };
    }

    /// <param name="hasToWrite">At worst what was said longest ago.</param>
    private static string? Say(Voice voice, Club club, Course course, bool hasToWrite = false)
    {
        List<(Phrase Text, bool IsAboutManager)> lines =
            [.. voice.Always.Where(x => onlyAfter.GetValueOrDefault(x)?.Invoke(course) != false).Select(x => (x, false))];
        var manager = DataManager.CurrentUser is { InBoardroom: true } ? club.GetStaffMember(StaffType.Manager) : null;
        if (course.IsTurned) lines.RemoveAll(x => ofTheNight.Contains(x.Text));
        else lines.AddRange(FindTroubles(voice, club, course, manager));
        var fresh = lines.FindAll(x => DataManager.Wordings.IsForgotten(x.Text.Key!));
        if (fresh.Count == 0 && !hasToWrite) return null;
        var (text, isAboutManager) = DataManager.Wordings.Pick(fresh.Count > 0 ? fresh : lines, x => x.Text.Key);
        return isAboutManager
            ? Texts.Get(text, manager!._name, club._clubName)
            : Texts.Get(text, club._clubName, manager?._name);
    }

    /// <summary>What the club suffers from; all of it is told of a win or of a defeat.</summary>
    private static IEnumerable<(Phrase Text, bool IsAboutManager)> FindTroubles(Voice voice, Club club, Course course, Staff? manager)
    {
        List<Phrase> troubles = [];
        if (course.IsDrought && club.GetPointsEarnedInLastXGames(6, leagueOnly: true) is >= 0 and <= poorForm)
            troubles.AddRange(voice.InBadForm);
        if (club._squadController.GetSquadMorale() < low) troubles.AddRange(voice.AboutMood);
        if (club._squadController.GetSquadFitness() < low) troubles.AddRange(voice.AboutFitness);
        var aboutManager = manager is { IsCaretaker: false } && manager.morale < unhappy ? voice.AboutManager : [];
        return [.. troubles.Select(x => (x, false)), .. aboutManager];
    }

    private static int Readers(Club club) => Math.Max(1, club._fanbase / fansPerReader);

    /// <summary>Of those who read it, a part has something to say.</summary>
    private static int Share(Club club, int least) => Readers(club) * Rng.Show.Next(least, least + 2) / 10;

    private static string HandleOf(string name) => $"@{name.Replace(".", "")}";
}
