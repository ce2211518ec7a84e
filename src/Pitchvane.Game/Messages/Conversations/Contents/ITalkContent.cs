namespace Pitchvane.Game;

/// <summary>
/// What a conversation is about. Saves keep it as numbers, whose order is known only to what writes them into a new conversation
/// and reads them again. Players, staff and clubs are spoken of as they are; a record of a single thing gives just that:
/// <code>
/// Tell(physio, PhysioPlayerReturn, player);
/// Tell(club, CoinRewardSup, new Amount(coins));
/// (e => Say(e, Amount.Of(e)), [CoinRewardSup]),
/// </code>
/// </summary>
public interface ITalkContent
{
    void WriteTo(TickerTapeEntry talk);
}
