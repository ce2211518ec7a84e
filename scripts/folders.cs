// Makes what one hands to a friend: for each system a folder with the game and all that it needs, and the same packed for sending.
//
//     dotnet run scripts/folders.cs                for every system, on any of them
//     dotnet run scripts/folders.cs linux-x64      for one
using System.Diagnostics;
using System.Formats.Tar;
using System.IO.Compression;
using System.Xml.Linq;

(string Runtime, string Name)[] systems =
[
    ("win-x64", "Windows"), ("osx-arm64", "Mac"), ("osx-x64", "Mac with Intel"), ("linux-x64", "Linux"),
];
const UnixFileMode readable = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.GroupRead | UnixFileMode.OtherRead;
const UnixFileMode runnable = readable | UnixFileMode.UserExecute | UnixFileMode.GroupExecute | UnixFileMode.OtherExecute;

var house = Path.GetDirectoryName(Path.GetDirectoryName((string)AppContext.GetData("EntryPointFilePath")!)!)!;
var desktop = Path.Combine(house, "src", "Pitchvane.Desktop");
foreach (var (runtime, name) in systems)
{
    if (args.Length > 0 && !args.Contains(runtime)) continue;
    var isMac = runtime.StartsWith("osx");
    var folder = Path.Combine(house, "artifacts", "folders", $"Pitchvane for {name}");
    if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
    var program = isMac ? Path.Combine(folder, "Pitchvane.app", "Contents", "MacOS") : folder;
    using (var publish = Process.Start("dotnet", ["publish", desktop, "-r", runtime, "-o", program, "--nologo", "-v", "q"]))
    {
        publish.WaitForExit();
        if (publish.ExitCode != 0) return publish.ExitCode;
    }
    if (isMac && !Dress(Path.GetDirectoryName(program)!, Path.Combine(program, "Pitchvane"))) return 1;
    File.Copy(Path.Combine(desktop, "Start", $"{(isMac ? "Mac" : name)}.txt"), Path.Combine(folder, "Read me first.txt"));
    Console.WriteLine($"{folder}, packed as {Path.GetFileName(runtime.StartsWith("win") ? Zip(folder) : Tar(folder))}");
}
return 0;

// What a Mac takes for a program is a folder that says so, with nothing but the program itself in the place for programs. True once it is
// sealed.
bool Dress(string contents, string program)
{
    var resources = Directory.CreateDirectory(Path.Combine(contents, "Resources")).FullName;
    foreach (var other in Directory.GetFileSystemEntries(Path.GetDirectoryName(program)!).Where(x => x != program))
        Directory.Move(other, Path.Combine(resources, Path.GetFileName(other)));
    File.Copy(Path.Combine(desktop, "Icon", "Pitchvane.icns"), Path.Combine(resources, "Pitchvane.icns"));
    var version = XDocument.Load(Path.Combine(house, "Directory.Build.props")).Descendants("Version").First().Value;
    var description = File.ReadAllText(Path.Combine(desktop, "Start", "Info.plist"));
    File.WriteAllText(Path.Combine(contents, "Info.plist"), description.Replace("VERSION", version));
    if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(program, runnable);
    using var seal = Process.Start("dotnet", ["run", Path.Combine(house, "scripts", "seal.cs"), Path.GetDirectoryName(contents)!]);
    seal.WaitForExit();
    return seal.ExitCode == 0;
}

static string Zip(string folder)
{
    File.Delete(folder + ".zip");
    ZipFile.CreateFromDirectory(folder, folder + ".zip", CompressionLevel.Optimal, includeBaseDirectory: true);
    return folder + ".zip";
}

// Keeps what makes a file a program, also where the machine that packs knows nothing of that.
static string Tar(string folder)
{
    using var packed = new GZipStream(File.Create(folder + ".tar.gz"), CompressionLevel.Optimal);
    using var tar = new TarWriter(packed);
    foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
    {
        using var content = File.OpenRead(file);
        var path = Path.GetRelativePath(Path.GetDirectoryName(folder)!, file).Replace('\\', '/');
        tar.WriteEntry(new PaxTarEntry(TarEntryType.RegularFile, path)
        {
            DataStream = content,
            Mode = Path.GetFileName(file) == "Pitchvane" ? runnable : readable,
            ModificationTime = File.GetLastWriteTimeUtc(file),
        });
    }
    return folder + ".tar.gz";
}
