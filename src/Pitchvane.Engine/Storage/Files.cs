using System.Text;

namespace Pitchvane.Engine;

/// <summary>The game's own folders. A file is written beside the old one and moved into place.</summary>
public static partial class Files
{
    /// <summary>In milliseconds: how long somebody is waited for, and how long reading waits for nobody once that was in vain.</summary>
    private const long Patience = 3000, Impatience = 10_000;

    private static readonly UTF8Encoding utf8 = new(encoderShouldEmitUTF8Identifier: false);

    /// <summary>What a full disk is called, or a full share of one.</summary>
    private static readonly int[] fullDisk = OperatingSystem.IsWindows() ? [unchecked((int)0x80070070), unchecked((int)0x80070027)]
        : OperatingSystem.IsMacOS() ? [28, 69] : [28, 122];

    /// <summary>What a disk says on which nothing can be written at all.</summary>
    private static readonly int lockedDisk = OperatingSystem.IsWindows() ? unchecked((int)0x80070013) : 30;

    /// <summary>What Windows says of files that somebody else has open, and of the folder around them, also once it is deleted.</summary>
    private static readonly int[] openElsewhere = OperatingSystem.IsWindows()
        ? [unchecked((int)0x80070005), unchecked((int)0x80070020), unchecked((int)0x80070091), unchecked((int)0x800700B7)] : [];

    private static long impatientUntil;

    /// <summary>Saves, settings and log; no trailing slash.</summary>
    public static string DataFolder { get; private set; } = Standard(Environment.SpecialFolder.LocalApplicationData);

    /// <summary>The same as the player's system writes it.</summary>
    public static string ShownFolder => Path.GetFullPath(DataFolder);

    /// <summary>Where the player finds the pictures that he takes: among his own, unless he keeps the game's data elsewhere.</summary>
    public static string PictureFolder { get; private set; } = Standard(Environment.SpecialFolder.MyPictures);

    /// <summary>Puts the game's data elsewhere: for tests, and for players who want it on a stick.</summary>
    public static void UseFolder(string folder)
    {
        GiveUpClaim();
        DataFolder = Path.GetFullPath(folder).Replace(Path.DirectorySeparatorChar, '/').TrimEnd('/');
        PictureFolder = DataFolder + "/pictures";
        Try(() => Directory.CreateDirectory(DataFolder));
    }

    /// <summary>What the disk has against keeping anything in the data folder; null when nothing. Other copies may ask meanwhile.</summary>
    public static string? FindTrouble() => Try(() =>
    {
        var trial = $"{DataFolder}/trial-{Environment.ProcessId}";
        Directory.CreateDirectory(DataFolder);
        File.WriteAllText(trial, "");
        DeleteFile(trial);
    });

    public static bool Exists(string path) => File.Exists(path);

    public static bool FolderExists(string path) => Directory.Exists(path);

    public static byte[] ReadBytes(string path) => Insist(() => File.ReadAllBytes(path), isReading: true);

    /// <summary>For those who need a large file only piece by piece.</summary>
    public static Stream Open(string path) => Insist(() => File.OpenRead(path), isReading: true);

    public static string ReadText(string path) => Insist(() => File.ReadAllText(path, utf8), isReading: true);

    /// <summary>Does something to files. Null when it is done, otherwise what the disk had against it, in the player's words.</summary>
    public static string? Try(Action work)
    {
        try
        {
            work();
            return null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return Explain(e);
        }
    }

    /// <summary>In the player's words. Those of the machine go into the log.</summary>
    public static string Explain(Exception trouble)
    {
        Log.Warning(trouble.Message);
        return trouble switch
        {
            OtherCopyException => Texts.Get("UI_OtherCopy", ShownFolder),
            UnauthorizedAccessException => Texts.Get("UI_DiskLocked", ShownFolder),
            IOException { HResult: var code } when code == lockedDisk => Texts.Get("UI_DiskLocked", ShownFolder),
            IOException { HResult: var code } when fullDisk.Contains(code) => Texts.Get("UI_DiskFull"),
            IOException => Texts.Get("UI_DiskTrouble", ShownFolder),
            _ => Texts.Get("UI_CareerTrouble", ShownFolder),
        };
    }

