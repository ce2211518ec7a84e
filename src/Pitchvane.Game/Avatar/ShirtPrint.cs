namespace Pitchvane.Game;

/// <summary>What is printed on a player's shirt: badge, sponsor and number on his chest, name and number on his back.</summary>
public sealed record ShirtPrint(Club Club, string Name, int Number)
{
    /// <summary>None where nobody pays for it.</summary>
    public string? Sponsor { get; } =
        SponsorshipManager.GetSponsorName(Club._financeController?.GetSponsor(SponsorshipType.ShirtS) ?? -1);

    public static ShirtPrint? Of(Player player) =>
        player.KitClub is { } club ? new(club, player.GetSurname(), player._shirtNumber) : null;
}
