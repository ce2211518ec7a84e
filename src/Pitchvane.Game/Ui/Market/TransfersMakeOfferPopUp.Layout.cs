namespace Pitchvane.Game;

public sealed partial class TransfersMakeOfferPopUp
{
    private Text fee = null!, limit = null!;
    private FeeScale scale = null!;
    private StepButton less = null!, more = null!;
    private Button back = null!, accept = null!, negotiate = null!;

    protected override Element Layout()
    {
        if (talks is not { Player: { _currentClub: { } club } player } now) return new Column();
        back = new Button("Back", OnBack, size: ButtonSize.Large);
        accept = new Button("SUBMIT OFFER", OnAccept, ButtonStyle.Main, size: ButtonSize.Large);
        negotiate = new Button("Offer Contract", OnNegotiateContract, ButtonStyle.Main, size: ButtonSize.Large);
        var offer = new Column(gap: 6, justify: Justify.Centre, width: DealRoom.IsTall ? Length.Auto : Length.Part(0.46f))
        {
            new Row(gap: 8, justify: Justify.Between)
            {
                new Label("UI_OnTheDayHeSigns", Font.Bold15),
                (limit = new Text(Texts.Get("UI_BoardAllowsUpTo", Money(now.Highest)), Font.Bold15, Palette.Bad)),
            },
            new Row(gap: 14, justify: Justify.Between)
            {
                (less = new StepButton("minus", DecreaseOffer)),
                (fee = new Text("", Font.Head66.AsWritten, align: TextAlign.Centre) { IsName = true, Grow = 1 }),
                (more = new StepButton("plus", IncreaseOffer)),
            },
            new Line(), new Label("UI_WageComesLater", lines: 2).Soft(),
        };
        scale = new FeeScale(now, DealScene.SpokesmanOf(club).Person, fee => Step(x => x.Offer(fee)));
        manager = DealScene.AtHisOffice(club, player);
        manager.Add(new Slip { DealRoom.IsTall ? new Column(gap: 8) { offer, scale } : new Row(gap: 44, grow: 1) { offer, scale } });
        manager.Add(DealTable.Answers(new Text(TransferMarketMain_Panel.WindowInWords(), lines: 2), accept, negotiate, back));
        return manager;
    }

    private protected override void ShowOffer(PlayerBidTalks now)
    {
        fee.Value = Money(now.Fee);
        scale.Repaint();
        if (now.IsOpen || now.IsLastWord)
            PurseBelow!.Show(PurseChange.Pay(now.Fee),
                now.IsAffordable ? Texts.Get("UI_IfTheyAgree", now.Player._currentClub?._clubName) : Texts.Get("UI_CannotPayThat"));
        else PurseBelow!.Show();
        var hasPlace = now.IsOpen || !now.HasBegun; // it is kept free until the manager speaks
        less.Alpha = more.Alpha = accept.Alpha = now.HasBegun ? 1 : 0;
        (less.Visible, more.Visible, scale.Enabled) = (hasPlace, hasPlace, now.IsOpen);
        (less.Enabled, more.Enabled) = (now.IsOpen && now.Fee > now.Lowest, now.IsOpen && now.Fee < now.Highest);
        limit.Visible = now.IsOpen && !more.Enabled;
        back.Caption = now.IsLastWord ? "PullOut" : now.State is BidState.agentRejected or BidState.feeAgreed ? "ButtonOkay" : "Back";
        accept.Caption = now.IsLastWord ? "Accept" : "SUBMIT OFFER";
        (accept.Visible, accept.Enabled) = (hasPlace || now.IsLastWord, now.HasBegun && now.IsAffordable);
        negotiate.Visible = now.State == BidState.feeAgreed && TransferMarket.HasHadBidAccepted(now.Player);
    }
}
