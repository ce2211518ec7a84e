namespace Pitchvane.Tests.Match;

/// <summary>Cards and substitutions: who leaves the pitch, and who comes on.</summary>
public sealed class ChangeTests : IDisposable
{
    private const int tired = 5;

    private MatchWorld world = new();

    public void Dispose() => world.Dispose();

    /// <summary>Everybody is booked from the start, so that the next yellow card sends him off.</summary>
    [Fact]
    public void A_second_yellow_card_sends_off_and_the_others_close_the_ranks_but_never_below_eight()
    {
        var engine = world.Begin();
        var sides = new[] { engine.GetTeam(0), engine.GetTeam(1) };
        foreach (var side in sides) side._stats._yellowCards = 20;
        var sentOff = new int[2];
        var lateFouls = 0;
        engine.FoulEvent += (_, card, fouler, _) =>
        {
            var team = fouler._currentClub == world.Home ? 0 : 1;
            var side = sides[team];
            var left = MatchEngine.GetRemainingPlayers(side);
            if (card == 0 && left == 8) lateFouls++;
            if (card != 3) return;
            sentOff[team]++;
            Assert.Equal((0, 1, 2), (fouler._lastMatchStats!._yellowCards, fouler._lastMatchStats._redCards, fouler.GetBanDuration()));
            Assert.Equal(engine.GetMatchTime(), fouler._lastMatchStats.LeftAt);
            Assert.DoesNotContain(fouler, side._activePlayers);
            Assert.Equal(20 - sentOff[team], side._stats._yellowCards);
            Assert.All(side._activePlayers[..left], Assert.NotNull);
            Assert.All(side._activePlayers[left..], Assert.Null);
        };
        for (var tick = 0; tick < 10_000; tick++)
        {
            foreach (var player in sides.SelectMany(x => x._activePlayers).OfType<Player>()) player._lastMatchStats!._yellowCards = 1;
            engine._matchTicks = 10;
            MatchWorld.Frame(engine);
        }
        Assert.All(sides, x => Assert.InRange(MatchEngine.GetRemainingPlayers(x), 8, 11));
        Assert.True(sentOff.Sum() >= 3 && lateFouls >= 10, $"{sentOff.Sum()} sent off, {lateFouls} fouls afterwards");
    }

    /// <summary>Whoever has lost a man and sorted his side himself doesn't find it sorted anew when the others lose one.</summary>
    [Fact]
    public void Only_the_side_that_loses_a_man_closes_its_ranks()
    {
        var engine = world.Begin();
        var ours = engine.GetTeam(0)._activePlayers;
        (ours[2], ours[9], ours[10]) = (ours[9], ours[2], null);
        Player?[] sorted = [.. ours];
        var isSentOff = false;
        engine.FoulEvent += (_, card, _, _) => isSentOff = card > 1;
        while (!isSentOff)
        {
            foreach (var player in ours.OfType<Player>()) player._aggression = 0;
            foreach (var player in engine.GetTeam(1)._activePlayers) player!._lastMatchStats!._yellowCards = 1;
            engine._matchTicks = 10;
            MatchWorld.Frame(engine);
        }
        Assert.Equal(10, MatchEngine.GetRemainingPlayers(engine.GetTeam(1)));
        Assert.Equal(sorted, ours);
    }

    /// <summary>The match in which he is sent off counts as the first of his ban.</summary>
    [Theory, InlineData(true, 3, 4), InlineData(false, 0, 0)]
    public void A_straight_red_card_costs_the_next_two_or_three_matches_but_none_after_a_friendly(bool isCup, int least, int most)
    {
        List<int> bans = [];
        for (var match = 0; match < 20; match++)
        {
            var engine = world.Begin(world.NewFixture(isCup));
            Player? sentOff = null;
            engine.FoulEvent += (_, card, fouler, _) => sentOff ??= card == 2 ? fouler : null;
            while (sentOff is null)
            {
                foreach (var player in engine._teams.SelectMany(x => x._activePlayers)) player!._lastMatchStats!._yellowCards = 0;
                engine._matchTicks = 10;
                MatchWorld.Frame(engine);
            }
            bans.Add(sentOff.GetBanDuration());
            sentOff.ForceEndBan();
        }
        Assert.Equal((least, most), (bans.Min(), bans.Max()));
    }

