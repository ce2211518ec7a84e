using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// An eye just above the lawn. Places are so many metres to its right, ahead of it and above the lawn; they become points of a stage.
/// </summary>
/// <param name="Horizon">How far down the stage it lies.</param>
/// <param name="Eye">Its height above the lawn.</param>
internal readonly record struct LawnCamera(float Focus, float Horizon, float Eye)
{
    public const float Wide = 1440, High = 900;

    /// <summary>A unit of the body in metres.</summary>
    public const float Unit = 0.001827f;

    public Vector2 At(float right, float ahead, float high = 0) =>
        new(Wide / 2 + right * Focus / ahead, Horizon + (Eye - high) * Focus / ahead);

    public Vector2 At(Vector3 place) => At(place.X, place.Z, place.Y);

    /// <summary>How far away the lawn is that is seen so far down the stage.</summary>
    public float Reach(float y) => Eye * Focus / Math.Max(1, y - Horizon);

    /// <summary>Points to the metre at that distance.</summary>
    public float Metre(float ahead) => Focus / ahead;

    /// <summary>How much of its depth is seen of the lawn there.</summary>
    public float Flat(float ahead) => Eye / ahead;
}
