namespace Pitchvane.Game;

/// <summary>Turns the blank record of a new game into the career of a newcomer, or of somebody who comes back.</summary>
public static class UserCreation
{
    private const float FirstReputation = 50;
    private const int FirstCoins = 40_000, FirstPoints = 10, FirstManagerialRating = 45, FirstXP = 1_000;

    public static int StartingCoins => CarriedValues.GetInt(CarriedValues.Coins, FirstCoins);

    public static int StartingPoints => CarriedValues.GetInt(CarriedValues.DirectorsPoints, FirstPoints);

    /// <summary>What is carried over never makes a start worse.</summary>
    public static float StartingReputation(bool asDirector) => Math.Max(FirstReputation,
        CarriedValues.GetFloat(asDirector ? CarriedValues.DirectorReputation : CarriedValues.ManagerReputation));

    public static void CreateUser(string firstName, string lastName, Country prefCountry, string nationality)
    {
        var user = DataManager.CurrentUser!;
        (user._firstName, user._lastName, user._nationality, user._prefCountry) = (firstName, lastName, nationality, prefCountry);
        GiveMoney(user);
        user.dirChairReputation = StartingReputation(asDirector: true);
        user.managerReputation = StartingReputation(asDirector: false);
        user.managerialRating = Math.Max(FirstManagerialRating, CarriedValues.GetInt(CarriedValues.ManagerialRating));
        user.businessRating = Math.Max(PVXUser.startingBusinessRating, CarriedValues.GetInt(CarriedValues.BusinessRating));
        user.userXP = Math.Max(FirstXP, CarriedValues.GetInt(CarriedValues.XP));
        user._currentManagerRecords = new();
        user._currentClubRecords = new();
        user.ResetForNewJob();
        user.competitionHistoryManager.SetupHistoryForNewGame();
        Choose(user);
        DrawTactics(user);
        user.Initialise();
        JobManager.GenerateVacancies();
    }

    public static void SaveAvatar(int code)
    {
        DataManager.CurrentUser!.SetAvatarID(code);
        CloudDataManager.UpdateDisplayName();
    }

    /// <summary>Once, however often he goes back to his name.</summary>
    private static void GiveMoney(PVXUser user)
    {
        if (user._coins > 0) return;
        user.OverrideCoinBalance(StartingCoins);
        user.OverrideDPBalance(StartingPoints);
    }

    /// <summary>Out of work, and with the habits that suit most people.</summary>
    private static void Choose(PVXUser user)
    {
        user.contractExpiry = DateManager.startYear - 1;
        user.ConsecutiveDaysPlayed = 1;
        user._club = PVXUser.OutOfWork;
        user.recievePlayerRecommendations = true;
        user.handleTransferListings = true;
        user.currentAgent = -1;
        user.transferOfferCutOffVal = TransferMarket.transferOfferCutOff;
        user.leaveAddBoardsToStaff = false;
        user.leaveLoaningOutPlayersToStaff = false;
        user.matchSpeed = MatchSpeed.Fast;
        user.highlightMode = ActiveMatch_Panel.HighlightMode.On;
    }

    private static void DrawTactics(PVXUser user)
    {
        user.PreferredPlaystyle = (sbyte)Rng.Next(1, 5);
        user.userFormation = (FormationID)Rng.Next(0, 21);
        user.userShootingTactic = (ShootingTactic)Rng.Next(0, 3);
        user.userFinal3rdTactic = (Final3rdTactic)Rng.Next(0, 3);
        user.userExploitTactic = (ExploitTactic)Rng.Next(0, 5);
        user.userMentality = (Mentality)Rng.Next(0, 3);
        user.userDefTactic = (DefensiveTactic)Rng.Next(0, 3);
    }
}
