namespace Pitchvane.Game;

/// <summary>What the user asks for one of his players, before he is put on the list or offered around.</summary>
public sealed class TransferListPlayerPopUp : BasePanel
{
    private AskingPrice? price;
    private Text fee = null!;
    private Button list = null!;

    /// <summary>Comes before it is brought in.</summary>
    public void SetPlayer(Player newplayer)
    {
        price = new AskingPrice(newplayer);
        Outdate();
    }

    protected override Element Layout()
    {
        if (price is not { Player: var player } asked) return new Column();
        return new PopUpSheet("Transfer List",
            [new Button("UI_GoBack", Dismiss), new Button("UI_OfferToClubs", Do(asked.OfferToClubs)),
            list = new Button("Transfer List", Do(asked.List), ButtonStyle.Strong)], width: 640)
        {
            new Row(gap: 14)
            {
                PlayerInfoEntry.Face(player, 56), new Text(player._playerName, Font.Head28).Grow(),
                PlayerInfoEntry.PositionPlate(player._position),
                new RatingColour(player.GetRoundedOverallRating()),
            },
            new Text(Texts.Get("UI_WorthNow", Utils.GetFormattedCurrency(player.GetGenericPlayerValuation()))).Soft(),
            new Row(gap: 20, justify: Justify.Centre, padding: (8, 0))
            {
                new StepButton("minus", Step(asked.Decrease)),
                (fee = new Text("", Font.Head66.AsWritten, align: TextAlign.Centre) { IsName = true, MinWidth = 340 }),
                new StepButton("plus", Step(asked.Increase)),
            },
        };
    }

    protected override void Fill()
    {
        fee.Value = Utils.GetFormattedCurrency(price!.Fee);
        list.Caption = Phrase.Plain($"{Texts.Get("Transfer List")} {Utils.GetFormattedCurrency(price.ListedFee)}");
    }

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        TickerTapePopUp.PlayerChanged();
        TickerTapeList.ShowNextMessage();
    }

    private Action Step(Action change) => () =>
    {
        change();
        Fill();
    };

    private Action Do(Action act) => () =>
    {
        act();
        Dismiss();
    };
}
