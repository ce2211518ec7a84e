namespace Pitchvane.Game;

public sealed partial class LoanAgreement_Popup
{
    private static readonly Color wood = Color.Hex(0x7A5434), light = Color.Hex(0x8B6442), dark = Color.Hex(0x5B3D26);

    private const float roomyFrom = 800;

    private Row tags = null!, foot = null!;

    protected override Element Layout()
    {
        if (talks?.Player is not { _currentClub: { } club } player) return new Column();
        var isUpright = Ui.IsUpright;
        var isLow = Ui.Size.Y < roomyFrom;
        return new Column(align: Align.Centre, justify: Justify.Centre, padding: isLow ? 8 : isUpright ? 16 : 24)
        {
            new Column(width: Length.Part(1), height: Length.Part(1), fill: Palette.SheetAlt)
            {
                (manager = new AcrossTheTable(club)).Height(Length.Part(isLow ? 0.18f : isUpright ? 0.23f : 0.3f)),
                new Row(gap: 14, padding: (isLow ? 4 : 8, 32), fill: Palette.Sheet, wraps: isUpright)
                {
                    PlayerInfoEntry.Face(player, isLow ? 44 : 56), new Text(player._playerName, Font.Head28).Grow(),
                    PlayerInfoEntry.PositionPlate(player._position, 40, 26),
                    new RatingColour(player.GetRoundedOverallRating()),
                    new Text($"{player.GetAge()} · {Utils.GetCountryString(player._countryID)}").Soft(),
                },
                new Drawing(PaintRail).Height(28),
                (tags = new Row(gap: isUpright ? 24 : 32, padding: new Sides(16, isLow ? 32 : 40, 16, 0), align: Align.Start,
                    justify: Justify.Centre, grow: 1)),
                (foot = new Row(padding: (isLow ? 8 : 16, 32), justify: Justify.Centre)
                {
                    new Button("No Thanks", OnRejectOptions, size: isLow ? ButtonSize.Normal : ButtonSize.Large) { MinWidth = 240 },
                }),
            }.Most(1120, isUpright ? 1100 : 760).Corner(4).Clip(),
        }.With(x => x.TrapsFocus = true);
    }

    private protected override void ShowOffer(LoanTalks now)
    {
        var isChoosing = now.State == LoanNegState.showOffers;
        tags.Replace(isChoosing ? now.Deals.Select(x => Tag(x, x.GetFee(now.Player))) : []);
        (foot.Alpha, foot.Interactable) = (isChoosing ? 1 : 0, isChoosing);
        GoOnWhenSaid(now);
    }

    private LuggageTag Tag(LoanDeal deal, int fee) => new LuggageTag(hangs: true)
    {
        new Label("UI_Until").Soft(), new Text(Locale.Date(deal.Ends), Font.Head34).Margin(new Sides(Bottom: 8)),
        Clause("UI_OurShare", new Text(Utils.GetFormattedCurrency(deal.Wage - fee), Font.Head22.AsWritten)),
        Clause("UI_LoanFee", new Text(Utils.GetFormattedCurrency(fee), Font.Head22.AsWritten)),
        Clause("UI_RecallClause", YesNo(deal.CanRecall, deal.CanRecall ? Palette.Bad : Palette.Good)),
        Clause("UI_OptionToBuy", YesNo(deal.CanBuy, null)),
        new Button("UI_TakeThisOne", () => Accept(deal), ButtonStyle.Strong).Margin(new Sides(Top: 10)),
    }.Width(Ui.IsUpright ? 304 : 320);

    private static IEnumerable<Element> Clause(Phrase caption, Text value) =>
        [new Line(color: Color.Hex(0xCDB47C)), new Row(gap: 8, height: 34) { new Label(caption).Grow(), value }];

    private static Text YesNo(bool yes, Color? color) => new(Texts.Get(yes ? "BtnYes" : "BtnNo"), Font.Bold15, color);

    private static void PaintRail(Canvas canvas, Rect box)
    {
        canvas.Fill(box, wood);
        canvas.Fill(box with { Height = 5 }, light);
        canvas.Fill(new(0, box.Height - 4, box.Width, 4), dark);
    }
}
