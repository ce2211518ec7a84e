using System.Collections;

namespace Pitchvane.Game;

/// <summary>Pictures of grounds, taken one after the other on another core. The last ones are kept, also from scene to scene.</summary>
public sealed class GroundAlbum : Component
{
    private const int mostWindows = 4;

    private static GroundAlbum? album;

    /// <summary>The one that was looked at last is the last.</summary>
    private readonly List<(string Name, GroundPhotograph Photograph)> taken = [];
    private readonly List<(string Name, Func<GroundPhotograph> Take, bool IsUrgent)> orders = [];

    /// <summary>All who wait for a picture: whoever ordered it may have left the screen for somebody else who needs the same.</summary>
    private readonly HashSet<(string Name, Action Taken)> waiting = [];

    private bool isAtWork;

    /// <summary>Nobody sees the game, and no picture is taken.</summary>
    public static bool IsClosed { get; set; }

    /// <summary>The picture, or null as long as it is not there; then it is ordered, and somebody is told when it has come.</summary>
    /// <param name="isUrgent">Before those that are only taken ahead.</param>
    public static GroundPhotograph? Find(GroundDay day, GroundCamera camera, int width, int height, Action taken, bool isUrgent = true)
    {
        var name = $"{day.Name} {camera} {width}x{height}";
        if (Find(name) is { } found) return found;
        if (IsClosed) return null;
        var open = album ?? new SceneObject("Ground Album").Add<GroundAlbum>();
        if (!open.orders.Exists(x => x.Name == name))
        {
            var place = isUrgent ? 0 : open.orders.Count;
            open.orders.Insert(place, (name, () => GroundPhotograph.Take(day, camera, width, height), isUrgent));
        }
        open.waiting.Add((name, taken));
        if (!open.isAtWork) open.StartRoutine(open.Work());
        return Find(name);
    }

    protected override void Created()
    {
        album = this;
        Owner.KeepAcrossScenes();
    }

    protected override void Destroyed()
    {
        if (album == this) album = null;
        foreach (var (_, photograph) in taken) photograph.Dispose();
    }

    private static GroundPhotograph? Find(string name)
    {
        if (album is null || album.taken.FindIndex(x => x.Name == name) is var place && place < 0) return null;
        var found = album.taken[place];
        album.taken.RemoveAt(place);
        album.taken.Add(found);
        return found.Photograph;
    }

    private IEnumerator Work()
    {
        isAtWork = true;
        while (orders.Count > 0)
        {
            if (!orders[0].IsUrgent) yield return null;
            var order = orders[0];
            GroundPhotograph? photograph = null;
            yield return LongWork.Beside(() => photograph = order.Take());
            orders.Remove(order);
            taken.Add((order.Name, photograph!));
            while (taken.Count > 1 && taken.Sum(x => x.Photograph.Bytes) > mostWindows * Ui.WindowBytes)
            {
                taken[0].Photograph.Dispose();
                taken.RemoveAt(0);
            }
            foreach (var one in waiting.Where(x => x.Name == order.Name).ToList())
            {
                waiting.Remove(one);
                one.Taken();
            }
        }
        isAtWork = false;
    }
}
