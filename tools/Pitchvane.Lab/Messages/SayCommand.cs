namespace Pitchvane.Lab;

/// <summary>
/// Prints one message with its answers as each role reads it: <c>lab say BoardTargetNotHappy --role chairman --agent</c>. With --shot
/// it is drawn to a file, in any way that <c>lab shot</c> knows.
/// </summary>
public static class SayCommand
{
    public static int Run(Arguments arguments)
    {
        if (arguments.Word(0) is not { } kind || !Messages.Kinds.Contains(kind))
            return Fail("lab say KIND [--role manager] [--agent] [--shot FILE.png]; lab says knows the kinds");
        if (!Messages.TryReadRoles(arguments, out var roles)) return Fail("The roles are director, chairman, manager and coach");
        foreach (var role in roles)
        {
            Messages.Open(role, arguments.Has("agent"));
            foreach (var said in Messages.Of(kind))
                Console.WriteLine($"{role}: {(said.Text.Length == 0 ? "nothing" : $"{said.From}\n{said.Text}\n{said.AnswersInWords}")}\n");
        }
        return arguments.Get("shot") is { } file ? Draw(kind, roles[0], file, arguments) : 0;
    }

    private static int Draw(string kind, PVXUser.UserRole role, string file, Arguments arguments)
    {
        Exhibits.Define("said", () =>
        {
            Messages.Open(role, arguments.Has("agent"));
            HubScene.Open();
            Messages.Of(kind).First(x => x.Show is not null).Show!();
        });
        return ShotCommand.Run(new(["said", file, "--size", arguments.Get("size") ?? "1440x900", "--press", "key:Space"]));
    }

    private static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 2;
    }
}
