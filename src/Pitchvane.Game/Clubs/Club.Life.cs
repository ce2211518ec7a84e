namespace Pitchvane.Game;

/// <summary>A club comes to life once the whole world is loaded.</summary>
public sealed partial class Club
{
    /// <summary>Brings a whole world to life.</summary>
    public static void InitialiseAll(bool newGame)
    {
        var players = DataManager.Players.ToLookup(x => x._clubID);
        var staff = DataManager.Staffs.ToLookup(x => x._clubID);
        foreach (var club in DataManager.Clubs) club.Initialise(newGame, players, staff);
        foreach (var club in DataManager.Clubs) club.PostInitialisation();
    }

    /// <summary>People sorted by club spare every club a search through the world.</summary>
    public void Initialise(bool newGame, ILookup<short, Player>? playersByClub = null, ILookup<short, Staff>? staffByClub = null)
    {
        if (_initialised)
        {
            Log.Warning("Squad already initialised");
            return;
        }
        _staffController.Initialise(this, staffByClub?[_clubID]);
        _financeController.Initialise(this);
        _squadController.Initialise(this, playersByClub?[_clubID]);
        _staffController.BriefCaretaker();
        _clubRating = _staffRating = -1;
        if (newGame) SetUpNewGame();
        _initialised = true;
        LimitStadiumLevel();
    }

    /// <summary>Once all clubs are initialised: who borrows a player pays his wage.</summary>
    public void PostInitialisation() => _squadController.ReregisterLoans();

    public static void HardReset() => LeagueInfoUpdated = null;

    private void SetUpNewGame()
    {
        _financeController.CalculateBudgets(true, false);
        _lastTier = _tier;
        foreach (var player in _squadController._allPlayers) player._wage = player.GetWageEstimateForClub(this, true);
        _staffController.InitialiseWages();
        _squadController.DetermineRetirees();
    }
}
