namespace Pitchvane.Game;

/// <summary>What somebody's face tells about him today.</summary>
public enum Mood
{
    Neutral,
    Proud,
    Content,
    Worried,
    Angry,
    Exhausted,

    /// <summary>Only for a moment: his goal, a title, his signing.</summary>
    Overjoyed,
}
