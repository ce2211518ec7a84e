using System.Collections;

namespace Pitchvane.Game;

/// <summary>
/// Matches of one day that nobody watches. Men are hired and results told one after another; what lies between, from picking the
/// sides to the whistle, runs on all cores, each match with its own luck, so that a seed makes the same world on every machine.
/// </summary>
public sealed class MatchRound
{
    private const int atOnce = 64;

    /// <summary>A frame waits for so many whistles: the more, the longer when other programs keep the cores busy.</summary>
    private const int aFrame = 16;

    private readonly List<MatchEngine> engines = [];

    /// <summary>Why a match broke off.</summary>
    private readonly Exception?[] failures = new Exception?[atOnce];

    /// <summary>One that breaks is left behind, so that the day can go on.</summary>
    public IEnumerator Play(IReadOnlyList<Fixture> fixtures, bool makeUp = false)
    {
        for (var first = 0; first < fixtures.Count;)
        {
            var count = CountTogether(fixtures, first);
            while (engines.Count < count) engines.Add(new MatchEngine());
            for (var i = 0; i < count; i++, first++)
            {
                var (engine, fixture) = (engines[i], fixtures[first]);
                failures[i] = Catch(() => engine.PrepareQuickSim(fixture, forceLoss: false, makeUp));
                yield return null;
            }
            for (var from = 0; from < count; from += aFrame)
            {
                Parallel.For(from, Math.Min(from + aFrame, count), i => failures[i] ??= Catch(engines[i].PlayQuickSim));
                yield return null;
            }
            for (var i = 0; i < count; i++)
            {
                var fixture = fixtures[first - count + i];
                if ((failures[i] ?? Catch(() => engines[i].ReportQuickSim())) is { } failure)
                    Mishaps.Report($"{fixture._homeTeam?._clubName} v {fixture._awayTeam?._clubName}", failure);
                yield return null;
            }
        }
    }

    /// <summary>No club plays two matches at a time.</summary>
    private static int CountTogether(IReadOnlyList<Fixture> fixtures, int first)
    {
        HashSet<Club?> busy = [];
        var count = 0;
        while (count < atOnce && first + count < fixtures.Count && busy.Add(fixtures[first + count]._homeTeam)
            && busy.Add(fixtures[first + count]._awayTeam)) count++;
        return count;
    }

    private static Exception? Catch(Action work)
    {
        try
        {
            work();
            return null;
        }
        catch (Exception e)
        {
            return e;
        }
    }
}
