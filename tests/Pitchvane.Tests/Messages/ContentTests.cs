using System.Text.RegularExpressions;
using Mono.Cecil;

namespace Pitchvane.Tests.Messages;

/// <summary>Saves keep messages as numbers. What one means is known to the record that has written it.</summary>
public sealed partial class ContentTests
{
    [Theory]
    [InlineData(typeof(Mail), "_value", typeof(IMailContent), typeof(SponsorTerms))]
    [InlineData(typeof(TickerTapeEntry), "param", typeof(ITalkContent), typeof(ContractReview))]
    [InlineData(typeof(NewspaperData), "PendingNewsIntPaperParam", typeof(PageTopic), typeof(PageTopic))]
    public void Nobody_but_their_content_touches_the_numbers_of_messages(Type message, string number, Type content, Type example)
    {
        using var game = ModuleDefinition.ReadModule(message.Assembly.Location);
        var touching = game.GetTypes().SelectMany(x => x.Methods)
            .Where(x => x.HasBody && x.Body.Instructions.Any(step => IsNumber(step.Operand))).ToList();
        Assert.Contains(touching, x => x.DeclaringType.Name == example.Name);
        Assert.Empty(touching.Where(x => !IsOfContent(FindOutermost(x.DeclaringType), x)).Select(x => x.FullName));

        bool IsNumber(object? operand) =>
            operand is FieldReference field && field.DeclaringType.Name == message.Name
            && field.Name.StartsWith(number, StringComparison.Ordinal);

        bool IsOfContent(TypeDefinition type, MethodDefinition method) =>
            (type.Name == message.Name || type.Name == content.Name || type.Interfaces.Any(x => x.InterfaceType.Name == content.Name))
            && ReaderOrWriter().IsMatch(method.Name);
    }

    private static TypeDefinition FindOutermost(TypeDefinition type) => type.DeclaringType is { } outer ? FindOutermost(outer) : type;

    /// <summary>With what stands inside of them. A conversation itself knows only whom it is about.</summary>
    [GeneratedRegex(@"^(.*\.)?(Of|WriteTo|PassFields|ctor|get_About\w+)$|^<(Of|WriteTo)>")]
    private static partial Regex ReaderOrWriter();
}
