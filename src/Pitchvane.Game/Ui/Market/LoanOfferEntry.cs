namespace Pitchvane.Game;

/// <summary>A player behind his bag, and on its label the club that would have him.</summary>
public sealed class LoanOfferEntry : Element
{
    private const float tall = 245, bagWidth = 200;

    private static readonly Color wall = Color.Hex(0xEFE8D8), wood = Color.Hex(0x7A5434), edge = Color.Hex(0x8B6442);

    /// <param name="answered">After the user has said anything to it.</param>
    /// <param name="isLarge">He stands above what is written, with all the room that there is.</param>
    public LoanOfferEntry(LoanBid bid, Action answered, bool isLarge)
    {
        if (isLarge) (Grow, Basis) = (1, 0);
        else (Flow, Align, Height) = (Flow.Row, Align.Stretch, tall);
        var (player, borrower) = (bid.Player, bid.Borrower);
        var tag = new LuggageTag(gap: 12)
        {
            new Row(gap: 12)
            {
                new Tile(() => Destinations.Go(new Way(Destination.Squad, Club: borrower)), gap: 12, grow: 1)
                {
                    new ClubBadge(borrower, 34), new Text(borrower._clubName, Font.Head28) { IsName = true, Grow = 1 },
                },
                new Icon(bid.IsKeyPlayer ? "star" : "squad", 18), new Label(bid.IsKeyPlayer ? "KeyPlayer" : "SquadPlayer", Font.Bold15),
            },
            new Row(gap: 6, align: Align.End)
            {
                new Text(Money(bid.Offer.baseWage), Font.Head28.AsWritten), new Label("UI_AWeek"),
                bid.Fee > 0 ? new Text(Texts.Get("UI_LoanFeePart", Money(bid.Fee)), Font.Text14).Soft() : null,
                new Text($"{bid.Months}", Font.Head28.AsWritten).Margin(new Sides(Left: 18)),
                new Label(bid.Months == 1 ? "Month" : "Months"), new Spacer(),
                new Text(Texts.Get("UI_OfferStands", bid.Offer.daysRemaining), Font.Text14, lines: 2).Soft(),
            },
            new Row(gap: 10)
            {
                new Button("Accept", Answer(bid.Accept), ButtonStyle.Strong, grow: 1) { KeepsFocus = false }, // the next is for another man
                new Button("Negotiate", Answer(bid.Negotiate), icon: "phone", grow: 1.2f),
                new Button("Reject", Answer(bid.Reject), grow: 1),
            },
        };
        var face = PlayerInfoEntry.Face(player, 0);
        (face.Width, face.Height) = (Length.Auto, Length.Auto);
        Add(new Layers(width: isLarge ? Length.Auto : 224, grow: isLarge ? 1 : 0)
        {
            new Drawing(PaintShelf), face.At(left: 0, top: Length.Part(8 / tall), right: 0, bottom: Length.Part(57 / tall)),
            new Drawing((canvas, box) => PaintBag(canvas, box, player._shirtNumber)),
        }.Clip());
        Add(new Column(gap: 10, padding: new Sides(18, 14, 18, 14), grow: isLarge ? 0 : 1)
        {
            new Tile(() => Destinations.Go(new Way(Destination.Player, player)), gap: 9, height: 32)
            {
                new Text(player._playerName, Font.Bold17) { IsName = true }, PlayerInfoEntry.PositionPlate(player._position),
                new RatingColour(player.GetRoundedOverallRating()),
                new Text($"{player.GetAge()}"), new Spacer(),
                PlayerInfoEntry.MoodIcon(Utils.GetMoraleState(player._morale)), PlayerInfoEntry.Trend(player._moraleChange),
                PlayerInfoEntry.ConditionBar(player._fitness).Width(64).Least(width: 24).With(x => x.Shrink = 5).Shown(!Ui.IsUpright),
                new Text(Texts.Get("UI_WageTo", Money(player._wage), player.GetContractExpiryYearString()))
                    { IsName = true, IsSoft = true },
            },
            tag.Grow(),
        });

        Action Answer(Action say) => () =>
        {
            say();
            answered();
        };
    }

    private static void PaintShelf(Canvas canvas, Rect box)
    {
        canvas.Fill(box, wall);
        canvas.Fill(new(0, box.Height - 23, box.Width, 23), wood);
        canvas.Fill(new(0, box.Height - 23, box.Width, 5), edge);
    }

    private static void PaintBag(Canvas canvas, Rect box, int number)
    {
        var size = box.Height / tall;
        canvas.Move((box.Width - bagWidth * size) / 2, box.Height - 101 * size);
        canvas.Scale(size);
        canvas.StrokeShape(Shape.Svg("M66 20c4-22 64-22 68 0"), Palette.Ink, 8);
        canvas.Fill(new(0, 18, bagWidth, 76), Color.Lerp(Palette.Ink, Color.White, 0.08f), 18);
        canvas.Fill(new(44, 18, 12, 76), Palette.Club2);
        canvas.Fill(new(144, 18, 12, 76), Palette.Club2);
        if (number > 0) canvas.Write($"{number}", new(50, 34, 100, 46), Font.Head38.AsWritten, Color.White, TextAlign.Centre);
    }
}
