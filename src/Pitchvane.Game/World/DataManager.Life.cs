namespace Pitchvane.Game;

/// <summary>How a world comes to life and how it goes.</summary>
public static partial class DataManager
{
    private const int youngestRetirement = 45;

    /// <summary>The packaged world on its first day, without fixtures and without a user.</summary>
    public static void OpenDataSet(int cast)
    {
        ResetDataForRestart();
        DateManager.SetDate(DateManager.GetGameStartDate());
        ReadDataSet(cast);
        CompetitionManager.InitialiseLoadedGame(newGame: true);
        InitialiseClubs(newGame: true);
    }

    /// <summary>Once people, clubs and competitions are there.</summary>
    public static void InitialiseClubs(bool newGame)
    {
        FillPlayerPool();
        Club.InitialiseAll(newGame);
        if (newGame) LongWork.Finish(EnsureSquadSizesOnSeasonStart(firstSeason: true));
        CompetitionManager.UpdateClubRanks();
        OrderManagers();
        PostLoadStaffCheck();
    }

    /// <summary>Nobody gives up at 44.</summary>
    public static void PostLoadStaffCheck()
    {
        foreach (var staff in Staffs)
            if (staff.GetAge() < youngestRetirement) staff._retiring = false;
    }

    /// <summary>Forgets the world, the user and everything that any manager knows of them.</summary>
    public static void ResetDataForRestart()
    {
        StopSaving();
        CurrentUser = null;
        Clubs.Clear();
        Staffs.Clear();
        Players.Clear();
        EmptyPlayers.Clear();
        namesByCountry.Clear();
        _managersOrdered.Clear();
        clubsByID.Clear();
        staffsByID.Clear();
        playersByID.Clear();
        Club.HardReset();
        PVXUser.HardReset();
        StoreManager.HardReset();
        SocialManager.HardReset();
        DateManager.HardReset();
        Mishaps.HardReset();
        ConstructionController.HardReset();
        JobManager.HardReset();
        StaffTransferMarket.HardReset();
        TransferMarket.HardReset();
        TransferMarket.ClearPreOffers();
        MailManager.HardReset();
        TickerTapeList.HardReset();
        PhoneCallPopUp.HardReset();
        Newspaper.HardReset();
        SocialMediaNews.HardReset();
        RateAppManager.HardReset();
        RewardsList.HardReset();
        CompetitionManager.HardReset();
        FixtureManager.HardReset();
        YouthManager.HardReset();
        DiaryManager.HardReset();
        MatchSquad.HardReset();
        MatchEngine.HardReset();
    }
}
