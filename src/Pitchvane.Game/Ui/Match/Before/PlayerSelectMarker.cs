namespace Pitchvane.Game;

/// <summary>A place on the team sheet and whoever holds it: on the turf, or on the bench at its edge.</summary>
public sealed class PlayerSelectMarker : Tile
{
    internal const float PlateHeight = 46, BenchPlate = 40;

    private const float tired = 50, inForm = 7.5f;

    private static readonly Color ground = Color.Hex(0x0B1714), good = Color.Hex(0x8FDB9F), fair = Color.Hex(0xEBCB7C),
        bad = Color.Hex(0xFF9C8E), onBench = Color.Hex(0x23523F), shadow = Color.Hex(0x06241A).Fade(0.34f);

    private readonly bool isOnPitch;
    private Outfit outfit;
    private Element? offer;

    public PlayerSelectMarker(Action? pressed, bool isOnPitch) : base(pressed)
    {
        this.isOnPitch = isOnPitch;
        (Corner, BorderWidth, Width, FaceSize) = (4, 3, isOnPitch ? Wide : BenchWidth, BenchFace);
        DragPicture = () => new Portrait(92).With(x => x.Avatar.Show(Person.Of(Player!) with { Outfit = outfit }));
    }

    public Player? Player { get; private set; }

    /// <summary>He waits to be told where to go.</summary>
    public bool IsTaken { set => Border = value ? Palette.Lime : null; }

    /// <summary>Of the man on the turf, from his hair to his chest.</summary>
    public float FaceSize { get; set; }

    internal static float Wide => Ui.IsUpright ? 122 : 150;

    internal static float BenchWidth => Ui.IsUpright ? MathF.Floor(Ui.Size.X / 7) - 4 : Ui.Size.X < 1400 ? 90 : 102;

    internal static float BenchFace => Ui.IsLow && !Ui.IsUpright ? 56 : 78;

    /// <param name="role">What the place asks for; Count where nobody asks for anything.</param>
    /// <param name="isOurs">Nobody tells the user how fit the others are.</param>
    public void Show(Player? player, PlayingPosition role, Outfit kit, bool isOurs = true)
    {
        (Player, outfit) = (player, kit);
        Replace([isOnPitch ? OnTurf(player, role, isOurs) : OnBench(player)]);
    }

    /// <summary>What somebody would be worth here who is on his way to a place; null when nobody is.</summary>
    public void Offer(int? rating)
    {
        offer?.Remove();
        offer = rating is not { } worth ? null : new Row(padding: 3, fill: Palette.Lime) { new RatingColour(worth, Font.Head17, 34, 24) }
            .Corner(4).At(left: 4, bottom: PlateHeight + 4);
        Add(offer);
    }

    private Column OnTurf(Player? player, PlayingPosition role, bool isOurs)
    {
        var isNatural = player?._position == role;
        var place = new Text(Player.GetExactRoleString(role), Font.Head14, player is null ? null : isNatural ? good : bad) { Shrink = 0 };
        var plate = new Column(gap: 1, padding: (4, 7), height: PlateHeight, fill: ground) { Name(player, role) }.Corner(3);
        if (player is null || !isOurs) plate.Add(place);
        else
            plate.Add(new Row(gap: 7, height: 18)
            {
                place, PlayerInfoEntry.ConditionBar(player._fitness).Grow().Tip(Tell("UI_Fitness", player._fitness)),
                PlayerInfoEntry.SharpnessPost(player), isNatural ? LastRating(player) : OwnPlace(player),
            });
        var body = new Column(width: Wide) { new Layers(height: FaceSize), plate };
        if (player is null) return body;
        var above = (Layers)body.Children[0];
        above.Add(new Drawing((canvas, box) => canvas.Ellipse(new(box.Width * 0.2f, box.Height - 12, box.Width * 0.8f, 24), shadow)));
        above.Add(Face(FaceSize).Centred(Length.Part(0.5f), Length.Part(0.5f)));
        if (isOurs && MarkOf(player, isNatural) is { } mark) above.Add(mark.At(left: Length.Part(0.72f), bottom: 4));
        return body;
    }

    private static Row Name(Player? player, PlayingPosition role) => new(gap: 6, height: 20)
    {
        new Text(player?.GetSurname() ?? "–", Font.Bold15) { IsName = true, Grow = 1 },
        player is null ? null : new RatingColour((int)player.GetRatingForPosition(role, true, true), Font.Head15, 28, 20),
    };

    /// <summary>What matters about him today, and never more than that.</summary>
    private static Element? MarkOf(Player player, bool isNatural) =>
        player.IsInjured() ? Mark("injured", Color.Hex(0xD8392B), Texts.Get("UI_Injured"))
        : !isNatural ? Mark("position", Color.Hex(0xD8392B), Texts.Get(player.RoleInWords))
        : player._fitness < tired ? Mark("stamina", Color.Hex(0xE08A1E), Tell("UI_Fitness", player._fitness))
        : player._matchRating[0] / 100f >= inForm ? Mark("trend-up", Color.Hex(0xF3C13A), Texts.Get("UI_Form"))
        : null;

    private static Row Mark(IconName icon, Color colour, string tip) =>
        new Row(justify: Justify.Centre, width: 28, height: 28, fill: colour) { new Icon(icon, 18, Palette.TextOn(colour)) }
            .Corner(14).Frame(ground, 2).Tip(tip);

    /// <summary>Nobody is missed on the bench: a free seat is only wood.</summary>
    private Column OnBench(Player? player) => new(width: BenchWidth)
    {
        new Layers(height: BenchFace, fill: onBench)
        {
            player is null ? null : Face(BenchFace - 4).Centred(Length.Part(0.5f), Length.Part(0.5f)),
        },
        new Column(padding: new Sides(6, 3, 5, 0), height: BenchPlate, fill: ground)
        {
            player is null
                ? [new Label("UI_FreePlace", Font.Text14).Soft()]
                : new Element[]
                {
                    new Text(player.GetSurname(), Font.Bold14) { IsName = true },
                    new Row(gap: 5, height: 16)
                    {
                        new Text(Player.GetExactRoleString(player._position), Font.Head14, Theme.Night.Soft),
                        PlayerInfoEntry.ConditionBar(player._fitness, 5).Grow().Tip(Tell("UI_Fitness", player._fitness)),
                        PlayerInfoEntry.SharpnessPost(player),
                        new Text($"{(int)player.GetRatingForPosition(player._position, true, true)}", Font.Head15.Counting),
                    },
                },
        },
    };

    private Portrait Face(float size) => new Portrait(size).With(x => x.Avatar.Show(Person.Of(Player!) with { Outfit = outfit }));

    private static Text LastRating(Player player)
    {
        var rating = player._matchRating[0] / 100f;
        return new(Locale.Decimal(rating), Font.Head15.Counting, rating >= inForm ? good : rating >= 6.5f ? fair : bad);
    }

    /// <summary>Where he would play, and what he is worth there.</summary>
    private static Text OwnPlace(Player player) =>
        new($"{Player.GetExactRoleString(player._position)} {player.GetRoundedOverallRating()}", Font.Head14, bad);

    private static string Tell(Phrase what, float value) => $"{what} {value:0}";
}
