using System.Diagnostics;

namespace Pitchvane.Lab;

/// <summary>One match minute by minute, or many with their averages.</summary>
public static class MatchCommand
{
    public static int Run(Arguments arguments)
    {
        NewWorld.Open(seed: arguments.GetInt("seed", 1));
        DateManager.SetDate(Rematch.MidSeason);
        var clubs = arguments.Has("equal") ? DataManager.Clubs.Take(2).ToList() : arguments.Words.Select(Find).OfType<Club>().ToList();
        if (clubs.Count != 2 || clubs[0] == clubs[1])
        {
            Console.Error.WriteLine("Two clubs are needed: lab match Name Name");
            return 2;
        }
        if (arguments.Has("equal")) MakeEqual(clubs);
        if (arguments.Has("times") || arguments.Json) PlayMany(clubs[0], clubs[1], arguments.GetInt("times", 1000), arguments.Json);
        else MatchReport.Play(Rematch.Prepare(clubs[0], clubs[1]), arguments.Has("watch"));
        return 0;
    }

    private static Club? Find(string name) =>
        DataManager.Clubs.Find(x => x._clubName.Equals(name, StringComparison.OrdinalIgnoreCase))
        ?? DataManager.Clubs.Find(x => x._clubName.Contains(name, StringComparison.OrdinalIgnoreCase));

    private static void PlayMany(Club home, Club away, int times, bool json)
    {
        var engine = new MatchEngine();
        TeamFigures atHome = new(), abroad = new();
        var draws = 0;
        var clock = new Stopwatch();
        for (var i = 0; i < times; i++)
        {
            var fixture = Rematch.Prepare(home, away);
            clock.Start();
            engine.QuickSimFixture(fixture, forceLoss: false, forceDebugSkip: false);
            clock.Stop();
            atHome.Add(fixture.homeTeamStats!, fixture.HomeGoals, fixture.GetWinner() == home);
            abroad.Add(fixture.awayTeamStats!, fixture.AwayGoals, fixture.GetWinner() == away);
            if (fixture.GetWinner() is null) draws++;
        }
        var cost = Math.Round(clock.Elapsed.TotalMicroseconds / times / 900, 2);
        if (json)
        {
            Arguments.Print(new
            {
                matches = times,
                home = atHome.Mean(times),
                away = abroad.Mean(times),
                draws,
                microsecondsPerTick = cost,
            });
            return;
        }
        Console.WriteLine($"{times} matches; a tick costs {cost} microseconds\n");
        Console.WriteLine($"{"",-22}  wins  goals  shots  on target  passes  failed  fouls  corners  yellows");
        Print(home, atHome);
        Print(away, abroad);
        Console.WriteLine($"{"Draws",-22}  {draws,4}");

        void Print(Club club, TeamFigures figures)
        {
            var mean = figures.Mean(times);
            Console.WriteLine($"{club._clubName,-22}  {mean.wins,4}  {mean.goals,5:F2}  {mean.shots,5:F1}  {mean.onTarget,9:F1}  "
                + $"{mean.passes,6:F0}  {mean.failedPasses,6:F0}  "
                + $"{mean.fouls,5:F1}  {mean.corners,7:F1}  {mean.yellows,7:F2}");
        }
    }

    /// <summary>Every rating and pace is 60, and both play 4-4-2 with men who are at home in it.</summary>
    private static void MakeEqual(List<Club> clubs)
    {
        foreach (var club in clubs)
        {
            foreach (var (i, player) in club._squadController._allPlayers.Index())
            {
                player._position = FormationManager.GetRoleForPos(FormationID.Preset_442, i % MatchSquad.Slots);
                player._cumulativeGrowth = 1;
                foreach (var set in (ReadOnlySpan<Action<float>>)[player.SetGoalkeeping, player.SetDefending, player.SetMidfielding,
                    player.SetAttacking, player.SetFinishing, player.SetPace]) set(60);
                player.SetDateOfBirth(DateManager.gameDate.AddYears(-25));
                (player._height, player._aggression, player._morale, player._behaviour, player._personality) = (180, 50, 80, 50, 50);
                player._preferredPlaystyle = (sbyte)PlayStyle.Direct;
                player.UpdateOverallRating();
            }
            for (var role = StaffType.Manager; role < StaffType.Max; role++)
            {
                if (club.GetStaffMember(role) is not { } member) continue;
                member.SetRating(60, role);
                member._preferredFormation = FormationID.Preset_442;
                member._preferredPlaystyle = (sbyte)PlayStyle.Direct;
                (member._tactic, member._mentality) = (DefensiveTactic.Balanced, Mentality.Balanced);
                (member._shootingTactic, member._final3rdTactic) = (ShootingTactic.Balanced, Final3rdTactic.Balanced);
                member._exploitTactic = ExploitTactic.Balanced;
            }
        }
    }

    private sealed class TeamFigures
    {
        private double goals, shots, onTarget, passes, failedPasses, fouls, corners, yellows;
        private int wins;

        public void Add(MatchStats stats, int score, bool won)
        {
            goals += score;
            shots += stats._shotsOnTarget + stats._shotsOffTarget;
            onTarget += stats._shotsOnTarget;
            passes += stats._successfulPasses;
            failedPasses += stats._failedPasses;
            fouls += stats._foulsMade;
            corners += stats._corners;
            yellows += stats._yellowCards;
            if (won) wins++;
        }

        public Means Mean(int times) => new(
            Of(goals, times), Of(shots, times), Of(onTarget, times), Of(passes, times), Of(failedPasses, times),
            Of(fouls, times), Of(corners, times), Of(yellows, times), wins);

        private static double Of(double sum, int times) => Math.Round(sum / times, 3);
    }

    /// <summary>Of a match, but for the wins.</summary>
    private sealed record Means(
        double goals, double shots, double onTarget, double passes, double failedPasses,
        double fouls, double corners, double yellows, int wins);
}
