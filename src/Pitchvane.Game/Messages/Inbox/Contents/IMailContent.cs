namespace Pitchvane.Game;

/// <summary>
/// What a letter carries besides people and clubs. Saves keep it as numbers, whose order is known only to the record that writes
/// them into a new letter and reads them again. A record of a single thing gives just that:
/// <code>
/// MailManager.AddMail(TransferCompleted, sender, player: player, club: buyer, carries: new Bid(fee));
/// new(TransferCompleted) { Says = m => [m.ClubName, Money(Bid.Of(m).Fee)] },
/// new(Dividends) { Says = m => [Money(Amount.Of(m))] },
/// </code>
/// </summary>
public interface IMailContent
{
    void WriteTo(Mail mail);
}
