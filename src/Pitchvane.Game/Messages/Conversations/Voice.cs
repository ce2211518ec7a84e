namespace Pitchvane.Game;

/// <summary>Whoever can begin a conversation: somebody of the staff, a player, a club's board, or an agent by his number.</summary>
public readonly record struct Voice(Staff? Staff = null, Player? Player = null, Club? Club = null, int? Agent = null)
{
    public bool IsNobody => this == default;

    public static implicit operator Voice(Staff? staff) => new(staff);

    public static implicit operator Voice(Player? player) => new(Player: player);

    public static implicit operator Voice(Club? club) => new(Club: club);

    public static implicit operator Voice(int agent) => new(Agent: agent);
}
