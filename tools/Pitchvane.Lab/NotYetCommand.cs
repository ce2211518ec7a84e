using System.Reflection;

namespace Pitchvane.Lab;

public static class NotYetCommand
{
    private const BindingFlags Everything =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    public static int Run(Arguments arguments)
    {
        var found = Find().ToList();
        if (arguments.Json) Arguments.Print(new { notyet = found });
        else foreach (var line in found) Console.WriteLine(line);
        return found.Count == 0 ? 0 : 1;
    }

    private static IEnumerable<string> Find() =>
        from assembly in new[] { typeof(NotYetAttribute).Assembly, Assembly.Load("Pitchvane.Game") }
        from type in assembly.GetTypes()
        from member in type.GetMembers(Everything).Prepend(type)
        let mark = member.GetCustomAttribute<NotYetAttribute>()
        where mark is not null
        orderby type.Name, member.Name
        select $"{(member == type ? type.Name : $"{type.Name}.{member.Name}")}: {mark.What}";
}