    /// <summary>Tiredness and a booking make a change, and a lead of two makes it easier.</summary>
    [Theory]
    [InlineData(70, 0, 0, true)]
    [InlineData(85, 0, 0, false)]
    [InlineData(82, 1, 0, true)]
    [InlineData(90, 0, 1, false)]
    [InlineData(90, 0, 2, true)]
    public void A_tired_man_goes_off(float fitness, byte yellowCards, byte lead, bool changes)
    {
        var changed = PlayToSubstitution(fitness, yellowCards, lead, 0);
        Assert.Equal(changes, changed is not null);
        if (changed is not { } men) return;
        Assert.Contains(men.On, world.Home._squadController._matchSquad._activePlayers);
        Assert.Equal((6000, 6000), (men.On._lastClubMatchStartTime, men.Off._lastMatchStats!._endTime));
    }

    [Fact]
    public void Nobody_goes_off_once_the_allowance_is_used() =>
        Assert.Null(PlayToSubstitution(30, 0, 0, new MatchEngine().subCount));

    [Fact]
    public void Whoever_has_to_play_on_hurt_is_not_hurt_again()
    {
        List<Player> hurt = [];
        for (var match = 0; match < 20; match++)
        {
            List<Player> now = [];
            var engine = world.Begin();
            engine.InjuryEvent += now.Add;
            foreach (var side in engine._teams)
            {
                (side._stats._subsMade, side._injuries) = (engine.subCount, 0);
                foreach (var player in side._activePlayers) player!._fitness = 0;
            }
            engine.SkipToEnd();
            Assert.Equal(now.Distinct(), now);
            hurt.AddRange(now);
            foreach (var player in now) player._injuryIndex = -1;
        }
        Assert.True(hurt.Count > 40, $"{hurt.Count} hurt");
    }

    /// <summary>Whoever manages his side is only told.</summary>
    [Theory, InlineData(PVXUser.UserRole.Manager, true), InlineData(PVXUser.UserRole.Chairman, false)]
    public void A_manager_makes_his_own_changes(PVXUser.UserRole role, bool isTold)
    {
        world.Dispose();
        world = new MatchWorld(userPlays: true, role);
        List<string> advice = [];
        var changed = PlayToSubstitution(50, 0, 0, 0, advice);
        Assert.Equal(isTold, changed is null);
        Assert.Equal(isTold, advice.Exists(x => x.Contains(world.Home._squadController._matchSquad._activePlayers[tired]!._playerName)));
    }

    /// <summary>The screen only puts him on the list; the match must tell him where he plays, and that he has the ball.</summary>
    [Fact]
    public void A_man_whom_the_user_brings_on_knows_his_place()
    {
        var engine = world.Begin();
        var side = engine.GetTeam(0);
        Player on = side._reserves[3], off = side._activePlayers[9]!;
        side._activePlayers[9] = on;
        engine._matchTicks = 600;
        engine._currentPlayer = off;
        engine.ManualSubstitution(world.Home, on, off);
        Assert.Same(on, engine._currentPlayer);
        Assert.Equal((9, 3600, 3600, 1),
            (on._lastActiveIndex, on._lastClubMatchStartTime, off._lastMatchStats!._endTime, side._stats._subsMade));
        Assert.InRange(on.GetActiveRating(), 60, 80);
    }

    /// <summary>Otherwise the side would change nobody until the end.</summary>
    [Fact]
    public void A_corner_at_the_moment_of_a_change_only_puts_it_off()
    {
        var engine = world.Begin();
        (engine._matchTicks, engine._nextSubFrame[0], engine._cornerGiven) = (1000, 1000, true);
        MatchWorld.Frame(engine);
        Assert.Equal(1001, engine._nextSubFrame[0]);
    }

    /// <summary>One tick with the ball on the other side, at the moment that the home side has chosen to look at its men.</summary>
    private (Player On, Player Off)? PlayToSubstitution(
        float fitness, byte yellowCards, byte lead, int changesMade, List<string>? advice = null)
    {
        var engine = world.Begin();
        var side = engine.GetTeam(0);
        foreach (var player in world.Home._squadController._allPlayers) player._fitness = 100;
        side._activePlayers[tired]!._fitness = fitness;
        side._activePlayers[tired]!._lastMatchStats!._yellowCards = yellowCards;
        side._stats._subsMade = changesMade;
        engine._hGoals = lead;
        engine._matchTicks = 1000;
        engine._nextSubFrame[0] = 1000;
        (engine._teamOnBall, engine._currentPlayer, engine._ballLoc) = (1, engine.GetTeam(1)._activePlayers[5], new PitchCoord(10, 12));
        (Player, Player)? changed = null;
        engine.SubstitutionEvent += (_, on, off) => changed = (on, off);
        engine.AdviceEvent += (_, text, _, _) => advice?.Add(text);
        MatchWorld.Frame(engine);
        return changed;
    }
}
