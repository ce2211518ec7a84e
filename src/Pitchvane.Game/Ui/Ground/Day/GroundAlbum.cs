using System.Collections;

namespace Pitchvane.Game;

/// <summary>Pictures of grounds, taken one after the other on another core. The last ones are kept, also from scene to scene.</summary>
public sealed class GroundAlbum : Component
{
    private const int most = 10;

    private static GroundAlbum? album;

    private readonly List<(string Name, GroundPhotograph Photograph)> taken = [];
    private readonly List<(string Name, Func<GroundPhotograph> Take, Action Taken, bool IsUrgent)> orders = [];
    private bool isAtWork;

    /// <summary>The picture, or null as long as it is not there; then it is ordered, and somebody is told when it has come.</summary>
    /// <param name="isUrgent">Before those that are only taken ahead.</param>
    public static GroundPhotograph? Find(GroundDay day, GroundCamera camera, int width, int height, Action taken, bool isUrgent = true)
    {
        var name = $"{day.Name} {camera} {width}x{height}";
        if (Find(name) is { } found) return found;
        var open = album ?? new SceneObject("Ground Album").Add<GroundAlbum>();
        if (!open.orders.Exists(x => x.Name == name))
        {
            var place = isUrgent ? 0 : open.orders.Count;
            open.orders.Insert(place, (name, () => GroundPhotograph.Take(day, camera, width, height), taken, isUrgent));
        }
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
        foreach (var (_, photograph) in taken) photograph.Picture.Dispose();
    }

    private static GroundPhotograph? Find(string name) => album?.taken.Find(x => x.Name == name).Photograph;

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
            if (taken.Count >= most)
            {
                taken[0].Photograph.Picture.Dispose();
                taken.RemoveAt(0);
            }
            taken.Add((order.Name, photograph!));
            order.Taken();
        }
        isAtWork = false;
    }
}
