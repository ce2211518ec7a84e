using System.Collections;
using System.Text;

namespace Pitchvane.Game;

/// <summary>
/// The files of a career as they are at one moment, though the user goes on while they are taken down part by part. The walk goes
/// round until every part was found as it was the time before: then all of them were so when the last change had been seen.
/// </summary>
internal sealed class Moment
{
    /// <summary>A world that never stands still is taken down in one go after so many rounds.</summary>
    private const int MostRounds = 12;

    private const int RecordsAtOnce = 400;

    private readonly List<Part> parts = [];
    private readonly RecordPass pass = new(1 << 16);

    private delegate ReadOnlySpan<byte> Content();

    /// <summary>Plain runs of records. A file without any could not be read.</summary>
    public void Add<T>(string file, IReadOnlyList<T> records) where T : IRecord
    {
        if (records.Count == 0) throw new InvalidDataException($"{file} would be empty");
        for (var first = 0; first < records.Count; first += RecordsAtOnce)
        {
            var (from, isLast) = (first, first + RecordsAtOnce >= records.Count); // who comes meanwhile stands behind the others
            parts.Add(new(file, () =>
            {
                pass.Clear();
                var end = isLast ? records.Count : Math.Min(from + RecordsAtOnce, records.Count);
                for (var i = from; i < end; i++) records[i].PassFields(pass);
                return pass.Bytes;
            }));
        }
    }

    public void Add(string file, Func<string> text) => parts.Add(new(file, () => Encoding.UTF8.GetBytes(text())));

    /// <summary>What goes into none of the files, but must not tell of another moment than they do.</summary>
    public void Add(Func<string> text) => parts.Add(new(null, () => Encoding.UTF8.GetBytes(text())));

    /// <summary>Can be interrupted after each part, whatever happens to the world then.</summary>
    public IEnumerator TakeDown()
    {
        for (int i = 0, known = 0; known < parts.Count; i++)
        {
            known = parts[i % parts.Count].HasChanged() ? 1 : known + 1;
            if (i < parts.Count * MostRounds) yield return null;
        }
    }

    public void Write(string folder)
    {
        foreach (var file in parts.Where(x => x.File is not null).GroupBy(x => x.File))
            Files.WriteBytes(folder + file.Key, [.. file.Select(x => x.Bytes)]);
    }

    private sealed class Part(string? file, Content content)
    {
        private byte[]? bytes;

        public string? File => file;

        public ReadOnlyMemory<byte> Bytes => bytes;

        public bool HasChanged()
        {
            var now = content();
            if (bytes is not null && now.SequenceEqual(bytes)) return false;
            bytes = now.ToArray();
            return true;
        }
    }
}
