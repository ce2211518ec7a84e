using System.Reflection;
using Mono.Cecil;
using Mono.Cecil.Cil;
using Mono.Cecil.Rocks;

namespace Pitchvane.Lab;

/// <summary>One place where the game asks for a text, or for an icon by its name.</summary>
/// <param name="Key">Null when it is made at run time, where nobody can say which texts there must be.</param>
/// <param name="Arguments">How many the text is filled with, if that stands beside it.</param>
public sealed record TextUse(string? Key, int? Arguments, string Where);

/// <summary>
/// Reads the compiled game. Whatever is said is a <see cref="Phrase"/>, and one is made in two ways only: from a constant,
/// or by a <see cref="PhraseFamily"/> that lists its keys.
/// </summary>
public static class TextUses
{
    private const BindingFlags StaticFields =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.DeclaredOnly;

    private static readonly Assembly[] game = [typeof(Texts).Assembly, typeof(DataManager).Assembly];

    public static List<TextUse> Find() => [.. game.SelectMany(x => FindConstants(x.Location, nameof(Phrase)).Concat(FindFamilies(x)))];

    /// <summary>Icons are asked for by constants only.</summary>
    public static List<TextUse> FindIcons() => [.. game.SelectMany(x => FindConstants(x.Location, nameof(IconName)))];

    private static IEnumerable<TextUse> FindFamilies(Assembly assembly) =>
        from type in assembly.GetTypes()
        where !type.ContainsGenericParameters
        from field in type.GetFields(StaticFields)
        from family in FamiliesIn(field)
        from key in family.Keys
        select new TextUse(key, null, $"{type.Name}.{field.Name}");

    /// <summary>One, or a list of them.</summary>
    private static IEnumerable<PhraseFamily> FamiliesIn(FieldInfo field) =>
        field.FieldType.IsSubclassOf(typeof(PhraseFamily)) ? [(PhraseFamily)field.GetValue(null)!]
            : field.FieldType == typeof(List<PhraseFamily>) ? (List<PhraseFamily>)field.GetValue(null)! : [];

    private static IEnumerable<TextUse> FindConstants(string assembly, string type)
    {
        using var module = ModuleDefinition.ReadModule(assembly);
        foreach (var method in module.GetTypes().SelectMany(x => x.Methods))
        {
            if (!method.HasBody || method.DeclaringType.Name.StartsWith(nameof(PhraseFamily))) continue;
            var makings = method.Body.Instructions.Where(x => IsMaking(x, type)).ToList();
            if (makings.Count == 0) continue;
            method.Body.SimplifyMacros();
            var flow = new CodeFlow(method.Body);
            foreach (var making in makings)
                foreach (var key in flow.TextsBefore(making))
                    if (key != "") yield return new(key, CountArguments(making.Next), NameOf(method.DeclaringType));
        }
    }

    /// <summary>The compiler puts lambdas and iterators into types of its own.</summary>
    private static string NameOf(TypeDefinition type) => type.Name.StartsWith('<') ? NameOf(type.DeclaringType) : type.Name;

    private static bool IsMaking(Instruction code, string type) =>
        code.Operand is MethodReference { Name: "op_Implicit" } making && making.DeclaringType.Name == type;

    /// <summary>A list of arguments is made right after the text that it fills.</summary>
    private static int? CountArguments(Instruction code)
    {
        var isAsked = code.Operand is MethodReference { Name: nameof(Texts.Get), DeclaringType.Name: nameof(Texts) };
        if (isAsked) code = code.Next;
        return code is { OpCode.Code: Code.Ldc_I4, Next.OpCode.Code: Code.Newarr } ? (int)code.Operand : isAsked ? 0 : null;
    }
}
