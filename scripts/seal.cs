// Seals a program for macOS: unless all its files are vouched for, a Mac calls what was downloaded damaged and won't start it. The seal
// names nobody, so the first start still has to be allowed by hand.
//
//     dotnet run scripts/seal.cs Pitchvane.app
using System.Security.Cryptography;
using System.Xml.Linq;
using static System.Buffers.Binary.BinaryPrimitives;

var contents = Path.Combine(Path.GetFullPath(args[0]), "Contents");
var program = Directory.GetFiles(Path.Combine(contents, "MacOS")).Single(); // whatever lay beside it would need a signature of its own
var list = Path.Combine(contents, "_CodeSignature", "CodeResources");
Directory.CreateDirectory(Path.GetDirectoryName(list)!);
File.WriteAllText(list, $"""<?xml version="1.0" encoding="UTF-8"?>{'\n'}{List(contents)}""");
File.WriteAllBytes(program, Sign(File.ReadAllBytes(program), Hash(Path.Combine(contents, "Info.plist")), Hash(list)));

// What the program brings along, and where a Mac looks for more than that. It refuses a list without the older form of both.
static XDocument List(string contents)
{
    var files = Directory.GetFiles(Path.Combine(contents, "Resources"), "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
        .Select(x => (Name: Path.GetRelativePath(contents, x).Replace('\\', '/'), Bytes: File.ReadAllBytes(x))).ToList();
    return new(new XDocumentType("plist", "-//Apple//DTD PLIST 1.0//EN", "http://www.apple.com/DTDs/PropertyList-1.0.dtd", null),
        new XElement("plist", new XAttribute("version", "1.0"), Dictionary(
            ("files", Dictionary([.. files.Select(x => (x.Name, Data(SHA1.HashData(x.Bytes))))])),
            ("files2", Dictionary([.. files.Select(x => (x.Name, Dictionary(("hash2", Data(SHA256.HashData(x.Bytes))))))])),
            ("rules", Dictionary(("^version.plist$", new("true")), ("^Resources/", new("true")))),
            ("rules2", Dictionary(("^.*", new("true")), Rule("^[^/]+$", "nested", 10), Rule("^MacOS/", "nested", 10),
                Rule("^Resources/", "", 20), Rule(@"^Info\.plist$", "omit", 20), Rule(@"^(.*/)?\.DS_Store$", "omit", 2000))))));
}

static (string, XElement) Rule(string files, string kind, int weight) =>
    (files, kind == "" ? Dictionary(("weight", new("real", weight))) : Dictionary((kind, new("true")), ("weight", new("real", weight))));

static XElement Dictionary(params (string Key, XElement Value)[] entries) =>
    new("dict", entries.Select(x => new[] { new XElement("key", x.Key), x.Value }));

static XElement Data(byte[] hash) => new("data", Convert.ToBase64String(hash));

static byte[] Hash(string file) => SHA256.HashData(File.ReadAllBytes(file));

// The program comes signed, but only for itself: its signature gets room for the hashes of its description and of the list.
static byte[] Sign(byte[] program, byte[] description, byte[] list)
{
    const int hash = 32;
    var (command, lastSegment, signature) = (32, 0, 0);
    for (var left = ReadInt32LittleEndian(program.AsSpan(16)); left > 0; left--)
    {
        var kind = ReadInt32LittleEndian(program.AsSpan(command));
        if (kind == 0x19) lastSegment = command;
        if (kind == 0x1D) signature = command;
        command += ReadInt32LittleEndian(program.AsSpan(command + 4));
    }
    var parts = ReadInt32LittleEndian(program.AsSpan(signature + 8));
    var directory = parts + ReadInt32BigEndian(program.AsSpan(parts + 16));
    var page = 1 << program[directory + 39];
    var pages = directory + ReadInt32BigEndian(program.AsSpan(directory + 16));
    var had = ReadInt32BigEndian(program.AsSpan(directory + 24));
    var growth = hash * Math.Max(0, 3 - had);
    program = [.. program[..(pages - hash * had)], .. new byte[growth], .. program[(pages - hash * had)..]];
    pages += growth;

    // Whatever says how long the signature is, or where something stands behind the new room.
    foreach (var length in (int[])[signature + 12, lastSegment + 48])
        WriteInt32LittleEndian(program.AsSpan(length), ReadInt32LittleEndian(program.AsSpan(length)) + growth);
    var inMemory = (ReadInt32LittleEndian(program.AsSpan(lastSegment + 48)) + page - 1) / page * page;
    WriteInt32LittleEndian(program.AsSpan(lastSegment + 32), inMemory);
    var others = Enumerable.Range(1, ReadInt32BigEndian(program.AsSpan(parts + 8)) - 1).Select(x => parts + 16 + 8 * x);
    foreach (var place in (int[])[parts + 4, directory + 4, directory + 16, .. others])
        WriteInt32BigEndian(program.AsSpan(place), ReadInt32BigEndian(program.AsSpan(place)) + growth);
    WriteInt32BigEndian(program.AsSpan(directory + 24), had + growth / hash);

    description.CopyTo(program, pages - hash);
    list.CopyTo(program, pages - hash * 3);
    for (var i = 0; i * page < command; i++) SHA256.HashData(program.AsSpan(i * page, page), program.AsSpan(pages + i * hash));
    return program;
}
