namespace Pitchvane.Game;

/// <summary>A numbered seat in the stand, with whoever has earned it.</summary>
internal sealed class LeaderboardSeat : Column
{
    private static readonly Color step = Color.Hex(0xEFE8D8), edge = Color.Hex(0xB5AB94);

    /// <summary>Gold, silver and bronze for the first three.</summary>
    private static readonly Color[] medals = [Color.Hex(0xE0A82E), Color.Hex(0xAEB7BA), Color.Hex(0xB9774A)];

    public LeaderboardSeat(int place, LeaderboardEntry? entry = null, string score = "", bool isUser = false)
    {
        var colour = place <= medals.Length ? medals[place - 1] : Palette.Club1;
        var ground = isUser ? Palette.Ink : step;
        Add(new Layers(grow: 1)
        {
            new Drawing((canvas, box) => PaintBack(canvas, box, entry is null ? Color.Lerp(colour, edge, 0.55f) : colour)),
            entry is null ? null : Face(entry, 0).Size(Length.Auto, Length.Auto).At(0, 6, 0, 0),
            new Text($"{place}", Font.Head17, Palette.TextOn(colour)).At(left: 22, bottom: Ui.IsLow ? 12 : 26),
        });
        var name = new Text(entry is null ? "" : NameOf(entry), Font.Bold14, align: TextAlign.Centre) { IsName = true };
        var figure = new Text(score, Font.Head17.AsWritten, align: TextAlign.Centre) { Shrink = 0 };
        Add((Ui.IsLow
            ? new Row(gap: 4, padding: (0, 4), height: 24, justify: Justify.Centre, fill: ground) { name, figure }
            : (Element)new Column(padding: (3, 4), height: 42, fill: ground) { name, figure }).In(Theme.On(ground)));
        Add(new Element().Height(4).Fill(edge));
    }

    /// <summary>Strangers bring their face in their name; who has none there gets somebody's.</summary>
    public static Portrait Face(LeaderboardEntry entry, float size)
    {
        var face = new Portrait(size);
        if (!CloudDataManager.GetPlayerDetailsFromDisplayName(entry.DisplayName, out var seed, out _))
        {
            using var chance = Rng.Use(Rng.Show);
            seed = Avatar.GetRandomSeed((int)Country.England, 30, (int)StaffType.Max);
        }
        face.Avatar.SetFromSeed(seed);
        return face;
    }

    public static string NameOf(LeaderboardEntry entry) =>
        CloudDataManager.GetPlayerDetailsFromDisplayName(entry.DisplayName, out _, out var name) ? name : entry.DisplayName;

    private static void PaintBack(Canvas canvas, Rect box, Color colour)
    {
        var back = new Rect(12, box.Height * 0.3f, box.Width - 24, box.Height);
        canvas.Save();
        canvas.Clip(box);
        canvas.Fill(back, Color.Lerp(colour, Color.Black, 0.2f), 12);
        canvas.Fill(back with { Width = back.Width - 9 }, colour, 12);
        canvas.Restore();
    }
}
