using Mono.Cecil.Cil;

namespace Pitchvane.Lab;

/// <summary>Walks back through a method, on every way that leads to a place.</summary>
public sealed class CodeFlow(MethodBody body)
{
    private readonly ILookup<Instruction, Instruction> before = body.Instructions.SelectMany(Steps).ToLookup(x => x.To, x => x.From);

    /// <summary>The constants that can have been left for an instruction to use; null for what is no constant, "" for nothing.</summary>
    public IEnumerable<string?> TextsBefore(Instruction place) => before[place].SelectMany(x => x.OpCode.Code switch
    {
        Code.Ldstr => [(string)x.Operand],
        Code.Ldnull => [""],
        Code.Br or Code.Nop => TextsBefore(x),
        Code.Ldloc => StoresBefore(x).SelectMany(TextsBefore),
        _ => new string?[] { null },
    });

    /// <summary>Where a local variable can have got the value that it is read with.</summary>
    private HashSet<Instruction> StoresBefore(Instruction reading)
    {
        HashSet<Instruction> stores = [], seen = [];
        var open = new Stack<Instruction>(before[reading]);
        while (open.TryPop(out var step))
        {
            if (!seen.Add(step)) continue;
            if (step.OpCode.Code == Code.Stloc && step.Operand == reading.Operand) stores.Add(step);
            else foreach (var earlier in before[step]) open.Push(earlier);
        }
        return stores;
    }

    private static IEnumerable<(Instruction From, Instruction To)> Steps(Instruction code)
    {
        if (code.OpCode.FlowControl is not (FlowControl.Branch or FlowControl.Return or FlowControl.Throw)) yield return (code, code.Next);
        IEnumerable<Instruction> targets = code.Operand switch { Instruction one => [one], Instruction[] many => many, _ => [] };
        foreach (var target in targets) yield return (code, target);
    }
}
