using System.Numerics;

namespace Pitchvane.Tests;

public class SpaceTests
{
    [Fact]
    public void What_is_nearer_hides_what_is_behind_and_keeps_the_sun_from_it()
    {
        var (red, ground) = (Color.Hex(0xC03030), Color.Hex(0x808080));
        var space = new Space { Eye = new(0, 40, 40), Sun = Vector3.Normalize(new(-1, 1, 0)), Sky = Color.Hex(0x0000FF) };
        space.Add(new Model().Flat(300, 40, ground));
        var box = space.Add(new Model().Box(4, 4, 4, red));
        using var host = new HeadlessHost(300, 200);
        Ui.Root.Add(new SpaceView(space));
        var picture = host.Picture();

        Assert.Equal(Color.Hex(0x0000FF), picture.PixelAt(2, 2));
        Assert.True(At(0, 4, 0) is { R: > 0.5f, G: < 0.3f }, "the box's lid");
        Assert.True(At(-6, 0, 0).R > At(4, 0, 0).R + 0.1f, "its shadow");
        Assert.True(At(-4, 0, -8).R > 0.4f, "lit ground");

        box.Visible = false;
        picture = host.Picture();
        Assert.Equal(At(-6, 0, 0), At(4, 0, 0));
        Ui.Reset();

        Color At(float x, float y, float z)
        {
            var place = space.PlaceOf(new(x, y, z), 300, 200)!.Value;
            return picture.PixelAt((int)place.X, (int)place.Y);
        }
    }

    /// <summary>The home screen keeps the last grounds it has shown.</summary>
    [Fact]
    public void A_photograph_stays_when_what_it_shows_is_gone()
    {
        var red = Color.Hex(0xC03030);
        var space = new Space { Eye = new(0, 40, 40), Sky = Color.Hex(0x0000FF), Skylight = Vector3.One, Sunlight = Vector3.Zero };
        space.Add(new Model().Box(10, 4, 10, red));
        using var picture = space.Photograph(300, 200);
        var middle = space.PlaceOf(new(0, 4, 0), 300, 200);
        space.Clear();
        using var empty = space.Photograph(300, 200);
        Assert.Equal((red, space.Sky), (picture.PixelAt(150, 100), empty.PixelAt(150, 100)));
        Assert.Equal(middle, space.PlaceOf(new(0, 4, 0), 300, 200));
    }
}
