using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Pitchvane.Tests.TheWorld;

/// <summary>One world at a time lives in static fields, so whoever is done with it must leave them as they were.</summary>
public sealed class StaticStateTests
{
    /// <summary>What is read once and kept, what every use sets anew, and counters that only tell old from new.</summary>
    private static readonly string[] allowed =
        ["SponsorshipManager.list", "FixtureGenerator.dayOne", "FixtureGenerator.weekOne", "FixtureManager.Version"];

    [Fact]
    public void A_world_leaves_nothing_behind()
    {
        // The continental cups keep the names that they had in the language of the last season.
        using (new TestWorld()) FixtureManager.GenerateFixtures(firstSeason: true);
        var before = Describe();
        using (new TestWorld())
        {
            DataManager.CurrentUser = new PVXUser();
            GameController.Create()._myClub = DataManager.Clubs[0];
            FixtureManager.GenerateFixtures(firstSeason: true);
            for (var day = 0; day < 7; day++)
            {
                DateManager.AdvanceDate();
                TransferMarket.TransferWindowUpdate();
                StaffTransferMarket.ProcessSearches();
                foreach (var club in DataManager.Clubs) club.DailyUpdate(DateManager.gameDate.DayOfWeek);
            }
        }
        var after = Describe();
        var changed = after.Where(x => before[x.Key] != x.Value).Select(x => x.Key).Except(allowed).ToList();
        Assert.True(changed.Count == 0, string.Join("\n", changed.Select(x => $"{x}: {before[x]} became {after[x]}")));
    }

    private static Dictionary<string, string> Describe()
    {
        const BindingFlags statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var fields = new Dictionary<string, string>();
        foreach (var type in typeof(DataManager).Assembly.GetTypes())
        {
            if (type.ContainsGenericParameters || type.IsDefined(typeof(CompilerGeneratedAttribute))) continue;
            RuntimeHelpers.RunClassConstructor(type.TypeHandle);
            foreach (var field in type.GetFields(statics))
                if (!field.IsLiteral) fields[$"{type.Name}.{Name(field)}"] = Describe(field.GetValue(null), 2);
        }
        return fields;
    }

    /// <summary>A property's own field is called <c>&lt;Version&gt;k__BackingField</c>.</summary>
    private static string Name(FieldInfo field) => field.Name[0] == '<' ? field.Name[1..field.Name.IndexOf('>')] : field.Name;

    /// <summary>Values by what they are, lists by their length, objects by their fields.</summary>
    private static string Describe(object? value, int depth) => value switch
    {
        null => "nothing",
        Delegate handlers => $"{handlers.GetInvocationList().Length} handlers",
        ICollection items => $"{items.Count} items",
        IFormattable or string or bool => $"{value}",
        _ when depth == 0 => value.GetType().Name,
        _ => string.Join(", ", value.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Select(x => $"{x.Name} {Describe(x.GetValue(value), depth - 1)}")),
    };
}
