namespace Pitchvane.Game;

/// <summary>A club comes to life once the whole world is loaded.</summary>
public sealed partial class Club
{
    /// <summary>Whoever brings a whole world to life sorts its players by club first: that spares a search for each.</summary>
    public void Initialise(bool newGame, ILookup<short, Player>? playersByClub = null)
    {
        if (_initialised)
        {
            Log.Warning("Squad already initialised");
            return;
        }
        _staffController.Initialise(this);
        _financeController.Initialise(this);
        _squadController.Initialise(this, playersByClub?[_clubID]);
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
