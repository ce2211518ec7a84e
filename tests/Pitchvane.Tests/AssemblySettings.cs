using System.Runtime.CompilerServices;

// One world at a time: the game's managers are static.
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]

namespace Pitchvane.Tests;

internal static class DataOfTests
{
    /// <summary>Whoever runs the tests keeps his own careers and settings.</summary>
    [ModuleInitializer]
    internal static void StayAwayFromHome()
    {
        var folder = Directory.CreateTempSubdirectory("pitchvane-tests-").FullName;
        Files.UseFolder(folder);
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
    }
}
