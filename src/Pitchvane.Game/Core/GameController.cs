namespace Pitchvane.Game;

/// <summary>The running game: none before a world is loaded.</summary>
public sealed partial class GameController
{
    public static GameController? Instance;

    /// <summary>The user's club; none while he is out of work.</summary>
    public Club? _myClub;

    public Club? GetMyClub() => _myClub;
}
