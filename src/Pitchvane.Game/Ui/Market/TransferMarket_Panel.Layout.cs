namespace Pitchvane.Game;

public sealed partial class TransferMarket_Panel
{
    private Page page = null!;
    private TextField name = null!;
    private MarketList players = null!;

    protected override Element Layout()
    {
        var wishes = new PlayerWishes(_filter, WishChanged);
        return page = new Page("Transfer Market", GoToLastPanel)
        {
            new Card(gap: 12, width: Ui.IsUpright ? Length.Auto : 300)
            {
                new ScrollArea(gap: 12)
                {
                    (name = new TextField(searchString, SetPlayerSearchString, maxLength: 24, placeholder: "UI_PlayersName")),
                    wishes.Position().Height(Ui.IsUpright ? 260 : 230), wishes.SecondPosition(), wishes.Age(), wishes.Rating(), wishes.Interest(), wishes.Status(), wishes.Region(),
                },
            },
            (players = new MarketList()),
        };
    }
}
