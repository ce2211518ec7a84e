using System.Diagnostics;

namespace Pitchvane.Lab;

/// <summary>A command in a process of its own, which can be talked to.</summary>
internal static class AnotherLab
{
    public static ProcessStartInfo Prepare(params string[] command) => new("dotnet", [typeof(AnotherLab).Assembly.Location, .. command])
    {
        RedirectStandardInput = true,
        RedirectStandardOutput = true,
    };

    public static Process Start(params string[] command) => Process.Start(Prepare(command))!;
}
