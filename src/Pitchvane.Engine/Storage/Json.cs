using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Pitchvane.Engine;

/// <summary>
/// The JSON of the game's side files: type names are written for the eye, but a file never chooses a type.
/// Default and null values are left out and come back as such.
/// </summary>
public static class Json
{
    private static readonly JsonSerializerSettings writing = new()
    {
        TypeNameHandling = TypeNameHandling.All,
        SerializationBinder = new ShortNames(),
        ReferenceLoopHandling = ReferenceLoopHandling.Ignore,
        DefaultValueHandling = DefaultValueHandling.Ignore,
        NullValueHandling = NullValueHandling.Ignore,
    };

    private static readonly JsonSerializerSettings reading = new()
    {
        TypeNameHandling = TypeNameHandling.None,
        DefaultValueHandling = DefaultValueHandling.Populate,
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        MaxDepth = 32,
    };

    public static string Write(object value) => JsonConvert.SerializeObject(value, writing);

    /// <summary>Throws a <see cref="JsonException"/> when the text is no such object.</summary>
    public static T? Read<T>(string text) => JsonConvert.DeserializeObject<T>(text, reading);

    /// <summary>Puts what a text says into an object that stands already, also into lists that it keeps for good.</summary>
    public static void ReadInto(string text, object target) =>
        JsonConvert.PopulateObject(text, target, new JsonSerializerSettings { TypeNameHandling = TypeNameHandling.None, MaxDepth = 32 });

    private sealed class ShortNames : ISerializationBinder
    {
        public void BindToName(Type type, out string? assembly, out string? name)
        {
            assembly = null;
            name = type.Name;
        }

        public Type BindToType(string? assembly, string name) => throw new JsonSerializationException("A file does not choose types");
    }
}
