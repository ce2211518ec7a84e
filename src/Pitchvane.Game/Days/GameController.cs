namespace Pitchvane.Game;

/// <summary>A running game: the user's club, today's match, and the days passing.</summary>
public sealed partial class GameController : Component
{
    /// <summary>Null until a game is loaded or begun.</summary>
    public static GameController? Instance;

    public PVXUser? _currentUser;

    /// <summary>The user's club; null while he is out of work.</summary>
    public Club? _myClub;

    public Fixture? _todaysFixture;

    /// <summary>Of the last match that was played live.</summary>
    public MatchNotes? Notes { get; set; }

    /// <summary>The user's club plays today and nobody has played it yet.</summary>
    public bool _matchDay;

    /// <summary>While a new job is being set up, nobody speaks.</summary>
    public static bool pauseMessagesWhileNewClubSetUp;

    public static GameController Create()
    {
        if (Instance is not null) return Instance;
        return new SceneObject("Game Manager").Add<GameController>();
    }

    protected override void Created() => Initialise();

    protected override void Destroyed()
    {
        if (Instance != this) return;
        Instance = null;
        AdvanceFinished = null;
    }

    private void Initialise()
    {
        if (Instance is not null)
        {
            Objects.Destroy(this);
            return;
        }
        Instance = this;
        Owner.Tag = "DestroyOnRestart";
        Owner.KeepAcrossScenes();
        _currentUser = DataManager.CurrentUser;
        _myClub = _currentUser is null ? null : DataManager.GetClub(_currentUser._club);
        (today, stepsDone) = (DateManager.gameDate, Timetable.Find(_currentUser?._nextStep ?? ""));
    }
}
