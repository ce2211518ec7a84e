using System.Text.RegularExpressions;

namespace Pitchvane.Tests;

/// <summary>The world's clubs without people, and seasons whose results are made up: better clubs win more often.</summary>
public sealed class ClubWorld : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("pitchvane").FullName;
    private readonly string oldPath = DataManager.GlobalFilePath;

    public ClubWorld(int seed = 1)
    {
        Reset();
        DataManager.GlobalFilePath = folder + "/";
        Rng.Seed(seed);
        foreach (var line in File.ReadLines(Path.Combine(Assets.Root, "world", "clubs.csv")).Skip(1))
            DataManager.Clubs.Add(MakeClub(Regex.Split(line, ",(?=(?:[^\"]*\"[^\"]*\")*[^\"]*$)")));
        DataManager.CurrentUser = new PVXUser();
        CompetitionManager.InitialiseLoadedGame(newGame: true);
        DataManager.CurrentUser.competitionHistoryManager.SetupHistoryForNewGame();
        FixtureManager.GenerateFixtures(firstSeason: true);
        StartContinental();
    }

    public void Dispose()
    {
        Reset();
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
        StartContinental();
    }

    /// <summary>What a restart of the game does to the competitions.</summary>
    public static void SaveAndLoad()
    {
        var writer = new RecordWriter();
        foreach (var fixture in FixtureManager.AllFixtures) fixture.Serialize(writer);
        Assert.True(PointsAdjustments.Save());
        CompetitionManager.HardReset();
        FixtureManager.HardReset();
        foreach (var club in DataManager.Clubs) club.ClearLeagueInfo();
        FixtureManager.LoadFixtures(writer.Bytes);
        CompetitionManager.InitialiseLoadedGame(newGame: false);
    }

    private static void StartContinental()
    {
        CompetitionManager.Copa.Initialise();
        CompetitionManager.ChampsLeague.Initialise();
        CompetitionManager.EuroLeague.InitialiseQualifiers();
    }

    private static Club MakeClub(string[] row)
    {
        var tier = sbyte.Parse(row[8]);
        return new Club
        {
            _clubID = short.Parse(row[0]),
            _clubName = row[1],
            _countryID = (Country)int.Parse(row[6]),
            _tier = tier,
            _lastTier = tier,
            _lastSeasonRank = sbyte.Parse(row[9]),
            _fanbase = int.Parse(row[20]),
            _clubRating = int.Parse(row[28]),
        };
    }

    private static void Reset()
    {
        CompetitionManager.HardReset();
        FixtureManager.HardReset();
        DataManager.Clubs.Clear();
        DataManager.CurrentUser = null;
        GameController.Instance = null;
        DateManager.SetDate(DateManager.GetGameStartDate());
    }
}
