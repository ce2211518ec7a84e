namespace Pitchvane.Lab;

/// <summary>A data folder for the time of a command, so that nobody's careers are touched.</summary>
public sealed class OwnData : IDisposable
{
    private readonly string? temporary;

    /// <summary>A folder that was named stays; another one goes with the command.</summary>
    public OwnData(string? folder = null)
    {
        if (string.IsNullOrEmpty(folder)) Files.UseFolder(temporary = Directory.CreateTempSubdirectory("pitchvane-").FullName);
        else if (GameFolder.Open(folder)) GameFolder.MoveIn(folder);
        else throw new IOException($"Another copy of the game is at work in {folder}");
        Settings.Reload();
    }

    public void Dispose()
    {
        if (temporary != null) Directory.Delete(temporary, recursive: true);
    }
}
