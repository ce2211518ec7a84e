using Mono.Cecil;

namespace Pitchvane.Tests.UserInterface;

/// <summary>
/// Rules run without a screen: what stands outside the folders called Ui uses nothing that stands in them, and never asks for a
/// scene. A class may have parts on both sides; then its members are told apart.
/// </summary>
public sealed class RulesTests : IDisposable
{
    private readonly DefaultAssemblyResolver resolver = new();
    private readonly ModuleDefinition engine, game;

    /// <summary>Where a method is written, and all places where a type is.</summary>
    private readonly ILookup<string, string> files;

    public RulesTests()
    {
        resolver.AddSearchDirectory(AppContext.BaseDirectory);
        resolver.AddSearchDirectory(Path.GetDirectoryName(typeof(object).Assembly.Location));
        (engine, game) = (Read(typeof(Element)), Read(typeof(DataManager)));
        var written = engine.GetTypes().Concat(game.GetTypes()).SelectMany(x => x.Methods).Where(x => FileOf(x).Length > 0);
        files = written.SelectMany(x => new[] { x.FullName, x.DeclaringType.FullName }, (x, name) => (name, file: FileOf(x)))
            .ToLookup(x => x.name, x => x.file);
    }

    public void Dispose()
    {
        engine.Dispose();
        game.Dispose();
        resolver.Dispose();
    }

    [Fact]
    public void Rules_use_no_screens()
    {
        var found = FindScreensIn(file => !IsScreen(file)).ToList();
        Assert.True(found.Count == 0, $"Rules that use screens:\n{string.Join("\n", found)}");
    }

    [Fact]
    public void Whoever_uses_a_screen_is_found_with_file_and_line() =>
        Assert.Contains(FindScreensIn(file => file.EndsWith("/NoticeSheet.cs")),
            x => x.StartsWith("Pitchvane.Game/Ui/Framework/NoticeSheet.cs:1"));

    /// <summary>After a shoot-out they hold its kicks as well.</summary>
    [Fact]
    public void Only_who_plays_a_match_reads_the_scores_that_can_be_misread()
    {
        string[] misleading =
        [
            nameof(Fixture._homeScore), nameof(Fixture._awayScore), nameof(Fixture._homePenalties), nameof(Fixture._awayPenalties),
            nameof(MatchEngine._hGoals), nameof(MatchEngine._aGoals),
        ];
        var found = Find(IsMisleading, _ => true).ToLookup(x => x.Contains("/Fixture.") || x.Contains("/Match/Engine/"));
        Assert.NotEmpty(found[true]);
        Assert.True(!found[false].Any(), $"Ask for HomeGoals and HomeKicks instead:\n{string.Join("\n", found[false])}");

        bool IsMisleading(MemberReference x) =>
            x is FieldReference && misleading.Contains(x.Name) && x.DeclaringType.Name is nameof(Fixture) or nameof(MatchEngine);
    }

    private static bool IsScreen(string file) => file.Contains("/Ui/") || file.EndsWith("/Scenes.cs");

    private IEnumerable<string> FindScreensIn(Func<string, bool> isRule) => Find(IsOnScreen, isRule);

    /// <summary>Where such a member is used in such files, with the line.</summary>
    private IEnumerable<string> Find(Func<MemberReference, bool> isMeant, Func<string, bool> isLookedAt) =>
        from method in game.GetTypes().SelectMany(x => x.Methods)
        where FileOf(method) is { Length: > 0 } file && isLookedAt(file)
        from step in method.Body.Instructions
        where step.Operand is MemberReference member && isMeant(member)
        let line = method.DebugInformation.SequencePoints.Last(x => x.Offset <= step.Offset && !x.IsHidden).StartLine
        select $"{FileOf(method)}:{line} {step.Operand}";

    private bool IsOnScreen(MemberReference member)
    {
        var type = member as TypeReference ?? member.DeclaringType;
        IEnumerable<TypeReference> arguments =
        [
            .. (type as GenericInstanceType)?.GenericArguments ?? [],
            .. (member as GenericInstanceMethod)?.GenericArguments ?? [],
        ];
        if (arguments.Any(IsOnScreen)) return true;
        var places = member is MethodReference method && method.Resolve() is { } resolved ? files[resolved.FullName] : [];
        if (!places.Any()) places = files[type.GetElementType().FullName];
        return places.Any() && places.All(IsScreen);
    }

    /// <summary>From the folder of sources on; nothing for a method that nobody wrote.</summary>
    private static string FileOf(MethodDefinition method) =>
        method.DebugInformation.SequencePoints.FirstOrDefault()?.Document.Url.Replace('\\', '/').Split("/src/")[^1] ?? "";

    private ModuleDefinition Read(Type type) =>
        ModuleDefinition.ReadModule(type.Assembly.Location, new ReaderParameters { ReadSymbols = true, AssemblyResolver = resolver });
}
