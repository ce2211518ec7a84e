namespace Pitchvane.Game;

/// <summary>Results that are made up from the strength of two clubs, down to the players' passes, goals and cards.</summary>
public sealed partial class MatchEngine
{
    /// <summary>Bounds in per cent or in numbers; the upper one is not reached.</summary>
    private readonly record struct Bounds(int From, int Below)
    {
        public int Draw() => Rng.Next(From, Below);
    }

    /// <summary>What a line of players gets out of a match: its share of the passes, how many arrive, and its chances to score.</summary>
    private readonly record struct LineRecord(Bounds PassShare, Bounds Accuracy, int[] GoalChances, int AssistChance);

    private static readonly LineRecord
        defenders = new(new(9, 13), new(75, 90), [5], 90),
        midfielders = new(new(9, 13), new(75, 86), [15, 15, 20], 90),
        homeForwards = new(new(6, 10), new(65, 75), [35, 35, 30], 80),
        awayForwards = new(new(6, 10), new(65, 75), [35, 30, 30], 80);

    private readonly int[] passesOf = new int[2], goalsLeft = new int[2];

    private void MakeUpResult()
    {
        DrawPasses(_activeFixture);
        DrawScore(_activeFixture);
        DrawRatings(_activeFixture);
        goalsLeft[0] = _activeFixture._homeScore;
        goalsLeft[1] = _activeFixture._awayScore;
        for (var slot = MatchSquad.Slots - 1; slot >= 0; slot--)
            for (var team = 0; team < 2; team++)
                if (_teams[team]._activePlayers[slot] is { } player) DrawStatistics(player, team);
        _matchTicks = (short)MatchDur;
    }

    private void DrawPasses(Fixture fixture)
    {
        var homeRating = fixture._homeTeam!._squadController.GetActiveSquadRating();
        var awayRating = fixture._awayTeam!._squadController.GetActiveSquadRating();
        var share = homeRating - awayRating + 50 + GetPassBonus(_teams[0]) - GetPassBonus(_teams[1]);
        var passes = Rng.Next(725, 850);
        passesOf[0] = share * passes / 100;
        passesOf[1] = passes - passesOf[0];
    }

    private static int GetPassBonus(MatchSquad team) => team.GetPlayStyle(true) switch
    {
        PlayStyle.Possession => 20,
        PlayStyle.Direct or PlayStyle.Counter => 10,
        PlayStyle.LongBall => 5,
        _ => 0,
    };

    private static void DrawScore(Fixture fixture)
    {
        var gap = fixture._homeTeam!.GetClubRating() - fixture._awayTeam!.GetClubRating();
        var weakGoals = (byte)Rng.Next(0, Rng.Next(0, Math.Abs(gap) + 6) <= 2 ? 3 : 2);
        var strongGoals = (byte)Rng.Next(0, 4);
        (fixture._homeScore, fixture._awayScore) = gap > 0 ? (strongGoals, weakGoals) : (weakGoals, strongGoals);
        if (!CompetitionManager.GoToExtraTime(fixture)) return;
        if (Rng.Next(0, 2) == 0) fixture._homeScore++;
        else fixture._awayScore++;
    }

    private void DrawRatings(Fixture fixture)
    {
        for (var team = 0; team < 2; team++)
        {
            var lead = team == 0 ? fixture._homeScore - fixture._awayScore : fixture._awayScore - fixture._homeScore;
            var bounds = lead > 0 ? new Bounds(600, 900) : lead < 0 ? new Bounds(400, 700) : new Bounds(400, 800);
            foreach (var player in _teams[team]._activePlayers) player?.ForceSetMatchRating((short)bounds.Draw());
        }
    }

    private void DrawStatistics(Player player, int team)
    {
        var stats = player._lastMatchStats ??= new PlayerMatchStats();
        var line = player.GetRole();
        if (line == PlayerRole.GoalKeeper)
        {
            stats._successfulPasses = (ushort)Rng.Next(0, 5);
            player.DecrementFitness(Rng.Next(10, 20));
            return;
        }
        var record = line switch
        {
            PlayerRole.Defender => defenders,
            PlayerRole.Midfielder => midfielders,
            _ => team == 0 ? homeForwards : awayForwards,
        };
        var passes = passesOf[team] * record.PassShare.Draw() / 100;
        stats._successfulPasses = (ushort)(passes * record.Accuracy.Draw() / 100);
        stats._failedPasses = (ushort)(passes - stats._successfulPasses);
        stats._shots = (ushort)(line switch
        {
            PlayerRole.Forward => Rng.Next(0, 5),
            PlayerRole.Midfielder => Rng.Next(0, 2),
            _ => team == 0 && Rng.Next(0, 10) == 0 ? 1 : 0,
        });
        DrawGoals(stats, team, record);
        DrawCards(player, stats, team);
        player.DecrementFitness(team == 0 ? Rng.Next(20, 40) : Rng.Next(90, 110));
    }

    /// <summary>Whoever scores gets another chance, as long as his side has goals left.</summary>
    private void DrawGoals(PlayerMatchStats stats, int team, LineRecord record)
    {
        foreach (var chance in record.GoalChances)
        {
            if (goalsLeft[team] == 0 || Rng.Next(0, 100) >= chance) return;
            stats._goals++;
            stats._shots++;
            goalsLeft[team]--;
            if (Rng.Next(0, 100) >= record.AssistChance) continue;
            if (_teams[team]._activePlayers[Rng.Next(1, MatchSquad.Slots)]?._lastMatchStats is { } assistant) assistant._assists++;
        }
    }

    private void DrawCards(Player player, PlayerMatchStats stats, int team)
    {
        var card = Rng.Next(0, 150);
        if (card <= 4)
        {
            stats._yellowCards++;
            return;
        }
        if (team == 0 ? Rng.Next(0, 170) != 0 : card != 5) return;
        stats._redCards++;
        Ban(player, 3);
    }
}
