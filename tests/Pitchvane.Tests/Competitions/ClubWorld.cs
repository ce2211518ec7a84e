namespace Pitchvane.Tests;

/// <summary>The world's clubs without people, and seasons whose results are made up: better clubs win more often.</summary>
public sealed class ClubWorld : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("pitchvane").FullName;
    private readonly string oldPath = DataManager.GlobalFilePath;

    public ClubWorld(int seed = 1)
    {
        TestWorld.Clear();
        DataManager.GlobalFilePath = folder + "/";
        Rng.Seed(seed);
        LongWork.Finish(DataManager.ReadClubs(Assets.Locate(DataManager.clubsBinary)!));
        foreach (var club in DataManager.Clubs) club._clubRating = 50 + club._fanbase / 100_000;
        DataManager.CurrentUser = new PVXUser();
        CompetitionManager.InitialiseLoadedGame(newGame: true);
        DataManager.CurrentUser.competitionHistoryManager.SetupHistoryForNewGame();
        FixtureManager.GenerateFixtures(firstSeason: true);
    }

    public void Dispose()
    {
        TestWorld.Clear();
        DataManager.GlobalFilePath = oldPath;
        Directory.Delete(folder, recursive: true);
    }

    public static void PlayUntil(DateTime last)
    {
        for (; DateManager.gameDate <= last; DateManager.gameDate = DateManager.gameDate.AddDays(1))
            foreach (var fixture in FixtureManager.GetFixturesForDate(DateManager.gameDate)) Play(fixture);
    }

    public static void Play(Fixture fixture)
    {
        if (fixture._played || fixture._homeTeam is not { } home || fixture._awayTeam is not { } away) return;
        fixture._homeScore = (byte)(Rng.Next(0, 4) + (home.GetClubRating() > away.GetClubRating() + 3 ? 1 : 0));
        fixture._awayScore = (byte)(Rng.Next(0, 3) + (away.GetClubRating() > home.GetClubRating() + 3 ? 1 : 0));
        if (CompetitionManager.GoToExtraTime(fixture))
        {
            fixture._homePenalties = (byte)Rng.Next(3, 6);
            fixture._awayPenalties = (byte)(fixture._homePenalties == 5 ? 4 : fixture._homePenalties + 1);
            fixture._homeScore += fixture._homePenalties;
            fixture._awayScore += fixture._awayPenalties;
        }
        fixture._played = true;
        CompetitionManager.ReportMatchResult(fixture, false);
    }

    /// <summary>From the last match to the next season's first fixtures.</summary>
    public static void ChangeSeason()
    {
        CompetitionManager.UpdateClubRanks();
        DateManager.SetDate(DateManager.GetEndOfSeasonDate());
        foreach (var club in DataManager.Clubs) club._lastTier = club._tier;
        FixtureManager.GenerateFixtures(firstSeason: false);
    }

    /// <summary>What a restart of the game does to the competitions.</summary>
    public static void SaveAndLoad()
    {
        var pass = new RecordPass();
        foreach (var fixture in FixtureManager.AllFixtures) fixture.PassFields(pass);
        Files.WriteText(DataManager.GlobalFilePath + PointsAdjustments.FileName, PointsAdjustments.Describe());
        CompetitionManager.HardReset();
        FixtureManager.HardReset();
        foreach (var club in DataManager.Clubs) club.ClearLeagueInfo();
        FixtureManager.LoadFixtures(pass.Bytes.ToArray());
        PointsAdjustments.Load(DataManager.GlobalFilePath);
        CompetitionManager.InitialiseLoadedGame(newGame: false);
    }

    public static IEnumerable<(DateTime Day, int Club)> FindClubsThatPlayTwiceADay() =>
        FixtureManager.AllFixtures.Where(x => x._homeTeam is not null && x._compID != "F")
            .SelectMany(x => new[] { (x._matchDate.Date, x._homeTeamID), (x._matchDate.Date, x._awayTeamID) })
            .CountBy(x => x).Where(x => x.Value > 1).Select(x => x.Key);
}
