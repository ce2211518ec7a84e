namespace Pitchvane.Game;

/// <summary>Everything the user may know about one footballer.</summary>
[NotYet("everything the user may know about a player")]
public sealed partial class PlayerInfo_Panel : BasePanel
{
    private Player? _player;

    public void SetPlayer(Player p)
    {
        _player = p ?? throw new ArgumentNullException(nameof(p), "Null player passed through to player info panel");
    }
}
