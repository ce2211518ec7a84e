using System.Collections;
using System.Reflection;

namespace Pitchvane.Tests;

/// <summary>Objects by all their fields, private ones too: whoever adds one and forgets where it matters hears of it.</summary>
public sealed class EveryField(int seed, params string[] except)
{
    private readonly RandomSource chance = new(seed);

    /// <summary>An object without a single empty field.</summary>
    public object Fill(Type type)
    {
        var number = chance.Next(1, 5);
        if (type == typeof(string)) return $"Text {number}";
        if (type == typeof(DateTime)) return new DateTime(2024, number, 5);
        if (type == typeof(bool)) return true;
        if (type.IsEnum) return Enum.GetValues(type).Cast<object>().Take(number).Last();
        if (type.IsPrimitive) return Convert.ChangeType(number, type);
        if (type.GetConstructor([]) is null && type.GetConstructors() is [var constructor, ..])
            return constructor.Invoke([.. constructor.GetParameters().Select(x => Fill(x.ParameterType))]);
        var filled = Activator.CreateInstance(type)!;
        if (filled is IList list) list.Add(Fill(type.GetGenericArguments()[0]));
        else if (filled is IDictionary map) map.Add("E_1C", number);
        else foreach (var field in Of(type)) FillField(field, filled);
        return filled;
    }

    public string Describe(object? value) => value switch
    {
        null => "nothing",
        IFormattable or string or bool => $"{value}",
        IEnumerable items => $"[{string.Join(", ", items.Cast<object?>().Select(Describe))}]",
        _ => string.Join("\n", Of(value.GetType()).Select(x => $"{x.Name} {Describe(x.GetValue(value))}")),
    };

    private IEnumerable<FieldInfo> Of(Type type) => type
        .GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).Where(x => !except.Contains(x.Name));

    private void FillField(FieldInfo field, object owner)
    {
        if (!field.FieldType.IsArray)
        {
            field.SetValue(owner, Fill(Nullable.GetUnderlyingType(field.FieldType) ?? field.FieldType));
            return;
        }
        var item = field.FieldType.GetElementType()!;
        var array = (Array?)field.GetValue(owner) ?? Array.CreateInstance(item, 2);
        for (var i = 0; i < array.Length; i++) array.SetValue(Fill(item), i);
        field.SetValue(owner, array);
    }
}
