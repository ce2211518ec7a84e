namespace Pitchvane.Lab;

/// <summary>A new game in which the user has a job already, or none.</summary>
public static class NewCareer
{
    /// <summary>The packaged world must be open.</summary>
    public static GameController Begin(Club? club, PVXUser.UserRole role = PVXUser.UserRole.Director)
    {
        DataManager.CurrentUser = new PVXUser { userRole = role };
        UserCreation.CreateUser("Alex", "Taylor", club?._countryID ?? Country.England, "English");
        FixtureManager.GenerateFixtures(firstSeason: true);
        CompetitionManager.StartContinentalSeason();
        var game = GameController.Create();
        if (club != null) game.SetClub(club, 3, customClub: false, anyClubMode: false, role);
        return game;
    }

    /// <summary>Lets a day pass; the user's match is played like any other.</summary>
    public static void PlayDay(GameController game)
    {
        LongWork.Finish(game.PlayDay());
        if (!game._matchDay) return;
        PlayMyMatch(game);
        LongWork.Finish(game.PlayDay());
    }

    public static void PlayMyMatch(GameController game)
    {
        game._matchDay = false;
        new MatchEngine().QuickSimFixture(game._todaysFixture!, forceLoss: false, forceDebugSkip: false, simmingMissedFixture: false);
    }
}
