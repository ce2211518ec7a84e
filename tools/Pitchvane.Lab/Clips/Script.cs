using System.Numerics;
using Action = Pitchvane.Game.HighlightsDB.Action;
using BuildUp = Pitchvane.Game.HighlightsDB.BuildUp;
using Quality = Pitchvane.Game.HighlightsDB.Quality;

namespace Pitchvane.Lab.Clips;

/// <summary>
/// What happens in a clip: who plays the ball when, and where they have to be for it. Everybody else finds his own way. 1 to 4 are
/// the back four of the attacking side, 5 to 8 its midfield, 9 and 10 its forwards; 12 to 21 defend in the same order, 0 and 11 are
/// the keepers. Scripts are written for the right wing; half of all clips are turned round.
/// </summary>
public sealed record Script(Action Action, BuildUp BuildUp, Quality Quality = Quality.Clean)
{
    public required Dictionary<int, Route> Actors { get; init; }

    public required Touch[] Play { get; init; }

    /// <summary>Where the others stand first.</summary>
    public Dictionary<int, Vector2> Spots { get; init; } = [];

    /// <summary>Where some of the others run, from when, and how fast.</summary>
    public Dictionary<int, (Leg To, float Pace)> Runs { get; init; } = [];

    /// <summary>Which defender stays with which attacker.</summary>
    public Dictionary<int, int> Marks { get; init; } = [];

    public int[] Wall { get; init; } = [];

    /// <summary>A ball that lies still until it is kicked.</summary>
    public Vector2? Spot { get; init; }

    /// <summary>When a free kick, corner or penalty is taken.</summary>
    public float SetPiece { get; init; }

    /// <summary>The pass at which the back line is judged, and to whom it goes.</summary>
    public (float Time, int Man)? Judged { get; init; }

    /// <summary>He was too early.</summary>
    public bool IsOffside { get; init; }

    /// <summary>The tackler, whom he fells, and when.</summary>
    public (float Time, int Man, int Victim)? Slide { get; init; }

    public bool IsHighLine { get; init; }

    public bool IsSetPiece => SetPiece > 0;

    public bool IsWall(int man) => Array.IndexOf(Wall, man) >= 0;

    /// <summary>No two clips have the same pace.</summary>
    public Script Stretch(float by) => this with
    {
        Actors = Actors.ToDictionary(x => x.Key,
            x => x.Value with { Legs = [.. x.Value.Legs.Select(leg => leg with { Time = leg.Time * by })] }),
        Play = [.. Play.Select(x => x with { Time = x.Time * by })],
        Runs = Runs.ToDictionary(x => x.Key, x => (x.Value.To with { Time = x.Value.To.Time * by }, x.Value.Pace)),
        SetPiece = SetPiece * by,
        Judged = Judged is { } judged ? (judged.Time * by, judged.Man) : null,
        Slide = Slide is { } slide ? (slide.Time * by, slide.Man, slide.Victim) : null,
    };
}
