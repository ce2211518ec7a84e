using Mono.Cecil;
using Mono.Cecil.Cil;
using Mono.Cecil.Rocks;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Lab;

/// <summary>Who begins a conversation, and what stands on its two buttons.</summary>
/// <param name="Speaker">The type of whoever speaks.</param>
/// <param name="Agent">His number, where it is always the same.</param>
public sealed record TalkUse(string Speaker, int? Agent, Phrase Back, Phrase Advance);

/// <summary>
/// Reads the compiled game for the places where conversations begin. There, one argument after the other is made: a speaker, the
/// kind, and the two captions. Kinds that are chosen at run time are not found.
/// </summary>
public static class TalkUses
{
    public static Dictionary<Kind, TalkUse> Find()
    {
        var found = new Dictionary<Kind, TalkUse>();
        using var module = ModuleDefinition.ReadModule(typeof(DataManager).Assembly.Location);
        foreach (var method in module.GetTypes().SelectMany(x => x.Methods).Where(x => x.HasBody && x.Body.Instructions.Any(IsSpeaker)))
        {
            method.Body.SimplifyMacros();
            foreach (var speaker in method.Body.Instructions.Where(IsSpeaker))
                if (Read(speaker) is var (kind, use)) found.TryAdd(kind, use);
        }
        return found;
    }

    private static (Kind Kind, TalkUse Use)? Read(Instruction speaker)
    {
        if (speaker.Next is not { OpCode.Code: Code.Ldc_I4, Operand: int kind }) return null;
        List<Phrase> captions = [];
        var code = speaker.Next;
        for (; captions.Count < 2 && code?.OpCode.FlowControl is FlowControl.Next or FlowControl.Call; code = code.Next)
            if (Makes(code, nameof(Phrase))) captions.Add(code.Previous.Operand as string);
        if (captions is not [var back, var advance]) return null;
        var type = ((MethodReference)speaker.Operand).Parameters[0].ParameterType.Name;
        return ((Kind)kind, new(type, speaker.Previous.Operand as int?, back, advance));
    }

    private static bool IsSpeaker(Instruction code) => Makes(code, nameof(Voice));

    private static bool Makes(Instruction code, string type) =>
        code.Operand is MethodReference { Name: "op_Implicit" } method && method.DeclaringType.Name == type;
}
