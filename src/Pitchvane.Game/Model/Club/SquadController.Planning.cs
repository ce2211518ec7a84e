namespace Pitchvane.Game;

public partial class SquadController
{
    /// <summary>
    /// The window state is ignored and nothing changes.
    /// </summary>
    [NotYet("sorts the squad and looks for what it lacks")]
    public void TransferWindowUpdate(WindowState state) { }

    /// <summary>
    /// Depends only on IsOurs, not on the player.
    /// </summary>
    [NotYet("tells whether the club may put the player up for sale by itself")]
    public bool CanTransferListPlayer(Player player) => !IsOurs;

    /// <summary>
    /// For a club rated 70 this gives 75, with or without premBooster.
    /// </summary>
    [NotYet("how good a signing the club can hope for")]
    public int GetTargetTransferRating(bool premBooster) => _parentClub.GetClubRating() + 5;
}
