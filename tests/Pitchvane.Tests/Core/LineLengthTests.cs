namespace Pitchvane.Tests.Core;

/// <summary>A line of code is read at one glance, and broken where a reader pauses.</summary>
public sealed class LineLengthTests
{
    /// <summary>As <c>.editorconfig</c> tells the editors.</summary>
    private const int longest = 140;

    [Fact]
    public void A_line_of_code_is_read_at_one_glance()
    {
        var house = Path.GetDirectoryName(Assets.Root)!;
        var files = new[] { "src", "tests", "tools", "bench" }
            .SelectMany(x => Directory.EnumerateFiles(Path.Combine(house, x), "*.cs", SearchOption.AllDirectories))
            .Select(x => Path.GetRelativePath(house, x).Replace('\\', '/'))
            .Where(x => !x.Contains("/obj/")).ToList();
        Assert.NotEmpty(files);
        var found = files.SelectMany(x => File.ReadLines(Path.Combine(house, x)).Index()
            .Where(line => line.Item.Length > longest).Select(line => $"{x}:{line.Index + 1} has {line.Item.Length} characters"));
        Assert.True(!found.Any(), $"A line has {longest} characters at most:\n{string.Join('\n', found)}");
    }
}
