using System.Reflection;
using System.Reflection.Emit;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;

namespace Pitchvane.Lab;

/// <summary>One place where the game asks for a text by a key that stands in the code.</summary>
public sealed record TextUse(string Key, int Arguments, string Where);

/// <summary>
/// Reads the compiled game: a key is a text constant right before a call of <see cref="Texts.Get"/>, or one that begins
/// like the labels of our screens. The size of the list made right after it is the number of arguments it is filled with.
/// </summary>
public static class TextUses
{
    private const string LabelMark = "UI_";

    private static readonly Dictionary<int, OpCode> codes = typeof(OpCodes).GetFields(BindingFlags.Public | BindingFlags.Static)
        .Select(x => (OpCode)x.GetValue(null)!).ToDictionary(x => x.Value & 0xFFFF);

    public static List<TextUse> Find(string assembly)
    {
        using var file = new PEReader(File.OpenRead(assembly));
        var metadata = file.GetMetadataReader();
        var uses = new List<TextUse>();
        foreach (var handle in metadata.MethodDefinitions)
        {
            var method = metadata.GetMethodDefinition(handle);
            if (method.RelativeVirtualAddress == 0) continue;
            var type = metadata.GetTypeDefinition(method.GetDeclaringType());
            var where = $"{metadata.GetString(type.Name)}.{metadata.GetString(method.Name)}";
            Read(file.GetMethodBody(method.RelativeVirtualAddress).GetILReader(), metadata, where, uses);
        }
        return uses;
    }

    private static void Read(BlobReader code, MetadataReader metadata, string where, List<TextUse> uses)
    {
        string? constant = null;
        string? asked = null;
        var number = 0;
        while (code.RemainingBytes > 0)
        {
            int value = code.ReadByte();
            if (value == 0xFE) value = 0xFE00 | code.ReadByte();
            var op = codes[value];
            var operand = ReadOperand(ref code, op);
            if (asked is not null && op != OpCodes.Newarr && !IsSmallNumber(op))
            {
                uses.Add(new(asked, 0, where));
                asked = null;
            }
            if (IsSmallNumber(op)) number = op == OpCodes.Ldc_I4_S ? operand : op.Value - OpCodes.Ldc_I4_0.Value;
            if (asked is not null && op == OpCodes.Newarr)
            {
                uses.Add(new(asked, number, where));
                asked = null;
            }
            if (op == OpCodes.Call && constant is not null && IsAsking(metadata, operand)) asked = constant;
            constant = op == OpCodes.Ldstr ? metadata.GetUserString(MetadataTokens.UserStringHandle(operand & 0xFFFFFF)) : null;
            if (constant?.StartsWith(LabelMark) == true) uses.Add(new(constant, 9, where));
        }
    }

    private static bool IsSmallNumber(OpCode op) =>
        op == OpCodes.Ldc_I4_S || (op.Value >= OpCodes.Ldc_I4_0.Value && op.Value <= OpCodes.Ldc_I4_8.Value);

    private static bool IsAsking(MetadataReader metadata, int token)
    {
        if (MetadataTokens.EntityHandle(token) is not { Kind: HandleKind.MemberReference } handle) return false;
        var member = metadata.GetMemberReference((MemberReferenceHandle)handle);
        return metadata.GetString(member.Name) == nameof(Texts.Get) && member.Parent.Kind == HandleKind.TypeReference
            && metadata.GetString(metadata.GetTypeReference((TypeReferenceHandle)member.Parent).Name) == nameof(Texts);
    }

    private static int ReadOperand(ref BlobReader code, OpCode op)
    {
        switch (op.OperandType)
        {
            case OperandType.InlineNone:
                return 0;
            case OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar:
                return code.ReadSByte();
            case OperandType.InlineVar:
                return code.ReadInt16();
            case OperandType.InlineI8 or OperandType.InlineR:
                code.ReadInt64();
                return 0;
            case OperandType.InlineSwitch:
                for (var left = code.ReadInt32(); left > 0; left--) code.ReadInt32();
                return 0;
            default:
                return code.ReadInt32();
        }
    }
}
