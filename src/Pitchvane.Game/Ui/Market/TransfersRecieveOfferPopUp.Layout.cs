namespace Pitchvane.Game;

public sealed partial class TransfersRecieveOfferPopUp
{
    private int laid;
    private Layers cheque = null!;
    private Text figure = null!, note = null!;
    private Element request = null!, answers = null!;
    private Button reject = null!, accept = null!;

    protected override Element Layout()
    {
        if (talks is not { } now) return new Column();
        reject = new Button("Reject", OnBack, size: ButtonSize.Large);
        accept = new Button("Accept", OnAccept, ButtonStyle.Main, size: ButtonSize.Large);
        manager = DealScene.WithHisShirt(now.Bidder, now.Player);
        manager.Add(cheque = new Layers(width: DealRoom.IsTall ? Length.Auto : Length.Part(0.35f)));
        manager.Add(request = new Slip(gap: 14)
        {
            new Label("UI_OrAskForMore", Font.Bold15),
            new Row(gap: 14, justify: Justify.Between)
            {
                new StepButton("minus", DecreaseOffer),
                (figure = new Text("", Font.Head66.AsWritten, align: TextAlign.Centre) { IsName = true, Grow = 1 }),
                new StepButton("plus", IncreaseOffer),
            },
            new Button("UI_AskForThisFee", OnRequestFee, size: ButtonSize.Large),
        });
        manager.Add(answers = DealTable.Answers(note = new Text(Font.Text15, lines: 3), accept, reject));
        return manager;
    }

    private protected override void ShowOffer(ReceivedOfferTalks now)
    {
        var isOnTable = now.State != TransferOfferState.introPause;
        if (!isOnTable) cheque.Replace([new Cheque(now) { Alpha = 0 }]); // its place is kept free
        else if (now.LastOffer != laid || cheque.Children.Count == 0) LayDown(new Cheque(now));
        laid = isOnTable ? now.LastOffer : 0;
        (request.Alpha, request.Interactable) = (now.IsOpen ? 1 : 0, now.IsOpen);
        (answers.Alpha, answers.Interactable) = (isOnTable ? 1 : 0, isOnTable);
        reject.Visible = note.Visible = now.CanReject || !isOnTable;
        manager.FirstFocus = isOnTable && !now.CanReject ? accept : null; // nothing is left to choose
        accept.Caption = now.CanReject ? Phrase.Plain(Texts.Get("UI_AcceptSum", Money(now.LastOffer))) : "ButtonOkay";
        ShowFigure();
        if (now.CanReject)
        {
            var purse = new Purse(MyClub!);
            var sale = purse.IfSold(now.Player, now.LastOffer);
            note.Value = sale.Fees < 0 || purse.IsKeptByBoard(now.LastOffer) ? Texts.Get("UI_FeeIsTheBoards")
                : purse.GetChange(Pocket.Fees, sale) != sale.Fees ? "" // his wage does more for it than the fee alone
                : Texts.Get("UI_YoursToSpend", Money(sale.Fees));
            PurseBelow!.Show(sale, Texts.Get("UI_IfYouAgree"));
        }
        else PurseBelow!.Show();
    }

    private void LayDown(Cheque paper)
    {
        cheque.Replace([paper]);
        Motion.Start(0.25f, x => (paper.Turn, paper.Offset) = (-1 - 5 * (1 - x), new(0, -40 * (1 - x))));
    }

    private void ShowFigure() => figure.Value = Money(talks?.Figure ?? 0);
}
