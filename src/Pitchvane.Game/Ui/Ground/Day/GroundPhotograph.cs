using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A finished picture of a ground on a day, with an open sky, and where things stand in it.</summary>
public sealed class GroundPhotograph : IDisposable
{
    private const float horizon = 2400, flat = 0.5f, farTown = -120, lowHouse = 13;

    private readonly Space space;
    private readonly (int Width, int Height) size;

    private GroundPhotograph(Space space, Bitmap picture, (int Width, int Height) size) =>
        (this.space, Picture, this.size) = (space, picture, size);

    public Bitmap Picture { get; }

    /// <summary>Trees, stands and all that has a height, without the land and the high houses far behind; only for the title.</summary>
    public Bitmap? Standing { get; private init; }

    /// <summary>How much memory it takes.</summary>
    public long Bytes => Picture.Bytes + (Standing?.Bytes ?? 0);

    public void Dispose()
    {
        Picture.Dispose();
        Standing?.Dispose();
    }

    /// <summary>Takes it; that needs a while, and may be done on another core.</summary>
    public static GroundPhotograph Take(GroundDay day, GroundCamera camera, int width, int height)
    {
        var light = HourLight.Of(day.Hour, day.Weather);
        var space = camera.Set(day.Plan, light, (float)width / height);
        var model = GroundColours.BuildFor(day.Hosts, () => Build(day));
        model.Recolour(new Atmosphere(day.Plan, light, day.Weather, space.Eye, space.Target).Paint);
        space.Add(model);
        space.ShadeAround(space.Target, camera.ShadowReach(Vector3.Distance(space.Eye, space.Target)));
        var picture = space.Photograph(width, height);
        space.Clear(); // the model weighs more than the picture
        if (!day.IsForTitle) return new(space, picture, (width, height));
        space.Add(model.Part((a, b, c) => Math.Max(a.Y, Math.Max(b.Y, c.Y)) is > flat and var top && (top < lowHouse || a.Z > farTown)));
        var standing = space.Photograph(width, height);
        space.Clear();
        return new(space, picture, (width, height)) { Standing = standing };
    }

    /// <summary>In parts of the picture's width and height, from its upper left corner.</summary>
    public Vector2? Find(Vector3 place) => space.PlaceOf(place, size.Width, size.Height) is { } at
        ? at / new Vector2(size.Width, size.Height) : null;

    /// <summary>How far down the sky reaches.</summary>
    public float Horizon
    {
        get
        {
            var ahead = Vector3.Normalize((space.Target - space.Eye) with { Y = 0 });
            return Find((space.Target + ahead * horizon) with { Y = 0 })?.Y ?? 0;
        }
    }

    private static Model Build(GroundDay day)
    {
        var plan = day.Plan;
        var (home, away) = day.Seats.All == 0 ? (0, 0) : Shares(day.Seats);
        var holders = new SeatHolders(home, away, day.Hosts, day.Visitors, day.IsMatchOn);
        new StadiumModel(new GroundModel { SeatHolders = holders }, plan.Tier, plan.Seating).Build(standing: 0);
        holders.Settle();
        var model = new GroundModel { SeatHolders = holders, IsOpen = day.IsOpen, IsForClip = day.IsForClip };
        new Surroundings(model, plan).Build();
        new StadiumModel(model, plan.Tier, plan.Seating).Build(standing: 0);
        foreach (var building in GroundPlan.Buildings)
        {
            var place = GroundPlan.PlaceOf(building);
            model.At(place.X, place.Y, 0, m => BuildingPieces.Build(m, building, plan.LevelOf(building), standing: 0));
        }
        if (day.IsForTitle) model.Players(0, 0, 84, 50, 20);
        foreach (var (type, level) in day.Works) BuildingSite.Fence(model, plan, type, level);
        return model.Model;
    }

    private static (float Home, float Away) Shares(SoldSeats seats)
    {
        var block = Math.Max(1, seats.All / SoldSeats.VisitorsShare);
        return ((float)(seats.Sold - seats.Visitors) / Math.Max(1, seats.All - block), (float)seats.Visitors / block);
    }
}
