namespace Pitchvane.Game;

/// <summary>Somebody who is hurt, what he has and when he is back. Pressed, the physiotherapist offers a clinic.</summary>
public sealed class InjuredPlayerBtn : Tile
{
    public InjuredPlayerBtn(Player player) : base(() => Clinic.Offer(player), gap: 10, padding: (0, 8), height: 48)
    {
        Add(PlayerInfoEntry.Face(player, 40));
        Add(PlayerInfoEntry.PositionPlate(player._position));
        Add(new Column(grow: 1)
        {
            new Text(player._playerName, Font.Bold15),
            new Text(player.IsInjured()
                ? $"{InjuryData.GetInjuryName(player._injuryIndex)} · {player.GetEstimatedDaysLeftUntilRecoveryString()}"
                : "", Font.Text14).Soft(),
        });
        Add(new RatingColour(player.GetRoundedOverallRating()));
    }
}
