namespace Pitchvane.Tests.Career;

/// <summary>The user's record as a text.</summary>
public sealed class UserTextTests : IDisposable
{
    private readonly CareerWorld world = new("Hexborough United");
    private readonly string folder = DataManager.GlobalFilePath;

    public UserTextTests() => DataManager.GlobalFilePath = Files.DataFolder + "/old/";

    private static string Path => DataManager.GlobalFilePath + PVXUser.userText;

    public void Dispose()
    {
        DataManager.GlobalFilePath = folder;
        world.Dispose();
    }

    [Fact]
    public void Everything_but_the_money_comes_back()
    {
        var user = DataManager.CurrentUser!;
        (user.contractExpiry, user._coins, user._directorsPoints, user.userXP) = (2026, 4_321, 17, 900);
        user.trophiesWon.Add(new() { competitionID = "E_1", year = 2023 });
        user.SetDomCupWinner("E_1C", 7);
        var isWritten = false;
        user.SaveClassObject(x => isWritten = x);
        Assert.True(isWritten);
        var read = Read()!;
        Assert.Equal((user._lastName, user._club, user.userXP, user.userRole, 2026),
            (read._lastName, read._club, read.userXP, read.userRole, read.contractExpiry));
        Assert.Equal(("E_1", 2023, 7),
            (read.trophiesWon.Single().competitionID, read.trophiesWon.Single().year, read.GetDomCupWinner("E_1C")));
        Assert.Equal((0, 0), (read._coins, read._directorsPoints));
    }

    [Theory]
    [InlineData("""{"contractExpiry":2024,"contractExpiryDate":"6/30/2026"}""", 2026)]
    [InlineData("""{"contractExpiry":2024,"contractExpiryDate":"soon"}""", 2024), InlineData("""{"contractExpiry":2024}""", 2024)]
    [InlineData("{", null), InlineData(null, null)]
    public void The_year_of_the_contract_stands_in_its_date(string? text, int? year)
    {
        if (text is not null) Files.WriteText(Path, text);
        Assert.Equal(year, Read()?.contractExpiry);
    }

    private static PVXUser? Read()
    {
        PVXUser? read = null;
        PVXUser.LoadUser(x => read = x);
        return read;
    }
}
