namespace Pitchvane.Tests;

/// <summary>A data folder of the test's own, so that nobody's careers and settings are touched.</summary>
public sealed class OwnFolder : IDisposable
{
    private readonly string before = Files.DataFolder;
    private readonly string folder = Directory.CreateTempSubdirectory("pitchvane").FullName;

    public OwnFolder()
    {
        Files.UseFolder(folder);
        Settings.Reload();
    }

    public void Dispose()
    {
        Files.UseFolder(before);
        Settings.Reload();
        Directory.Delete(folder, recursive: true);
    }
}
