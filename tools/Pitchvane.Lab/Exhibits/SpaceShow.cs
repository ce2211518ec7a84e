using System.Numerics;

namespace Pitchvane.Lab;

/// <summary>A small ground in three dimensions, to turn by dragging.</summary>
internal static class SpaceShow
{
    private static readonly Color concrete = Color.Hex(0xCFC8B6);
    private static readonly Color roof = Color.Hex(0xE4DDCB);
    private static readonly Color line = Color.Hex(0xF4F6F0);

    public static Element Screen()
    {
        var space = new Space { Eye = new(120, 150, 220), Target = new(-8, 0, -22) };
        space.Add(Land());
        space.Add(Stand(96, 11), Matrix4x4.CreateRotationY(MathF.PI) * Matrix4x4.CreateTranslation(0, 0, -40.5f));
        space.Add(Stand(66, 8), Matrix4x4.CreateRotationY(-MathF.PI / 2) * Matrix4x4.CreateTranslation(-58, 0, 0));
        space.Add(Stand(60, 5), Matrix4x4.CreateRotationY(MathF.PI / 2) * Matrix4x4.CreateTranslation(58, 0, 0));
        space.Add(Seats(84, 4, Color.White), Matrix4x4.CreateTranslation(0, 0, 40.5f)).Tint = Palette.Club1;
        var view = new SpaceView(space);
        view.Turned += by =>
            space.Eye = space.Target + Vector3.Transform(space.Eye - space.Target, Matrix4x4.CreateRotationY(-by.X * 0.005f));
        return new Layers
        {
            view,
            new Column { new TitleBand("The Millfield", () => { }, "Drag to look around") },
        };
    }

    private static Model Land()
    {
        var land = new Model().Flat(900, 900, Color.Hex(0xA9BC93), y: 0)
            .Flat(128, 92, Color.Hex(0xC9C2B0), y: 0.03f)
            .Flat(112, 76, Color.Hex(0x2C7A54), y: 0.05f);
        for (var i = 0; i < 10; i += 2) land.Flat(10.4f, 68, Color.Hex(0x35875F), -46.8f + i * 10.4f, y: 0.07f);
        foreach (var z in new[] { -34f, 34 }) land.Flat(104, 0.45f, line, z: z, y: 0.09f);
        foreach (var x in new[] { -52f, 0, 52 }) land.Flat(0.45f, 68, line, x, y: 0.09f);
        for (var i = 0; i < 26; i++) Tree(land, -150 + i * 11, -100 - i * 7 % 20, 1 + i % 3 * 0.3f);
        return land;
    }

    private static void Tree(Model land, float x, float z, float size) =>
        land.Box(0.6f * size, 2 * size, 0.6f * size, Color.Hex(0x7A5A3C), x, 0, z)
            .Ball(2.5f * size, Color.Hex(0x4E8A58), x, 3.9f * size, z);

    private static Model Stand(float length, int rows)
    {
        var (depth, height) = (rows * 1.15f, 1.2f + rows * 0.72f);
        var stand = new Model().Add(Seats(length, rows, Palette.Club1), Matrix4x4.Identity)
            .Box(length + 1, height + 5, 0.7f, Color.Hex(0xA8674B), z: depth + 0.3f)
            .Box(length + 2.4f, 0.5f, depth + 2.6f, roof, y: height + 5.2f, z: depth / 2 - 0.2f)
            .Box(length + 2.4f, 1.3f, 0.35f, Palette.Club1, y: height + 4.4f, z: -1.5f);
        for (var i = 0; i <= 6; i++) stand.Box(0.4f, height + 5.4f, 0.4f, Palette.InkSoft, (i / 6f - 0.5f) * (length - 1.2f), 0, 1.2f);
        return stand;
    }

    private static Model Seats(float length, int rows, Color color)
    {
        var (seats, wide) = (new Model(), (length - 1.4f * 9) / 8);
        for (var row = 0; row < rows; row++)
        {
            var (height, z) = (1.2f + row * 0.72f, row * 1.15f);
            seats.Box(length, height, 1.15f, concrete, z: z);
            for (var block = 0; block < 8; block++)
                seats.Box(wide, 0.62f, 0.62f, color, -length / 2 + 1.4f + wide / 2 + block * (wide + 1.4f), height, z + 0.1f);
        }
        return seats;
    }
}
