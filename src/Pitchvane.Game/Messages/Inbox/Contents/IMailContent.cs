namespace Pitchvane.Game;

/// <summary>
/// What a letter carries besides people and clubs. Saves keep it as numbers, whose order is known only to the record that writes
/// them into a new letter and reads them again. A record of a single thing gives just that:
/// <code>
/// MailManager.AddMail(PlayerSuspended, sender, player: player, carries: new Ban(matches, yellowCards));
/// new(PlayerSuspended) { Says = m => [m.PlayerName, Ban.Of(m).Matches] },
/// new(Dividends) { Says = m => [Money(Amount.Of(m))] },
/// </code>
/// </summary>
public interface IMailContent
{
    void WriteTo(Mail mail);
}
