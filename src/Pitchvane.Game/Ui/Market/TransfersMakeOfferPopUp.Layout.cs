namespace Pitchvane.Game;

public sealed partial class TransfersMakeOfferPopUp
{
    private Text fee = null!;
    private FeeScale scale = null!;
    private StepButton less = null!, more = null!;
    private Button back = null!, accept = null!, negotiate = null!;

    protected override Element Layout()
    {
        if (talks is not { Player: { _currentClub: { } club } player } now) return new Column();
        var isUpright = Ui.IsUpright;
        back = new Button("Back", OnBack, size: ButtonSize.Large) { MinWidth = 140 };
        accept = new Button("SUBMIT OFFER", OnAccept, ButtonStyle.Strong, size: ButtonSize.Large) { MinWidth = 200 };
        negotiate = new Button("Offer Contract", OnNegotiateContract, ButtonStyle.Strong, size: ButtonSize.Large) { MinWidth = 200 };
        var about = $"{player.GetAge()} · {Utils.GetCountryString(player._countryID)}";
        var valued = Texts.Get("PlayerValuation", club._clubName, Money(player.GetGenericPlayerValuation()));
        return new Column(align: Align.Centre, justify: Justify.Centre, padding: isUpright ? 16 : 24)
        {
            new Column(width: Length.Part(1), height: Length.Part(1), fill: Palette.Sheet)
            {
                (manager = new AcrossTheTable(club)),
                new Row(gap: 14, padding: (8, 32), fill: Palette.SheetAlt, wraps: isUpright)
                {
                    PlayerInfoEntry.Face(player, 56), new Text(player._playerName, Font.Head28),
                    PlayerInfoEntry.PositionPlate(player._position, 40, 26),
                    new RatingColour(player.GetRoundedOverallRating()), new Text(about).Soft().Least(120).Grow(),
                    new Text(valued, Font.Bold15),
                },
                new Line(),
                new Column(gap: 28, padding: (20, isUpright ? 24 : 72), justify: Justify.Centre, grow: 1)
                {
                    new Row(gap: 28, justify: Justify.Centre)
                    {
                        (less = new StepButton("minus", DecreaseOffer)),
                        (fee = new Text("", Font.Head66.AsWritten, align: TextAlign.Centre)
                        {
                            IsName = true, MinWidth = isUpright ? 260 : 380,
                        }),
                        (more = new StepButton("plus", IncreaseOffer)),
                    },
                    (scale = new FeeScale(now)),
                },
                new Row(gap: 16, padding: (20, 32), wraps: isUpright) { back, new Spacer(), accept, negotiate },
            }.Most(1120, isUpright ? 1100 : 700).Corner(4).Clip(),
        }.With(x => x.TrapsFocus = true);
    }

    private protected override void ShowOffer(PlayerBidTalks now)
    {
        fee.Value = Money(now.Fee);
        scale.Repaint();
        if (now.IsOpen || now.IsLastWord)
            PurseBelow!.Show(PurseChange.Pay(now.Fee),
                now.IsAffordable ? Texts.Get("UI_IfTheyAgree", now.Player._currentClub?._clubName) : Texts.Get("UI_CannotPayThat"));
        else PurseBelow!.Show();
        (less.Visible, more.Visible) = (now.IsOpen, now.IsOpen);
        back.Caption = now.IsLastWord ? "PullOut" : now.State is BidState.agentRejected or BidState.feeAgreed ? "ButtonOkay" : "Back";
        accept.Caption = now.IsLastWord ? "Accept" : "SUBMIT OFFER";
        (accept.Visible, accept.Enabled) = (now.IsOpen || now.IsLastWord, now.IsAffordable);
        negotiate.Visible = now.State == BidState.feeAgreed && TransferMarket.HasHadBidAccepted(now.Player);
    }

    private static string Money(long amount) => Utils.GetFormattedCurrency(amount);
}
