namespace Pitchvane.Tests;

public class PictureTests
{
    [Fact]
    public void Every_packaged_drawing_can_be_read()
    {
        var root = Path.Combine(Assets.Root, "art");
        var files = Directory.GetFiles(root, "*.svg", SearchOption.AllDirectories);
        Assert.NotEmpty(files);
        Assert.DoesNotContain(files, x => Picture.Load(x) == Picture.Empty);
    }

    [Fact]
    public void A_tint_multiplies_every_kind_of_picture()
    {
        var red = Color.Hex(0xC03020);
        var white = SvgReader.Read("""<svg viewBox="0 0 10 10"><path fill="#fff" d="M0 0h10v10H0z"/></svg>"""u8.ToArray())!;
        var grey = Picture.Paint(10, 10, x => x.Fill(new(0, 0, 10, 10), Color.Hex(0x808080)));
        var result = Picture.Paint(20, 10, x =>
        {
            x.Draw(white, new Rect(0, 0, 10, 10), red);
            x.Draw(grey, new Rect(10, 0, 10, 10), red);
        });
        Assert.Equal(red, result.PixelAt(5, 5));
        Assert.Equal(Color.Hex(0x601810), result.PixelAt(15, 5));
    }

    [Theory]
    [InlineData("#fff", 255, 255, 255, 255)]
    [InlineData("#C9E265", 201, 226, 101, 255)]
    [InlineData("#00000080", 0, 0, 0, 128)]
    public void Colours_are_read_from_text(string text, int r, int g, int b, int a) =>
        Assert.Equal(Color.Bytes(r, g, b, a), Color.Parse(text));

    [Fact]
    public void Text_on_any_colour_can_be_read()
    {
        for (var i = 0; i < 4096; i++)
        {
            var ground = Color.Bytes(i % 16 * 17, i / 16 % 16 * 17, i / 256 * 17);
            Assert.True(Palette.TextOn(ground).Contrast(ground) >= 4, ground.ToString());
        }
    }

    /// <summary>Each of them fills half a window, and there is room for one window.</summary>
    [Fact]
    public void Only_pictures_that_nobody_has_seen_for_long_are_painted_again()
    {
        using var host = new HeadlessHost();
        var cache = new PictureCache<string>(mostWindows: 1);
        List<string> painted = [];
        foreach (var name in (string[])["home", "away", "home", "cup", "home", "away"]) Get(name);
        Assert.Equal(["home", "away", "cup", "away"], painted);
        Assert.Equal(Ui.WindowBytes, cache.Bytes);
        cache.Clear();
        Assert.Equal((0, false), (cache.Bytes, cache.Has("home")));

        void Get(string name) => cache.Get(name, () =>
        {
            painted.Add(name);
            return Picture.Paint(720, 900, _ => { });
        });
    }

    /// <summary>Whoever comes back finds his room as it was; one that he has not been in for long is painted again.</summary>
    [Fact]
    public void Only_the_rooms_seen_last_keep_their_walls()
    {
        using var host = new HeadlessHost();
        var paintings = new int[12];
        Scenery[] rooms = [.. paintings.Select((_, i) => new Scenery((_, _) => paintings[i]++))];
        Ui.Root.Add(rooms);
        for (var i = 0; i < rooms.Length; i++) Enter(i);
        Enter(10);
        Enter(0);
        Assert.Equal((1, 2), (paintings[10], paintings[0]));
        Ui.Reset();

        void Enter(int room)
        {
            for (var i = 0; i < rooms.Length; i++) rooms[i].Visible = i == room;
            host.Tick();
            host.Draw();
        }
    }
}
