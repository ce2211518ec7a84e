namespace Pitchvane.Game;

public sealed partial class TransferMarket_Panel
{
    private TitleBand band = null!;
    private PlayerWishes wishes = null!;
    private TextField name = null!;
    private MarketList players = null!;

    protected override Element Layout()
    {
        name = new TextField(searchString, SetPlayerSearchString, maxLength: 24, placeholder: "UI_PlayersName");
        wishes = new PlayerWishes("UI_MarketSentence", _filter, WishChanged);
        return new Column(fill: Palette.Sheet)
        {
            (band = new TitleBand("Transfer Market", GoToLastPanel)), AboveList(wishes, name),
            (players = new MarketList(EmptyScenes.Lookout)),
        };
    }

    /// <summary>What is asked for, and beside it what can be done with the list.</summary>
    internal static Element AboveList(Element sentence, Element aside)
    {
        aside.Width = Ui.IsUpright ? Length.Auto : 248;
        return Ui.IsUpright
            ? new Column(gap: 12, padding: (14, 20)) { sentence, aside }
            : new Row(gap: 32, padding: (12, 24)) { sentence.Grow(), aside };
    }
}
