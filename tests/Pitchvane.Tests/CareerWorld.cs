namespace Pitchvane.Tests;

/// <summary>A career on its first day, in a data folder of its own.</summary>
public sealed class CareerWorld : IDisposable
{
    private readonly OwnFolder folder = new();

    public CareerWorld(string? club = null, PVXUser.UserRole role = PVXUser.UserRole.Director, int seed = 1)
    {
        Rng.Seed(seed);
        DataManager.SetDataSet(1);
        Load();
        DataManager.CurrentUser!.userRole = role;
        UserCreation.CreateUser("Sam", "Whitlock", Country.England, "English");
        Game = GameController.Create();
        if (club != null) Game.SetClub(TestWorld.Find(club), 3, customClub: false, anyClubMode: false, role);
    }

    public GameController Game { get; private set; }

    public static DataManager.LoadResult Load()
    {
        GameController.Instance = null;
        LongWork.Finish(DataManager.LoadData1(loadLocal: true, saveSlot: 1));
        return DataManager.LastLoad;
    }

    public void Reload()
    {
        Assert.Equal(DataManager.LoadResult.Career, Load());
        DataManager.OpenCareer();
        Game = GameController.Instance!;
    }

    /// <summary>Lets days pass whatever they bring; the user's matches are played as they come. No rule may break on the way.</summary>
    public void PlayUntil(DateTime date)
    {
        List<string> errors = [];
        Log.Written += Note;
        while (DateManager.gameDate < date && errors.Count == 0)
        {
            LongWork.Finish(Game.PlayDay());
            if (Game._matchDay) Game.PlayMyMatch();
        }
        Log.Written -= Note;
        Assert.Empty(errors);

        void Note(LogLevel level, string text)
        {
            if (level == LogLevel.Error) errors.Add(text);
        }
    }

    /// <summary>What a game began and did not finish must not go on in the next test's.</summary>
    public void Dispose()
    {
        Stage.Reset();
        TestWorld.Clear();
        folder.Dispose();
    }
}
