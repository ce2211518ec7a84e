namespace Pitchvane.Lab;

/// <summary>
/// Tries to lose a career: damages its files, kills the game while it saves, starts it several times at once and, given a small
/// disk, fills it. Each time the career must come back as one of its saves.
/// </summary>
public static class SavesCommand
{
    private static readonly RandomSource chance = new(1);

    public static int Run(Arguments arguments)
    {
        if (arguments.Get("copy") is not null) return CopiesAtOnce.Run();
        if (arguments.Get("victim") is { } folder) return KilledSaver.Save(folder, isNewcomer: false);
        if (arguments.Get("newcomer") is { } taken) return KilledSaver.Save(taken, isNewcomer: true);
        chance.Seed(arguments.GetInt("seed", 1));
        var times = arguments.GetInt("times", 100);
        var lost = Try("damaged files", times, null, Damage) + Try("both seals damaged", times / 4, null, DamageSeals)
            + Try("the game killed while saving", times / 4, null, x => KilledSaver.Kill(x, chance))
            + Try("the game killed while a new career replaces another", times / 4, null, x => KilledSaver.KillNewcomer(x, chance));
        using (var copies = new CopiesAtOnce(6)) lost += Try("six copies started at once", times, null, x => copies.Open(x) == 1);
        if (arguments.Get("disk") is { } disk) lost += Try("a full disk", times, disk, FillDisk);
        return lost == 0 ? 0 : 1;
    }

    /// <summary>Saved twice, as any career soon is.</summary>
    internal static void BeginCareer()
    {
        NewCareer.Begin(PVXUser.UserRole.Manager);
        NewCareer.TakeJob();
        DataManager.SaveGame();
        NewCareer.PlayDay();
        DataManager.SaveGame();
    }

    private static int Try(string what, int times, string? folder, Func<string, bool> harm)
    {
        using var data = new OwnData(folder);
        Rng.Seed(1);
        BeginCareer();
        var lost = 0;
        for (var i = 0; i < times; i++)
            if (!harm(Files.DataFolder)) lost++;
        Console.WriteLine($"{what}: {times} times, {lost} careers lost");
        return lost;
    }

    /// <summary>A file of the last save is cut, emptied, scrambled or deleted: the save before it must come back.</summary>
    private static bool Damage(string folder)
    {
        NewCareer.PlayDay();
        DataManager.SaveGame();
        var before = DateManager.gameDate.AddDays(-1);
        var files = Files.FilesIn(DataManager.GlobalFilePath);
        var file = files[chance.Next(0, files.Length)];
        var bytes = Files.ReadBytes(file);
        var place = chance.Next(0, bytes.Length);
        switch (chance.Next(0, 4))
        {
            case 0:
                Files.DeleteFile(file);
                break;
            case 1:
                Files.WriteBytes(file, bytes.AsSpan(0, place));
                break;
            case 2:
                bytes[place] ^= (byte)chance.Next(1, 256);
                Files.WriteBytes(file, bytes);
                break;
            default:
                for (var i = place; i < Math.Min(place + 512, bytes.Length); i++) bytes[i] = (byte)chance.Next(0, 256);
                Files.WriteBytes(file, bytes);
                break;
        }
        NewCareer.Load();
        var isBack = DataManager.LastLoad == DataManager.LoadResult.EarlierSave && DateManager.gameDate == before;
        if (isBack || (file.EndsWith("Seal.txt") && DataManager.LastLoad == DataManager.LoadResult.Career)) return true;
        Console.WriteLine($"  {Path.GetFileName(file)}: {DataManager.LastLoad} of {DateManager.gameDate:d MMMM}, not of {before:d MMMM}");
        return false;
    }

    /// <summary>Nothing proves either save whole, but the last one still is.</summary>
    private static bool DamageSeals(string folder)
    {
        for (var i = 0; i < 2; i++)
        {
            NewCareer.PlayDay();
            DataManager.SaveGame();
            var seal = DataManager.GlobalFilePath + "Seal.txt";
            var bytes = Files.ReadBytes(seal);
            bytes[chance.Next(0, bytes.Length)] ^= (byte)chance.Next(1, 256);
            Files.WriteBytes(seal, bytes);
        }
        var last = DateManager.gameDate;
        NewCareer.Load();
        return DataManager.LastLoad == DataManager.LoadResult.UnsealedSave && DateManager.gameDate == last;
    }

    /// <summary>So little is left on the disk that the save breaks off somewhere.</summary>
    private static bool FillDisk(string folder)
    {
        var good = DateManager.gameDate;
        NewCareer.PlayDay();
        var filler = folder + "/filler";
        var left = new DriveInfo(folder).AvailableFreeSpace;
        File.WriteAllBytes(filler, new byte[Math.Max(0, left - chance.Next(0, 6_000_000))]);
        var isSaved = DataManager.TrySave(out _);
        File.Delete(filler);
        if (isSaved) good = DateManager.gameDate;
        NewCareer.Load();
        return DataManager.LastLoad == DataManager.LoadResult.Career && DateManager.gameDate == good;
    }
}
