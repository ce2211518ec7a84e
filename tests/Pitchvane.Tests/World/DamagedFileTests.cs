namespace Pitchvane.Tests.TheWorld;

/// <summary>Whatever happened to a file on a disk: it is refused by name, or the world still comes to life.</summary>
public sealed class DamagedFileTests : IDisposable
{
    private static readonly string[] files = [DataManager.clubsBinary, DataManager.playersBinary, DataManager.staffBinary];

    private readonly string folder = Directory.CreateTempSubdirectory("pitchvane-").FullName;
    private readonly RandomSource chance = new(7);

    public void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        TestWorld.Clear();
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2)]
    public void A_damaged_file_is_refused_by_name_or_does_no_harm(int file)
    {
        using var world = new TestWorld();
        var clubs = DataManager.Clubs.Count;
        var whole = Packaged(file);
        var refused = 0;
        byte[][] damaged =
        [
            [], Packaged((file + 1) % 3), Packaged((file + 2) % 3),
            .. Enumerable.Range(0, 4).Select(_ => whole[..chance.Next(1, whole.Length)]),
            .. Enumerable.Range(0, 4).Select(_ => Without(whole, chance.Next(0, whole.Length / 2))),
            .. Enumerable.Range(0, 4).Select(_ => Scrambled(whole)),
        ];
        foreach (var bytes in damaged)
        {
            Write(file, bytes);
            if (Record.Exception(Read) is not { } refusal) continue;
            Assert.StartsWith(files[file], Assert.IsType<InvalidDataException>(refusal).Message);
            Assert.Equal(clubs, DataManager.Clubs.Count);
            refused++;
        }
        Assert.InRange(refused, 10, damaged.Length);
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2)]
    public void A_few_wrong_bytes_never_stop_a_world(int file)
    {
        using var world = new TestWorld();
        for (var i = 0; i < 4; i++)
        {
            var bytes = Packaged(file).ToArray();
            for (var j = 0; j < 4; j++) bytes[chance.Next(0, bytes.Length)] = (byte)chance.Next(0, 256);
            Write(file, bytes);
            var failure = Record.Exception(() =>
            {
                DataManager.ResetDataForRestart();
                Read();
                CompetitionManager.InitialiseLoadedGame(newGame: true);
                DataManager.InitialiseClubs(newGame: true);
            });
            if (failure is not null) Assert.IsType<InvalidDataException>(failure);
        }
    }

    private byte[] Scrambled(byte[] bytes)
    {
        var copy = bytes.ToArray();
        for (var i = chance.Next(0, bytes.Length / 2); i < bytes.Length; i++) copy[i] = (byte)chance.Next(0, 256);
        return copy;
    }

    private static byte[] Without(byte[] bytes, int place) => [.. bytes[..place], .. bytes[(place + 1)..]];

    private static byte[] Packaged(int file) =>
        File.ReadAllBytes(Assets.Locate(file == 0 ? files[0] : $"DataSet1/{files[file]}")!);

    private void Write(int damagedFile, byte[] bytes)
    {
        for (var i = 0; i < files.Length; i++)
            File.WriteAllBytes(Path.Combine(folder, files[i]), i == damagedFile ? bytes : Packaged(i));
    }

    private void Read() =>
        DataManager.ReadWorld(Path.Combine(folder, files[0]), Path.Combine(folder, files[1]), Path.Combine(folder, files[2]));
}
