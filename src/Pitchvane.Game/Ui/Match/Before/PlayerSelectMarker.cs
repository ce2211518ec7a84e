namespace Pitchvane.Game;

/// <summary>A place on the team sheet and whoever holds it: a figure on the pitch, a row in the lists.</summary>
public sealed class PlayerSelectMarker : Tile
{
    internal const float Wide = 122;

    private static readonly Color ground = Theme.Night.SheetAlt, natural = Color.Hex(0x5FCB6E), strange = Color.Hex(0xD8392B);

    private readonly bool isOnPitch;

    public PlayerSelectMarker(Action? pressed, bool isOnPitch) : base(pressed)
    {
        this.isOnPitch = isOnPitch;
        (Corner, BorderWidth) = (4, 2);
        if (isOnPitch) Width = Wide;
        DragPicture = () => new Portrait(64).With(x => x.Avatar.Show(Person.Of(Player!) with { Outfit = outfit }));
    }

    private Outfit outfit;

    public Player? Player { get; private set; }

    /// <summary>He waits to be told where to go.</summary>
    public bool IsTaken { set => Border = value ? Palette.Lime : null; }

    internal static float FaceSize => Ui.Size.Y < 820 ? 44 : 60;

    /// <param name="role">What the place asks for; Count where nobody asks for anything.</param>
    /// <param name="isOurs">Nobody tells the user how fit the others are.</param>
    public void Show(Player? player, PlayingPosition role, Outfit kit, bool isOurs = true)
    {
        (Player, outfit) = (player, kit);
        Replace([isOnPitch ? Figure(player, role, isOurs) : player is null ? Vacant() : Line(player)]);
    }

    private Column Figure(Player? player, PlayingPosition role, bool isOurs)
    {
        var name = new Column(gap: 2, padding: (4, 6), fill: ground)
        {
            new Text(player?.GetSurname() ?? "–", Font.Bold15, align: TextAlign.Centre) { IsName = true },
        }.Corner(3);
        var body = new Column(width: Wide) { new Layers(height: FaceSize), name };
        var isNatural = player?._position == role;
        var plate = new Plate(Player.GetExactRoleString(role),
            player is null ? Color.Hex(0x4B6B5C) : isNatural ? natural : strange, Font.Head12, 26, 16);
        if (player is null || !isOurs)
        {
            name.Add(new Row(justify: Justify.Centre) { plate });
            if (player is null) return body;
        }
        else name.Add(new Row(gap: 5) { plate, Fitness(player).Grow(), Sharpness(player), LastRating(player) });
        var head = (Layers)body.Children[0];
        var (beside, top) = (Length.Part(0.5f + FaceSize / Wide / 2 - 0.03f), Math.Min(FaceSize * 0.14f, FaceSize - 42));
        head.Add(Face(FaceSize).Centred(Length.Part(0.5f), Length.Part(0.5f)));
        head.Add(new RatingColour((int)player.GetRatingForPosition(role, true, true), Font.Head17, 32, 24).At(beside, top));
        if (isOurs && !isNatural)
            head.Add(new Row(padding: (0, 4), height: 16, fill: ground)
            {
                new Text($"{Player.GetExactRoleString(player._position)} {player.GetRoundedOverallRating()}", Font.Head12),
            }.Corner(2).At(beside, top + 25));
        return body;
    }

    private Grid Line(Player player) =>
        new([38, Length.Rest, 38, 28, 10, 34], gap: 7, padding: new Sides(Left: 6, Right: 10), align: Align.Centre,
        height: RowHeight, grow: 1)
    {
        Face(RowHeight - 3).Align(Align.End), new Text(player._playerName, Font.Bold15) { IsName = true },
        PlayerInfoEntry.PositionPlate(player._position, 36, 21),
        Fitness(player), Sharpness(player), new RatingColour(player.GetRoundedOverallRating(), Font.Head17, 34, 22),
    };

    internal static float RowHeight => Ui.Size.Y < 820 ? 32 : 39;

    private static Row Vacant() => new(padding: (0, 18), height: RowHeight, grow: 1) { new Label("UI_FreePlace", Font.Text14).Soft() };

    private Portrait Face(float size) => new Portrait(size).With(x => x.Avatar.Show(Person.Of(Player!) with { Outfit = outfit }));

    private static Bar Fitness(Player player) => PlayerInfoEntry.ConditionBar(player._fitness, 4).Tip(Tell("UI_Fitness", player._fitness));

    private static Element Sharpness(Player player) =>
        new Element().Size(8, 8).Corner(4).Fill(PlayerInfoEntry.BarColour(player._matchSharpness / 100f))
            .Tip(Tell("UI_Sharpness", player._matchSharpness));

    private static Text LastRating(Player player) =>
        new((player._matchRating[0] / 100f).ToString("N1", Locale.Culture), Font.Bold14.Counting,
            PlayerInfoEntry.BarColour(player._matchRating[0] / 1000f, Theme.Night));

    private static string Tell(Phrase what, float value) => $"{what} {value:0}";
}
