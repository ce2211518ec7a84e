namespace Pitchvane.Game;

/// <summary>One of the first in a market's list, in large: before his club's cloth, or in the street, with his price on a tag.</summary>
internal sealed class PlayerOnOffer : Tile
{
    private const float nameHeight = 92, tagWidth = 128;

    private const float comesIn = 0.2f, betweenTwo = 0.05f, step = 60;

    private readonly Player player;
    private readonly Portrait face;
    private readonly string price;
    private readonly bool isTooMuch;

    public PlayerOnOffer(Player player) : base(() => Destinations.Go(new Way(Destination.Player, player)))
    {
        this.player = player;
        var value = player.GetGenericPlayerValuation();
        (price, isTooMuch) = player.IsFreeAgent ? (Texts.Get("UI_FreeOfCharge"), false)
            : (Money(value), MyClub is null || value > new Purse(MyClub)[Pocket.Fees]);
        (Flow, Clips) = (Flow.Layers, true);
        face = PlayerInfoEntry.Face(player, 0);
        (face.Width, face.Height) = (Length.Auto, Length.Auto);
        Add(face.At(left: Length.Part(0.02f), top: 52, right: Length.Part(0.02f), bottom: nameHeight));
        Add(new Drawing(PaintTag).At(left: 12, top: 0).Size(tagWidth, 70));
        Add(PlayerInfoEntry.FoundBy(player, 32).At(top: 26, right: 10));
        Add(Name().At(left: 0, right: 0, bottom: 0).Height(nameHeight));
    }

    /// <summary>Beside each other, or in two rows. Whoever was not there before comes in, one after the other.</summary>
    public static Grid Row(IReadOnlyList<Player> players, IReadOnlyList<Player> before)
    {
        var row = new Grid([.. Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 3 : 6)]);
        foreach (var player in players)
        {
            var offer = new PlayerOnOffer(player);
            if (!before.Contains(player)) offer.ComeIn(row.Children.Count * betweenTwo);
            row.Add(offer.Height(Tall));
        }
        return row;
    }

    private static float Tall => Ui.IsUpright ? 320 : Math.Clamp(Ui.Size.Y * 0.4f, 288, 376);

    protected override void Paint(Canvas canvas, Rect box)
    {
        var wall = box with { Height = box.Height - nameHeight };
        if (player._currentClub is null) ClubhouseWindow.PaintBricks(canvas, wall);
        else Cloth.Of(player.KitClub).Draw(canvas, wall, isUnderWords: true);
        base.Paint(canvas, box);
    }

    private void ComeIn(float later) => Motion.Start(comesIn + later, x =>
        face.Offset = new(step * Math.Min(1, (1 - x) * (comesIn + later) / comesIn), 0), isEven: true);

    private Column Name() => new(gap: 3, padding: new Sides(14, 9, 12, 8), fill: Palette.Sheet)
    {
        new Row(gap: 8)
        {
            new Text(player.GetSurname(), Font.Head22) { IsName = true, Grow = 1 },
            PlayerInfoEntry.Flag(player._countryID, 20), new Text($"{player.GetAge()}", Font.Bold15),
            new RatingColour(player.GetRoundedOverallRating()),
        },
        new Text(WhereHeIs, Font.Text14),
        new Row(gap: 5) { PlayerInfoEntry.PositionPlate(player._position, 30, 16), PlayerInfoEntry.ToUs(player) },
        new Line().At(left: 0, top: 0, bottom: 0).Width(1),
    };

    private string WhereHeIs => player._currentClub is not { } club ? Texts.Get("FreeAgent")
        : player.PlayerScouted() ? Locale.Aside(club._clubName, Texts.Get("UI_UntilYear", player.GetContractExpiryYearString()))
        : club._clubName;

    private void PaintTag(Canvas canvas, Rect box)
    {
        canvas.Line(22, 0, 22, 30, Palette.Sheet, 2);
        canvas.FillShape(Shape.Svg("M16 24H124a4 4 0 0 1 4 4v34a4 4 0 0 1-4 4H16L2 52V38z"),
            isTooMuch ? Color.Hex(0xD9D2C2) : OpenWord.Yellow);
        canvas.Disc(new(20, 45), 5, Palette.Ink.Fade(0.55f));
        canvas.Write(price, new(30, 33, tagWidth - 36, 24), price.Length > 10 ? Font.Head17 : Font.Head22,
            isTooMuch ? Palette.InkSoft : Palette.Ink, TextAlign.Centre);
    }
}
