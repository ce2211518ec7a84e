using System.Diagnostics;

namespace Pitchvane.Lab;

/// <summary>A command in a process of its own, which can be talked to. There is one world a process.</summary>
public static class AnotherLab
{
    public static Process Start(params IEnumerable<string> command) => Process.Start(Prepare(command))!;

    /// <summary>What a command printed, and its exit code. What it complains about is seen at once.</summary>
    public static (List<string> Lines, int ExitCode) Run(params IEnumerable<string> command)
    {
        var start = Prepare(command);
        start.Environment["DOTNET_gcConcurrent"] = "0"; // as many processes as cores need no helpers of their own
        using var process = Process.Start(start)!;
        List<string> lines = [];
        while (process.StandardOutput.ReadLine() is { } line) lines.Add(line);
        process.WaitForExit();
        return (lines, process.ExitCode);
    }

    /// <summary>A command that knows "--part", shared among all cores: what the parts printed, and whether all went well.</summary>
    public static (List<string> Lines, bool IsWell) Share(params IReadOnlyCollection<string> command)
    {
        var parts = Environment.ProcessorCount;
        var done = Enumerable.Range(1, parts).AsParallel().AsOrdered().WithDegreeOfParallelism(parts)
            .Select(part => Run([.. command, "--part", $"{part}/{parts}"])).ToList();
        return ([.. done.SelectMany(x => x.Lines)], done.All(x => x.ExitCode == 0));
    }

    private static ProcessStartInfo Prepare(IEnumerable<string> command) =>
        new("dotnet", [typeof(AnotherLab).Assembly.Location, .. command])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        };
}
