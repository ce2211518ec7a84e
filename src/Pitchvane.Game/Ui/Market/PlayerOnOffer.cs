namespace Pitchvane.Game;

/// <summary>One of the first in a market's list, in large: before his club's cloth, or in the street, with his price on a tag.</summary>
internal sealed class PlayerOnOffer : Tile
{
    private const float nameHeight = 92, tagWidth = 128;

    private readonly Player player;
    private readonly string price;
    private readonly bool isTooMuch;

    public PlayerOnOffer(Player player) : base(() => Destinations.Go(new Way(Destination.Player, player)))
    {
        this.player = player;
        var value = player.GetGenericPlayerValuation();
        (price, isTooMuch) = player.IsFreeAgent ? (Texts.Get("UI_FreeOfCharge"), false)
            : (Utils.GetFormattedCurrency(value), MyClub is null || value > new Purse(MyClub)[Pocket.Fees]);
        (Flow, Clips) = (Flow.Layers, true);
        Add(PlayerInfoEntry.Face(player, 0).At(left: Length.Part(0.02f), right: Length.Part(0.02f), top: 52, bottom: nameHeight)
            .With(x => (x.Width, x.Height) = (Length.Auto, Length.Auto)));
        Add(new Drawing(PaintTag).At(left: 12, top: 0).Size(tagWidth, 70));
        Add(PlayerInfoEntry.FoundBy(player, 32).At(top: 26, right: 10));
        Add(Name().At(left: 0, right: 0, bottom: 0).Height(nameHeight));
    }

    /// <summary>So that all of them fit beside or below each other.</summary>
    public static Grid Row(IReadOnlyList<Player> players) =>
        new([.. Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 3 : 6)], gap: 0) { players.Select(x => new PlayerOnOffer(x).Height(Tall)) };

    private static float Tall => Ui.IsUpright ? 320 : Math.Clamp(Ui.Size.Y * 0.4f, 288, 376);

    protected override void Paint(Canvas canvas, Rect box)
    {
        var wall = box with { Height = box.Height - nameHeight };
        if (player._currentClub is null) ClubhouseWindow.PaintBricks(canvas, wall);
        else Cloth.Of(player.KitClub).Draw(canvas, wall, isUnderWords: true);
        base.Paint(canvas, box);
    }

    private Column Name() => new(gap: 3, padding: new Sides(14, 9, 12, 8), fill: Palette.Sheet)
    {
        new Row(gap: 8)
        {
            new Text(player.GetSurname(), Font.Head22) { IsName = true, Grow = 1 },
            PlayerInfoEntry.Flag(player._countryID, 20), new Text($"{player.GetAge()}", Font.Bold15),
            new RatingColour(player.GetRoundedOverallRating()),
        },
        new Text(WhereHeIs, Font.Text14),
        new Row(gap: 5) { PlayerInfoEntry.ToUs(player) },
        new Line().At(left: 0, top: 0, bottom: 0).Width(1),
    };

    private string WhereHeIs => player._currentClub is not { } club ? Texts.Get("FreeAgent")
        : player.PlayerScouted() ? $"{club._clubName}, {Texts.Get("UI_UntilYear", player.GetContractExpiryYearString())}"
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
