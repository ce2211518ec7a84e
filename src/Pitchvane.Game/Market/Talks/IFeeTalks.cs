namespace Pitchvane.Game;

/// <summary>Talks about a player's fee between two clubs.</summary>
public interface IFeeTalks
{
    bool HasBegun { get; }

    /// <summary>What the other club's manager says now.</summary>
    string Words { get; }

    /// <summary>What his face says.</summary>
    Mood Mood { get; }

    void Open();
}
