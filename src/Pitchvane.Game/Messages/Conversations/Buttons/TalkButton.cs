namespace Pitchvane.Game;

/// <summary>What can be answered, before it is said what it does.</summary>
internal readonly record struct TalkButton(Phrase Caption, int Coins = 0, int Points = 0, Destination Needs = Destination.Nowhere,
    bool IsFinal = false);
