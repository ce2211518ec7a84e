namespace Pitchvane.Game;

public sealed partial class LoanAgreement_Popup
{
    private Element tags = null!;
    private Button reject = null!;

    protected override Element Layout()
    {
        if (talks?.Player is not { _currentClub: { } club } player) return new Column();
        manager = DealScene.AtHisOffice(club, player);
        manager.Add(tags = DealRoom.IsTall ? new Column(gap: 16) : new Row(gap: 28, align: Align.Stretch, grow: 1));
        tags.MinHeight = 204;
        manager.Add(DealTable.Answers(null, reject = new Button("No Thanks", OnRejectOptions, size: ButtonSize.Large))
            .Width(DealRoom.IsTall ? Length.Auto : Math.Min(200, 0.17f * Ui.Size.X)));
        return manager;
    }

    private protected override void ShowOffer(LoanTalks now)
    {
        var isChoosing = now.State == LoanNegState.showOffers;
        tags.Replace(isChoosing ? now.Deals.Select(x => Tag(x, x.GetFee(now.Player))) : []);
        (reject.Alpha, reject.Interactable) = (isChoosing ? 1 : 0, isChoosing);
        GoOnWhenSaid(now);
    }

    private static float WidestTag => DealRoom.IsTall ? float.PositiveInfinity : 640;

    private LuggageTag Tag(LoanDeal deal, int fee) => new LuggageTag
    {
        new Row(gap: 24, align: Align.Stretch, grow: 1)
        {
            new Column(grow: 1, justify: Justify.Centre)
            {
                new Label("UI_Until").Soft(), new Text(Locale.Date(deal.Ends), Font.Head34, lines: 2) { IsName = true }, new Spacer(),
                new Button("UI_TakeThisOne", () => Accept(deal), ButtonStyle.Strong, size: ButtonSize.Large),
            },
            new Column(justify: Justify.Centre, width: Length.Part(0.52f))
            {
                Clause("UI_OurShare", Sum(deal.Wage - fee)),
                Clause("UI_LoanFee", Sum(fee)),
                Clause("UI_RecallClause", YesNo(deal.CanRecall, deal.CanRecall ? Palette.Bad : Palette.Good)),
                Clause("UI_OptionToBuy", YesNo(deal.CanBuy, null)),
            },
        },
    }.Grow().Most(WidestTag);

    private static IEnumerable<Element> Clause(Phrase caption, Text value) =>
        [new Line(color: Color.Hex(0xCDB47C)), new Row(gap: 8, height: 38) { new Label(caption, Font.Text14, lines: 2).Grow(), value }];

    private static Text Sum(int sum) =>
        new(Money(sum), (DealRoom.IsNarrow && !DealRoom.IsTall ? Font.Head15 : Font.Head22).AsWritten);

    private static Text YesNo(bool yes, Color? color) => new(Texts.Get(yes ? "BtnYes" : "BtnNo"), Font.Bold15, color);
}
