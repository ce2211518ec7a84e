namespace Pitchvane.Lab;

/// <summary>A live match as somebody on the touchline would tell it.</summary>
public static class MatchReport
{
    private static readonly string[] breaks = ["half-time", "extra time", "half-time of extra time", "penalties"];

    public static void Play(Fixture fixture, bool watch)
    {
        var home = fixture._homeTeam!;
        var away = fixture._awayTeam!;
        foreach (var club in (ReadOnlySpan<Club>)[home, away])
            club._squadController.AutoSelectSquad(SquadController.SelectionPreference.Default);
        Console.WriteLine($"{home._clubName} - {away._clubName}\n");
        PrintEleven(home);
        PrintEleven(away);

        var engine = new MatchEngine();
        engine.Kickoff_Event += () => Tell("kick-off");
        engine.GoalScored_Event += (scorer, kind) =>
            Tell($"GOAL! {scorer._playerName} ({ClubOf(scorer)}), {kind}: {engine.HomeGoals}-{engine.AwayGoals}");
        engine.ShotMade_Event += shot => Tell($"{shot.Striker._playerName} ({ClubOf(shot.Striker)}), {shot.Kind}: "
            + $"{(shot.GoesBehind ? "turned behind" : shot.IsOnTarget ? "saved" : "wide")}");
        engine.FoulEvent += (isPenalty, card, fouler, victim) =>
        {
            var shown = card switch { 0 => "", 1 => ", yellow", 2 => ", RED", _ => ", SECOND YELLOW" };
            if (isPenalty || card > 0)
                Tell($"{fouler._playerName} fouls {victim._playerName}{(isPenalty ? ", penalty" : "")}{shown}");
        };
        engine.SubstitutionEvent += (club, on, off) =>
            Tell($"{club._clubName}: {on._playerName} for {off._playerName}{(off.IsInjured() ? ", who is hurt" : "")}");
        engine.GamePlan_Event += (club, _, plan, _) => Tell($"{club._clubName} go {plan}");
        engine.EndOfHalf_Event += half => Console.WriteLine($"\n          {breaks[half - 1]}, {engine.HomeGoals}-{engine.AwayGoals}\n");
        engine.PrepFixture(fixture);
        engine.StartMatch();
        if (watch) engine.MatchUpdated_Event += () => Thread.Sleep(10);
        engine.SkipToEnd();

        Console.WriteLine($"\n{Scoreline.WithClubs(fixture)}; {engine.attendance:N0} came");
        PrintStats("Shots on target", x => x._shotsOnTarget);
        PrintStats("Shots off target", x => x._shotsOffTarget);
        PrintStats("Passes", x => x._successfulPasses);
        PrintStats("Failed passes", x => x._failedPasses);
        PrintStats("Corners", x => x._corners);
        PrintStats("Fouls", x => x._foulsMade);
        Console.WriteLine($"  Best on the pitch: {fixture.GetStarPlayer()?._playerName}");

        void Tell(string text) => Console.WriteLine($"{engine.GetMatchTimeString(true),8}  {text}");
        void PrintStats(string name, Func<MatchStats, int> read) =>
            Console.WriteLine($"  {read(engine.GetTeamStats(true)),4}  {name,-16}  {read(engine.GetTeamStats(false)),4}");
    }

    private static string ClubOf(Player player) => player._currentClub?._clubName ?? "no club";

    private static void PrintEleven(Club club)
    {
        var sheet = club._squadController._matchSquad;
        Console.WriteLine($"{club._clubName}, {Utils.GetFormationString(sheet._formation)}: "
            + string.Join(", ", sheet._activePlayers.Select(x => x?._playerName)) + "\n");
    }
}
