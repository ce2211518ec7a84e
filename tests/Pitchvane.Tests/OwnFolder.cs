namespace Pitchvane.Tests;

/// <summary>A data folder of the test's own, so that nobody's careers and settings are touched; nor is the language.</summary>
public sealed class OwnFolder : IDisposable
{
    private readonly string before = Files.DataFolder, language = Texts.Code;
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
        Texts.Code = language;
        Directory.Delete(folder, recursive: true);
    }
}
