namespace Pitchvane.Game;

/// <summary>The board has no money for something that the user wants, unless he promises more for it.</summary>
public sealed class NotEnoughFundsPopUp : BasePanel
{
    private readonly Portrait avatar = new(112);
    private Button boardRequestButton = null!;

    protected override Element Layout() => new PopUpSheet("UI_ShortOfMoney",
        [new Button("UI_GoBack", Dismiss), boardRequestButton = new Button("UI_AskTheBoard", OnRequestFundsFromBoard, ButtonStyle.Strong)],
        width: 600)
    {
        new Row(gap: 20) { avatar, new Label("UI_ShortOfMoneyText", Font.Text17, lines: 0).Grow() },
    };

    protected override void Fill()
    {
        if (MyClub is { } club) avatar.Avatar.Show(BoardMember.ChairmanOf(club).Person);
        boardRequestButton.Enabled = MyClub?._financeController.CanIncreaseBudgets() == true;
    }

    private void OnRequestFundsFromBoard()
    {
        MyClub!._financeController.RequestAllBudgetsIncrease();
        Dismiss();
    }
}
