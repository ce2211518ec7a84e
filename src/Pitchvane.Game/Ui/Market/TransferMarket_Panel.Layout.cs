namespace Pitchvane.Game;

public sealed partial class TransferMarket_Panel
{
    private TextField name = null!;
    private MarketList players = null!;

    protected override Element Layout()
    {
        var wishes = new PlayerWishes(_filter, WishChanged);
        return new Page("Transfer Market", GoToLastPanel)
        {
            PlayerWishes.Sheet(
            [
                name = new TextField(searchString, SetPlayerSearchString, maxLength: 24, placeholder: "UI_PlayersName"),
                wishes.Position(), wishes.SecondPosition(), wishes.Age(), wishes.Rating(),
                wishes.Interest(), wishes.Status(), wishes.Region(),
            ]),
            (players = new MarketList()),
        };
    }
}
