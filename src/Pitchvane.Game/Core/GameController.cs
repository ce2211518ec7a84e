namespace Pitchvane.Game;

/// <summary>A running game: the user's club, today's match, and the days passing.</summary>
public sealed partial class GameController : Component
{
    /// <summary>Null until a game is loaded or begun.</summary>
    public static GameController? Instance;

    /// <summary>The user's club; null while he is out of work.</summary>
    public Club? _myClub;

    public Fixture? _todaysFixture;
    public bool _matchDay;
    public bool _advancing;
    public bool _haltAdvancement;

    /// <summary>While a new job is being set up, nobody speaks.</summary>
    public static bool pauseMessagesWhileNewClubSetUp;

    public static GameController Create()
    {
        if (Instance is not null) return Instance;
        var game = new SceneObject("Game Manager") { Tag = "DestroyOnRestart" };
        game.KeepAcrossScenes();
        return game.Add<GameController>();
    }

    public Club? GetMyClub() => _myClub;

    /// <summary>The day in progress is the last for now.</summary>
    public void HaltAdvance()
    {
        if (_advancing) _haltAdvancement = true;
    }

    protected override void Created() => Instance = this;

    protected override void Destroyed()
    {
        if (Instance == this) Instance = null;
    }
}
