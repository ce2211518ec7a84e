using Events = Pitchvane.Game.KRBData.HighlightEvents;

namespace Pitchvane.Lab.Clips;

/// <summary>A clip while it is made.</summary>
public sealed class Scene(Script script, Ending ending, Chance chance)
{
    public const int Longest = 504;

    public Script Script => script;

    public Ending Ending => ending;

    public Chance Chance => chance;

    /// <summary>The men who play the ball, up to their last touch.</summary>
    public Dictionary<int, List<Moment>> Actors { get; } = script.Actors.ToDictionary(x => x.Key, x => x.Value.Run());

    public List<BallState> Ball { get; } = [];

    public Events[] Events { get; } = new Events[Longest + 120];

    /// <summary>All touches, those of the hands too.</summary>
    public List<Touch> Touches { get; } = [];

    public Goalkeeper Keeper { get; } = new(script);

    /// <summary>The last shot, and what it came to.</summary>
    public Touch Shot => script.Play[^1];

    public Aim Aim { get; set; } = null!;

    /// <summary>The ball crosses the line, passes it, or is in his hands.</summary>
    public int Decided { get; set; }

    public int FirstSave { get; set; }

    public int Flag { get; set; }

    /// <summary>The last frame.</summary>
    public int Length { get; set; }

    /// <summary>All 22, for every frame.</summary>
    public List<Moment>[] People { get; } = new List<Moment>[Replay.Players];

    /// <summary>What they are seen to do.</summary>
    public FigureFrame[][] Poses { get; } = new FigureFrame[Replay.Players][];

    public bool IsGoal => ending == Ending.Goal;

    public Moment Actor(int man, int frame) => Actors[man] is var moments ? moments[Math.Min(frame, moments.Count - 1)] : default;
}