    /// <summary>A secret is for the eyes of this user only.</summary>
    public static void WriteText(string path, string text, bool isSecret = false) => WriteBytes(path, utf8.GetBytes(text), isSecret);

    public static void WriteBytes(string path, ReadOnlySpan<byte> bytes, bool isSecret = false)
    {
        using var stream = Create(path, isSecret);
        RandomAccess.Write(stream.SafeFileHandle, bytes, 0); // the stream itself would copy them, and keep the room for that
        stream.Commit();
    }

    /// <summary>One piece behind the other.</summary>
    public static void WriteBytes(string path, IReadOnlyList<ReadOnlyMemory<byte>> pieces)
    {
        using var stream = Create(path);
        RandomAccess.Write(stream.SafeFileHandle, pieces, 0);
        stream.Commit();
    }

    /// <summary>A stream whose bytes replace the file only when it is committed.</summary>
    public static ReplacingStream Create(string path, bool isSecret = false)
    {
        KeepClaim();
        return new(path, isSecret);
    }

    public static DateTime LastWrite(string path) => File.GetLastWriteTime(path);

    public static string[] FilesIn(string folder) =>
        Directory.Exists(folder) ? [.. Directory.GetFiles(folder).Where(x => !IsNoteOfMac(Path.GetFileName(x)))] : [];

    /// <summary>On sticks and shares a Mac keeps notes beside each file, which it changes and clears away as it likes.</summary>
    public static bool IsNoteOfMac(string name) => name.StartsWith("._");

    public static void DeleteFile(string path) => Insist(() => File.Delete(path));

    public static void DeleteFolder(string folder) => Insist(() =>
    {
        if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
    });

    public static void ReplaceFile(string path, string finished) => Insist(() => File.Move(finished, path, overwrite: true));

    /// <summary>
    /// Puts a finished folder in the place of an old one. At no moment is the old one half gone; should something of it stay behind,
    /// the next time clears it away.
    /// </summary>
    public static void ReplaceFolder(string folder, string finished)
    {
        var old = PutAside(folder);
        Insist(() => Directory.Move(finished.TrimEnd('/'), folder.TrimEnd('/')));
        Try(() => DeleteFolder(old));
    }

    /// <summary>Makes room for something new.</summary>
    public static void ClearFolder(string folder)
    {
        if (Try(() => DeleteFolder(folder)) is not null) PutAside(folder);
    }

    /// <summary>Gives where it lies then. What another user has written there can be moved, but may stay for good.</summary>
    private static string PutAside(string folder)
    {
        folder = folder.TrimEnd('/');
        var old = folder + ".old";
        while (Try(() => DeleteFolder(old)) is not null) old += ".old";
        if (Directory.Exists(folder)) Insist(() => Directory.Move(folder, old));
        return old;
    }

    /// <summary>
    /// Windows moves and deletes nothing that somebody has open, and scanners, backups and clouds open whatever is new. They are
    /// waited for; but where one file can't be read others mostly can't either, and the game would stand still for each.
    /// </summary>
    private static T Insist<T>(Func<T> work, bool isReading = false)
    {
        for (var start = Environment.TickCount64; ;)
        {
            try
            {
                return work();
            }
            catch (Exception e) when (openElsewhere.Contains(e.HResult) && !(isReading && start < impatientUntil))
            {
                if (Environment.TickCount64 - start > Patience)
                {
                    impatientUntil = Environment.TickCount64 + Impatience;
                    throw;
                }
                Thread.Sleep(20);
            }
        }
    }

    private static void Insist(Action work) => Insist(() =>
    {
        work();
        return true;
    });

    private static string Standard(Environment.SpecialFolder folder)
    {
        var root = Environment.GetFolderPath(folder, Environment.SpecialFolderOption.DoNotVerify);
        if (root.Length == 0) root = Path.GetTempPath();
        return Path.Combine(root, "Pitchvane").Replace(Path.DirectorySeparatorChar, '/');
    }
}
