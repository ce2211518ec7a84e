namespace Pitchvane.Lab;

/// <summary>Careers without a window: somebody who takes a job, answers what must be answered and plays his matches at once.</summary>
public static class NewCareer
{
    private const int Slot = 1, Years = 3;

    /// <summary>A new game as the title begins it, up to the first job; no club leaves the user without one.</summary>
    public static void Begin(PVXUser.UserRole role, int cast = 1, Country country = Country.England)
    {
        LeaveOffice();
        if (DataManager.SetDataSet(cast) is { } trouble) throw new IOException(trouble);
        LongWork.Finish(DataManager.LoadNewGame(Slot));
        DataManager.CurrentUser!.userRole = role;
        UserCreation.CreateUser("Alex", "Taylor", country, "English");
        GameController.Create();
    }

    public static void Load()
    {
        LeaveOffice();
        LongWork.Finish(DataManager.LoadData1(loadLocal: true, Slot));
        if (!DataManager.DataLoaded) throw new InvalidDataException("The career cannot be loaded");
        DataManager.OpenCareer();
    }

    /// <summary>The best club that would have him now.</summary>
    public static void TakeJob()
    {
        var user = DataManager.CurrentUser!;
        var club = DataManager.Clubs
            .Where(x => user.CanApplyForJob(x) && user.CanTakeJobAtThisStageOfSeason(x) && !user.HasManangedClubInTheLastYear(x))
            .OrderByDescending(x => x._countryID == user._prefCountry).ThenByDescending(x => x.GetClubRating()).FirstOrDefault();
        if (club != null) TakeJob(club);
    }

    public static void TakeJob(Club club) =>
        GameController.Instance!.SetClub(club, Years, customClub: false, anyClubMode: false, DataManager.CurrentUser!.userRole);

    /// <summary>Nothing that waits for the user keeps the days from passing.</summary>
    public static void Answer()
    {
        foreach (var mail in MailManager.GetMail(false))
            if (mail.WaitsForUser) mail._requiresAction = Mail.Done;
        while (TickerTapeList.GetNextEntry() is { } talk) TickerTapeList.RemoveEntry(talk);
        while (RewardsList.GetNextEntry() is { } reward) RewardsList.RemoveEntry(reward);
        DataManager.UserMsgData()!.newspaperData.Clear();
        SeasonAwards.End();
    }

    /// <summary>Today, with what must be done for the squad on it.</summary>
    public static void PlayDay()
    {
        if (DateManager.gameDate is { Month: 3, Day: 1 }) SquadKeeper.Keep();
        PassDay();
    }

    /// <summary>Today, with the user's match if he has one.</summary>
    public static void PassDay()
    {
        var game = GameController.Instance!;
        LongWork.Finish(game.PlayDay());
        if (FixtureManager.AllFixtures.Count == 0) throw new InvalidDataException("The new season cannot be drawn up");
        if (!game._matchDay) return;
        SkippedMatch.Play(game);
        LongWork.Finish(game.PlayDay());
    }

    private static void LeaveOffice()
    {
        if (GameController.Instance is { } game) Objects.Destroy(game.Owner);
    }
}
