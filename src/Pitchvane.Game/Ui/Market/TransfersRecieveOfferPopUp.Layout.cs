namespace Pitchvane.Game;

public sealed partial class TransfersRecieveOfferPopUp
{
    private static readonly Color wood = Color.Hex(0x6A4529);

    /// <summary>Not everything finds room on the table; the cheque matters most.</summary>
    private static bool IsLow => Ui.Size.Y < 1000;

    private Layers table = null!;
    private Text figure = null!;
    private Row request = null!;
    private Button reject = null!, accept = null!;

    protected override Element Layout()
    {
        if (talks is not { } now) return new Column();
        var isUpright = Ui.IsUpright;
        table = new Layers(grow: 1, fill: wood) { Clips = true };
        reject = new Button("Reject", OnBack, size: ButtonSize.Large) { MinWidth = 140 };
        accept = new Button("Accept", OnAccept, ButtonStyle.Strong, size: ButtonSize.Large) { MinWidth = 200 };
        request = new Row(gap: 12, justify: Justify.Centre)
        {
            new StepButton("minus", DecreaseOffer),
            (figure = new Text("", Font.Head34.AsWritten, align: TextAlign.Centre) { MinWidth = 170 }),
            new StepButton("plus", IncreaseOffer),
            new Button("UI_AskForThisFee", OnRequestFee, size: ButtonSize.Large),
        };
        Element answers = isUpright
            ? new Column(gap: 16, padding: 20, fill: Palette.Sheet)
            {
                request, new Row(gap: 16, justify: Justify.Between) { reject, accept },
            }
            : new Row(gap: 16, padding: (24, 32), justify: Justify.Between, fill: Palette.Sheet) { reject, request, accept };
        return new Column(align: Align.Centre, justify: Justify.Centre, padding: isUpright ? 16 : 24)
        {
            new Column(width: Length.Part(1), height: Length.Part(1))
            {
                (manager = new AcrossTheTable(now.Bidder)).Height(Length.Part(isUpright || Ui.Size.Y < 800 ? 0.26f : 0.36f)),
                table, answers,
            }.Most(1200, isUpright ? 1200 : 752).Corner(4).Clip(),
        }.With(x => x.TrapsFocus = true);
    }

    private protected override void ShowOffer(ReceivedOfferTalks now)
    {
        var isOnTable = now.State != TransferOfferState.introPause;
        var cheque = new Cheque(now) { Visible = isOnTable };
        var photo = new Column(width: 300, fill: Color.White, padding: 6)
        {
            PersonHead.Of(now.Player),
            new Grid([Length.Auto, Length.Rest], gap: 12, rowGap: 8, padding: (12, 12))
            {
                Facts.Cells("UI_ValueColumn", Utils.GetFormattedCurrency(now.Player.GetGenericPlayerValuation())),
                Facts.Cells("UI_WagesAWeek", Utils.GetFormattedCurrency(now.Player._wage)),
                Facts.Cells("Contract Exp", now.Player.GetContractExpiryYearString()),
            },
        }.In(Theme.Paper);
        var warning = now.CanReject ? SaleNote.Warning(now.LastOffer) : null;
        if (warning is not null) warning.Color = Color.White;
        table.Replace(Ui.IsUpright
            ? [new ScrollArea { new Column(gap: 24, padding: 24, align: Align.Centre)
            {
                IsLow ? cheque : photo, warning, IsLow ? photo : cheque,
            } }]
            :
            [
                photo.At(left: 36, top: 16).With(x => x.Turn = 1.5f), cheque.At(left: 390, top: 28, right: 40).With(x => x.Turn = -1.5f),
                warning?.At(left: 390, right: 40, bottom: 14),
            ]);
        request.Visible = now.IsOpen;
        reject.Visible = now.CanReject;
        accept.Visible = isOnTable;
        accept.Caption = now.CanReject ? Phrase.Plain($"{Texts.Get("Accept")} {Money(now.LastOffer)}") : "ButtonOkay";
        ShowFigure();
        if (now.CanReject) PurseBelow!.Show(new Purse(MyClub!).IfSold(now.Player, now.LastOffer), Texts.Get("UI_IfYouAgree"));
        else PurseBelow!.Show();
    }

    private void ShowFigure() => figure.Value = Money(talks?.Figure ?? 0);

    private static string Money(long amount) => Utils.GetFormattedCurrency(amount);
}
