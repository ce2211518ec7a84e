namespace Pitchvane.Game;

/// <summary>The board has no money for something that the user wants, unless he promises more for it.</summary>
public sealed class NotEnoughFundsPopUp : BasePanel
{
    private Button boardRequestButton = null!;
    private Text left = null!;

    protected override Element Layout() => MyClub is not { } club ? new Column() : new SpeakingSheet(SpeakerData.OfBoard(club),
        Texts.Get("UI_ShortOfMoneyText"),
        [
            new Button("UI_GoBack", Dismiss),
            boardRequestButton = new Button("UI_AskTheBoard", OnRequestFundsFromBoard, ButtonStyle.Main),
        ])
    {
        SpeakingSheet.Number(left = new Text(Font.Head66.AsWritten), Texts.Get("UI_MostForAFee")),
    };

    protected override void Fill()
    {
        if (MyClub?._financeController is not { } money) return;
        left.Value = Money(TransferTalks.RoundDown(Math.Max(new Purse(MyClub)[Pocket.Fees], 0)));
        boardRequestButton.Enabled = money.CanIncreaseBudgets();
    }

    private void OnRequestFundsFromBoard()
    {
        MyClub!._financeController.RequestAllBudgetsIncrease();
        Dismiss();
    }
}
