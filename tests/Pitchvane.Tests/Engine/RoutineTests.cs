using System.Collections;

namespace Pitchvane.Tests.Engine;

public sealed class RoutineTests : IDisposable
{
    private sealed class Actor : Component;

    private readonly List<string> seen = [];
    private readonly Actor actor = new SceneObject("actor").Add<Actor>();

    public void Dispose() => Stage.Reset();

    [Fact]
    public void First_step_runs_at_once_and_an_empty_nested_routine_costs_no_frame()
    {
        actor.StartRoutine(Outer());
        Assert.Equal(["first", "after nothing"], seen);
        Stage.Tick(0.1f);
        Assert.Equal("next frame", seen[^1]);

        IEnumerator Outer()
        {
            seen.Add("first");
            yield return actor.StartRoutine(Nothing());
            seen.Add("after nothing");
            yield return null;
            seen.Add("next frame");
        }
        static IEnumerator Nothing() { yield break; }
    }

    [Fact]
    public void Waits_for_game_time()
    {
        actor.StartRoutine(Wait());
        for (var i = 0; i < 4; i++) Stage.Tick(0.1f);
        Assert.Empty(seen);
        Stage.Tick(0.2f);
        Assert.Single(seen);

        IEnumerator Wait()
        {
            yield return new Seconds(0.5f);
            seen.Add("done");
        }
    }

    [Fact]
    public void Exception_ends_only_its_routine_and_destroying_the_owner_stops_the_rest()
    {
        actor.StartRoutine(Throw());
        actor.StartRoutine(Count());
        Stage.Tick(0.1f);
        Stage.Tick(0.1f);
        Assert.Equal(3, seen.Count);
        Objects.Destroy(actor);
        Stage.Tick(0.1f);
        Assert.Equal(3, seen.Count);

        static IEnumerator Throw()
        {
            yield return null;
            throw new InvalidOperationException("as it must");
        }
        IEnumerator Count()
        {
            while (true)
            {
                seen.Add("tick");
                yield return null;
            }
        }
    }

    [Fact]
    public void Guarded_work_shares_the_frame_of_the_work_around_it()
    {
        LongWork.IsFrameEndless = false;
        actor.StartRoutine(LongWork.Spread(Days()));
        Assert.InRange(seen.Count, 1, 3);
        while (seen.Count < 10) Stage.Tick(0.1f);

        IEnumerator Days()
        {
            for (var i = 0; i < 10; i++) yield return LongWork.Guard(Day(), _ => { });
        }
        IEnumerator Day()
        {
            Thread.Sleep(5);
            seen.Add("day");
            yield break;
        }
    }
}
