namespace Pitchvane.Tests.Saves;

/// <summary>The copy of a career that the account keeps.</summary>
public sealed class CopyTests : IDisposable
{
    private readonly CareerWorld world = new("Holmesea");

    public CopyTests()
    {
        Account.LogIn();
        DataManager.SaveGame();
    }

    public void Dispose()
    {
        Platform.Backend.LogOut();
        world.Dispose();
    }

    [Fact]
    public void A_copy_is_found_loaded_and_deleted()
    {
        Assert.Null(Upload());
        Assert.Equal(["Holmesea", "6/7/2023", $"{DataManager.SAVE_VERSION}", "1"], Find()![1..]);
        world.PlayUntil(new DateTime(2023, 6, 9));
        DataManager.SaveGame();
        LongWork.Finish(DataManager.LoadData1(loadLocal: false, saveSlot: 1));
        Assert.Equal((DataManager.LoadResult.Career, new DateTime(2023, 6, 7)), (DataManager.LastLoad, DateManager.gameDate));
        CloudDataManager.FireBaseDeleteGameSaveFiles(() => { });
        Assert.Null(Find());
    }

    [Fact]
    public void A_copy_that_broke_off_does_not_count_and_stands_in_nobodys_way()
    {
        Platform.Transfers = new BrokenLine(after: 4);
        Assert.Equal("The line is dead", Upload());
        Assert.Null(Find());
        Platform.Transfers = (ITransfers)Platform.Backend;
        Assert.Null(Upload());
        Assert.NotNull(Find());
    }

    [Fact]
    public void A_copy_that_breaks_off_leaves_the_one_before_it()
    {
        Assert.Null(Upload());
        world.PlayUntil(new DateTime(2023, 6, 9));
        DataManager.SaveGame();
        Platform.Transfers = new BrokenLine(after: 4);
        Assert.Equal("The line is dead", Upload());
        Platform.Transfers = (ITransfers)Platform.Backend;
        LongWork.Finish(DataManager.LoadData1(loadLocal: false, saveSlot: 1));
        Assert.Equal((DataManager.LoadResult.Career, new DateTime(2023, 6, 7)), (DataManager.LastLoad, DateManager.gameDate));
    }

    /// <summary>Half of the old files have already given way to new ones.</summary>
    [Fact]
    public void A_copy_that_breaks_off_at_the_very_end_is_finished_later()
    {
        Assert.Null(Upload());
        world.PlayUntil(new DateTime(2023, 6, 9));
        DataManager.SaveGame();
        var inTheWay = $"{Files.DataFolder}/account/files/{MailManager.FileName}";
        File.Delete(inTheWay);
        Directory.CreateDirectory(inTheWay);
        Assert.NotNull(Upload());
        Directory.Delete(inTheWay);
        Assert.Equal("6/9/2023", Find()![2]);
        LongWork.Finish(DataManager.LoadData1(loadLocal: false, saveSlot: 1));
        Assert.Equal((DataManager.LoadResult.Career, new DateTime(2023, 6, 9)), (DataManager.LastLoad, DateManager.gameDate));
    }

    [Fact]
    public void A_copy_that_cannot_be_fetched_leaves_the_saves_alone()
    {
        Upload();
        Platform.Transfers = new BrokenLine(after: 2);
        LongWork.Finish(DataManager.LoadData1(loadLocal: false, saveSlot: 1));
        Platform.Transfers = (ITransfers)Platform.Backend;
        Assert.Equal(DataManager.LoadResult.CopyFailed, DataManager.LastLoad);
        Assert.Equal(DataManager.LoadResult.Career, CareerWorld.Load());
    }

    [Theory]
    [InlineData("0000012345Sam", 12345, "Sam", true), InlineData("abcdefghij", 0, "", false), InlineData("Short", -1, "Short", false)]
    public void Strangers_are_known_by_name_and_face(string shown, int face, string name, bool isWhole)
    {
        Assert.Equal(isWhole, CloudDataManager.GetPlayerDetailsFromDisplayName(shown, out var foundFace, out var foundName));
        Assert.Equal((face, name), (foundFace, foundName));
    }

    /// <summary>Null when all went well. There is one answer, whatever happens.</summary>
    private static string? Upload()
    {
        List<string?> answers = [];
        CloudDataManager.UploadSaveFilesToCloud(1, () => answers.Add(null), answers.Add);
        return Assert.Single(answers);
    }

    private static string[]? Find()
    {
        string[]? found = null;
        CloudDataManager.DoesCloudSaveExist(x => found = x, () => { });
        return found;
    }

    private sealed class BrokenLine(int after) : ITransfers
    {
        private int left = after;

        public void Put(string address, byte[] bytes, Action ok, Action<string> fail)
        {
            if (left-- > 0) ((ITransfers)Platform.Backend).Put(address, bytes, ok, fail);
            else fail("The line is dead");
        }

        public void Get(string address, Action<byte[]> ok, Action<string> fail)
        {
            if (left-- > 0) ((ITransfers)Platform.Backend).Get(address, ok, fail);
            else fail("The line is dead");
        }
    }
}
